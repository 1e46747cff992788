namespace Fair.Game.Lobby;

/// <summary>The meadow behind the chosen unit, where its race is at home: travellers at their tent, stallholders at their stalls, the night watch at its lamps.</summary>
public sealed class UnitScenery : Node
{
    private readonly Backdrop[] places =
        [new("units", Shade.Of(0x24185A, 0x2A1748)), new("units-stalls", Shade.Of(0x33184E, 0x2A1748)), new("units-watch", Shade.Of(0x0E1238, 0x2A1748))];

    private Backdrop shown;

    public UnitScenery()
    {
        Add(places);
        foreach (var place in places) place.IsActive = place == places[0];
        shown = places[0];
    }

    public void Show(UnitInfo inUnit)
    {
        var next = places[inUnit.Race - 1];
        if (next == shown) return;
        foreach (var place in places) place.StopTweens(isCompleting: true);
        var before = shown;
        shown = next;
        (next.IsActive, next.Alpha) = (true, 1);
        next.MoveToFront();
        next.FadeIn(Motion.Normal).Then(() => before.IsActive = false);
    }
}
