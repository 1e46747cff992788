/*
 * Checks how DownloadHelper shares, limits and refuses picture downloads. Web takes the place of
 * the network: it writes down each address asked for and holds the request open until a test calls
 * Answer, so a test decides when and in which order downloads end. The helper's client is static,
 * so each test puts its own in and Dispose puts the former one back.
 */
using System.Net;
using SkiaSharp;

namespace Fair.Game.Tests;

public sealed class DownloadTests : IDisposable
{
    private readonly Stage stage = new();
    private readonly Web web = new();
    private readonly HttpClient before = DownloadHelper.Client;
    /// <summary>
    /// A new address for each test keeps a picture loaded by one from answering another.
    /// </summary>
    private readonly string site = $"https://{Guid.NewGuid():N}.test/";

    public DownloadTests() => DownloadHelper.Client = new HttpClient(web);

    public void Dispose() => DownloadHelper.Client = before;

    [Fact]
    public void WhoAsksForTheSamePictureSharesItsDownload()
    {
        var first = DownloadHelper.LoadRemoteUrl(site);
        var second = DownloadHelper.LoadRemoteUrl(site);
        web.Answer(Png(4, 3));
        stage.Run(async () => Assert.Same(await first, await second), inMostFrames: int.MaxValue);
        stage.Run(async () => Assert.Equal(3, (await DownloadHelper.LoadRemoteUrl(site)).Height));
        // One request served three calls: two while it was under way and one after it had ended.
        Assert.Single(web.Asked);
    }

    [Fact]
    public void FiveLoadAtATimeAndAFailureMakesRoom()
    {
        var all = Enumerable.Range(0, 6).Select(number => DownloadHelper.LoadRemoteUrl(site + number)).ToArray();
        Assert.Equal(5, web.Asked.Count);
        // The oldest request gets bytes that are no picture. Its failure must free the place that
        // the sixth download waits for.
        web.Answer("no picture"u8.ToArray());
        stage.Run(() => stage.Waits.Until(() => web.Asked.Count == 6), inMostFrames: int.MaxValue);
        Assert.Equal(site + 5, web.Asked[^1]);
        while (web.IsAsked) web.Answer(Png(1, 1));
        Assert.Throws<InvalidDataException>(() => stage.Run(() => Task.WhenAll(all), inMostFrames: int.MaxValue));
        // A failure is not remembered, so the same address is asked for again as the seventh
        // request.
        DownloadHelper.LoadRemoteUrl(site + 0).Forget();
        Assert.Equal(7, web.Asked.Count);
        web.Answer(Png(1, 1));
    }

    [Theory]
    [InlineData("")]
    [InlineData("http://plain.test/a.png")]
    [InlineData("file:///etc/passwd")]
    [InlineData("a.png")]
    public void OnlySafeAddressesAreAsked(string inUrl)
    {
        Assert.Throws<ArgumentException>(() => stage.Run(() => DownloadHelper.LoadRemoteUrl(inUrl)));
        Assert.Empty(web.Asked);
    }

    private static byte[] Png(int inWidth, int inHeight)
    {
        using var bitmap = new SKBitmap(inWidth, inHeight);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    private sealed class Web : HttpMessageHandler
    {
        private readonly Queue<TaskCompletionSource<HttpResponseMessage>> waiting = [];

        public List<string> Asked { get; } = [];

        public bool IsAsked => waiting.Count > 0;

        /// <summary>
        /// Answers the longest waiting request and throws if none is waiting.
        /// </summary>
        public void Answer(byte[] inContent) =>
            waiting.Dequeue().SetResult(new HttpResponseMessage(HttpStatusCode.OK) { Content = new ByteArrayContent(inContent) });

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            Asked.Add(request.RequestUri!.AbsoluteUri);
            waiting.Enqueue(new TaskCompletionSource<HttpResponseMessage>());
            // The last in the queue is the one just added, so each caller gets a task of its own.
            return waiting.Last().Task;
        }
    }
}
