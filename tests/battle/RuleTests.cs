/*
 * Checks the battle's rules directly, without orders or a connection: units are placed, harmed or
 * given effects, the battle runs for a while, and the outcome is compared. Hold keeps a legend
 * from acting by itself, Fell strikes a unit down in the name of side 0, and Until steps the
 * battle until something happens or time runs out. Tests that need another setup create a local
 * battle, which hides the field of the same name. Numbers come from the battle's rules where
 * possible, so that changing the balance doesn't break the tests.
 */
using Tests;

namespace Quorvale.Battlefield; // where `Unit` and `Tower` are the battle's, not the client's

public class RuleTests
{
    readonly Battle battle = Battlefields.Begin(isHuman: true);

    Legend Own => battle.Sides[0].Legends[0];
    Legend Foe => battle.Sides[1].Legends[0];

    /// <summary>
    /// The creep stands 4.5 from the tower and the hostile legend only 3, yet the creep is shot
    /// first. So it is not distance that decides, but the single point of harm that one legend then
    /// does to the other.
    /// </summary>
    [Fact]
    public void A_tower_shoots_creeps_until_a_legend_strikes_a_legend_before_it()
    {
        var tower = Tower("mid", isFront: true);
        Hold(Own, tower.Place - new Vector2(3, 0));
        Hold(Foe, tower.Place - new Vector2(2, 1));
        var creep = new Creep(battle, battle.Rules.Units["creepBig"], 0, tower.Lane!, tower.Place - new Vector2(4.5f, 0), default, 1);
        battle.Add(creep);
        battle.Run(0.5f);
        Assert.Equal(creep, tower.Target);
        Foe.Harm(1, DamageType.Pure, Own);
        battle.Run(0.5f);
        Assert.Equal(Own, tower.Target);
    }

    /// <summary>
    /// The front tower shields the rear one, and that shields the core, so only the first row can
    /// be harmed at the start. With both towers of the top lane gone, side 0 gets exactly one
    /// wave's worth of upgraded creeps, while the other lanes still bring plain ones. Felling the
    /// core decides the battle.
    /// </summary>
    [Fact]
    public void A_base_falls_row_by_row_and_an_open_lane_brings_better_creeps()
    {
        Unit[] rows = [Tower("top", isFront: true), Tower("top", isFront: false), battle.Sides[1].Core];
        Assert.Equal([true, false, false], rows.Select(row => row.CanBeHarmed));
        Fell(rows[0]);
        Assert.Equal([true, false], rows[1..].Select(row => row.CanBeHarmed));
        Fell(rows[1]);
        battle.Run(battle.Rules.Game.FirstWave + 0.1f);
        var upgraded = battle.Units.Where(unit => unit.Rules.Key.EndsWith("Upgraded")).ToList();
        Assert.Equal(battle.Rules.Game.Wave.Length, upgraded.Count(creep => creep.Side == 0));
        Assert.DoesNotContain(upgraded, creep => creep.Side == 1);
        Fell(rows[2]);
        Assert.Equal(0, battle.Winner);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_beaten_dragon_is_slain_for_rage_or_else_marches_for_its_victors(bool isSlain)
    {
        // Without waves and with all legends held at their starts, nobody else can interfere with
        // the dragon.
        battle.Waves.IsHalted = true;
        battle.Sides.SelectMany(side => side.Legends).ToList().ForEach(legend => Hold(legend, legend.Start));
        battle.Run(battle.Rules.Game.DragonFirst + 1);
        var dragon = battle.Units.OfType<Dragon>().Single();
        // The blow comes from Own, so side 0 counts as the victor. The dragon is beaten but still
        // alive, and waits to be slain or to change sides.
        Fell(dragon);
        Assert.Equal((true, 0), (dragon.IsAlive, dragon.BeatenBy));
        if (isSlain)
            dragon.Slay();
        // In both cases this dragon is gone by now: slain, it leaves rage behind; otherwise a unit
        // with the same rules fights for side 0.
        battle.Run(dragon.Rules.TimeTillAutomaticallyWillBeCaptured + 1);
        Assert.False(dragon.IsAlive);
        Assert.Equal(isSlain, Own.Effects.Has(EffectKind.Rage));
        Assert.Equal(!isSlain, battle.Units.Any(unit => unit.Rules == dragon.Rules && unit.Side == 0));
    }

    [Fact]
    public void Who_was_sent_to_the_dragon_leaves_it_once_it_is_beaten()
    {
        battle.Wild.BringDragon();
        battle.Run(0.1f);
        var dragon = battle.Units.OfType<Dragon>().Single();
        Own.Place = dragon.Place + new Vector2(2, 0);
        Own.Directives.Objective = new(ObjectiveKind.TargetEntity, dragon);
        // Shows that the objective holds while the dragon is unbeaten; otherwise the null at the
        // end would prove nothing.
        battle.Run(1);
        Assert.NotNull(Own.Directives.Objective);
        Fell(dragon);
        battle.Run(1);
        Assert.Null(Own.Directives.Objective);
    }

    /// <summary>
    /// Two legends wound the dragon, then one of them falls or is moved to its start. The other
    /// still stands beside it, so the dragon must stay near half its health; the bound of 0.6
    /// leaves some slack.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_monster_stays_wounded_while_anybody_still_fights_it(bool isFelled)
    {
        battle.Wild.BringDragon();
        battle.Run(0.1f);
        var dragon = battle.Units.OfType<Dragon>().Single();
        Hold(Own, dragon.Place + new Vector2(3, 0));
        var friend = battle.Sides[0].Legends[1];
        Hold(friend, dragon.Place - new Vector2(3, 0));
        dragon.Harm(dragon.Health / 2, DamageType.Pure, Own);
        dragon.Harm(1, DamageType.Pure, friend);
        if (isFelled)
            Fell(Own);
        else
            Hold(Own, Own.Start);
        battle.Run(0.5f);
        Assert.InRange(dragon.Health, 1, dragon.FullHealth * 0.6f);
    }

    [Fact]
    public void A_monster_waits_for_a_foe_whom_it_does_not_see_and_heals_once_that_takes_too_long()
    {
        battle.Wild.BringDragon();
        battle.Run(0.1f);
        var dragon = battle.Units.OfType<Dragon>().Single();
        Hold(Own, dragon.Place + new Vector2(2, 0));
        Own.Effects.Add(EffectKind.Stun, 9); // or it would strike, and be seen
        Own.Effects.Add(EffectKind.Invisible, 9);
        dragon.Harm(dragon.Health / 2, DamageType.Pure, Own);
        // After 3.8 seconds the dragon is still waiting with about half its health; one second
        // later it has healed completely. The patience under test therefore ends between 3.8 and
        // 4.8 seconds. The legend's full health shows that the dragon has not hurt it.
        battle.Run(3.8f);
        Assert.InRange(dragon.Health, 1, dragon.FullHealth * 0.6f);
        battle.Run(1);
        Assert.Equal((dragon.FullHealth, Own.FullHealth), (dragon.Health, Own.Health));
    }

    [Fact]
    public void Every_status_effect_changes_something_but_for_those_that_are_only_shown()
    {
        // Plays the same short fight in a new battle, with or without one effect, and describes
        // the outcome as text. Speed, walking, spells and hiding are read before the blows, health
        // after 1.5 seconds; the effect lasts 9, so it covers the whole fight. Equal texts mean
        // that the effect changed nothing. This relies on equal battles running equally.
        static string Fate(EffectKind? effect)
        {
            var battle = Battlefields.Begin();
            Legend one = battle.Sides[0].Legends[0],
                foe = battle.Sides[1].Legends[0];
            Hold(one, new(-15, 0));
            Hold(foe, new(-15, 1));
            if (effect is { } kind)
                one.Effects.Add(kind, 9, 5, foe);
            string state = $"{one.Speed} {one.AttackSpeed} {one.CanWalk} {one.Spells[0].IsEnabled} {one.IsHiddenFrom(1)}";
            one.Harm(50, DamageType.Physical, foe);
            foe.Harm(50, DamageType.Physical, one);
            one.OnAttackLanded(foe, 0);
            battle.Run(1.5f);
            return $"{state} {one.Health} {foe.Health}";
        }

        // Must be listed in the order of the enum's values, as GetValues returns them sorted and
        // the comparison respects order. A new effect that is only shown belongs here too.
        EffectKind[] shown = [EffectKind.TreeEntWisps, EffectKind.HealerChannel, EffectKind.HomeBaseRegeneration];
        Assert.Equal(shown, Enum.GetValues<EffectKind>().Where(effect => Fate(effect) == Fate(null)));
    }

    [Fact]
    public void A_legend_that_shall_defend_stays_at_the_core_and_fights_what_comes()
    {
        var core = battle.Sides[0].Core;
        Own.Directives.GoTo("nex");
        battle.Run(45);
        Assert.InRange(Own.DistanceTo(core), 0, battle.Rules.Game.BaseRadius);
        var lane = battle.Map.Lanes["top"];
        // Nothing may happen at the core before this foe comes, so walking or being busy within
        // two seconds is the legend's answer to it.
        battle.Add(new Creep(battle, battle.Rules.Units["creepBig"], 1, lane, lane.At(0, 6), default, 1));
        Assert.True(Until(() => Own.Movement.IsWalking || Own.IsBusy, 2));
    }

    [Fact]
    public void A_legend_whose_player_opens_the_shop_goes_back_to_no_earlier_fight()
    {
        battle.Run(battle.Rules.Game.FirstWave + 1);
        var lane = battle.Map.Lanes["mid"];
        var creep = new Creep(battle, battle.Rules.Units["creepBig"], 1, lane, lane.At(0, 16), default, 1);
        battle.Add(creep);
        Own.Directives.Objective = new(ObjectiveKind.TargetEntity, creep);
        // Waits until the legend has really taken up the fight, so that there is an earlier fight
        // to go back to.
        Assert.True(Until(() => Own.Thought.EndsWith(creep.Name), 2));
        var place = lane.At(0, 8);
        Hold(Own, place);
        battle.Run(1);
        Own.Commander.Followed = Own;
        Own.Directives.Steering.Pause();
        battle.Run(0.5f);
        // The creep must still be alive, or the legend would have stayed for lack of a target
        // rather than because of the pause.
        Assert.Equal((true, place), (creep.IsAlive, Own.Place));
    }

    /// <summary>
    /// Both halves wait half a second longer than the channeling takes. After a blow of only 1 the
    /// legend must not be home by then; undisturbed, it must be.
    /// </summary>
    [Fact]
    public void A_blow_breaks_a_recall_and_peace_ends_it_at_home()
    {
        float time = battle.Rules.Game.TeleportChannelingTime + 0.5f;
        Hold(Own, new(-15, 0));
        Own.Recall.Start();
        Own.Harm(1, DamageType.Pure, Foe);
        battle.Run(time);
        Assert.False(Own.IsAtHome);
        Own.Recall.Start();
        battle.Run(time);
        Assert.True(Own.IsAtHome);
    }

    [Fact]
    public void The_order_to_go_home_is_carried_out_as_soon_as_a_legend_stands_there_however_hurt()
    {
        battle.Run(battle.Rules.Game.FirstWave + 1);
        Own.Place = Own.Start;
        // Leaves 30 percent of the health, so the order would still be open if it waited for the
        // legend to heal.
        Own.Harm(Own.Health * 0.7f, DamageType.Pure, null);
        Own.Directives.Objective = new(ObjectiveKind.ReturnToBase);
        battle.Run(0.5f);
        Assert.Null(Own.Directives.Objective);
    }

    /// <summary>
    /// Each tick is far more than a legend's health. One death each after a second shows that later
    /// ticks neither fell the legend again nor bring it back.
    /// </summary>
    [Fact]
    public void Who_falls_to_fire_or_poison_stays_down_until_the_respawn()
    {
        var friend = battle.Sides[0].Legends[1];
        Hold(Own, new(-15, 0));
        Hold(friend, new(-15, 3));
        Own.Effects.Add(EffectKind.Burn, 9, 1e6f, Foe);
        friend.Effects.Add(EffectKind.Poison, 9, 1e6f, Foe);
        battle.Run(1);
        Assert.All([Own, friend], fallen => Assert.Equal((0, 1), (fallen.Health, fallen.Tally.Deaths)));
    }

    [Fact]
    public void The_fire_that_has_felled_a_legend_is_out_when_it_is_back()
    {
        var pyromaniac = battle.Sides[0].Legends.Find(legend => legend.Rules.Key == "pyromaniac")!;
        Hold(pyromaniac, new(-15, 0));
        Hold(Foe, new(-13.5f, 0));
        // Leaves a single point of health, so that the spell or its fire is sure to fell the foe.
        // The damage counted up to that fall must not grow in the second after the respawn.
        Foe.Harm(Foe.Health - 1, DamageType.Pure, null);
        pyromaniac.Spells[0].Cast(Aim.At(Foe));
        Assert.True(Until(() => !Foe.IsAlive, 2));
        float taken = Foe.Tally.DamageTaken;
        Assert.True(Until(() => Foe.IsAlive, 60));
        battle.Run(1);
        Assert.Equal(taken, Foe.Tally.DamageTaken);
    }

    [Fact]
    public void An_elixir_revives_where_the_legend_fell_even_with_full_health()
    {
        Hold(Own, new(-15, 0));
        Own.Bag.Receive(
            new()
            {
                Id = 0,
                Name = "",
                Cost = 0,
                Use = new(UseMoment.Fall, Time: 1, Health: 1),
            }
        );
        // The first fall uses up the elixir and ends within two seconds, close to where it
        // happened. The second has no elixir left, so the legend comes back at home after the
        // ordinary wait.
        Fell(Own);
        Assert.True(Until(() => Own.IsAlive, 2));
        Assert.InRange(Vector2.Distance(Own.Place, new(-15, 0)), 0, 1);
        Fell(Own);
        Assert.True(Until(() => Own.IsAlive, 60));
        Assert.True(Own.IsAtHome);
    }

    [Theory]
    [InlineData(false, "greatHealthPotion")]
    [InlineData(true, "healthPot", "healthPot")]
    public void Potions_heal_as_much_as_they_say_one_after_the_other_whatever_else_regenerates(bool hasBeatenCrab, params string[] potions)
    {
        // Runs a battle of its own and returns the legend's health after 17 seconds. Called with
        // and without potions, its two results differ only by what the potions healed, since other
        // regeneration is the same in both. The legend starts at the highest level with a fifth of
        // its health, which leaves room to heal; at full health some of the healing would be lost.
        float HealthAfter(params string[] potions)
        {
            var battle = Battlefields.Begin(isHuman: true);
            var one = battle.Sides[0].Legends[0];
            battle.Sides[1].Legends.ForEach(foe => Hold(foe, foe.Start));
            one.Growth.Reach(battle.Rules.Game.MaxLevel);
            Hold(one, new(-19, 0));
            one.Harm(one.Health * 0.8f, DamageType.Pure, null);
            if (hasBeatenCrab)
                one.Effects.Add(EffectKind.Regeneration, 90, 8);
            foreach (string potion in potions)
                one.Bag.Receive(battle.Rules.Items[potion]);
            battle.Run(1);
            // A stronger regeneration begins while a potion is still working, and must neither
            // replace it nor be swallowed by it.
            one.Effects.Add(EffectKind.Regeneration, 3, 15);
            battle.Run(16);
            return one.Health;
        }

        // A potion given twice counts twice in the sum, so two at once must work one after the
        // other instead of overlapping.
        Assert.Equal(potions.Sum(potion => battle.Rules.Items[potion].Use!.Heal), HealthAfter(potions) - HealthAfter(), 0.5f);
    }

    /// <summary>
    /// The weak effect lasts 90 seconds; the strong one starts at 0 and is renewed at 3, so it ends
    /// at 7. At 6 the amount is therefore 30, and at 8 it is back to 8. The amounts are never added
    /// up.
    /// </summary>
    [Fact]
    public void A_short_effect_is_as_strong_as_it_says_only_while_it_lasts()
    {
        Own.Effects.Add(EffectKind.Regeneration, 90, 8);
        Own.Effects.Add(EffectKind.Regeneration, 4, 30);
        battle.Run(3);
        Own.Effects.Add(EffectKind.Regeneration, 4, 30);
        battle.Run(3);
        Assert.Equal(30, Own.Effects.Amount(EffectKind.Regeneration));
        battle.Run(2);
        Assert.Equal(8, Own.Effects.Amount(EffectKind.Regeneration));
    }

    [Fact]
    public void A_scroll_and_an_elixir_help_together_each_for_its_own_time()
    {
        ItemRules scroll = battle.Rules.Items["scoutScroll"],
            elixir = battle.Rules.Items["furyElixir"];
        Hold(Own, Own.Start);
        battle.Run(0.5f);
        var (speed, damage) = (Own.Speed, Own.Weapon.Damage);
        Own.Bag.Receive(scroll);
        Own.Bag.Receive(elixir);
        Own.Place = new(-15, 0);
        battle.Run(0.5f);
        // The scroll and the elixir are used only once the legend has left the base and a foe is
        // near, which is why the bag is checked after this.
        Hold(Foe, new(-12, 0));
        battle.Run(0.5f);
        Assert.Empty(Own.Bag.Items);
        Foe.Place = Foe.Start;
        float faster = scroll.Use!.Stats![Stat.Speed],
            stronger = elixir.Use!.Stats![Stat.AttackDamage];
        Assert.Equal((speed + faster, damage + stronger), (Own.Speed, Own.Weapon.Damage));
        // The scroll was used before this wait began, so its full time is enough to end it. The
        // elixir must outlast it.
        battle.Run(scroll.Use.Time);
        Assert.Equal((speed, damage + stronger), (Own.Speed, Own.Weapon.Damage));
    }

    /// <summary>
    /// Bought away from home, the better item doesn't count yet and the bag still gives the
    /// dagger's attack speed. The change comes with the first steps at the base, hence the short
    /// run after each move.
    /// </summary>
    [Fact]
    public void A_better_item_waits_at_the_base_and_its_parts_serve_until_then()
    {
        var items = battle.Rules.Items;
        Hold(Own, Own.Start);
        battle.Run(46);
        Own.Bag.Receive(items["dagger"]);
        Own.Place = new(-15, 0);
        battle.Run(0.1f);
        Own.Commander.Gold = 550;
        Own.Bag.Buy(items["twinDaggers"], Own.Commander);
        Assert.Equal(items["dagger"].Stats![Stat.AttackSpeed], Own.Bag.Stats[Stat.AttackSpeed]);
        Own.Place = Own.Start;
        battle.Run(0.1f);
        Assert.Equal(items["twinDaggers"].Stats![Stat.AttackSpeed], Own.Bag.Stats[Stat.AttackSpeed]);
    }

    /// <summary>
    /// The spell's harm counts as dealt by a core, so HarmByCore keeps it apart from the blows of
    /// towers and creeps. Magic resistance lowers it: with a resistance of 25, for example, 100 /
    /// 125 or 80 percent gets through.
    /// </summary>
    [Fact]
    public void A_meteor_hits_legends_and_creeps_as_hard_as_its_description_says()
    {
        var battle = WithCommanderSpell("meteor");
        var place = battle.Sides[0].Towers.First(tower => tower is { IsFront: true, Lane.Name: "mid" }).Place + new Vector2(4.5f, 0);
        var (first, second) = (battle.Sides[1].Legends[0], battle.Sides[1].Legends[1]);
        Hold(first, place);
        Hold(second, place + new Vector2(0, 1));
        var creep = new Creep(
            battle,
            battle.Rules.Units["creepMelee"],
            1,
            battle.Map.Lanes["mid"],
            place - new Vector2(0, 0.5f),
            default,
            1
        );
        battle.Add(creep);
        var harm = new HarmByCore();
        battle.Listener = harm;
        battle.Run(1);
        float damage = battle.Rules.CommanderSpells["meteor"].Damage;
        Unit[] struck = [first, creep];
        Assert.All(struck, foe => Assert.Equal(damage * 100 / (100 + foe.Stats[Stat.MagicResist]), harm.Taken[foe], 0.01f));
    }

    [Fact]
    public void A_second_wind_reaches_the_legend_spells_too()
    {
        var battle = WithCommanderSpell("secondWind");
        var (fallen, other) = (battle.Sides[0].Legends[0], battle.Sides[0].Legends[1]);
        other.Growth.Reach(battle.Rules.Game.MaxLevel);
        Assert.True(other.LegendSpell!.Cast(new(other.Place)));
        // The moment at which the spell is ready, not the time left, so that the second run below
        // cancels out. If it was ready at 100 and the second wind takes off 20, it must be ready
        // at 80.
        float ready = battle.Time + other.LegendSpell.TimeLeft;
        fallen.Harm(1e6f, DamageType.Pure, null);
        battle.Run(1);
        Assert.Equal(ready - battle.Rules.CommanderSpells["secondWind"].CooldownLess, battle.Time + other.LegendSpell.TimeLeft, 0.01f);
    }

    /// <summary>
    /// Gives the spell to side 0 only and leaves both sides to the computer.
    /// </summary>
    static Battle WithCommanderSpell(string spell)
    {
        var own = Battlefields.Side(0, 1, isHuman: false);
        own.CommanderSpells.Add(spell);
        return new(Battlefields.Rules, Battlefields.Map, new() { Sides = [own, Battlefields.Side(1, 2, isHuman: false)] }, 1);
    }

    /// <summary>
    /// Looks before each step and once more at the end, so something that happens in the very last
    /// step still counts.
    /// </summary>
    bool Until(Func<bool> happened, float seconds)
    {
        for (float end = battle.Time + seconds; battle.Time < end && !happened(); )
            battle.Step();
        return happened();
    }

    /// <summary>
    /// Finds a tower of side 1. Single makes the test fail if the lane has none or several that
    /// fit.
    /// </summary>
    Tower Tower(string lane, bool isFront) => battle.Sides[1].Towers.Single(tower => tower.Lane!.Name == lane && tower.IsFront == isFront);

    /// <summary>
    /// Names Own as the striker, so that side 0 gets the credit.
    /// </summary>
    void Fell(Unit unit) => unit.Harm(1e6f, DamageType.Pure, Own);

    // Places the legend and starts steering it, so that it doesn't act by itself.
    static void Hold(Legend legend, Vector2 place)
    {
        legend.Place = place;
        legend.Directives.Steering.Begin(legend.Commander);
    }

    // Sums up what each unit loses to a core.
    sealed class HarmByCore : IBattleListener
    {
        public Dictionary<Unit, float> Taken { get; } = [];

        public void OnHealthChanged(Unit unit, float amount, HealthChange kind, Unit? by, bool isCritical)
        {
            if (by is Core)
                Taken[unit] = Taken.GetValueOrDefault(unit) + amount;
        }
    }
}
