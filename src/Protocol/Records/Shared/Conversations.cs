/*
 * Describes chats and their messages; both name the other side by oppId and refer to people as
 * UIMUser.
 */
namespace Fair.Protocol;

public sealed class UIMConversation : DataBase
{
    public UIMConversationType convType;
    public long oppId;
    public UIMUser oppInfo = new();
    public long time;
}

public sealed class UIMMsg : DataBase
{
    public long id;
    public UIMUser from = new();
    public long oppId;
    public long time;
    /// <summary>
    /// Read it together with oppId, since the conversation type tells what sort of other side the
    /// id belongs to.
    /// </summary>
    public UIMConversationType convType;
    public UIMContentType contType;
    public string content = "";
    public string extra = "";
}

public sealed class UIMUser : DataBase
{
    public long id;
    public string name = "";
    public string avatar = "";
    public string extra = "";
}
