/*
 * Registers the units that fight for the player, each with its id, class, figure and, for those
 * that have skills of their own, a skill string. AddTo only fills the given templates; what a
 * skill does is decided in the unit's class, which asks for it by the number that opens each part
 * of the string.
 */
namespace Fair.Game.Battle.Kinds;

/// <summary>Who fights for us: the class of each unit and what it looks like.</summary>
internal static class PlayerKinds
{
    public static void AddTo(BattleTemplates inTemplates)
    {
        inTemplates.AddUnit<Unit_101005>(101005, "101005-bandit-raccoon", "1%.");
        // Not every skill is entered in the unit's Skills table: the newt reads skill 1 inside its
        // plain attack.
        inTemplates.AddUnit<Unit_101006>(101006, "101006-newt", "1..");
        inTemplates.AddUnit<Unit_101007>(101007, "101007-hedgehog", "1%..");
        inTemplates.AddUnit<Unit_102001>(102001, "102001-archer-fox", "1+..");
        inTemplates.AddUnit<Unit_102002>(102002, "102002-ram", "1%..");
        inTemplates.AddUnit<Unit_102006>(102006, "102006-digger-mole", "1.");
        inTemplates.AddUnit<Unit_103001>(103001, "103001-mage-owl", "1+.. 2%...");
        inTemplates.AddUnit<Unit_103003>(103003, "103003-otter", "1%.. 2%+");
        inTemplates.AddUnit<Unit_103005>(103005, "103005-squirrel", "1+.. 11.");
        // String and class have to agree: Unit_104003 asks for skills 2, 1 and 11, and reads
        // values 0 to 2 of each.
        inTemplates.AddUnit<Unit_104003>(104003, "104003-bear", "2.+. 1%... 11%...");
        inTemplates.AddUnit<Unit_104004>(104004, "104004-rooster", "99.+. 1. 11..");
        inTemplates.AddUnit<Unit_104007>(104007, "104007-gunner-duck", "99+ 1%.. 2.");

        inTemplates.AddUnit<Unit_105007>(105007, "105007-ninja-cat", "99. 98. 12. 11.");
        inTemplates.AddUnit<Unit_105104>(105104, "105104-crane", "99.+ 1%.+ 98+.");
        inTemplates.AddUnit<Unit_105106>(105106, "105106-dragon-rider-mouse", "99.. 10.. 98+.. 97..");
        inTemplates.AddUnit<Unit_105201>(105201, "105201-mecha-hamster", "99..+ 98+.. 2. 11..+");
        inTemplates.AddUnit<Unit_105202>(105202, "105202-walrus", "99.. 98. 12. 11%.");
        inTemplates.AddUnit<Unit_105203>(105203, "105203-magpie", "99... 2.. 98. 11.");
        inTemplates.AddUnit<Unit_105204>(105204, "105204-pelican", "98+. 99. 11. 12.");
        inTemplates.AddUnit<Unit_105205>(105205, "105205-boar", "98.. 11.. 99. 12..");
        inTemplates.AddUnit<Unit_105206>(105206, "105206-chameleon", "99. 98. 97. 2..");
        inTemplates.AddUnit<Unit_105207>(105207, "105207-red-panda", "1. 2< 3.. 4.");
        inTemplates.AddUnit<Unit_105208>(105208, "105208-healer-sheep", "1.. 2+.. 3. 4<");
        inTemplates.AddUnit<Unit_105209>(105209, "105209-poison-toad-king", "1.+. 91. 92. 93.");
        inTemplates.AddUnit<Unit_105210>(105210, "105210-beaver", "1.+. 2.. 3. 4...");
        inTemplates.AddUnit<Unit_105211>(105211, "105211-pup", "1. 2. 3.");
        inTemplates.AddUnit<Unit_105212>(105212, "105212-porcupine", "1.+ 2.+ 3%.. 4+.");

        // The summoned ones carry no skill string. Their skills are handed over at run time, to
        // the bots through SetMechaAbility and to the turtle through AddAbility.
        inTemplates.AddUnit<Unit_101101>(101101, "101101-windup-bot");
        inTemplates.AddUnit<Unit_101102>(101102, "101102-guard-turtle");
        // Unit_102101 adds nothing to Unit_101101, so a change to that class changes both bots.
        inTemplates.AddUnit<Unit_102101>(102101, "102101-copper-bot");
    }
}
