/*
 * Shows how a challenge ended, then pays the drawn rewards or plays a defeat voice.
 * CheckWaveReward reads CurrentChallengeWave and curChallnegeRewards, which ConfirmChallenge
 * clears, so it has to run before that. TellResult reports the outcome and needs the wave that
 * SetChallengeWave noted for the same id.
 */
using System.Globalization;

namespace Fair.Game.Battle.Control;

public sealed partial class ChallengeControl
{
    private const int COINS = 0, ITEMS = 1, CARDS = 2;

    private int lastAmbushNumber = -1, lastFailureNumber = -1;

    public async Task CheckWaveReward(bool isWin)
    {
        if (CurrentChallengeWave is not { } row) return;
        await Battle.Popups.ShowChallengeResult(isWin, row);
        if (isWin) await Pay();
        else Say(Battle.Scene.DefeatVoices, ref lastFailureNumber);
    }

    private async Task Pay()
    {
        var items = new List<int>();
        // The loop waits for popups, and a change to the list meanwhile would break a direct
        // enumeration, hence the copy. Items are gathered and offered together at the end.
        foreach (var (type, id, value) in curChallnegeRewards.ToArray())
        {
            if (type == COINS && id == 0) Battle.Asset.AddCoin(value);
            if (type == ITEMS) items.AddRange(id == 0 ? Battle.Equipment.AnyNormal(value) : Battle.Equipment.AnyAdvanced(value));
            for (int i = 0; type == CARDS && i < value; i++) await Battle.Upgrade.OpenUpgradePopup(id);
        }
        await Battle.Equipment.OfferEquipment(items);
    }

    /// <summary>Any line but the one said last. Not every language has some.</summary>
    private void Say(IReadOnlyList<string> inVoices, ref int refLast)
    {
        if (inVoices.Count == 0) return;
        int last = refLast;
        // With three voices and 1 said last, the draw is between 0 and 2. A single voice leaves
        // nothing after its first use, so 0 is taken again.
        int[] others = [.. Enumerable.Range(0, inVoices.Count).Where(line => line != last)];
        refLast = others.Length == 0 ? 0 : others[Battle.Well512.Below(others.Length)];
        Battle.Scene.PlaySFX(inVoices[refLast]);
    }

    private void TellResult(ChallengeWaveInfo inRow, bool isClear) => Battle.Scene.SendCustomAppEvent("challenge_result", new Dictionary<string, string>
    {
        ["id"] = inRow.Id.ToString(CultureInfo.InvariantCulture),
        ["open_wave"] = challengeOpenWave[inRow.Id].ToString(CultureInfo.InvariantCulture),
        ["try_wave"] = Battle.Wave.CurrentWave.ToString(CultureInfo.InvariantCulture),
        ["is_clear"] = isClear ? "1" : "0",
    });
}
