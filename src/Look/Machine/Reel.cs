using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Look;

/// <summary>One strip of the machine: it winds up, runs as a blur, and lets its symbol drop in.</summary>
public sealed class Reel : Widget
{
    private const float STEP = 95;
    private const float WIND_SECONDS = 0.05f;
    private const float SPEED = 2400;
    private const float FLASH_SECONDS = 0.08f;

    private readonly IList<string> symbols;
    private readonly int start;
    private ePhase phase;
    private float time;
    private float sinceWin = float.PositiveInfinity;
    private int grade;

    /// <summary>It stopped outside a win.</summary>
    private bool isLost;

    /// <param name="symbols">The icons on the strip, in their order.</param>
    /// <param name="start">Which of them shows first.</param>
    public Reel(IList<string> symbols, int start = 0)
    {
        (this.symbols, this.start, Width, Height) = (symbols, start, 152, 198);
        Symbol = SymbolAt(0);
    }

    private enum ePhase { Still, Winding, Running, Landing }

    public string Symbol { get; private set; }

    public bool IsRunning => phase is ePhase.Winding or ePhase.Running;

    /// <summary>Runs until it is told what to show.</summary>
    public void Spin()
    {
        (phase, time, grade) = (ePhase.Winding, 0, 0);
    }

    /// <summary>The same without winding up, for one that takes the place of another.</summary>
    public void Run() => (phase, time, grade) = (ePhase.Running, 0, 0);

    /// <summary>Lets the symbol drop in; ends when it lies still.</summary>
    public Task Stop(string inSymbol)
    {
        (Symbol, phase, time, isLost) = (inSymbol, ePhase.Landing, 0, true);
        return Waits.Until(() => phase != ePhase.Landing, Ended);
    }

    /// <summary>Shows a symbol at once, at rest.</summary>
    public void Show(string inSymbol) => (Symbol, phase, grade, isLost) = (inSymbol, ePhase.Still, 0, false);

    /// <summary>The strip takes the colours of what was won, from grade 1 to 5; 0 takes them back.</summary>
    public void Win(int inGrade)
    {
        Tint(inGrade);
        sinceWin = 0;
    }

    /// <summary>The same without a flash.</summary>
    public void Tint(int inGrade) => (grade, isLost) = (inGrade, inGrade == 0);

    protected override void OnUpdate()
    {
        time += Clock.UnscaledDelta;
        sinceWin += Clock.UnscaledDelta;
        if (phase == ePhase.Winding && time >= WIND_SECONDS) (phase, time) = (ePhase.Running, 0);
        if (phase == ePhase.Landing && time >= Motion.Quick) phase = ePhase.Still;
    }

    protected override void OnDraw(Painter inPainter)
    {
        new ReelPaint(grade, IsFront: false).DrawWith(inPainter);
        inPainter.Canvas.Save();
        inPainter.Canvas.ClipRect(Size.Box().Inset(3));
        if (phase == ePhase.Running) DrawBlur(inPainter);
        else DrawSymbols(inPainter, Shift());
        inPainter.Canvas.Restore();
        new ReelPaint(grade, IsFront: true).DrawWith(inPainter);
        if (sinceWin < FLASH_SECONDS) new BoxPaint(Size, 22, Colors.White.At(0.8f)).DrawWith(inPainter);
    }

    private float Shift() => phase switch
    {
        ePhase.Winding => -14 * time / WIND_SECONDS,
        ePhase.Landing => -60 * (1 - Ease.Back.At(MathF.Min(1, time / Motion.Quick))),
        _ => 0,
    };

    private void DrawSymbols(Painter inPainter, float inShift)
    {
        int place = symbols.IndexOf(Symbol);
        Draw(inPainter, place < 0 ? Symbol : SymbolAt(place - 1 - start), 78, inShift - STEP, 0.35f);
        Draw(inPainter, place < 0 ? Symbol : SymbolAt(place + 1 - start), 78, inShift + STEP, 0.35f);
        Draw(inPainter, Symbol, grade > 0 ? 124 : 108, inShift, isLost && phase == ePhase.Still ? 0.55f : 1);
    }

    private void DrawBlur(Painter inPainter)
    {
        float way = time * SPEED;
        int first = (int)(way / STEP);
        for (int i = -2; i <= 2; i++)
            for (int ghost = -1; ghost <= 1; ghost++)
                Draw(inPainter, SymbolAt(i - first), 108, i * STEP + way % STEP + ghost * 40, 0.33f);
    }

    private void Draw(Painter inPainter, string inSymbol, float inSize, float inY, float inAlpha)
    {
        inPainter.Push(Matrix3x2.CreateTranslation((Size.X - inSize) / 2, (Size.Y - inSize) / 2 + inY), inAlpha);
        inPainter.DrawPicture(Pictures.Get(inSymbol), SKRect.Create(inSize, inSize));
        inPainter.Pop();
    }

    private string SymbolAt(int inPlace) => symbols[((start + inPlace) % symbols.Count + symbols.Count) % symbols.Count];
}
