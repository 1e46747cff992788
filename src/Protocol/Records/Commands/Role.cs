/*
 * Declares the calls about the role itself: logging in and out, renaming, refreshing, deleting and
 * the ping.
 */
namespace Fair.Protocol;

public sealed class Role_ChangeNickName : ReqBase<Role_ChangeNickNameR>
{
    public string? targetNickName;
}

public sealed class Role_ChangeNickNameR : RespBase
{
    public GDRole? role;
}

public sealed class Role_DeleteByRoleId : ReqBase<Role_DeleteByRoleIdR>
{
    public int roleId; // 32 bits only, unlike every other role id
}

public sealed class Role_DeleteByRoleIdR : RespBase;

/// <summary>
/// Derives from the plain ReqBase, so Command.Reply is null and OneWay true: no answer may be
/// waited for.
/// </summary>
public sealed class Role_Disconnect : ReqBase;

/// <summary>
/// The reply is found by the type argument, not by name, so RespSync needs no matching name.
/// </summary>
public sealed class Role_Login : ReqBase<RespSync>
{
    public string? platform;
    public long inviteUid;
    public string? clientVersion;
    public string? scene;
    public string? inviteType;
}

/// <summary>Answers the role log-in.</summary>
public sealed class RespSync : RespBase
{
    public GDRole? role;
}

public sealed class Role_Ping : ReqBase<Role_PingR>;

/// <summary>
/// Has no fields; its arrival is the whole answer.
/// </summary>
public sealed class Role_PingR : RespBase;

public sealed class Role_RefreshUser : ReqBase<Role_RefreshUserR>;

public sealed class Role_RefreshUserR : RespBase
{
    public GDRole? role;
}
