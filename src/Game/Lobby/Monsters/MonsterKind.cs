using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>How dangerous a monster is, in words and colours: from common ones to golems and bosses.</summary>
public readonly record struct MonsterKind(string Text, Shade Shade, SKColor Color)
{
    private const int GOLEM = 100, BOSS = 200, HIGHEST = 3;

    private static readonly Shade golem = Shade.Of(0x8FF0D0, 0x2A9A86);

    public bool IsBoss => Shade == Shade.Grade(5);

    /// <param name="inGrade">Of the sheet of monsters; without words for one that it does not know.</param>
    public static MonsterKind Of(int inGrade) => inGrade switch
    {
        <= 1 => Ordinary(1),
        <= HIGHEST => Ordinary(inGrade),
        GOLEM => new(Texts.Golem, golem, golem.Top),
        BOSS => new(Texts.Boss, Shade.Grade(5), Shade.Grade(5).Top),
        _ => new("", Shade.Grade(1), Colors.White),
    };

    private static MonsterKind Ordinary(int inGrade) => new(Texts.Grade(inGrade), Shade.Grade(inGrade), Shade.Grade(inGrade).Top);
}
