/*
 * Declares the calls for logging in and for asking about versions and addresses. The part of their
 * names before the underscore is "Login", which makes Command.Http true for them, so another
 * prefix would change how they travel by default.
 */
namespace Fair.Protocol;

public sealed class Login_AuthUser : ReqBase<Login_AuthUserR>
{
    public string? platform;
    public string? info; // What the platform answered to the log-in, JSON
    public int scene;
    public string? referrerInfo;
}

public sealed class Login_AuthUserR : RespBase
{
    public string roleToken = "";
    public long roleId;
}

public sealed class Login_Manifest : ReqBase<Login_ManifestR>
{
    public string? appPlatform;
    public string? version;
}

public sealed class Login_ManifestR : RespBase
{
    /// <summary>
    /// The strings start out empty, and decoding changes only members that the document holds, so
    /// one left out stays "" while dynamicConfig stays null.
    /// </summary>
    public string bundleVersion = "";
    public string dataVersion = "";
    public string serverUrl = "";
    public string resourceUrl = "";
    public bool isUpgrade;
    public bool isForce;
    public string updateAnnouncement = "";
    public string appDownloadUrl = "";
    public Dictionary<string, string>? dynamicConfig;
}

public sealed class Login_SAuth : ReqBase<Login_SAuthR>
{
    public string? token;
    public long roleId;
}

public sealed class Login_SAuthR : RespBase
{
    public string roleToken = "";
    public long roleId;
}
