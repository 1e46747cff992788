namespace Fair.Engine;

/// <summary>Leaves out what lies below so many Hz, sample by sample.</summary>
internal sealed class BassCut(double inHz)
{
    private readonly double follow = Filters.ShareOf(inHz);
    private double low;

    public double Next(double inSample)
    {
        low += follow * (inSample - low);
        return inSample - low;
    }
}
