namespace Fair.Game.Popups;

/// <summary>An offer that has just come up.</summary>
/// <param name="PackageId">Its package in the sheet of offers.</param>
public sealed record ShowOffer(int PackageId) : PopupWish;

/// <summary>A card that is worth it from now on: for the first day, for the first artifact.</summary>
public sealed record ShowFirstOffer(eSubscribeType Card) : PopupWish;

/// <summary>A race has begun. Once it is told, it shows how a past one ended.</summary>
public sealed record RaceInvitation : PopupWish;

/// <summary>A wheel has come, or something of it waits.</summary>
public sealed record WheelInvitation : PopupWish;
