/*
 * Plays whole lessons through a Classroom, with pupils who follow the hand and with clumsy ones,
 * and checks that side 0 wins. The shared Play lets a pupil begin and then step until there is a
 * winner or time runs out. The other tests drive the room themselves up to a certain moment and
 * examine one rule there, such as when the core can be harmed or what a returning client is shown.
 */
using Tests;

namespace Quorvale.Battlefield;

public class LessonTests : ServerTest
{
    /// <summary>
    /// The numbers are the least and the most seconds that the battle may take.
    /// </summary>
    [Theory]
    [InlineData("goblinTutorial1", 240, 360)]
    [InlineData("goblinTutorial2", 150, 720)]
    [InlineData("goblinTutorial3", 240, 900)]
    [InlineData("goblinLevel3", 100, 900)]
    [InlineData("goblinLevel4", 100, 900)]
    [InlineData("simplifiedTutorial", 100, 1000)]
    public void Whoever_follows_the_hand_wins_in_good_time(string level, float least, float most)
    {
        var room = new Classroom(Server.World, level);
        Play(room, new(room));
        Assert.InRange(room.Battle.Time, least, most);
        var translations = Resources.ReadJson("texts/lessons.json");
        Assert.All(room.Said, term => Assert.True(translations.Has(term), term));
    }

    [Theory]
    [InlineData("goblinTutorial1")]
    [InlineData("goblinTutorial2")]
    [InlineData("goblinTutorial3")]
    public void So_does_whoever_does_it_early_twice_or_never_or_dies(string level)
    {
        // These are factories because each pupil needs a room of its own; a played room already
        // has its winner.
        var kinds = new Func<Classroom, Pupil>[]
        {
            room => new EagerPupil(room),
            room => new DoublingPupil(room),
            room => new SleepingPupil(room),
            room => new RecklessPupil(room),
            room => new ReturningPupil(room),
        };
        foreach (var kind in kinds)
        {
            var room = new Classroom(Server.World, level);
            Play(room, kind(room));
        }
    }

    // While the two differ, clients show the bar of a cage that nobody has harmed.
    [Theory]
    [InlineData("goblinTutorial1")]
    [InlineData("goblinTutorial2")]
    [InlineData("goblinTutorial3")]
    public void Buildings_are_as_healthy_as_clients_believe(string level) =>
        Assert.All(
            new Classroom(Server.World, level).Battle.Units.OfType<Building>(),
            building => Assert.Equal(Reports.Stats(building).Int("h"), building.Health)
        );

    [Fact]
    public void The_last_core_waits_for_the_player()
    {
        var room = new Classroom(Server.World, "goblinLevel4");
        var foes = room.Battle.Sides[1];
        while (!room.Said.Contains("Destroy the core"))
        {
            room.Order(room.Hero, "Aggressive");
            room.Step();
        }
        room.Order(room.Hero, "Control");
        // Front towers fall first, because false sorts before true.
        foreach (var tower in foes.Towers.OrderBy(tower => !tower.IsFront).ToList())
            tower.Harm(float.MaxValue, DamageType.Pure, null);
        room.Hero.Place = foes.Core.Place - new Vector2(7, 0);
        room.Step();
        Assert.True(foes.HasOpenBase);
        // An open base alone isn't enough: with the hero 7 away the core can't be harmed, with the
        // hero 4 away it can.
        Assert.False(foes.Core.CanBeHarmed);
        room.Hero.Place = foes.Core.Place - new Vector2(4, 0);
        room.Step();
        Assert.True(foes.Core.CanBeHarmed);
    }

    [Fact]
    public void What_the_pupil_buys_comes_at_once()
    {
        const float opening = 45; // until then it does in every match
        var room = new Classroom(Server.World, "goblinTutorial1");
        var pupil = new Pupil(room);
        while (room.Hero.Bag.Items.Count == 0)
            pupil.Step();
        // Neither the opening nor a stay at home can explain the items here, so the lesson must
        // have let them through.
        Assert.True(room.Battle.Time > opening && !room.Hero.IsAtHome);
        Assert.All(room.Hero.Bag.Items, item => Assert.True(item.IsUsable));
    }

    [Fact]
    public void Whoever_comes_back_finds_the_goal_and_the_way_marked_again()
    {
        var room = new Classroom(Server.World, "goblinTutorial1");
        while (room.Marked.Count == 0)
            room.Step();
        // A copy, because Enter clears the set.
        int[] marked = [.. room.Marked];
        room.Enter();
        // ToList makes the five steps run here. A lazy query would leave Marked empty at the next
        // check.
        var told = Enumerable.Range(0, 5).SelectMany(_ => room.Step()).ToList();
        Assert.Equal(marked, room.Marked);
        Assert.Single(told, one => one.Fields.Text("c") == "line");
    }

    [Fact]
    public void A_task_that_is_only_given_up_is_not_ticked_off()
    {
        var room = new Classroom(Server.World, "goblinTutorial1");
        // Step both advances the lesson and returns its messages, so each message up to the
        // awaited line is checked. A "tob" message among them must not carry the field "f".
        while (!room.Said.Contains("Topple the dummy"))
            Assert.DoesNotContain(room.Step(), told => told.Fields.Text("c") == "tob" && told.Fields.Has("f"));
    }

    static void Play(Classroom room, Pupil pupil)
    {
        // A pupil who gets stuck fails after these seconds of battle, with all that the lesson has
        // said in the message.
        const float longest = 1200;
        pupil.Begin();
        while (room.Battle.Winner == null && room.Battle.Time < longest)
            pupil.Step();
        Assert.True(
            room.Battle.Winner == 0,
            $"{pupil.GetType().Name} has not won after {room.Battle.Time} s:\n{string.Join('\n', room.Said)}"
        );
    }
}
