using System.Collections.Concurrent;

namespace Fair.Server;

/// <summary>
/// Everything that touches players or the database is done here, one piece of work after another.
/// Work that waits is committed together; nothing leaves the server before it is committed.
/// </summary>
internal sealed class Desk : IAsyncDisposable
{
    /// <summary>Fewer than the players of a busy hour: some are answered while others' commands are carried out.</summary>
    private const int MostTogether = 8;

    private readonly BlockingCollection<(Action Work, TaskCompletionSource Done)> waiting = [];
    private readonly List<Action> afterCommit = [];
    private readonly Database database;
    private readonly TaskCompletionSource ended = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Desk(Database inDatabase)
    {
        database = inDatabase;
        new Thread(Work) { Name = "Desk", IsBackground = true }.Start();
    }

    /// <summary>Called when work could not be committed: what memory holds is then no longer what is kept.</summary>
    public event Action<Exception>? Lost;

    /// <summary>Ends when the work is committed.</summary>
    public Task Do(Action inWork)
    {
        var done = new TaskCompletionSource(TaskCreationOptions.RunContinuationsAsynchronously);
        try
        {
            waiting.Add((inWork, done));
        }
        catch (InvalidOperationException)
        {
            done.SetException(new OperationCanceledException("The server has stopped"));
        }
        return done.Task;
    }

    /// <summary>For use by the work itself: what others may only see once it is certain.</summary>
    public void AfterCommit(Action inAction) => afterCommit.Add(inAction);

    /// <summary>Finishes what waits, then stops.</summary>
    public async ValueTask DisposeAsync()
    {
        waiting.CompleteAdding();
        await ended.Task;
    }

    private void Work()
    {
        var together = new List<TaskCompletionSource>();
        foreach (var first in waiting.GetConsumingEnumerable())
        {
            together.Clear();
            afterCommit.Clear();
            try
            {
                database.Begin();
                var next = first;
                do
                {
                    together.Add(next.Done);
                    next.Work();
                }
                while (together.Count < MostTogether && waiting.TryTake(out next));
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
        ended.SetResult();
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
