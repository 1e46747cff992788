using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>One command of one player being carried out: what its rule may see and change.</summary>
public sealed class Turn
{
    private readonly Player? player;

    internal Turn(Game inGame, Players inPlayers, Player? inPlayer, MailRows inMails, MessageRows inMessages, string inLanguage)
    {
        Game = inGame;
        Players = inPlayers;
        player = inPlayer;
        Mails = new Mailbox(inMails, this);
        Messages = inMessages;
        Language = inLanguage;
        Tally = new Tally(this);
    }

    /// <summary>The player's whole state. What a rule changes here is kept and sent with the answer.</summary>
    public GDRole Role => Player.Role;

    public Game Game { get; }
    public NollvikTableData Tables => Game.Tables;
    public LocalSheetData Sheets => Game.Sheets;
    public FairClock Clock => Game.Clock;
    public Well512 Luck => Game.Luck;
    public Mailbox Mails { get; }

    /// <summary>Counts what the player does, for quests and achievements.</summary>
    public Tally Tally { get; }

    /// <summary>A day began, and with it new quests and goods, since the player last asked for anything.</summary>
    public bool IsNewDay { get; internal set; }

    /// <summary>The language the player reads, as far as it is known.</summary>
    public string Language { get; }

    /// <summary>Set it to answer with a code and yet keep the changes. A <see cref="Refusal"/> takes them back.</summary>
    public GameServerError Code { get; set; }

    internal Player Player => player ?? throw new InvalidOperationException("Nobody has logged in yet");

    internal Players Players { get; }

    internal MessageRows Messages { get; }

    /// <summary>What players are sent unasked, after the answer.</summary>
    internal List<(long Player, RespBase Record)> Pushes { get; } = [];

    /// <summary>A text in the player's language.</summary>
    public string Text(string inId, params object[] inValues) => Game.Text(inId, Language, inValues);

    /// <summary>Names the player, unless somebody else has that name.</summary>
    public bool TakeNickname(string inName)
    {
        if (!Players.Rows.TakeNickname(Role.id, inName)) return false;
        Role.account.userNickname = inName;
        return true;
    }
}
