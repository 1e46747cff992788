namespace Fair.Game.Common;

public static class TryHelper
{
    /// <summary>
    /// Tries again after a false answer or a fault that names one of the codes, and tells which try (from 0) came through.
    /// Any other fault ends it at once. The pauses pass in real time: a battle may stand still meanwhile.
    /// </summary>
    /// <exception cref="IOException">No try came through; the message is the last reason.</exception>
    public static async Task<int> TryCatchDo(string[] catchCode, int maxTimes, int waitSec, Func<Task<bool>> doFunc)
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
            await Stage.Current.Waits.Milliseconds(waitSec * 1000);
        }
        throw new IOException(reason);
    }
}
