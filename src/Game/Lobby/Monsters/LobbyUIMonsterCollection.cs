/*
 * Shows the monsters of the normal or hard waves as photos, in groups of ten waves, with a gauge
 * of how many have been met. UpdateView picks the tab to open with, and UpdateMonsterCollection
 * then builds the groups anew, as it does after each change of tab. The chosen tab is the only
 * record of the mode; pages, veil and data all read it through CurSelectMode. A touch on a photo
 * explains, opens or collects, depending on the progress of its monster.
 */
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The photographer's album: everybody who ever came to eat the light, by the waves in which they come.</summary>
[Screen(eSceneTaskType.LOBBY_MONSTER_COLLECTION)]
public sealed class LobbyUIMonsterCollection : UIBase
{
    /// <summary>
    /// SEEN is the number of photos taken to fit without scrolling; it decides whether to scroll
    /// and where the entrance begins.
    /// </summary>
    private const int WAVES_IN_GROUP = 10, SEEN = 12;

    private static readonly SKColor cover = Colors.Of(0x4A1838), night = Colors.Of(0x4B2FA8).At(0.36f);

    private readonly ScrollView scrollRect = new() { Padding = new Sides(22, 40, 16, 130) };
    private readonly Column root = new(gap: 26);
    private readonly Gauge found = new(Shade.Of(0xFFE98A, 0xFFA52E), 48);
    private readonly Label progressText = new(Lettering.Name.In(Colors.GoldText));
    private readonly Tabs modes = new([Texts.LobbyMonstersNormal, Texts.LobbyMonstersHard], isOnPaper: true, style: Lettering.Name);

    public LobbyUIMonsterCollection()
    {
        scrollRect.Add(root);
        modes.OnChoose = mode => OnTouchMode((eCollectionMode)mode);
        Add(new Backdrop("album", Shade.Of(0x8E3350, 0x4A1838)));
        Add(new Veil(0, Stage.Height, (0, night), (1, night)).ShowWhile(() => CurSelectMode == eCollectionMode.HARD));
        Add(new ScreenBox(align: eAlign.Start)
        {
            new TitleBar(Texts.LobbyMonsters).At(10, 10),
            new FairButton(eButtonKind.Sky, icon: Icons.Info, iconSize: 60) { Name = "Rules", OnClick = OnTouchInfo }.At(950, 36, 96, 96),
            new Panel(static size => new BoxPaint(size, 36, Colors.Night.At(0.5f)), align: eAlign.Start)
            {
                new Label(Texts.LobbyMonstersFound, Lettering.Heading.In(Colors.Of(0xFFE9C8))).At(16, 22, 308, 60),
                found.At(342, 28, 480, 48),
                progressText.At(840, 14, 152, 76),
            }.At(34, 156, 1012, 104),
            new Panel(static size => new AlbumPage(size, IsHard: false)).ShowWhile(() => CurSelectMode != eCollectionMode.HARD).At(22, 352, 1020, Stage.Height - 352),
            new Panel(static size => new AlbumPage(size, IsHard: true)).ShowWhile(() => CurSelectMode == eCollectionMode.HARD).At(22, 352, 1020, Stage.Height - 352),
            scrollRect.At(25, 355, 1020, Stage.Height - 355),
            modes.At(44, 282, 646, 96),
            Dot(static hub => hub.NormalMonsterCollection).At(333, 273),
            Dot(static hub => hub.HardMonsterCollection).At(663, 273),
            new LockedTab(Texts.LobbyMonstersChallenge) { OnClick = () => OnTouchMode(eCollectionMode.EVENT) }.At(704, 288, 316, 84),
        });
        Add(new Veil(1800, 120, (0, cover.WithAlpha(0)), (1, cover.At(0.85f))));
    }

    /// <summary>
    /// The first two values are cast from and to the index of the tab, so their order must stay
    /// that of the tabs. EVENT has no tab in that row and comes only from the locked one.
    /// </summary>
    private enum eCollectionMode
    {
        NORMAL,
        HARD,
        EVENT,
    }

    private static ContentsPartSystem Hub => ContentsPartSystem.Instance;

    private eCollectionMode CurSelectMode => (eCollectionMode)modes.Chosen;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        base.UpdateView(inCurrentViewType, inData);
        if (!IsActive) return;
        // Opens with the hard waves only if something waits there and nothing waits among the
        // normal ones.
        modes.Chosen = !HasWaiting(Hub.MonsterCollection.NormalMonsterCollection) && HasWaiting(Hub.MonsterCollection.HardMonsterCollection) ? 1 : 0;
        UpdateMonsterCollection();
    }

    private static bool HasWaiting(IEnumerable<IReadOnlySet<int>> inMonsters) => Hub.RedDots.CollectionOf(inMonsters);

    /// <summary>The challenges have no pages yet.</summary>
    private void OnTouchMode(eCollectionMode inMode)
    {
        if (inMode == eCollectionMode.EVENT) Scene.ToastSystem.Say(Texts.NotAvailableYet);
        else UpdateMonsterCollection();
    }

    private void OnTouchInfo() => Scene.Show(new ShowMonsterRules()).Forget("the rules of the album");

    private static Mark Dot(Func<IContentsPartMonsterCollection, IEnumerable<IReadOnlySet<int>>> inMonsters) =>
        new Mark().ShowWhile(() => HasWaiting(inMonsters(Hub.MonsterCollection)));

    /// <summary>The last waves may fill no page; who comes only there is counted, but has no snapshot.</summary>
    private void UpdateMonsterCollection()
    {
        var data = Hub.Battle.WaveLocalData;
        var waves = CurSelectMode == eCollectionMode.HARD ? data.HardWaveData : data.NormalWaveData;
        // Sorted by wave number first, since the chunks rely on it. An id of 0 is dropped and each
        // monster is kept once in a block. 25 waves give blocks of 10, 10 and 5.
        int[][] blocks = [.. waves.OrderBy(static wave => wave.Key).Select(static wave => wave.Value).Chunk(WAVES_IN_GROUP)
            .Select(static block => block.SelectMany(static wave => wave.Monsters).Select(static monster => monster.Id).Where(static id => id != 0).Distinct().ToArray())];
        root.Clear();
        // The whole-number division leaves out an unfinished block: 25 / 10 = 2 groups, for waves
        // 1 to 10 and 11 to 20.
        MonsterCollectionGroup[] full = [.. Enumerable.Range(0, waves.Count / WAVES_IN_GROUP)
            .Select(i => new MonsterCollectionGroup(Texts.WavesFromTo(WAVES_IN_GROUP * i + 1, WAVES_IN_GROUP * (i + 1)), Known(blocks[i]), OnTouchItem))];
        root.Add(full);
        var photos = full.SelectMany(static group => group.FindAll<MonsterItemView>()).ToList();
        scrollRect.Offset = 0;
        // Gives -1 if nothing waits, which like any index below SEEN leaves the list at its top.
        int waiting = photos.FindIndex(static photo => MonsterProgress.Of(photo.Monster.Id).IsWaiting);
        if (waiting >= SEEN) scrollRect.ShowItem(photos[waiting]);
        // The entrance begins a little before the photo scrolled to: with the waiting one at 20,
        // from 20 - 6 = 14. Photos further up are skipped, as they are out of sight.
        photos.Skip(waiting >= SEEN ? waiting - SEEN / 2 : 0).AppearInTurn(SEEN);

        // Made distinct once more, because a monster may come in several blocks and must count
        // once. The unfinished block is included.
        int[] all = [.. blocks.SelectMany(static block => block).Distinct()];
        int met = all.Count(static id => MonsterProgress.Of(id).IsMet);
        // Without monsters the division would give NaN, so the gauge is set to 0.
        found.Reset(all.Length == 0 ? 0 : met / (float)all.Length);
        (found.Text, progressText.Text) = ($"{met}/{all.Length}", $"{MonsterProgress.Percent(met, all.Length)}%");
    }

    /// <summary>
    /// Ids missing from the monster sheet come back as null and are dropped by OfType. They get no
    /// photo but still count in the total.
    /// </summary>
    private static IEnumerable<MonsterInfo> Known(int[] inMonsters) =>
        inMonsters.Select(static id => GameControl.LocalSheet.MonsterInfo.MonsterDic.GetValueOrDefault(id)).OfType<MonsterInfo>();

    private async Task OnTouchItem(MonsterItemView inItem)
    {
        int id = inItem.Monster.Id;
        // Kept from before the touch is handled, to tell afterwards whether anything changed.
        var now = MonsterProgress.Of(id);
        if (!now.IsMet) Scene.ToastSystem.Say(Texts.NotMetYet);
        else if (!now.IsNew) await Scene.Show(new ShowMonster(id));
        else if (await ContentsPartSystem.Instance.MonsterCollection.ConfirmReward(id)) inItem.Celebrate();
        // The progress may have changed in the popup as well as here, so it is read again; if it
        // is the same, the list stays where it is.
        if (MonsterProgress.Of(id) != now) ShowNext(inItem);
    }

    /// <summary>Whoever takes one present after another finds the next one in the middle.</summary>
    private void ShowNext(MonsterItemView inItem)
    {
        var photos = root.FindAll<MonsterItemView>().ToList();
        int at = photos.IndexOf(inItem);
        // Searches from the touched photo to the end and then round from the start: at 5 of 8
        // photos the order is 5, 6, 7, 0 to 4. If the photo is no longer in the list, at is -1 and
        // the search simply runs from the start.
        if (photos.Skip(at).Concat(photos.Take(Math.Max(0, at))).FirstOrDefault(static photo => MonsterProgress.Of(photo.Monster.Id).IsWaiting) is { } next)
            scrollRect.ShowItem(next, isGliding: true);
    }
}
