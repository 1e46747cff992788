/*
 * Checks how texts are broken into lines, shrunk, cut, coloured and drawn. Layout cases build a
 * TextBlock from the shared style and compare its lines, joined by '|', with the expected text;
 * drawing cases render into a small OffscreenView and compare raw pixels. Fonts.Language is static
 * state: the tests that set it leave it at Korean when they come to their end.
 */
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Fair.Engine.Tests.Drawing;

public sealed class TextTests
{
    /// <summary>
    /// Size 10 makes room widths easy to count: a room 45 wide takes four Chinese or Japanese
    /// characters, 40 in all, and a fifth would need 50.
    /// </summary>
    private static readonly TextStyle quiet = new(10, SKColors.White, eTextFace.Text);

    /// <summary>A character of Chinese and Japanese is 10 wide here, a Korean one 9.2.</summary>
    [Theory]
    [InlineData("新しいカードを手に入れました。", 45, "新しい|カードを|手に入れ|ました。")] // no line begins with ー or 。
    [InlineData("「兎」と「狐」と「亀」", 45, "「兎」と|「狐」と|「亀」")]
    [InlineData("获得1,200金币！", 40, "获得|1,200金|币！")]
    [InlineData("전투를 시작할까요", 55, "전투를|시작할까요")]
    [InlineData("Sell 12,345 coins", 40, "Sell|12,345|coins")]
    [InlineData("250% damage within 1.8 m and 6 coins for you", 167, "250% damage within|1.8 m and 6 coins for you")] // a number keeps its unit
    [InlineData("A breath of fire, 380% damage within 2 m", 150, "A breath of fire,|380% damage within 2 m")] // and what it counts
    [InlineData("We met under the lamps of the fair", 155, "We met under the|lamps of the fair")] // not the last word alone
    [InlineData("買ったものはセーブデータに残ります", 150, "買ったものは|セーブデータに残ります")] // but whole phrases
    [InlineData("そろうほど幸運ポイントがたまります", 100, "そろうほど幸運|ポイントがたまります")] // nor a word in two
    [InlineData("one\ntwo", 500, "one|two")]
    [InlineData("<color=#FFC93C>gold</color> and <b>", 500, "gold and <b>")]
    [InlineData("", 50, "")]
    public void LinesEndWhereTheScriptAllows(string inText, float inWidth, string inLines)
    {
        // The room is 500 high so that height cuts nothing and the width alone decides where lines
        // end. Wrap keeps the letters at 10 instead of shrinking them, which the last assert holds
        // to.
        var block = new TextBlock(inText, quiet) { Room = new(inWidth, 500), Fit = eTextFit.Wrap };
        Assert.Equal(inLines, string.Join('|', block.Lines));
        Assert.Equal(10, block.LetterSize);
    }

    [Theory]
    [InlineData(eTextLanguage.Japanese, "どのウェーブでもコイン6枚", 60, "どの|ウェーブでも|コイン6枚")]
    [InlineData(eTextLanguage.Japanese, "敵を倒すたび攻撃力+100（挑戦が終わるまで）", 125, "敵を倒すたび攻撃力+100|（挑戦が終わるまで）")]
    [InlineData(eTextLanguage.Japanese, "戦闘を重ねるたび、そのユニットのHPと攻撃力+5%", 190, "戦闘を重ねるたび、|そのユニットのHPと攻撃力+5%")]
    [InlineData(eTextLanguage.Japanese, "カササギ男爵にドラッグしましょう。", 50, "カササギ|男爵に|ドラッグ|しましょう。")] // phrases wider than the room
    [InlineData(eTextLanguage.ChineseSimplified, "每次开战前，背包里每件装备给6枚硬币", 75, "每次开战前，|背包里每件|装备给6枚硬币")]
    [InlineData(eTextLanguage.ChineseSimplified, "一个神话伙伴：每4秒补充50%能量，攻击不再充能", 100, "一个神话伙伴：|每4秒补充50%能量，|攻击不再充能")]
    [InlineData(eTextLanguage.ChineseTraditional, "每次開戰前，背包裡每件裝備給6枚硬幣", 75, "每次開戰前，|背包裡每件|裝備給6枚硬幣")]
    public void NoLineEndsInsideAWordOfTheGame(eTextLanguage inLanguage, string inText, float inWidth, string inLines)
    {
        var block = new TextBlock(inText, quiet with { Language = inLanguage }) { Room = new(inWidth, 500), Fit = eTextFit.Wrap };
        Assert.Equal(inLines, string.Join('|', block.Lines));
    }

    [Theory]
    [InlineData("가나다라마", 50, 12, "가나다라마", 10)]
    [InlineData("가나다라마", 40, 12, "가나다라마", 8.5f)] // shrinks first
    [InlineData("가나 다라마바", 40, 24, "가나|다라마바", 10)] // then wraps, if two lines fit
    [InlineData("가나 다라마바", 40, 12, "가나 다라…", 8)] // then it is cut
    [InlineData("가나다라마바사", 40, 24, "가나다라마|바사", 8)] // a word wider than its room
    [InlineData("합계 1,234,567", 40, 12, "합계…", 8)] // half a number would lie
    [InlineData("가나다라마바사", 32.2f, 12, "가나다라마바사", 5, eTextFit.Whole)] // unless it must be read to its end
    public void ATextTooWideShrinksThenWrapsThenIsCut(string inText, float inWidth, float inHeight, string inLines, float inSize, eTextFit inFit = eTextFit.Shrink)
    {
        // Five Korean letters are 46 wide at size 10: too wide for 40, but 39.1 at 8.5. Seven are
        // 64.4 wide, so in a room of 32.2 Whole must go down to 5, below the 8 at which Shrink
        // stops in these cases.
        var block = new TextBlock(inText, quiet) { Room = new(inWidth, inHeight), Fit = inFit };
        Assert.Equal(inLines, string.Join('|', block.Lines));
        Assert.Equal(inSize, block.LetterSize, 0.01);
        Assert.True(block.Size.X <= inWidth + 0.01, $"{block.Size.X} is wider than {inWidth}");
    }

    [Fact]
    public void TheCaretStandsWhereAPressPutsIt()
    {
        var block = new TextBlock("<color=#FFFFFF>가나\n다𝄞라", quiet) { IsPlain = true };
        Assert.StartsWith("<color", block.Lines.First()); // what players write is no markup
        // Indices count UTF-16 units: 𠮷 takes 4 and 5, 라 is 6 and the length is 7.
        block.Text = "가나\n다𠮷라";
        // The end counts too, since a caret can stand behind the last letter. The step of one
        // right and down puts the press just inside the letter and the line instead of on their
        // edge.
        for (int i = 0; i <= block.Text.Length; i++)
            if (i != 5) Assert.Equal(i, block.IndexAt(block.CaretAt(i) + Vector2.One)); // 5 lies inside 𠮷
        Assert.Equal(block.Text.Length, block.IndexAt(new(1000, 1000)));
    }

    [Fact]
    public void AColourInATextTellsLastHowMuchIsSeenThrough()
    {
        byte[] Draw(string inText)
        {
            using var view = new OffscreenView(108, 192);
            view.Draw(painter => painter.DrawText(new TextBlock(inText, new TextStyle(100, SKColors.White)), Vector2.Zero));
            return view.Pixels();
        }
        // Read with the opacity first, C08040FF would be another colour, 8040FF, and differ from
        // the text without it.
        Assert.Equal(Draw("<color=#C08040>III</color>"), Draw("<color=#C08040FF>III</color>"));
        Assert.NotEqual(Draw("<color=#C08040>III</color>"), Draw("<color=#C0804080>III</color>"));
    }

    [Fact]
    public void AnotherLanguageLaysTextsOutAnew()
    {
        // One block serves the three drawings, so a layout kept from the language before would
        // show up as equal pixels.
        var block = new TextBlock("直骨画", new TextStyle(100, SKColors.White, eTextFace.Text));
        byte[] Draw(eTextLanguage inLanguage)
        {
            Fonts.Language = inLanguage;
            using var view = new OffscreenView(108, 192);
            view.Draw(painter => painter.DrawText(block, Vector2.Zero));
            return view.Pixels();
        }
        byte[] japanese = Draw(eTextLanguage.Japanese), chinese = Draw(eTextLanguage.ChineseSimplified), again = Draw(eTextLanguage.Japanese);
        // Set before the asserts, so that a failing one does not leave Japanese to other tests.
        Fonts.Language = eTextLanguage.Korean;
        Assert.NotEqual(japanese, chinese);
        Assert.Equal(japanese, again);
    }

    [Theory]
    [InlineData(eTextLanguage.Korean, "ko")]
    [InlineData(eTextLanguage.English, "en")]
    [InlineData(eTextLanguage.Japanese, "ja")]
    [InlineData(eTextLanguage.ChineseSimplified, "zh-cn")]
    [InlineData(eTextLanguage.ChineseTraditional, "zh-tw")]
    public void EveryTextOfTheGameHasItsLetters(eTextLanguage inLanguage, string inKey)
    {
        Fonts.Language = inLanguage;
        int count = 0;
        foreach (string path in Directory.EnumerateFiles(ContentFiles.PathOf("texts"), "*.json"))
        {
            using var file = JsonDocument.Parse(File.ReadAllText(path));
            foreach (var text in file.RootElement.EnumerateObject())
            {
                // Entries that are no object or have no words in this language are passed over,
                // not taken for faults.
                if (text.Value.ValueKind != JsonValueKind.Object || !text.Value.TryGetProperty(inKey, out var words)) continue;
                count++;
                var missing = Fonts.FindMissing(words.GetString()!);
                Assert.True(!missing.Any(), $"{text.Name} in {Path.GetFileName(path)} needs {string.Join(' ', missing)}");
            }
        }
        Fonts.Language = eTextLanguage.Korean;
        // Guards against passing on nothing: with a wrong key or an empty folder the loop would
        // find no fault.
        Assert.True(count > 100);
    }
}
