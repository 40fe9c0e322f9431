/*
 * Checks which pictures a news card shows beside a story. Each case gives the test server a status
 * and a file, fills a spawned card and runs 0.3 seconds for the download. Then it reads the height
 * of the picture's slot, where a hidden slot counts as 0.
 */
using Quorvale.Api.Model;
using SkiaSharp;

namespace Tests;

// Pictures come from the web: whatever is there, the story's text stays.
public sealed class NewsPictureTests : RestTest
{
    static byte[] Png(int width, int height)
    {
        using var bitmap = new SKBitmap(width, height);
        return bitmap.Encode(SKEncodedImageFormat.Png, 100).ToArray();
    }

    // The server's file for each case.
    static byte[] FileOf(string what) =>
        what switch
        {
            "no picture" => "<html>"u8.ToArray(),
            "half a picture" => Png(500, 300)[..200],
            "too many pixels" => Png(2049, 2048),
            "too many bytes" => [.. Png(500, 300), .. new byte[PictureDownload.MostBytes]],
            _ => Png(500, 300),
        };

    /// <summary>
    /// "an error page" falls through to the good picture in FileOf, so only its 404 can keep the
    /// slot empty.
    /// </summary>
    [Theory]
    [InlineData("a picture", 200, 150)]
    [InlineData("an error page", 404, 0)]
    [InlineData("no picture", 200, 0)]
    [InlineData("half a picture", 200, 0)]
    [InlineData("too many pixels", 200, 0)]
    [InlineData("too many bytes", 200, 0)]
    public void A_story_shows_what_it_gets(string what, int status, float height)
    {
        var element = NewsCard.Create();
        new SceneObject("Canvas") { new Canvas(), element }.Spawn();
        server.Host.Frame();
        server.Answer = (status, "");
        server.File = FileOf(what);

        var card = element.Find<NewsCard>()!;
        card.SetNewsContent(new News { Title = "Moon", Images = ["../moon 1.png"] });
        server.Host.Run(0.3f);
        var slot = card.imageTransform.Children[0];
        Assert.Equal(height, slot.Active ? slot.Place!.Size.Y : 0);
        Assert.Equal("MOON", card.title.Text);
        // The slash and the space are escaped, so the whole name stays a single segment of the
        // path.
        Assert.Contains("GET /news/pictures/..%2Fmoon%201.png", server.Asked);
    }
}
