using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Hands goods to a player by the same sums as the game does. Amounts stop at the most a number holds.</summary>
public static class Goods
{
    /// <summary>Whoever owns an animal of this grade gets stones for each further copy.</summary>
    private const int MythGrade = 5;

    /// <param name="inType">1 asset, 2 unit, 4 artifact, as mails and replies number them.</param>
    public static void Give(Turn inTurn, int inType, int inId, long inAmount)
    {
        if (inAmount <= 0) return;
        var amount = Most(inAmount);
        if (inType == 1) GiveAsset(inTurn.Role, (eAssetType)inId, amount);
        else if (inType == 2) GiveUnit(inTurn, inId, amount);
        else if (inType == 4) GiveArtifact(inTurn, inId, amount);
    }

    public static void GiveAsset(GDRole inRole, eAssetType inAsset, int inAmount)
    {
        var asset = inRole.asset;
        switch (inAsset)
        {
            case eAssetType.USER_EXP: inRole.account.userExp += inAmount; break;
            case eAssetType.STAMINA: asset.stamina = Add(asset.stamina, inAmount); break;
            case eAssetType.PASS_EXP: inRole.battlePass.passExp = Add(inRole.battlePass.passExp, inAmount); break;
            case eAssetType.CASH: asset.cash = Add(asset.cash, inAmount); break;
            case eAssetType.GOLD: asset.gold = Add(asset.gold, inAmount); break;
            case eAssetType.MYTH_STONE: asset.mythUpItem = Add(asset.mythUpItem, inAmount); break;
            case eAssetType.PICKUP_TOKEN: asset.pickupToken = Add(asset.pickupToken, inAmount); break;
            case eAssetType.ARTIFACT_TOKEN: asset.artifactToken = Add(asset.artifactToken, inAmount); break;
        }
    }

    public static void GiveUnit(Turn inTurn, int inUnit, int inCopies)
    {
        if (!inTurn.Sheets.UnitInfo.UnitDic.TryGetValue(inUnit, out var info)) return;
        var units = inTurn.Role.unit.userUnitList;
        var unit = units.Find(one => one.unitId == inUnit);
        if (unit == null)
        {
            units.Add(unit = new GDUnitData { unitId = inUnit, level = 1, isNew = true });
            inCopies--;
        }
        if (info.Grade < MythGrade) unit.count = Add(unit.count, inCopies);
        else GiveAsset(inTurn.Role, eAssetType.MYTH_STONE, Most((long)inCopies * inTurn.Sheets.Pickup.ExchangeMyth));
    }

    /// <summary>The first copy is the artifact itself, the next ones are for its levels, and what no level needs becomes tokens.</summary>
    public static void GiveArtifact(Turn inTurn, int inArtifact, int inCopies)
    {
        var artifact = inTurn.Role.artifact.userArtifactList.Find(one => one.id == inArtifact);
        var info = inTurn.Tables.ArtifactInfo.GetData(inArtifact);
        var needs = inTurn.Tables.ArtifactLevelUpInfo.Values.FirstOrDefault(row => row.Grade == info?.Grade)?.LevelUpCount;
        if (artifact == null || info is not { isUse: true } || needs == null) return;

        var used = needs.Skip(1).Take(artifact.level - 1).Sum();
        var room = artifact.level >= info.MaxLevel ? 0 : needs.Sum() - used - artifact.count;
        var kept = Math.Clamp(room, 0, inCopies);
        if (artifact.level == 0)
        {
            (artifact.level, artifact.isNew) = (1, true);
            artifact.count--;
        }
        artifact.count += kept;
        GiveAsset(inTurn.Role, eAssetType.ARTIFACT_TOKEN, inCopies - kept);
    }

    private static int Add(int inHave, int inMore) => Most((long)inHave + inMore);

    private static int Most(long inAmount) => (int)Math.Min(inAmount, int.MaxValue);
}
