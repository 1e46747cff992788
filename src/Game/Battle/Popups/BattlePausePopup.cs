/*
 * Lets the player change settings, copy the account id, resume or give up while the fight is held.
 * The content is built once in the constructor, and each opening then takes hold of the battle and
 * writes the account id. A press on a row flips its toggle, whose OnChange leads to a handler here
 * that writes the setting to the local server at once, so there is nothing to confirm or undo.
 * Music and sounds also act on what is playing, and the two display settings tell a battle event.
 */
using System.Numerics;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Popups;

/// <summary>The fight stands still.</summary>
public sealed record PauseBattle : PopupWish;

/// <summary>What a player may want to change in the middle of a fight; each change counts at once.</summary>
[Popup(ePopupType.BATTLE_PAUSE)]
public sealed class BattlePausePopup : PopupBase<PauseBattle>
{
    /// <summary>
    /// Filled at each opening; the copy button reads its text back from here, so what is copied is
    /// exactly what is shown.
    /// </summary>
    private readonly Label pidText = new(Lettering.Number.At(34).In(Colors.Ink));

    public BattlePausePopup() => Content = new Herald("105208", Texts.BattlePause, eMood.Neutral, 600, 2.05f, isQuiet: true)
    {
        new Snore(88, 690, 240), new Snore(68, 758, 182), new Snore(48, 812, 140),
        Panel.Paper(0).At(60, 500, 960, 1050).Holding(
            new Column(gap: 12)
            {
                new SettingRow(Icons.Music, Texts.SettingsMusic, Local.SettingMusic, OnTouchToggleMusic),
                new SettingRow(Icons.Sound, Texts.SettingsSounds, Local.SettingSFX, OnTouchToggleSfx),
                new SettingRow(Icons.Vibration, Texts.SettingsShake, Local.SettingVibration, OnTouchToggleVibration),
                new SettingRow(Icons.DamageNumbers, Texts.SettingsDamage, Local.SettingDMG, OnTouchToggleDmg),
                new SettingRow(Icons.Effects, Texts.SettingsEffects, Local.SettingVFX, OnTouchToggleVfx),
            }.Anchored(eAlign.Center, eAlign.Start, 0, 90),
            new Row(gap: 24, pack: eAlign.Start) { new Label(Texts.SettingsAccount, Lettering.Sentence.In(Colors.Brown)), pidText }.At(52, 664, 700, 80),
            new FairButton(eButtonKind.Cream, icon: Icons.Copy, iconSize: 62) { Name = "Copy", OnClick = OnTouchPIDCopy }.At(788, 660, 114, 92),
            new FairButton(eButtonKind.Coral, Texts.BattleGiveUp, style: Lettering.Name) { OnClick = OnTouchBattleEnd }.At(38, 820, 364, 170),
            new FairButton(eButtonKind.Mint, Texts.BattleResume, style: Lettering.Title) { OnClick = Close }.At(422, 820, 500, 170)),
    }.Sized(Stage.Width, Stage.Height);

    private static ILocalServer Local => GameControl.LocalServer;

    protected override Task OnOpenPopup()
    {
        // The hold is tied to this popup, so nothing here resumes the fight by hand. Without a
        // current battle the popup still opens and holds nothing.
        if (BattleManager.Current is { } battle) HoldWhileOpen(battle.Pause());
        pidText.Text = CorluneManager.AccountId;
        return Task.CompletedTask;
    }

    private void OnTouchToggleMusic(bool isOn)
    {
        // The setting is stored before the music is started or stopped. Switched on, the golem
        // track plays if a challenge wave is under way, otherwise the track that fits the current
        // wave.
        Local.SettingMusic = isOn;
        var battle = BattleManager.Instance;
        if (!isOn) Scene.SoundSystem.StopBGM();
        else Scene.SoundSystem.PlayBGM(battle.Challenge.CurrentChallengeWave != null ? BattleMusic.GOLEM : BattleMusic.Of(battle, battle.Wave.CurrentWave));
    }

    private void OnTouchToggleSfx(bool isOn)
    {
        Local.SettingSFX = isOn;
        // Switching off also cuts the sounds already playing; switching on starts none.
        if (!isOn) Scene.SoundSystem.StopAllSFX();
    }

    private static void OnTouchToggleVibration(bool isOn) => Local.SettingVibration = isOn;

    private static void OnTouchToggleDmg(bool isOn)
    {
        Local.SettingDMG = isOn;
        BattleEvents.TellOnce("battle_once_pause_dmg");
    }

    private static void OnTouchToggleVfx(bool isOn)
    {
        Local.SettingVFX = isOn;
        BattleEvents.TellOnce("battle_once_pause_vfx");
    }

    private async Task OnTouchPIDCopy()
    {
        // Awaited first, so the toast speaks only once the clipboard call has completed without an
        // exception.
        await Platform.SetClipboardText(new SetClipboardTextOption { text = pidText.Text });
        Scene.ToastSystem.Say(Texts.Copied);
    }

    /// <summary>The question lies over this popup, which holds the fight meanwhile.</summary>
    private Task OnTouchBattleEnd() => ((BattleScene)Scene).AskToGiveUp();

    /// <summary>A letter that breathes.</summary>
    private sealed class Snore : Label
    {
        private readonly float size;

        public Snore(float size, float x, float y) : base("z", Lettering.Loud.At(size).In(Colors.Haze))
        {
            this.size = size;
            this.At(x - 50, y - 60, 100, 120);
        }

        /// <summary>
        /// The sine keeps the scale between 0.92 and 1.08. The letter's size is added to the angle,
        /// so letters of 88, 68 and 48 breathe out of step.
        /// </summary>
        protected override void OnUpdate() => Scale = new Vector2(1 + 0.08f * MathF.Sin((float)Clock.RealTime * 2 + size));
    }

    /// <summary>The whole row can be pressed.</summary>
    private sealed class SettingRow : ListRow
    {
        private readonly FairToggle toggle;

        public SettingRow(string inIcon, string inName, bool isOn, Action<bool> inSet) : base(inIcon, inName, isOnPaper: true, height: 100)
        {
            // Made with its starting state before OnChange is set, so building a row does not
            // write the setting back.
            toggle = new FairToggle(isOn) { Name = inName };
            (Width, IsTouchable, toggle.OnChange) = (880, true, inSet);
            Label!.Style = Lettering.Sentence.At(38).In(Colors.Ink);
            Add(toggle);
        }

        /// <summary>
        /// The row stores nothing itself: it only flips the toggle, which holds the handler given
        /// as inSet.
        /// </summary>
        protected override void HandleClick() => toggle.IsOn = !toggle.IsOn;
    }
}
