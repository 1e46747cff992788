/*
 * Extends DeviceHandler with the request for a review and with listeners for the return to the
 * game and for the back key. Listeners live in a State taken from the current stage, so they
 * belong to that stage. Return listeners form a list guarded by a lock; the back key has a single
 * slot. The two response methods pass on an answer only if its error code is 0.
 */
namespace Fair.Game.Bridge;

/// <summary>The review, and the way back into the game.</summary>
public static class FurtherDevice
{
    private static readonly Lock actionsLock = new();

    private static State Own => Stage.Current.Get<State>();

    extension(DeviceHandler)
    {
        public static Action<BaseResult>? OnBackBtnTapListener { get => Own.OnBackBtnTapListener; private set => Own.OnBackBtnTapListener = value; }

        public static void ShowAppComment(ShowAppCommentOption opt)
        {
            // Empty values are left out altogether, so the platform receives only the keys that
            // were set.
            var extra = new OrderedDictionary<string, object>();
            if (!string.IsNullOrEmpty(opt.appleId)) extra["appleId"] = opt.appleId;
            if (!string.IsNullOrEmpty(opt.state)) extra["state"] = opt.state;
            SDK.Send("show-inapp-comment", extra);
        }

        public static void OnShow(Action<OnShowResult> action)
        {
            ArgumentNullException.ThrowIfNull(action);
            lock (actionsLock) Own.actions.Add(action);
        }

        public static void OffShow(Action<OnShowResult> action)
        {
            ArgumentNullException.ThrowIfNull(action);
            // Takes out one entry per call, so an action added twice needs two calls; an unknown
            // one changes nothing.
            lock (actionsLock) Own.actions.Remove(action);
        }

        /// <summary>The player came back to the game. No action leads here yet.</summary>
        public static void OnShowResponse(Meta inMeta)
        {
            if (inMeta.errCode != 0) return;
            Action<OnShowResult>[] listeners;
            // Copied under the lock and called outside it, so a listener may add or remove
            // listeners while it runs. One removed during the round is still called in that round.
            lock (actionsLock) listeners = [.. Own.actions];
            foreach (var listener in listeners) listener(new OnShowResult());
        }

        // Replaces the former listener; null clears it.
        public static void OnBackBtnTap(Action<BaseResult> action) => DeviceHandler.OnBackBtnTapListener = action;

        /// <summary>The key for the way back. No action leads here either.</summary>
        public static void OnBackBtnTapResponse(Meta inMeta)
        {
            if (inMeta.errCode == 0) DeviceHandler.OnBackBtnTapListener?.Invoke(new BaseResult("OnBackBtnTap:ok"));
        }
    }

    private sealed class State
    {
        public List<Action<OnShowResult>> actions = [];
        public Action<BaseResult>? OnBackBtnTapListener;
    }
}
