using Fair.Game.Common;

namespace Fair.Game.Shell;

public static class Toasting
{
    /// <summary>Shows the text of this id.</summary>
    public static void ShowText(this IToastControl inToasts, string inStringId, params object?[] inValues) =>
        inToasts.ShowToast(new ToastShowData(eToastType.COMMON, null, LocalizationManager.GetLocalizationString(inStringId, inValues)));
}
