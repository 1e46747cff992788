namespace Fair.Game.Common;

/// <summary>Tries something again and again. The pauses pass in real time: a battle may stand still meanwhile.</summary>
public static class TryHelper
{
    /// <summary>
    /// Tries again after a false answer or a fault that names one of the codes, and tells which try (from 0) came through.
    /// Any other fault ends it at once.
    /// </summary>
    /// <exception cref="IOException">No try came through; the message is the last reason.</exception>
    public static async Task<int> TryCatchDo(string[] catchCode, int maxTimes, int waitSec, Func<Task<bool>> doFunc, Action? failFunc = null)
    {
        string reason = "";
        for (int i = 0; i < maxTimes; i++)
        {
            try
            {
                if (await doFunc()) return i;
                reason = "连接失败";
            }
            catch (Exception fault)
            {
                reason = fault.Message;
                if (!catchCode.Any(reason.Contains)) throw new IOException(reason, fault);
            }
            failFunc?.Invoke();
            await Pause(waitSec);
        }
        throw new IOException(reason);
    }

    private static Task Pause(int waitSec) => Stage.Current.Waits.Milliseconds(waitSec * 1000d);
}
