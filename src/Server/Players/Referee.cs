/*
 * Carries out one command for a player and turns the outcome into a Verdict that the caller sends.
 * Judge looks up the rule, asks the options whether the command is refused, and lets Run carry it
 * out against a fresh Turn, which gathers the code and the pushes. The role is changed in memory
 * and written only after Run, so a thrown refusal can still be taken back.
 */
using System.Text.Json;
using Fair.Protocol;
using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>Has commands carried out by their rules and says how it ended.</summary>
internal sealed class Referee(Game inGame, Players inPlayers, Database inDatabase, ServerOptions inOptions)
{
    private readonly MailRows mails = new(inDatabase);
    private readonly MessageRows messages = new(inDatabase);

    public Verdict Judge(Player? inPlayer, string inName, byte[]? inBody, string inLanguage)
    {
        var command = RuleBook.Find(inName);
        var turn = new Turn(inGame, inPlayers, inPlayer, mails, messages, inLanguage);
        var answer = command?.NewAnswer();
        var code = inOptions.Refuse(inName);
        if (code == GameServerError.SUCCESS) code = Run(command, inBody, answer, turn, inPlayer);
        // Must come before the answer's body is built, since answers begin with WrittenRole, which
        // this brings up to date.
        if (inPlayer != null) inPlayers.SaveRole(inPlayer);
        return new Verdict(command, answer, code, code == GameServerError.SUCCESS ? "" : turn.Text(Refusal.TextOf(code)), turn.Pushes);
    }

    /// <summary>The body of an answer that is sent once more: as it was, with the role as it is now.</summary>
    public static byte[] Renew(SentReply inReply, Player inPlayer)
    {
        // Kept bodies lack the role, so only commands whose answers carry one are put together
        // again.
        if (RuleBook.Find(inReply.cmd) is not { HasRole: true } command) return inReply.body;
        return inPlayer.WrittenRole.With(QevUtils.D2O(inReply.body, null, command.Command.Reply!)!);
    }

    private GameServerError Run(RuledCommand? inCommand, byte[]? inBody, RespBase? inAnswer, Turn inTurn, Player? inPlayer)
    {
        if (inCommand == null) return GameServerError.UNDEFINED_ERROR;
        if (inCommand.Rule == null) return GameServerError.COMMON_NONE_CHANGE;
        try
        {
            inDatabase.Try(() =>
            {
                // Stands inside the try, so a refusal or an unreadable body also takes back what
                // this did to the role.
                if (inPlayer != null) PassingTime.CatchUp(inTurn);
                var asked = inCommand.Rule.Read(inBody);
                if (inPlayer == null || inAnswer == null || asked.order == null) inCommand.Rule.Run(asked, inAnswer, inTurn);
                else inPlayers.Orders.DoOnce(inPlayer.Id, $"{inCommand.Command.Name} {asked.order}", inAnswer, () => inCommand.Rule.Run(asked, inAnswer, inTurn));
            });
            // Only an exception undoes the role and the pushes; a rule that returns with another
            // code in the turn keeps both.
            return inTurn.Code;
        }
        catch (Exception exception) when (exception is not SqliteException)
        {
            inPlayer?.RestoreRole();
            inTurn.Pushes.Clear();
            if (exception is Refusal refusal) return refusal.Code;
            if (exception is FormatException or JsonException) return GameServerError.UNDEFINED_ERROR;
            inOptions.Log($"{inCommand.Command.Name} failed: {exception}");
            return GameServerError.UNDEFINED_ERROR;
        }
    }
}
