using Fair.Protocol;
using Fair.Rules;
using Fair.Tables;

namespace Fair.Server;

/// <summary>Hands goods to a player, and takes them, by the same sums as the game does. Amounts stop at the most a number holds.</summary>
public static class Goods
{
    /// <param name="inType">1 asset, 2 unit, 4 artifact, as mails and replies number them.</param>
    public static void Give(Turn inTurn, int inType, int inId, long inAmount)
    {
        if (inAmount <= 0) return;
        int amount = Most(inAmount);
        if (inType == (int)eGoodsType.ASSET) GiveAsset(inTurn.Role, (eAssetType)inId, amount);
        else if (inType == (int)eGoodsType.UNIT) GiveUnit(inTurn, inId, amount);
        else if (inType == (int)eGoodsType.ARTIFACT) GiveArtifact(inTurn, inId, amount);
    }

    public static void GiveAsset(GDRole inRole, eAssetType inAsset, int inAmount)
    {
        if (inAsset == eAssetType.USER_EXP) inRole.account.userExp += inAmount;
        else if (inAsset == eAssetType.PASS_EXP) inRole.battlePass.passExp = Add(inRole.battlePass.passExp, inAmount);
        else if (inAsset == eAssetType.TAVORA_POINT) FairEvents.AddWheelPoints(inRole, inAmount);
        else if (inAmount > 0) Purse(inRole, inAsset) = Add(Purse(inRole, inAsset), inAmount);
    }

    /// <summary>Takes the price, or refuses with a code of the caller's choice.</summary>
    public static void Pay(GDRole inRole, eAssetType inAsset, int inPrice, GameServerError inElse)
    {
        ref int purse = ref Purse(inRole, inAsset);
        if (inPrice < 0 || purse < inPrice) throw new Refusal(inElse);
        purse -= inPrice;
    }

    public static void GiveUnit(Turn inTurn, int inUnit, int inCopies, bool isNew = true)
    {
        if (!inTurn.Sheets.UnitInfo.UnitDic.TryGetValue(inUnit, out var info)) return;
        var units = inTurn.Role.unit.userUnitList;
        var unit = units.Find(one => one.unitId == inUnit);
        if (unit == null)
        {
            units.Add(unit = new GDUnitData { unitId = inUnit, level = 1, isNew = isNew });
            BringCompanions(inTurn.Role, unit);
            inCopies--;
        }
        if (info.Grade < UnitGrowth.MYTH_GRADE) unit.count = Add(unit.count, inCopies);
        else GiveAsset(inTurn.Role, eAssetType.MYTH_STONE, Most((long)inCopies * inTurn.Sheets.Pickup.ExchangeMyth));
    }

    /// <summary>Has the companions of a unit come, and rise to its level.</summary>
    public static void BringCompanions(GDRole inRole, GDUnitData inUnit)
    {
        foreach (int id in UnitGrowth.CompanionsOf(inUnit.unitId))
        {
            var companion = inRole.unit.userUnitList.Find(one => one.unitId == id);
            if (companion == null) inRole.unit.userUnitList.Add(companion = new GDUnitData { unitId = id });
            companion.level = inUnit.level;
        }
    }

    /// <summary>The first copy is the artifact itself, the next ones are for its levels, and what no level needs becomes keys.</summary>
    /// <returns>The keys.</returns>
    public static int GiveArtifact(Turn inTurn, int inArtifact, int inCopies)
    {
        var artifact = inTurn.Role.artifact.userArtifactList.Find(one => one.id == inArtifact);
        if (artifact == null || ArtifactSheets.Of(inTurn, inArtifact) is not var (info, levels)) return 0;
        StaminaTank.Fill(inTurn);
        var (kept, keys) = ArtifactCopies.Share(artifact.level, artifact.count, info.MaxLevel, levels.LevelUpCount, inCopies);
        if (artifact.level == 0)
        {
            (artifact.level, artifact.isNew) = (1, true);
            artifact.count--;
        }
        artifact.count += kept;
        GiveAsset(inTurn.Role, eAssetType.ARTIFACT_TOKEN, keys);
        return keys;
    }

    private static ref int Purse(GDRole inRole, eAssetType inAsset)
    {
        var asset = inRole.asset;
        switch (inAsset)
        {
            case eAssetType.STAMINA: return ref asset.stamina;
            case eAssetType.CASH: return ref asset.cash;
            case eAssetType.GOLD: return ref asset.gold;
            case eAssetType.MYTH_STONE: return ref asset.mythUpItem;
            case eAssetType.PICKUP_TOKEN: return ref asset.pickupToken;
            case eAssetType.ARTIFACT_TOKEN: return ref asset.artifactToken;
            default: return ref (new int[1])[0]; // Of anything else a player has nothing, and keeps nothing
        }
    }

    private static int Add(int inHave, int inMore) => Most((long)inHave + inMore);

    private static int Most(long inAmount) => (int)Math.Min(inAmount, int.MaxValue);
}
