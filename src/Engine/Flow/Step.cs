namespace Fair.Engine;

/// <summary>What a routine says between two of its steps: when to go on.</summary>
public readonly struct Step
{
    internal enum Kind { Frame, EndOfFrame, Seconds, RealSeconds }

    private Step(Kind inKind, double inSeconds = 0) => (Moment, Length) = (inKind, inSeconds);

    public static Step NextFrame => default;

    public static Step EndOfFrame => new(Kind.EndOfFrame);

    internal Kind Moment { get; }

    internal double Length { get; }

    /// <summary>Scaled game seconds.</summary>
    public static Step Seconds(double inSeconds) => new(Kind.Seconds, inSeconds);

    public static Step RealSeconds(double inSeconds) => new(Kind.RealSeconds, inSeconds);
}
