namespace Fair.Game.Player;

/// <summary>Mails that come with the player's state, apart from those of <see cref="MailManager"/>. The server writes none so far.</summary>
public interface IContentsPartMail
{
    /// <summary>Those whose gifts wait.</summary>
    IReadOnlyList<UserMailData> GetMails { get; }

    /// <summary>The gifts of a mail were taken.</summary>
    void SetReward(long mailDataMailId);
}
