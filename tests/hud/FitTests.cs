/*
 * Builds the whole screen of a match with five legends at several window sizes and measures
 * whether its parts fit. Start boots a fresh game and feeds it server commands by hand, since no
 * server is there. One theory then collects the areas of everything that can be clicked, the other
 * those of named panels, and both hand them to AssertApart, which fails on the first part that is
 * cut off or covered.
 */
namespace Tests;

public sealed class FitTests : GameTest
{
    /// <summary>
    /// Width and height of each window, from 4:3 (1024 by 768) to 32:9 (3840 by 1080). Both
    /// theories run once per row.
    /// </summary>
    public static TheoryData<int, int> Windows =>
        new()
        {
            { 1024, 768 },
            { 1280, 720 },
            { 1280, 824 },
            { 2560, 1080 },
            { 3840, 1080 },
            { 3840, 2160 },
        };

    public FitTests() => AllowMadeUpContent();

    static Game Game => Game.instance!;

    // Five legends, of which the first is steered.
    static HeadlessHost Start(int width, int height)
    {
        var host = FreshGame.Start(width, height);
        // The tables come before the commands, which refer to the class "hero". The description of
        // the only item has eight lines, so that its text in the shop is tall.
        Tuner.Load(
            """
            {
              "game": {},
              "units": {"hero": {"prefab": "fighter", "isChampion": 1, "scale": 1, "spells": ["a", "b", "c"]}},
              "items": {"iron": {"id": 1, "name": "Iron", "prefab": "dagger", "cost": 1, "statsDescription": "1\n2\n3\n4\n5\n6\n7\n8"}}
            }
            """
        );
        Scenes.Add("Game", GameScene.Create);
        Scenes.Load("Game");
        // The scene gets a frame to come up, because the next line already needs Game.instance.
        host.Frame();
        Game.Enabled = false; // there is no server to talk to
        Game.ProcessCommand("start", new Fields().Put("side", 0));
        for (int id = 1; id <= 5; id++)
        {
            var legend = new Fields().Put("id", id).Put("prefab", "fighter").Put("class", "hero").Put("key", $"{id}");
            Game.ProcessCommand("u", legend.Put("o", true).Put("showPortrait", true).Put("h", 1f).Put("m", 1f));
        }
        // The numbers 0 to 2 match the three spells that the table gives a hero.
        var spells = new FieldList();
        for (int id = 0; id < 3; id++)
            spells.Add(new Fields().Put("id", id));
        Game.ProcessCommand("s", new Fields().Put("id", 1).Put("sp", spells).Put("su", new Fields()));
        UserInterface.instance!.SetControlUnit(1);
        host.Run(1);
        return host;
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void All_that_can_be_pressed_is_on_the_screen_and_beside_the_rest(int width, int height)
    {
        Start(width, height);
        var buttons = ClickMap.Read().Where(entry => Canvas.Of(entry.Element)!.Kind == CanvasKind.Screen).ToList();
        // With few or no buttons the check below would pass without having compared much. The
        // message lists what was found.
        Assert.True(buttons.Count > 20, string.Join(", ", buttons.Select(b => b.Element.Name)));
        // the bounding boxes of round buttons may overlap at their corners
        AssertApart([.. buttons.Select(button => (button.Element, button.Area))], new(0, 0, width, height), mostCovered: 0.12f);
    }

    [Theory]
    [MemberData(nameof(Windows))]
    public void No_panel_covers_another_when_all_happens_at_once(int width, int height)
    {
        var host = Start(width, height);
        var hud = Hud.instance!;
        // Everything that comes and goes is brought up together: the shop with a chosen item, a
        // kill, a refusal, chat output, three notices and the chat input. The second that follows
        // lets them reach their places before they are measured.
        CommandHud.instance!.OpenShop();
        Shop.instance!.SelectItem(1);
        Game.killFeed!.NewKill(new(), new());
        hud.messageOverlay!.Init("Not enough gold!", 3);
        hud.chatOutputPanel!.QueueMessage("Meet me at the dragon in a minute or so", "Maro");
        for (int i = 0; i < 3; i++)
            Game.infoFeed!.NewInfo("Maro is requesting assistance!");
        Chat.instance!.OpenChatInput();
        host.Run(1);

        string[] names =
        [
            "Score",
            "Kills",
            "Message",
            "Chat",
            "Sheet",
            "Menu",
            "Banner",
            "Profile",
            "Items",
            "Gold",
            "ShopButton",
            "Shelves",
            "Chosen Item",
        ];
        // First throws if a name is not among the active elements, so a panel that failed to open
        // fails the test instead of being left out.
        var panels = names.Select(name => Below(hud.Owner).First(element => element.Name == name)).Append(hud.hudUnitSelectMenu!.Owner);
        AssertApart([.. panels.Select(panel => (panel, Shape.BoundsOf(panel)))], new(0, 0, width, height), mostCovered: 0.001f);
    }

    /// <summary>
    /// Walks depth first, each child before its own descendants. An inactive child drops out with
    /// all that is below it, and the element itself is not included.
    /// </summary>
    static IEnumerable<SceneObject> Below(SceneObject element) =>
        element.Children.Where(child => child.Active).SelectMany(child => Below(child).Prepend(child));

    // `mostCovered` is the largest allowed overlap, as a share of the smaller of two areas.
    static void AssertApart((SceneObject Element, Box Area)[] all, Box screen, float mostCovered)
    {
        static float Size(Box box) => box.Width * box.Height;

        foreach (var (element, area) in all)
        {
            // The small allowance is for rounding only: a button 100 wide that hangs out by 1
            // keeps 0.99 of its area and fails.
            Assert.True(Size(Box.Common(area, screen)) > 0.999f * Size(area), $"{element} is cut off");
            foreach (var other in all.Where(other => other.Element != element))
            {
                // Dividing by the smaller area makes a small button under a large panel count in
                // full: 10 by 10 inside 100 by 100 gives 100 / 100 = 1, not 0.01.
                float covered = Size(Box.Common(area, other.Area)) / MathF.Min(Size(area), Size(other.Area));
                Assert.True(covered < mostCovered, $"{element} covers {other.Element}");
            }
        }
    }
}
