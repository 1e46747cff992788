/*
 * Answers the requests of an HttpClient with status 200 and one fixed text, without any network.
 */
namespace Fair.Game.Tests.Startup;

/// <summary>A web server that always says the same.</summary>
internal sealed class FixedAnswer(string inText, Action? inAfterwards = null) : HttpMessageHandler
{
    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
    {
        // Runs before the answer is handed over, so its effect is in place when the caller reads
        // the text.
        inAfterwards?.Invoke();
        return Task.FromResult(new HttpResponseMessage { Content = new StringContent(inText) });
    }
}
