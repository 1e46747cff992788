/*
 * Hands lists of rewards to RewardHelper and lets it open the popups. OpenMail mixes three types
 * of reward, and MeetAll brings one of every unit in the local sheet. Play opens the mail, closes
 * a popup every 1.5 seconds, three in all, and then calls MeetAll.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Rewards as a mail brings them: a popup for each kind, one after another.</summary>
public sealed class RewardsPage : ShellPage
{
    public RewardsPage()
    {
        Offer(Say("Open a mail", "우편 열기"), OpenMail);
        Offer(Say("Many friends", "친구가 잔뜩"), MeetAll);
    }

    /// <summary>
    /// The closes come at 1.5, 3 and 4.5, so the first three pictures fall before each of them and
    /// the last one into MeetAll.
    /// </summary>
    public override IReadOnlyList<float> PicturesAt => [1, 2.5f, 4, 6];

    protected override void OnStart() => Play().Forget();

    private async Task Play()
    {
        // Not awaited, because the closes below must run while the popups of the mail are still
        // open.
        OpenMail().Forget();
        for (int i = 0; i < 2; i++)
        {
            await Waits.Milliseconds(1500, Ended);
            Scene.PopupSystem.ClosePopup();
        }
        await Waits.Milliseconds(1500, Ended);
        Scene.PopupSystem.ClosePopup();
        await MeetAll();
    }

    private static Task OpenMail() => RewardHelper.ShowRewards(
    [
        Asset(eAssetType.GOLD, 1200), Asset(eAssetType.CASH, 50), Asset(eAssetType.PICKUP_TOKEN, 10),
        Asset(eAssetType.USER_EXP, 240), Asset(eAssetType.STAMINA, 20), Asset(eAssetType.MYTH_STONE, 5),
        new GDRewardData { type = 2, itemId = 102001, value = 1 }, new GDRewardData { type = 2, itemId = 105007, value = 1 },
        new GDRewardData { type = 4, itemId = 201, value = 1 },
    ]);

    private static Task MeetAll() => RewardHelper.ShowRewards(
        [.. GameControl.LocalSheet.UnitInfo.UnitDic.Keys.Select(static id => new GDRewardData { type = 2, itemId = id, value = 1 })]);

    /// <summary>
    /// For type 1 the itemId is the number of the asset type; for type 2 it is the id of a unit.
    /// </summary>
    private static GDRewardData Asset(eAssetType inType, long inValue) => new() { type = 1, itemId = (int)inType, value = inValue };
}
