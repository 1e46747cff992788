namespace Fair.Game.Lobby;

/// <summary>How much stamina the next run takes and how much it pays: one, two or three times.</summary>
public sealed class MultiplyStamina : Overlay
{
    private const int BOOSTS_A_DAY = 2;

    public MultiplyStamina() : base(align: eAlign.Start)
    {
        (Width, Height) = (216, 300);
        Add(
            new FairButton(eButtonKind.Sky, "", style: Lettering.Title) { Name = "Stamina level", OnClick = Raise }
                .Follow(static () => Level, static (button, level) => button.Text = Texts.Times(level)).At(0, 116, 216, 184),
            new Speech("", Icons.Stamina).Follow(static () => BoostsLeft, static (speech, left) => speech.Text = $"{left}/{BOOSTS_A_DAY}")
                .ShowWhile(static () => Level > 1).At(-20, 0, 236, 80));
        this.ShowWhile(static () => Battle.Data.UserStaminaBoostData.IsContentsOpen);
    }

    private static IContentsPartBattle Battle => ContentsPartSystem.Instance.Battle;

    private static int Level => Battle.CurBattleData.UseStaminaLevel;

    private static int BoostsLeft => Math.Max(0, BOOSTS_A_DAY - Battle.Data.UserStaminaBoostData.TodayBoostCount);

    private static void Raise()
    {
        if (Battle.SetUpStaminaLevel(isUpdate: true)) return;
        while (Battle.SetDownStaminaLevel(isUpdate: true)) { }
    }
}
