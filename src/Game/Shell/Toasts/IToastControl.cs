namespace Fair.Game.Shell;

/// <summary>Short words that come and go by themselves, one at a time.</summary>
public interface IToastControl
{
    /// <summary>Shows it in place of the one on the screen.</summary>
    void ShowToast(ToastShowData inToastShowData);

    /// <summary>Shows a card that was just won; ends when it has gone, whatever took its place.</summary>
    Task ShowUpgrade(BattleUpgradeInfo inCard);
}
