using System.Reflection;

namespace Fair.Game.Shell;

/// <summary>Puts a widget on the home of the lobby. Nobody lists them: the home finds every class that carries it.</summary>
/// <param name="order">Lower numbers stand higher.</param>
[AttributeUsage(AttributeTargets.Class)]
public sealed class HomePlaceAttribute(eHomeSide side, int order) : Attribute
{
    private static readonly ILookup<eHomeSide, (Type Type, int Order)> all = typeof(HomePlaceAttribute).Assembly.GetTypes()
        .Select(static type => (Type: type, Place: type.GetCustomAttribute<HomePlaceAttribute>()))
        .Where(static one => one.Place != null)
        .OrderBy(static one => one.Place!.Order)
        .ToLookup(static one => one.Place!.Side, static one => (one.Type, one.Place!.Order));

    public eHomeSide Side => side;

    public int Order => order;

    /// <summary>New widgets for one side, in their order.</summary>
    internal static IEnumerable<Widget> Make(eHomeSide inSide) => all[inSide].Select(static one => (Widget)Activator.CreateInstance(one.Type)!);

    internal static int OrderOf(Widget inWidget) => inWidget.GetType().GetCustomAttribute<HomePlaceAttribute>()?.Order ?? 0;
}
