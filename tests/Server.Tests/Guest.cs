using Fair.ServerKit;

namespace Fair.Server.Tests;

/// <summary>A server with one player who has just come in. Whatever a test does, the server must not run into trouble of its own.</summary>
public abstract class Guest : IAsyncLifetime
{
    protected TestServer Server { get; private set; } = null!;

    protected RawClient Client { get; private set; } = null!;

    public virtual async ValueTask InitializeAsync()
    {
        Server = await TestServer.Start();
        BeforeEntering();
        Client = await RawClient.Enter(Server.Url, "moth");
    }

    public async ValueTask DisposeAsync()
    {
        Client.Dispose();
        await Server.DisposeAsync();
        Assert.Empty(Server.Troubles);
    }

    /// <summary>The fair's clock can be set here.</summary>
    protected virtual void BeforeEntering() { }
}
