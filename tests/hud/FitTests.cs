namespace Tests;

public sealed class FitTests
{
    [Theory]
    [InlineData(1024, 768)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    [InlineData(3840, 1080)]
    [InlineData(3840, 2160)]
    public void All_that_can_be_pressed_is_on_the_screen_and_beside_the_rest(int width, int height)
    {
        var host = FreshGame.Start(width, height);
        Tuner.Load("""{"game": {}, "units": {"hero": {"prefab": "fighter", "isChampion": 1, "scale": 1, "spells": ["a", "b", "c"]}}}""");
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Game");
        host.Frame();
        var game = Game.instance!;
        game.Enabled = false; // it would miss its server
        game.ProcessCommand("start", new Fields().Put("side", 0));
        for (int id = 1; id <= 5; id++)
            game.ProcessCommand("u", new Fields().Put("id", id).Put("prefab", "fighter").Put("class", "hero").Put("key", $"{id}").Put("o", true).Put("showPortrait", true).Put("h", 1f).Put("m", 1f));
        var spells = new FieldList();
        for (int id = 0; id < 3; id++)
            spells.Add(new Fields().Put("id", id));
        game.ProcessCommand("s", new Fields().Put("id", 1).Put("sp", spells).Put("su", new Fields()));
        UserInterface.instance!.SetControlUnit(1);
        host.Run(1);

        var buttons = ClickMap.Read().Where(entry => Canvas.Of(entry.Element)!.Kind == CanvasKind.Screen).ToList();
        Assert.True(buttons.Count > 20, string.Join(", ", buttons.Select(b => b.Element.Name)));
        foreach (var one in buttons)
        {
            Assert.True(one.Area.Left >= 0 && one.Area.Bottom >= 0 && one.Area.Right <= width && one.Area.Top <= height, $"{one.Element} is cut off");
            foreach (var other in buttons)
                Assert.True(one == other || Covered(one.Area, other.Area) < 0.12f, $"{one.Element} covers {other.Element}");
        }
    }

    /// Share of the smaller one. Round buttons may touch with their corners.
    static float Covered(Box a, Box b)
    {
        var common = Box.Common(a, b);
        return common.Width * common.Height / MathF.Min(a.Width * a.Height, b.Width * b.Height);
    }
}
