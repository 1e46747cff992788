namespace Fair.Game.Startup;

/// <summary>The game's own settings and its sheets.</summary>
[Task(eSceneTaskType.TITLE_APPASYNC)]
public sealed class TitleTaskAppAsync : TitleTask
{
    protected override async Task Run()
    {
        await Stage!.Waits.Frames(2); // so that the player reads what is going on
        if (!await Manage(Texts.TitleSettingsMissing, static () => Task.FromResult(GameControl.Init()))) return;
        Log.Info("[TitleTaskAppAsync] 테이블 객체 생성 완료 !, 테이블 로드 시작");
        if (!await Manage(Texts.GameDataDamaged, static () => Task.FromResult((bool)TableLoader.Load()))) return;
        Log.Info("[TitleTaskAppAsync] 테이블 로드 및 동기화 완료 !");
        GameControl.SetTable();
        GoTo(eSceneTaskType.TITLE_A_LOGIN);
    }
}
