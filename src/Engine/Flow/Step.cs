namespace Fair.Engine;

/// <summary>What a routine says between two of its steps: when to go on.</summary>
public readonly struct Step
{
    internal enum Kind { Frame, EndOfFrame, Seconds, RealSeconds, Until }

    private Step(Kind inKind, double inSeconds = 0, Func<bool>? inCondition = null) => (Moment, Length, Condition) = (inKind, inSeconds, inCondition);

    public static Step NextFrame => default;

    public static Step EndOfFrame => new(Kind.EndOfFrame);

    internal Kind Moment { get; }

    internal double Length { get; }

    internal Func<bool>? Condition { get; }

    /// <summary>Scaled game seconds.</summary>
    public static Step Seconds(double inSeconds) => new(Kind.Seconds, inSeconds);

    public static Step RealSeconds(double inSeconds) => new(Kind.RealSeconds, inSeconds);

    public static Step Until(Func<bool> inCondition) => new(Kind.Until, inCondition: inCondition);
}
