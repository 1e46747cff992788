/*
 * Gives the shared invitation what is special to the race: its place, note, titles, poster and
 * picture. The base class calls Check on opening and asks TitleOf only after that.
 */
using System.Numerics;

namespace Fair.Game.Events;

[Popup(ePopupType.LOBBY_LUCKY_RUN_INVITE)]
public sealed class LuckyRunInvitePopUp() : RotateEventInvitePopUp<RaceInvitation>(
    eSceneTaskType.LOBBY_LUCKY_RUN, PlayerPrefDefines.LUCKY_RUN_INVITE, Texts.RaceInviteNew, Texts.RaceInviteAgain,
    new Poster(new View(), eButtonKind.Mint, "105208-healer-sheep", "103005-squirrel"))
{
    /// <summary>
    /// No data, no entry of the player or a reward already taken all give null, upon which the base
    /// closes the popup.
    /// </summary>
    protected override async Task<DateTime?> Check() => await Events.GetLuckyRunData() is { MyData.IsRewarded: false } race ? race.TargetTime : null;

    /// <summary>
    /// A confirmed rank goes before both usual titles, whether the event is new or not.
    /// </summary>
    private protected override string TitleOf(bool isNew) => Events.CurrentLuckyRun?.MyData is { ConfirmRank: > 0 } ? Texts.RaceInviteChest : base.TitleOf(isNew);

    /// <summary>The runners hop on the spot.</summary>
    private sealed class View : Node
    {
        private static readonly (string Figure, float X, float Y, float Scale)[] runners =
            [("runner-snail", 88, 710, 1.25f), ("runner-duckling", 258, 670, 1.3f), ("runner-fox", 448, 620, 1.75f), ("runner-rabbit", 624, 536, 1.25f)];

        public View() => Add(runners.Select(static (one, i) =>
        {
            var figure = new Figure(one.Figure) { Position = new Vector2(one.X, one.Y), Scale = new Vector2(one.Scale) };
            // The runners get 0, 0.3, 0.6 and 0.9, so that they do not hop in step.
            figure.Animator.Play("Walk", 0.3f * i);
            return figure;
        }));

        protected override void OnDraw(Painter inPainter) => inPainter.DrawPicture(Pictures.Get("scenery/race-poster"), SkiaSharp.SKRect.Create(0, 0, 756, 700));
    }
}
