namespace Fair.Tables;

/// <summary>Names of game values for the events that go to analytics.</summary>
public static class TransHelper
{
    private const string UNDEFINED = "未定义";

    public static string GetBattleModeCN(eBattleMode inMode) => inMode switch
    {
        eBattleMode.NORMAL => Texts.ModeNormal,
        eBattleMode.HARD => Texts.ModeHard,
        _ => UNDEFINED,
    };

    public static string GetUpgradeCardTypeCN(int inType) => inType switch { 4 => "传说", 3 => "史诗", _ => inType.ToString() };
}
