namespace Fair.Rules;

/// <summary>The game's own generator: WELL512a by Panneton, L'Ecuyer and Matsumoto. Not for use from several threads.</summary>
public sealed class Well512
{
    private readonly uint[] state;
    private readonly ForcedDraws forced = new();
    private uint index;

    public Well512(int inSeed) : this(Fill(new Random(inSeed))) { }

    /// <summary>Starts from sixteen given words.</summary>
    public Well512(ReadOnlySpan<uint> inState)
    {
        if (inState.Length != 16) throw new ArgumentException("The state has sixteen words", nameof(inState));
        state = inState.ToArray();
    }

    /// <summary>A draw from <paramref name="minValue"/> up to, but never, <paramref name="maxValue"/>; 0 if there is none.</summary>
    public uint Next(int minValue, int maxValue)
    {
        if (maxValue <= minValue) return 0;
        if (forced.TryTake(minValue, maxValue - 1.0, out double draw)) return (uint)(int)draw;
        uint result = Step(state, index, (index + 15) & 15);
        index = (index + 15) & 15;
        return ToRange(result, minValue, maxValue);
    }

    /// <summary>A place in a list of so many; 0 if it is empty.</summary>
    public int Below(int inCount) => (int)Next(0, inCount);

    /// <summary>A draw that depends on its arguments alone.</summary>
    public static uint GetRandomWithSeed(int minValue, int maxValue, int seed)
    {
        if (maxValue <= minValue) return 0;
        var random = new Random(seed);
        uint[] state = Fill(random);
        return ToRange(Step(state, 0, (uint)random.Next() & 15), minValue, maxValue);
    }

    /// <summary>Makes the next draws come out as given, for tests.</summary>
    public void Force(params double[] inDraws) => forced.Add(inDraws);

    private static uint[] Fill(Random inRandom)
    {
        uint[] words = new uint[16];
        for (int i = 0; i < words.Length; i++) words[i] = (uint)inRandom.Next();
        return words;
    }

    private static uint Step(uint[] state, uint inIndex, uint inNext)
    {
        uint a = state[inIndex];
        uint c = state[(inIndex + 13) & 15];
        uint b = a ^ c ^ (a << 16) ^ (c << 15);
        c = state[(inIndex + 9) & 15];
        c ^= c >> 11;
        a = state[inIndex] = b ^ c;
        uint d = a ^ ((a << 5) & 0xDA442D24);
        a = state[inNext];
        return state[inNext] = a ^ b ^ d ^ (a << 2) ^ (b << 18) ^ (c << 28);
    }

    private static uint ToRange(uint inWord, int minValue, int maxValue)
        => unchecked((uint)minValue + inWord % (uint)(maxValue - minValue));
}
