/*
 * Carries one number, the count of completed ads.
 */
namespace Fair.Protocol;

public sealed class GDUserAd : DataBase
{
    public int adCompletedCount;
}
