using System.Globalization;
using System.Numerics;
using Fair.Tables;

namespace Fair.Game.Common;

/// <summary>What the common helpers offer and the game does without.</summary>
public static class FurtherCommon
{
    private const string SHORT_DATE = "yyyy-MM-dd";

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

    extension(MathUtil)
    {
        /// <summary>A place in the list; each comes as often as its weight says.</summary>
        public static int WeightedDraw(IReadOnlyList<int> rates) =>
            Lottery.DrawPlace(rates, static rate => rate, Luck.Chance.Below) is >= 0 and var place ? place : rates.Count - 1;

        /// <summary>A point on the way from start to end that bends towards the middle.</summary>
        public static Vector3 GetBezierCurvePoint(Vector3 start, Vector3 middle, Vector3 end, float ratio)
        {
            ratio = Math.Clamp(ratio, 0, 1);
            return Vector3.Lerp(Vector3.Lerp(start, middle, ratio), Vector3.Lerp(middle, end, ratio), ratio);
        }
    }

    extension(TimeExtension)
    {
        public static DateTime ParseShortDate(string shortDate) => DateTime.ParseExact(shortDate, SHORT_DATE, CultureInfo.InvariantCulture);
    }

    extension(TableExtension)
    {
        /// <summary>The grade as a number; false with the lowest one for an artifact that is not in use.</summary>
        public static bool TryGetArtifactGrade(int artifactId, out int grade)
        {
            bool isFound = TableLoader.Table.ArtifactInfo.TryGetUsableData(artifactId, out var data);
            grade = (int)(data?.Grade ?? eGradeType.NORMAL);
            return isFound;
        }
    }

    extension(TryHelper)
    {
        /// <summary>Tries again after a false answer or any fault; false if no try came through.</summary>
        /// <param name="failFunc">Hears the number of each try (from 0) that failed.</param>
        public static async Task<bool> TryDo(int maxTimes, int waitSec, Func<Task<bool>> doFunc, Action<int>? failFunc = null)
        {
            for (int i = 0; i < maxTimes; i++)
            {
                try
                {
                    if (await doFunc()) return true;
                }
                catch (Exception fault)
                {
                    Log.Warning($"Try {i + 1} of {maxTimes} failed: {fault.Message}");
                }
                failFunc?.Invoke(i);
                await Stage.Current.Waits.Milliseconds(waitSec * 1000d);
            }
            return false;
        }
    }

    public static string ToCustomString(this DateTime dateTime) => dateTime.ToString(SHORT_DATE, CultureInfo.InvariantCulture);

    public static IReadOnlyList<UnitInfo> GetUsableUnits(this DataContainer<UnitInfo> table) => [.. table.Values.Where(row => row.isUse)];

    /// <summary>How far a node must turn to look at a place.</summary>
    public static float GetLook(this Node inNode, Vector2 position, float degree = 0) => TransformExtensions.GetDirToRot(position - inNode.WorldPosition, degree);

    /// <summary>Back to where, how and as large as its parent has it.</summary>
    public static void SetIdentity(this Node inNode) => (inNode.Position, inNode.Rotation, inNode.Scale) = (Vector2.Zero, 0, Vector2.One);

    public static void SetParentAndIdentity(this Node inNode, Node? parent)
    {
        inNode.SetParent(parent);
        inNode.SetIdentity();
    }

    /// <summary>The child of this name; true if it had to be made.</summary>
    public static bool AcquireChild(this Node inNode, string childName, out Node child)
    {
        var known = inNode.Children.FirstOrDefault(each => each.Name == childName);
        child = known ?? new Node(childName);
        child.SetParentAndIdentity(inNode);
        return known == null;
    }
}
