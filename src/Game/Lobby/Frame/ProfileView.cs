/*
 * Shows the player's portrait, nickname, level and progress to the next level. Each part follows
 * the account by itself, so nobody has to refresh the tag.
 */
namespace Fair.Game.Lobby;

/// <summary>The player's name tag: face, name, level and the way to the next one.</summary>
public sealed class ProfileView : TouchArea
{
    public ProfileView() : base("Profile")
    {
        (Width, Height) = (270, 110);
        // The order matters where parts overlap: the face lies over the dark plate, and the level
        // badge over the lower edge of the face.
        Add(
            new Panel(static size => new BoxPaint(size, 26, Colors.Night.At(0.72f))).At(48, 14, 222, 76),
            new Label("", Lettering.Counter, fit: eTextFit.Whole) { IsPlain = true }.Follow(static () => Account.UserNickname, static (label, name) => label.Text = name).At(110, 22, 150, 36),
            new Gauge(Shade.Mint, 20).Follow(static () => Progress, static (gauge, part) => gauge.Reset(part)).At(112, 58, 142, 20),
            (Face = new PortraitFrame("102001", 104, Colors.Of(0x6FC7E8)) { IsTouchable = false }).At(0, 0),
            new Panel(static size => new BoxPaint(size, 22, Shade.Mint, Colors.Ink, 5))
            {
                new Label(Lettering.Small).Follow(static () => Account.UserLevel, static (label, level) => label.Text = $"{level}"),
            }.At(70, 74, 46, 46));
    }

    /// <summary>Where experience flies to.</summary>
    public Widget Face { get; }

    private static IAccountData Account => ContentsPartSystem.Instance.Account.Data.AccountData;

    /// <summary>
    /// Splits the total experience into a level and what was earned within it, then divides by what
    /// that level needs: 50 of 200 gives 0.25. A level without a row or without a next step shows a
    /// full gauge.
    /// </summary>
    private static float Progress
    {
        get
        {
            var (level, exp) = GameControl.LocalSheet.Account.GetAccountLevel(Account.UserExp);
            return GameControl.LocalSheet.Account.AccountPerLevelDic.TryGetValue(level, out var row) && row.NextExp > 0
                ? Math.Min(1, exp / (float)row.NextExp) : 1;
        }
    }
}
