namespace Fair.Tables;

/// <summary>Where the chosen language is kept between starts.</summary>
public interface ITextPreferences
{
    string GetString(string inKey, string inDefault);
    void SetString(string inKey, string inValue);
}
