/*
 * Hands the effect back to the battle manager when it completes.
 */
using Fair.Game.Battle.Control;

namespace Fair.Game.Battle.Effects;

public sealed class UnitEffectBuffCoaking : UnitEffectBase
{
    protected override void OnComplete() => BattleManager.Instance.Despawn(this);
}
