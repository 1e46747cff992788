/*
 * Bundles the callbacks of a notice window in an immutable record where each may be null. The
 * nested Builder fills them in one by one; every step goes through With, which stores the changed
 * copy and returns the builder for the next call.
 */
namespace Fair.Game.Bridge.Backend;

public sealed record NoticeWebViewEvent(
    Action? OnLoaded = null, Action? OnOpenWebview = null, Action<string>? OnHttpError = null,
    Action<string>? OnLoadWebResourceError = null,
    Action<bool>? OnRefresh = null, Action? OnCloseWebView = null)
{
    /// <summary>One callback after another, for those who do not know them all at once.</summary>
    public sealed class Builder
    {
        /// <summary>
        /// Replaced by a copy at each step, so an event already handed out by Build does not change
        /// afterwards. Setting the same callback twice keeps the last one.
        /// </summary>
        private NoticeWebViewEvent made = new();

        public Builder OnLoaded(Action call) => With(made with { OnLoaded = call });

        public Builder OnOpenWebview(Action call) => With(made with { OnOpenWebview = call });

        public Builder OnHttpError(Action<string> call) => With(made with { OnHttpError = call });

        public Builder OnLoadWebResourceError(Action<string> call) => With(made with { OnLoadWebResourceError = call });

        public Builder OnRefresh(Action<bool> call) => With(made with { OnRefresh = call });

        public Builder OnCloseWebView(Action call) => With(made with { OnCloseWebView = call });

        public NoticeWebViewEvent Build() => made;

        private Builder With(NoticeWebViewEvent inMade)
        {
            made = inMade;
            return this;
        }
    }
}
