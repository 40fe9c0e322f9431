/*
 * Checks how units move between the goals that the server sends. Hear imitates a bad connection:
 * it queues goals with a random delay and passes the due ones to Walk. The long tests call it
 * before every frame and compare the unit with the ideal way, while the short ones send single
 * goals. The frame count serves as the clock, at 60 frames a second.
 */
namespace Tests;

public sealed class WalkTests : UnitTest
{
    const float Speed = 2;

    /// <summary>
    /// The fixed seed gives the same delays and losses in each run. xUnit makes a new instance for
    /// every test, so neither the dice nor the queue carries over.
    /// </summary>
    readonly Random dice = new(7);
    readonly Queue<(float Time, Vector2 Goal)> onTheWay = [];

    // Every 0.2 seconds the server sends where the unit will be half a second later. A message takes up to 0.1 seconds,
    // and one in fifty is lost.
    void Hear(Unit unit, int frame, Func<float, Vector2> way)
    {
        if (frame % 12 == 0 && dice.Next(50) > 0)
            onTheWay.Enqueue((Time.Now + 0.1f * dice.NextSingle(), way(frame / 60f + 0.5f)));
        // Several messages can be due in one frame. Dequeue inside the call takes the entry just
        // peeked at, so x and y belong together and the loop moves on.
        while (onTheWay.TryPeek(out var next) && next.Time <= Time.Now)
            Walk(unit, next.Goal.X, 0.5f, onTheWay.Dequeue().Goal.Y);
    }

    [Fact]
    public void A_walk_over_a_bad_connection_is_steady()
    {
        var unit = Create("fighter", 1, 0);
        var run = unit.skeletalAnimation!.Skeleton.Model.Find("Run")!;
        for (int frame = 0; frame < 60 * 60; frame++)
        {
            float before = unit.position.X;
            Hear(unit, frame, time => new(Speed * time, 0));
            // The camera goes along so that the unit stays on the screen; one off the screen may
            // be treated differently.
            Camera.Main!.Owner.Position = unit.Owner.Position;
            host.Frame();
            // The first second is for getting into step and is not judged.
            if (frame < 60)
                continue;
            float pace = (unit.position.X - before) * 60;
            // At a speed of 2 the pace may vary between 0.6 and 2.82, so the unit neither stops
            // nor leaps when a message is late or lost.
            Assert.InRange(pace, 0.3f * Speed, 1.41f * Speed);
            // The unit may lag 0.3 seconds behind the ideal way, and be ahead by no more than the
            // half second that the goals look forward.
            Assert.InRange(unit.position.X, Speed * (frame / 60f - 0.3f), Speed * (frame / 60f + 0.5f));
            Assert.Equal("Run", Animation(unit));
            // The ground that the feet cover in a second: one stride per run of the animation, at
            // its present speed and the unit's size.
            float steps = unit.skeletalAnimation.Skeleton.Current(0)!.TimeScale * run.Stride * unit.scale / run.Duration;
            Assert.Equal(pace, steps, 0.02f); // no foot slides
        }
    }

    [Fact]
    public void After_a_standstill_of_the_game_everybody_is_where_they_have_gone()
    {
        var unit = Create("fighter", 1, 0);
        Walk(unit, 1, 0.5f);
        host.Frame(15);
        Walk(unit, 5, 0.5f);
        host.Frame();
        Assert.Equal(5, unit.position.X, 0.01f);
    }

    [Fact]
    public void Nobody_turns_to_and_fro_on_a_way_up_the_screen()
    {
        var unit = Create("fighter", 1, 0);
        int turns = 0;
        for (int frame = 0; frame < 20 * 60; frame++)
        {
            int before = unit.DirectionFacing;
            // The x of the goals jumps about between 0 and 0.1 while y climbs steadily. One turn
            // is allowed, for the start.
            Hear(unit, frame, time => new(0.1f * dice.NextSingle(), Speed * time));
            Camera.Main!.Owner.Position = unit.Owner.Position;
            host.Frame();
            turns += unit.DirectionFacing != before ? 1 : 0;
        }
        Assert.InRange(turns, 0, 1);
    }

    [Fact]
    public void A_unit_that_is_only_pushed_aside_keeps_its_facing_and_animation()
    {
        var unit = Create("fighter", 1, 0);
        unit.UpdateDirectionFacing(1, force: true);
        for (int i = 1; i <= 5; i++)
        {
            // Each push is 0.1 to the left, against the facing, and the next comes before its half
            // second is over. The last goal, -0.5, must still be reached.
            Walk(unit, -0.1f * i, 0.5f);
            host.Run(0.2f);
            Assert.Equal((1, "Stand"), (unit.DirectionFacing, Animation(unit)));
        }
        host.Run(1);
        Assert.Equal(-0.5f, unit.position.X, 0.001f);
    }

    [Fact]
    public void A_plant_that_is_pushed_glides_to_its_new_place()
    {
        AllowMadeUpContent(); // no legend has planted it
        var plant = Create("PlantTurret", 1, 0);
        host.Run(3);
        Walk(plant, 0.6f, 0, more: data => data.Put("w", 0f));
        host.Run(0.3f);
        // The goal came with zero seconds, yet after 0.3 the plant is only partly there: it must
        // not jump.
        Assert.InRange(plant.position.X, 0.1f, 0.5f);
        Assert.Equal("Stand", Animation(plant));
        host.Run(1);
        Assert.Equal(0.6f, plant.position.X, 0.001f);
    }

    [Fact]
    public void A_late_unit_off_the_screen_keeps_its_place_while_the_match_stands_still()
    {
        var unit = Create("creepMelee", 1, 50);
        Walk(unit, 51, 0);
        // The goal is a whole unit away and due at once, but with time stopped the frame must not
        // carry the creep there.
        Time.Scale = 0;
        host.Frame();
        Assert.Equal(50, unit.position.X);
    }

    // Plain goals are the server's late answer to the player's own steering. The fighter's charge is steered too.
    [Theory]
    [InlineData("magician", 4)]
    [InlineData("fighter", 1)]
    public void A_steered_legend_only_goes_where_the_player_or_a_dash_takes_it(string legend, float end)
    {
        var unit = Create(legend, 1, 0);
        unit.IsInClientJoystickMode = true;
        Walk(unit, 3, 0.5f);
        host.Run(1);
        Assert.Equal(0, unit.position.X);
        // With f set the goal counts in spite of the joystick, while the plain one before it moved
        // nothing.
        Walk(unit, 1, 0.5f, more: data => data.Put("f", true));
        host.Run(1);
        Assert.Equal(1, unit.position.X, 0.001f);
        // The dash takes the magician on to 4. The fighter ignores it and stays at 1, where the
        // forced goal left him.
        Walk(unit, 4, 0.3f, more: data => data.Put("ds", true).Put("w", 10f));
        host.Run(1);
        Assert.Equal(end, unit.position.X, 0.001f);
    }
}
