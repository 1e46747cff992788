/*
 * Opens each page type of the gallery as a case of its own, takes its pictures in Korean and
 * English, then lets it run and fails if a warning or error was logged meanwhile.
 */
using Fair.Gallery;

namespace Fair.Game.Tests.Look;

public sealed class GalleryTests
{
    public static TheoryData<string> Pages => [.. GalleryPage.Types.Select(static type => type.Name)];

    [Theory]
    [MemberData(nameof(Pages))]
    public void EveryPageLivesAndLeavesItsPictures(string inPage)
    {
        var type = GalleryPage.Types.Single(type => type.Name == inPage);
        var told = new List<string>();
        // The sink is static and shared, so the former one is kept and put back in the finally
        // block, even when a check fails.
        var sink = Log.Sink;
        Log.Sink = told.Add;
        try
        {
            foreach (var language in (eTextLanguage[])[eTextLanguage.Korean, eTextLanguage.English])
                Assert.All(PictureTaker.Take(type, language, inStage: PlayerFolder.NewStage()), static path => Assert.True(new FileInfo(path).Length > 20_000, "the picture is all but empty"));
            var stage = PlayerFolder.NewStage();
            stage.ShowScene(() => GalleryPage.Make(type));
            // 600 steps of 1/60 make ten seconds of stage time.
            for (int i = 0; i < 600; i++) stage.Advance(1 / 60d);
        }
        finally
        {
            Log.Sink = sink;
        }
        Assert.DoesNotContain(told, static line => line.StartsWith("warning") || line.StartsWith("error"));
    }
}
