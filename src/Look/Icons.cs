/*
 * Keeps the keys of the interface's pictures in one place, so that callers such as GradeCell name
 * a constant instead of repeating a text. The constants are plain strings, handed on to whatever
 * loads the picture, and nothing here checks that one exists. Grade is the one key that is put
 * together at run time, from a number and the table at the end.
 */
namespace Fair.Game.Look;

/// <summary>The interface's own icons by their names.</summary>
public static class Icons
{
    /// <summary>
    /// The constants stand in alphabetical order. Each value is the name in small letters with
    /// hyphens between its words, after the folder, so ArtifactKey becomes artifact-key. A slip in
    /// a value still compiles and shows only when the picture is loaded.
    /// </summary>
    public const string Ad = "icons/ad";
    public const string Arrow = "icons/arrow";
    public const string Artifact = "icons/artifact";
    public const string ArtifactKey = "icons/artifact-key";
    public const string Back = "icons/back";
    public const string Backpack = "icons/backpack";
    public const string Boss = "icons/boss";
    public const string Calendar = "icons/calendar";
    public const string Chat = "icons/chat";
    public const string Check = "icons/check";
    public const string Chest = "icons/chest";
    /// <summary>
    /// Within this class the name Clock means this text and hides the Clock that tells the time.
    /// </summary>
    public const string Clock = "icons/clock";
    public const string Close = "icons/close";
    public const string Coin = "icons/coin";
    public const string Copy = "icons/copy";
    public const string Critical = "icons/critical";
    public const string Crown = "icons/crown";
    public const string DamageNumbers = "icons/damage-numbers";
    public const string Delete = "icons/delete";
    public const string Diamond = "icons/diamond";
    public const string Edit = "icons/edit";
    public const string Effects = "icons/effects";
    public const string Experience = "icons/experience";
    public const string Eye = "icons/eye";
    public const string GearBoots = "icons/gear-boots";
    public const string Gift = "icons/gift";
    public const string Gold = "icons/gold";
    public const string Hand = "icons/hand";
    public const string Heart = "icons/heart";
    public const string Home = "icons/home";
    public const string HouseRules = "icons/house-rules";
    public const string Info = "icons/info";
    public const string Language = "icons/language";
    /// <summary>
    /// GradeCell puts this on the dark cover of a locked cell.
    /// </summary>
    public const string Lock = "icons/lock";
    public const string Mail = "icons/mail";
    /// <summary>
    /// The number counts as a word of its own and gets a hyphen too.
    /// </summary>
    public const string Medal1 = "icons/medal-1";
    public const string Menu = "icons/menu";
    public const string Merge = "icons/merge";
    public const string MonsterBook = "icons/monster-book";
    public const string Music = "icons/music";
    public const string MythStone = "icons/myth-stone";
    public const string Notice = "icons/notice";
    public const string Pass = "icons/pass";
    public const string Plus = "icons/plus";
    public const string Quest = "icons/quest";
    public const string QuestPoint = "icons/quest-point";
    public const string Race = "icons/race";
    public const string Range = "icons/range";
    public const string Recipe = "icons/recipe";
    public const string RecruitScroll = "icons/recruit-scroll";
    public const string ReelCoin = "icons/reel-coin";
    public const string ReelLucky = "icons/reel-lucky";
    public const string ReelNone = "icons/reel-none";
    public const string ReelUnit = "icons/reel-unit";
    public const string ReelUpgrade = "icons/reel-upgrade";
    public const string Sell = "icons/sell";
    public const string Send = "icons/send";
    public const string Settings = "icons/settings";
    public const string Shield = "icons/shield";
    public const string Shop = "icons/shop";
    public const string SkillPoint = "icons/skill-point";
    public const string Sound = "icons/sound";
    public const string Speed = "icons/speed";
    public const string Stamina = "icons/stamina";
    public const string Star = "icons/star";
    public const string Statistics = "icons/statistics";
    public const string Swap = "icons/swap";
    public const string Sword = "icons/sword";
    public const string Target = "icons/target";
    public const string Trophy = "icons/trophy";
    public const string Units = "icons/units";
    public const string Vibration = "icons/vibration";
    public const string Wheel = "icons/wheel";
    public const string WheelPoint = "icons/wheel-point";
    public const string WhiteFlag = "icons/white-flag";

    /// <summary>
    /// The place in this table is the grade less one, so the order must stay. Grade clamps its
    /// number first: 0 gives grade-1-normal, 3 gives grade-3-epic and 9 gives grade-5-myth. The
    /// upper limit is the table's length, so another entry at the end raises it by itself.
    /// </summary>
    private static readonly string[] grades = ["1-normal", "2-rare", "3-epic", "4-legendary", "5-myth"];

    /// <summary>The moon that grows with the grade, from 1 to 5.</summary>
    public static string Grade(int inGrade) => "icons/grade-" + grades[Math.Clamp(inGrade, 1, grades.Length) - 1];
}
