/*
 * Gathers log lines from StartUp on and shows them on tabbed pages, beside system facts, frame
 * figures and options. F1 shows or hides the page, which is built at the first press. Open sets
 * the tab and tells the listener, then Fill clears the content and writes it anew for CurrentTab;
 * changes of the option list and, on the profiler page, OnUpdate call Fill too. The log queue is
 * touched only under its own lock, so lines may come from other threads.
 */
using System.Globalization;

namespace Fair.Game.Popups;

/// <summary>Lies over the whole game in development builds that were started with it. F1 opens and closes it. It speaks to developers only.</summary>
public sealed class DeveloperConsole : Node
{
    private const int MOST_LINES = 400;

    private readonly Queue<string> log = new();
    private Node? page;
    private Column? content;
    /// <summary>
    /// The longest frame since the last reset, in seconds, and the real time of that reset.
    /// </summary>
    private double slowest, shownAt;

    public Action<eConsoleTab>? OnActiveTabChanged { get; set; }

    public eConsoleTab CurrentTab { get; private set; } = eConsoleTab.Options;

    /// <summary>Before the first scene: it hears the log from here on.</summary>
    public static DeveloperConsole StartUp()
    {
        var console = new DeveloperConsole();
        Stage.Current.Root.Add(console);
        // The earlier sink is kept and called first, so the log still reaches its old target. A
        // second call of StartUp would wrap the sink again.
        var sink = Log.Sink;
        Log.Sink = text =>
        {
            sink(text);
            console.Hear(text);
        };
        CheatTabController.StartUp(console);
        return console;
    }

    protected override void OnAwake() => Input.KeyPressed += TakeKey;

    /// <summary>
    /// Without this the event would go on calling a destroyed console.
    /// </summary>
    protected override void OnDestroy() => Input.KeyPressed -= TakeKey;

    protected override void OnUpdate()
    {
        slowest = Math.Max(slowest, Clock.UnscaledDelta);
        if (page?.IsActive != true || CurrentTab != eConsoleTab.Profiler || Clock.RealTime < shownAt + 1) return;
        // Fill reads the slowest frame, so it must run before the reset to 0.
        Fill();
        (shownAt, slowest) = (Clock.RealTime, 0);
    }

    private void TakeKey(KeyPressed inKey)
    {
        if (inKey is not { Key: eKey.F1, IsRepeat: false }) return;
        if (page == null) Build();
        else page.IsActive = !page.IsActive;
        // Filled anew whenever it comes into sight, since the log has gone on while it was hidden.
        if (page!.IsActive) Open(CurrentTab);
    }

    private void Build()
    {
        var tabs = new Grid(columns: 3, gap: 12);
        foreach (var tab in Enum.GetValues<eConsoleTab>()) tabs.Add(new FairButton(eButtonKind.Lilac, $"{tab}", style: Lettering.Small) { OnClick = () => Open(tab) }.Sized(320, 92));
        Add(page = new Node
        {
            new Dimming(0.93f),
            new ScreenBox(align: eAlign.Start)
            {
                tabs.At(48, 60),
                new ScrollView { (content = new Column(gap: 16, align: eAlign.Start)) }.At(48, 400, 984, 1460),
            },
        });
        this.Follow(ConsoleOptions.Current.Changes, _ => Fill());
    }

    private void Open(eConsoleTab inTab)
    {
        // Set before the listener runs: the listener may change the option list, and the Fill that
        // follows from it reads CurrentTab.
        CurrentTab = inTab;
        OnActiveTabChanged?.Invoke(inTab);
        Fill();
    }

    private void Fill()
    {
        if (content == null) return;
        content.Clear();
        switch (CurrentTab)
        {
            case eConsoleTab.SystemInformation: Write(Describe()); break;
            case eConsoleTab.Console: Write(Heard().Reverse().Take(60)); break;
            // A frame of 0.0333 seconds is written as 33.3 ms. Shifting by 20 bits turns bytes
            // into whole megabytes of 1048576: 52428800 gives 50.
            case eConsoleTab.Profiler:
                Write([
                    string.Create(CultureInfo.InvariantCulture, $"slowest frame of the last second: {slowest * 1000:0.0} ms"),
                    $"nodes: {Stage!.Root.FindAll<Node>().Count()}",
                    $"memory: {GC.GetTotalMemory(forceFullCollection: false) >> 20} MB",
                ]);
                break;
            case eConsoleTab.FeedbackReporter:
                content.Add(new FairButton(eButtonKind.Mint, "Copy a report", Icons.Copy) { OnClick = () => Stage!.Window.Clipboard = string.Join('\n', [.. Describe(), .. Heard()]) }.Sized(860, 100));
                break;
            // Options and the cheat pages share this list; they differ only by what the listener
            // has put into ConsoleOptions for the tab.
            default:
                foreach (object container in ConsoleOptions.Current.Containers) content.Add(OptionRow.Of(container));
                break;
        }
    }

    private static string[] Describe() =>
    [
        $"{RuntimeEnv.APP_NAME} {RuntimeEnv.APP_VERSION}",
        $"{System.Runtime.InteropServices.RuntimeInformation.OSDescription}, {System.Runtime.InteropServices.RuntimeInformation.FrameworkDescription}",
        $"player {CorluneManager.AccountId}",
        $"scene {ScenebaseSystem.CurrentScene?.SceneType}, task {ScenebaseSystem.CurrentScene?.TaskSystem.CurrentSceneTask}",
        $"files {UserFiles.PathOf("")}",
    ];

    private void Write(IEnumerable<string> inLines)
    {
        foreach (string line in inLines) content!.Add(new Label(line, Lettering.Caption.In(Colors.White), eTextAlign.Left, eTextFit.Wrap) { IsPlain = true });
    }

    private string[] Heard()
    {
        // Hands out a copy, so the caller can walk through it while new lines arrive.
        lock (log) return [.. log];
    }

    private void Hear(string inText)
    {
        lock (log)
        {
            if (log.Count >= MOST_LINES) log.Dequeue();
            log.Enqueue(inText);
        }
    }
}
