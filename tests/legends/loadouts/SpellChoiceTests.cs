/*
 * Covers the choice of the two commander spells and of a legend's own spell, from the menus to the
 * battle. A choice shows on the client at once and goes to the server afterwards; if that refuses
 * it or can't be reached, the client must return to what the server has. Several tests therefore
 * change one side alone, through Seen or ChangePlayer, and then wait for the two to agree.
 * Attribute levels set by TrainTopLegend decide which legend spells are unlocked.
 */
using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Battlefield;
using Quorvale.Server;

namespace Tests;

public sealed class SpellChoiceTests : LoadoutMenuTest
{
    [Fact]
    public void Unusable_slots_are_repaired_on_the_client_alone()
    {
        OpenPlayMenu();
        (List<string>? Slots, string[] Repaired)[] cases =
        [
            (null, ["rallyBanner", "healingRain"]),
            (["unknown", null!], ["rallyBanner", "healingRain"]),
            (["meteor", "meteor"], ["meteor", "rallyBanner"]),
            (["fortify", "meteor"], ["fortify", "meteor"]),
        ];
        // An unusable slot gets the first default that isn't taken: after "meteor" twice, the
        // first stays and the second becomes "rallyBanner". A valid pair is left as it is.
        foreach (var (slots, repaired) in cases)
        {
            Seen.Slots = slots;
            SelectSlots.instance!.Load();
            Assert.Equal(repaired, Seen.Slots!);
        }
        Host.Run(0.5f);
        // Loading repaired only what the client shows; the server still has the slots of a new
        // player.
        Assert.Equal(["rallyBanner", "healingRain"], Known.Slots);
    }

    [Fact]
    public void The_other_slots_spell_changes_places_with_this_ones()
    {
        OpenPlayMenu();
        // From rallyBanner and healingRain, picking healingRain for slot 0 moves rallyBanner to
        // slot 1, so no spell is held twice.
        ChooseCommanderSpell(0, "healingRain");
        Await(() => Known.Slots![0] == "healingRain");
        Assert.Equal(["healingRain", "rallyBanner"], Known.Slots);
        Assert.Equal(Known.Slots, Seen.Slots);

        // The slots go from healingRain, rallyBanner to meteor, rallyBanner, then meteor, fortify,
        // and the last choice swaps them to fortify, meteor. Only that last state has meteor in
        // slot 1, so the wait can't end early.
        ChooseCommanderSpell(0, "meteor");
        ChooseCommanderSpell(1, "fortify");
        ChooseCommanderSpell(1, "meteor");
        Await(() => Known.Slots![1] == "meteor");
        Assert.Equal(["fortify", "meteor"], Known.Slots);
    }

    [Fact]
    public void Legend_spells_are_grouped_by_mastery_at_every_opening()
    {
        OpenPlayMenu();
        // The second opening would reveal rows or headings left over from the first.
        for (int opening = 0; opening < 2; opening++)
        {
            OpenTopLegendsSpells();
            // Children of the list without a spell card are headings, and their label is put in
            // brackets.
            var rows = SpellCard("heal")
                .Owner.Parent!.Children.Select(row => row.Find<SelectLegendSpellCard>()?.spell ?? $"[{row.Label.Text}]");
            Assert.Equal(
                "[For every legend] haste heal strike snare [Guard] shield [Might] fireArrow [Sorcery] roots wisps "
                    + "[Spirit] cleanse [Swiftness] leap blink [Vitality] totem",
                string.Join(' ', rows)
            );
            SelectLegendSpellMenu.instance!.CloseMenu();
            Host.Run(0.5f);
        }
    }

    [Fact]
    public void Leaving_the_spells_leads_back_to_the_play_menu()
    {
        OpenPlayMenu();
        OpenTopLegendsSpells();
        Host.Key(Keys.Escape);
        Host.Run(0.5f);
        Assert.Equal((true, false), (PlayMenu.instance!.IsShowing(), ChampionMenu.instance!.IsShowing()));
    }

    [Fact]
    public void What_a_silent_server_has_not_heard_of_is_not_shown_for_long()
    {
        AllowNoServer();
        OpenPlayMenu();
        // Taken before the server is cut off, as the state to which the client must return.
        var (slots, spell) = (Known.Slots!.ToArray(), Player.Legend(Seen.Top!).LegendSpell);
        Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        ChooseCommanderSpell(0, "meteor");
        OpenTopLegendsSpells();
        Press(SpellCard("heal").selectButton.Owner);
        // With no server to answer, both choices are shown nonetheless; they have to give way once
        // the address is right again.
        Assert.Equal(("meteor", "heal"), (Seen.Slots![0], State.champions.t[Seen.Top!].LegendSpell));
        Configuration.DefaultApiClient = new(Server.Address);
        Await(() => Seen.Slots!.SequenceEqual(slots) && State.champions.t[Seen.Top!].LegendSpell == spell);
    }

    [Fact]
    public void A_spell_that_the_server_turns_down_is_not_shown_as_chosen()
    {
        OpenPlayMenu();
        TrainTopLegend("armor", 10);
        OpenTopLegendsSpells();
        string? before = State.champions.t[Seen.Top!].LegendSpell;
        // The server forgets the training while the client still believes in level 10, so the
        // button can be pressed but the request is refused.
        ChangePlayer(player => player.Legend(Seen.Top!).Stats!.Single(stat => stat.Name == "armor").Current = 0);
        Press(SpellCard("shield").selectButton.Owner);
        Await(() => State.champions.t[Seen.Top!].LegendSpell == before);
        Assert.Contains("has yet to learn this spell", MessagePrompt.instance!.text.Text);
        // The picture in the open menu and the one on the legend's card both have to go back, not
        // just the state.
        Assert.Same(AssetCache.GetSpellIcon("Legend_" + before), SelectLegendSpellMenu.instance!.selectedSpellImage.Picture);
        Assert.Same(AssetCache.GetSpellIcon("Legend_" + before), Play.selectChampionCards[0].currentLegendSpellImage.Picture);
    }

    /// <summary>
    /// TrainTopLegend stores (level + 1) / 100, so level 9 becomes 0.10 and level 10 becomes 0.11;
    /// the shield opens between them.
    /// </summary>
    [Theory]
    [InlineData(9, false)]
    [InlineData(10, true)]
    public void A_spell_can_be_picked_from_its_mastery_level_on(int level, bool canBePicked)
    {
        OpenPlayMenu();
        TrainTopLegend("armor", level);
        OpenTopLegendsSpells();
        var card = SpellCard("shield");
        Assert.Equal((canBePicked, !canBePicked), (card.selectButton.Owner.Active, card.lockedImage.Active));
        // The server's own rule must draw the line at the same level as the card.
        Assert.Equal(canBePicked, Server.World.Change(() => Server.World.Tables.Tuning.IsUnlocked(Player.Legend(Seen.Top!), "shield")));
    }

    [Fact]
    public void Training_and_the_chosen_spells_reach_the_battle()
    {
        OpenPlayMenu();
        string top = Seen.Top!;
        TrainTopLegend("health", 40);
        ChooseCommanderSpell(0, "fortify");
        ChooseCommanderSpell(1, "secondWind");
        OpenTopLegendsSpells();
        foreach (string spell in new[] { "heal", "strike" }) // the first answer replaces the legend's record
        {
            Press(SpellCard(spell).selectButton.Owner);
            Assert.Same(AssetCache.GetSpellIcon("Legend_" + spell), Play.selectChampionCards[0].currentLegendSpellImage.Picture);
        }
        SelectLegendSpellMenu.instance!.CloseMenu();
        // Waits for the last choice of each kind, so that the match isn't made from an earlier
        // one.
        Await(() => Server.World.Change(() => Player.Legend(top).LegendSpell) == "strike" && Known.Slots![1] == "secondWind");
        Host.Press("PLAY");
        Await(() => Scenes.Current == "Game" && Game.instance!.IsReady() && Game.instance.unitsFromKey.ContainsKey(top));

        var unit = Game.instance!.unitsFromKey[top];
        Assert.Equal("strike", Tuner.legendSpellIdToNameMap[unit.summonerSpell!.id]);
        float untrained = Battlefields.Rules.Units["fighter"].Base[Stat.Health],
            perPoint = Battlefields.Rules.Attributes["health"].Stats[Stat.Health];
        // Level 40 is stored as 0.41, and the gain in health must be worth 40 to 50 points of the
        // attribute.
        Assert.InRange(unit.maxHealth - untrained, 40 * perPoint, 50 * perPoint);

        var plan = Server.World.Change(() => new BattlePlans(Server.World, Battlefields.Rules).Of(Server.World.Matches.CurrentOf(Player)!));
        Assert.Equal(["fortify", "secondWind"], plan.Sides[0].CommanderSpells);
    }
}
