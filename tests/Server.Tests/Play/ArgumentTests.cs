/*
 * Asks the server commands that answer over the connection with awkward values, and checks that no
 * request leaves a debt or pays again and again. RequestsOf builds the requests by reflection from
 * the public fields of a command's request type, with values from the hostile table. Gains sends
 * one of them and compares Wealth before and after, using the Role that the base class holds. The
 * theory repeats a request for as long as it gains.
 */
using System.Reflection;
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

/// <summary>Every command with missing, negative, huge, foreign and repeated arguments, from a new player and from a rich one.</summary>
public sealed class ArgumentTests : Visitor
{
    /// <summary>The album pays most often for the same question: for a monster met, and for each of its levels.</summary>
    private const int MOST_PAGES = 6;

    /// <summary>
    /// Extremes mixed with numbers that the game knows as ids, such as unit 105201 and monster
    /// 201001. The length also sets how many combined requests RequestsOf makes.
    /// </summary>
    private static readonly int[] numbers = [0, 1, 2, 10, -1, int.MinValue, int.MaxValue, 101, 10401, 105201, 201001];

    /// <summary>
    /// Values by field type. The lists are shared by the requests that carry them, so a test must
    /// not change them.
    /// </summary>
    private static readonly Dictionary<Type, object?[]> hostile = new()
    {
        [typeof(int)] = [.. numbers],
        [typeof(long)] = [.. numbers.Select(number => (object)(long)number), long.MinValue, long.MaxValue],
        [typeof(bool)] = [true],
        [typeof(string)] =
            [null, "", new string('x', 5000), "shop_gold_1", "shop_daily_1", "shop_stamina_diamond", "shop_trigger_all", "shop_daily_key"],
        [typeof(List<int>)] = [null, new List<int>(), new List<int>(numbers), new List<int>(new int[500])],
        [typeof(List<long>)] = [null, new List<long> { 1, 1, long.MinValue, long.MaxValue }],
        [typeof(List<bool>)] = [null, new List<bool> { true }],
        [typeof(List<string>)] = [null, new List<string> { "", "shop_trigger_all", "shop_trigger_level_3", "shop_trigger_level_3" }],
    };

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public async Task NoArgumentBringsGoodsWithoutEndOrDebts(bool isRich)
    {
        if (isRich) await Ask(new Shop_BuyProduct { shopStringId = "shop_daily_key", usingCostType = 1 });
        foreach (var command in CommandTable.All.Where(command => command is { OneWay: false, Http: false }))
        {
            if (isRich)
            {
                // Renewed before each command, because the commands before it may have spent the
                // stamina or ended the battle.
                await Play(60);
                await GetAsset(eAssetType.STAMINA, 5);
                await Ask(new Battle_StartBattle { battleMode = 1, useStaminaLevel = 1 });
            }
            foreach (var request in RequestsOf(command.Request))
            {
                if (request is Shop_BuyProduct { usingCostType: 1 }) continue; // Paid in the store, as often as somebody likes
                // Counts gains of this one request: six pass, the seventh fails the test.
                int times = 0;
                while (await Gains(request)) Assert.True(++times <= MOST_PAGES, $"{command.Name} pays without end: {QevUtils.O2J(request)}");
            }
        }
    }

    /// <summary>Sends a request, checks the answer, and tells whether it brought anything that cost nothing.</summary>
    private async Task<bool> Gains(ReqBase inRequest)
    {
        var before = Wealth();
        await Client.Send(inRequest);
        var (reply, body) = await Client.AnswerTo<RespSync>(Client.Sent); // Any answer that holds a role
        Assert.True(reply.code == 0 || reply is { code: > 0, error.Length: > 0 }, $"{reply.cmd} answers {reply.code} {reply.error}");
        // Without a role in the answer, Role would be stale and the comparison worthless, so it is
        // fetched.
        if (body.role == null) await Ask(new Role_RefreshUser());
        else Role = body.role;
        var after = Wealth();
        Assert.All(after, amount => Assert.True(amount >= 0, $"A debt after {reply.cmd}"));
        // A gain means that nothing fell and the sum rose. Gold 10 to 20 with cash 5 to 4 is a
        // purchase and does not count.
        return after.Zip(before).All(pair => pair.First >= pair.Second) && after.Sum() > before.Sum();
    }

    /// <summary>
    /// Zip pairs the amounts by position, so the order must stay the same between calls. They are
    /// long because the sum of several int amounts could overflow.
    /// </summary>
    private List<long> Wealth()
    {
        var asset = Role.asset;
        return
        [
            asset.gold, asset.cash, asset.stamina, asset.mythUpItem, asset.pickupToken, asset.artifactToken,
            Role.battlePass.passExp, Role.account.userExp,
            Role.unit.userUnitList.Sum(unit => (long)unit.count + unit.level),
            Role.artifact.userArtifactList.Sum(artifact => (long)artifact.count + artifact.level),
        ];
    }

    /// <summary>One hostile argument among harmless ones, and all hostile at once.</summary>
    private static IEnumerable<ReqBase> RequestsOf(Type inRequest)
    {
        var fields = inRequest.GetFields(BindingFlags.Public | BindingFlags.Instance);
        yield return (ReqBase)Activator.CreateInstance(inRequest)!;
        foreach (var field in fields)
            foreach (object? value in ValuesOf(field)) yield return With((field, value));
        // Round i gives each field its value i, starting over when its list is shorter: with 8
        // strings, round 8 uses the first again. There are 11 rounds but 13 long values, so the
        // last two longs appear just in the single-field requests above.
        for (int i = 0; i < numbers.Length; i++)
            yield return With([.. fields.Select(field => (field, ValuesOf(field)[i % ValuesOf(field).Length]))]);

        ReqBase With(params (FieldInfo Field, object? Value)[] inValues)
        {
            var request = (ReqBase)Activator.CreateInstance(inRequest)!;
            foreach (var (field, value) in inValues) field.SetValue(request, value);
            return request;
        }
    }

    /// <summary>
    /// Enum fields get the same numbers, defined in the enum or not. A type missing from the table
    /// gets null.
    /// </summary>
    private static object?[] ValuesOf(FieldInfo inField) => inField.FieldType.IsEnum
        ? [.. numbers.Select(number => Enum.ToObject(inField.FieldType, number))]
        : hostile.GetValueOrDefault(inField.FieldType, [null]);
}
