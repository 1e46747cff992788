/*
 * Holds ready-made fights, which LineUp offers in this order as its scenes. All and Crowd are
 * properties, so each read builds new matches with lists of their own. Team gives one level to a
 * whole side. Crowd goes round the band by remainder until 66 stand: four rounds of 14 make 56,
 * and its first ten come a fifth time. Against them stand 202008 and fifteen more from 201001 + i
 * % 9, so i = 8 gives 201009 and i = 9 gives 201001.
 */
using static Fair.Gallery.Fights.Match;
using static Fair.Gallery.Words;

namespace Fair.Gallery.Fights;

/// <summary>Fights worth seeing: a crowd, each of the great ones, the golems, and what items, cards and modifiers do.</summary>
public static class Matches
{
    /// <summary>
    /// The usual side of ours, shared by many of the matches. Team and Crowd copy its ids into new
    /// lists, so changing a match leaves the band as it is. An id listed twice puts two such units
    /// in the team. The 14 entries fit the three columns of five that Fight.Place uses up to 15
    /// units; two more would spread these teams over its layout of six columns. Each id must be in
    /// UnitInfo.UnitDic, where the range is looked up.
    /// </summary>
    private static readonly int[] band = [101005, 101005, 101007, 102001, 102001, 102006, 103001, 103001, 104007, 104007, 105007, 105201, 105106, 105208];

    /// <summary>Made anew each time, in the language of that moment.</summary>
    public static Match[] All =>
    [
        new(Say("The moon moth's night", "달무늬 나방의 밤", "月夜の蛾の夜", "月影飞蛾之夜", "月影飛蛾之夜")) { Ours = Team(8, band),
            Theirs = Team(430, 202006, 201001, 201001, 201004, 201004, 201006, 201006, 201017, 201019) },
        new(Say("Soot at the gate", "문 앞의 그을음", "門前のすす", "门前的煤灰", "門前的煤灰")) { Ours = Team(3, 101005, 101005, 101006, 101007, 102001, 102001),
            Theirs = Team(10, 201001, 201002, 201003, 201004, 201005, 201007, 201008, 201009) },
        new(Say("A bad lot", "고약한 무리", "いやな連中", "一群坏家伙", "一群壞傢伙")) { Ours = Team(8, band), Theirs = Team(320, 201015, 201016, 201017, 201018, 201019, 201020, 201021, 201022, 201023, 201024, 201025) },
        new(Say("Hollow Warden", "텅 빈 파수꾼", "うつろな番人", "空心守卫", "空心守衛")) { Ours = Team(6, band), Theirs = Team(600, 202001, 201002, 201002, 201009, 201009) },
        new(Say("Great Drum", "왕 큰북", "おお太鼓", "巨响大鼓", "巨響大鼓")) { Ours = Team(6, band), Theirs = Team(600, 202002, 201003, 201003, 201007) },
        new(Say("Night Cricket", "한밤 귀뚜라미", "真夜中コオロギ", "暗夜蟋蟀", "暗夜蟋蟀")) { Ours = Team(6, band), Theirs = Team(520, 202003, 201005, 201005, 201021) },
        new(Say("Wax Countess", "밀랍 백작부인", "ろうの伯爵夫人", "蜡泪女伯爵", "蠟淚女伯爵")) { Ours = Team(6, band), Theirs = Team(400, 202004, 201002, 201020, 201020) },
        new(Say("Bone Shepherd", "해골 목동", "骨の羊飼い", "白骨牧人", "白骨牧人")) { Ours = Team(6, band), Theirs = Team(470, 202005, 201004, 201004, 201004) },
        new(Say("Root Worm", "뿌리 벌레", "根っこワーム", "树根巨虫", "樹根巨蟲")) { Ours = Team(6, band), Theirs = Team(400, 202007, 201021, 201023, 201023) },
        new(Say("Old Scarecrow", "늙은 허수아비", "老いぼれカカシ", "老稻草人", "老稻草人")) { Ours = Team(6, band), Theirs = Team(500, 202008, 201001, 201005) },
        new(Say("Mother Scales", "비늘 엄마", "うろこ母さん", "鳞片妈妈", "鱗片媽媽")) { Ours = Team(6, band), Theirs = Team(430, 202009, 201019, 201019, 201024) },
        new(Say("Total Eclipse", "개기 일식", "皆既日食", "日全食", "日全蝕")) { Ours = Team(10, band), Theirs = Team(600, 202010, 201018, 201022, 201022) },
        new(Say("A golem in the way", "길을 막은 골렘", "道をふさぐゴーレム", "挡路的魔像", "擋路的魔像")) { Ours = Team(12, band), Theirs = Team(400, 203001) },
        new(Say("Copper and chips", "구리와 조각", "銅とかけら", "铜与碎片", "銅與碎片")) { Ours = Team(15, band), Theirs = Team(12, 203003), Cards = [40001, 40002] },
        new(Say("Dressed up", "한껏 차려입고", "おめかし", "盛装出场", "盛裝出場")) { Ours = Team(6, 105202, 105203, 105207), Theirs = Team(500, 202001, 201004, 201006, 201017, 201021), Items = [2007, 2017, 2002] },
        new(Say("All cards on the table", "모든 카드를 펼치고", "カード全部のせ", "亮出所有卡牌", "亮出所有卡牌"))
        {
            Ours = Team(6, 101007, 102001, 102002, 103001, 103003, 104003, 104007),
            Theirs = Team(200, 201001, 201002, 201003, 201004, 201005, 201006, 201007, 201008), Cards = [20001, 20002, 20003, 20004, 30022, 30038],
        },
        new(Say("A hard night", "힘든 밤", "つらい夜", "艰难的夜晚", "艱難的夜晚"))
        {
            Ours = Team(6, 101007, 102001, 102002, 103001, 103005, 104004, 104007),
            Theirs = Team(100, 201001, 201002, 201003, 201004, 201005, 201006, 201007, 201008), Modifiers = [20012, 20037, 20049],
        },
        Crowd,
    ];

    /// <summary>As many as can ever stand on one side against a full wave.</summary>
    public static Match Crowd => new(Say("66 against 16", "66 대 16", "66対16", "66对16", "66對16"))
    {
        Ours = [.. Enumerable.Range(0, 66).Select(static i => (band[i % band.Length], 3))],
        Theirs = [.. Enumerable.Range(0, 16).Select(static i => (i == 0 ? 202008 : 201001 + i % 9, 2000))],
    };
}
