using System.Text.RegularExpressions;
using Quorvale;

namespace Tests;

// A match whose player watches one legend, with a small shop.
public abstract class HudTest : MatchTest
{
    protected const int Hero = 1;

    // Sword: two blades and a hilt. A blade is made of iron.
    internal const string Tables = """
        {
          "game": { "ellipseRatio": 0.668 },
          "units": { "hero": { "prefab": "fighter", "isChampion": 1, "scale": 1, "items": { "best": ["sword", "iron"] } } },
          "effects": { "slow": { "id": 1, "showOnLegend": 0 }, "haste": { "id": 2 } },
          "items": {
            "iron": { "id": 1, "name": "Iron", "prefab": "dagger", "cost": 100.9, "category": "Weapons" },
            "blade": { "id": 2, "name": "Blade", "prefab": "dagger", "cost": 300, "category": "Weapons", "requires": ["iron"] },
            "hilt": { "id": 3, "name": "Hilt", "prefab": "dagger", "cost": 125, "category": "Weapons" },
            "sword": { "id": 4, "name": "Sword", "prefab": "dagger", "cost": 1000, "category": "Weapons",
              "requires": ["blade", "hilt", "blade"] },
            "ring": { "id": 5, "name": "Ring", "prefab": "copperRing", "cost": 99, "category": "Trinkets" }
          }
        }
        """;

    protected Game Game => Game.instance!;

    protected HudTest()
    {
        AllowMadeUpContent();
        State.profile.t!.Username = "Tessa";
        Tuner.Load(Tables);
        Enter();
        Do("start", new Fields().Put("side", 0).Put("cameraStartX", 0f).Put("cameraStartY", 0f));
        Create(Hero);
        UserInterface.instance!.SelectUnit(Game.units[Hero], justFollow: true, forceControlToEnd: true);
        Host.Run(0.5f);
    }

    protected Unit Create(int id, int side = 0)
    {
        Do(
            "u",
            new Fields()
                .Put("id", id)
                .Put("prefab", "fighter")
                .Put("class", "hero")
                .Put("key", $"legend {id}")
                .Put("tm", side)
                .Put("o", side == 0)
                .Put("x", 0f)
                .Put("y", 0f)
                .Put("px", 0f)
                .Put("py", 0f)
                .Put("l", 0.1f)
                .Put("w", 3f)
                .Put("h", 100f)
                .Put("r", 0f)
                .Put("m", 100f)
        );
        return Game.units[id];
    }

    // Processes a command of the game server at once, without the network.
    private protected void Do(string command, Fields data) => Game.ProcessCommand(command, data);

    // The commands of one kind that the game server has received since the last call.
    private protected List<Fields> Heard(string command)
    {
        SFSManager.Send("mark", new());
        Await(() => Server.Heard.Any(heard => heard.Command == "mark"));
        List<Fields> found = [.. Server.Heard.Where(heard => heard.Command == command).Select(heard => heard.Fields)];
        Server.Heard.Clear();
        return found;
    }

    // Whether an active label below the element shows this text.
    protected static bool Shows(SceneObject element, string text) =>
        element.IsActive && element.FindAllBelow<Label>().Exists(label => TextOf(label) == text);

    protected static string TextOf(Label label) => label.IsRich ? Regex.Replace(label.Text, "<.*?>", "") : label.Text;

    protected SceneObject Screen => Hud.instance!.Owner;

    // What a legend carries, by the items' numbers.
    private protected static FieldList Bag(params int[] items)
    {
        var bag = new FieldList();
        foreach (int item in items)
            bag.Add(new Fields().Put("id", item).Put("p", true));
        return bag;
    }
}
