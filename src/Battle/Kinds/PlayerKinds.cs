namespace Fair.Game.Battle.Kinds;

/// <summary>Who fights for us: the class of each unit and what it looks like.</summary>
internal static class PlayerKinds
{
    public static void AddTo(BattleTemplates inTemplates)
    {
        inTemplates.AddUnit<Unit_101005>(101005, "101005-bandit-raccoon");
        inTemplates.AddUnit<Unit_101006>(101006, "101006-newt");
        inTemplates.AddUnit<Unit_101007>(101007, "101007-hedgehog");
        inTemplates.AddUnit<Unit_102001>(102001, "102001-archer-fox");
        inTemplates.AddUnit<Unit_102002>(102002, "102002-ram");
        inTemplates.AddUnit<Unit_102006>(102006, "102006-digger-mole");
        inTemplates.AddUnit<Unit_103001>(103001, "103001-mage-owl");
        inTemplates.AddUnit<Unit_103003>(103003, "103003-otter");
        inTemplates.AddUnit<Unit_103005>(103005, "103005-squirrel");
        inTemplates.AddUnit<Unit_104003>(104003, "104003-bear");
        inTemplates.AddUnit<Unit_104004>(104004, "104004-rooster");
        inTemplates.AddUnit<Unit_104007>(104007, "104007-gunner-duck");

        inTemplates.AddUnit<Unit_105007>(105007, "105007-ninja-cat");
        inTemplates.AddUnit<Unit_105104>(105104, "105104-crane");
        inTemplates.AddUnit<Unit_105106>(105106, "105106-dragon-rider-mouse");
        inTemplates.AddUnit<Unit_105201>(105201, "105201-mecha-hamster");
        inTemplates.AddUnit<Unit_105202>(105202, "105202-walrus");
        inTemplates.AddUnit<Unit_105203>(105203, "105203-magpie");
        inTemplates.AddUnit<Unit_105204>(105204, "105204-pelican");
        inTemplates.AddUnit<Unit_105205>(105205, "105205-boar");
        inTemplates.AddUnit<Unit_105206>(105206, "105206-chameleon");
        inTemplates.AddUnit<Unit_105207>(105207, "105207-red-panda");
        inTemplates.AddUnit<Unit_105208>(105208, "105208-healer-sheep");
        inTemplates.AddUnit<Unit_105209>(105209, "105209-poison-toad-king");
        inTemplates.AddUnit<Unit_105210>(105210, "105210-beaver");
        inTemplates.AddUnit<Unit_105211>(105211, "105211-pup");
        inTemplates.AddUnit<Unit_105212>(105212, "105212-porcupine");

        inTemplates.AddUnit<Unit_101101>(101101, "101101-windup-bot");
        inTemplates.AddUnit<Unit_101102>(101102, "101102-guard-turtle");
        inTemplates.AddUnit<Unit_102101>(102101, "102101-copper-bot");
    }
}
