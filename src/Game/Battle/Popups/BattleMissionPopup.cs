/*
 * Lists the missions of the running battle on a scrolling page and pauses the battle while it is
 * open. The frame is built once; each opening scrolls back to the top and fills the column with
 * new BattleMissionListItem rows, which show the progress of that moment.
 */
namespace Fair.Game.Battle.Popups;

/// <summary>The missions of this run.</summary>
public sealed record ReadMissions : PopupWish;

[Popup(ePopupType.BATTLE_MISSION)]
public sealed class BattleMissionPopup : PopupBase<ReadMissions>
{
    private readonly Column spawnedMissionItems = new(gap: 12, padding: new Sides(30, 16, 30, 24), align: eAlign.Fill);
    private readonly ScrollView scrollRect = new();

    public BattleMissionPopup()
    {
        scrollRect.Add(spawnedMissionItems);
        Content = new Overlay(align: eAlign.Start)
        {
            new FigureStand("103001", scale: 1.55f).At(196, 62),
            new FigureStand("101007", scale: 1.5f, isOurs: false).At(690, 66),
            new Image(Icons.Quest, 184).At(448, 64),
            Panel.Paper(0).At(36, 300, 1008, 1560),
            ScrollEdge.Of(scrollRect, Shade.Paper.Bottom).At(44, 364, 992, 1446),
            new Ribbon(Texts.BattleMissions, eMood.Victory, 620, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 241),
            new FairButton(eButtonKind.Coral, icon: Icons.Close, iconSize: 56) { Name = "Close", OnClick = Close }.At(950, 256, 94, 94),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected override Task OnOpenPopup()
    {
        scrollRect.Offset = 0;
        // Emptied before the battle is looked for, so that without one no rows of an earlier
        // opening remain.
        spawnedMissionItems.Clear();
        if (BattleManager.Current is not { } battle) return Task.CompletedTask;
        HoldWhileOpen(battle.Pause());
        // False sorts before true, so open missions come first. The sort is stable and keeps the
        // given order within both groups.
        foreach (var mission in battle.Mission.BattleMissionDatas.Where(static mission => mission.InfoData.isUse).OrderBy(static mission => mission.isComplete))
            spawnedMissionItems.Add(new BattleMissionListItem(mission));
        return Task.CompletedTask;
    }
}
