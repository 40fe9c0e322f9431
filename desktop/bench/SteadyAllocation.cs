/*
 * Measures a crowded scene on a headless host: the growth of the thread's allocation counter over
 * a fixed run of frames, divided by their number. Measure registers Create as a scene, loads it
 * and runs the warm-up first, so that one-time allocations stay out of the result. Create yields
 * the objects, and At spreads those in the world over a grid.
 */
namespace Quorvale.Desktop;

// Bytes that a frame allocates in a full scene after a warm-up: 100 figures, 500 sprites, 50 clouds of particles, 200 widgets.
static class SteadyAllocation
{
    const int WarmUp = 1200,
        Frames = 600;

    public static double Measure()
    {
        var host = new HeadlessHost();
        Scenes.Add("Full", Create);
        Scenes.Load("Full");
        for (int i = 0; i < WarmUp; i++)
            host.Frame();
        // The counter covers this thread alone, so what worker threads allocate meanwhile is not
        // in the result.
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Frames; i++)
            host.Frame();
        return (GC.GetAllocatedBytesForCurrentThread() - before) / (double)Frames;
    }

    static IEnumerable<SceneObject> Create()
    {
        yield return new SceneObject("Camera") { new Camera { HalfHeight = 6 } };
        for (int i = 0; i < 100; i++)
        {
            var figure = new Figure("art/characters/fighter");
            figure.Skeleton.Set(0, "Run", loops: true);
            yield return At(new SceneObject("Figure") { figure }, i);
        }
        var picture = Pictures.Get("art/ui/icons/coin.svg");
        for (int i = 0; i < 500; i++)
            yield return At(new SceneObject("Sprite") { new Sprite(picture) }, i);
        var cloud = new ParticleSettings
        {
            Pictures = [picture],
            Loops = true,
            Rate = 20,
            Most = 40,
        };
        for (int i = 0; i < 50; i++)
            yield return At(new SceneObject("Cloud") { new Particles(cloud) }, i);
        var hud = new SceneObject("Hud") { new Canvas() };
        for (int i = 0; i < 200; i++)
        {
            // Twenty widgets to a row, 60 apart: number 25 is in column 5 of row 1, at 310, 70.
            var place = Place.TopLeft(i % 20 * 60 + 10, i / 20 * 60 + 10, 50, 50);
            var text = new SceneObject("Text", Place.Fill()) { new Label($"{i}") };
            hud.Add(new SceneObject("Widget", place) { new Image(picture), new Button(), text });
        }
        yield return hud;
    }

    static SceneObject At(SceneObject thing, int number)
    {
        // The grid has 200 places, x from -10 to 9 and y from -5 to 4. Higher numbers start over,
        // so sprite 200 lies on sprite 0.
        thing.LocalPosition = new(number % 20 - 10, number / 20 % 10 - 5, 0);
        return thing;
    }
}
