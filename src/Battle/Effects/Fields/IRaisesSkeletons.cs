using System.Numerics;

namespace Fair.Game.Battle.Effects;

/// <summary>A boss whose <see cref="FieldEffectHit20200502"/> has killed somebody.</summary>
public interface IRaisesSkeletons
{
    void SpawnSkeleton(int inSpawnId, Vector2 inTargetPos);
}
