namespace Fair.Game.Look;

/// <summary>Looks like chance, and is the same every time.</summary>
public static class Scatter
{
    /// <summary>From 0 to 1 for one of many alike. Another kind of question gets other answers: one for its place, one for its size.</summary>
    public static float Of(int inOne, int inKind) => (inOne * 0.618034f * inKind + inKind * 0.37f) % 1;
}
