namespace Fair.Game.Battle.Kinds;

/// <summary>Reads the values of a skill: times and distances stand in 1/100, shares in 1/10000, counts as they are.</summary>
internal static class SkillValues
{
    extension(int[] inValues)
    {
        public float Measure(int inAt) => inValues[inAt] / 100f;

        public float Share(int inAt) => inValues[inAt] / (float)Ratio.ONE;

        /// <summary>Rounded up.</summary>
        public int ShareOf(int inWhole, int inAt) => Ratio.Of(inWhole, inValues[inAt]);
    }
}
