namespace Fair.Rules.Records;

public static class AssetUtil
{
    /// <summary>The most stamina a player can hold, raised by the stamina artifact.</summary>
    public static int GetMaxStamina(int inMaxStamina, int inDefaultValue, int inLevelPerValue, int inUserArtifactLevel) =>
        inUserArtifactLevel < 1 ? inMaxStamina : inMaxStamina + inDefaultValue + inLevelPerValue * (inUserArtifactLevel - 1);
}
