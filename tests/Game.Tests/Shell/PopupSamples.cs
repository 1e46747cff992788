/*
 * Supplies the opening arguments with which EveryPopupOpensAndCloses in PopupTests tries the
 * popups of the lobby and the battle. For picks the array by popup type, and the test hands it to
 * PopupRegistData, so each arm has to hold the wish that its popup expects. Some arms take rows
 * from GameControl.LocalSheet and TableLoader.Table, so the tables must be loaded first, which
 * TestScene.Start does.
 */
using Fair.Game.Battle.Popups;

namespace Fair.Game.Tests.Shell;

/// <summary>What each popup is opened with when all are tried; the others open with nothing.</summary>
internal static class PopupSamples
{
    /// <summary>
    /// Only the arm that matches is evaluated, so a missing table row fails just the popup that
    /// needs it: First throws on an empty table, while Take(3) merely gives fewer cards. A type
    /// without an arm gets an empty array. A new popup whose wish has no usable default therefore
    /// needs an arm here, or it is opened with nothing at all.
    /// </summary>
    public static object[] For(ePopupType inPopup) => inPopup switch
    {
        ePopupType.COMMON_DIALOG => [new DialogContext("Shall we?")],
        ePopupType.PLATFORM_PAGE => [new ReadPage("A title", "A text")],
        ePopupType.LOBBY_ASSET_REWARD => [new AssetRewards([new((int)eAssetType.GOLD, 300), new((int)eAssetType.CASH, 0)])],
        ePopupType.LOBBY_UNIT_REWARD => [new UnitRewards([new(102001, 12), new(104003, 3), new(101007, 20), new(103005, 6)])],
        ePopupType.LOBBY_ARTIFACT_REWARD => [new ArtifactRewards([new(101, 1)])],
        ePopupType.LOBBY_LEVELUP_REWARD => [new LevelUp(new(5, 6, [new((int)eAssetType.CASH, 20), new((int)eAssetType.PICKUP_TOKEN, 5)]))],
        ePopupType.LOBBY_MYTH_UNIT_REWARD => [new NewMyth(105007, 1)],
        ePopupType.LOBBY_NEW_OUTGAME_CONTENTS => [new NewContents(eOutGameOpenWaveType.ARTIFACT_TAB)],
        ePopupType.LOBBY_SHOP_BUY_ASSET_CHECK => [new AssetCheckData(GameControl.LocalSheet.Shop.GetShopInfo(10202)!, eShopCostType.DIAMOND)],
        ePopupType.LOBBY_COMMON_PERCENTAGE => [new ShowEachChance(IsOfArtifacts: false)],
        ePopupType.LOBBY_COMMON_MAIL_DETAIL =>
            [new ReadMail(new() { id = 7, title = "A letter", content = "From the fair.", state = UMailState.read,
                haveAttachments = true, attachments = [new() { type = "1", id = "11", num = 700 }] })],
        ePopupType.LOBBY_WAVE_PREMIUM_PASS => [new OfferWavePass(eBattleMode.NORMAL)],
        ePopupType.LOBBY_TRIGGER_SHOW => [new ShowOffer(50010)],
        ePopupType.LOBBY_CONDITIONAL_PACKAGE_SHOW => [new ShowFirstOffer(eSubscribeType.AD_FREE_SPEED_PERMANENT)],
        ePopupType.BATTLE_UPGRADE => [new PickUpgrade([.. GameControl.LocalSheet.Upgrade.InfoDic.Values.Take(3).Select(static card => new SelectUpgradeData(card, 1))], 3)],
        ePopupType.BATTLE_SELECT_BATTLE_EFFECT => [new PickBattleEffect([.. TableLoader.Table.BattleEffectInfo.Values.Take(3)])],
        ePopupType.BATTLE_BOSS_CLEAR => [new BossClear(20, 2)],
        ePopupType.BATTLE_GET_EQUIPMENT => [new NewItems([1002, 2001])],
        ePopupType.BATTLE_FIRST_BATTLE_EFFECT => [new ShowRule(TableLoader.Table.BattleEffectInfo.Values.First())],
        ePopupType.BATTLE_WAVE_CHALLENGE_CLEAR => [new ChallengeResult(true, TableLoader.Table.ChallengeWaveInfo.Values.First())],
        ePopupType.LOBBY_ARTIFACT_PICK => [new PickArtifact(401)],
        ePopupType.LOBBY_ARTIFACT_INFO => [new ShowArtifact(201)],
        ePopupType.LOBBY_LUCKY_RUN_REWARD => [new RaceReward(2, [new((int)eAssetType.GOLD, 300), new((int)eAssetType.CASH, 20)])],
        ePopupType.LOBBY_MONSTER_INFO => [new ShowMonster(202010)],
        _ => [],
    };
}
