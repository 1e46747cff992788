/*
 * Starts a run: checks the mode and the stamina level, takes the stamina and then records the run.
 * A start that was paid for but not heard of is answered without a second charge.
 */
using Fair.Protocol;
using Fair.Tables;
using static Fair.Protocol.GameServerError;

namespace Fair.Server;

public sealed class BattleStartBattle : Rule<Battle_StartBattle, Battle_StartBattleR>
{
    private const int HIGHEST_LEVEL = 3;
    private const int MOST_BOOSTS = 2;

    protected override void Answer(Battle_StartBattle inAsked, Battle_StartBattleR outAnswer, Turn inTurn)
    {
        var role = inTurn.Role;
        // Filled in before the early return below, which answers with these values.
        outAnswer.userStaminaCount = role.asset.stamina;
        outAnswer.staminaBoostCount = role.staminaLevel.todayBoostCount;
        var mode = Runs.ModeOf(role, inAsked.battleMode);
        if (IsPaid(inAsked, inTurn)) return;
        if (!mode.isContentsOpen) throw new Refusal(BATTLE_WRONG_WAVE);
        if (inAsked.useStaminaLevel is < 1 or > HIGHEST_LEVEL || (inAsked.useStaminaLevel > 1 && !role.staminaLevel.isContentsOpen))
            throw new Refusal(BATTLE_START_NOT_VALIDATE_STAMINA_BOOST);
        // After two boosts, levels 2 and 3 are refused while level 1 stays open.
        if (inAsked.useStaminaLevel > 1 && role.staminaLevel.todayBoostCount >= MOST_BOOSTS)
            throw new Refusal(BATTLE_START_NOT_VALIDATE_STAMINA_BOOST);

        // Payment comes before Begin, so a refused payment leaves no run begun.
        Pay(role, inAsked.useStaminaLevel, inTurn);
        Runs.Begin(role, (eBattleMode)inAsked.battleMode, inAsked.useStaminaLevel);
        outAnswer.userStaminaCount = role.asset.stamina;
        outAnswer.staminaBoostCount = role.staminaLevel.todayBoostCount;
    }

    /// <summary>The run that the game was never told of, asked for again after a new log-in.</summary>
    private static bool IsPaid(Battle_StartBattle inAsked, Turn inTurn)
    {
        var session = inTurn.Player.Session;
        bool wasUnheard = session.hasUnheardStart;
        // Cleared whatever the outcome, so just the first start after the flag was set can pass as
        // paid; the same request later is charged.
        session.hasUnheardStart = false;
        return wasUnheard && Runs.IsBegun(inTurn.Role, inAsked.battleMode, inAsked.useStaminaLevel);
    }

    private static void Pay(GDRole inRole, int inLevel, Turn inTurn)
    {
        StaminaTank.Fill(inTurn);
        // The price grows with the level: at 5 stamina a game, level 3 takes 15.
        Goods.Pay(inRole, eAssetType.STAMINA, inTurn.Game.Settings.GamePerStamina * inLevel, BATTLE_START_NOT_ENOUGH_STAMINA);
        // Level 1 is a plain run and uses up no boost.
        if (inLevel == 1) return;
        inRole.staminaLevel.todayBoostCount++;
        // Holds seconds of the clock, not ticks.
        inRole.staminaLevel.lastBoostDateTimeTicks = inTurn.Clock.Seconds;
    }
}
