/*
 * Works the first spell button with presses, drags and releases and checks which cast orders reach
 * the server. Learn puts a spell on the button, Cast plays one whole gesture, and Describe turns
 * each order into text with its target, its point or neither. The expected aims rest on the
 * constructor, which sets a foe at (3, 0) and an own legend at (-3, 0), with the hero between them
 * at the origin.
 */
namespace Tests;

public sealed class CastTests : InputTest
{
    const int Foe = 7,
        Friend = 8;

    // On a screen of 1280×720.
    static readonly Vector2 button = new(1056, 70),
        cancelArea = new(1200, 430);

    readonly Unit hero;

    public CastTests()
    {
        hero = Game.units[Hero];
        Create(Foe, "hero", new(3, 0), health: 60);
        Create(Friend, "hero", new(-3, 0), isOwn: true, health: 30);
    }

    // Puts the spell on the first spell button.
    Unit.Spell Learn(string name)
    {
        var spell = hero.spells.Find(spell => spell.GetTitle() == name)!;
        Hud.instance!.controlInterface!.controlSpellButtons[0].Init(hero, SpellButton.Type.SPELL, spell, isFullInit: true);
        Host.Frame();
        return spell;
    }

    /// <summary>
    /// Presses the button, drags through the places in turn and releases at the last; without
    /// places it is a tap. An empty result means that no order but the joystick's was sent.
    /// </summary>
    string Cast(params Vector2[] way)
    {
        Host.PointerDown(button);
        foreach (var place in way)
            Host.PointerDown(place);
        Host.PointerUp();
        return string.Join(", ", Orders().Select(Describe));
    }

    static string Describe(Fields order) =>
        order.Text("c")
        + (
            order.Has("t") ? $" at {order.Int("t")}"
            : order.Has("x") ? $" to {order.Float("x"):0.00} {order.Float("y"):0.00}"
            : ""
        );

    /// <summary>
    /// A tap aims at the foe: rain lands on it at 3, while charge and fan go their full range of 5
    /// towards it. The drag leads along y, where distances shrink by the ellipseRatio of 0.668.
    /// Charge and fan still go the full range, 5 × 0.668 = 3.34, but rain goes as far as the drag
    /// says: half of 4 is 2, and 2 × 0.668 = 1.34.
    /// </summary>
    [Theory]
    [InlineData("shout", "ControlCast", "ControlCast")]
    [InlineData("strike", "ControlCast at 7", "ControlCast at 7")]
    [InlineData("charge", "ControlCast to 5.00 0.00", "ControlCast to 0.00 3.34")]
    [InlineData("rain", "ControlCast to 3.00 0.00", "ControlCast to 0.00 1.34")]
    [InlineData("beam", "ControlCast, ControlCastEnd", "ControlCast, ControlCastEnd")]
    [InlineData("fan", "ControlCast to 5.00 0.00", "ControlCast to 0.00 3.34")]
    [InlineData(
        "flame",
        "ControlCast to 3.00 0.00, ControlCast to 5.00 0.00",
        "ControlCast to 3.00 0.00, ControlCastContinuous to 0.00 3.34, ControlCast to 0.00 3.34"
    )]
    public void A_spell_aims_itself_or_goes_where_the_drag_leads(string name, string tapped, string dragged)
    {
        Learn(name);
        Assert.Equal(tapped, Cast());
        Assert.Equal(dragged, Cast(button + new Vector2(0, 40))); // half the way to the rim
    }

    [Fact]
    public void A_target_is_marked_only_while_the_player_aims()
    {
        Learn("hex");
        var mark = Game.units[Foe].targetingDisplay!.targetShadow!;
        Host.PointerDown(button);
        Assert.True(mark.Active);
        Host.PointerUp();
        Assert.Equal("ControlCast at 7", string.Join(", ", Orders().Select(Describe)));
        Host.Frame();
        Assert.False(mark.Active);
    }

    [Fact]
    public void Buildings_draw_no_spell_because_none_harms_them()
    {
        // With the foe dead, the barracks at 1 are nearer than the creep at 2 and must still be
        // passed over.
        Game.units[Foe].Death();
        Create(9, "barracks", new(1, 0));
        Create(10, "creepMelee", new(2, 0));
        Learn("rain");
        Assert.Equal("ControlCast to 2.00 0.00", Cast());
    }

    [Theory]
    [InlineData("shout")]
    [InlineData("strike")]
    [InlineData("charge")]
    [InlineData("rain")]
    public void Releasing_over_the_cancel_area_casts_nothing(string name)
    {
        Learn(name);
        Assert.Equal("", Cast(button + new Vector2(0, 40), cancelArea));
        // Here the pointer only crosses the cancel area and is released over the button, so the
        // spell goes out: the place of release decides.
        Assert.NotEqual("", Cast(cancelArea, button));
    }

    [Fact]
    public void A_held_spell_ends_with_the_press_wherever_that_leads()
    {
        Learn("flame");
        // The press has already sent an order, so the last one is what counts: releasing must
        // still send the closing cast.
        Assert.StartsWith("ControlCast to", Cast(cancelArea).Split(", ")[^1]);
    }

    [Fact]
    public void What_cannot_be_cast_sends_nothing()
    {
        var spell = Learn("rain");
        spell.timeLeftOnCooldown = 3;
        Assert.Equal("", Cast(button + new Vector2(0, 40)));
        spell.timeLeftOnCooldown = 0;
        // One short of the 10 mana that each spell costs in InputTest.
        hero.mana = 9;
        Assert.Equal("", Cast());
        hero.mana = 10;
        Assert.Equal("ControlCast to 3.00 0.00", Cast()); // the failed drag leaves no aim behind
    }

    [Fact]
    public void A_spell_without_aim_goes_where_the_keys_steer()
    {
        Learn("shout");
        Host.KeyDown(Keys.W);
        Host.Click(button);
        var order = Assert.Single(Orders());
        Assert.Equal((0, 1), (order.Float("jx"), order.Float("jy")));
    }

    [Fact]
    public void Without_smart_casting_a_tap_only_shows_the_range()
    {
        Learn("charge");
        Game.smartCast = false;
        // With smart casting the same tap would send an order at once.
        Assert.Equal("", Cast());
        Assert.True(Hud.instance!.controlSpellCast!.castRangeIndicator.IsOn);
    }

    [Fact]
    public void The_server_can_cancel_aiming()
    {
        Learn("rain");
        Host.PointerDown(button);
        Assert.True(Hud.instance!.controlSpellCast!.Owner.IsActive);
        // Arrives while the pointer is still down, so the release that follows must not cast
        // either.
        Do("FSCancel", new Fields().Put("id", Hero));
        Assert.False(Hud.instance.controlSpellCast.Owner.IsActive);
        Host.PointerUp();
        Assert.Empty(Orders());
    }
}
