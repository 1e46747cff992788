using System.Threading.Channels;

namespace Fair.Server;

/// <summary>
/// Everything that touches players or the database is done here, one piece of work after another.
/// Work that waits is committed together; nothing leaves the server before it is committed.
/// </summary>
internal sealed class Desk : IAsyncDisposable
{
    private const int MostTogether = 64;

    private readonly Channel<(Action Work, TaskCompletionSource Done)> waiting = Channel.CreateUnbounded<(Action, TaskCompletionSource)>(new() { SingleReader = true });
    private readonly List<Action> afterCommit = [];
    private readonly Database database;
    private readonly Task working;

    public Desk(Database inDatabase)
    {
        database = inDatabase;
        working = Task.Run(Work);
    }

    /// <summary>Called when work could not be committed: what memory holds is then no longer what is kept.</summary>
    public event Action<Exception>? Lost;

    /// <summary>Ends when the work is committed.</summary>
    public Task Do(Action inWork)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        return waiting.Writer.TryWrite((inWork, done)) ? done.Task : Task.FromException(new OperationCanceledException("The server has stopped"));
    }

    /// <summary>For use by the work itself: what others may only see once it is certain.</summary>
    public void AfterCommit(Action inAction) => afterCommit.Add(inAction);

    /// <summary>Finishes what waits, then stops.</summary>
    public async ValueTask DisposeAsync()
    {
        waiting.Writer.TryComplete();
        await working;
    }

    private async Task Work()
    {
        var together = new List<TaskCompletionSource>();
        while (await waiting.Reader.WaitToReadAsync())
        {
            together.Clear();
            afterCommit.Clear();
            try
            {
                database.Begin();
                while (together.Count < MostTogether && waiting.Reader.TryRead(out var next))
                {
                    together.Add(next.Done);
                    next.Work();
                }
                database.Commit();
            }
            catch (Exception exception)
            {
                RollBack();
                Lost?.Invoke(exception);
                foreach (var done in together) done.SetException(exception);
                continue;
            }
            foreach (var action in afterCommit) action();
            foreach (var done in together) done.SetResult();
        }
    }

    private void RollBack()
    {
        try
        {
            database.RollBack();
        }
        catch (Microsoft.Data.Sqlite.SqliteException)
        {
            // A full disk has ended the transaction already
        }
    }
}
