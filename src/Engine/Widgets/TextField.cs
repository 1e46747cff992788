using System.Numerics;
using SkiaSharp;

namespace Fair.Engine;

/// <summary>A line to write in, also with an input method that builds syllables.</summary>
public class TextField : Widget
{
    private static readonly SKColor selected = new(0x5F, 0xC8, 0xFF, 0x80);

    private const double BLINK_SECONDS = 0.53;
    private const float BESIDE_CARET = 8;

    private readonly TextEdit edit = new();
    private readonly TextBlock block, hint;
    private readonly SKPaint paint = new();
    private string composed = "";
    private float scroll;
    private double blinkStart;

    public TextField(TextStyle style, string hint = "", int mostCharacters = int.MaxValue)
    {
        edit.MostCharacters = mostCharacters;
        block = new TextBlock("", style) { Fit = eTextFit.None, IsPlain = true };
        this.hint = new TextBlock(hint, style with { Color = style.Color.WithAlpha(110) });
        (IsTouchable, IsClipping) = (true, true);
    }

    public string Text
    {
        get => edit.Text;
        set
        {
            if (edit.Text == value) return;
            edit.Text = value;
            Tell();
        }
    }

    public Action<string>? OnChange { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action<string>? OnEnter { get; set; }

    public bool IsFocused => Stage?.Input.Focus == this;

    public override string? Caption => Text.Length > 0 ? Text : hint.Text;

    /// <summary>Begins to write here, as a press does.</summary>
    public void Focus()
    {
        Stage?.LayOut(); // the system's input method wants to know where it is
        Stage?.Input.SetFocus(this);
    }

    protected override Vector2 MeasureContent(Vector2 inRoom) => new(float.IsFinite(inRoom.X) ? inRoom.X : 400, block.Size.Y + Padding.Sum.Y);

    /// <summary>What was written before it had a size stands right from now on.</summary>
    protected override void ArrangeContent() => Refresh();

    protected internal override void HandlePress(Pointer inPointer)
    {
        Focus();
        Point(inPointer, isSelecting: false);
    }

    protected internal override bool WantsDrag(Vector2 inDirection) => MathF.Abs(inDirection.X) > MathF.Abs(inDirection.Y);

    protected internal override void HandleDrag(Pointer inPointer) => Point(inPointer, isSelecting: true);

    protected internal override void HandleFocus(bool isFocused)
    {
        if (!isFocused && composed.Length > 0) HandleText(composed); // he has written it, whatever its input method thinks
        composed = "";
        Refresh();
        if (Stage is not { } stage) return;
        if (!isFocused)
        {
            stage.Window.StopText();
            return;
        }
        var corner = Vector2.Transform(Vector2.Zero, StageMatrix);
        stage.Window.StartText(SKRect.Create(corner.X, corner.Y, Size.X, Size.Y));
    }

    protected internal override void HandleText(string inText)
    {
        composed = "";
        edit.Insert(inText);
        Tell();
    }

    protected internal override void HandleCompose(string inText)
    {
        if (inText.Length > 0 && edit.From != edit.To) edit.Delete(-1);
        composed = inText;
        Refresh();
    }

    protected internal override bool HandleKey(KeyPressed inKey)
    {
        if (composed.Length > 0) return true; // the input method is still at it
        var window = Stage!.Window;
        switch (inKey)
        {
            case { Key: eKey.Left }: edit.Move(-1, inKey.IsShift); break;
            case { Key: eKey.Right }: edit.Move(1, inKey.IsShift); break;
            case { Key: eKey.Home }: edit.MoveTo(0, inKey.IsShift); break;
            case { Key: eKey.End }: edit.MoveTo(Text.Length, inKey.IsShift); break;
            case { Key: eKey.Backspace }: Change(() => edit.Delete(-1)); break;
            case { Key: eKey.Delete }: Change(() => edit.Delete(1)); break;
            case { Key: eKey.A, IsControl: true }: edit.SelectAll(); break;
            case { Key: eKey.C, IsControl: true }: Copy(); break;
            case { Key: eKey.X, IsControl: true }: Copy(); if (edit.Selected.Length > 0) Change(() => edit.Delete(1)); break;
            case { Key: eKey.V, IsControl: true }: Change(() => edit.Insert(window.Clipboard)); break;
            case { Key: eKey.Enter }: OnEnter?.Invoke(Text); break;
            case { Key: eKey.Escape }: Stage.Input.SetFocus(null); break;
            default: return inKey.Key is not (eKey.Tab or >= eKey.F1);
        }
        Refresh();
        return true;

        void Copy()
        {
            if (edit.Selected.Length > 0) window.Clipboard = edit.Selected;
        }
    }

    protected override void OnDraw(Painter inPainter)
    {
        var room = SKRect.Create(Padding.Left, Padding.Top, Size.X - Padding.Sum.X, Size.Y - Padding.Sum.Y);
        var canvas = inPainter.Canvas;
        canvas.Save();
        canvas.ClipRect(room);
        var corner = new Vector2(room.Left - scroll, room.MidY - block.Size.Y / 2);
        if (block.Text.Length == 0) inPainter.DrawText(hint, corner + new Vector2(BESIDE_CARET, 0));
        if (edit.From != edit.To && IsFocused) Fill(CaretX(edit.From), CaretX(edit.To), 0, block.Size.Y, selected);
        inPainter.DrawText(block, corner);
        if (composed.Length > 0) Fill(CaretX(edit.Caret), CaretX(edit.Caret + composed.Length), block.Size.Y - 5, 3, block.Style.Color);
        bool isBlinkedOff = (Clock.RealTime - blinkStart) % (2 * BLINK_SECONDS) > BLINK_SECONDS;
        if (IsFocused && !isBlinkedOff) Fill(CaretX(edit.Caret + composed.Length), CaretX(edit.Caret + composed.Length) + 3, 2, block.Size.Y - 4, block.Style.Color);
        canvas.Restore();

        void Fill(float inFrom, float inTo, float inTop, float inHeight, SKColor inColor)
        {
            paint.Color = inColor.WithAlpha((byte)(inColor.Alpha * inPainter.Alpha));
            inPainter.Canvas.DrawRect(corner.X + inFrom, corner.Y + inTop, inTo - inFrom, inHeight, paint);
        }
    }

    private float CaretX(int inIndex) => block.CaretAt(inIndex).X;

    private void Point(Pointer inPointer, bool isSelecting)
    {
        if (composed.Length > 0) return;
        edit.MoveTo(block.IndexAt(inPointer.In(this) - Padding.Corner with { X = Padding.Left - scroll }), isSelecting);
        Refresh();
    }

    private void Change(Action inChange)
    {
        string before = Text;
        inChange();
        if (Text != before) Tell();
    }

    private void Tell()
    {
        Refresh();
        OnChange?.Invoke(Text);
    }

    /// <summary>Shows the text as it stands and keeps the caret in sight.</summary>
    private void Refresh()
    {
        block.Text = Text.Insert(edit.Caret, composed);
        blinkStart = (Stage ?? Stage.Current).Clock.RealTime;
        float room = MathF.Max(0, Size.X - Padding.Sum.X - 4), caret = CaretX(edit.Caret + composed.Length);
        scroll = Math.Clamp(scroll, MathF.Max(0, caret - room), MathF.Max(0, caret));
        scroll = MathF.Min(scroll, MathF.Max(0, block.Size.X - room));
    }
}
