namespace Fair.Game.Shop;

public static class WayToShop
{
    /// <summary>Leads to a part of the shop, whether the player is there already or not.</summary>
    public static void GoToShop(this ISceneBase inScene, eShopSection inSection)
    {
        if (inScene.TaskSystem.CurrentSceneTask == eSceneTaskType.LOBBY_SHOP) inScene.UISystem.GetSceneControl<LobbyUIShop>()?.OnTouchAssetPlus(inSection);
        else inScene.UpdateActiveTask(eSceneTaskType.LOBBY_SHOP, inSection);
    }
}
