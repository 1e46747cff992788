namespace Fair.Game.Bridge;

/// <summary>The pages that every player may read before agreeing.</summary>
public static class UserAgreementManager
{
    public static void ShowPrivacyPolicy() => PlatformController.OpenProtocol(PrivacyOrUser: true);

    public static void ShowTermsOfService() => PlatformController.OpenProtocol(PrivacyOrUser: false);
}
