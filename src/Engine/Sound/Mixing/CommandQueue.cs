namespace Fair.Engine;

/// <summary>Hands commands from the game's thread to the sound's without a lock: one writes, one reads.</summary>
internal sealed class CommandQueue
{
    private const int SIZE = 1024;

    private readonly SoundCommand[] commands = new SoundCommand[SIZE];
    private int written, read;

    /// <summary>A device that has stopped listening may miss sounds, but never that one was stopped.</summary>
    public void Add(in SoundCommand inCommand)
    {
        int waiting = written - Volatile.Read(ref read);
        if (waiting >= (inCommand.Act == eSoundAct.Start ? SIZE / 2 : SIZE)) return;
        commands[written % SIZE] = inCommand;
        Volatile.Write(ref written, written + 1);
    }

    public bool TryTake(out SoundCommand outCommand)
    {
        outCommand = default;
        if (read == Volatile.Read(ref written)) return false;
        outCommand = commands[read % SIZE];
        commands[read % SIZE] = default;
        Volatile.Write(ref read, read + 1);
        return true;
    }
}
