namespace Fair.Game.Lobby;

/// <summary>The one thing to press. It tells what the run costs.</summary>
public sealed class BattleStartButton : FairButton
{
    public BattleStartButton() : base(eButtonKind.Mint)
    {
        Name = "Start battle";
        Add(new Column(gap: 2)
        {
            new Label(Texts.LobbyPlay, Lettering.Loud.At(84)),
            new Row(gap: 20, padding: new Sides(10, 0, 40, 0))
            {
                new Image(Icons.Stamina, 58),
                new Label(Lettering.Number).Follow(static () => Cost, static (label, cost) => label.Text = $"{cost}"),
            }.OnPill(),
        });
    }

    /// <summary>The one thing at home that asks to be pressed.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        float beat = MathF.Max(0, MathF.Sin((float)Clock.RealTime * 2.4f));
        Scale = new(State == eButtonState.Normal ? 1 + 0.02f * beat * beat : 1);
    }

    private static int Cost => GameControl.GameSetting.GamePerStamina * ContentsPartSystem.Instance.Battle.CurBattleData.UseStaminaLevel;
}
