using Fair.Game.Popups;
using Fair.Tables;

namespace Fair.Game.Lobby;

/// <summary>An artifact among goods, with the name that the sheets have for it.</summary>
public sealed class ArtifactViewGoods : Column
{
    public int ArtifactId { get; private set; }

    public bool isSoldOut { get; private set; }

    public void Init() => ArtifactId = 0;

    public void Dispose() => ArtifactId = 0;

    /// <param name="inItemIndex">Its place among the goods; it looks the same at each.</param>
    public void SetUI(int inItemIndex, int inArtifactId)
    {
        if (RewardItem.OfArtifact(inArtifactId, 1) is not { } picture) return;
        ArtifactId = inArtifactId;
        picture.OnClick = OnClickArtifactViewGoods;
        Clear();
        Add(picture, new Label(TableLoader.Table.ArtifactInfo.GetData(inArtifactId)!.StringId, Lettering.Caption));
    }

    public void OnClickArtifactViewGoods() => isSoldOut = true;
}
