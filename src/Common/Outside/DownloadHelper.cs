using SkiaSharp;

namespace Fair.Game.Common;

/// <summary>Brings pictures from the web and keeps the last few. Everyone who asks for the same address shares one download.</summary>
public static class DownloadHelper
{
    private const int MAX_CACHE_SIZE = 20;
    private const int MAX_CONCURRENT_DOWNLOADS = 5;
    private const int MOST_BYTES = 8 << 20;
    private const int MOST_PIXELS = 4096 * 4096;

    private static State Own => Stage.Current.Get<State>();

    public static HttpClient Client { get => Own.Client; set => Own.Client = value; }

    /// <summary>Fails if the address is not a https one, or no picture comes from there; the next call tries again.</summary>
    public static Task<SKImage> LoadRemoteUrl(string url)
    {
        Own.cache.RemoveAll(static known => known.Image.IsFaulted || known.Image.IsCanceled);
        int at = Own.cache.FindIndex(known => known.Url == url);
        var image = at >= 0 ? Own.cache[at].Image : Download(url);
        if (image.IsFaulted) return image;
        if (at >= 0)
        {
            Log.Info($"[RemoteImgHelper] 从缓存中加载图片：{url}");
            Own.cache.RemoveAt(at);
        }
        else if (Own.cache.Count == MAX_CACHE_SIZE) Own.cache.RemoveAt(0);
        Own.cache.Add((url, image));
        return image;
    }

    public static void ClearCache() => Own.cache.Clear();

    private static async Task<SKImage> Download(string url)
    {
        if (string.IsNullOrEmpty(url)) throw new ArgumentException("[RemoteImgHelper] URL不能为空");
        if (!Uri.TryCreate(url, UriKind.Absolute, out var address) || address.Scheme != Uri.UriSchemeHttps)
        {
            Log.Warning($"[RemoteImgHelper]  图片地址不合法，请检查：{url}");
            throw new ArgumentException("Invalid HTTPS URL");
        }
        Log.Info($"[RemoteImgHelper] 图片加入下载队列：{url}");
        await Own.slots.WaitAsync();
        try
        {
            Log.Info($"[RemoteImgHelper] 开始下载图片：{url}");
            var image = Decode(await Client.GetByteArrayAsync(address));
            Log.Info($"[RemoteImgHelper] 下载完成: {url}, 大小: {image.Width}x{image.Height}");
            return image;
        }
        catch (Exception fault)
        {
            string what = fault switch
            {
                HttpRequestException or OperationCanceledException => "下载失败",
                InvalidDataException => "处理图片失败",
                _ => "下载图片失败",
            };
            Log.Error($"[RemoteImgHelper] {what}: {fault.Message}, URL: {url}");
            throw;
        }
        finally
        {
            Own.slots.Release();
        }
    }

    /// <summary>Looks at the measures first: a small file can hold a picture that fills the memory.</summary>
    private static SKImage Decode(byte[] inBytes)
    {
        using var data = SKData.CreateCopy(inBytes);
        using var codec = SKCodec.Create(data) ?? throw new InvalidDataException("Failed to get texture content");
        if ((long)codec.Info.Width * codec.Info.Height > MOST_PIXELS) throw new InvalidDataException($"{codec.Info.Width} x {codec.Info.Height} is too large");
        using var bitmap = SKBitmap.Decode(codec) ?? throw new InvalidDataException("Failed to get texture content");
        bitmap.SetImmutable();
        return SKImage.FromBitmap(bitmap);
    }

    private sealed class State
    {
        public SemaphoreSlim slots = new(MAX_CONCURRENT_DOWNLOADS);
        /// <summary>The one used last stands last. A picture that drops out lives on only where it is still shown.</summary>
        public List<(string Url, Task<SKImage> Image)> cache = [];
        public HttpClient Client = new() { Timeout = TimeSpan.FromSeconds(60), MaxResponseContentBufferSize = MOST_BYTES };
    }
}
