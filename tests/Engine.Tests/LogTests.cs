namespace Fair.Engine.Tests;

public sealed class LogTests
{
    /// <summary>The terminal was closed while the game ran, or there was none from its start.</summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhoeverTellsAClosedTerminalGoesOn(bool isFromStart)
    {
        var open = Console.Error;
        Console.SetError(new ClosedTerminal(isFromStart ? new UnauthorizedAccessException() : new IOException()));
        try
        {
            Log.Info("Is anybody there?");
        }
        finally
        {
            Console.SetError(open);
        }
    }

    private sealed class ClosedTerminal(Exception inFault) : StringWriter
    {
        public override void WriteLine(string? value) => throw inFault;
    }
}
