namespace Fair.Game.Battle.Control;

/// <summary>The call of a new unit. Those who come together call alike, and nobody repeats the one before.</summary>
public sealed class SpawnVoice(BattleManager inBattle)
{
    private const int VOICES = 4;
    private const double TOGETHER = 0.1;

    private int last;
    private double end;

    public string Next()
    {
        double now = Stage.Current.Clock.Time;
        if (now >= end)
        {
            int next = last;
            while (next == last) next = 1 + (int)inBattle.Well512.Next(0, VOICES);
            (last, end) = (next, now + TOGETHER);
        }
        return $"ingame_summon_appear_vox{last}";
    }
}
