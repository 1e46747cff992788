namespace Fair.Game.Events;

/// <summary>The head of an event: the way home, its name, how much time it has left, and a button that explains it.</summary>
public sealed class EventHead : Overlay
{
    public EventHead(string title, Func<DateTime> end, Delegate onInfo) : base(align: eAlign.Start) => Add(
        new TitleBar(title, 500),
        new AssetItemView(Icons.Clock) { Width = 252 }.CountingDown(end, static (pill, text) => pill.Text = text).ShowWhile(() => end() != default).At(684, 45),
        new FairButton(eButtonKind.Sky, icon: Icons.Info, iconSize: 60) { Name = "Info", OnClick = onInfo }.At(960, 26, 96, 96));
}
