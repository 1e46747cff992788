namespace Fair.Game.Player;

/// <summary>How the next run will be.</summary>
/// <param name="CorrectionLevel">0 to 10: quiet help of the slot machine after failed runs.</param>
/// <param name="UseStaminaLevel">1 to 3: multiplies what a run costs and pays.</param>
public sealed record CurrentBattleData(int CorrectionLevel, eBattleMode CurrentBattleMode, int UseStaminaLevel);
