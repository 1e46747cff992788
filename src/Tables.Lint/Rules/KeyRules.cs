/*
 * Checks that keys do not repeat, that numbered rows fit their count, that enumeration cells hold
 * named members, and that rows looked up by a fixed key are there. CheckEnumerations runs first
 * and finds its columns by reflection, so a new sheet or enumeration column is covered without a
 * change here. The other checks name their sheets one by one, and a new sheet must be added by
 * hand.
 */
namespace Fair.Tables.Lint;

/// <summary>Keys, enumerations, and rows that the code asks for by name.</summary>
internal static class KeyRules
{
    public static void Check(Lint lint)
    {
        var t = lint.Tables;
        CheckEnumerations(lint);

        // Quests and their chests are checked as one list, so a quest and a chest may not share a
        // StringId either. The type arguments are spelled out because the rows are of two types.
        lint.ExpectUnique<ITableData, string>([.. t.DailyQuestInfo.Values, .. t.DailyQuestRewardInfo.Values], row => row.StringId);
        // Rows that are not in use may repeat an EffectId.
        lint.ExpectUnique(t.BattleEffectInfo.Values.Where(row => row.isUse), row => row.EffectId);
        lint.ExpectUnique(t.ArtifactLevelUpInfo.Values, row => row.Grade);
        lint.ExpectUnique(t.LuckyRankingSlotPoint.Values, row => row.Grade);
        lint.ExpectUnique(t.OutGameOpenWave.Values, row => row.OutGameType);
        // The pair is the key: a fighter may have many skills and an index many fighters, but not
        // the same two together.
        lint.ExpectUnique(t.UnitAbilitySet.Values, row => (row.UnitId, row.SkillIndex));
        lint.ExpectUnique(t.MonsterAbilitySet.Values, row => (row.UnitId, row.SkillIndex));

        lint.ExpectCount(t.WaveInfo.Values, row => row.Id);
        lint.ExpectCount(t.HardWaveInfo.Values, row => row.Id);
        lint.ExpectCount(t.AccountLevelSet.Values, row => row.Id);
        lint.ExpectCount(t.BattlePassInfo.Values, row => row.Level);
        lint.ExpectCount(t.LegacyBattlePassInfo.Values, row => row.Level);
        lint.ExpectCount(t.SpinGradeSet.Values, row => row.Id);
        lint.ExpectCount(t.LuckyRankingReward.Values, row => row.Id);
        lint.ExpectCount(t.SpinWheelReward.Values, row => row.Id);
        // Steps are counted for each pair of mode and type on its own, not across the sheet.
        foreach (var steps in t.ChallengeWaveInfo.Values.GroupBy(row => (row.ChallengeMode, row.ChallengeType)))
            lint.ExpectCount(steps, row => row.ChallengeStep);

        lint.Expect("GameConfig", t.GameConfig.GetData("SpinMaxLevel") is not null);
        foreach (int id in (int[])[1001, 1002]) lint.Expect("ShopInfo", t.ShopInfo.GetData(id) is not null, $"a stamina pack {id}");
        foreach (string id in (string[])["shop_newbie_1", "shop_battle_pass", "shop_wave_pass_normal", "shop_wave_pass_hard"])
            lint.Expect("ShopInfo", t.ShopInfo.GetData(id) is not null, $"a row {id}");
        foreach (int id in (int[])[101, 201, 1003, 1004])
            lint.Expect("SubscribeProductInfo", t.SubscribeProductInfo.GetData(id) is not null, $"a subscription {id}");
    }

    /// <summary>A cell may hold any number; here it must be one that has a name.</summary>
    private static void CheckEnumerations(Lint lint)
    {
        // Each public property of the table data must be a generic collection with its row type as
        // first argument. A plain property added there would make the index below throw.
        foreach (var sheet in typeof(NollvikTableData).GetProperties())
        {
            // GetElementType is null for anything but an array here, so both a single enumeration
            // and an array of them are found.
            var columns = sheet.PropertyType.GenericTypeArguments[0].GetProperties()
                .Where(column => (column.PropertyType.GetElementType() ?? column.PropertyType).IsEnum).ToArray();
            if (columns.Length == 0) continue;
            // The row type is known only at run time, hence dynamic to reach Values. A single cell
            // is wrapped in an array below, so that both sorts of column go through one loop.
            foreach (ITableData row in ((dynamic)sheet.GetValue(lint.Tables)!).Values)
                foreach (var column in columns)
                    foreach (object value in column.GetValue(row) as Array ?? new[] { column.GetValue(row)! })
                        lint.Expect(row, Enum.IsDefined(value.GetType(), value),
                            $"a member of {value.GetType().Name} in {column.Name}, not {value}");
        }
    }
}
