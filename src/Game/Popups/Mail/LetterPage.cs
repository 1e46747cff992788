/*
 * Lays out the sheet on which one letter is read, once, in the constructor, from the state the
 * letter has at that moment. A PaperPage goes in first, and the figure, the gifts and the button
 * are then added to that page rather than to this overlay. The category sets the height and mood
 * of the paper, and the gifts decide where the text has to end. Presses go to the MailDetailPopup
 * that was passed in, which deals with the mailbox. Two private paints draw the striped edge and
 * the stamp.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Popups;

/// <summary>The paper of a letter: with gifts and a button to claim them, or to read only.</summary>
public sealed class LetterPage : Overlay
{
    private const float WITH_BUTTON = 1030, TO_READ = 820;

    public LetterPage(UMailUserMail mail, MailDetailPopup popup)
    {
        bool isMail = mail.category == (long)eMailType.Mail, hasGifts = mail.haveAttachments;
        // The text scrolls from y 710 down to bottom. With gifts it ends at 1010, above their box
        // at 1030; without them a mail runs to 1240, clear of the button at 1272, and a notice to
        // 1220, on paper that ends at 470 + 820 = 1290.
        float height = isMail ? WITH_BUTTON : TO_READ, bottom = hasGifts ? 1010 : isMail ? 1240 : 1220;
        Add(new PaperPage(isMail ? Texts.MailDetail : Texts.NoticeDetail, isMail ? eMood.Sky : eMood.Victory, new Area(70, 470, 940, height), popup.Close)
        {
            new Panel(static size => new Stripes(size)).At(150, 440 + height, 780, 16),
            new Panel(static size => new Stamp(size)).At(836, 594, 120, 140),
            new Label(LetterWords.Read(mail.title), Lettering.Number.In(Colors.Ink), eTextAlign.Left) { IsPlain = true }.At(130, 592, 670, 70),
            new Panel(static size => new BoxPaint(size, 2, Colors.PaperTab)).At(130, 676, 670, 5),
            new ScrollView { new Label(LetterWords.Read(mail.content), Lettering.Sentence.At(36).In(Colors.Ink), eTextAlign.Left, eTextFit.Wrap) { IsPlain = true } }
                .At(130, 710, 690, bottom - 710),
        });
        // The page was the first child added, so it is at index 0. Anything put into this overlay
        // before it would break the cast.
        var sheet = (PaperPage)Children[0];
        if (hasGifts)
        {
            sheet.Add(
                PaperPage.Friend("105204", 900, 1034, 1.1f),
                new Panel(static size => new BoxPaint(size, 36, Colors.Of(0xF0DDBB))).At(110, 1030, 860, 210),
                new ScrollView(isAcross: true) { new Row(gap: 22, padding: new Sides(12, 8)) { mail.Cells(158) } }.At(130, 1046, 820, 180));
        }
        else if (isMail) sheet.Add(PaperPage.Friend("105204", 900, 1246, 1.25f));
        // A notice ends here and gets no button, whether it has gifts or not.
        if (!isMail) return;
        bool isWaiting = mail is { haveAttachments: true, state: < UMailState.attachmentGot };
        sheet.Add((isWaiting
            ? new FairButton(eButtonKind.Mint, Texts.CommonClaim, Icons.Gift, Lettering.Title, 92) { OnClick = popup.OnReceiveBtn }
            : new FairButton(eButtonKind.Cream, Texts.Delete, Icons.Delete, Lettering.Title, 80) { OnClick = popup.OnDeleteBtn }).At(260, 1272, 560, 160));
    }

    private sealed record Stripes(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Stripes 27 wide start every 53. For a width of 780 the last i is 14, since 742 <
            // 760, and that stripe ends at 769, inside the edge.
            for (int i = 0; i * 53 < Size.X - 20; i++)
                inCanvas.FillBox(SKRect.Create(i * 53, 0, 27, Size.Y), 0, Colors.Of(i % 2 == 0 ? 0x5FB6F0u : 0xF0628Au));
        }
    }

    private sealed record Stamp(Vector2 Size) : Paint(Size)
    {
        protected override void Draw(SKCanvas inCanvas)
        {
            // Six curves of 14.6 make 87.6, so the top edge runs from -44 to 43.6 and BACK returns
            // by the same amount, which leaves Z a straight left side. A control point 8 off the
            // line makes each bite 4 deep.
            const string TEETH = "q7 8 14.6 0q7 8 14.6 0q7 8 14.6 0q7 8 14.6 0q7 8 14.6 0q7 8 14.6 0", BACK = "q-7-8-14.6 0q-7-8-14.6 0q-7-8-14.6 0q-7-8-14.6 0q-7-8-14.6 0q-7-8-14.6 0";
            // The origin moves to the middle first, so that the scaling and the turn go round the
            // centre of the stamp and not its corner.
            inCanvas.Translate(Size.X / 2, Size.Y / 2);
            inCanvas.Scale(1.2f);
            inCanvas.RotateDegrees(7);
            inCanvas.FillPath($"M-44-52{TEETH}V52{BACK}Z", Colors.Of(0xFFFDF6), Colors.Ink, 4);
            inCanvas.FillBox(SKRect.Create(-34, -40, 68, 80), 8, Shade.Of(0x7A4AC0, 0xC9A0E8));
            inCanvas.FillCircle(new Vector2(0, -4), 20, Colors.Lantern);
            inCanvas.FillPath("M-34 18C-10 4 14 6 34 16V40H-34Z", Colors.Of(0x4FAE97));
        }
    }
}
