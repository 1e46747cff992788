/*
 * Lets the player choose the stamina level of the next run, and is shown only while that content
 * is open. The level itself lives in the battle data; the label, lamps and bubble follow it from
 * there. A touch raises it by way of Raise, and Rest brings it back to the lowest when it can go
 * no higher or no boost is left today.
 */
namespace Fair.Game.Lobby;

/// <summary>How much stamina the next run takes and how much it pays: one, two or three times.</summary>
public sealed class MultiplyStamina : Overlay
{
    private const int BOOSTS_A_DAY = 2;

    public MultiplyStamina() : base(align: eAlign.Start)
    {
        (Width, Height) = (216, 300);
        Add(
            new FairButton(eButtonKind.Sky) { Name = "Stamina level", OnClick = Raise }.Holding(
                new Label(Lettering.Title).Follow(static () => Level, static (label, level) => label.Text = Texts.Times(level)).Anchored(eAlign.Center, eAlign.Start, 0, 20),
                new Row(gap: 12) { Lamp(1), Lamp(2), Lamp(3) }.Anchored(eAlign.Center, eAlign.Start, 0, 122)).At(0, 116, 216, 184),
            new Speech("", Icons.Stamina).Follow(static () => BoostsLeft, static (speech, left) => speech.Text = Texts.LobbyBoosts(left, BOOSTS_A_DAY))
                .ShowWhile(static () => Level > 1).At(-20, 0, 236, 80));
        this.ShowWhile(static () => Battle.Data.UserStaminaBoostData.IsContentsOpen);
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static int Level => Battle.CurBattleData.UseStaminaLevel;

    /// <summary>
    /// Held at zero should the count of today exceed BOOSTS_A_DAY.
    /// </summary>
    private static int BoostsLeft => Math.Max(0, BOOSTS_A_DAY - Battle.Data.UserStaminaBoostData.TodayBoostCount);

    private static Panel Lamp(int inLevel)
    {
        // A dark panel with a bright one over it that shows from its level upwards: at level 2 the
        // first two are lit.
        Panel Of(Shade inShade) => new(size => new BoxPaint(size, 14, inShade, Colors.Ink, 4));
        return Of(Colors.Of(0x1C5F9E)).Holding(Of(Colors.Of(0xFFE27A)).Filling().ShowWhile(() => Level >= inLevel)).Sized(28, 28);
    }

    /// <summary>Whoever comes home without a boost left can begin a plain run at once.</summary>
    protected override void OnAwake()
    {
        if (BoostsLeft == 0) Rest();
    }

    /// <summary>After the highest comes the lowest.</summary>
    private static void Raise()
    {
        if (BoostsLeft == 0) ScenebaseSystem.CurrentScene?.ToastSystem.Say(Texts.RefusedBoost);
        // The check of the boosts comes first, so without one the level is never raised. A refused
        // raise counts as having reached the top.
        if (BoostsLeft == 0 || !Battle.SetUpStaminaLevel(isUpdate: true)) Rest();
    }

    private static void Rest()
    {
        // Steps down until the battle refuses, which is the only way out of the loop.
        while (Battle.SetDownStaminaLevel(isUpdate: true)) { }
    }
}
