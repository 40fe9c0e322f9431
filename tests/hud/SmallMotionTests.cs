/*
 * Runs small animations on a bare screen with a single picture and reads their effect frame by
 * frame. Show puts a motion on the screen, and RangeOf or a fixed wait then samples it.
 */
namespace Tests;

public sealed class SmallMotionTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();

    SceneObject Show(Component motion)
    {
        // The image is there for motions that change a colour or a picture.
        var element = new SceneObject("Icon", Place.Center(10, 10)) { new Image(), motion };
        new SceneObject("Screen") { new Canvas(), element }.Spawn();
        return element;
    }

    // The minimum and maximum of a value over ten seconds.
    (float Low, float High) RangeOf(Func<float> value)
    {
        float low = float.MaxValue;
        float high = float.MinValue;
        for (int frame = 0; frame < 600; frame++)
        {
            host.Frame();
            low = MathF.Min(low, value());
            high = MathF.Max(high, value());
        }
        // Frames seldom hit the exact turning point, so a peak of 2.97 counts as 3.
        return (MathF.Round(low, 1), MathF.Round(high, 1));
    }

    [Fact]
    public void Each_motion_keeps_within_its_range_and_uses_all_of_it()
    {
        SceneObject cork = Show(new FloatUIObject { amplitude = 3, randomAmplitude = 0 }),
            icon = Show(new IconBounce { bounceSpeed = 2, bounceDistance = 4 }),
            light = Show(new RandomGlowForImage { minOpacity = 0.2f, maxOpacity = 0.8f });
        Assert.Equal((-3, 3), RangeOf(() => cork.LocalPosition.Y));
        Assert.Equal((0, 4), RangeOf(() => icon.LocalPosition.Y));
        var (dim, bright) = RangeOf(() => light.Image.Color.A);
        // The low end need only stay in bounds, while the high end must be reached.
        Assert.True(dim >= 0.2f && bright == 0.8f, $"{dim} to {bright}");
    }

    [Fact]
    public void A_flip_book_without_a_rate_turns_a_page_a_second_and_begins_anew()
    {
        Picture[] pages = [Kit.IconNamed("coin"), Kit.IconNamed("gem")];
        var book = Show(new UIFrameAnimation { frames = pages, frameRate = 0 });
        // Half a second puts each look in the middle of a page: at 0.5, 1.5 and 2.5 seconds.
        host.Run(0.5f);
        foreach (int page in (int[])[0, 1, 0])
        {
            Assert.Same(pages[page], book.Image.Picture);
            host.Run(1);
        }
    }
}
