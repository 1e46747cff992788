namespace Fair.Tables;

/// <summary>Names of game values for the events that go to analytics.</summary>
public static class TransHelper
{
    private const string Undefined = "未定义";

    public static string GetBattleModeCN(eBattleMode inMode) => inMode switch
    {
        eBattleMode.NORMAL => "lobby_ui_162".ToLocalize(),
        eBattleMode.HARD => "lobby_ui_165".ToLocalize(),
        _ => Undefined,
    };

    public static string GetGradeCN(int inGrade) => GetGradeCN((eGradeType)inGrade);

    public static string GetGradeCN(eGradeType inGrade) => inGrade switch
    {
        eGradeType.NORMAL => "battle_ui_009".ToLocalize(),
        eGradeType.RARE => "battle_ui_010".ToLocalize(),
        eGradeType.EPIC => "battle_ui_011".ToLocalize(),
        eGradeType.LEGENDARY => "battle_ui_012".ToLocalize(),
        eGradeType.MYTHIC => "神话品质",
        _ => Undefined,
    };

    public static string GetUpgradeCardTypeCN(int inType) => inType switch { 4 => "传说", 3 => "史诗", _ => inType.ToString() };
}
