using Fair.Engine;

namespace Fair.TestKit;

/// <summary>Finds on the screen what a person would find by reading.</summary>
public sealed class Eyes(Stage inStage)
{
    /// <summary>What can be read on the screen, from the back to the front.</summary>
    public IEnumerable<string> Captions => Seen().Select(static widget => widget.Caption).OfType<string>().Where(static text => text.Length > 0).Distinct();

    /// <summary>A word on a button is pressed through the button.</summary>
    public static Widget Touched(Widget inWidget)
    {
        for (Node? node = inWidget; node != null; node = node.Parent)
            if (node is Widget { IsTouchable: true } control) return control;
        return inWidget;
    }

    /// <summary>The front-most thing with this text or name.</summary>
    public Widget Find(string inWords) =>
        Look(inWords) ?? throw new InvalidOperationException($"\"{inWords}\" is not on the screen. There are: {string.Join(", ", Captions)}.");

    public Widget? Look(string inWords)
    {
        inStage.LayOut();
        return Seen().LastOrDefault(widget => widget.Caption == inWords || widget.Name == inWords);
    }

    private IEnumerable<Widget> Seen() => inStage.Root.FindAll<Widget>().Where(static widget => widget.IsLive && widget.Alpha > 0);
}
