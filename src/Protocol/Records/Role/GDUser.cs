/*
 * Describes the user behind the roles: platform identity, login and ban details, and a short
 * GDServerRole per role, where GDRole holds the full game state. The other records here stand
 * alone and are not reached from GDUser: a server, a report about a player, a link from role id to
 * user key, and a failure count.
 */
namespace Fair.Protocol;

public sealed class GDUser : DataBase
{
    public long id;
    public string key = "";
    public string platform = "";
    public string platformUId = "";
    public long platformId;
    public string openId = "";
    public string unionId = "";
    public string userName = "";
    public string userImg = "";
    public EMSex userSex;
    public string shareCode = "";
    public string loginPlatform = "";
    public string loginType = "";
    public string province = "";
    public string city = "";
    public bool isSubscribe;
    public bool authed;
    public string channel = "";
    public int scene;
    public string referrerInfo = "";
    public long regTime;
    public string deviceId = "";
    /// <summary>
    /// Exists for users without a ban too, with an empty reason and endTime 0, so test its content
    /// and not for null.
    /// </summary>
    public GDBanInfo ban = new();
    public string loginIP = "";
    public long loginAt;
    /// <summary>
    /// Values are QevValue, so an entry can be a single value or a whole document.
    /// </summary>
    public Dictionary<string, QevValue> platformInfos = [];
    public List<string> morePlatformUIds = [];
    public Dictionary<long, GDServerRole> roles = [];
}

public sealed class GDBanInfo : DataBase
{
    public string reason = "";
    public long endTime;
}

public sealed class GDServer : DataBase
{
    public long id;
    public string name = "";
    public EMServerStatus status;
    public EMServerBusyStatus busyStatus;
}

public sealed class GDServerRole : DataBase
{
    public long id;
    public long sId;
    public string name = "";
    public int lv;
    public long loginAt;
}

public sealed class GDTipOffInfo : DataBase
{
    public EMTipOff tipOffType;
    public string reason = "";
    public long whistleBlower;
    public long timeAt;
}

/// <summary>
/// Ties a role id to the uKey string that GDRole carries as well.
/// </summary>
public sealed class GDRoleIdToUserKey : DataBase
{
    public long roleId;
    public string uKey = "";
}

/// <summary>
/// Has the same single field as GDUserBattleCorrection, but is a separate type, so a change to one
/// does not reach the other.
/// </summary>
public sealed class GDCorrectionData : DataBase
{
    public int failedCount;
}
