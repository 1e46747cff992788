/*
 * Turns plain words into a COMMON toast without icon or callback.
 */
namespace Fair.Game.Shell;

public static class Toasting
{
    public static void Say(this IToastControl inToasts, string inText) => inToasts.ShowToast(new ToastShowData(eToastType.COMMON, null, inText));
}
