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
        outAnswer.userStaminaCount = role.asset.stamina;
        outAnswer.staminaBoostCount = role.staminaLevel.todayBoostCount;
        var mode = Runs.ModeOf(role, inAsked.battleMode);
        if (!mode.isContentsOpen) throw new Refusal(BATTLE_WRONG_WAVE);
        if (inAsked.useStaminaLevel is < 1 or > HIGHEST_LEVEL || (inAsked.useStaminaLevel > 1 && !role.staminaLevel.isContentsOpen))
            throw new Refusal(BATTLE_START_NOT_VALIDATE_STAMINA_BOOST);
        if (inAsked.useStaminaLevel > 1 && role.staminaLevel.todayBoostCount >= MOST_BOOSTS)
            throw new Refusal(BATTLE_START_NOT_VALIDATE_STAMINA_BOOST);

        StaminaTank.Fill(inTurn);
        Goods.Pay(role, eAssetType.STAMINA, inTurn.Game.Settings.GamePerStamina * inAsked.useStaminaLevel, BATTLE_START_NOT_ENOUGH_STAMINA);
        if (inAsked.useStaminaLevel > 1)
        {
            role.staminaLevel.todayBoostCount++;
            role.staminaLevel.lastBoostDateTimeTicks = inTurn.Clock.Seconds;
        }
        Runs.Begin(role, (eBattleMode)inAsked.battleMode, inAsked.useStaminaLevel);
        outAnswer.userStaminaCount = role.asset.stamina;
        outAnswer.staminaBoostCount = role.staminaLevel.todayBoostCount;
    }
}
