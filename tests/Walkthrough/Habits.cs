using Fair.Game.Battle.Popups;

namespace Fair.Walkthrough;

/// <summary>How somebody plays who has understood this much: spin while there are coins, take any card, fight.</summary>
internal static class Habits
{
    private const double MOST_SECONDS = 60 * 15;

    /// <summary>Plays until the run is over: its result stands there, or it has led home: the first lesson does, and a run without a cleared wave.</summary>
    public static async Task PlayRun(this Stranger inPlayer, Stage inStage)
    {
        double end = inStage.Clock.RealTime + MOST_SECONDS;
        var seen = new HashSet<string>();
        while (!inPlayer.CanPress(Texts.BattleResultHome) && ScenebaseSystem.CurrentScene is not LobbyScene)
        {
            if (inStage.Clock.RealTime > end)
            {
                inPlayer.Picture("endless");
                throw new TimeoutException($"The run does not end. The lesson is at {ContentsPartSystem.Instance.Tutorial.CurrentTutorialStep}.");
            }
            if (ScenebaseSystem.CurrentScene is { } scene && seen.Add($"{scene.TaskSystem.CurrentSceneTask}{Topmost}"))
            {
                await inPlayer.Rest(0.5);
                inPlayer.Picture($"run-{scene.TaskSystem.CurrentSceneTask}-{Topmost}".ToLowerInvariant().Replace("_", ""));
            }
            if (await inPlayer.FollowThePaw() || await inPlayer.Press<BattleUpgradeItem>()) continue;
            if (CanSpin && await inPlayer.PressAny(Texts.BattleSpin)) continue;
            if (await inPlayer.PressAny(Texts.BattleStart, Texts.CommonOk, Texts.CommonClaim, Texts.CommonClose)) continue;
            await inPlayer.Rest(0.2);
        }
    }

    /// <summary>A run without a cleared wave has none.</summary>
    public static Task LeaveResult(this Stranger inPlayer) => ScenebaseSystem.CurrentScene is LobbyScene ? Task.CompletedTask : inPlayer.Press(Texts.BattleResultHome);

    /// <summary>Starts the game again.</summary>
    public static async Task Return(this Stranger inPlayer, Stage inStage)
    {
        await inPlayer.WaitFor("Start");
        await inPlayer.Press("Start");
        await inPlayer.ComeHome(inStage);
    }

    public static async Task PlayHardRun(this Stranger inPlayer, Stage inStage)
    {
        await inPlayer.Press("Mode");
        await inPlayer.Press(Texts.ModeHardShort);
        await inPlayer.ComeHome(inStage);
        await inPlayer.Press("Start battle");
        await inPlayer.WaitFor(Texts.BattleSpin);
        await inPlayer.PlayRun(inStage);
        inPlayer.Picture("hard-result");
        await inPlayer.LeaveResult();
        await inPlayer.ComeHome(inStage);
    }

    /// <summary>Sees everything off that waits at home.</summary>
    public static async Task ComeHome(this Stranger inPlayer, Stage inStage)
    {
        await inPlayer.Until(static () => ScenebaseSystem.CurrentScene is LobbyScene, "the lobby opens");
        for (int i = 0; i < 60; i++)
        {
            await inPlayer.Rest(1);
            if (await inPlayer.FollowThePaw()) continue;
            if (inPlayer.CanPress("Start battle")) return;
            if (await inPlayer.PressAny(Texts.CommonClaim, Texts.CommonOk, Texts.Summon, Texts.LobbyRecruitBegin, "Go", "Close")) continue;
            if (Topmost == "" && i % 2 == 0) await inPlayer.Escape(); // an invitation has led elsewhere
            else if (Topmost == "") await inPlayer.PressLargest();
            else await inPlayer.Press(new System.Numerics.Vector2(540, 1800));
        }
        inPlayer.Picture("not-home");
        throw new TimeoutException("The way home has no end.");
    }

    /// <summary>What takes others weeks: everything has opened, and the purse is full.</summary>
    public static async Task GrowUp()
    {
        var hub = ContentsPartSystem.Instance;
        foreach (int wave in (int[])[12, 20, 30, 45, 60])
        {
            Assert.NotNull(await hub.Battle.TryBattleStart());
            Assert.Equal(0, (await hub.Battle.TryBattleResult(wave, 60 * wave, isWatchedRewardAd: false, new RunStatistics())).Code);
        }
    }

    private static string Topmost => (ScenebaseSystem.CurrentScene?.PopupSystem as PopupControl)?.Topmost?.GetType().Name ?? "";

    private static bool CanSpin => BattleManager.Current is { } battle && (battle.Spin.IsFreeSpin || battle.Asset.CurrentCoin >= battle.Spin.CurrentSpinCost);
}
