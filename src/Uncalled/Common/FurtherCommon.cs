using System.Numerics;

namespace Fair.Game.Common;

/// <summary>What the common helpers offer and the game does without.</summary>
public static class FurtherCommon
{
    extension(RuntimeEnv)
    {
        public static string APP_CDN => "";

        public static IReadOnlyList<string> APP_CDNS => [""];

        /// <summary>The game brings its server along.</summary>
        public static string APP_SERVER => Online.Ux3.options.url;

        public static string APP_SERVER_AUDIT => RuntimeEnv.APP_SERVER;

        public static string APP_SERVER_TEST_NAME => "";

        public static IReadOnlyList<(string Name, string Url)> APP_SERVER_TESTS => [("", "")];
    }

    extension(ResourceUtil)
    {
        /// <summary>How a picture is recoloured, by name; null, with a line in the log, for what there is not.</summary>
        public static Tone? GetMaterial(string inKey, params string[] inPath)
        {
            if (inKey == nameof(Tone.Grey)) return Tone.Grey;
            Log.Error($"[ResourceUtil] GetMaterial({string.Join('/', [.. inPath, inKey])}) Material is NULL.");
            return null;
        }
    }

    /// <summary>How far it would turn to look in a direction.</summary>
    public static float GetLookDir(this Node inNode, Vector2 direction, float degree = 0) => TransformExtensions.GetDirToRot(direction, degree);
}
