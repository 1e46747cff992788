/*
 * Holds what the letter boxes share: the paper, the list of slots, the sign for an empty box and
 * the link to the mailbox. OnAwake subscribes to the news event and OnDispose unsubscribes, so
 * news can also arrive while the box is closed. Opening and news both lead to Rebuild, which sorts
 * the letters, replaces the rows and, when exactly one letter is missing, lets it slide out.
 * SlideOut works out places by hand and has to agree with the layout in the constructor.
 */
using System.Numerics;

namespace Fair.Game.Popups;

/// <summary>A list of letters, those that go first on top. It follows the mailbox as long as it is open.</summary>
public abstract class MailBoxPopup<TWish> : PopupBase<TWish> where TWish : PopupWish
{
    private const float SECONDS = 0.18f;

    /// <summary>
    /// The 200 equals the Height that a MailViewSlot gives itself; change both together.
    /// </summary>
    private readonly LongList<UMailUserMail, MailViewSlot> mailSlots = new(200, static () => new MailViewSlot(), static (slot, mail) => slot.Initialize(mail), gap: 18);
    private readonly eEventName news;

    protected MailBoxPopup(string title, eMood mood, Widget head, string empty, eEventName news)
    {
        this.news = news;
        mailSlots.Padding = new Sides(0, 24, 0, 40);
        Page = new PaperPage(title, mood, new Area(40, 236, 1000, 1600), Close, PaperPage.Light(540, 200, 420), head)
        {
            mailSlots.At(56, 322, 968, 1320),
            PaperPage.Fade(1642),
            new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab)).At(70, 1644, 940, 4),
            new Overlay(align: eAlign.Start)
            {
                new SleepyPostman { Position = new Vector2(560, 1000) },
                new Label(empty, Lettering.Heading.In(Colors.Brown)).At(110, 1040, 860, 70),
            }.Filling().ShowWhile(() => Mails.Count == 0),
        };
        Content = Page;
    }

    protected PaperPage Page { get; }

    /// <summary>
    /// Read afresh by Rebuild and by the sign for an empty box, so it has to return the mailbox's
    /// current list and not null.
    /// </summary>
    protected abstract IReadOnlyList<UMailUserMail> Mails { get; }

    protected override void OnAwake() => EventManager.On(news, OnNews);

    protected override void OnShow() => Log.Info($"{GetType().Name} shows");

    protected override void OnHide() => Log.Info($"{GetType().Name} is gone");

    protected internal override void OnDispose() => EventManager.Off(news, OnNews);

    protected override Task OnOpenPopup()
    {
        // An old count of 0 cannot equal mails.Length + 1, so Rebuild returns before it looks for
        // a letter to slide out.
        mailSlots.Items = []; // what went since the last time goes unseen
        Rebuild();
        mailSlots.Offset = 0;
        return Task.CompletedTask;
    }

    /// <summary>The mailbox has changed, whether it is open or not.</summary>
    protected virtual void OnNews()
    {
        if (IsActive && !IsClosing) Rebuild();
        else CheckRedDot();
    }

    /// <summary>What is to be done follows the mailbox by itself; the log is told what it is.</summary>
    protected abstract void CheckRedDot();

    /// <summary>
    /// A letter can run out while the player looks at it. The rows do not change here but when the
    /// news event comes, through OnNews.
    /// </summary>
    protected override void OnUpdate() => MailManager.DropExpired();

    protected async Task DeleteAll(eMailType inCategory)
    {
        using var busy = Scene.Busy();
        if (!await MailManager.DeleteAll(inCategory)) Scene.ToastSystem.Say(Texts.MailDeleteFailed);
    }

    private void Rebuild()
    {
        var old = mailSlots.Items;
        // An expireAt of 0 means no end, so such letters sort last: 500, 0, 300 becomes 300, 500,
        // 0. Equal times keep the mailbox's order.
        UMailUserMail[] mails = [.. Mails.OrderBy(static mail => mail.expireAt == 0 ? long.MaxValue : mail.expireAt)];
        mailSlots.Items = mails;
        CheckRedDot();
        if (old.Count != mails.Length + 1) return;
        // Finds the first place where the lists differ: a, b, c against a, c gives 1. If the last
        // letter went, i reaches mails.Length, and testing that first keeps mails[i] from being
        // read past its end.
        int place = Enumerable.Range(0, old.Count).First(i => i == mails.Length || old[i].id != mails[i].id);
        SlideOut(old[place], place).Forget("a letter that goes");
    }

    /// <summary>It leaves to the right, and the others close the gap.</summary>
    private async Task SlideOut(UMailUserMail inMail, int inPlace)
    {
        // The items were replaced a moment ago, so the rows are laid out before they are asked for
        // and moved.
        Stage!.LayOut();
        for (int i = inPlace; i < mailSlots.Items.Count; i++)
        {
            if (mailSlots.RowOf(i) is not { } row) continue;
            // A tween still running from an earlier letter is finished first, so that this one
            // starts from the row's settled place.
            row.StopTweens(isCompleting: true);
            row.MoveFrom(new Vector2(0, mailSlots.RowHeight + mailSlots.Gap), SECONDS, Ease.Out);
        }
        // The list no longer holds the letter, so a copy that cannot be pressed plays its exit on
        // the page. Its y repeats the list's own sum: for place 2, row height 200, gap 18 and no
        // scrolling, 322 + 24 + 2 * 218 = 782.
        var leaving = new MailViewSlot { IsTouchable = false }.At(56, 322 + mailSlots.Padding.Top + inPlace * (mailSlots.RowHeight + mailSlots.Gap) - mailSlots.Offset, 968, mailSlots.RowHeight);
        leaving.Initialize(inMail);
        Page.Add(leaving);
        await leaving.Over(SECONDS).MoveXTo(1100, Ease.In).FadeOut(Ease.In).Done;
        leaving.Destroy();
    }
}
