namespace Fair.Game.Lobby;

public static class Counters
{
    /// <summary>Shows what the purse holds of a currency: to the last coin where there is room for it, otherwise short.</summary>
    public static AssetItemView Counting(this AssetItemView inPill, eAssetType inAsset)
    {
        inPill.Add(new PurseCount(inPill, ContentsPartSystem.Instance.Assets.Live(inAsset)));
        return inPill;
    }

    /// <summary>What comes in is counted up while it flies there; what is spent is gone at once.</summary>
    private sealed class PurseCount(AssetItemView inPill, Reactive<int> inPurse) : Node
    {
        private const double FLIGHT = 0.45, ROLL = 0.45;

        private int from, shown, goal;
        private double start;

        protected override void OnShow() => Show(from = goal = inPurse.Value);

        protected override void OnUpdate()
        {
            if (goal != inPurse.Value) (from, goal, start) = (shown, inPurse.Value, Clock.RealTime + FLIGHT);
            if (shown == goal) return;
            double part = goal < from ? 1 : Math.Clamp((Clock.RealTime - start) / ROLL, 0, 1);
            Show(from + (int)((goal - from) * part));
        }

        private void Show(int inNumber)
        {
            shown = inNumber;
            string whole = StringUtil.ParsingNumberToComma3(inNumber);
            inPill.Text = inPill.HasRoomFor(whole) ? whole : StringUtil.ParsingNumberToString(inNumber);
        }
    }
}
