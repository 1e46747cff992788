namespace Fair.Game.Lobby;

/// <summary>How likely the chest holds an artifact of each grade.</summary>
public sealed record ShowArtifactOdds : PopupWish;

[Popup(ePopupType.LOBBY_ARTIFACT_PROBABILITY)]
public sealed class ArtifactProbabilityPopUp : PopupBase<ShowArtifactOdds>
{
    public ArtifactProbabilityPopUp()
    {
        PopupFrame frame;
        Content = frame = new PopupFrame(Texts.LobbyOddsTitle, eMood.Neutral)
        {
            Odds(GameControl.LocalSheet.Pickup.GetProb("artifact_base")).Select(static odds => new ProbabilitySlot(odds.Grade, odds.Percent)),
            new FairButton(eButtonKind.Sky, Texts.CommonDetails, style: Lettering.Name) { OnClick = OpenDetailPopUp }.Sized(420, 128),
        };
        frame.OnClose = Close;
    }

    /// <param name="inWeights">Of the grades from the first; all of them count, also those that have no line.</param>
    public static IEnumerable<(eGradeType Grade, float Percent)> Odds(IReadOnlyList<int> inWeights)
    {
        float sum = inWeights.Sum();
        for (var grade = eGradeType.NORMAL; grade <= eGradeType.LEGENDARY; grade++)
            yield return (grade, sum > 0 ? inWeights.ElementAtOrDefault((int)grade - 1) / sum * 100 : 0);
    }

    private void OpenDetailPopUp() => Scene.ShowOver(new ShowEachChance(IsOfArtifacts: true)).Forget("the odds of each artifact");
}
