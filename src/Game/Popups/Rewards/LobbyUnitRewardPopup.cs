/*
 * Lists the units that the player got, then has each myth among them shown in a popup of its own,
 * and last the stones that came of exchanged copies. OnOpenPopup filters the rewards through Find,
 * builds a grid to suit their number and picks out the myths. IsOver decides whether the further
 * popups are awaited over the list or merely requested for later. ShowStones must come after the
 * myths, since it ends by clearing the exchange data that their popups read.
 */
namespace Fair.Game.Popups;

/// <summary>Friends that the player got. They are his already.</summary>
/// <param name="IsOver">Myths show themselves at once over the list; else each waits its turn after it.</param>
public sealed record UnitRewards(IReadOnlyList<UnitRewardLocalData> Rewards, bool IsOver = true) : PopupWish;

/// <summary>Shows all who came, and then each myth on a stage of its own.</summary>
[Popup(ePopupType.LOBBY_UNIT_REWARD)]
public sealed class LobbyUnitRewardPopup : PopupBase<UnitRewards>
{
    private const int MYTH = 5;

    /// <summary>Two rows, and enough of a third to see that it is there.</summary>
    private const float FITS = 936;

    /// <summary>
    /// Replaced at each opening, because the number of columns depends on the units. The empty one
    /// from the start gives Appear something to walk through when no grid was built.
    /// </summary>
    private Grid spawnedMultiRewardList = new(1);
    private readonly ScrollView scroll = new();

    public LobbyUnitRewardPopup()
    {
        Content = new Overlay(align: eAlign.Start)
        {
            new Rays(2200).At(-560, -700),
            new FigureStand("judge-hare", scale: 1.95f).At(433, 172),
            Panel.Paper().At(40, 430, 1000, 1090),
            new Ribbon(Texts.LobbyRecruitResult, width: 660, style: Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 374),
            new Overlay { scroll, new ScrollEdge(scroll, Shade.Paper.Bottom) }.At(90, 548, 900, FITS),
            new FairButton(eButtonKind.Mint, Texts.CommonOk, style: Lettering.Loud) { OnClick = Close }.At(272, 1572, 536, 172),
        }.Sized(Stage.Width, Stage.Height);
        Add(new Confetti());
    }

    private static IContentsPartReward Rewards => ContentsPartSystem.Instance.Reward;

    protected override async Task OnOpenPopup()
    {
        (UnitInfo Unit, uint Count)[] units = [.. Wish.Rewards.Select(Find).OfType<(UnitInfo, uint)>()];
        // Find has already dropped unknown units and those without a count, so a list that was not
        // empty can end here too.
        if (units.Length == 0)
        {
            Log.Warning("[LobbyUnitRewardPopup] OnOpenPopup() RewardData is NULL or Empty.");
            Close();
            return;
        }
        // The fewer they are, the larger they stand there.
        var (columns, width) = units.Length switch { 1 => (1, 580), 2 => (2, 420), <= 4 => (2, 290), _ => (3, 280) };
        // The old grid has to leave the scroll view before the new one is put in.
        scroll.Clear();
        scroll.Add(spawnedMultiRewardList = new Grid(columns, gap: 28, padding: 8, align: eAlign.Center) { units.Select(one => new UnitRewardCell(one.Unit, one.Count, width)) });
        // The natural size sets the width; the height stops at 936, and what is beyond is reached
        // by scrolling.
        var size = spawnedMultiRewardList.Measure(new(float.PositiveInfinity));
        (scroll.Width, scroll.Height, scroll.Offset) = (size.X, MathF.Min(size.Y, FITS), 0);
        NewMyth[] myths = [.. units.Where(static one => one.Unit.Grade >= MYTH).Select(static one => new NewMyth(one.Unit.Id, one.Count))];
        if (Wish.IsOver)
        {
            // Awaited one by one, so a myth comes only after the one before is done, and the
            // stones after the last.
            foreach (var myth in myths) await Scene.ShowOver(myth);
            await ShowStones(Scene.ShowOver);
        }
        else
        {
            // These wait their turn behind the list, so awaiting them here would hold up its own
            // opening. The order of the calls sets their order.
            foreach (var myth in myths) Scene.Show(myth).Forget("a myth after the list");
            ShowStones(Scene.Show).Forget("the stones after the myths");
        }
    }

    protected override void Appear()
    {
        base.Appear();
        float wait = 0;
        // The first cell waits 0.04 s and each further one 0.04 s more.
        foreach (var cell in spawnedMultiRewardList.Children) cell.ScaleFrom(0, Motion.Normal, Ease.Back).Delay(wait += 0.04f);
    }

    /// <summary>Myths who are here already have become stones.</summary>
    private async Task ShowStones(Func<PopupWish, Task> inShow)
    {
        // Copied into an array, so the popup keeps its list whatever happens to the source when
        // the rewards are confirmed.
        AssetRewardLocalData[] stones = [.. Rewards.Data.UserRewardData.UnprocessedAssetReward];
        // Stones are shown only if units were exchanged and assets still wait to be processed; if
        // either is missing, nothing is confirmed or cleared.
        if (Rewards.ExchangeUnitIdDictionary.Count == 0 || stones.Length == 0) return;
        await inShow(new AssetRewards(stones));
        // Confirming and clearing wait until the task of the popup is done. Clearing earlier would
        // take away the entries by which a myth popup tells new from exchanged.
        Rewards.ConfirmAssetReward(isUpdate: true);
        Rewards.ClearUnitExchangeReward();
    }

    /// <summary>
    /// Gives null for a unit that the table does not know and for a count of 0, each with a log
    /// entry. OfType in OnOpenPopup drops these nulls and unwraps the rest.
    /// </summary>
    private static (UnitInfo, uint)? Find(UnitRewardLocalData inReward)
    {
        if (!GameControl.LocalSheet.UnitInfo.UnitDic.TryGetValue(inReward.unitId, out var unit)) Log.Error($"unitRewardUnitList 내부에 Null이 있거나 UnitDic에 {inReward.unitId}에 해당하는 데이터가 없습니다");
        else if (inReward.rewardCount == 0) Log.Warning($"[LobbyUnitRewardPopup] SetMultiReward() {inReward.rewardCount}:Reward is Empty");
        else return (unit, inReward.rewardCount);
        return null;
    }
}
