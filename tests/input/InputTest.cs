/*
 * Brings the client into a match with small made-up tables, so that derived tests can work out
 * ranges and costs by hand. The constructor loads the tables, enters the match and plays the
 * server's part: it creates the hero before it sends the commands that name the hero by id, and
 * hands over control last. Do puts commands straight into the client, while Orders reads what the
 * client has sent over the network. A derived test thus starts with a steered hero at the origin
 * and an empty record of orders.
 */
namespace Tests;

// A match in which the player steers a legend, with a game server that records the orders.
public abstract class InputTest : MatchTest
{
    protected const int Hero = 1;

    /// <summary>
    /// Tests rely on these numbers: a range of 5 becomes 5 × 0.668 = 3.34 along y, for example.
    /// </summary>
    const string Tables = """
        {
          "game": { "ellipseRatio": 0.668, "joystickClientUpdatesPerSecond": 10, "joystickServerInterpolationTime": 1 },
          "units": {
            "hero": {
              "prefab": "fighter", "isChampion": 1, "scale": 1, "attackRange": 3, "bodyRadius": 0.5, "walkAnimationModifier": 0.3,
              "spells": ["shout", "strike", "charge", "rain", "beam", "flame", "fan", "hex"],
              "shout": { "castType": "automatic", "unlockLevel": 1 },
              "strike": { "castType": "targeted", "range": 4, "unlockLevel": 1 },
              "charge": { "castType": "directional", "range": 5, "unlockLevel": 1 },
              "rain": { "castType": "zone", "range": 4, "unlockLevel": 1 },
              "beam": { "castType": "targetedAutomaticContinuous", "targetType": "ally", "range": 4, "unlockLevel": 1 },
              "flame": { "castType": "directionalContinuous", "range": 5, "unlockLevel": 1 },
              "fan": { "castType": "cone", "coneAngle": 50, "range": 5, "unlockLevel": 1 },
              "hex": { "castType": "targetedZone", "range": 4, "unlockLevel": 1 }
            },
            "creepMelee": { "scale": 1, "attackRange": 1, "bodyRadius": 0.3, "walkAnimationModifier": 0.3 },
            "riverDragon": { "scale": 1, "bodyRadius": 1 },
            "tower": { "scale": 1, "attackRange": 4, "bodyRadius": 1 }
          }
        }
        """;

    protected Game Game => Game.instance!;

    protected InputTest()
    {
        AllowMadeUpContent();
        Tuner.Load(Tables);
        Enter();
        Do("start", new Fields().Put("side", 0).Put("cameraStartX", 0f).Put("cameraStartY", 0f));
        Create(Hero, "hero", new(0, 0), isOwn: true);
        var spells = new FieldList();
        // One entry for each name in the hero's spell list above, with ids from 0 to 7, so a spell
        // added there needs a higher count here. Each costs 10 of the hero's 50 mana.
        for (int i = 0; i < 8; i++)
            spells.Add(new Fields().Put("id", i).Put("c", 8f).Put("t", 0f).Put("m", 10f).Put("e", true));
        Do("s", new Fields().Put("id", Hero).Put("n", "Hero").Put("s", 3f).Put("m", 50).Put("mm", 50).Put("h", 100).Put("sp", spells));
        Do("w", new Fields().Put("id", Hero).Put("w", true));
        Do("controlStart", new Fields().Put("id", Hero));
        Host.Run(0.5f); // the view comes to rest
        // Drops the orders sent during the set-up, so that a test's first read finds only its own.
        Orders();
    }

    // Processes a command of the game server at once, without the network.
    private protected void Do(string command, Fields data) => Game.ProcessCommand(command, data);

    private protected Unit Create(int id, string kind, Vector2 place, bool isOwn = false, float health = 100)
    {
        // Own units are on side 0, which the start command gave to the player, and all others on
        // side 1. Only "hero" borrows another prefab; other kinds go by their own name.
        Do(
            "u",
            new Fields()
                .Put("id", id)
                .Put("prefab", kind == "hero" ? "fighter" : kind)
                .Put("class", kind)
                .Put("key", $"legend {id}")
                .Put("tm", isOwn ? 0 : 1)
                .Put("o", isOwn)
                .Put("x", place.X)
                .Put("y", place.Y)
                .Put("px", place.X)
                .Put("py", place.Y)
                .Put("l", 0.1f)
                .Put("w", 3f)
                .Put("h", health)
                .Put("r", 0f)
                .Put("m", 100f)
        );
        return Game.units[id];
    }

    // The orders of one kind since the last call, or without a kind all but the joystick's.
    private protected List<Fields> Orders(string? kind = null)
    {
        SFSManager.Send("mark", new()); // once this has arrived, all earlier messages have too
        Await(() => Server.Heard.Any(heard => heard.Command == "mark"));
        var orders = Server.Heard.Where(heard => heard.Command == "u").Select(heard => heard.Fields);
        // The list must be filled before the record is cleared, since the query above runs only
        // when it is read.
        List<Fields> meant = [.. orders.Where(order => kind == null ? order.Text("c") != "j" : order.Text("c") == kind)];
        // Orders of other kinds go too, so a second call can't find what the first one left out.
        Server.Heard.Clear();
        return meant;
    }
}
