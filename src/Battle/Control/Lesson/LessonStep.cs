namespace Fair.Game.Battle.Control;

/// <summary>What a step of the first battle makes of the run. What it leaves open comes as in any other run.</summary>
/// <param name="End">What confirms it.</param>
public sealed record LessonStep(eLessonEnd End = eLessonEnd.Page)
{
    /// <summary>The six reels from left to right: friends (U), cards (P) and coins (C).</summary>
    public string Reels { get; init; } = "";

    /// <summary>What they win.</summary>
    public eSpinType Win { get; init; }

    /// <summary>The hare explains the reels when they stand still.</summary>
    public bool IsExplained { get; init; }

    /// <summary>Who comes by the spin.</summary>
    public int Unit { get; init; }

    /// <summary>Who comes when three become one.</summary>
    public int Merged { get; init; }

    /// <summary>Who has to be moved, and where to.</summary>
    public (int Unit, int Place) Move { get; init; }

    /// <summary>What the card of a spin gives.</summary>
    public int Item { get; init; }

    /// <summary>The cards on the table.</summary>
    public IReadOnlyList<int> Cards { get; init; } = [];

    /// <summary>What a player hears who drags an item elsewhere.</summary>
    public Func<string> Reminder { get; init; } = static () => "";

    public int WinCount => Reels.Count(reel => Read(reel) == Win);

    public eSpinType Reel(int inReel) => Read(Reels[inReel]);

    private static eSpinType Read(char inReel) => inReel switch { 'U' => eSpinType.UNIT, 'P' => eSpinType.UPGRADE, _ => eSpinType.COIN };
}
