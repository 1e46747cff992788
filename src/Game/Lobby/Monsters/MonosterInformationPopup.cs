/*
 * Shows one monster on an open book: portrait, kind, types, description, abilities and the reward
 * for collecting it. The frame, ribbon and reward view are built once; OnOpenPopup clears the page
 * and fills it for the monster named in the wish. The reward view also decides when the popup may
 * be closed, both for the button and for the handler.
 */
using System.Numerics;
using SkiaSharp;

namespace Fair.Game.Lobby;

/// <summary>The page of the book about a monster that the player has met.</summary>
public sealed record ShowMonster(int MonsterId) : PopupWish;

[Popup(ePopupType.LOBBY_MONSTER_INFO)]
public sealed class MonosterInformationPopup : PopupBase<ShowMonster>
{
    /// <summary>
    /// Height of the list of abilities: from 794 it ends at 1268, clear of the reward view at 1304.
    /// </summary>
    private const float ROOM = 474;

    private readonly Overlay page = new(align: eAlign.Start);
    private readonly Ribbon ribbon = new("", width: 620, style: Lettering.Title);
    private readonly MonsterCollectionRewardView rewardView = new();

    public MonosterInformationPopup() => Content = new Overlay(align: eAlign.Start)
    {
        new Panel(static size => new Book(size)) { IsTouchable = true }.At(14, 196, 1052, 1560),
        page.Filling(),
        rewardView.At(84, 1304, 912, 366),
        ribbon.At(184, 172),
        new FairButton(eButtonKind.Cream, icon: Icons.Close, iconSize: 60) { Name = "Close", OnClick = OnTouchClosePopupAsync }
            .Follow(() => rewardView.Clickable, static (button, isAwake) => button.IsEnabled = isAwake).At(964, 176, 96, 96),
    }.Sized(Stage.Width, Stage.Height);

    protected override Task OnOpenPopup()
    {
        // The page outlives a single opening, so what was put there before must go first.
        page.Clear();
        // An unknown id is logged and closes the popup before anything is read from the monster.
        if (!GameControl.LocalSheet.MonsterInfo.MonsterDic.TryGetValue(Wish.MonsterId, out var monster))
        {
            Log.Error($"{Wish.MonsterId} 라는 id는 MonsterInfo 테이블에 없어요");
            Close();
            return Task.CompletedTask;
        }
        ribbon.Title = Texts.Of(GameUtil.GetLocalizationKeyMonsterName(monster.Id));
        var abilities = TableLoader.Table.MonsterAbilitySet.Values.Where(row => row.UnitId == monster.Id).ToList();
        var list = new ScrollView { new Column(gap: 10) { abilities.Select(static (ability, index) => new MonsterAbilityItem(index + 1, ability)) } };
        // With abilities, portrait and words stand side by side above the list. Without any, the
        // portrait takes the full width and the words go below it, so that no empty list is left.
        if (abilities.Count > 0) page.Add(
            Portrait(monster).At(84, 320, 440, 440),
            Words(monster).At(556, 332, 430, 428),
            ScrollEdge.Of(list, Shade.Paper.Bottom, 40).At(84, 794, 912, ROOM));
        else page.Add(
            Portrait(monster).At(84, 320, 912, 590),
            Words(monster).At(324, 944, 430, 330));
        rewardView.SetUI(monster.Id);
        return Task.CompletedTask;
    }

    /// <summary>Not while the player is shown his new level.</summary>
    protected override void OnTouchClosePopupAsync()
    {
        // The button is disabled by the same condition, but this method can be reached by other
        // ways than the button.
        if (rewardView.Clickable) Close();
    }

    private static Panel Portrait(MonsterInfo inMonster)
    {
        const float FEET = 0.94f, TALLEST = 0.84f, BROADEST = 0.96f, LARGEST = 4;
        var figure = Figure.AtRest(inMonster.ResId);
        // Measured from the feet, so Top is negative and -Top is the height above the ground. The
        // largest scale is taken that keeps within height, breadth and LARGEST. In a window of 440
        // by 440, a figure 200 high and 100 broad could grow by 1.85 or 4.22, so it gets 1.85 and
        // stands at 0.94 * 440 = 413.6.
        var bounds = figure.Drawing.Bounds;
        return new Panel(size => new FigureWindow(figure, size, 44, Shade.Of(0x8A3F78, 0x2A1440),
            MathF.Min(LARGEST, MathF.Min(TALLEST * size.Y / -bounds.Top, BROADEST * size.X / bounds.Width)), FEET * size.Y) { Edge = 7, Light = Colors.Of(0xFF8A9E).At(0.55f) });
    }

    private static Column Words(MonsterInfo inMonster)
    {
        var kind = MonsterKind.Of(inMonster.Grade);
        return new Column(gap: 18, align: eAlign.Center)
        {
            new Panel(size => new BoxPaint(size, 39, kind.Shade, Colors.Ink)) { new Label(kind.Text, Lettering.Name), Mask(kind) }.Sized(430, 78),
            new Grid(2, 10, align: eAlign.Center) { inMonster.UnitType.Select(static type => new UnitTypeTag(type, 64) { Width = 210 }) },
            new Label(Texts.Of(GameUtil.GetLocalizationKeyMonsterDesc(inMonster.Id)), Lettering.Sentence.At(34).In(Colors.Brown), fit: eTextFit.Wrap) { Width = 430 },
        };
    }

    /// <summary>Bosses wear one.</summary>
    private static Image Mask(MonsterKind inKind) => new Image(Icons.Boss, 62) { IsActive = inKind.IsBoss }.Anchored(eAlign.Start, eAlign.Center, 20);

    /// <summary>Violet leather with a golden seam, and its paper.</summary>
    private sealed record Book(Vector2 Size) : Paint(Size)
    {
        /// <summary>
        /// Room outside the box for what is drawn there: the shadow reaches 20 below it and half
        /// the outline 3.5.
        /// </summary>
        protected override float Overhang => 30;

        protected override void Draw(SKCanvas inCanvas)
        {
            // Painted from the back to the front: shadow, leather, seam, lower sheet, upper sheet.
            // Another order would cover the paper.
            inCanvas.FillBox(Box.Moved(0, 20), 60, Colors.Night.At(0.5f));
            inCanvas.FillBox(Box, 60, Shade.Of(0x8A6BE8, 0x4B2FA8));
            inCanvas.StrokeBox(Box, 60, Colors.Ink, 7);
            // Dashes of 2 with round ends on a thread of 5 come out as short stitches about 7
            // long, with gaps of about 11.
            using var stitches = SKPathEffect.CreateDash([2, 16], 0);
            using var thread = new SKPaint { IsAntialias = true, IsStroke = true, StrokeWidth = 5, StrokeCap = SKStrokeCap.Round, Color = Colors.Of(0xFFD45E), PathEffect = stitches };
            inCanvas.DrawRoundRect(Box.Inset(18), 46, 46, thread);
            // The margins are uneven to leave room for the lower sheet, moved by 10. Both together
            // lie 34 from the left and right edges and 32 from the top and bottom.
            var paper = SKRect.Create(34, 32, Size.X - 78, Size.Y - 74);
            inCanvas.FillBox(paper.Moved(10, 10), 34, Colors.Of(0xE0C9A0));
            inCanvas.StrokeBox(paper.Moved(10, 10), 34, Colors.Ink, 5);
            inCanvas.FillBox(paper, 34, Shade.Paper);
            inCanvas.StrokeBox(paper, 34, Colors.Ink, 6);
            inCanvas.StrokeBox(paper.Inset(8), 27, Colors.PaperTab.At(0.5f), 3);
        }
    }
}
