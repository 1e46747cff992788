namespace Fair.Engine;

/// <summary>Whose shapes of the shared characters are drawn: 直 and 骨 look different in each country.</summary>
public enum eTextLanguage { Korean, English, Japanese, ChineseSimplified, ChineseTraditional }
