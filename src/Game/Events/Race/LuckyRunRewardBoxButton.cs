using System.Numerics;

namespace Fair.Game.Events;

/// <summary>The chest of a place on its block. Touched, it tells what is in it; open, somebody has won it.</summary>
public sealed class LuckyRunRewardBoxButton : Overlay
{
    private readonly RankBox chest;
    private readonly RewardPreview rewardPreview = new(isBelow: true);

    public LuckyRunRewardBoxButton(int rank, float height) : base(align: eAlign.Start)
    {
        Rank = rank;
        var prizes = Prizes(rank);
        (Width, Height) = (236, 230);
        rewardPreview.Initialize(prizes.ToDictionary(static one => one.AssetType, static one => (int)one.rewardCount));
        Add(
            new Panel(static size => new BoxPaint(size, 20, Shade.Of(0x8A6BE8, 0x4B3098), Colors.Ink)) { new Label(Places.Short(rank), Lettering.Button.In(Places.ColorOf(rank))) }
                .At(0, 160, 236, height),
            chest = new RankBox { Place = rank, IsOpen = false, Position = new Vector2(118, 164), Scale = new Vector2(rank == 1 ? 1.06f : 0.92f) },
            new TouchArea($"Chest {rank}") { IsTouchable = prizes.Count > 0, OnClick = () => rewardPreview.IsActive = true }.Filling(),
            rewardPreview.Anchored(eAlign.Center, eAlign.Start, 0, 182 + height));
    }

    public int Rank { get; }

    public bool IsTaken
    {
        get;
        set => chest.IsOpen = field = value;
    }

    /// <summary>What a place brings; nothing for one that is not honoured.</summary>
    public static IReadOnlyList<AssetRewardLocalData> Prizes(int inRank) =>
        TableLoader.Table.LuckyRunReward.GetData(inRank) is { } row ? row.RewardTypes.Zip(row.RewardValues).Together() : [];
}
