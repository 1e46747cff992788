/*
 * Carries the board on which the player spins, looks after units and enters the next wave.
 * UpdateView fits it to the scene task: the shelves rise when it newly appears, and when a wave
 * begins Leave keeps it active under a shield until they have sunk. Spin and fight share
 * isButtonHold, which is set during BATTLE_SET and while a spin runs. Between OnRegistEvent and
 * OnReleaseEvent, changes of coins and spin level become effects on the machine, and touches open
 * or close the unit menu.
 */
using Fair.Game.Battle.Hud;
using Fair.Game.Battle.Tasks;

namespace Fair.Game.Battle.Screens;

/// <summary>The board before a fight: the machine that brings friends, coins and cards, and everything that can be done with them.</summary>
[Screen(eSceneTaskType.BATTLE_SET, eSceneTaskType.BATTLE_READY, Layer = 1)]
public sealed partial class BattleUIReady : UIBase
{
    private const int GAIN_EFFECT = 1;

    private readonly BattleMachine machine = new();
    private readonly LastChance lastChance = new();
    private readonly WinBanner winBanner = new();
    private readonly Shelf strip, buttons, machineStand;

    /// <summary>While everything sinks out of the screen, nothing of it can be pressed.</summary>
    private readonly TouchArea shield = new() { IsActive = false };

    private readonly BattleFieldPreviewEnemyView enemyPreview = new();
    private readonly UnitTooltip unitTooltip = new();

    /// <summary>Neither a spin nor a fight can begin.</summary>
    private bool isButtonHold;

    /// <summary>
    /// The order of Add decides what lies over what. The shield comes last and reaches from 966
    /// down to 1920, over the recipes, the bag, the machine and the buttons.
    /// </summary>
    public BattleUIReady()
    {
        Add(strip = new Shelf(new ScreenBox(align: eAlign.Start) { Recipes.At(24, 986, 900, 120), (BagButton = new BagButton(EquipmentInventory)).At(944, 986, 112, 104) }));
        Add(enemyPreview, buttons = new Shelf(new ScreenBox(align: eAlign.Start)
        {
            new EnemiesButton(OnTouchDownEnemyViewButton, OnTouchUpEnemyViewButton).At(24, 1664, 148, 196),
            (Actions = new ActionButtons(() => OnTouchSpin().Forget("a spin"), OnTouchPVEBattleStart)).At(196, 1664),
        }));
        Add(winBanner, machineStand = new Shelf(new ScreenBox(align: eAlign.Start) { machine.At(22, 1152) }), lastChance); // a win leaves the machine in the light
        Add(EquipmentInventory, unitTooltip, new ScreenBox(align: eAlign.Start) { UnitSelectView.Sized(1080, 1920), shield.At(0, 966, 1080, 954) });
    }

    public ActionButtons Actions { get; }

    public BattleMachine Machine => machine;

    public RecipeStrip Recipes { get; } = new();

    public EquipmentInventory EquipmentInventory { get; } = new();

    public Widget BagButton { get; }

    /// <summary>What can be done with the units of a tapped stone.</summary>
    public UnitSlotMenu UnitSelectView { get; } = new() { IsActive = false };

    private static BattleManager Battle => BattleManager.Instance;

    public override void UpdateView(eSceneTaskType inCurrentViewType, object[] inData)
    {
        // Taken before base.UpdateView, which can change IsActive. A board that is still sinking
        // has its shield up and counts as not shown, so its return makes the shelves rise again.
        bool wasShown = IsActive && !shield.IsActive;
        base.UpdateView(inCurrentViewType, inData);
        HideUnit();
        enemyPreview.IsActive = EquipmentInventory.IsActive = false;
        // Both may still be hidden by an enemy preview whose button was held when the task
        // changed.
        Actions.IsActive = machine.IsActive = true;
        if (!IsActive)
        {
            machine.Rest();
            winBanner.Hide();
            // Only a board that was in view sinks away, and only at the start of a wave; otherwise
            // it is gone at once.
            if (wasShown && inCurrentViewType == eSceneTaskType.BATTLE_RUN_START) Leave();
            return;
        }
        shield.IsActive = false;
        if (!wasShown)
        {
            foreach (var shelf in (Shelf[])[strip, buttons, machineStand]) shelf.Rise();
            // When the board already stood during BATTLE_SET, wasShown is true, and neither the
            // rise nor this call happens.
            if (inCurrentViewType == eSceneTaskType.BATTLE_READY) Actions.WakeFight();
        }
        isButtonHold = inCurrentViewType == eSceneTaskType.BATTLE_SET;
        // A spin still under way keeps its state; otherwise the reset comes before the machine is
        // refreshed.
        if (!Battle.isSpinning) Battle.ResetSpin();
        machine.Refresh();
    }

    /// <summary>The only way into a wave.</summary>
    public void OnTouchPVEBattleStart()
    {
        // Drops the press during BATTLE_SET and during a spin, so a wave cannot start from here
        // before the spin is done.
        if (isButtonHold) return;
        Scene.TaskSystem.GetCurrentTask<BattleTaskReady>()?.StartWave();
    }

    /// <summary>
    /// Each handler added here needs its counterpart in OnReleaseEvent, or it would go on being
    /// called after the release.
    /// </summary>
    protected override void OnRegistEvent()
    {
        Battle.Asset.UpdateCoinAction += UpdateCurrentCoin;
        Battle.Spin.UpdateSpinLevelAction += UpdateSpinLevel;
        Battle.BattleTouch.GameViewTouchAction += OnTouchGameView;
        Battle.BattleTouch.UnitSlotTouchAction += OnTouchUnitSelect;
    }

    protected override void OnReleaseEvent()
    {
        Battle.Asset.UpdateCoinAction -= UpdateCurrentCoin;
        Battle.Spin.UpdateSpinLevelAction -= UpdateSpinLevel;
        Battle.BattleTouch.GameViewTouchAction -= OnTouchGameView;
        Battle.BattleTouch.UnitSlotTouchAction -= OnTouchUnitSelect;
    }

    private void UpdateCurrentCoin(int inUpdateCoinValue, int inUpdateEffectId)
    {
        // Only a gain under this effect id is shown: a change of -50, or one with another id,
        // passes without sound or picture.
        if (inUpdateEffectId != GAIN_EFFECT || inUpdateCoinValue <= 0 || !IsActive) return;
        PlaySFX("ingame_ui_coin_get");
        machine.GetCoinEffect(inUpdateCoinValue);
    }

    private void UpdateSpinLevel(int inLevelupValue)
    {
        // A change of zero or less, or one while the board is hidden, only brings the shown tier
        // up to date.
        if (inLevelupValue >= 1 && IsActive) machine.LevelUpSpinEffect(inLevelupValue);
        else machine.ShowTier();
    }

    private void OnTouchGameView(int inTouchView)
    {
        if (inTouchView is not (0 or 1)) return;
        machine.HideOdds();
        HideUnit();
    }

    /// <summary>In the first battle the lesson says who is chosen.</summary>
    private void OnTouchUnitSelect(int inSlotId)
    {
        if (!Battle.Player.IsTutorialRunning) SelectUnits(inSlotId);
    }

    /// <summary>Shows who stands on a stone and what can be done with them.</summary>
    public void SelectUnits(int inSlotId)
    {
        if (!Battle.Scene.IsReadyPhase) return;
        // The pattern fails both for a stone without data and for one with an empty list, so the
        // lines below have at least one unit.
        if (Battle.Slot.GetPlayerSlotData(inSlotId) is not { InUnitSpawnIdList.Count: > 0 } slot)
        {
            HideUnit();
            return;
        }
        unitTooltip.SetTooltip(slot);
        // The menu calls back with what was done; the stone's id is kept in the lambda, so
        // AfterUnitMenu can look it up again.
        UnitSelectView.ShowUnitSlotMenu(inSlotId, isMerge => AfterUnitMenu(inSlotId, isMerge));
    }

    /// <summary>After a sale there may be more to sell.</summary>
    private void AfterUnitMenu(int inSlotId, bool isMerge)
    {
        // The slot is read again because its units may have changed. With three units and one sold
        // the menu stays for the other two; selling the last one, or a merge, closes it.
        if (isMerge || Battle.Slot.GetPlayerSlotData(inSlotId) is not { InUnitSpawnIdList.Count: > 0 } slot)
        {
            HideUnit();
            return;
        }
        unitTooltip.SetTooltip(slot);
        UnitSelectView.SetBtn(slot);
    }

    private void Leave()
    {
        // UpdateView gets here with IsActive already false; it is set again so that the sinking
        // can be seen. The machine's shelf ends it through its callback.
        IsActive = shield.IsActive = true;
        strip.Sink();
        buttons.Sink();
        machineStand.Sink(() => IsActive = false);
    }

    public void HideUnit()
    {
        UnitSelectView.HideMenu();
        unitTooltip.Hide();
    }

    private void OnTouchDownEnemyViewButton()
    {
        if (!Battle.Scene.IsReadyPhase) return;
        Scene.Vibrate(isHeavy: true);
        PlaySFX("ingame_ui_enemy_lookon");
        enemyPreview.UpdateView();
        Actions.IsActive = machine.IsActive = false;
        BattleEvents.TellOnce("battle_once_view_enemy");
    }

    private void OnTouchUpEnemyViewButton()
    {
        // Inactive Actions are the mark of an open preview. Letting go after a refused press, or
        // after UpdateView has brought the board back, therefore does nothing.
        if (Actions.IsActive) return;
        Scene.Vibrate();
        PlaySFX("ingame_ui_enemy_lookoff");
        enemyPreview.Close();
        Actions.IsActive = machine.IsActive = true;
    }
}
