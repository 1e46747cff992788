namespace Fair.Robots;

/// <summary>
/// In the server's place. It keeps its player waiting, forgets to answer or says no, as chance will have it, and counts no run twice.
/// Of all commands it knows those that begin and end a run.
/// </summary>
public sealed class FickleServer(Chance inChance) : ISender
{
    private const int LONGEST_WAIT = 4000, LOST_OF_TEN = 3, REFUSED_OF_TEN = 1, NO = 1;

    private readonly GDBattleMode record = new() { isContentsOpen = true };

    /// <summary>What it said, by code.</summary>
    public Dictionary<int, int> Said { get; } = [];

    /// <summary>Runs whose result it took.</summary>
    public uint Results => record.playCount;

    public Task<bool> Connect(ConnectOptions options) => Task.FromResult(true);

    public void Send(SendMsg sendMsg) { }

    public Task<ReceiveMsg> SendHttpAsync(SendMsg sendMsg) => SendAsync(sendMsg);

    public async Task<ReceiveMsg> SendAsync(SendMsg sendMsg)
    {
        await Stage.Current.Waits.Milliseconds(inChance.Below(LONGEST_WAIT));
        int mood = inChance.Below(10);
        RespBase? answer = mood < LOST_OF_TEN + REFUSED_OF_TEN ? null : AnswerTo(sendMsg.data);
        int code = answer != null ? 0 : mood < LOST_OF_TEN ? ErrorCode.TIMEOUT : NO;
        Said[code] = Said.GetValueOrDefault(code) + 1;
        return new ReceiveMsg { cmd = sendMsg.cmd, code = code, error = code == NO ? "No." : "", body = answer == null ? null : QevUtils.O2D(answer) };
    }

    private RespBase? AnswerTo(ReqBase? inRequest)
    {
        if (inRequest is Battle_StartBattle) return new Battle_StartBattleR { userStaminaCount = 20 };
        if (inRequest is not Battle_SetBattleResult result) return null;
        record.playCount++;
        record.bestWave = Math.Max(record.bestWave, result.clearWave);
        return new Battle_SetBattleResultR { resultBattle = record };
    }
}
