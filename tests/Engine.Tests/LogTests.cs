namespace Fair.Engine.Tests;

public sealed class LogTests
{
    [Fact]
    public void WhoeverTellsAClosedTerminalGoesOn()
    {
        var open = Console.Error;
        Console.SetError(new ClosedTerminal());
        try
        {
            Log.Info("Is anybody there?");
        }
        finally
        {
            Console.SetError(open);
        }
    }

    private sealed class ClosedTerminal : StringWriter
    {
        public override void WriteLine(string? value) => throw new IOException("Input/output error");
    }
}
