using System.Numerics;

namespace Fair.Game.Shell;

/// <summary>One reward on its way: it pops up where it was won and flies to where it is counted. Taken from the pool and put back there.</summary>
public sealed class GetRewardUIEffect : Node
{
    private const float SIZE = 96;

    private readonly Image icon = new Image(Icons.Gift, SIZE).At(-SIZE / 2, -SIZE / 2);
    private Action? completeCallback;

    public GetRewardUIEffect() => Add(icon);

    public static NodeTemplate<GetRewardUIEffect> Template { get; } = new(nameof(GetRewardUIEffect), static () => new GetRewardUIEffect());

    public void Init() => completeCallback = null;

    /// <summary>It begins where its parent has its origin.</summary>
    /// <param name="inTargetPosition">On the screen.</param>
    /// <param name="inCompleteCallback">Told once it has arrived, or at once if there is nothing to show.</param>
    public void PlayEffect(eAssetType inAssetType, Vector2 inTargetPosition, Action? inCompleteCallback)
    {
        if (!SpriteAtlasManager.TryGetAssetSprite(inAssetType, out var sprite))
        {
            Log.Warning($"{inAssetType}에 해당하는 에셋 오브젝트가 없었습니다");
            inCompleteCallback?.Invoke();
            return;
        }
        this.StopTweens();
        (Position, Scale, icon.Source, completeCallback) = (Vector2.Zero, Vector2.One, sprite.Name, inCompleteCallback);
        PlaySFX("outgame_reward_appear");
        Matrix3x2.Invert(Parent!.StageMatrix, out var inverse);
        var target = Vector2.Transform(inTargetPosition, inverse);
        this.Over(Motion.Normal).ScaleFrom(0.4f, Ease.Back).Then(Motion.Slow).MoveTo(target, Ease.Linear).Then(PlayCompleteAction);
    }

    private static void PlaySFX(string inName) => ScenebaseSystem.CurrentScene?.SoundSystem.PlaySFX(inName);

    private void PlayCompleteAction()
    {
        if (completeCallback is not { } complete) return;
        PlaySFX("outgame_reward_absorb");
        complete();
    }
}
