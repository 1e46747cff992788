/*
 * Throws random input at the game for a while and remembers the latest deeds for a report. Play
 * repeats Do until the stage's clock has reached the end, and Do draws one kind of deed at a time.
 * All chance comes from whim, so a draw added, dropped or moved changes everything that a known
 * seed does after it.
 */
using System.Numerics;

namespace Fair.Game.Tests.Mischief;

/// <summary>Presses, drags, types and turns whatever it meets, without any sense. The same seed does the same.</summary>
public sealed class Monkey(TestKit.Player inPlayer, int inSeed)
{
    private const int REMEMBERED = 60;

    /// <summary>
    /// Awkward things to type: nothing, only spaces, other scripts, markup with a format hole, 300
    /// letters, control characters, and a number beyond the range of int.
    /// </summary>
    private static readonly string[] words = ["", "Maru", "a", "  ", "日本語", "😀😀", "<b>{0}</b>", "'; --", new('x', 300), "\n\t\0", "-1", "9999999999"];

    private readonly Random whim = new(inSeed);
    private readonly Queue<string> lately = new();

    private Stage Stage => inPlayer.Stage;

    /// <summary>The last things it did.</summary>
    public string Story => string.Join('\n', lately);

    public void Play(double inSeconds)
    {
        for (double end = Stage.Clock.RealTime + inSeconds; Stage.Clock.RealTime < end;) Do();
        // Clears up what the deeds may leave behind: a finger still down, a game put aside, a
        // window of odd size.
        inPlayer.LetGo(Anywhere());
        Stage.TellMinimised(false);
        Stage.Viewport = new Viewport(1080, 1920);
    }

    private void Do()
    {
        // The cases are tried from the top, so each limit less the one before is the chance in
        // percent: 30 for the first, 45 - 30 = 15 for the second, and 13 for the rest at the end.
        switch (whim.Next(100))
        {
            case < 30: Press(Something()); break;
            case < 45: Press(Anywhere()); break;
            case < 55:
                // Chosen once, so that both presses hit the same place.
                var twice = Something();
                Press(twice);
                Press(twice);
                break;
            case < 63:
                var (from, to) = (Something(), whim.Next(2) == 0 ? Something() : Anywhere());
                Note($"drags {from} to {to}");
                inPlayer.Drag(from, to, whim.Next(1, 15));
                break;
            case < 66:
                var held = Something();
                Note($"holds {NameAt(held)}");
                inPlayer.Hold(held);
                Rest(whim.NextDouble() * 2);
                // One time in four the finger stays down, and the next deeds happen with it held.
                if (whim.Next(4) > 0) inPlayer.LetGo(held);
                break;
            case < 69: inPlayer.Do(new WheelTurned(Anywhere(), new Vector2(0, whim.Next(-5, 6)))); break;
            case < 77: Press(eKey.Escape); break;
            case < 81: Press((eKey)whim.Next(Enum.GetValues<eKey>().Length)); break;
            case < 84:
                string word = words[whim.Next(words.Length)];
                Note($"types \"{word}\"");
                inPlayer.Type(word);
                break;
            case < 85:
                Note("puts the game aside, or takes it up");
                Stage.TellMinimised(!Stage.IsMinimised);
                break;
            case < 86: Stage.Viewport = new Viewport(whim.Next(1, 3000), whim.Next(1, 3000)); break;
            case < 87: Stage.Advance(whim.NextDouble() * 5); break; // the machine was busy
            // The product of two draws favours short rests: one second on average, and never as
            // much as four.
            default: Rest(whim.NextDouble() * whim.NextDouble() * 4); break;
        }
    }

    private void Press(Vector2 inPlace)
    {
        Note($"presses {NameAt(inPlace)}");
        inPlayer.Tap(inPlace);
    }

    private void Press(eKey inKey)
    {
        Note($"hits {inKey}");
        inPlayer.Hit(inKey, whim.Next(4) == 0, whim.Next(4) == 0);
    }

    private void Rest(double inSeconds) => inPlayer.Watch(inSeconds);

    /// <summary>
    /// Reaches about 100 beyond each edge of a 1080 by 1920 stage, so some touches miss it.
    /// </summary>
    private Vector2 Anywhere() => new(whim.Next(-100, 1180), whim.Next(-100, 2020));

    /// <summary>Somewhere on what can be pressed: monkeys like buttons.</summary>
    private Vector2 Something()
    {
        // Only widgets that a touch at their centre would really hit; covered ones are left out.
        var things = Stage.Root.FindAll<Widget>().Where(widget => widget is { IsLive: true, IsTouchable: true } && Stage.Input.Find(widget.StageCenter) == widget).ToList();
        return things.Count == 0 ? Anywhere() : things[whim.Next(things.Count)].StageCenter;
    }

    private string NameAt(Vector2 inPlace)
    {
        if (Stage.Input.Find(inPlace) is not { } thing) return $"nothing at {inPlace}";
        // A widget without a name goes by the first caption inside it.
        string name = thing.Name.Length > 0 ? thing.Name : thing.FindAll<Label>().FirstOrDefault()?.Caption ?? "";
        return $"{thing.GetType().Name} \"{name}\"";
    }

    private void Note(string inDeed)
    {
        if (lately.Count == REMEMBERED) lately.Dequeue();
        lately.Enqueue($"{Stage.Clock.RealTime,8:0.0} {Keeper.Place}: {inDeed}");
    }
}
