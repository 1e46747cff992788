namespace Fair.Game.Events;

/// <summary>The chest for a place of the race, open or shut.</summary>
internal sealed class RankBox : Node
{
    private readonly Figure figure = new("race-chest-1");

    public RankBox() => Add(figure);

    public int Place
    {
        set => figure.Picture = $"race-chest-{Math.Clamp(value, 1, 3)}";
    }

    public bool IsOpen
    {
        set
        {
            figure.ShowPart("lid-open", value);
            figure.ShowPart("lid-closed", !value);
        }
    }
}
