using System.Runtime.CompilerServices;

namespace Fair.Engine;

/// <summary>
/// Something about the machine that may be set before there is a stage, and then holds for every one.
/// Whoever sets it on a stage sets it for that stage alone.
/// </summary>
public sealed class Preset<T>(T inValue)
{
    private readonly ConditionalWeakTable<Stage, StrongBox<T>> own = [];
    private T common = inValue;

    public T Value
    {
        get => Stage.Known is { } stage && own.TryGetValue(stage, out var mine) ? mine.Value! : common;
        set
        {
            if (Stage.Known is { } stage) own.AddOrUpdate(stage, new StrongBox<T>(value));
            else common = value;
        }
    }
}
