/*
 * Checks how ChampionAvatarCard presents a champion: name, model, lane, training and the order in
 * which loads finish. The constructor sets two champions, two skins and Ada as jungler in the
 * shared State, enters the town and only then adds a card to its interface. Load brings the model
 * in a later frame and PreGameLoad at once, so tests of Load run a frame before they look at the
 * model.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class AvatarCardTests : TownVisit
{
    static readonly Skin black = SkinOf("BlackKnight", "epic"),
        golden = SkinOf("GoldenDragon", "legendary");

    readonly ChampionAvatarCard card;
    readonly Champion ada;

    public AvatarCardTests()
    {
        Own("Ada", "Bob");
        ada = State.champions.t["Ada"];
        State.skins.Set(new() { Skins = [black, golden] });
        State.loadout.Set(new() { Jun = "Ada" });
        Enter();
        card = ChampionAvatarCard.Create(Place.Center(132, 176), 1.15f).Find<ChampionAvatarCard>()!;
        // The checks of availability read this panel, so the card is handed one here.
        card.availablePanel = new("Available");
        TownController.instance!.townUI.Add(card.Owner);
    }

    static Skin SkinOf(string prefab, string rarity) =>
        new()
        {
            Key = prefab,
            Unit = "fighter",
            Prefab = prefab,
            Rarity = rarity,
        };

    [Fact]
    public void A_card_waits_for_its_first_model_and_keeps_it_when_it_loads_the_same_again()
    {
        int finished = 0;
        card.Load(ada, finishedLoading: () => finished++);
        // The name is set at once, but the card stays inactive until its model has come.
        Assert.Equal((false, "ADA", 0), (card.Owner.Active, card.name!.Text, finished));
        Host.Frame();
        var model = card.skeleton;
        card.Load(ada, finishedLoading: () => finished++);
        // Even a repeated load hides the model until the next frame; then the same object returns
        // and the callback runs a second time.
        Assert.False(model.Active);
        Host.Frame();
        Assert.Equal((true, 2), (model.IsActive, finished));
        Assert.Same(model, card.skeleton);
    }

    [Fact]
    public void Only_the_latest_load_counts()
    {
        List<string> shown = [];
        // Both loads start before any frame runs. The second replaces the first, whose callback
        // must never add to the list.
        foreach (var skin in new[] { golden, black })
            card.Load(ada, skinToPreview: skin, finishedLoading: () => shown.Add(card.skeletonGraphic!.Skeleton.Skin));
        Host.Frame();
        Assert.Equal(["BlackKnight"], shown);

        card.Load(ada);
        // Loading null has to cancel the pending load of Ada, or her model would turn up in the
        // next frame.
        card.Load(null);
        Host.Frame();
        Assert.Equal((false, "Select"), (card.Owner.Active, card.name!.Text));
    }

    [Fact]
    public void A_skin_without_a_model_does_not_fall_back_to_another()
    {
        // Starting with an object that is not null proves that the null at the end came from the
        // callback, and that it came only after a frame.
        SceneObject? model = card.Owner;
        AssetCache.GetLegendUIPrefabAsync(ada, SkinOf("Missing", "rare"), template => model = template);
        Assert.NotNull(model);
        Host.Frame();
        Assert.Null(model);
    }

    [Theory]
    [InlineData("Ada", false, "JUNGLE", false)]
    [InlineData("Bob", true, "", false)]
    [InlineData("Bob", false, "", true)]
    public void A_card_says_where_its_legend_plays_and_whether_it_trains(string key, bool trains, string lane, bool isAvailable)
    {
        // Ada has a lane from the constructor and Bob has none. The available panel shows only for
        // Bob at rest: a lane or a training rules it out.
        State.training.t.Training = trains ? [new() { Champion = key }] : [];
        card.Load(State.champions.t[key]);
        Assert.Equal((lane, lane != ""), (card.selectionText!.Text, card.inCurrentLoadoutIndicator!.Active));
        Assert.Equal((trains, isAvailable), (card.trainingPanel!.Active, card.availablePanel!.Active));
    }

    [Fact]
    public void Before_a_match_the_legend_is_there_at_once_and_faces_the_other_team()
    {
        ada.CurrentSkin = golden.Key;
        // The state's loadout has Ada in the jungle, but the label has to follow the loadout of
        // the match, which puts her in the middle.
        Game.teamBLoadout = new() { Mid = "Ada" };
        Assert.NotNull(card.PreGameLoad(ada, LoadoutPreGameDisplay.MatchSide.Right));
        // A negative X scale mirrors the model, which turns it towards the other side.
        Assert.True(card.skeleton is { IsActive: true, LocalScale.X: < 0 });
        Assert.Equal(("CURRENTLY MID", false), (card.selectionText!.Text, card.inCurrentLoadoutIndicator!.Active));
        Assert.NotEqual(Color.White, card.cardBorder!.Color);
        // Asking again for the legend that is already shown gives null, so a caller cannot count
        // on getting a model each time.
        Assert.Null(card.PreGameLoad(ada, LoadoutPreGameDisplay.MatchSide.Right));
    }
}
