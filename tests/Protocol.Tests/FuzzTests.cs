/*
 * Feeds damaged, random and deliberately costly messages to the readers of bytes and frames. The
 * two theories build the messages, and both hand them to Read, which runs each reader in turn and
 * checks how it ends. A reader may succeed or throw FormatException; another exception, too much
 * memory or too much time fails the test. The limits grow with the message for memory but not for
 * time.
 */
using System.Diagnostics;

namespace Fair.Protocol.Tests;

/// <summary>Whatever bytes arrive, reading them ends soon, takes little memory and fails in one way only.</summary>
public class FuzzTests
{
    /// <summary>
    /// For each seed: four seeds make 40,000 messages, and each goes through all nine readers.
    /// </summary>
    private const int MESSAGES = 10_000;

    /// <summary>
    /// Noise and Change draw from these to hit bytes the decoder acts on more often than chance
    /// would. 7F is the largest count in one byte, and 80 asks for another byte. 255 and 0xFF are
    /// the same value, so it is drawn twice as often.
    /// </summary>
    private static readonly byte[] tags = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 99, 255, 0x7F, 0x80, 0xFF];

    /// <summary>
    /// The name appears in the failure message. The merged reader makes a new store at each call,
    /// so no message can influence the next.
    /// </summary>
    private static readonly (string Name, Action<byte[]> Read)[] readers =
    [
        ("tree", bytes => QevUtils.D2Q(bytes)),
        ("json", bytes => QevUtils.D2J(bytes)),
        ("skipped", bytes => { using var decoder = BytesDecoder.Get(bytes); decoder.DecodeSkip(); }),
        ("reply", bytes => QevUtils.D2O<Purchase_GetFirstPayRewardR>(bytes)),
        ("merged", bytes => { RespSync? store = new() { role = new() }; QevUtils.D2O(bytes, ref store); }),
        ("mail", bytes => QevUtils.D2O<Mail_ListR>(bytes)),
        ("plain", bytes => QevUtils.D2O<List<DateTime>>(bytes)),
        ("x", bytes => Encryptor.GetEncryptor("x").Decrypt(bytes)),
        ("gx", bytes => Encryptor.GetEncryptor("gx").Decrypt(bytes)),
    ];

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void ChangedAndRandomMessagesAreReadOrRefused(int seed)
    {
        var random = new Random(seed);
        // Correct messages to start from, so that changed ones get deep into the readers before
        // they break. The last two are scrambled frames, meant for the x and gx readers.
        byte[][] valid =
        [
            QevUtils.O2D(new RespSync { role = new() { statistics = { ["a"] = 1 }, unit = { userUnitList = [new() { unitId = 101001 }, new()] } } }),
            QevUtils.O2D(new Mail_ListR { list = [new() { title = "달", attachments = [new() { id = "11", num = 5 }], custom = new QevArray { 1.5, "달" } }] }),
            QevUtils.O2D(new Purchase_GetFirstPayRewardR { role = new(), changeContainer = new() { changedAssets = { [11] = 5 } } }),
            Gzip.XorEncode(new byte[500]),
            Xor.Encode(new byte[20]),
        ];
        // Every fourth message is pure noise, 2,500 of 10,000; the others are changed copies of a
        // valid one.
        for (int i = 0; i < MESSAGES; i++) Read(i % 4 == 0 ? Noise(random) : Change(valid[random.Next(valid.Length)], random));
    }

    /// <summary>
    /// C0 84 3D is the count 1,000,000. In the third trap 99 nested arrays each claim that many
    /// elements, and the 1,100,000 bytes behind them make the claim look possible at each level;
    /// reserving room on trust would take 99 million places. The repeated texts have 500,000
    /// letters and 200,000 references, so copying or parsing at each reference means 100 billion
    /// letters. Deep nesting matters because a stack overflow cannot be caught and would end the
    /// whole test run.
    /// </summary>
    public static TheoryData<string, byte[]> Traps => new()
    {
        { "nested arrays", [.. Enumerable.Repeat<byte[]>([9, 1], 500_000).SelectMany(b => b)] },
        { "nested documents", [.. Enumerable.Repeat<byte[]>([8, 1, 0], 300_000).SelectMany(b => b)] },
        { "a promise at each level", [.. Enumerable.Repeat<byte[]>([9, 0xC0, 0x84, 0x3D], 99).SelectMany(b => b), .. new byte[1_100_000]] },
        { "a long text as number, time and after time", Repeated("0000000000", 50_000, 200_000) },
        { "a long text in a document for a text", [.. "\x08\x01\x05\x04role\x08\x01\x05\x04uKey"u8, .. Repeated("abcdefghij", 50_000, 200_000)] },
        { "many empty documents", [9, 0xC0, 0x84, 0x3D, .. Enumerable.Repeat<byte[]>([8, 0], 1_000_000).SelectMany(b => b)] },
    };

    [Theory, MemberData(nameof(Traps))]
    public void MessagesMadeToHurtDoNot(string trap, byte[] message)
    {
        Assert.NotEmpty(trap);
        Read(message);
    }

    private static void Read(byte[] message)
    {
        foreach (var (name, read) in readers)
        {
            // The counter covers this thread alone, so a reader that moved work to another thread
            // would escape the memory limit.
            var (start, before) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
            try
            {
                // A copy for each reader, so one that works in place cannot change what the next
                // one gets.
                read([.. message]);
            }
            catch (FormatException)
            {
            }
            catch (Exception error)
            {
                Assert.Fail($"{name}: {error.GetType().Name} from {Convert.ToHexString(message.AsSpan(0, Math.Min(message.Length, 2000)))}\n{error.StackTrace}");
            }
            long allocated = GC.GetAllocatedBytesForCurrentThread() - before;
            // 32 MB plus 100 bytes for each byte received: a message of 200 bytes may take
            // 33,574,432 bytes, the copy above included.
            Assert.True(allocated < (32 << 20) + message.Length * 100L, $"{name} took {allocated >> 20} MB for {message.Length} bytes");
            Assert.True(Stopwatch.GetElapsedTime(start).TotalSeconds < 10, $"{name} took too long for {message.Length} bytes");
        }
    }

    /// <summary>An array that refers over and over to its first, long text.</summary>
    private static byte[] Repeated(string piece, int pieces, int references)
    {
        using var encoder = BytesEncoder.Get();
        encoder.OpenArray(references + 1);
        // The short texts only fill the places that the array's count promises; they are cut off
        // below.
        for (int i = 0; i <= references; i++) encoder.Encode(i == 0 ? string.Concat(Enumerable.Repeat(piece, pieces)) : "");
        var bytes = encoder.Result().AsSpan();
        // Finds the first short text by its bytes and the tag of the reference after it, so at
        // least two references are needed. What stands before it is the array's head and the long
        // text.
        int textEnd = bytes.IndexOf("\x05\x00\x63"u8);
        // 99 is 63 in hex, the reference tag, and 0 is the number of the long text.
        byte[] repeats = [.. Enumerable.Repeat<byte[]>([99, 0], references).SelectMany(b => b)];
        return [.. bytes[..textEnd], .. repeats];
    }

    private static byte[] Noise(Random random)
    {
        // From 0 to 199 bytes, so an empty message occurs too.
        byte[] bytes = new byte[random.Next(200)];
        for (int i = 0; i < bytes.Length; i++) bytes[i] = random.Next(2) == 0 ? tags[random.Next(tags.Length)] : (byte)random.Next(256);
        return bytes;
    }

    private static byte[] Change(byte[] message, Random random)
    {
        List<byte> bytes = [.. message];
        // One to five changes, ending early when nothing is left. They set a telling byte, flip
        // one bit, remove up to 9 bytes, repeat up to 29 bytes, or cut off the rest; Math.Min
        // keeps the ranges inside the message.
        for (int i = random.Next(1, 6); i > 0 && bytes.Count > 0; i--)
        {
            int at = random.Next(bytes.Count);
            switch (random.Next(5))
            {
                case 0: bytes[at] = tags[random.Next(tags.Length)]; break;
                case 1: bytes[at] ^= (byte)(1 << random.Next(8)); break;
                case 2: bytes.RemoveRange(at, Math.Min(random.Next(1, 10), bytes.Count - at)); break;
                case 3: bytes.InsertRange(at, bytes.GetRange(at, Math.Min(random.Next(1, 30), bytes.Count - at))); break;
                default: bytes.RemoveRange(at, bytes.Count - at); break;
            }
        }
        return [.. bytes];
    }
}
