namespace Fair.Game.Events;

internal static class EventEnd
{
    /// <summary>The event on show is over: the player goes home and hears why, and the fair brings the next one.</summary>
    public static void Leave(ISceneBase inScene, string inWhy)
    {
        foreach (var open in (PopupBase?[])[inScene.PopupSystem.CurrentAddPopup, inScene.PopupSystem.CurrentPopup])
            if (open is SpinWheelRewardPreviewPopUp or SpinWheelGuidePopUp or LuckyRankingGuidePopUp) open.Close();
        inScene.UpdateActiveTask(eSceneTaskType.LOBBY_MAIN);
        ContentsPartSystem.Instance.RotateEvent.RefreshAll().Forget("the next events");
        inScene.ToastSystem.Say(inWhy);
    }
}
