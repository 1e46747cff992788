/*
 * Sends paid requests twice under one order and checks that goods and prices change hands once and
 * that both answers read alike, even when the server is killed in between. The requests stand in
 * one static list, which feeds the theory as text and is also compared with the command table, so
 * a new paid command without a wish here fails a test. The last test shows the other side: a
 * refusal does not use up its order.
 */
using System.Reflection;
using Fair.Protocol;
using Fair.Tables;

namespace Fair.Server.Tests;

/// <summary>A game that did not hear the answer asks again under the same order: everything is paid and handed over once.</summary>
public sealed class OrderTests : Visitor
{
    private static readonly ReqBase[] wishes =
    [
        new Shop_BuyProduct { shopStringId = "shop_gold_2", usingCostType = (int)eShopCostType.DIAMOND },
        new Shop_BuyProduct { shopStringId = "shop_diamond_1", usingCostType = (int)eShopCostType.IAP },
        new Shop_RefreshDailyShop(),
        new PickUp_PickUpAssets { pickUpCount = 10 },
        new Unit_AddUnit { targetUnitId = 105202 },
        new Unit_LevelUpUnit { targetUnitId = 101005 },
        new Artifact_AddArtifact(),
        new Artifact_LevelUpArtifactReq { targetArtifactId = 1 },
    ];

    /// <summary>
    /// The type name follows the JSON so that two requests with equal fields still differ; the test
    /// finds its request again by this text.
    /// </summary>
    public static TheoryData<string> Wishes => [.. wishes.Select(wish => QevUtils.O2J(wish) + wish.GetType().Name)];

    [Theory]
    [MemberData(nameof(Wishes))]
    public async Task WhatIsAskedForAgainIsDoneOnceAndAnsweredAlike(string wish)
    {
        var request = wishes.First(one => wish == QevUtils.O2J(one) + one.GetType().Name);
        await Play(20);
        foreach (var asset in (eAssetType[])[eAssetType.GOLD, eAssetType.CASH, eAssetType.MYTH_STONE, eAssetType.ARTIFACT_TOKEN, eAssetType.PICKUP_TOKEN]) await GetAsset(asset, 100_000);
        await Get(eGoodsType.UNIT, 101005, 50);
        // Forty draws pile up copies, and a level-up is then aimed at the artifact with the most
        // of them, since which one that is depends on the draws.
        for (int i = 0; i < 40; i++) await Ask(new Artifact_AddArtifact());
        (request as Artifact_LevelUpArtifactReq)?.targetArtifactId = Role.artifact.userArtifactList.MaxBy(artifact => artifact.count)!.id;

        string before = Belongings();
        request.order = "the first";
        string first = await Send(request);
        string after = Belongings();
        Assert.NotEqual(before, after);
        // A killed server comes back with only what it had stored, so the repeated answer cannot
        // come from memory.
        await Server.Kill();
        await Server.StartAgain();
        await Client.Connect();
        Assert.Equal(first, await Send(request));
        Assert.Equal(after, Belongings());
        request.order = "the second";
        if (request is Unit_AddUnit) return; // Nobody buys a unit twice
        await Send(request);
        Assert.NotEqual(after, Belongings());
    }

    /// <summary>The wheel needs its event, and the end of a run its start: they are tried with those.</summary>
    [Fact]
    public void WhatIsPaidForIsTried() => Assert.Equal(
        CommandTable.All.Where(command => command.IsPaid).Select(command => command.Request).Except([typeof(RotateEvent_SpinWheel), typeof(Battle_SetBattleResult)]).OrderBy(type => type.Name),
        wishes.Select(wish => wish.GetType()).Distinct().OrderBy(type => type.Name));

    [Fact]
    public async Task ARefusedOrderMayBeAskedForAgain()
    {
        var wish = new PickUp_PickUpAssets { pickUpCount = 10, order = "too early" };
        // The same object goes out again below, order included; if the refusal were kept under
        // that order, the tokens would come too late.
        await Refused(GameServerError.PICKUP_NOT_ENOUGH_TOKEN, wish);
        await GetAsset(eAssetType.PICKUP_TOKEN, 1000);
        Assert.NotEmpty((await Ask(wish)).resultsList!);
    }

    /// <summary>The answer without its role.</summary>
    private async Task<string> Send(ReqBase inRequest)
    {
        await Client.Send(inRequest);
        var (reply, body) = await Client.AnswerTo<RespSync>(Client.Sent);
        Assert.Equal(0, reply.code);
        Role = body.role!;
        // The body is read a second time as the reply type of the command. That type must have a
        // public field role, which is emptied so that the comparison covers only the rest.
        object answer = QevUtils.D2O(reply.body, null, CommandTable.Of(inRequest).Reply!)!;
        answer.GetType().GetField("role", BindingFlags.Public | BindingFlags.Instance)!.SetValue(answer, null);
        return QevUtils.O2J(answer);
    }
}
