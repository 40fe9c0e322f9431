/*
 * Plays server messages to single legends and checks the animation, effects and movement that the
 * client shows. A test creates units by kind and id, sends commands through Say or calls the unit
 * directly, and lets host.Run pass the time until the next check. Effects sent with "e" are
 * addressed by their own id, 70 here, and are taken away by a second message with "r". Put covers
 * the states that a unit is in.
 */
namespace Tests;

// Behaviour that is special to a single legend.
public sealed class LegendTests : UnitTest
{
    /// <summary>
    /// Sends the list of states for one unit. Names are turned into ids through the tuning tables,
    /// and "w" is written only when a count is given. Calling it without states sends an empty
    /// list, which is how the tests end a mode.
    /// </summary>
    void Put(int unit, params (string Status, int? W)[] states)
    {
        var list = new FieldList();
        foreach (var (status, w) in states)
        {
            var state = new Fields().Put("id", (int)Tuner.Section("effects")[status]["id"].Number).Put("d", 0f).Put("t", 0f);
            list.Add(w is { } count ? state.Put("w", count) : state);
        }
        Say("effects", new Fields().Put("id", unit).Put("e", list));
    }

    [Theory]
    [InlineData(2, 0, "BasicAttack")]
    [InlineData(1, 2, "Attack_High")]
    [InlineData(-1, 2, "Attack_High")]
    [InlineData(-1, -2, "Attack_Low")]
    [InlineData(-2, 0.5f, "BasicAttack")]
    public void The_flamekeeper_aims_up_and_down(float x, float y, string animation)
    {
        var keeper = Create("pyromaniac", 1, 0);
        Create("ogre", 2, x, y, isOwn: false);
        keeper.Attack(0.6f, 2);
        Assert.Equal(animation, Animation(keeper));
        var flame = Assert.Single(All<FlameDistance>()).Owner;
        // The flame itself turns through the full circle, so a foe at (-1, 2) gives about 117
        // degrees.
        Assert.Equal(MathF.Atan2(y, x) * 180 / MathF.PI, flame.Angle, 1f);
        // Just past the attack's 0.6 s, when the keeper must be idle again.
        host.Run(0.65f);
        Assert.Equal("Stand", Animation(keeper));
        host.Run(5);
        Assert.Empty(All<FlameDistance>());
    }

    [Fact]
    public void The_healer_walks_backwards_rather_than_lose_sight_of_her_patient()
    {
        var healer = Create("healer", 1, 0);
        Create("fighter", 2, 3);
        Put(1, ("healerChannel", null));
        Say("e", new Fields().Put("id", 70).Put("p", "healingBeam").Put("f", 1).Put("t", 2));
        host.Run(0.2f);
        Assert.Equal("Stand2", Animation(healer));
        Walk(healer, -3, 2);
        host.Run(0.2f);
        // The patient stands at 3 and the healer heads for -3, yet she keeps facing right. Moving
        // towards him below uses another walk.
        Assert.Equal(("Walk3", 1), (Animation(healer), healer.DirectionFacing));
        Walk(healer, 2, 2);
        host.Run(0.2f);
        Assert.Equal("Walk2", Animation(healer));
        // The beam and the channelling state are separate messages, so both have to be ended.
        Say("e", new Fields().Put("id", 70).Put("r", true));
        Put(1);
        host.Run(1.5f);
        Assert.Empty(All<HealBeamEffect>());
    }

    [Fact]
    public void The_ogre_fights_with_his_fists_while_in_melee_mode()
    {
        var ogre = Create("ogre", 1, 0);
        Put(1, ("ogreMeleeMode", null));
        ogre.Attack(0.8f, -1);
        Assert.Contains("Fists", Animation(ogre));
        // The attack of 0.8 s is over, and the idle pose has to respect the mode too.
        host.Run(1);
        Assert.Equal("StandFists", Animation(ogre));
        Put(1);
        ogre.Attack(0.8f, -1);
        Assert.Equal("BasicAttack", Animation(ogre));
    }

    // The server confirms the melee mode in the middle of the spell, and ends it in the middle of anything.
    [Fact]
    public void The_ogre_stands_with_bare_fists_from_his_spell_to_the_end_of_the_mode()
    {
        var ogre = Create("ogre", 1, 0);
        ogre.CastSpell(0);
        host.Run(0.8f);
        // Arrives while the spell's animation is still playing; the pose is checked only after it.
        Put(1, ("ogreMeleeMode", null));
        host.Run(1);
        Assert.Equal("StandFists", Animation(ogre));
        ogre.Attack(0.8f, -1);
        // The mode ends during the punch, so the idle pose afterwards must be chosen from the
        // current state and not from the one at the start of the attack.
        Put(1);
        host.Run(1);
        Assert.Equal("Stand", Animation(ogre));
    }

    [Fact]
    public void The_lights_of_the_spooky_oak_stay_with_him()
    {
        var oak = Create("treeEnt/Spooky", 1, 0);
        for (int i = 0; i < 10; i++)
        {
            Walk(oak, 3 * i, 1);
            host.Run(1);
            Assert.All(All<WispAI>(), light => Assert.InRange(MathF.Abs(light.Owner.X - oak.Owner.X), 0, 2));
        }
        // Assert.All passes on an empty list, so without this line the loop could succeed with no
        // lights at all.
        Assert.NotEmpty(All<WispAI>());
    }

    [Fact]
    public void As_many_wisps_as_the_server_says_circle_the_oaks_wand()
    {
        var oak = Create("treeEnt", 1, 0);
        Put(1, ("treeEntWisps", 3));
        host.Frame();
        Assert.Equal(3, All<OrbitalWisp>().Count);
        // A sudden jump of 20, after which the wisps have 0.1 s to be back within 0.2 of the wand.
        oak.SetPlace(new(20, 0));
        host.Run(0.1f);
        Assert.All(All<OrbitalWisp>(), wisp => Assert.InRange(Vector3.Distance(wisp.Owner.Position, oak.GetWeaponLaunchPoint()), 0, 0.2f));
        oak.Owner.DestroyNow();
        host.Frame();
        // Inactive ones are searched too, since a wisp left without a parent would otherwise
        // escape the check.
        Assert.DoesNotContain(World.FindAll<OrbitalWisp>(withInactive: true), wisp => wisp.Owner.Parent == null); // others are pooled
    }

    [Fact]
    public void The_cannoneer_is_in_the_air_as_long_as_the_tables_say()
    {
        var man = Create("cannonMan", 1, 0);
        man.CastSpell(0);
        // The flight of 5 / 7.5 = 0.67 s has to end between the two checks, 0.3 s and 0.75 s after
        // the cast.
        host.Run(0.3f);
        Assert.Equal("Launch-Air-Time", Animation(man));
        host.Run(0.45f); // 5 units at 7.5 a second
        Assert.Equal("Launch-Land", Animation(man));
        host.Run(1);
        Assert.Equal("Stand", Animation(man));
    }

    [Fact]
    public void The_archers_fire_is_out_from_a_shot_to_the_next_arrow()
    {
        var archer = (ElvenArcher)Create("elvenArcher", 1, 0);
        Say("e", new Fields().Put("id", 70).Put("p", "elvenArcherBurnActivatedStatus").Put("t", 1));
        var fire = archer.arrowInHand!.fire;
        archer.Attack(1, -1);
        Assert.False(fire.IsActive);
        // Still within the attack of 1 s: the fire returns with the next arrow, before the
        // animation ends.
        host.Run(0.9f);
        Assert.True(fire.IsActive);
        Say("e", new Fields().Put("id", 70).Put("r", true));
        Assert.Null(archer.arrowInHand);
        // Attacking without an arrow in hand has nothing to assert; it must merely run through
        // without an exception.
        archer.Attack(1, -1);
        host.Run(1);
    }

    [Fact]
    public void The_archers_fire_is_out_of_sight_with_her()
    {
        Create("elvenArcher", 1, 0, isOwn: false);
        Say("e", new Fields().Put("id", 70).Put("p", "elvenArcherBurnActivatedStatus").Put("t", 1));
        // Shows that the fire was there, so that the empty list below means something.
        Assert.Single(All<FireArrowInHandEffect>());
        Say("d", new Fields().Put("id", 1));
        host.Run(0.1f);
        Assert.Empty(All<FireArrowInHandEffect>());
    }

    [Fact]
    public void A_steered_knight_ignores_dashes_but_follows_forced_moves()
    {
        var knight = Create("fighter", 1, 0);
        knight.IsInClientJoystickMode = true;
        // The extra fields mark the movement: "ds" is ignored while the player steers, "f" is
        // obeyed.
        Walk(knight, 5, 0.5f, more: data => data.Put("ds", true));
        host.Run(0.2f);
        Assert.Equal(0, knight.position.X);
        Walk(knight, 5, 0.5f, more: data => data.Put("f", true).Put("w", 10f));
        host.Run(0.2f);
        Assert.True(knight.position.X > 1);
    }

    [Fact]
    public void The_magician_knows_three_tricks()
    {
        var magician = Create("magician", 1, 0);
        void Ask(int trick) => Say("customUnitCommand", new Fields().Put("id", 1).Put("r", trick));
        Ask(0);
        host.Run(1);
        Assert.Equal("RabbitsStill", Animation(magician));
        // Only 0 to 2 are tricks; another number leaves the running animation alone.
        Ask(3);
        Assert.Equal("RabbitsStill", Animation(magician));
        Ask(1);
        Assert.Equal("OutOfRabbits", Animation(magician));
        host.Run(1.2f);
        Ask(2);
        Assert.Equal("CardCatch", Animation(magician));
    }
}
