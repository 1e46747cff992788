namespace Fair.Game.Player;

/// <summary>What the sheets add to the player's state.</summary>
public static class SheetsOfPlayer
{
    extension(IAccountData inAccount)
    {
        /// <summary>The level that the experience has reached.</summary>
        public int UserLevel => GameControl.LocalSheet.Account.GetAccountLevel(inAccount.UserExp).Level;
    }

    extension(IArtifactData inArtifact)
    {
        public ArtifactInfo? SheetData => TableLoader.Table.ArtifactInfo.GetData(inArtifact.Id);
    }
}
