/*
 * Builds the picture behind a result, for a feast or for a rest. The constructor lays down the
 * lasting backdrop, while OnShow fills the friends node anew with figures taken from the units
 * still spawned at that moment. Friend, AddLamp and Snore make the single pieces and start their
 * endless tweens.
 */
using System.Numerics;

namespace Fair.Game.Battle.Screens;

/// <summary>The night after a run and who fought in it: at a feast they hop below the moon, else they rest round the last lamp.</summary>
public sealed class ResultSky : Node
{
    /// <summary>The middle of their feet, and how large. The best of them comes first.</summary>
    private static readonly (Vector2 Feet, float Scale)[]
        cheering = [(new(566, 842), 2.2f), (new(960, 812), 1.5f), (new(108, 806), 1.3f), (new(806, 840), 1.4f), (new(276, 840), 1.36f)],
        resting = [(new(320, 836), 1.6f), (new(730, 838), 1.55f), (new(184, 850), 1.4f), (new(880, 850), 1.45f)];

    /// <summary>
    /// Fills the places that the fighters leave empty. Its five different names are enough for
    /// either set of places, even with no fighter at all.
    /// </summary>
    private static readonly string[] troupe = ["102001-archer-fox", "101007-hedgehog", "103005-squirrel", "101005-bandit-raccoon", "105208-healer-sheep"];

    private readonly bool isFeast;
    private readonly Node friends = new();

    public ResultSky(bool isFeast)
    {
        (this.isFeast, IsActive) = (isFeast, false);
        Add(Backdrop.Result(isFeast, BattleManager.Instance.CurBattleMode == eBattleMode.HARD));
        if (isFeast) Add(new Confetti());
        Add(friends);
    }

    private static IEnumerable<string> Fighters =>
        BattleManager.Instance.Unit.SpawnedPlayerUnits.OrderByDescending(static unit => unit.UnitGrade).Select(static unit => unit.unitGO.Picture);

    protected override void OnShow()
    {
        friends.Clear();
        if (!isFeast) AddLamp();
        var places = isFeast ? cheering : resting;
        // Fighters come first, best grade leading, and each picture appears once. With two foxes
        // at a feast, one fox stands in front and the other four of the troupe follow.
        string[] troupers = [.. Fighters.Concat(troupe).Distinct().Take(places.Length)];
        // Goes backwards so that the best fighter, at index 0, is added last and stands before the
        // others.
        for (int i = troupers.Length - 1; i >= 0; i--) friends.Add(Friend(troupers[i], places[i].Feet, places[i].Scale, isFeast ? i : null));
        if (!isFeast) friends.Add(new ScreenBox(align: eAlign.Start) { Snore(390, 640, Lettering.Name, 0), Snore(428, 596, Lettering.Button, 0.5f) });
    }

    /// <param name="inHop">Its turn to hop, if it does.</param>
    private static Figure Friend(string inFigure, Vector2 inFeet, float inSize, int? inHop)
    {
        // Left of the middle (540) the figure is mirrored by a negative width.
        var friend = new Figure(inFigure) { Position = inFeet, Scale = new Vector2(inFeet.X < 540 ? -inSize : inSize, inSize) };
        friend.Play("Idle");
        // Each turn is a little slower and later, so they don't hop in step: turn 2 takes 0.26
        // seconds after a delay of 0.54.
        if (inHop is { } turn) friend.Over(0.2f + 0.03f * turn).MoveBy(new Vector2(0, -22)).Yoyo().Delay(0.4f + 0.07f * turn);
        return friend;
    }

    private void AddLamp()
    {
        var light = new Halo(540, 760, 300, Colors.Of(0xFFC27A).At(0.9f));
        light.Over(0.9f).FadeTo(0.8f, Ease.InOutSine).Yoyo();
        friends.Add(new ScreenBox(align: eAlign.Start) { light, new Image(Icons.Stamina, 128).At(476, 698) });
    }

    private static Label Snore(float inX, float inY, TextStyle inStyle, float inDelay)
    {
        var letter = new Label("z", inStyle.In(Colors.Mist)).At(inX - 30, inY - 50, 60, 70);
        letter.Over(1.1f).FadeTo(0.25f, Ease.InOutSine).Yoyo().Delay(inDelay);
        return letter;
    }
}
