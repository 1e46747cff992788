namespace Fair.Game.Shell;

/// <summary>What a popup is opened with. The record stands beside its popup: <c>await Scene.Show(new DialogContext("Leave?"));</c></summary>
public abstract record PopupWish;

/// <summary>One that the player answers.</summary>
public abstract record PopupWish<TAnswer> : PopupWish;
