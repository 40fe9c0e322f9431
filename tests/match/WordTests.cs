/*
 * Runs battles between two sides and holds what client and server send against the page that
 * WordPage reads. Begin builds a fresh battle with its broadcaster, scoreboard, cameras and three
 * views, so it must run before Step or before anything that uses those fields. Step moves the
 * battle on and checks what the views have to say, while the last test also sends orders back
 * through its local Talk. Faults gather in one dictionary, which AssertExplained turns into a
 * single failure at the end. One test needs no battle: it searches the client's source text for
 * the keys it reads.
 */
using System.Text.RegularExpressions;
using Quorvale.Battlefield;
using static UserInterface.Commands;

namespace Tests;

// Whatever client and server say to each other in a match stands on the page that explains it.
public sealed partial class WordTests : MatchTest
{
    // Battle steps between two looks at what is said.
    const int Steps = 4;

    readonly WordPage server = new("What the server says"),
        client = new("What the client says");

    // What the page lacks or has otherwise: each fault once, with an example.
    readonly SortedDictionary<string, string> faults = new(StringComparer.Ordinal);

    /// <summary>
    /// Null until Begin has run, and replaced together by the next Begin.
    /// </summary>
    Battle battle = null!;
    Broadcaster broadcaster = null!;
    Scoreboard scoreboard = null!;
    Cameras cameras = null!;
    /// <summary>
    /// Begin leaves this as it is, so a test that begins again must set it before the next Step, or
    /// the old lesson would step along with the new battle.
    /// </summary>
    Lesson? lesson;

    [Fact]
    public void Each_command_and_each_order_has_a_row_and_nothing_else_has()
    {
        // The handler table of Orders can be read only from an instance, and that takes a battle
        // and a broadcaster.
        Begin(0);
        // Names come from the tables and the enum themselves, so a new command without a row fails
        // here. The ones written out by hand, lineUpdate, resign and j, are joined to them, and
        // None is taken out.
        Compare("command", [.. new Game().commands.Keys, "lineUpdate"], server.Commands);
        Compare("order", [.. new Orders(battle, broadcaster).handlers.Keys, "resign"], client.Commands);
        Compare("order to a unit", [.. Enum.GetNames<UserInterface.Commands>().Except([nameof(None)]), "j"], client.WordsOf("u"));
        AssertExplained();

        void Compare(string what, string[] known, IEnumerable<string> explained)
        {
            // Except works on sets and gives a name once, and the two loops yield different names,
            // so Add can't meet the same key twice within a call.
            foreach (string name in known.Except(explained))
                faults.Add($"The {what} `{name}`", "has no row");
            foreach (string name in explained.Except(known))
                faults.Add($"The {what} `{name}`", "has a row, but nobody knows it");
        }
    }

    // A mistyped key would read as one that is missing.
    [Fact]
    public void The_client_reads_no_key_that_the_page_lacks()
    {
        var read =
            from file in Sources.Code("client/match/client/commands")
            from call in KeyReader.Matches(File.ReadAllText(file))
            from key in call.Groups[1].Captures
            where !server.Keys.Contains(key.Value)
            select $"{Path.GetFileName(file)} reads `{key.Value}`";
        Assert.Equal([], read);
    }

    /// <summary>
    /// Takes the run of quoted names at the start of an argument list. In data.Get("id", "x") the
    /// one group matches twice, and its Captures hold both id and x, where its Value would hold
    /// just x. A key that comes from a variable is not seen.
    /// </summary>
    [GeneratedRegex("""\bdata\.\w+\((?:"(\w+)"(?:, )?)+""")]
    private static partial Regex KeyReader { get; }

    static readonly string[] levels =
    [
        "level1",
        "goblinTutorial1",
        "goblinTutorial2",
        "goblinTutorial3",
        "goblinLevel3",
        "goblinLevel4",
        "simplifiedTutorial",
    ];

    // The computer plays with every kind of legend, once without a lesson and once in each.
    [Fact]
    public void The_page_explains_what_the_server_says()
    {
        // Ends a battle that finds no winner, measured in the battle's own time.
        const float longest = 400;
        // The seed is also the index into levels, so each level gets a battle of its own, which
        // stays the same from run to run.
        for (uint seed = 0; seed < levels.Length; seed++)
        {
            Begin(seed);
            lesson = Lessons.Find(levels[seed], battle, broadcaster);
            while (battle.Winner == null && battle.Time < longest)
                Step();
        }
        AssertExplained();
    }

    // A developer presses everything.
    [Fact]
    public void The_page_explains_what_the_client_says_and_the_answers()
    {
        Begin(0);
        QuorvaleSettings.SetIsDevModeAccess(true);
        Tuner.Load(Battlefields.Tuning);
        var match = Match();
        match.Level!.IsSandbox = true;
        Enter(match);
        var orders = new Orders(battle, broadcaster);
        // The dragon joins after the client has entered the match, so it takes a Talk to bring it
        // to the client before Shown can look it up by its id.
        battle.Wild.BringDragon();
        Talk();
        var dragon = battle.Units.OfType<Quorvale.Battlefield.Dragon>().Single();
        // Harm equal to its full health, dealt by the player's legend. The Talk after it carries
        // the outcome to the client before the two dragon buttons are hit.
        dragon.Harm(dragon.FullHealth, DamageType.Pure, battle.Sides[0].Legends[0]);
        Talk();

        var player = UserInterface.instance!;
        var hero = Shown(battle.Sides[0].Legends[0]);
        int foe = battle.Sides[1].Legends[0].Id;
        player.HudButton(Top);
        player.SelectUnit(hero, justFollow: true, forceControlToEnd: false);
        foreach (var order in new[] { Top, Jungle, Mid, Bot, DefendNexus, Defensive, Neutral, Aggressive, OkayMessage })
            player.HudButton(order);
        Shown(dragon).ButtonHit("SlayDragon");
        Shown(dragon).ButtonHit("CaptureDragon");
        for (int i = 0; i < 8; i++)
            player.BuyItem(1); // until the gold is spent
        player.SellItem(1);
        player.Chat("Hello");
        Chat.instance!.textInput.Submitted!("Hello");
        player.RequestHelpPing("Ogre", default);
        player.ReturnHomeButton();
        hero.ObjectiveCommand(TargetCamp, foe);
        hero.ObjectiveCommand(TargetEntity, foe);
        Talk();
        // Sent after a Talk, so that the battle has taken the two objectives before it hears that
        // they are cancelled.
        hero.ObjectiveCommand(CancelObjective, 0);
        player.ControlUnit(hero);
        Talk();

        hero.ControlUnitTeleport();
        hero.ControlUnitCancelTeleport();
        hero.ControlUnitEmote();
        hero.CommandCheer();
        hero.ControlCommandPositionUpdate(hero.id, default);
        hero.ControlJoystickMove(hero.position, Vector2.UnitX);
        hero.ControlCommandAttack();
        hero.ControlCommandAttackTarget(battle.Sides[1].Core.Id);
        // Both kinds of spell go out in the three forms of a cast: plain, at a place and at a
        // target.
        foreach (var spell in new[] { hero.summonerSpell!, hero.spells[0] })
        {
            hero.ControlCommandCast(spell);
            hero.ControlCommandCastPosition(spell, default);
            hero.ControlCommandCastTarget(spell, foe);
        }
        Talk();
        hero.ControlCommandCastContinuousPosition(hero.spells[0], default);
        hero.ControlCommandCastEnd(hero.spells[0]);
        hero.ControlCommandEnd(hero.id);
        Talk();

        QuorvaleSettings.SetTrackOffScreenUnits(true);
        LevelManager.SendLevelMessage("hasOpenedShop", 0);
        LevelManager.SendLevelMessage("hasSelectedALegend", hero.id, 0);
        Game.instance!.ProcessCommand("nlm", new Fields().Put("id", 99)); // it asks for what it doesn't know
        GroundDecalManager.SendDecalToAll(default);
        new SceneObject("Coin") { new CollectGold() }
            .Spawn()
            .Find<CollectGold>()!
            .CollectSoul();
        World.Find<DebugColliders>()!.SendLineUpdate();
        Game.instance.pauseMenu!.Active = true;
        Host.Press("DEV");
        DevSettingsMenu.instance!.SetDebugToggle();
        Talk();

        var sandbox = SandboxManager.instance!;
        sandbox.AddLegendGoodButton();
        sandbox.AddItem(1);
        sandbox.ConfirmButton();
        sandbox.Reset();
        sandbox.ToggleCreeps();
        sandbox.AggressiveButton();
        PauseMenu.AutoWinCheatButton();
        // Leaving comes last, and one more Talk follows so that the words of leaving are checked
        // too.
        Game.instance.LeaveGame();
        Talk();
        AssertExplained();

        Unit Shown(Quorvale.Battlefield.Unit unit) => Game.instance!.units[unit.Id];

        // Hands the client's orders to the battle, and what that says to the client.
        void Talk()
        {
            SFSManager.Send("mark", new()); // once this has arrived, all earlier messages have too
            Await(() => Server.Heard.Any(heard => heard.Command == "mark"));
            // Leaves out the mark itself and commands that begin with a dot, so these need no row
            // on the page.
            foreach (var (command, fields) in Server.Heard.Where(heard => heard.Command is not ("mark" or ['.', ..])))
            {
                Check(client, command, fields);
                // Orders are taken in the name of the first view, which is the one whose messages
                // Step hands back to this client.
                orders.Take(broadcaster.Views[0], command, fields);
            }
            // Without this the old mark would satisfy the next Await at once, before the new
            // messages are there, and old orders would be taken twice.
            Server.Heard.Clear();
            // Three rounds make 12 battle steps. The frame lasts as long as the steps before it,
            // so client and battle keep the same pace.
            for (int i = 0; i < 3; i++)
            {
                Step(Game.instance!.ProcessCommand);
                Host.Frame(Steps * Battle.StepTime);
            }
        }
    }

    // A match with a player, a teammate and a spectator.
    void Begin(uint seed)
    {
        SidePlan[] sides = [Battlefields.Side(0, seed, isHuman: true), Battlefields.Side(1, seed + 1, isHuman: false)];
        battle = new(Battlefields.Rules, Battlefields.Map, new() { Sides = sides, AllowsCheats = true }, seed);
        // The broadcaster has to be there before the scoreboard and the cameras, which are given
        // it.
        battle.Listener = broadcaster = new(battle);
        scoreboard = new(battle, broadcaster);
        cameras = new(battle, broadcaster);
        var player = battle.Sides[0].Commanders[0];
        // The first two views share a commander and differ in the size of what they look at; the
        // third has no commander. Their order matters, because Views[0] stands for the client
        // under test.
        foreach (var (viewer, size) in new[] { (player, 100), (player, 10), (null, 10) })
        {
            var view = new ClientView(battle, viewer, "Ada", 1) { IsReady = true };
            view.Look(default, new(size));
            broadcaster.Join(view);
        }
    }

    /// <summary>
    /// Moves the battle by a few steps, then lets the views report. Without tell the messages are
    /// just checked; with it those of the first view go on to the client as well.
    /// </summary>
    void Step(Action<string, Fields>? tell = null)
    {
        for (int i = 0; i < Steps; i++)
        {
            battle.Step();
            lesson?.Step();
        }
        scoreboard.Update();
        cameras.Update();
        foreach (var view in broadcaster.Views)
        {
            view.Update();
            view.IsAggregating = false;
            foreach (var (command, fields) in view.Take())
            {
                // Messages of all three views are checked, so words that just a spectator hears
                // are covered too.
                Check(server, command, fields);
                if (view == broadcaster.Views[0])
                    tell?.Invoke(command, fields);
            }
        }
    }

    void Check(WordPage page, string command, Fields fields)
    {
        // TryAdd keeps the first example and drops later ones, since the same fault can turn up
        // again at every step.
        foreach (var (fault, example) in page.FaultsOf(command, fields))
            faults.TryAdd(fault, example);
    }

    /// <summary>
    /// Lists the faults in ordinal order, one to a line, so that one run shows all that has to be
    /// mended on the page.
    /// </summary>
    void AssertExplained() =>
        Assert.True(faults.Count == 0, $"{WordPage.File}\n{string.Join('\n', faults.Select(fault => $"{fault.Key}: {fault.Value}"))}");
}
