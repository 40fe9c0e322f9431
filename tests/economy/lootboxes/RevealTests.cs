/*
 * Checks how the cards of the opening menu present rewards that the tests make up, and at what
 * time. The constructor fills in a legend, two skins and an emote before it enters the town, and
 * then looks up the menu and its four cards, inactive ones included. Reveal hands rewards to the
 * menu without asking a server. From there the tests let time pass or press buttons and read the
 * cards, the next button and the coin purse.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// What the cards show of given rewards, and when.
public sealed class RevealTests : TownVisit
{
    readonly OpenLootBoxMenu menu;
    readonly List<RewardCard> cards;

    public RevealTests()
    {
        Own("ada");
        // Starting from zero, CoinsShown is exactly what the rewards have paid so far.
        State.profile.t!.Coins = 0;
        State.profile.t.Gems = 0;
        State.skins.Set(new() { Skins = [Skin("gold", "Legendary"), Skin("frost", "rare")] });
        State.emotes.Set(
            new()
            {
                Emotes =
                [
                    new()
                    {
                        Key = "jig",
                        Name = "Jig",
                        Rarity = "epic",
                        AnimationLoop = "EmoteJig",
                        Music = "emote-jig",
                    },
                ],
            }
        );
        Enter();
        AppServices.Create().Spawn();
        menu = LootBoxMenu.instance!.openLootBoxMenu;
        cards = menu.Owner.FindAllBelow<RewardCard>(withInactive: true);
    }

    static Skin Skin(string key, string rarity) =>
        new()
        {
            Key = key,
            Name = key,
            Rarity = rarity,
            Unit = "fighter",
            Prefab = "fighter",
        };

    static LootBoxReward Coins(int amount) => new() { RewardType = "coins", Coins = amount };

    /// <summary>
    /// The key goes into both the skin and the emote field, and the type decides which one counts.
    /// A refund marks a duplicate and travels in the coins field.
    /// </summary>
    static LootBoxReward Look(string type, string key, string legend = "ada", int? refund = null) =>
        new()
        {
            RewardType = type,
            SkinKey = key,
            EmoteKey = key,
            ChampionKey = legend,
            Coins = refund,
        };

    static int CoinsShown => CurrencyQueueController.coinsCurrencyQueue.GetAmountToShow();

    void Reveal(params LootBoxReward[] rewards)
    {
        menu.ShowMenu();
        menu.ShowRewards(new() { Rewards = [.. rewards] }, new() { BoxType = "basic", Count = 2 });
    }

    [Fact]
    public void Platforms_land_and_settle_in_turn_and_the_coins_follow()
    {
        // The null reward takes no card: 100 coins, the skin and 400 coins fill cards 0 to 2 and
        // card 3 stays hidden. The platforms land 0.55 s apart, at 0.41, 0.96 and 1.51, and settle
        // only after the last has landed.
        Reveal(Coins(100), null!, Look("skin", "gold"), Coins(400));
        (float Time, Func<bool> HasHappened)[] timeline =
        [
            (0.23f, () => !menu.openingPanel.Owner.Active),
            (0.41f, () => cards[0].content.Active),
            (0.96f, () => cards[1].content.Active),
            (1.51f, () => cards[2].content.Active),
            (2.45f, () => cards[0].currencyPanel.Active),
            (3.41f, () => CoinsShown > 0),
            (3.69f, () => cards[1].skinPanel.Active),
            (5.02f, () => cards[2].currencyPanel.Active),
            (6.21f, () => CoinsShown > 100),
            (6.72f, () => menu.openNextButton.Owner.Active),
            (8.23f, () => !menu.openingPanel.light.Active),
        ];
        float start = Time.Now;
        foreach (var (time, hasHappened) in timeline)
        {
            // Gives up ten seconds after the start, so a step that never happens fails the range
            // check below instead of hanging the test.
            while (!hasHappened() && Time.Now < start + 10)
                Host.Frame();
            Assert.InRange(Time.Now - start, time - 0.02f, time + 0.1f);
        }
        Assert.False(cards[3].Owner.Active);
        Assert.Equal(500, CoinsShown);
        Assert.Equal(LootboxPlatformRarity.Rarity.Legendary, cards[1].rewardPlatform.itemRarity);
        Assert.All(cards[0].currencyBurstEffects, coins => Assert.Equal((2, true), (coins.Alive.Length, coins.IsPaused)));
    }

    [Fact]
    public void A_press_hastens_the_reveal()
    {
        Reveal(Coins(100));
        Host.Run(0.6f);
        Host.Click(Vector2.One);
        Host.Run(1.6f);
        // The time scale must be back at 1 once the reveal is over, or the rest of the game would
        // keep the changed pace.
        Assert.Equal((true, 100, 1), (menu.openNextButton.Owner.Active, CoinsShown, Time.Scale));
    }

    [Fact]
    public void All_is_revealed_before_the_next_box_is_offered_on_a_slow_machine_too()
    {
        Reveal(Coins(100), Coins(100), Look("skin", "gold"));
        Host.Run(0.6f);
        Host.Click(Vector2.One);
        // Frames of a twentieth of a second are coarse for a hastened reveal, so several steps can
        // fall due in one frame. The last card must still be complete when the next button
        // appears.
        while (!menu.openNextButton.Owner.Active)
            Host.Frame(1f / 20);
        Assert.True(cards[2].equipButton.IsActive);
    }

    [Fact]
    public void A_duplicate_shows_its_refund_and_only_one_skin_is_equipped_at_a_time()
    {
        Reveal(Look("skin", "gold", refund: 1200), Look("skin", "frost"));
        Host.Run(5);
        Assert.Equal(
            (true, false, "1,200"),
            (cards[0].refund.IsActive, cards[0].currencyCard.Owner.IsActive, cards[0].refundCurrencyText.Text)
        );
        Assert.Equal((false, 1200), (cards[1].refund.IsActive, CoinsShown));
        Host.Press(cards[0].equipButton);
        Assert.Equal(("gold", false), (State.champions.t["ada"].CurrentSkin, cards[0].equipButton.Active));
        Host.Press(cards[1].equipButton);
        // Both skins belong to the same legend, so putting on frost takes gold off and gold's
        // button comes back.
        Assert.Equal(("frost", true), (State.champions.t["ada"].CurrentSkin, cards[0].equipButton.Active));
    }

    [Fact]
    public void An_emote_plays_with_its_music_until_it_is_switched_off_or_the_player_leaves()
    {
        Reveal(Look("emote", "jig"));
        Host.Run(4);
        Assert.Equal("EmoteJig", cards[0].avatarCard.skeletonGraphic!.Skeleton.Current(0)!.Animation!.Name);
        Assert.True(menu.emoteAudio!.Loops);
        Host.Press(cards[0].musicButton);
        Assert.Null(menu.emoteAudio);
        Host.Press(cards[0].musicButton);
        // The sound is kept in a local so that it can still be asked after the menu has closed.
        var music = menu.emoteAudio!;
        menu.overlayMenu!.CloseButton();
        Assert.False(music.IsPlaying);
    }

    [Fact]
    public void Unknown_looks_and_legends_and_surplus_rewards_do_not_stop_the_reveal()
    {
        Reveal(
            Look("skin", "unknown"),
            Look("emote", "unknown"),
            Look("emote", "jig", legend: "nobody"),
            new() { RewardType = "pet" },
            Coins(50)
        );
        Host.Run(10);
        // The three looks get a skin panel although a skin, an emote or a legend is unknown, while
        // the pet gets none. The fifth reward finds no card left, yet its 50 coins are paid.
        Assert.Equal([true, true, true, false], cards.Select(card => card.skinPanel.IsActive));
        Assert.DoesNotContain(cards, card => card.equipButton.IsActive);
        Assert.Equal((true, 50), (menu.openNextButton.Owner.IsActive, CoinsShown));
    }

    [Fact]
    public void The_timers_of_a_box_that_was_left_do_not_reach_into_the_next()
    {
        Reveal(Coins(100));
        Host.Run(5);
        menu.CloseMenu();
        Host.Run(0.5f);
        // Opens the next box while timers of the first may still be pending: one of them would
        // show the next button too early, and another would put out the light that is checked at
        // the end.
        menu.Open(new() { BoxType = "basic", Count = 2 });
        Host.Run(2.5f);
        Assert.False(menu.openNextButton.Owner.Active);
        menu.ShowRewards(new() { Rewards = [Coins(100)] }, new());
        Host.Run(0.5f);
        Assert.True(menu.openingPanel.light.Active);
    }

    [Fact]
    public void The_list_follows_the_counts_and_leaves_out_kinds_without_a_box()
    {
        var list = LootBoxMenu.instance!;
        list.ShowMenu();
        Assert.True(list.noLootBoxes.Active);
        // The list is already open when the counts arrive. Of the three entries only basic is
        // shown, because old has a count of zero and the last has no type.
        State.lootBoxes.Set(new() { Boxes = [new() { BoxType = "old", Count = 0 }, new() { BoxType = "basic", Count = 3 }, new()] });
        Assert.Equal(["3"], list.lootBoxes.Shown.Select(card => card.countText.Text));
        Assert.False(list.noLootBoxes.Active);
    }
}
