using System.Runtime.CompilerServices;
using Fair.Game.Battle.Control;
using Fair.Game.Battle.Screens;

namespace Fair.Game.Battle.Hud;

/// <summary>What the screens of a run offer and the game does without.</summary>
public static class FurtherHud
{
    private const int FIRST_WIN = 2;

    private static readonly ConditionalWeakTable<UnitSlotMenu, StrongBox<Action?>> buyActions = [];

    /// <summary>Colours a reel by all that are like it, whether they stand already or not.</summary>
    public static void UpdateConfirmSlot(this BattleSlotItem reel)
    {
        if (BattleManager.Instance.Spin.MatchCountDic.TryGetValue(reel.CurrentSlotType, out int count)) reel.Reel.Tint(Math.Max(0, count - FIRST_WIN));
    }

    extension(UnitSlotMenu menu)
    {
        /// <summary>The menu sells and merges; who wants to buy there as well says how.</summary>
        public ref Action? buyAction => ref buyActions.GetOrCreateValue(menu).Value;

        public void OnTouchBuyUnit() => menu.buyAction?.Invoke();
    }
}
