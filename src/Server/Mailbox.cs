using System.Globalization;
using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>The mails of the player whose command is carried out. Expired ones are gone.</summary>
public sealed class Mailbox
{
    private const long DAYS_KEPT = 30;

    private readonly MailRows rows;
    private readonly Turn turn;

    internal Mailbox(MailRows inRows, Turn inTurn) => (rows, turn) = (inRows, inTurn);

    /// <summary>The oldest first.</summary>
    public List<UMailUserMail> All => [.. rows.All(turn.Role.id).Where(IsThere)];

    /// <exception cref="Refusal">There is no such mail.</exception>
    public UMailUserMail Get(long inId) =>
        rows.Find(turn.Role.id, inId) is { } mail && IsThere(mail) ? mail : throw new Refusal(GameServerError.COMMON_NONE_CHANGE);

    public void Save(UMailUserMail inMail) => rows.Save(inMail);

    public void Delete(UMailUserMail inMail) => rows.Delete(inMail);

    /// <summary>Puts a new mail into the player's box and tells the game.</summary>
    public void Send(UMailUserMail inMail)
    {
        inMail.roleId = turn.Role.id;
        rows.Add(inMail, turn.Clock);
        turn.Pushes.Add((inMail.roleId, new UMail_NewMailNotify { mail = inMail }));
    }

    /// <summary>Sends goods that the player did not fetch in time.</summary>
    /// <param name="inText">Of <see cref="LetterWords"/>, as the title, which has no values.</param>
    public void SendGifts(string inTitleId, string inText, IEnumerable<eAssetType> inAssets, IEnumerable<int> inAmounts)
    {
        string kind = ((int)eGoodsType.ASSET).ToString(CultureInfo.InvariantCulture);
        Send(new UMailUserMail
        {
            title = LetterWords.Write(inTitleId),
            content = inText,
            expireAt = turn.Clock.Milliseconds + DAYS_KEPT * FairClock.DAY_SECONDS * 1000,
            attachments = [.. inAssets.Zip(inAmounts, (asset, amount) =>
                new UMailAttachment { type = kind, id = ((int)asset).ToString(CultureInfo.InvariantCulture), num = amount })],
        });
    }

    private bool IsThere(UMailUserMail inMail) => inMail.expireAt == 0 || inMail.expireAt > turn.Clock.Milliseconds;
}
