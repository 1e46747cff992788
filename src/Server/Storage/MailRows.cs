/*
 * Stores each mail as a serialised blob in a row keyed by its own id and tied to a player. The
 * statements are prepared once on construction, and the Database disposes of them. Lookups,
 * updates and deletions match both player and id, so a mail's id under another player touches no
 * row.
 */
using Fair.Protocol;

namespace Fair.Server;

/// <summary>The mails as the database keeps them.</summary>
internal sealed class MailRows(Database inDatabase)
{
    private readonly Statement all = inDatabase.Prepare("SELECT data FROM mails WHERE player = $1 ORDER BY id");
    private readonly Statement one = inDatabase.Prepare("SELECT data FROM mails WHERE player = $1 AND id = $2");
    private readonly Statement add = inDatabase.Prepare("INSERT INTO mails (player, data) VALUES ($1, x'') RETURNING id");
    private readonly Statement save = inDatabase.Prepare("UPDATE mails SET data = $3 WHERE player = $1 AND id = $2");
    private readonly Statement delete = inDatabase.Prepare("DELETE FROM mails WHERE player = $1 AND id = $2");

    public List<UMailUserMail> All(long inPlayer) => [.. all.All<byte[]>(inPlayer).Select(mail => QevUtils.D2O<UMailUserMail>(mail)!)];

    public UMailUserMail? Find(long inPlayer, long inMail) => QevUtils.D2O<UMailUserMail>(one.One<byte[]>(inPlayer, inMail));

    /// <summary>Numbers a new mail and keeps it.</summary>
    public void Add(UMailUserMail inMail, FairClock inClock)
    {
        // The blob contains the id, which exists only after the insert; hence an empty row goes in
        // first and Save fills it. The caller must have set roleId and attachments, while the
        // fields assigned here are overwritten.
        inMail.id = add.One<long>(inMail.roleId);
        inMail.createdAt = inClock.Milliseconds;
        inMail.state = UMailState.newMail;
        inMail.haveAttachments = inMail.attachments.Count > 0;
        Save(inMail);
    }

    /// <summary>
    /// This only updates: for a mail whose row is gone, nothing is written.
    /// </summary>
    public void Save(UMailUserMail inMail) => save.Run(inMail.roleId, inMail.id, QevUtils.O2D(inMail));

    public void Delete(UMailUserMail inMail) => delete.Run(inMail.roleId, inMail.id);
}
