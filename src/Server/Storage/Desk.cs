using System.Collections.Concurrent;
using Microsoft.Data.Sqlite;

namespace Fair.Server;

/// <summary>
/// Everything that touches players or the database is done here, one piece of work after another.
/// Work that waits is committed together; nothing leaves the server before it is committed.
/// </summary>
internal sealed class Desk : IAsyncDisposable
{
    /// <summary>Fewer than the players of a busy hour: some are answered while others' commands are carried out.</summary>
    private const int MOST_TOGETHER = 8;

    private readonly BlockingCollection<Piece> waiting = [];
    private readonly List<Action> afterCommit = [];
    private readonly Database database;
    private readonly TaskCompletionSource ended = new(TaskCreationOptions.RunContinuationsAsynchronously);

    public Desk(Database inDatabase)
    {
        database = inDatabase;
        new Thread(RunAll) { Name = "Desk", IsBackground = true }.Start();
    }

    /// <summary>Called when work could not be committed: what memory holds is then no longer what is kept.</summary>
    public event Action<Exception>? Lost;

    /// <summary>Called when everything is committed and nobody waits, before the next work.</summary>
    public event Action? Rested;

    /// <summary>Ends when the work is committed.</summary>
    public Task Do(Action inWork)
    {
        var piece = new Piece(inWork);
        try
        {
            waiting.Add(piece);
        }
        catch (InvalidOperationException)
        {
            piece.Done.SetException(new OperationCanceledException("The server has stopped"));
        }
        return piece.Done.Task;
    }

    /// <summary>For use by the work itself: what others may only see once it is certain.</summary>
    public void AfterCommit(Action inAction) => afterCommit.Add(inAction);

    /// <summary>Finishes what waits, then stops.</summary>
    public async ValueTask DisposeAsync()
    {
        waiting.CompleteAdding();
        await ended.Task;
    }

    private void RunAll()
    {
        var together = new List<Piece>();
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
                    together.Add(next);
                    Run(next);
                }
                while (together.Count < MOST_TOGETHER && waiting.TryTake(out next));
                database.Commit();
            }
            catch (Exception exception)
            {
                RollBack();
                Lost?.Invoke(exception);
                foreach (var piece in together) piece.Done.SetException(exception);
                continue;
            }
            foreach (var action in afterCommit) action();
            foreach (var piece in together)
                if (piece.Fault == null) piece.Done.SetResult();
                else piece.Done.SetException(piece.Fault);
            if (waiting.Count == 0) Rested?.Invoke();
        }
        ended.SetResult();
    }

    /// <summary>A fault in one piece of work is nothing to the others. Only trouble with the database ends them all.</summary>
    private void Run(Piece inPiece)
    {
        int promised = afterCommit.Count;
        try
        {
            database.Try(inPiece.Work);
        }
        catch (Exception exception) when (exception is not SqliteException)
        {
            afterCommit.RemoveRange(promised, afterCommit.Count - promised);
            inPiece.Fault = exception;
        }
    }

    private void RollBack()
    {
        try
        {
            database.RollBack();
        }
        catch (SqliteException)
        {
            // A full disk has ended the transaction already
        }
    }

    private sealed class Piece(Action inWork)
    {
        public Action Work => inWork;

        public TaskCompletionSource Done { get; } = new(TaskCreationOptions.RunContinuationsAsynchronously);

        public Exception? Fault { get; set; }
    }
}
