namespace Fair.Game.Startup;

/// <summary>One line about what is going on.</summary>
public abstract class TitleStatus : UIBase
{
    protected TitleStatus(string text) => Add(new ScreenBox
    {
        new Label(text, Lettering.Button).Anchored(eAlign.Center, eAlign.End, 0, -130),
    });
}
