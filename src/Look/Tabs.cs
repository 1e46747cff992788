/*
 * Lays out one button per title and keeps the index of the chosen one. A press and an assignment
 * from code both go through Chosen, which resets the old tab, marks the new one and then calls
 * OnChoose. Each tab restyles itself in Choose and draws from that state.
 */
using System.Numerics;

namespace Fair.Game.Look;

/// <summary>Pages to choose from: the chosen one is raised and cannot be pressed.</summary>
public sealed class Tabs : Row
{
    private readonly Tab[] tabs;
    private int chosen;

    /// <param name="icons">One for each, if wanted.</param>
    public Tabs(string[] titles, bool isOnPaper = false, string[]? icons = null, TextStyle? style = null) : base(gap: Space.M)
    {
        Height = 84;
        tabs = [.. titles.Select((title, i) => new Tab(title, isOnPaper, icons?[i], style ?? Lettering.Button))];
        for (int i = 0; i < tabs.Length; i++)
        {
            // A copy for each pass: the lambdas would otherwise share i, which equals tabs.Length
            // once the loop has ended.
            int index = i;
            tabs[i].OnClick = () => Chosen = index;
            Add(tabs[i].Growing());
        }
        // Matches the initial index 0 without calling OnChoose; at least one title is needed.
        tabs[0].Choose(true);
    }

    public Action<int>? OnChoose { get; set; }

    public int Chosen
    {
        get => chosen;
        set
        {
            // The same index again does nothing, so OnChoose hears only of real changes.
            if (chosen == value) return;
            tabs[chosen].Choose(false);
            chosen = value;
            tabs[chosen].Choose(true);
            OnChoose?.Invoke(value);
        }
    }

    private sealed class Tab : Button
    {
        private readonly Label label;
        private readonly bool isOnPaper;
        private bool isChosen;

        public Tab(string title, bool isOnPaper, string? icon, TextStyle style)
        {
            this.isOnPaper = isOnPaper;
            (AlignY, Padding) = (eAlign.Fill, new Sides(16, 0));
            label = new Label(title, style);
            Add(icon == null ? label : new Row(gap: Space.S) { new Image(icon, 62), label });
            // Comes after the label is made, because it sets the label's colour.
            Choose(false);
        }

        public void Choose(bool isIt)
        {
            (isChosen, IsTouchable) = (isIt, !isIt);
            Padding = Padding with { Bottom = isIt ? 8 : 0 };
            label.Color = isIt ? Colors.White : isOnPaper ? Colors.Cream : Colors.Haze;
        }

        protected override void OnDraw(Painter inPainter)
        {
            if (isChosen)
            {
                new ButtonPaint(eButtonKind.Sun, Size, 26).DrawWith(inPainter);
                return;
            }
            var color = isOnPaper ? Colors.PaperTab : Colors.PlumLight;
            if (State is eButtonState.Hovered or eButtonState.Pressed) color = color.Towards(Colors.White, 0.12f);
            // Moved down by 4 and 8 shorter, so a tab 84 high is painted from 4 to 80.
            inPainter.Push(Matrix3x2.CreateTranslation(0, 4), 1);
            new BoxPaint(Size - new Vector2(0, 8), 26, color, Colors.Ink).DrawWith(inPainter);
            inPainter.Pop();
        }
    }
}
