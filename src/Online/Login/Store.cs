using System.Globalization;

namespace Fair.Game.Online;

/// <summary>The player's role as the server last told it. Every message keeps it up to date.</summary>
public sealed class Store
{
    /// <summary>None before the first log-in.</summary>
    public GDRole? role;

    public List<UMailUserMail>? MailList { get; set; }

    public List<UMailUserMail>? NoticeList { get; set; }

    public static Store Instance => Stage.Current.Get<Store>();

    public static GDRole? Role => Instance.role;

    public static string RoleId => Role?.id.ToString(CultureInfo.InvariantCulture) ?? "";

    public static string RoleName => Role?.account?.userNickname ?? "";
}
