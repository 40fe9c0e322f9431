using Quorvale.Server;
using Tests;

namespace Quorvale.Battlefield; // where `Unit` and `World` are the server's

// A lesson in a battle without a client. The pupil reads what the lesson sends and answers with orders.
sealed class Classroom
{
    readonly Broadcaster broadcaster;
    readonly Lesson lesson;
    readonly Orders orders;

    public Classroom(Server.World world, string level, uint seed = 1)
    {
        Battle = world.Change(() =>
        {
            var newcomer = Newcomer.SignUp(world);
            world.Players.Add(newcomer);
            var plan = new MatchPlan
            {
                Level = world.Tables.Levels[level],
                Difficulty = "hard",
                SideA = [newcomer],
                SideB = [world.Players.All.First(player => player.IsSimulated)],
            };
            return new Battle(
                Battlefields.Rules,
                Battlefields.Map,
                new BattlePlans(world, Battlefields.Rules).Of(plan.Make(world.Now)),
                seed
            );
        });
        Battle.Listener = broadcaster = new(Battle);
        lesson = Lessons.Find(level, Battle, broadcaster)!;
        orders = new(Battle, broadcaster, lesson);
        View = Enter();
    }

    public Battle Battle { get; }
    public ClientView View { get; private set; }

    public Legend Hero => Battle.Sides[0].Legends[0];

    // Everything that the lesson has written on the screen, as terms for the translations.
    public List<string> Said { get; } = [];

    // The units that show ripples.
    public HashSet<int> Marked { get; } = [];

    // The player's client begins to look at the battle, for the first time or once more.
    public ClientView Enter()
    {
        Marked.Clear();
        if (View != null)
            broadcaster.Leave(View);
        View = new(Battle, Battle.Sides[0].Commanders[0], "Pupil", 1) { IsReady = true };
        broadcaster.Join(View);
        View.Look(default, new(1));
        return View;
    }

    public void Order(string command, Fields fields) => orders.Take(View, command, fields);

    public void Order(Legend legend, string order, Fields? more = null) => Order("u", (more ?? new()).Put("c", order).Put("id", legend.Id));

    // Returns what the client is told in this step.
    public IReadOnlyList<(string Command, Fields Fields)> Step()
    {
        Battle.Step();
        lesson.Step();
        View.Update();
        var told = View.Take().ToList();
        foreach (var (command, fields) in told)
        {
            if (TermOf(command, fields) is { } term)
                Said.Add(term);
            if (command == "interface" && fields.Text("m") == "highlight")
                Mark(fields.Int("u"), fields.Bool("h"));
            else if (command == "d")
                Marked.Remove(fields.Int("id"));
        }
        return told;
    }

    void Mark(int unit, bool isOn)
    {
        Assert.NotNull(Battle.Find(unit));
        if (isOn)
            Assert.True(Marked.Add(unit), "It is marked already");
        else
            Assert.True(Marked.Remove(unit), "It is not marked");
    }

    static string? TermOf(string command, Fields fields) =>
        command switch
        {
            "storyMessage" => fields.Text("m"),
            "levelMessage" => fields.Text("message"),
            "levelCommand" when fields.Text("c") == "tob" => fields.Text("t"),
            _ => null,
        };
}
