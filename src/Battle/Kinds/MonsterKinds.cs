/*
 * Registers the monsters with the templates, each by id, figure, skill string and the class that
 * plays it. AddTo runs once through the list, and its local functions fill in what a group shares:
 * Bites and Shoots need no class of their own, Own takes one, and Great adds size and, if asked, a
 * lesser twin. The number at the head of each part of a skill string is the id by which the class
 * asks for that skill.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>Everybody who comes from the dark edge of the meadow. The lesser great ones differ from the great ones in their sheets only.</summary>
internal static class MonsterKinds
{
    private const float GREAT = 0.8f, GREAT_SCALE = 1.45f, LESSER = 0.55f, LESSER_SCALE = 1;

    public static void AddTo(BattleTemplates inTemplates)
    {
        Bites(201001, "201001-soot", "Effect_201001");
        Bites(201002, "201002-candle-stub");
        Shoots(201003, "201003-ink-blob");
        Bites(201004, "201004-bone-imp");
        Bites(201005, "201005-broken-puppet");
        Shoots(201006, "201006-lost-lantern");
        Bites(201007, "201007-burr");
        Shoots(201008, "201008-cracked-jug");
        Shoots(201009, "201009-bat");
        Own<Unit_201010>(201010, "201010-raised-bones");
        Own<Unit_201015>(201015, "201015-pebble-snail");
        Own<Unit_201016>(201016, "201016-hollow-trumpet", "1+.");
        Own<Unit_201017>(201017, "201017-thistle", "1.");
        Own<Unit_201018>(201018, "201018-hush-mask", "1..");
        Own<Unit_201019>(201019, "201019-gnat", "1.+..");
        Own<Unit_201020>(201020, "201020-candle-nurse", "1+..");
        Own<Unit_201021>(201021, "201021-root-crawler", "1..");
        Own<Unit_201022>(201022, "201022-frost-wisp", "1.<.");
        Own<Unit_201023>(201023, "201023-rot-cap", "1..");
        Own<Unit_201024>(201024, "201024-gloom-bell", "1.<.");
        Own<Unit_201025>(201025, "201025-powder-keg", "1. 2..");

        Great<Unit_202001>(202001, "202001-empty-armour", "2..", 201011);
        Great<Unit_202002>(202002, "202002-great-drum", "1.", 201012);
        Great<Unit_202003>(202003, "202003-night-cricket", "2.", 201013);
        Great<Unit_202004>(202004, "202004-wax-countess", "1.. 2. 3.", 201014);
        // The lesser ids follow no formula, as 200005 shows, so each is written out.
        Great<Unit_202005>(202005, "202005-bone-shepherd", "1... 3.", 200005);
        // From here on no lesser id is given; the default 0 means that only the great one is
        // registered.
        Great<Unit_202006>(202006, "202006-moon-moth", "1.. 2. 3. 4..");
        Great<Unit_202007>(202007, "202007-root-worm", "1. 2.. 3.. 4..");
        Great<Unit_202008>(202008, "202008-old-scarecrow", "1... 3... 4..");
        Great<Unit_202009>(202009, "202009-black-scales", "1.. 2. 3. 4..");
        Great<Unit_202010>(202010, "202010-the-eclipse", "1... 2. 3... 4.. 5..");

        // Golem gets its sweeping flag through the constructor, so these two need a factory;
        // GreatGolem sets the flag itself and can be named as a type.
        inTemplates.AddUnit(203001, "203001-golem-clay", "1...", static () => new Golem(isSweeping: false), GREAT, GREAT_SCALE);
        inTemplates.AddUnit(203002, "203002-golem-slate", "1...", static () => new Golem(isSweeping: true), GREAT, GREAT_SCALE);
        // GreatGolem looks up 90 for small golems, 91 for the number of rocks and 92 for the last
        // volley. Without 91 this one throws a single rock.
        inTemplates.AddUnit<GreatGolem>(203003, "203003-golem-copper", "1... 90.", GREAT, GREAT_SCALE);
        inTemplates.AddUnit<GreatGolem>(203004, "203004-golem-crystal", "1... 90. 91.", GREAT, GREAT_SCALE);
        inTemplates.AddUnit<GreatGolem>(203005, "203005-golem-moonstone", "1... 90. 91. 92..", GREAT, GREAT_SCALE);
        // These ids are those of the three great golems plus 100, the sum that GreatGolem works
        // out when it calls small ones. Change one side and the other must follow.
        Bites(203103, "203103-golemling-copper", "Effect_GolemHit");
        Bites(203104, "203104-golemling-crystal", "Effect_GolemHit");
        Bites(203105, "203105-golemling-moonstone", "Effect_GolemHit");

        void Bites(int inId, string inFigure, string inEffect = "Effect_MonsterHit") => inTemplates.AddUnit(inId, inFigure, "", () => new Biter(inEffect));

        // The projectile's name comes from the id: 201003 shoots "projectile_201003".
        void Shoots(int inId, string inFigure) => inTemplates.AddUnit(inId, inFigure, "", () => new Shooter($"projectile_{inId}"));

        void Own<T>(int inId, string inFigure, string inSkills = "") where T : MonsterUnitBase, new() => inTemplates.AddUnit<T>(inId, inFigure, inSkills);

        void Great<T>(int inId, string inFigure, string inSkills, int inLesserId = 0) where T : MonsterUnitBase, new()
        {
            inTemplates.AddUnit<T>(inId, inFigure, inSkills, GREAT, GREAT_SCALE);
            // The twin shares class, figure and skill string with the great one, so a change to
            // the class reaches both.
            if (inLesserId != 0) inTemplates.AddUnit<T>(inLesserId, inFigure, inSkills, LESSER, LESSER_SCALE);
        }
    }
}
