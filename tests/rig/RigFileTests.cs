/*
 * Checks rig files from reading to running. RigReader must refuse broken JSON with the place and
 * the reason, and the game's own figures must have the parts that their skins show. A figure
 * without a file must do no more than log, and figures that just keep running must not allocate.
 */
using System.Xml.Linq;

namespace Tests;

public class RigFileTests : CoreTest
{
    /// <summary>
    /// Each case swaps one piece of valid JSON for a wrong one. A name or value that is refused is
    /// placed by names, as in bones.arm.parent, an unknown key or a wrong type by a JSON path, as
    /// in $.bones[1].x.
    /// </summary>
    [Theory]
    [InlineData("\"parent\": \"body\"", "\"parent\": \"leg\"", "bones.arm.parent: no bone \"leg\" so far")]
    [InlineData("\"bone\": \"arm\", \"part\"", "\"bone\": \"leg\", \"part\"", "slots.hand.bone: no bone \"leg\" so far")]
    [InlineData("\"part\": \"open\"", "\"prat\": \"open\"", "$.slots[0].prat")]
    [InlineData("\"x\": 160", "\"x\": \"far\"", "$.bones[1].x")]
    [InlineData("\"duration\": 2", "\"duration\": 0", "animations.wave.duration: must be above 0")]
    [InlineData("\"body\": { \"rotate\"", "\"leg\": { \"rotate\"", "animations.wave.bones.leg: no bone \"leg\" so far")]
    [InlineData("\"ease\": \"out\"", "\"ease\": \"slow\"", "animations.wave.bones.body.rotate: no easing \"slow\"")]
    [InlineData("\"t\": 1", "\"t\": 0", "animations.wave.bones.body.rotate[1].t: must be later than the key before")]
    public void A_broken_file_is_refused_with_the_key_and_the_reason(string right, string wrong, string message)
    {
        string json = Puppet.Json(Puppet.Turn("wave", 2, false, "0 0 linear", "1 10 out"));
        // Guards the case itself: if Puppet wrote its JSON differently, Replace would change
        // nothing.
        Assert.Contains(right, json);
        var error = Assert.Throws<ContentException>(() => RigReader.Parse("puppet", json.Replace(right, wrong)));
        Assert.StartsWith($"puppet/rig.json: {message}", error.Message);
    }

    [Fact]
    public void Every_figure_of_the_game_has_all_that_it_names()
    {
        string[] figures = [.. Resources.List("art").Where(f => f.EndsWith("/rig.json")).Select(f => f[..^"/rig.json".Length])];
        Assert.NotEmpty(figures);
        foreach (string figure in figures)
        {
            var model = RigModels.Get(figure);
            var drawn = XDocument.Load(model.Drawing!.Path).Root!.Elements().Select(e => e.Attribute("id")?.Value).ToHashSet();
            foreach (var skin in model.Skins)
            {
                // A skin may swap a part for another. A part that it doesn't list keeps its own
                // name, and an empty name shows nothing.
                var shown = model.Parts.Select(p => skin.Data.Parts.GetValueOrDefault(p, p)).Where(p => p != "");
                Assert.Empty(shown.Where(p => !drawn.Contains(p)).Select(p => $"{figure}: {p}"));
            }
        }
    }

    [Fact]
    public void A_missing_figure_is_logged_once()
    {
        var figure = new SceneObject("nobody") { new Figure("art/characters/nobody") }
            .Spawn()
            .Find<Figure>()!;
        // Skeleton can be used even though the figure has no file.
        figure.Skeleton.Set(0, "Stand", loops: true);
        host.Run(1);
        Expect("nobody");
    }

    [Fact]
    public void Steady_figures_allocate_nothing()
    {
        new SceneObject("camera") { new Camera() }.Spawn();
        for (int i = 0; i < 20; i++)
            new SceneObject("runner") { new Figure("art/characters/fighter") }
                .Spawn()
                .Find<Figure>()!
                .Skeleton.Set(0, "Run", loops: true);
        // Spawning stays outside, so only the two seconds of frames are measured.
        Assert.Equal(0, Allocations.During(() => host.Run(2)));
    }
}
