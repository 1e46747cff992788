/*
 * Compares three serializers on the same role by size and by the time to write and read it. The
 * first call of Fair.Protocol is timed alone, then each library's bytes are read back and checked,
 * and only then do the timed rounds begin. Each round measures every library once through Measure,
 * and the table shows the Median over the rounds.
 */
using System.Diagnostics;
using System.Text.Json;
using Fair.Protocol;
using Fair.Protocol.Bench;
using MessagePack;
using MessagePack.Formatters;
using MessagePack.Resolvers;

// A role as it travels with nearly every reply, written and read by three libraries in turn.
// All three write the members' names, since any of them may be missing or new.
var json = new JsonSerializerOptions { IncludeFields = true };
// The formatter is asked before the resolver, which would otherwise handle QevValue by its
// members.
var pack = MessagePackSerializerOptions.Standard.WithResolver(CompositeResolver.Create([new NoNodes()], [ContractlessStandardResolver.Instance]));

var role = SampleRole.Make();
// This has to come before any other use of QevUtils, or the call would no longer be the first.
long cold = Stopwatch.GetTimestamp();
QevUtils.D2O<GDRole>(QevUtils.O2D(role));
Console.WriteLine($"Fair.Protocol, the very first role written and read: {Stopwatch.GetElapsedTime(cold).TotalMilliseconds:0} ms");

var (ours, theirs, text) = (QevUtils.O2D(role), MessagePackSerializer.Serialize(role, pack), JsonSerializer.SerializeToUtf8Bytes(role, json));
string same = QevUtils.O2J(role);
// All results are compared as text from the same writer, so a library that loses or changes a
// member written there stops the program before it is timed.
foreach (var back in new[] { QevUtils.D2O<GDRole>(ours), MessagePackSerializer.Deserialize<GDRole>(theirs, pack), JsonSerializer.Deserialize<GDRole>(text, json) })
    if (QevUtils.O2J(back) != same) throw new InvalidOperationException("A library did not give the role back");

(string Name, int Bytes, Action Encode, Action Decode)[] libraries =
[
    ("Fair.Protocol", ours.Length, () => QevUtils.O2D(role), () => QevUtils.D2O<GDRole>(ours)),
    ("MessagePack", theirs.Length, () => MessagePackSerializer.Serialize(role, pack), () => MessagePackSerializer.Deserialize<GDRole>(theirs, pack)),
    ("System.Text.Json", text.Length, () => JsonSerializer.SerializeToUtf8Bytes(role, json), () => JsonSerializer.Deserialize<GDRole>(text, json)),
];

const int ROUNDS = 41, CALLS = 200;
var times = libraries.ToDictionary(library => library.Name, _ => (Encode: new List<double>(), Decode: new List<double>()));
// Rounds -10 to -1 are run and thrown away; 0 to 40 count.
for (int round = -10; round < ROUNDS; round++) // The first rounds only warm up
{
    // Taking the libraries in turn within a round spreads a passing disturbance of the machine
    // over all of them.
    foreach (var (name, _, encode, decode) in libraries)
    {
        var (written, read) = (Measure(encode), Measure(decode));
        if (round < 0) continue;
        times[name].Encode.Add(written);
        times[name].Decode.Add(read);
    }
}

Console.WriteLine($"{"the full role record",-22}{"bytes",8}{"encode µs",12}{"decode µs",12}   (median of {ROUNDS} rounds of {CALLS})");
foreach (var (name, bytes, _, _) in libraries)
    Console.WriteLine($"{name,-22}{bytes,8}{Median(times[name].Encode),12:0.0}{Median(times[name].Decode),12:0.0}");

static double Measure(Action call)
{
    long start = Stopwatch.GetTimestamp();
    for (int i = 0; i < CALLS; i++) call();
    // One call is too short to time well, so 200 are timed together and divided.
    return Stopwatch.GetElapsedTime(start).TotalMicroseconds / CALLS;
}

// With 41 values index 20 is the exact middle.
static double Median(List<double> values) => values.Order().ElementAt(values.Count / 2);

/// <summary>MessagePack cannot know the protocol's own values; the sample role has none.</summary>
internal sealed class NoNodes : IMessagePackFormatter<QevValue?>
{
    public void Serialize(ref MessagePackWriter writer, QevValue? value, MessagePackSerializerOptions options) => writer.WriteNil();

    public QevValue? Deserialize(ref MessagePackReader reader, MessagePackSerializerOptions options)
    {
        // The reader has to move past the one value written here, or the next member would be read
        // from the wrong place.
        reader.Skip();
        return null;
    }
}
