using System.Numerics;

namespace Fair.Engine;

/// <summary>
/// A node with a size. Its parent gives it a place; <see cref="Node.Position"/> shifts it from there, so that it can be moved
/// without knowing the layout. It turns and grows about its middle. Its own children lie over each other in its box.
/// </summary>
public partial class Widget : Node
{
    private static readonly Vector2 boundless = new(float.PositiveInfinity);

    private float? width, height;
    private eAlign? alignX, alignY;
    private float grow;
    private Sides padding;
    private Vector2 measuredFor, measured;
    private Vector2 place;
    private bool isMeasured, isLaidOut;

    /// <summary>A fixed width; without one the content decides.</summary>
    public float? Width
    {
        get => width;
        set => Change(ref width, value);
    }

    /// <summary>A fixed height; without one the content decides.</summary>
    public float? Height
    {
        get => height;
        set => Change(ref height, value);
    }

    /// <summary>Its own wish against what its parent does with all its children.</summary>
    public eAlign? AlignX
    {
        get => alignX;
        set => Change(ref alignX, value);
    }

    public eAlign? AlignY
    {
        get => alignY;
        set => Change(ref alignY, value);
    }

    /// <summary>Its share of the room that is left over in a row or column.</summary>
    public float Grow
    {
        get => grow;
        set => Change(ref grow, value);
    }

    public Sides Padding
    {
        get => padding;
        set => Change(ref padding, value);
    }

    /// <summary>As laid out.</summary>
    public Vector2 Size { get; private set; }

    /// <summary>The point that stays when it turns or grows, in parts of its size.</summary>
    public Vector2 Pivot { get; set; } = new(0.5f);

    /// <summary>Its box in the measures of its parent.</summary>
    public Area Bounds => new(place + Position, Size);

    /// <summary>Its middle on the screen.</summary>
    public Vector2 StageCenter => Vector2.Transform(Size / 2, StageMatrix);

    public override Matrix3x2 LocalMatrix
    {
        get
        {
            if (Rotation == 0 && Scale == Vector2.One) return Matrix3x2.CreateTranslation(place + Position);
            var pivot = Pivot * Size;
            var matrix = Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Rotation * (MathF.PI / 180));
            matrix.Translation = place + Position + pivot - Vector2.TransformNormal(pivot, matrix);
            return matrix;
        }
    }

    /// <summary>The words a player reads on it, and by which a test finds it.</summary>
    public virtual string? Caption => null;

    /// <summary>Where children without a wish of their own stand in the box.</summary>
    protected virtual eAlign ContentAlign => eAlign.Center;

    /// <summary>The part of the box that is seen, when someone shows only a part of it.</summary>
    internal Area? Window { get; set; }

    /// <summary>How large it would like to be, in the room it could have.</summary>
    public Vector2 Measure(Vector2 inRoom)
    {
        if (isMeasured && IsSameFor(inRoom)) return measured;
        var room = new Vector2(width ?? inRoom.X, height ?? inRoom.Y);
        var content = width is { } w && height is { } h ? new Vector2(w, h) : MeasureContent(room);
        (measuredFor, measured, isMeasured) = (inRoom, new Vector2(width ?? content.X, height ?? content.Y), true);
        return measured;
    }

    /// <summary>Gives it its box in its parent. Nothing happens below when nothing changed.</summary>
    public void Arrange(Area inBox)
    {
        place = inBox.Corner;
        if (isLaidOut && Size == inBox.Size) return;
        Size = inBox.Size;
        isLaidOut = true;
        ArrangeContent();
    }

    /// <summary>To call when something changed that its size or its children's places depend on.</summary>
    public void InvalidateLayout()
    {
        if (!isLaidOut && !isMeasured) return;
        isLaidOut = isMeasured = false;
        (Parent as Widget)?.InvalidateLayout();
    }

    /// <summary>The size of the content, padding included.</summary>
    protected virtual Vector2 MeasureContent(Vector2 inRoom)
    {
        var most = Vector2.Zero;
        foreach (var child in Children)
            if (child is Widget { IsActive: true } widget) most = Vector2.Max(most, widget.Measure(inRoom - padding.Sum));
        return most + padding.Sum;
    }

    /// <summary>Gives the children their places.</summary>
    protected virtual void ArrangeContent()
    {
        var inner = new Area(padding.Corner, Size - padding.Sum);
        foreach (var child in Children)
            if (child is Widget { IsActive: true } widget) widget.ArrangeIn(inner, ContentAlign, ContentAlign);
    }

    /// <summary>Takes its place in a room by its own wishes, else by the given ones.</summary>
    protected internal void ArrangeIn(Area inRoom, eAlign inX, eAlign inY)
    {
        var wish = Measure(inRoom.Size);
        var (x, width) = Along(alignX ?? inX, inRoom.Corner.X, inRoom.Size.X, wish.X, this.width);
        var (y, height) = Along(alignY ?? inY, inRoom.Corner.Y, inRoom.Size.Y, wish.Y, this.height);
        Arrange(new Area(x, y, width, height));
    }

    /// <summary>A widget that stands in no other hangs at its node's place by its alignment.</summary>
    internal virtual void LayOutAsRoot()
    {
        if (isLaidOut) return;
        var size = Measure(boundless);
        Arrange(new Area(-size * new Vector2(Part(alignX), Part(alignY)), size));
    }

    protected override void DrawInside(Painter inPainter)
    {
        if (Window is not { } window)
        {
            base.DrawInside(inPainter);
            return;
        }
        OnDraw(inPainter);
        var list = DrawList;
        for (int i = 0; i < list.Count; i++)
            if (list[i] is not Widget widget || widget.Bounds.Meets(window)) list[i].Draw(inPainter);
        OnDrawOver(inPainter);
    }

    private protected override void OnContentChanged() => InvalidateLayout();

    public override string ToString() => Name.Length == 0 && Caption is { Length: > 0 } words ? $"{GetType().Name} \"{words}\"" : base.ToString();

    protected void Change<T>(ref T inField, T inValue)
    {
        if (EqualityComparer<T>.Default.Equals(inField, inValue)) return;
        inField = inValue;
        InvalidateLayout();
    }

    /// <summary>Less room changes nothing as long as the content still fits: this keeps deep trees from measuring again and again.</summary>
    private bool IsSameFor(Vector2 inRoom) =>
        inRoom == measuredFor
        || (inRoom.X <= measuredFor.X && inRoom.Y <= measuredFor.Y && inRoom.X >= measured.X - 0.01f && inRoom.Y >= measured.Y - 0.01f);

    private static (float At, float Length) Along(eAlign inAlign, float inAt, float inRoom, float inWish, float? inFixed)
    {
        if (inAlign == eAlign.Fill && inFixed == null) return (inAt, inRoom);
        return (inAt + (inRoom - inWish) * Part(inAlign == eAlign.Fill ? eAlign.Center : inAlign), inWish);
    }

    private static float Part(eAlign? inAlign) => inAlign switch { eAlign.Center => 0.5f, eAlign.End => 1, _ => 0 };
}
