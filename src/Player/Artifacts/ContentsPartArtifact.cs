/*
 * Keeps the player's artifacts, decides what granted copies do, and computes the red dot of each
 * artifact. ConvertFromServer replaces the whole state and SetArtifact a single row; the other
 * methods look rows up by id and combine them with the sheets from SheetsOf. Whatever changes a
 * level, a count or a new mark ends with CheckRedDot, as the dots are stored values that do not
 * follow the data by themselves. Artifacts looked at are gathered in a list until
 * UpdateRedDotToServer sends them.
 */
namespace Fair.Game.Player;

public sealed class ContentsPartArtifact(ContentsPartSystem inHub) : ContentsPartBase(inHub), IContentsPartArtifact, IContentsPartArtifact.IData
{
    private readonly ReactiveMap<int> redDots = new();
    /// <summary>
    /// Ids whose new mark was taken off here but not yet reported. ConvertFromServer needs them, as
    /// server data that arrives in between would bring the mark back.
    /// </summary>
    private readonly List<int> seen = [];
    private DbArtifact artifacts = new();

    public IContentsPartArtifact.IData Data => this;

    public IUserArtifactData UserArtifactData => artifacts;

    public override bool isContentsOpen => artifacts.isContentsOpen;

    public override bool UpdateContentsOpen() => artifacts.isContentsOpen = true;

    public override void Reset() => redDots.Clear();

    public void ConvertFromServer(DbArtifact inArtifacts)
    {
        artifacts = inArtifacts;
        foreach (var artifact in artifacts.userArtifactList) artifact.IsNew &= !seen.Contains(artifact.Id); // the server hears of it later
        // Comes after the marks are corrected, since a dot is computed from them. It goes through
        // the sheet and not the player's list, so artifacts without a row get a dot of 0.
        foreach (var row in TableLoader.Table.ArtifactInfo.GetUsableArtifacts()) CheckRedDot(row.Id);
    }

    public List<Reactive<int>> GetRedDots() => redDots.All;

    public IReadOnlyCollection<Reactive<int>> RedDotValues => redDots.Values;

    public long GetNextFreeAdTime() => artifacts.adCompleteTicks;

    public void SetAdComplete(long inNextTicks) => artifacts.adCompleteTicks = inNextTicks;

    public IArtifactData? GetUserArtifact(int inArtifactId) => GetUserArtifactData(inArtifactId);

    public ArtifactData? GetUserArtifactData(int inArtifactId) => artifacts.userArtifactList.Find(artifact => artifact.Id == inArtifactId);

    public bool HasAnyArtifact() => artifacts.userArtifactList.Exists(static artifact => artifact.Level > 0);

    /// <summary>
    /// LevelUpCount is indexed by the present level, so skipping that many entries leaves the
    /// copies for the levels still ahead. If 4 and 6 remain, an artifact with 9 copies still needs
    /// some, and one with 10 does not. An artifact without sheets counts as needing none.
    /// </summary>
    public bool NeedsCopies => artifacts.userArtifactList.Exists(static artifact => SheetsOf(artifact.Id) is var (info, levels)
        && artifact.Level < info.MaxLevel && artifact.Count < levels.LevelUpCount.Skip(artifact.Level).Sum());

    public bool AddArtifactCount(int inArtifactId, int inCount)
    {
        if (GetUserArtifactData(inArtifactId) is not { } artifact || SheetsOf(inArtifactId) is not var (info, levels)) return false;
        // Splits the grant into copies that remaining levels can use and tokens for the others,
        // judged by the level and count before the grant.
        var (kept, tokens) = ArtifactCopies.Share(artifact.Level, artifact.Count, info.MaxLevel, levels.LevelUpCount, inCount);
        artifact.Count += kept;
        // A first grant unlocks the artifact. With 3 copies kept and none before, it ends at level
        // 1 with a count of 2.
        if (artifact.Level == 0 && inCount > 0)
        {
            (artifact.IsNew, artifact.Level) = (true, 1);
            artifact.Count--; // the first copy is the artifact itself
        }
        CheckRedDot(inArtifactId);
        ShowStamina();
        if (tokens > 0) Hub.Assets.AddArtifactToken(tokens, isUpdate: true);
        return true;
    }

    /// <summary>
    /// Asks the server for one level and returns whether it agreed. Level and copies are not
    /// touched here; they change when the server's row is taken over by SetArtifact. Each refusal
    /// returns false, and the player is told of missing copies, missing gold or the server's error.
    /// </summary>
    public async Task<bool> LevelUpArtifact(int inArtifactId)
    {
        if (GetUserArtifactData(inArtifactId) is not { Level: > 0 } artifact || SheetsOf(inArtifactId) is not var (info, levels)) return false;
        // Must precede the checks of copies and gold, because both lists are indexed by the
        // present level.
        if (artifact.Level >= info.MaxLevel) return false;
        if (artifact.Count < levels.LevelUpCount[artifact.Level])
        {
            Hub.Screen?.Say(Texts.NotEnoughYet);
            return false;
        }
        // The price leaves the counter before the request goes out. Being a using variable, the
        // payment is settled on every way out, also when the request throws. Null means that the
        // gold does not suffice.
        using var payment = Hub.Assets.Pay(eAssetType.GOLD, levels.LevelUpCost[artifact.Level]);
        if (payment == null)
        {
            Hub.Screen?.Say(Texts.NotEnoughGold);
            return false;
        }
        var reply = await ArtifactService.LevelUpArtifactReq(new Artifact_LevelUpArtifactReq { targetArtifactId = inArtifactId });
        if (reply.code != 0) Hub.Screen?.Say(reply.error);
        return reply.code == 0;
    }

    public void CheckUpdatedArtifact(int inArtifactId)
    {
        if (GetUserArtifactData(inArtifactId) is not { } artifact) return;
        // Once the mark is off, further calls add nothing, so an id is reported only once.
        if (artifact.IsNew && !seen.Contains(inArtifactId)) seen.Add(inArtifactId);
        artifact.IsNew = false;
        CheckRedDot(inArtifactId);
    }

    public void UpdateRedDotToServer()
    {
        if (seen.Count == 0) return;
        // The request gets a copy of the ids, so clearing the list afterwards does not empty it.
        ArtifactService.UpdateArtifact(new Artifact_UpdateArtifact { targetIds = [.. seen] }).Forget("the artifacts seen");
        seen.Clear();
    }

    public void SetArtifact(ArtifactData inServerData)
    {
        // Keeps one row for each id: a known artifact is replaced where it stands, an unknown one
        // is added at the end.
        int place = artifacts.userArtifactList.FindIndex(artifact => artifact.Id == inServerData.Id);
        if (place < 0) artifacts.userArtifactList.Add(inServerData);
        else artifacts.userArtifactList[place] = inServerData;
        ShowStamina();
        CheckRedDot(inServerData.Id);
    }

    public void CheckRedDot(int inArtifactId)
    {
        var artifact = GetUserArtifactData(inArtifactId);
        int value = artifact?.IsNew == true ? 1 : 0;
        if (artifact != null && SheetsOf(inArtifactId) is var (info, levels))
        {
            // At the highest level the dot is 0 even if the artifact is new. Below it, a new
            // artifact with enough copies shows 1 + 2 = 3, and one at level 0 never gets the 2.
            if (artifact.Level >= info.MaxLevel) value = 0;
            else if (artifact.Level > 0 && artifact.Count >= levels.LevelUpCount[artifact.Level]) value += 2;
        }
        redDots[inArtifactId] = value;
    }

    /// <summary>
    /// Null if the artifact is not usable or its grade has no level sheet. Costs and copies depend
    /// on the grade, so artifacts of one grade share them.
    /// </summary>
    private static (ArtifactInfo Info, ArtifactLevelUpInfo Levels)? SheetsOf(int inArtifactId)
    {
        var tables = TableLoader.Table;
        return tables.ArtifactInfo.TryGetUsableData(inArtifactId, out var info) && tables.ArtifactLevelUpInfo.TryGetData(info.Grade, out var levels)
            ? (info, levels)
            : null;
    }

    /// <summary>An artifact raises the stamina that the player can hold.</summary>
    private void ShowStamina() => Hub.Assets.UpdateStamina(Hub.Assets.Data.AssetData.Stamina, isUpdate: true);
}
