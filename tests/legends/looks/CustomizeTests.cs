/*
 * Goes through the tailor's menu with a fighter: selecting a look tries it on, and buying or
 * equipping it sends a request. Cached is the legend as the client has it and Stored the server's;
 * tests set them apart on purpose to provoke refusals, then wait for the client to give in. Open
 * must come first, since it starts the game, sets the gems and leads to the legend's tab. The
 * helpers work on whichever tab is showing, so skins and emotes share them.
 */
using Quorvale;
using Quorvale.Api.Client;
using Quorvale.Api.Model;

namespace Tests;

// Trying on, buying and equipping as a player does it, on the local server.
public sealed class CustomizeTests : LocalGame
{
    const string BlackKnight = "fighter-blackKnight",
        Jig = "fighter-jig";

    static CustomizeMenu Customize => CustomizeMenu.instance!;
    static Champion Cached => State.champions.t.Values.First(legend => legend.ChampionClass == "fighter");
    /// <summary>
    /// Follows the visible tab, so rows, figure and buttons read through it change their source
    /// when the player switches tabs.
    /// </summary>
    static LookMenu Tab => Customize.emoteMenu.IsShowing() ? Customize.emoteMenu : Customize.skinMenu;
    static Skeleton Figure => Tab.preview.skeletonGraphic!.Skeleton;
    /// <summary>
    /// The amount that the gem display shows, which can differ from the profile on the server.
    /// </summary>
    static int Purse => CurrencyQueueController.gemsCurrencyQueue.GetAmountToShow();
    static string[] Rows => [.. Tab.rows.Shown.Select(row => row.skinNameText.Text)];
    /// <summary>
    /// Single also makes this fail when no row, or more than one, is marked as equipped.
    /// </summary>
    static string Ticked => Tab.rows.Shown.Single(row => row.equippedImage.Owner.Active).skinNameText.Text;

    Champion Stored => Player.Legend(Cached.Key!);

    void Open(int gems, string tab)
    {
        StartGame();
        // The gems change on the server first; the client learns of them only by the update that
        // follows, and the wait holds until the display shows them.
        ChangePlayer(player => player.Profile.Gems = gems);
        State.profile.Update(true);
        Await(() => Purse == gems && State.skins.HasState() && State.emotes.HasState());
        TownDoors.Of(Json.Parse("""{"name": "tailor"}"""))();
        Host.Run(0.6f);
        Host.Press(SkinLegendSelectMenu.instance!.cards.Shown.Single(card => card.champion == Cached).Owner);
        Host.Run(0.4f);
        if (tab == "EMOTES")
            Host.Press(tab);
    }

    void Select(string name) => Host.Press(Tab.rows.Shown.Single(row => row.skinNameText.Text == name).Owner);

    void Buy(string name)
    {
        Select(name);
        Host.Press(Tab.buyButton.Owner);
        Host.Run(0.3f);
        Host.Press("Pay gems");
        // Returns after an answer or a failure alike, so the callers check which it was.
        Await(() => !Tab.IsWaiting);
        Host.Run(0.4f);
    }

    [Fact]
    public void A_skin_is_bought_worn_and_taken_off()
    {
        Open(gems: 1000, "SKINS");
        Assert.Equal(["Default", "Red Dragon Knight", "Black Knight", "Golden Dragon Knight"], Rows);
        Buy("Black Knight");
        Await(() => Cached.CurrentSkin == BlackKnight && Stored.CurrentSkin == BlackKnight);
        // The skin costs 360, which leaves 640 of 1000 with the server and in the display; buying
        // also puts it on.
        Assert.Equal((640, 640, "Black Knight", "BlackKnight"), (Player.Profile.Gems!.Value, Purse, Ticked, Figure.Skin));

        Select("Default");
        Host.Press("EQUIP");
        Await(() => Stored.CurrentSkin == "default" && !Tab.IsWaiting);
        Assert.Equal("Default", Ticked);
    }

    [Fact]
    public void A_skin_that_the_server_denies_is_taken_off_again()
    {
        Open(gems: 0, "SKINS");
        // Makes the client alone believe that the skin is owned, so it offers to equip it and the
        // server has to object.
        Tab.selectedChampion.Skins = [BlackKnight];
        Select("Black Knight");
        Host.Press("EQUIP");
        Await(() => MessagePrompt.instance!.text.Text.Contains("doesn't have this") && Ticked == "Default");
    }

    [Fact]
    public void An_emote_is_bought_and_its_music_ends_with_the_tab()
    {
        Open(gems: 100, "EMOTES");
        Buy("Shield Shuffle");
        Await(() => Stored.CurrentEmote == Jig);
        // 90 of the 100 gems are spent, and the figure dances the emote that was just bought.
        Assert.Equal((10, "Shield Shuffle", "EmoteJig"), (Purse, Ticked, Figure.Current(0)!.Name));
        var music = Customize.emoteMenu.emoteAudio!;
        // The emote's music loops while the town's is held off; leaving the tab has to undo both.
        Assert.Equal((true, false), (music.Loops, TownSounds.instance!.townMusic.isEnabledOverride));

        Select("Default");
        Host.Press("EQUIP");
        Await(() => Stored.CurrentEmote == "default");
        // Merely trying on an emote must not leave its music playing behind the other tab either.
        Select("Slow Strut");
        Host.Press("SKINS");
        Host.Frame();
        Assert.Null(Customize.emoteMenu.emoteAudio);
        Assert.True(TownSounds.instance.townMusic.isEnabledOverride);
    }

    public enum Trouble
    {
        TooFewGems,
        GemsSpentElsewhere,
        ServerGone,
    }

    [Theory]
    [InlineData("SKINS", "Black Knight", Trouble.TooFewGems)]
    [InlineData("SKINS", "Black Knight", Trouble.GemsSpentElsewhere)]
    [InlineData("SKINS", "Black Knight", Trouble.ServerGone)]
    [InlineData("EMOTES", "Shield Shuffle", Trouble.TooFewGems)]
    [InlineData("EMOTES", "Shield Shuffle", Trouble.GemsSpentElsewhere)]
    [InlineData("EMOTES", "Shield Shuffle", Trouble.ServerGone)]
    public void A_failed_purchase_leaves_nothing_behind(string tab, string name, Trouble trouble)
    {
        AllowNoServer();
        // With too few gems the client knows it beforehand. Otherwise it sees 1000, and the
        // purchase fails only because the server has 5 by then or can't be reached.
        Open(trouble == Trouble.TooFewGems ? 5 : 1000, tab);
        if (trouble == Trouble.ServerGone)
            Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        else
            ChangePlayer(player => player.Profile.Gems = 5);
        Buy(name);
        // The display must settle on the server's amount: 5, or still 1000 when the request never
        // arrived.
        Await(() => Purse == Player.Profile.Gems);
        Assert.Equal("Default", Ticked);
        Assert.Equal(3, Tab.rows.Shown.Count(row => row.boughtImage.Owner.Active));
        // More gems are offered for a lack of gems, not for a lost connection.
        Assert.Equal(trouble != Trouble.ServerGone, MessagePrompt.instance!.buyMoreGems.IsActive);
    }

    [Theory]
    [InlineData("SKINS", "Black Knight")]
    [InlineData("EMOTES", "Shield Shuffle")]
    public void Nobody_is_sent_for_gems_who_has_enough(string tab, string name)
    {
        Open(gems: 1000, tab);
        // The server gives the legend both looks without the client's knowledge, so the purchase
        // is refused for a reason that gems can't mend.
        ChangePlayer(player => (player.Legend(Cached.Key!).Skins, player.Legend(Cached.Key!).Emotes) = ([BlackKnight], [Jig]));
        Buy(name);
        Assert.Equal((true, false), (MessagePrompt.instance!.IsShowing(), MessagePrompt.instance.buyMoreGems.IsActive));
        Assert.Contains("has this already", MessagePrompt.instance.text.Text);
    }

    [Fact]
    public void A_skin_card_pays_with_gems()
    {
        Open(gems: 1000, "SKINS");
        int coins = State.profile.t!.Coins!.Value;
        var card = SkinSelectCard.Create(Place.Center(200, 320), Tab.confirmationMenu).Find<SkinSelectCard>()!;
        Customize.Owner.Add(card.Owner);
        card.Init(Customize.skinMenu, Cached, Skin.GetSkinByKey(BlackKnight));
        card.SkinPurchase();
        // Checked without waiting: the client takes 360 gems and no coins at once, and the
        // server's record follows.
        Assert.Equal((coins, 640), (State.profile.t.Coins!.Value, State.profile.t.Gems!.Value));
        Await(() => Stored.Skins!.Contains(BlackKnight));
    }

    [Fact]
    public void Every_look_of_the_tables_can_be_shown_and_named()
    {
        Open(gems: 0, "SKINS");
        var (skins, emotes) = (State.skins.t.Skins!, State.emotes.t.Emotes!);
        // Each skin needs a picture for its unit, each emote a loop animation in its unit's rig,
        // and each name a translation.
        Assert.All(skins, skin => Assert.NotNull(AssetCache.GetLegendUIPrefabSkinSelectMenu(new() { ChampionClass = skin.Unit }, skin)));
        Assert.All(emotes, emote => Assert.NotNull(RigModels.Get(AssetCache.Figures + emote.Unit).Find(emote.AnimationLoop!)));
        Languages.Current = "Deutsch";
        Assert.All<ILook>([.. skins, .. emotes], look => Assert.NotNull(Languages.Translate(look.Name!)));
    }
}
