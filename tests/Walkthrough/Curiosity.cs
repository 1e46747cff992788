namespace Fair.Walkthrough;

/// <summary>Presses whatever can be pressed, everywhere, and looks where it leads. A place is a state of the game and the popup over it.</summary>
internal sealed class Curiosity(Stranger inPlayer, Stage inStage)
{
    /// <summary>Rows of a list are alike; so many of each kind are tried.</summary>
    private const int OF_A_KIND = 1, IN_A_LIST = 4;

    private const int MOST_PRESSES = 700;
    private const double LOOKS = 0.7;

    private static readonly string[] feared = ["Start battle", "Delete", "Close"];

    private static readonly string[] languages = ["English", "한국어", "日本語", "简体中文", "繁體中文"];

    private readonly HashSet<string> places = [];
    private readonly Stack<string> way = [];
    private readonly Dictionary<string, int> tried = [];
    private readonly Dictionary<string, int> left = [];
    private readonly Dictionary<string, string> ways = [];

    public IReadOnlyCollection<string> Places => places;

    public int Presses { get; private set; }

    /// <summary>Where the player is now.</summary>
    public static string Place => ScenebaseSystem.CurrentScene is { } scene
        ? $"{scene.TaskSystem.CurrentSceneTask} {(scene.PopupSystem as PopupControl)?.Topmost?.GetType().Name}".Trim()
        : "";

    /// <summary>False when everything was tried. True when something has called the player away.</summary>
    public async Task<bool> LookRound()
    {
        string here = Place;
        way.Push(here);
        if (places.Add(here)) inPlayer.Picture(here.ToLowerInvariant().Replace(' ', '-').Replace('_', '-'));
        while (Presses < MOST_PRESSES && await Find(here) is { } thing)
        {
            string sort = SortOf(here, thing);
            tried[sort] = tried.GetValueOrDefault(sort) + 1;
            Presses++;
            await inPlayer.Press(thing.StageCenter);
            await Settle();
            string there = Place;
            ways[sort] = there;
            if (!way.Contains(there)) await LookRound();
            if (way.Contains(Place) && Place != here) break;
            await GoBack(here);
        }
        way.Pop();
        bool isAway = Place != here;
        if (!isAway) left[here] = Next(here) != null ? 1 : 0;
        return isAway && Presses < MOST_PRESSES;
    }

    private async Task GoBack(string inPlace)
    {
        for (int i = 0; i < 8 && Place != inPlace; i++)
        {
            if (Place == "LOBBY_MAIN") return;
            await inPlayer.Escape();
            await Settle();
            if (i > 2 && Place != inPlace) await inPlayer.PressAny(Texts.CommonOk, Texts.CommonClaim, Texts.CommonClose, Texts.Summon, Texts.LobbyRecruitBegin, "Close");
        }
    }

    /// <summary>What has not been tried here. Some of it may still be on its way.</summary>
    private async Task<Widget?> Find(string inPlace)
    {
        if (Place == inPlace && Next(inPlace) == null) await inPlayer.Rest(1);
        return Place == inPlace ? Next(inPlace) : null;
    }

    /// <summary>Waits until what was pressed has been done; lessons are followed to their end.</summary>
    private async Task Settle()
    {
        await inPlayer.Rest(LOOKS);
        while (await inPlayer.FollowThePaw()) await inPlayer.Rest(LOOKS);
        await inPlayer.Until(static () => ScenebaseSystem.CurrentScene != null && !Sender.Default.IsWaiting, "the game has done it");
    }

    private Widget? Next(string inPlace) => inStage.Root.FindAll<Widget>()
        .Where(widget => widget is { IsLive: true, IsTouchable: true } && !IsFeared(widget) && inStage.Input.Find(widget.StageCenter) == widget)
        .OrderBy(static widget => widget is FairButton ? 0 : 1)
        .FirstOrDefault(widget => tried.GetValueOrDefault(SortOf(inPlace, widget)) < Tries(SortOf(inPlace, widget))
            && (widget is FairButton || way.Count < 2 || tried.Count(one => one.Key.StartsWith($"{inPlace} {widget.GetType().Name} ", StringComparison.Ordinal)) < IN_A_LIST));

    /// <summary>What leads to a place where more is to be seen may be used again.</summary>
    private int Tries(string inSort) => inSort.EndsWith(" Menu ", StringComparison.Ordinal) || (ways.TryGetValue(inSort, out string? there) && left.GetValueOrDefault(there) > 0) ? 5 : OF_A_KIND;

    /// <summary>A battle takes long, and another language would make everything new again.</summary>
    private static bool IsFeared(Widget inThing) => feared.Contains(inThing.Name) || (inThing.FindAll<Label>().FirstOrDefault()?.Caption is { } words && languages.Contains(words));

    private static string SortOf(string inPlace, Widget inThing) => $"{inPlace} {inThing.GetType().Name} {inThing.Name} {WordsOn(inThing)}";

    /// <summary>Numbers change, and do not make a button another one.</summary>
    private static string WordsOn(Widget inThing) =>
        inThing.FindAll<Label>().Select(static label => label.Caption ?? "").FirstOrDefault(static words => words.Any(char.IsLetter) && !words.Any(char.IsDigit)) ?? "";
}
