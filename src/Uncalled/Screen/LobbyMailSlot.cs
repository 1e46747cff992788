using Fair.Game.Player;
using Texts = Fair.Tables.Texts;

namespace Fair.Game.Popups;

/// <summary>A letter that came with the player's state, as a row: what it says and brings, and how long it stays.</summary>
public sealed class LobbyMailSlot : Row
{
    private readonly UserMailData data;

    public LobbyMailSlot(UserMailData data) : base(gap: Space.M)
    {
        this.data = data;
        Add(new Label(data.titles.GetValueOrDefault(GameControl.LocalServer.LocalLanguage, ""), Lettering.Heading) { IsPlain = true });
        foreach (var (asset, count) in data.assetRewards) Add(new RewardItem(asset, count));
        foreach (var (unit, count) in data.unitRewards)
            if (RewardItem.OfUnit(unit, count) is { } gift) Add(gift);
        Add(
            new Label(Lettering.Counter).Follow(() => Math.Max(0, data.endTimeTick - TimeStandard.Utc.Ticks) / TimeSpan.TicksPerSecond,
                static (label, left) => label.Text = GameControl.CloudTime.GetLeftTimeString(left, needTotal: false)),
            new FairButton(eButtonKind.Mint, Texts.CommonClaim) { OnClick = GetReward }.ShowWhile(() => !data.isRewarded));
    }

    /// <summary>The gifts are with the server: without its word none is the player's.</summary>
    private async Task GetReward()
    {
        if (await MailManager.Receive(data.mailId, ShowAnimation: true)) ContentsPartSystem.Instance.Mail.SetReward(data.mailId);
        else ScenebaseSystem.CurrentScene?.ToastSystem.Say(MailManager.Excuse(Texts.MailReceiveFailed));
    }
}
