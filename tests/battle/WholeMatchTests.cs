using Quorvale.Battlefield;

namespace Tests;

// Plays a whole match between the real battle and the real client, step by step and as fast as possible.
public sealed class WholeMatchTests : MatchTest
{
    const int StepsPerSecond = (int)(1 / Battle.StepTime + 0.5f);

    // Between them these two have every kind of legend.
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void The_client_understands_all_that_it_is_told_and_shows_the_legends_as_they_are(uint seed)
    {
        var battle = Battlefields.Begin(seed, isHuman: true);
        var step = Connect(battle);
        step();
        Await(() => Server.Heard.Any(heard => heard.Command == "c"));

        var legends = battle.Sides[0].Legends;
        int misses = 0;
        for (int second = 0; battle.Winner == null; second++)
        {
            for (int i = 0; i < StepsPerSecond && battle.Winner == null; i++)
                step();
            misses += legends.Count(legend => !IsShownAsItIs(legend));
            // move the camera from legend to legend, and send a heartbeat so that the client doesn't time out
            UserInterface.instance!.SelectUnit(Shown(legends[second / 10 % legends.Count]), true, true);
            Server.Say("h", new());
        }
        Assert.InRange(misses, 0, battle.Time * legends.Count / 100);
    }

    // A dash has an animation of its own, which loops until the server says where it has ended.
    [Theory]
    [InlineData("fighter", 2)]
    [InlineData("minotaur", 0)]
    public void A_steered_legend_stands_still_after_its_charge(string kind, int spell)
    {
        var battle = Battlefields.Begin(1, isHuman: true);
        var step = Connect(battle);
        step();
        Await(() => Server.Heard.Any(heard => heard.Command == "c")); // or the battle doesn't know yet what the camera sees
        Run(1);
        var legend = battle.Sides[0].Legends.Find(one => one.Rules.Key == kind)!;
        legend.Growth.Reach(8);
        UserInterface.instance!.ControlUnit(Shown(legend));
        Await(() => Server.Heard.Any(heard => heard.Fields.Text("c") == "Control"));
        Run(1);
        var start = legend.Place;
        Shown(legend).ControlCommandCastPosition(Shown(legend).spells[spell], start + Vector2.UnitX);
        Await(() => Server.Heard.Any(heard => heard.Fields.Text("c") == "ControlCast"));
        Run(3);
        Assert.InRange(Vector2.Distance(start, Shown(legend).position), 1, 6);
        Assert.Contains(Shown(legend).GetCurrentAnimationName(), Shown(legend).standAnimations);

        void Run(int seconds)
        {
            for (int i = 0; i < seconds * StepsPerSecond; i++)
                step();
        }
    }

    // Returns an action that advances the battle and the client by one step.
    Action Connect(Battle battle)
    {
        var broadcaster = new Broadcaster(battle);
        var scoreboard = new Scoreboard(battle, broadcaster);
        var orders = new Orders(battle, broadcaster);
        var view = new ClientView(battle, battle.Sides[0].Commanders[0], "Ada", 1);
        battle.Listener = broadcaster;
        broadcaster.Join(view);
        Tuner.Load(Battlefields.Tuning);
        Enter();
        new SceneObject("Sounds") { new SoundManager() }.Spawn();
        return () =>
        {
            while (Server.Heard.TryDequeue(out var heard))
                orders.Take(view, heard.Command, heard.Fields);
            battle.Step();
            scoreboard.Update();
            view.Update();
            foreach (var (command, fields) in view.Take())
                Game.instance!.ProcessCommand(command, fields);
            Host.Frame(Battle.StepTime);
        };
    }

    static Unit Shown(Legend legend) => Game.instance!.units[legend.Id];

    static bool IsShownAsItIs(Legend legend)
    {
        var shown = Shown(legend);
        bool isNear = Vector2.Distance(shown.position, legend.Place) < 1,
            isAsWell = MathF.Abs(shown.health - legend.Health) < legend.FullHealth / 20;
        return legend.IsAlive ? !shown.isDead && isNear && isAsWell : shown.isDead;
    }
}
