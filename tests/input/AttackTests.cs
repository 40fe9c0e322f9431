/*
 * Checks whom the attack key picks and when the order goes out. The tests place units around the
 * hero, who stands at the origin, strike with Space and read the target from the orders the
 * recording server has received. Each read empties that record, so it covers just the time since
 * the one before.
 */
namespace Tests;

public sealed class AttackTests : InputTest
{
    const int Far = 7,
        Creep = 8,
        Weak = 9,
        Foe = 10;

    void Strike() => Host.Hold(Keys.Space, 0);

    int Target() => Orders("ControlAttackTarget")[0].Int("targetId");

    [Fact]
    public void The_attack_button_takes_the_weakest_in_reach_but_legends_before_all_others()
    {
        // This one has the least health, but at a distance of 9 it is out of reach.
        Create(Far, "creepMelee", new(9, 0), health: 1);
        Create(Creep, "creepMelee", new(2, 0), health: 90);
        Strike();
        Assert.Equal(Creep, Target());
        Create(Weak, "creepMelee", new(-2, 0), health: 20);
        Strike();
        Assert.Equal(Weak, Target());
        // Full health would put this one last if it were not a legend.
        Create(Foe, "hero", new(0, 1), health: 100);
        Strike();
        Assert.Equal(Foe, Target());
        Assert.Same(Game.units[Foe], UserInterface.instance!.unitControlEffect.CurrentTarget);
    }

    [Fact]
    public void Barracks_and_a_beaten_dragon_are_spared_because_nothing_harms_them()
    {
        // Both have 1 health and stand nearer than the creep, so they would be chosen if they
        // counted as targets.
        Create(Weak, "barracks", new(1, 0), health: 1);
        Create(Far, "riverDragon", new(-1, 0), health: 1).SetAnimationOverride("Beaten", 1, loops: true);
        Create(Creep, "creepMelee", new(2, 0), health: 90);
        Strike();
        Assert.Equal(Creep, Target());
    }

    [Fact]
    public void The_mark_is_taken_off_a_dragon_that_is_beaten()
    {
        var dragon = Create(Far, "riverDragon", new(1, 0));
        Strike();
        Assert.Same(dragon, UserInterface.instance!.unitControlEffect.CurrentTarget);
        // The animation override is what makes the dragon count as beaten; the next frame must
        // then drop the mark.
        dragon.SetAnimationOverride("Beaten", 1, loops: true);
        Host.Frame();
        Assert.Null(UserInterface.instance.unitControlEffect.CurrentTarget);
    }

    [Fact]
    public void A_held_key_attacks_nobody_once_the_legend_is_no_longer_controlled()
    {
        Create(Creep, "creepMelee", new(2, 0));
        // The creep is in reach, so nothing but the loss of control holds the attack back.
        Do("controlEnd", new());
        Host.Frame();
        Host.Hold(Keys.Space, 0.5f);
        Assert.Empty(Orders("ControlAttackTarget"));
    }

    [Fact]
    public void The_legend_walks_up_to_a_nearby_enemy_and_attacks_when_in_reach()
    {
        Create(Creep, "creepMelee", new(4, 0)); // reach is 2.9
        Strike();
        Assert.Empty(Orders("ControlAttackTarget"));
        Host.Run(1);
        // The walk may end once the creep is in reach, at 4 - 2.9 = 1.1; the rest is room for the
        // last step.
        Assert.InRange(Game.units[Hero].position.X, 1.1f, 1.3f);
        Assert.Equal(Creep, Target());
        Assert.DoesNotContain(Orders("j"), step => step.Float("vx") < 0);
    }

    [Fact]
    public void A_wood_in_between_hides_a_nearby_enemy()
    {
        // A wall 100 long between x = 3 and 3.2. Without it, a creep at the same place makes the
        // hero walk.
        var wood = new SceneObject("Wood")
        {
            new PolygonCollider { Layer = "Boundaries", Points = [new(3, -50), new(3.2f, -50), new(3.2f, 50), new(3, 50)] },
        }.Spawn();
        Create(Creep, "creepMelee", new(4, 0));
        Strike();
        Host.Run(0.5f);
        Assert.Equal(0, Game.units[Hero].position.X);
        wood.DestroyNow();
    }
}
