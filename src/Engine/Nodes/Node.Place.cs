using System.Numerics;

namespace Fair.Engine;

public partial class Node
{
    private readonly List<Node> drawList = [];
    private bool isDrawListStale;

    /// <summary>Relative to the parent.</summary>
    public Vector2 Position { get; set; }

    /// <summary>Degrees.</summary>
    public float Rotation { get; set; }

    /// <summary>A negative x turns it round.</summary>
    public Vector2 Scale { get; set; } = Vector2.One;

    /// <summary>Fades the node with everything below it.</summary>
    public float Alpha { get; set; } = 1;

    public float X
    {
        get => Position.X;
        set => Position = Position with { X = value };
    }

    public float Y
    {
        get => Position.Y;
        set => Position = Position with { Y = value };
    }

    /// <summary>From this node's own measures to its parent's.</summary>
    public virtual Matrix3x2 LocalMatrix
    {
        get
        {
            var matrix = Rotation == 0
                ? Matrix3x2.CreateScale(Scale)
                : Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Rotation * (MathF.PI / 180));
            matrix.Translation = Position;
            return matrix;
        }
    }

    /// <summary>From this node's own measures to the 1080 x 1920 screen.</summary>
    public Matrix3x2 StageMatrix => Parent == null ? LocalMatrix : LocalMatrix * Parent.StageMatrix;

    /// <summary>Where it stands on the field it belongs to: the nearest <see cref="ISpace"/> above, else the screen.</summary>
    public Vector2 WorldPosition
    {
        get
        {
            var place = Position;
            for (var node = Parent; node is not (null or ISpace); node = node.Parent) place = Vector2.Transform(place, node.LocalMatrix);
            return place;
        }
        set
        {
            var matrix = Matrix3x2.Identity;
            for (var node = Parent; node is not (null or ISpace); node = node.Parent) matrix *= node.LocalMatrix;
            if (matrix.IsIdentity) Position = value;
            else if (Matrix3x2.Invert(matrix, out var inverse)) Position = Vector2.Transform(value, inverse);
        }
    }

    /// <summary>It belongs to a field and its time, not to the interface.</summary>
    internal bool IsOnField
    {
        get
        {
            for (var node = this; node != null; node = node.Parent)
                if (node is ISpace) return true;
            return false;
        }
    }

    /// <summary>Children in drawing order.</summary>
    internal List<Node> DrawList
    {
        get
        {
            if (!isDrawListStale) return drawList;
            isDrawListStale = false;
            drawList.Clear();
            drawList.AddRange(children);
            SortByDrawOrder(drawList);
            return drawList;
        }
    }

    /// <summary>Draws this node, below its children. It reads the game and changes nothing.</summary>
    protected virtual void OnDraw(Painter inPainter) { }

    /// <summary>Draws what lies over the children.</summary>
    protected virtual void OnDrawOver(Painter inPainter) { }

    /// <summary>Draws it though it is hidden now, as it last stood: one screen fades into the next.</summary>
    public void DrawAsItWas(Painter inPainter)
    {
        bool before = inPainter.IsLookingBack;
        inPainter.IsLookingBack = true;
        inPainter.Push(LocalMatrix, Alpha);
        DrawInside(inPainter);
        inPainter.Pop();
        inPainter.IsLookingBack = before;
    }

    internal void Draw(Painter inPainter)
    {
        if (!(IsLive || (inPainter.IsLookingBack && isActive)) || Alpha <= 0) return;
        var mark = inPainter.Mark();
        inPainter.Push(LocalMatrix, Alpha);
        try
        {
            DrawInside(inPainter);
            inPainter.Pop();
        }
        catch (Exception fault)
        {
            Log.Fault(fault, $"the drawing of {this}");
            inPainter.ReturnTo(mark);
        }
    }

    /// <summary>What lies between push and pop; clips and layers wrap it.</summary>
    protected virtual void DrawInside(Painter inPainter)
    {
        OnDraw(inPainter);
        var list = DrawList;
        for (int i = 0; i < list.Count; i++) list[i].Draw(inPainter);
        OnDrawOver(inPainter);
    }

    /// <summary>Insertion keeps equal numbers in order and costs next to nothing on a list that was sorted a frame ago.</summary>
    private static void SortByDrawOrder(List<Node> inList)
    {
        for (int i = 1; i < inList.Count; i++)
        {
            var node = inList[i];
            int at = i;
            for (; at > 0 && inList[at - 1].drawOrder > node.drawOrder; at--) inList[at] = inList[at - 1];
            inList[at] = node;
        }
    }

    private void PlaceAsSeen(Matrix3x2 inSeen)
    {
        if (!Matrix3x2.Invert(Parent?.StageMatrix ?? Matrix3x2.Identity, out var inverse)) return;
        var local = inSeen * inverse;
        float width = new Vector2(local.M11, local.M12).Length();
        float height = new Vector2(local.M21, local.M22).Length();
        bool isMirrored = local.GetDeterminant() < 0;
        Scale = new Vector2(isMirrored ? -width : width, height);
        float turn = isMirrored ? MathF.Atan2(-local.M12, -local.M11) : MathF.Atan2(local.M12, local.M11);
        Rotation = turn * (180 / MathF.PI);
        Position += local.Translation - LocalMatrix.Translation;
    }
}
