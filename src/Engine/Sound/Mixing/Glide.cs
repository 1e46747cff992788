namespace Fair.Engine;

/// <summary>A loudness that never jumps, since jumps click.</summary>
internal struct Glide(float inValue)
{
    private float goal = inValue, step;

    public float Value { get; private set; } = inValue;

    public readonly bool IsSilent => Value == 0 && goal == 0;

    /// <summary>Starts towards another loudness, to arrive after so many seconds.</summary>
    public void MoveTo(float inGoal, float inSeconds)
    {
        goal = inGoal;
        step = Math.Abs(inGoal - Value) * Mixer.STEP_SECONDS / inSeconds;
    }

    /// <summary>Moves on by one step of the mixer and tells where it came from.</summary>
    public float Step()
    {
        float before = Value;
        Value = Value < goal ? Math.Min(goal, Value + step) : Math.Max(goal, Value - step);
        return before;
    }
}
