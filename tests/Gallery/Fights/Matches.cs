using static Fair.Gallery.Fights.Match;

namespace Fair.Gallery.Fights;

/// <summary>Fights worth seeing: a crowd, each of the great ones, the golems, and what items, cards and modifiers do.</summary>
public static class Matches
{
    private static readonly int[] band = [101005, 101005, 101007, 102001, 102001, 102006, 103001, 103001, 104007, 104007, 105007, 105201, 105106, 105208];

    public static readonly Match[] All =
    [
        new("The moon moth's night") { Ours = Team(8, band), Theirs = Team(430, 202006, 201001, 201001, 201004, 201004, 201006, 201006, 201017, 201019) },
        new("Soot at the gate") { Ours = Team(3, 101005, 101005, 101006, 101007, 102001, 102001), Theirs = Team(10, 201001, 201002, 201003, 201004, 201005, 201007, 201008, 201009) },
        new("A bad lot") { Ours = Team(8, band), Theirs = Team(320, 201015, 201016, 201017, 201018, 201019, 201020, 201021, 201022, 201023, 201024, 201025) },
        new("The empty armour") { Ours = Team(6, band), Theirs = Team(600, 202001, 201002, 201002, 201009, 201009) },
        new("The great drum") { Ours = Team(6, band), Theirs = Team(600, 202002, 201003, 201003, 201007) },
        new("The night cricket") { Ours = Team(6, band), Theirs = Team(520, 202003, 201005, 201005, 201021) },
        new("The wax countess") { Ours = Team(6, band), Theirs = Team(400, 202004, 201002, 201020, 201020) },
        new("The bone shepherd") { Ours = Team(6, band), Theirs = Team(470, 202005, 201004, 201004, 201004) },
        new("The root worm") { Ours = Team(6, band), Theirs = Team(400, 202007, 201021, 201023, 201023) },
        new("The old scarecrow") { Ours = Team(6, band), Theirs = Team(500, 202008, 201001, 201005) },
        new("Mother Scales") { Ours = Team(6, band), Theirs = Team(430, 202009, 201019, 201019, 201024) },
        new("The total eclipse") { Ours = Team(10, band), Theirs = Team(600, 202010, 201018, 201022, 201022) },
        new("A golem in the way") { Ours = Team(12, band), Theirs = Team(400, 203001) },
        new("Copper and chips") { Ours = Team(15, band), Theirs = Team(12, 203003), Cards = [40001, 40002] },
        new("Dressed up") { Ours = Team(6, 105202, 105203, 105207), Theirs = Team(500, 202001, 201004, 201006, 201017, 201021), Items = [2007, 2017, 2002] },
        new("All cards on the table")
        {
            Ours = Team(6, 101007, 102001, 102002, 103001, 103003, 104003, 104007),
            Theirs = Team(200, 201001, 201002, 201003, 201004, 201005, 201006, 201007, 201008), Cards = [20001, 20002, 20003, 20004, 30022, 30038],
        },
        new("A hard night")
        {
            Ours = Team(6, 101007, 102001, 102002, 103001, 103005, 104004, 104007),
            Theirs = Team(100, 201001, 201002, 201003, 201004, 201005, 201006, 201007, 201008), Modifiers = [20012, 20037, 20049],
        },
        Crowd,
    ];

    /// <summary>As many as can ever stand on one side against a full wave.</summary>
    public static Match Crowd => new("66 against 16")
    {
        Ours = [.. Enumerable.Range(0, 66).Select(static i => (band[i % band.Length], 3))],
        Theirs = [.. Enumerable.Range(0, 16).Select(static i => (i == 0 ? 202008 : 201001 + i % 9, 2000))],
    };
}
