using Fair.Game.Host;

namespace Fair.Game.Bridge;

/// <summary>Older ways to ask the platform: each goes on to the handler of its kind.</summary>
public static class FurtherBridge
{
    extension(SDK)
    {
        public static Task<InitResult> Init() => InitHandler.Init();

        public static Task<LoginResult> DialogLogin() => AccountHandler.DialogLogin();

        public static Task PreloadRewardedVideoAd(PreloadRewardedVideoAdOption opt) => AdHandler.PreloadRewardedVideoAd(opt);

        public static void ShowRewardedVideoAd(ShowRewardedVideoAdOption opt) => AdHandler.ShowRewardedVideoAd(opt);

        public static void ShowLoading(ShowLoadingOption opt) => LoadingHandler.ShowLoading(opt);

        public static void HideLoading() => LoadingHandler.HideLoading();

        public static void PostGameLog(PostGameLogOption opt) => TGAHandler.PostGameLog(opt);

        /// <summary>Puts the game itself in the platform's place, unless somebody sits there.</summary>
        public static void InitNativeBridge()
        {
            if (SDK.Host == null)
            {
                SDK.Host = new DesktopHost();
                Log.Info("The platform's callback object was mounted.");
            }
            Log.Info("The bridge to the platform was initialized.");
        }
    }
}
