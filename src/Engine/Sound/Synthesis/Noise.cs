namespace Fair.Engine;

/// <summary>A fixed row of numbers from -1 to 1, so that a clip sounds the same on every machine and every day.</summary>
internal sealed class Noise
{
    private uint count;

    public double Next()
    {
        uint x = unchecked(count++ * 0x9E3779B1);
        x ^= x >> 15;
        x = unchecked(x * 0x85EBCA77);
        x ^= x >> 13;
        x = unchecked(x * 0xC2B2AE3D);
        x ^= x >> 16;
        return x / 2147483648.0 - 1;
    }
}
