namespace Fair.Game.Look;

public static class SafeBorders
{
    /// <summary>How far a camera or round corners reach in from the chosen sides.</summary>
    public static Sides Of(Stage inStage, eVerticalSetType inVertical, eHorizontalSetType inHorizontal)
    {
        var safe = inStage.SafeArea;
        return new Sides(
            inHorizontal.HasFlag(eHorizontalSetType.LEFT) ? safe.Corner.X : 0,
            inVertical.HasFlag(eVerticalSetType.TOP) ? safe.Corner.Y : 0,
            inHorizontal.HasFlag(eHorizontalSetType.RIGHT) ? Stage.Width - safe.End.X : 0,
            inVertical.HasFlag(eVerticalSetType.BOTTOM) ? Stage.Height - safe.End.Y : 0);
    }
}
