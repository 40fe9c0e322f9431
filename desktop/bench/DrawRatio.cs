using System.Diagnostics;
using System.Numerics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Quorvale.Desktop;

// Draws 5,000 moving sprites from 4 textures, alternately through the engine and directly with Raylib, and gives the time ratio.
static class DrawRatio
{
    const int Sprites = 5000,
        Textures = 4,
        Side = 32,
        Frames = 40,
        Rounds = 7;

    public static double Measure()
    {
        var host = new WindowHost("Bench", 1280, 720) { TargetFrameRate = int.MaxValue };
        ClearWindowState(ConfigFlags.VSyncHint);
        var sprites = Fill();
        Scenes.Add(
            "Sprites",
            () =>
                sprites.Append(
                    new SceneObject("Camera")
                    {
                        new Camera { HalfHeight = 360 },
                        new Mover(sprites),
                    }
                )
        );
        Scenes.Load("Sprites");
        host.Frame();
        var image = GenImageChecked(Side, Side, 8, 8, Raylib_cs.Color.Red, Raylib_cs.Color.Blue);
        var textures = Enumerable.Range(0, Textures).Select(_ => LoadTextureFromImage(image)).ToArray();
        UnloadImage(image);
        foreach (var texture in textures)
            SetTextureFilter(texture, TextureFilter.Bilinear); // as the engine's
        var ratios = new List<double>();
        for (int round = 0; round < Rounds; round++)
        {
            double engine = Seconds(() => host.Frame()),
                library = Seconds(() => DrawPlainly(textures));
            if (round > 1) // the first ones warm up
                ratios.Add(engine / library);
        }
        host.Close();
        return Bench.Median(ratios);
    }

    static double Seconds(Action frame)
    {
        var watch = Stopwatch.StartNew();
        for (int i = 0; i < Frames; i++)
            frame();
        return watch.Elapsed.TotalSeconds;
    }

    static SceneObject[] Fill()
    {
        var pictures = new Picture[Textures];
        for (int i = 0; i < Textures; i++)
        {
            var texture = new PixelTexture(Side, Side);
            texture.Fill(i % 2 == 0 ? "#C83232" : "#3232C8");
            texture.Apply();
            pictures[i] = texture.Cut(0, 0, Side, Side, new(0.5f));
        }
        var sprites = Enumerable.Range(0, Sprites).Select(i => new Sprite(pictures[i * Textures / Sprites]) { UnitsPerUnit = 1 });
        return [.. sprites.Select(sprite => new SceneObject("Sprite") { sprite })];
    }

    static Vector2 PlaceOf(int sprite, double time) =>
        new((float)Math.Sin(time + sprite) * 600, (float)Math.Cos(time * 0.7 + sprite * 0.3) * 330);

    sealed class Mover(SceneObject[] sprites) : Component
    {
        protected internal override void Step()
        {
            for (int i = 0; i < sprites.Length; i++)
                sprites[i].LocalPosition = new(PlaceOf(i, Time.Real), 0);
        }
    }

    static void DrawPlainly(Texture2D[] textures)
    {
        double time = GetTime();
        BeginDrawing();
        ClearBackground(Raylib_cs.Color.Black);
        for (int i = 0; i < Sprites; i++)
        {
            var place = PlaceOf(i, time);
            DrawTexturePro(
                textures[i * Textures / Sprites],
                new(0, 0, Side, Side),
                new(place.X + 640, 360 - place.Y, Side, Side),
                new(Side / 2f, Side / 2f),
                0,
                Raylib_cs.Color.White
            );
        }
        EndDrawing();
    }
}
