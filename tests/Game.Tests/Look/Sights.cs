/*
 * Draws the player's stage in one offscreen view for each wished window and writes the drawings to
 * files. The public Save also leafs through a long list and through tabs, and SavePopups does the
 * same for one popup after another. Everything ends in the private Save, whose count makes the
 * files of a room sort in the order they were taken. The constructor changes the language of the
 * game itself, and Dispose gives back only the views.
 */
namespace Fair.Game.Tests.Look;

/// <summary>
/// Leaves what shows as pictures for somebody to look at: artifacts/pictures/sights/LANGUAGE/WINDOW/. The variable SIGHTS says which,
/// as in "ko 1080x1920 900x2000".
/// </summary>
internal sealed class Sights : IDisposable
{
    private static readonly string[] wish = (Environment.GetEnvironmentVariable("SIGHTS") ?? "en 1080x1920").Split(' ');

    private readonly TestKit.Player player;
    private readonly string room;
    private readonly (string Name, OffscreenView View)[] windows;
    private int count;

    public Sights(TestKit.Player inPlayer, string inRoom)
    {
        (player, room) = (inPlayer, inRoom);
        // "900x2000" becomes a view 900 wide and 2000 high. A wish with only a language makes no
        // windows, and so no pictures.
        windows = [.. wish.Skip(1).Select(static size => (size, size.Split('x').Select(int.Parse).ToArray())).Select(static one => (one.size, new OffscreenView(one.Item2[0], one.Item2[1])))];
        NLocalization.ChangeLanguage(wish[0]);
        player.Watch(0.5);
    }

    /// <summary>With all its tabs.</summary>
    public void Save(string inName)
    {
        SaveToItsEnd(inName);
        // Goes on only from the first tab, so that no tab is saved twice.
        if (player.Stage.Root.FindAll<Tabs>().LastOrDefault(static tabs => tabs.IsLive) is not { Chosen: 0 } tabs) return;
        for (int i = 1; i < tabs.Children.Count; i++)
        {
            tabs.Chosen = i;
            player.Watch(0.7);
            SaveToItsEnd($"{inName}-tab{i + 1}");
        }
        tabs.Chosen = 0;
    }

    private void SaveToItsEnd(string inName)
    {
        Save(inName, 1);
        // Of the live lists with more than 60 to scroll, the one with the largest area counts.
        var list = player.Stage.Root.FindAll<ScrollView>().Where(static list => list.IsLive && list.Longest > 60).MaxBy(static list => list.Size.X * list.Size.Y);
        for (int page = 2; list is { IsLive: true } && list.Offset < list.Longest && page < 5; page++)
        {
            // A list 1000 high moves by 850, so neighbouring pages overlap. Page 4 is the last,
            // however long the list.
            list.Offset += list.Size.Y * 0.85f;
            player.Watch(0.7);
            Save(inName, page);
        }
        list?.GoTo(0);
    }

    public void SavePopups(IEnumerable<(ePopupType Type, object[] Wish)> inPopups)
    {
        var popups = ScenebaseSystem.CurrentScene!.PopupSystem;
        foreach (var (type, wish) in inPopups)
        {
            popups.OpenAddPopup(new PopupRegistData(type, null, wish)).Forget();
            player.Watch(1.5);
            Save($"{type}");
            popups.CurrentAddPopup?.Close();
            player.Watch(0.5);
        }
    }

    public void Dispose()
    {
        foreach (var (_, view) in windows) view.Dispose();
    }

    private void Save(string inName, int inPage)
    {
        count++;
        foreach (var (window, view) in windows)
        {
            view.Draw(player.Stage);
            player.Watch(0.02);
            view.Draw(player.Stage);
            view.Save($"sights/{wish[0]}/{window}/{room}-{count:000}-{inName.ToLowerInvariant().Replace('_', '-')}{(inPage > 1 ? $"-{inPage}" : "")}");
        }
    }
}
