/*
 * Drives the arena page of the gallery by its buttons and reads the running fight behind it. One
 * test checks time: hold, single step, speed and repeat. The other picks a line-up by hand and
 * checks that the fight holds just that. The fight is looked up in the page each time it is asked
 * for.
 */
using Fair.Gallery.Fights;
using Fair.Gallery.Pages;

namespace Fair.Game.Tests.Look;

public sealed class ArenaPageTests
{
    private readonly TestKit.Player player = new(new Stage());
    private readonly ArenaPage page = new();

    public ArenaPageTests() => player.Stage.ShowScene(() => page);

    private Fight Fight => page.Find<Fight>()!;

    [Fact]
    public void AFightCanBeHeldSteppedHurriedAndRepeated()
    {
        player.Watch(4);
        double moment = Fight.Seconds, seconds = moment;
        string first = Tell();
        player.Press("Hold");
        player.Watch(1);
        Assert.InRange(Fight.Seconds - seconds, 0, 0.1);
        seconds = Fight.Seconds;
        player.Press("One step");
        // While held, one press moves the fight by exactly one step, compared to six decimals.
        Assert.Equal(Fight.STEP, Fight.Seconds - seconds, 6);
        player.Press("Hold");
        player.Press("Speed");
        seconds = Fight.Seconds;
        player.Watch(1);
        // One press on Speed doubles the pace: one second watched is about two in the fight. Three
        // more presses lead round to the first pace.
        Assert.InRange(Fight.Seconds - seconds, 1.9, 2.1);
        for (int i = 0; i < 3; i++) player.Press("Speed"); // as slow as at first
        player.Press("Again");
        Assert.True(Fight.Seconds < 0.1);
        // The repeat is stopped within half a step of the noted moment, as sums of steps may
        // differ by rounding. The same text then shows that the fight runs the same way again.
        player.WaitUntil(() => Fight.Seconds >= moment - Fight.STEP / 2, "the same moment has come");
        Assert.Equal(first, Tell());
    }

    [Fact]
    public void AnybodyCanFightAnybody()
    {
        player.Press("Line-up");
        player.Press("Clear");
        Choose("Ours", "우리", "102001", "105202");
        Choose("Cards", "카드", "20001");
        Choose("Items", "장비", "2017");
        Choose("Relics", "유물", "101");
        Choose("Rules", "규칙", "20012");
        Choose("Theirs", "상대", "202001");
        player.Press("Fight!");
        var battle = Fight.Battle;
        Assert.Equal([102001, 105202], battle.Unit.SpawnedPlayerUnits.Select(static unit => unit.UnitId).Order());
        Assert.Equal([202001], battle.Unit.SpawnedEnemyUnits.Select(static unit => unit.UnitId));
        // The item is expected on 105202, the unit of ours that was pressed last.
        Assert.True(battle.Unit.SpawnedPlayerUnits.Single(static unit => unit.UnitId == 105202).Equipment.isMountedEquipment(2017));
        Assert.Equal(1000, Fight.Arena.Run.StatUpgrades[Game.Battle.Units.eUnitStatType.HP]);
        Assert.Single(Fight.Arena.Run.Modifiers);
        player.WaitUntil(() => Fight.Arena.Log.Dealt.Count > 0, "somebody has struck");
    }

    private void Choose(string inTab, string inKorean, params string[] inThings)
    {
        // The tab may be labelled in either language, so the one that is shown is pressed.
        player.Press(player.Sees(inTab) ? inTab : inKorean);
        foreach (string thing in inThings) player.Press(thing);
    }

    private string Tell() => string.Join(' ', Fight.Battle.Unit.SpawnedAllUnits.Select(static unit => $"{unit.UnitId} {unit.WorldPosition} {unit.statData.CurrentHp}"));
}
