/*
 * Lists the wheel's reward tiers as a ladder and opens it at the player's place. The constructor
 * makes one slot for each table row; OnOpenPopup then loads the wheel's data, or closes if there
 * is none, updates the slots, lays out, scrolls and fades the rows in.
 */
namespace Fair.Game.Events;

/// <summary>Every reward on the way up the wheel's gauge.</summary>
public sealed record WheelRewards : PopupWish;

/// <summary>The first tier is the lowest row, as on a ladder.</summary>
[Popup(ePopupType.LOBBY_SPIN_WHEEL_REWARD_PREVIEW)]
public sealed class SpinWheelRewardPreviewPopUp : PopupBase<WheelRewards>
{
    private readonly SpinWheelPreviewSlot[] rewards = [.. TableLoader.Table.SpinWheelReward.Values.Select(static tier => new SpinWheelPreviewSlot(tier))];
    private readonly ScrollView scroll = new();

    public SpinWheelRewardPreviewPopUp()
    {
        // Only the column is turned round; the array stays in table order, which the fade below
        // counts by.
        scroll.Add(new Column { rewards.Reverse() });
        Content = new Overlay(align: eAlign.Start)
        {
            new FigureStand("105203-magpie", scale: 2).At(430, 128),
            Panel.Paper().At(40, 360, 1000, 1330),
            new Panel(static size => new BoxPaint(size, 36, Colors.Of(0xF0DDBB).At(0.55f)), align: eAlign.Start) { scroll.Filling() }.At(60, 436, 960, 1230),
            new Ribbon(Texts.WheelRewards, eMood.Victory, 522, Lettering.Title).Anchored(eAlign.Center, eAlign.Start, 0, 304),
            new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = Close }.At(956, 326, 96, 96),
        }.Sized(Stage.Width, Stage.Height);
    }

    protected override async Task OnOpenPopup()
    {
        using var busy = Scene.Busy();
        if (await ContentsPartSystem.Instance.RotateEvent.GetSpinWheelData() is not { } wheel)
        {
            Close();
            return;
        }
        foreach (var slot in rewards) slot.CheckRewarded(wheel.LastRewardedId, wheel.GaugePoint);
        // Must come before the scroll, because Longest depends on the laid-out height.
        Stage!.LayOut();
        // With 3 tiers taken, this is 2.5 * 168 = 420 less than Longest.
        scroll.Offset = scroll.Longest - (wheel.LastRewardedId - 0.5f) * SpinWheelPreviewSlot.HEIGHT; // the next tier in the lower third
        // With 3 taken, indices 0 to 2 start at once, index 3 after 0.04 and index 4 after 0.08.
        for (int i = 0; i < rewards.Length; i++) rewards[i].FadeIn(Motion.Normal).Delay(Math.Max(0, i - wheel.LastRewardedId + 1) * 0.04f);
    }
}
