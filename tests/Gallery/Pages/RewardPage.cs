/*
 * Lets rewards fly from their cells to the counters and adds them to the sums. Collect starts a
 * flight for all rewards and shows a toast when they are done, while a press on a cell runs Fly
 * for that one. The arrays rewards, owned, counters and cells belong together by index, so a new
 * reward needs a start value in owned too.
 */
using static Fair.Gallery.Words;

namespace Fair.Gallery.Pages;

/// <summary>Rewards that fly to their counters, and words that come and go.</summary>
public sealed class RewardPage : GalleryPage
{
    private static readonly (string Icon, int Amount, int Grade)[] rewards = [(Icons.Gold, 300, 2), (Icons.Diamond, 20, 3), (Icons.MythStone, 5, 5)];

    private readonly ScreenBox layer = new(align: eAlign.Start);
    private readonly AssetItemView[] counters;
    private readonly GradeCell[] cells;
    private readonly int[] owned = [12400, 860, 128];
    private uint chance = 7;

    public RewardPage()
    {
        counters = [.. rewards.Select((reward, i) => new AssetItemView(reward.Icon, $"{owned[i]:N0}", hasPlus: true, height: 64))];
        cells = [.. rewards.Select((reward, i) => new GradeCell(reward.Grade, icon: reward.Icon) { Amount = $"x{reward.Amount}", OnClick = () => Fly(i) })];
        Add(Backdrop.Night());
        Add(Veil.Above());
        Add(new ScreenBox
        {
            new Row(gap: Space.L) { counters }.Anchored(eAlign.Center, eAlign.Start, 0, 44),
            new Column(gap: 60)
            {
                new Ribbon(Say("Rewards", "보상"), eMood.Victory, 560, Lettering.Title),
                new Row(gap: 40) { cells },
                new FairButton(eButtonKind.Mint, Say("Collect", "모두 받기"), style: Lettering.Title) { OnClick = Collect }.Sized(460, 170),
            }.Anchored(eAlign.Center, eAlign.Center, 0, 240),
        });
        Add(layer);
    }

    public override float PictureAt => 0.55f;

    protected override void OnStart() => Collect().Forget();

    private async Task Collect()
    {
        // Fly reads the centres of the cells, so the layout must be up to date before the flights
        // start.
        Stage!.LayOut();
        await Task.WhenAll(Enumerable.Range(0, rewards.Length).Select(Fly));
        var toast = new CommonToast(Say("All is yours", "모두 받았어요"), Icons.Gift);
        layer.Add(toast.Anchored(eAlign.Center, eAlign.Start, 0, CommonToast.Y0));
        await toast.OnOpenToast();
        toast.Destroy();
    }

    private async Task Fly(int inReward)
    {
        await RewardFlight.Fly(layer, rewards[inReward].Icon, 9, cells[inReward].StageCenter, counters[inReward], Chance);
        // Read after the flight, not before it, so flights that overlap add up: two of gold count
        // from 12400 to 12700 and then to 13000.
        int before = owned[inReward];
        owned[inReward] += rewards[inReward].Amount;
        counters[inReward].Count(before, owned[inReward], Motion.Slow, value => counters[inReward].Text = $"{value:N0}");
    }

    /// <summary>
    /// Gives a number from 0 up to but not including 1. The multiplication wraps at 32 bits, and
    /// the upper 24 are kept, which a float holds exactly. The fixed start of 7 gives the same row
    /// each time; its first value is 4006077 / 16777216, about 0.239.
    /// </summary>
    private float Chance()
    {
        chance = chance * 1664525 + 1013904223;
        return (chance >> 8) / (float)(1 << 24);
    }
}
