namespace Fair.Game.Battle.Control;

public sealed partial class UpgradeControl
{
    /// <summary>As many cards lie on the table at most.</summary>
    private const int UPGRADE_SELECT_COUNT = 3;

    private const int EPIC = 3, LEGENDARY = 4;

    /// <summary>Families of cards, and whom they are for.</summary>
    private const int STAT_CARD = 1, SLOT_CARD = 4, FOR_MYTHS = 20, FOR_ONE_MYTH = 21;

    /// <summary>What so many upgrade reels bring. Ends when the player has seen and taken it.</summary>
    public async Task SpinConfirm(int inMatchCount)
    {
        if (inMatchCount is < 3 or > 6) return;
        Battle.BattleLog.AddTotalUpgradeCount(1);
        if (inMatchCount <= 4)
        {
            await GrantCard(inMatchCount - 2);
            return;
        }
        if (inMatchCount == 5) Battle.BattleLog.AddEpicUpgradeCount(1);
        else Battle.BattleLog.AddLegendaryUpgradeCount(1);
        await OpenUpgradePopup(inMatchCount - 2);
    }

    /// <summary>When a card fails, the player reads so, and the others lie there again.</summary>
    public async Task OpenUpgradePopup(int inGrade)
    {
        var offer = Offer(inGrade);
        while (offer.Count > 0 && await Battle.Popups.PickUpgrade(offer, inGrade) is { } taken && !Log.Guard(() => AddUpgrade(taken), $"OnTouchUpgrade error: card {taken.TableData.Id}"))
        {
            Battle.Scene.Say(Texts.OnlineRefused);
            offer.Remove(taken);
        }
    }

    private async Task GrantCard(int inGrade)
    {
        Battle.Scene.PlaySFX(inGrade == 1 ? "ingame_ui_upgrade_popup_normal" : "ingame_ui_upgrade_popup_rare");
        var card = Lottery.Draw(Pickable(inGrade), row => row.SelectWeight, Battle.Well512.Below);
        if (Battle.Player.Lesson.Item > 0) card = Battle.LocalSheet.Upgrade.InfoDic[eUpgradeType.COMBINATION_ITEM_RARE];
        if (card == null) return;
        if (card.UpgradeType != STAT_CARD) await Battle.Popups.ShowUpgrade(card); // stat cards show themselves
        AddUpgrade(Make(card));
    }

    private List<SelectUpgradeData> Offer(int inGrade)
    {
        if (Battle.Player.Lesson.Cards is { Count: > 0 } cards) return [.. cards.Select(id => Make(Battle.Table.BattleUpgradeInfo.GetData(id)!))];
        // Of cards that exclude each other only the first can lie there
        var candidates = Pickable(inGrade).DistinctBy(row => row.ExposureGroupId > 0 ? row.ExposureGroupId : -row.Id).ToList();
        var offer = new List<SelectUpgradeData>();
        while (offer.Count < UPGRADE_SELECT_COUNT && Lottery.Draw(candidates, row => row.SelectWeight, Battle.Chance.Below) is { } card)
        {
            candidates.Remove(card);
            offer.Add(Make(card));
        }
        return offer;
    }

    /// <summary>The cards of a grade that may be drawn now.</summary>
    private List<BattleUpgradeInfo> Pickable(int inGrade) => [.. (Battle.LocalSheet.Upgrade.GradePerDic.GetValueOrDefault(inGrade) ?? []).Where(isPickable)];

    private bool isPickable(BattleUpgradeInfo inCard)
    {
        int wave = Battle.Wave.CurrentWave;
        if (wave < inCard.OpenWave || wave > inCard.CloseWave || inCard.IgnoreWave.Contains(wave)) return false;
        if (!inCard.PrecendingUpgradeIds.All(type => TakenLevel(type) > 0) || inCard.IgnoreUpgradeIds.Any(type => TakenLevel(type) > 0)) return false;
        if (inCard.TargetType is FOR_MYTHS or FOR_ONE_MYTH && Battle.Unit.GetMythUnitCount == 0) return false;
        if (inCard.UpgradeType == SLOT_CARD && SlotCardLevels >= Battle.Settings.SlotUpgradeLimitCount) return false;
        return inCard.ApplyCount <= 0 || TakenLevel(inCard.FunctionType) < inCard.ApplyCount;
    }

    private int SlotCardLevels => Battle.LocalSheet.Upgrade.InfoDic.Values.Where(row => row.UpgradeType == SLOT_CARD).Sum(row => TakenLevel(row.FunctionType));

    /// <summary>Cards that wait for the next ready phase count as taken: nobody gets one too many.</summary>
    private int TakenLevel(eUpgradeType inType) => GetActiveUpgradeValue(inType) + reserveUpgradeList.Count(card => card.TableData.FunctionType == inType);

    private SelectUpgradeData Make(BattleUpgradeInfo inCard)
    {
        var card = new SelectUpgradeData(inCard, TakenLevel(inCard.FunctionType) + 1);
        if (inCard.TargetType != FOR_ONE_MYTH) return card;
        int[] myths = [.. Battle.Unit.SpawnedPlayerUnits.Where(unit => unit.UnitGrade >= UnitBase.MYTH_GRADE).Select(unit => unit.spawnId)];
        if (myths.Length > 0) card.DataDic[CardNotes.TARGET_SPAWN_ID] = myths[Battle.Chance.Below(myths.Length)];
        else Log.Error($"[{inCard.FunctionType}] 신화유닛 증강체인데 신화유닛이 존재하지 않습니다.");
        return card;
    }
}
