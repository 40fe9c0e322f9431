using Quorvale.Battlefield;

namespace Tests;

// A player's client loses the connection again and again, and is compared with one that stays in the same battle.
public sealed class ComingBackTests : MatchTest
{
    const int StepsPerSecond = (int)(1 / Battle.StepTime + 0.5f),
        StepsPerFrame = 4;

    // Seconds of the battle at which the player comes back, and how much later the two are compared.
    static readonly int[] returns = [100, 300, 500];
    const int Later = 8;

    // What a client is told in each step since it came.
    sealed record Report(int Since, List<(string Command, Fields Fields)[]> Steps);

    public ComingBackTests() => Allow("Could not load sound"); // the tips' voices

    // Between them these two have every kind of legend.
    [Theory]
    [InlineData(0)]
    [InlineData(2)]
    public void Whoever_comes_back_sees_what_the_others_see(uint seed)
    {
        var expected = Watch(Play(seed, 0).Single(), [.. returns.Select(time => time + Later)]);
        var found = Play(seed, returns).SelectMany(report => Watch(report, report.Since + Later));
        foreach (var (stayed, back) in expected.Zip(found))
        {
            Assert.Equal(stayed.Keys, back.Keys);
            foreach (string what in stayed.Keys)
                Assert.True(MathF.Abs(stayed[what] - back[what]) < 1, $"{what}: {stayed[what]}, but after coming back {back[what]}");
        }
    }

    // The same seed makes the same battle. At each of these times the player's client comes anew.
    static List<Report> Play(uint seed, params int[] arrivals)
    {
        var battle = Battlefields.Begin(seed, isHuman: true);
        var broadcaster = new Broadcaster(battle);
        var scoreboard = new Scoreboard(battle, broadcaster);
        var (player, legends) = (battle.Sides[0].Commanders[0], battle.Sides[0].Legends);
        List<Report> reports = [];
        battle.Listener = broadcaster;
        legends[0].Directives.Be(Stance.Aggressive);
        for (int step = 0; step <= (returns[^1] + Later) * StepsPerSecond; step++)
        {
            bool isFullSecond = step % StepsPerSecond == 0;
            if (isFullSecond && arrivals.Contains(step / StepsPerSecond))
            {
                broadcaster.Views.ToList().ForEach(view => broadcaster.Leave(view));
                var view = new ClientView(battle, player, player.Name, 1) { IsReady = true };
                view.Look(new(99), new(1)); // all buildings and the own legends are known from everywhere
                broadcaster.Join(view);
                reports.Add(new(step / StepsPerSecond, []));
            }
            if (isFullSecond && returns.Contains(step / StepsPerSecond + 1)) // the player misses all this
            {
                battle.Loot.Drop(10, default, player);
                legends[0].Directives.Objective = new(ObjectiveKind.TargetEntity, battle.Sides[1].Core);
                legends[1].Harm(1e6f, DamageType.Pure, null);
            }
            battle.Step();
            scoreboard.Update();
            foreach (var view in broadcaster.Views)
            {
                view.Update();
                reports[^1].Steps.Add([.. view.Take()]);
            }
        }
        return reports;
    }

    // Returns what the player sees at these times.
    List<SortedDictionary<string, float>> Watch(Report report, params int[] times)
    {
        List<SortedDictionary<string, float>> seen = [];
        Scenes.Load("Town");
        Host.Frame();
        Tuner.Load(Battlefields.Tuning);
        Enter();
        for (int step = 0; seen.Count < times.Length; step++)
        {
            foreach (var (command, fields) in report.Steps[step])
                Game.instance!.ProcessCommand(command, fields);
            if (step % StepsPerFrame == 0)
                Host.Frame(StepsPerFrame * Battle.StepTime);
            if (step % StepsPerSecond == 0)
                Server.Say("h", new()); // or the client would time out
            if (step == (times[seen.Count] - report.Since) * StepsPerSecond)
                seen.Add(Look());
        }
        return seen;
    }

    // The texts say what it is, the numbers how much there is of it.
    static SortedDictionary<string, float> Look()
    {
        var game = Game.instance!;
        var seen = new SortedDictionary<string, float>(StringComparer.Ordinal)
        {
            ["gold"] = game.gold / 10,
            ["clock"] = game.time,
            ["coins"] = World.FindAll<CollectGold>().Count,
        };
        foreach (var unit in game.units.Values.Where(unit => unit.Exists()))
        {
            string name = $"{unit.id} {unit.unitClass}{(unit.isDead ? ", fallen" : "")}";
            seen[$"{name}, level"] = unit.lvl;
            if (!unit.isDead)
            {
                seen[$"{name}, health in tenths"] = 10 * unit.health / unit.maxHealth;
                seen[$"{name}, place from the left in twos"] = unit.position.X / 2;
                seen[$"{name}, place from below in twos"] = unit.position.Y / 2;
            }
            foreach (var item in unit.inventory)
                seen[$"{name}, {item}"] = 1;
            foreach (var effect in unit.activeStatusEffects.Where(effect => effect.isActive))
                seen[$"{name}, {effect.statusName}"] = effect.remainingTime;
            foreach (var spell in unit.spells)
                seen[$"{name}, spell {spell.id}"] = spell.timeLeftOnCooldown;
        }
        foreach (var (id, effect) in Effect.effectMap.Where(effect => effect.Value.Exists()))
            seen[$"{id} {effect.Name}"] = 1;
        foreach (var card in Hud.instance!.hudUnitSelectMenu!.unitCards)
            seen[$"card {card.id}, {card.Lane}, level {card.LevelText.Text}, {card.objectivePanel.Active}"] = 1;
        foreach (var (legend, tally) in game.unitStats)
            seen[$"{legend}, {tally.Kills}, {tally.Deaths}, {tally.Assists}"] = 1;
        return seen;
    }
}
