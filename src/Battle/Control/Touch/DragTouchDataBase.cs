using System.Numerics;

namespace Fair.Game.Battle.Control;

/// <summary>A press on the field, from where it began. Held for a while, or far enough away, it has become a drag.</summary>
/// <param name="inDragDistance">In units of the field.</param>
public abstract class DragTouchDataBase(float inDragDistance)
{
    private const float DRAG_SECONDS = 0.25f;

    private float touchTime;
    private Vector2 touchStartPos;
    private float distance;

    public bool isDragging => touchTime >= DRAG_SECONDS || distance >= inDragDistance;

    public virtual void Reset() => touchTime = distance = 0;

    public void Start(Vector2 inPlace) => touchStartPos = inPlace;

    public void Go(Vector2 inPlace, float inSeconds)
    {
        touchTime += inSeconds;
        distance = Vector2.Distance(touchStartPos, inPlace);
    }
}
