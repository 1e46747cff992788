using System.Globalization;

namespace Fair.Game.Popups;

/// <summary>What developers turn while a run goes on.</summary>
public sealed class InGameCheat : UniteCheat<InGameCheat>
{
    private const string KEY = "PlayGround";
    private const int COINS = 10000;

    /// <summary>How fast the game shall go. It holds from the next press of <see cref="游戏速度"/>, also after a new start.</summary>
    public float PlayGround
    {
        get => float.TryParse(SPlayerPrefs.GetString(KEY), NumberStyles.Float, CultureInfo.InvariantCulture, out float speed) && float.IsFinite(speed) ? speed : 1;
        set
        {
            SPlayerPrefs.SetString(KEY, value.ToString(CultureInfo.InvariantCulture));
            OnPropertyChanged(nameof(PlayGround));
        }
    }

    public void 游戏速度() => Stage.Current.Clock.Scale = PlayGround;

    public void 观点_付款()
    {
        if (ScenebaseSystem.CurrentScene is BattleScene scene) scene.Battle.Asset.AddCoin(COINS);
        else Log.Warning("There is no run to give coins to.");
    }
}
