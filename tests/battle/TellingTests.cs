/*
 * Runs a seeded battle without a network and checks which commands each view receives and what the
 * views' orders do. The constructor joins a view for the first commander of each side and one
 * without a commander, and lets each commander steer his legends. A test then changes the battle
 * directly or through orders.Take, calls Play and examines the commands that it returns for each
 * view. Play collects the commands after each step, so a result holds just what was told during
 * that call, and a test often plays briefly to get earlier news out of the way.
 */
using Quorvale.Battlefield;

namespace Tests;

// What the clients of a battle are told, and what their players can do with it.
public class TellingTests
{
    readonly Battle battle = Battlefields.Begin(seed: 1, isHuman: true);
    readonly Broadcaster broadcaster;
    readonly Orders orders;
    readonly ClientView player,
        foe,
        spectator;
    readonly Legend healer,
        friend;

    public TellingTests()
    {
        battle.Listener = broadcaster = new(battle);
        orders = new(battle, broadcaster);
        player = Join(battle.Sides[0].Commanders[0]);
        foe = Join(battle.Sides[1].Commanders[0]);
        spectator = Join(null);
        battle.Waves.IsHalted = true;
        healer = battle.Sides[0].Legends.Find(legend => legend.Rules.Key == "healer")!;
        friend = battle.Sides[0].Legends[0];
        // The tests start with steered legends; one that needs a legend without a steering player
        // has to end the steering first.
        foreach (var legend in battle.Sides.SelectMany(side => side.Legends))
            legend.Directives.Steering.Begin(legend.Commander);
        // Takes the opening commands out of the views, so that no test finds them among its own.
        Play(0.1f);
    }

    [Fact]
    public void The_dragon_is_seen_to_breathe_fire_as_soon_as_it_is_awake()
    {
        var dragon = WakeDragon();
        player.Look(dragon.Place, new(10, 6));
        // The command "a" names its unit in "s", the others in "id". The default of -1 drops
        // commands that have neither.
        var told = Play(4)[player].Where(told => told.Fields.Int(told.Command == "a" ? "s" : "id", -1) == dragon.Id).ToList();
        int awake = told.FindLastIndex(told => told.Command == "s" && told.Fields.Has("ao")),
            breath = told.FindIndex(told => told.Command == "a" && told.Fields.Int("id") == 0);
        // With awake = 2 and breath = 5 this searches the entries 2 to 4: between the last state
        // with "ao" and the first breath there must be a state without it. If either index is -1,
        // or the breath comes first, the range throws and the test fails as well.
        Assert.Contains(told[awake..breath], told => told.Command == "s" && !told.Fields.Has("ao"));
    }

    [Fact]
    public void The_dragon_does_not_fall_asleep_before_its_fire_is_out()
    {
        var dragon = WakeDragon();
        Play(7);
        Assert.True(dragon.IsAwake);
        // Until here the friend has stood 3 units from the dragon. Only once he is gone may it
        // fall asleep, which it must have done 3 seconds later.
        friend.Place = default;
        Play(3);
        Assert.False(dragon.IsAwake);
    }

    [Fact]
    public void Both_sides_hear_at_once_who_has_beaten_the_dragon_and_need_not_hear_it_again()
    {
        var dragon = WakeDragon();
        dragon.Harm(1e6f, DamageType.Pure, friend);
        var told = Play(0.1f);
        Assert.All([player, foe, spectator], view => Assert.Single(told[view], one => one.Command == "kill"));
        // The blow has already been announced to all three views. Slaying only decides the fate of
        // a beaten dragon, so it must not bring a second "kill".
        dragon.Slay();
        Assert.DoesNotContain(Play(0.1f)[foe], one => one.Command == "kill");
    }

    [Fact]
    public void Only_the_victors_are_asked_what_shall_become_of_the_dragon()
    {
        var dragon = WakeDragon();
        dragon.Harm(1e6f, DamageType.Pure, friend);
        AssertAsked("EnableSlayOrCapturePanel");
        dragon.Capture();
        AssertAsked("DisableSlayOrCapturePanel");

        // The expected values are in the order player, foe, spectator. Only the player is asked,
        // because the friend who struck the blow is on his side. Each call plays on for a moment
        // and so sees only the news since the call before.
        void AssertAsked(string question)
        {
            var told = Play(0.1f);
            Assert.Equal(
                [true, false, false],
                new[] { player, foe, spectator }.Select(view =>
                    told[view].Exists(one => one.Command == "customUnitCommand" && one.Fields.Text("f") == question)
                )
            );
        }
    }

    [Fact]
    public void A_mate_who_could_have_decided_about_the_dragon_hears_who_did()
    {
        // A second view for the same commander, so both may decide. The player's order is taken
        // first, which makes the mate's order to slay come too late; he gets the news instead.
        var mate = Join(battle.Sides[0].Commanders[0]);
        var dragon = WakeDragon();
        dragon.Harm(1e6f, DamageType.Pure, friend);
        Play(0.1f);
        orders.Take(player, "u", new Fields().Put("id", dragon.Id).Put("c", "CaptureDragon"));
        orders.Take(mate, "u", new Fields().Put("id", dragon.Id).Put("c", "SlayDragon"));
        var news = Assert.Single(Play(0.1f)[mate], one => one.Command == "lm").Fields;
        // The text keeps its placeholder, and the name travels separately in "u".
        Assert.Equal(("{0} has captured the dragon.", player.Name), (news.Text("message"), news.Text("u")));
    }

    /// <summary>
    /// Returns the dragon after the friend, placed 3 units beside it, has dealt it one point of
    /// damage. That blow falls after the Play in here, so whatever it causes is found in the
    /// caller's next Play. Single throws unless there is exactly one dragon.
    /// </summary>
    Quorvale.Battlefield.Dragon WakeDragon()
    {
        battle.Wild.BringDragon();
        Play(0.1f);
        var dragon = battle.Units.OfType<Quorvale.Battlefield.Dragon>().Single();
        friend.Place = dragon.Place + new Vector2(3, 0);
        dragon.Harm(1, DamageType.Pure, friend);
        return dragon;
    }

    [Fact]
    public void Only_who_comes_later_is_told_of_a_tower_s_ruin()
    {
        var tower = battle.Sides[1].Towers.First(tower => tower.IsFront);
        tower.Harm(1e6f, DamageType.Pure, friend);
        new Quorvale.Battlefield.Flag(battle, default).TakeDown(); // leaves nothing behind
        Assert.DoesNotContain(Play(0.1f)[player], one => one.Command == "nlm");
        var guest = Join(null);
        // Single also covers the flag: had it left something behind, the guest would get a second
        // "nlm".
        var ruin = Assert.Single(Play(0.1f)[guest], one => one.Command == "nlm").Fields;
        Assert.Equal(("towerRuin", tower.Place), (ruin.Text("prefab"), ruin.Point("x", "y")));
    }

    // No client lets it recover by itself.
    [Fact]
    public void A_tower_that_is_left_alone_is_told_to_recover_until_it_is_whole()
    {
        var tower = battle.Sides[1].Towers.First(tower => tower.IsFront);
        tower.Harm(30, DamageType.Pure, friend);
        var told = Play(20)[player].Where(one => one.Command == "u" && one.Fields.Int("id") == tower.Id && one.Fields.Has("h")).ToList();
        // The 30 points must come back in a few reports. One for each step would exceed the upper
        // limit, and a single jump to full health would miss the lower one.
        Assert.InRange(told.Count, 3, 5);
        Assert.All(told, one => Assert.Equal(0, one.Fields.Float("r")));
        Assert.Equal(tower.FullHealth, told[^1].Fields.Float("h"));
    }

    [Fact]
    public void A_client_that_comes_to_see_a_unit_is_told_of_its_shield_as_it_is_now()
    {
        friend.Effects.Add(EffectKind.Shield, 9, 100, healer);
        // The shield takes the damage, so 100 - 30 = 70 must be what a newcomer is told, not the
        // 100 it began with.
        friend.Harm(30, DamageType.Pure, null);
        Play(0.1f);
        // Looking at an area without size takes the friend out of the foe's view, so that the next
        // Look has to introduce him afresh.
        foe.Look(default, default);
        foe.Look(friend.Place, new(10, 6));
        var told = Play(0.1f)[foe].Where(told => told.Command == "e").Select(told => told.Fields).ToList();
        // The shield is told in two parts: one command names the effect and gives its id, and
        // another with the same id carries the value in "c".
        int shield = told.Single(fields => fields.Text("p") == "shieldStatus").Int("id");
        Assert.Equal(70, told.Single(fields => fields.Has("c") && fields.Int("id") == shield).Object("c").Float("v"));
    }

    [Fact]
    public void Whoever_comes_into_sight_looks_the_right_way_though_it_has_not_walked()
    {
        foe.Look(default, default);
        // He turns while the foe looks elsewhere, so the direction can only come with his
        // introduction. A "d" of -1 means towards smaller x.
        friend.Face(friend.Place - Vector2.UnitX);
        foe.Look(friend.Place, new(10, 6));
        var shown = Play(0.1f)[foe].Where(told => told.Command == "u" && told.Fields.Has("prefab")).Select(told => told.Fields).ToList();
        Assert.Equal(-1, shown.Single(fields => fields.Int("id") == friend.Id).Int("d"));
        // The test never turns this legend, so its direction must be right from the start of the
        // battle.
        int leader = battle.Sides[1].Legends[0].Id;
        Assert.Equal(-1, shown.Single(fields => fields.Int("id") == leader).Int("d"));
    }

    [Fact]
    public void Only_foes_lose_sight_of_an_invisible_legend_until_it_strikes()
    {
        friend.Effects.Add(EffectKind.Invisible, 9);
        var told = Play(0.1f);
        Assert.Equal([false, true, false], new[] { player, foe, spectator }.Select(view => IsHidden(told[view])));
        friend.Weapon.Strike(battle.Sides[1].Legends[0]);
        Assert.False(IsHidden(Play(0.1f)[foe]));

        // Tells whether an update with "hidden" came in this batch. False means that none came, so
        // the result is only as good as the time just played.
        bool IsHidden(List<(string Command, Fields Fields)> told) =>
            told.Exists(told => told.Command == "u" && told.Fields.Int("id") == friend.Id && told.Fields.Has("hidden"));
    }

    [Fact]
    public void Fog_hides_the_foes_that_a_side_does_not_see_and_the_health_of_their_buildings()
    {
        var (near, far) = (battle.Sides[1].Legends[0], battle.Sides[1].Legends[1]);
        var tower = battle.Sides[1].Towers.MaxBy(tower => tower.Place.Y)!;
        // The last known state of each unit, kept from one AssertShown to the next because a batch
        // may say nothing about a unit. Nothing is removed, so the values stay in the order near,
        // far, tower that the expectations use.
        var shown = new[] { near.Id, far.Id, tower.Id }.ToDictionary(id => id, _ => true);
        (friend.Place, near.Place, far.Place) = (default, new(3, 0), new(6.5f, 0)); // on the middle lane
        AssertShown(true, true, true);
        battle.Sight.RaiseFog();
        // The friend is 3 units from the near foe and 6.5 from the far one, so his sight must end
        // between them.
        AssertShown(true, false, false);
        // Now he is 4 units from the far foe and 7.5 from the near one, which swaps the two.
        friend.Place = far.Place + new Vector2(4, 0);
        AssertShown(false, true, false);
        friend.Place = tower.Place - new Vector2(3, 0);
        AssertShown(false, false, true);

        void AssertShown(params bool[] expected)
        {
            var told = Play(1);
            // "hidden" makes a unit unseen, and otherwise "v" decides if it is there. Without
            // either, an update shows a legend again, but leaves the tower as it was, since a
            // tower stays visible and only its health is withheld.
            foreach (var (_, fields) in told[player].Where(one => one.Command == "u" && shown.ContainsKey(one.Fields.Int("id"))))
                shown[fields.Int("id")] =
                    !fields.Has("hidden") && fields.Bool("v", shown[fields.Int("id")] || fields.Int("id") != tower.Id);
            Assert.Equal(expected, shown.Values);
            // Fog is a matter of the sides, so a spectator must never be told that something is
            // hidden.
            Assert.DoesNotContain(told[spectator], one => one.Fields.Has("hidden") || !one.Fields.Bool("v", true));
        }
    }

    [Fact]
    public void A_bosss_gold_waits_on_the_ground_for_a_click_or_comes_by_itself()
    {
        var purse = player.Viewer!;
        battle.Loot.Drop(100, default, purse);
        battle.Loot.Drop(50, default, purse);
        var coins = Play(0.1f)[player].Where(told => told.Command == "goldToCollect").Select(told => told.Fields.Int("id")).ToList();
        float before = purse.Gold;
        // No step runs between these orders, so the purse can only change through them. The foe's
        // click gains nothing, and the player's second click on the same coin doesn't pay again:
        // 100 in all, not 200.
        orders.Take(foe, "collectGold", new Fields().Put("id", coins[0]));
        Assert.Equal(before, purse.Gold);
        orders.Take(player, "collectGold", new Fields().Put("id", coins[0]));
        orders.Take(player, "collectGold", new Fields().Put("id", coins[0]));
        Assert.Equal(before + 100, purse.Gold);
        float earned = purse.GoldEarned,
            rate = battle.Rules.Game.GoldPerSecond * battle.Sides[0].Legends.Count;
        // Long enough for the other coin, which lies for 20 seconds, to come by itself. The
        // legends' steady income over 21 seconds is subtracted, which leaves the 50, give or take
        // one second of income.
        battle.Run(21);
        Assert.InRange(purse.GoldEarned - earned - 21 * rate, 50 - rate, 50 + rate);
    }

    [Fact]
    public void Whoever_comes_back_finds_the_gold_that_still_lies_there()
    {
        battle.Loot.Drop(50, default, player.Viewer!);
        Play(5);
        broadcaster.Leave(player);
        var (back, other, guest) = (Join(player.Viewer), Join(foe.Viewer), Join(null));
        var told = Play(0.1f);
        // After 5 of its 20 seconds the coin has 15 left; a fresh start of the countdown would
        // show 20.
        Assert.Equal(15, Assert.Single(told[back], one => one.Command == "goldToCollect").Fields.Float("d"), 0.1f);
        Assert.DoesNotContain(told[other].Concat(told[guest]), one => one.Command == "goldToCollect");
    }

    [Fact]
    public void A_healing_beam_turns_to_whom_the_player_aims_at_and_ends_with_the_second_order()
    {
        var other = battle.Sides[0].Legends[1];
        healer.Place = new(-15, 0);
        friend.Place = healer.Place + new Vector2(2, 0);
        other.Place = healer.Place - new Vector2(2, 0);
        friend.Harm(friend.FullHealth / 2, DamageType.Pure, null);
        // The order aims at the unhurt legend, yet the beam must start on the friend, who has lost
        // half his health. Only the continuous order turns it to where the player aims, and
        // another "ControlCast" ends it.
        Aim("ControlCast", other);
        Assert.Equal(friend.Id, Beam(Play(1)));
        Aim("ControlCastContinuous", other);
        Assert.Equal(other.Id, Beam(Play(0.1f)));
        Aim("ControlCast", other);
        Play(0.1f);
        Assert.False(healer.Spells[0].IsHeld);

        void Aim(string order, Legend at) =>
            orders.Take(
                player,
                "u",
                new Fields().Put("id", healer.Id).Put("c", order).Put("s", 0).Put("x", at.Place.X).Put("y", at.Place.Y)
            );

        // The last beam command counts, since the beam may have changed its target within the
        // batch. Last throws if none was told.
        int Beam(Dictionary<ClientView, List<(string Command, Fields Fields)>> told) =>
            told[player].Last(told => told.Command == "e" && told.Fields.Text("p") == "healingBeam").Fields.Int("t");
    }

    [Fact]
    public void Whoever_takes_control_of_a_healer_ends_her_beam()
    {
        friend.Place = healer.Place + new Vector2(2, 0);
        friend.Harm(friend.FullHealth / 2, DamageType.Pure, null);
        // Ends the steering that the constructor began, so that "Control" below really takes the
        // healer over.
        healer.Directives.Steering.End();
        healer.Spells[0].Cast(Aim.At(friend));
        Play(1);
        Assert.True(healer.Spells[0].IsHeld);
        orders.Take(player, "u", new Fields().Put("id", healer.Id).Put("c", "ControlCastEnd").Put("s", 0));
        // Orders act as soon as they are taken, so the beam must be gone without another step.
        orders.Take(player, "u", new Fields().Put("id", healer.Id).Put("c", "Control"));
        Assert.False(healer.Spells[0].IsHeld);
    }

    [Fact]
    public void Spectators_cheer_and_everybody_who_sees_the_legend_reads_it()
    {
        orders.Take(spectator, "u", new Fields().Put("id", friend.Id).Put("c", "Cheer"));
        Assert.All(Play(0.1f).Values, told => Assert.Contains(told, one => one.Command == "cheer"));
    }

    [Fact]
    public void Spectators_write_to_one_another_and_mark_nothing()
    {
        orders.Take(spectator, "chat", new Fields().Put("m", "Well played"));
        orders.Take(spectator, "gd", new Fields().Put("px", 0f).Put("py", 0f));
        orders.Take(spectator, "ping", new Fields().Put("px", 0f).Put("py", 0f));
        var told = Play(0.1f);
        // The sender gets its own line back, while neither side reads it.
        Assert.Equal(
            [false, false, true],
            new[] { player, foe, spectator }.Select(view => told[view].Exists(one => one.Command == "chat"))
        );
        Assert.DoesNotContain(told.Values, all => all.Exists(one => one.Command is "decal" or "ping"));
    }

    [Fact]
    public void A_call_for_help_is_marked_for_the_rest_of_the_side()
    {
        var teammate = Join(player.Viewer);
        Play(0.1f);
        orders.Take(player, "ping", new Fields().Put("px", 1f).Put("py", 2f));
        var told = Play(0.1f);
        string[] marks = ["ping", "chat"];
        // Intersect keeps the order of the first sequence and drops repeats, so this also checks
        // that the mark comes before the chat line.
        Assert.Equal(marks, told[teammate].Select(one => one.Command).Intersect(marks));
        foreach (var other in new[] { player, foe, spectator })
            Assert.DoesNotContain(told[other], one => marks.Contains(one.Command));
    }

    [Fact]
    public void What_a_player_buys_and_orders_for_a_fallen_legend_shows_at_once()
    {
        friend.Effects.Add(EffectKind.TreeEntWisps, 99, 5);
        friend.Harm(friend.FullHealth, DamageType.Pure, null);
        // Death ends the wisps long before their time, and the last list of effects must say so by
        // being empty.
        var ended = Play(0.1f)[player].Last(one => one.Command == "effects" && one.Fields.Int("id") == friend.Id);
        Assert.Empty(ended.Fields.List("e").Objects);
        player.Viewer!.Earn(1000);
        orders.Take(player, "b", new Fields().Put("itemId", battle.Rules.Items["boots"].Id).Put("unitId", friend.Id));
        orders.Take(player, "u", new Fields().Put("id", friend.Id).Put("c", "DefendNexus"));
        var told = Play(0.1f)[player].Where(one => one.Fields.Int("id") == friend.Id).ToList();
        Assert.Single(told.Last(one => one.Command == "i").Fields.List("i").Objects);
        Assert.Equal("nex", told.Last(one => one.Command == "s").Fields.Text("ailane"));
        // News of a purchase or an order must not bring along an update that treats the fallen
        // legend as if it were up and moving.
        Assert.DoesNotContain(told, one => one.Command is "u" or "w");
    }

    // A new goal would stand it up again.
    [Fact]
    public void The_blow_that_fells_a_legend_moves_it_no_more()
    {
        friend.Effects.Add(EffectKind.Stun, 9, 1);
        friend.Harm(friend.FullHealth, DamageType.Pure, null);
        // The push comes after the deadly damage, as with a blow that does both.
        friend.Movement.Rush(friend.Place + new Vector2(3, 0), 10);
        Assert.DoesNotContain(Play(0.5f)[player], one => one.Command == "u" && one.Fields.Int("id") == friend.Id && one.Fields.Has("l"));
    }

    [Fact]
    public void Whoever_comes_later_knows_the_kills_at_once()
    {
        battle.Sides[1].Legends[0].Harm(1e6f, DamageType.Pure, friend);
        // Joins after the kill, so it can know the tally only if it is handed over on arrival.
        var late = Join(null);
        var tallies = Play(0.1f)[late].Single(one => one.Command == "kda").Fields.List("champions").Objects;
        Assert.Equal(1, tallies.Single(tally => tally.Text("key") == friend.Key).Int("k"));
    }

    [Fact]
    public void Whoever_comes_while_the_dragon_is_awake_hears_its_music()
    {
        WakeDragon();
        var late = Join(null);
        Assert.Contains(Play(0.1f)[late], one => one.Command == "ms" && one.Fields.Bool("s"));
    }

    [Fact]
    public void Numbers_show_what_legends_deal_and_take()
    {
        var foes = battle.Sides[1].Legends;
        var (own, other) = (March(0), March(1));
        Play(0.1f);
        friend.Effects.Add(EffectKind.Shield, 9, 100, healer);
        friend.Harm(30, DamageType.Pure, foes[0]);
        other.Harm(20, DamageType.Physical, own);
        // Neither hit may show a number: the shield swallows the first, and the second is between
        // two creeps.
        Assert.Empty(Numbers(0.1f));
        other.Harm(20, DamageType.Pure, friend);
        foes[0].Harm(50, DamageType.Pure, battle.Sides[0].Towers[0]);
        // One legend as the source is enough, and so is one as the target: the creep was hit by a
        // legend, and the legend by a tower.
        Assert.Equal([(other.Id, 20), (foes[0].Id, 50)], Numbers(0.1f));
        for (int i = 0; i < 3; i++)
            foes[0].Harm(10, DamageType.Pure, own);
        // Three quick hits of 10 are added up to a single number.
        Assert.Equal([(foes[0].Id, 30)], Numbers(1.5f));

        Quorvale.Battlefield.Creep March(int side)
        {
            var creep = new Quorvale.Battlefield.Creep(
                battle,
                battle.Rules.Units["creepBig"],
                side,
                battle.Map.Lanes["mid"],
                new(-9 + 15 * side, 0),
                default,
                1
            );
            battle.Add(creep);
            return creep;
        }

        // Play runs once, when this is called; only the filter waits until the result is read.
        IEnumerable<(int, int)> Numbers(float seconds) =>
            from told in Play(seconds)[player]
            where told.Command == "tick"
            select (told.Fields.Int("id"), told.Fields.Int("amount"));
    }

    /// <summary>
    /// Without a commander the view is a guest's. A commander may be joined repeatedly, which gives
    /// him several views on the same side.
    /// </summary>
    ClientView Join(Commander? commander)
    {
        var view = new ClientView(battle, commander, commander?.Name ?? "Guest", 1) { IsReady = true, IsOnlyUnitsOnScreen = false };
        broadcaster.Join(view);
        view.Look(default, new(10, 6));
        return view;
    }

    // Returns what each client was told meanwhile.
    Dictionary<ClientView, List<(string Command, Fields Fields)>> Play(float seconds)
    {
        // Made from the views of this moment, so a view has to join before Play to be in the
        // result, and one that has left is missing.
        var told = broadcaster.Views.ToDictionary(view => view, _ => new List<(string, Fields)>());
        // The small deduction keeps rounding from adding a step. If steps took 0.05 s, 0.1 s would
        // end after two, even if the summed time came to 0.09999.
        for (float end = battle.Time + seconds - 0.001f; battle.Time < end; )
        {
            battle.Step();
            foreach (var view in broadcaster.Views)
            {
                view.Update();
                told[view].AddRange(view.Take());
            }
        }
        return told;
    }
}
