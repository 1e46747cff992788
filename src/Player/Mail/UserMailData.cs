/*
 * Turns one stored mail into lookups when it is constructed: texts by language, gifts by id with
 * their counts added up. The dictionaries are built once, so later changes to the source lists do
 * not reach them; isRewarded alone can be set afterwards.
 */
namespace Fair.Game.Player;

/// <summary>A mail in all languages. Its times are ticks.</summary>
public sealed class UserMailData(DbPersonalMail inMail)
{
    public long mailId { get; } = inMail.mailId;
    public bool isRewarded { get; set; } = inMail.isRewarded;
    public IReadOnlyDictionary<LanguageCode, string> titles { get; } = ByLanguage(inMail.titles);
    public IReadOnlyDictionary<LanguageCode, string> messages { get; } = ByLanguage(inMail.messages);
    public long startTimeTick { get; } = inMail.startTimeTick;
    public long endTimeTick { get; } = inMail.endTimeTick;
    /// <summary>
    /// The cast does not check the id, so a number without a name in eAssetType still becomes a
    /// key.
    /// </summary>
    public IReadOnlyDictionary<eAssetType, int> assetRewards { get; } = Sum(inMail.assetRewards, static id => (eAssetType)id);
    public IReadOnlyDictionary<int, int> unitRewards { get; } = Sum(inMail.unitRewards, static id => id);
    public int storeDays { get; } = inMail.storeDays;

    /// <summary>The first text of a language counts.</summary>
    private static Dictionary<LanguageCode, string> ByLanguage(List<MailMessagePair> inTexts)
    {
        var texts = new Dictionary<LanguageCode, string>();
        // An unknown country costs only its own text: it is logged, and the loop goes on.
        foreach (var text in inTexts)
            if (LanguageOf(text.Country) is { } language) texts.TryAdd(language, text.Message);
            else Log.Error(text.Country + "에 해당하는 코드가 없습니다");
        return texts;
    }

    private static LanguageCode? LanguageOf(string inCountry) => inCountry switch
    {
        "zh-cn" or "zh_cn" => LanguageCode.Zh_Cn,
        "zh-tw" or "zh_tw" => LanguageCode.Zh_Tw,
        "en" => LanguageCode.En,
        "ko" or "kr" => LanguageCode.Ko,
        "ja" or "jp" => LanguageCode.Ja,
        _ => null,
    };

    /// <summary>
    /// Rows 5×2, 5×3 and 7×1 become 5→5 and 7→1. Without the grouping, ToDictionary would throw on
    /// the second 5. The LINQ Sum throws on int overflow.
    /// </summary>
    private static Dictionary<TKey, int> Sum<TKey>(List<MailItemPair> inItems, Func<int, TKey> inKey) where TKey : notnull =>
        inItems.GroupBy(item => inKey(item.id), static item => item.count).ToDictionary(static rows => rows.Key, static rows => rows.Sum());
}
