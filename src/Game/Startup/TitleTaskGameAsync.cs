namespace Fair.Game.Startup;

/// <summary>Reads the player's state. Nobody plays without it: if it cannot be read, it is fetched anew.</summary>
[Task(eSceneTaskType.TITLE_GAMEASYNC)]
public sealed class TitleTaskGameAsync : TitleTask
{
    protected override async Task Run()
    {
        Log.Warning("데이터 로드 호출");
        ContentsPartSystem.Instance.Init();
        if (await Try(ContentsPartSystem.Instance.Load))
        {
            ContentsPartSystem.Instance.Ads.InitAdsAsync().Forget("the videos");
            GoTo(eSceneTaskType.TITLE_COMPLETE);
            return;
        }
        Log.Error("서버 쪽에서 에러가 발생하여 데이터 로드에 실패했습니다");
        if (await AskToGoOn(Texts.TitleStateFailed)) GoTo(eSceneTaskType.TITLE_A_LOGIN);
    }
}
