using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Ui;

// A legend as the menus show it: the figure in its skin, its name and training, and whether it plays or trains just now.
class ChampionAvatarCard : Component
{
    // Canvas units for a game unit, at a figure's own size.
    const float Unit = RigModel.UnitsPerUnit * 720 / 1080;

    // Figures side by side must not move in step.
    const float LatestStart = 3;

    public required Card card;

    // Where the figure stands; its height is the room for the tallest.
    public required SceneObject stage;

    // Behind the figure, in the colour of what it does best.
    public required Image light;
    public required Label selectionText;

    // How much of all possible training it has had, and the same as a number.
    public required StarRating powerRating;
    public required Label level;

    public required Button actionButton;
    public required SceneObject inCurrentLoadoutIndicator,
        trainingPanel;
    public required float scaleModifier;

    // Shows the head and what fits below it; else the whole legend.
    public required bool isPortrait;

    public bool doesNotShowLoadoutState;
    public bool showShadow = true;

    // Shown while the legend neither plays nor trains.
    public SceneObject? availablePanel;

    // What a press of the card does, where its menu writes that.
    public Label? selectButtonText;

    public Champion? champion;
    public bool isLegendOwnedByOtherUser;

    SceneObject? skeleton,
        template;

    public static SceneObject Create(Place place, float scale, bool isPortrait = false)
    {
        var light = new Image(TownMap.PictureOf("light")) { IsTouchable = false };
        var stage = new SceneObject("Stage", Place.Fill()) { new SceneObject("Light", Place.Center(place.Size.X, place.Size.X)) { light } };
        var element = Card.Create(place, "common", stage, scale);
        var level = Badge.Level(Place.TopLeft(-8, -9, 37, 40));
        var rating = Rating(Place.Bottom(0, 29 * scale, place.Size.X - 14 * scale, 3 * scale));
        var lane = Texts.Name("", Place.Fill(4, 0, 4, 0), TextAlign.Center, Palette.Gold);
        lane.Label.Size = 13;
        var playing = new SceneObject("In Current Loadout", Place.Bottom(0, 32 * scale, place.Size.X - 14 * scale, 20))
        {
            new Image { Color = Palette.Night.Fade(0.75f), IsTouchable = false },
            lane,
        };
        var training = Kit.Icon("clock", Place.BottomRight(6 * scale, 34 * scale, 30 * scale, 30 * scale));
        var card = new ChampionAvatarCard
        {
            card = element.Find<Card>()!,
            stage = stage,
            light = light,
            selectionText = lane.Label,
            powerRating = rating.Find<StarRating>()!,
            level = level.Label,
            actionButton = new QuorvaleButton(),
            inCurrentLoadoutIndicator = playing,
            trainingPanel = training,
            scaleModifier = 0.68f * scale,
            isPortrait = isPortrait,
            showShadow = !isPortrait,
        };
        element.Add(card);
        element.Add(card.actionButton);
        element.Add(rating);
        element.Add(level);
        element.Add(playing);
        element.Add(training);
        return element;
    }

    static SceneObject Rating(Place place)
    {
        var bar = new Image { Color = Palette.Gold, IsTouchable = false };
        return new("Rating", place)
        {
            new StarRating { bar = bar },
            new Image { Color = Palette.Ink, IsTouchable = false },
            new SceneObject("Bar", Place.Fill()) { bar },
        };
    }

    // A skin can be tried on. The last operation is called once the figure is there.
    public virtual void Load(
        Champion? champion,
        bool isLegendOwnedByOtherUser = false,
        Skin? skinToPreview = null,
        Action? finishedLoading = null
    )
    {
        (this.champion, this.isLegendOwnedByOtherUser) = (champion, isLegendOwnedByOtherUser);
        Owner.Active = champion != null && State.skins.HasState();
        if (!Owner.Active)
            return;
        Fill();
        AssetCache.GetLegendUIPrefabAsync(
            champion!,
            skinToPreview,
            model =>
            {
                if (IsDestroyed || this.champion != champion)
                    return; // the card shows another by now
                card.Rarity = (skinToPreview ?? Skin.GetSkinByKey(champion!.CurrentSkin))?.Rarity ?? "common";
                if (model != null && model != template)
                    PutOnStage(model);
                finishedLoading?.Invoke();
            }
        );
    }

    // Before a match: the teams look at each other, and lanes and presses do not matter.
    public virtual void PreGameLoad(Champion? champion, LoadoutPreGameDisplay.MatchSide matchSide, bool isLegendOwnedByOtherUser = false)
    {
        (doesNotShowLoadoutState, actionButton.IsInteractable) = (true, false);
        stage.LocalScale = new(matchSide == LoadoutPreGameDisplay.MatchSide.Right ? -1 : 1, 1, 1);
        Load(champion, isLegendOwnedByOtherUser);
    }

    public void HideRating() => powerRating.Owner.Active = level.Owner.Parent!.Active = false;

    void PutOnStage(SceneObject model)
    {
        skeleton?.Destroy();
        template = model;
        skeleton = model.Clone();
        skeleton.Name = "Skeleton";
        var figure = skeleton.Skeleton;
        figure.Set(0, "Stand", loops: true);
        figure.Advance(Dice.Between(0, LatestStart));
        if (!showShadow)
            figure.Shadow = Color.Clear;

        float height = (figure.FindBone("top")?.Position.Y ?? figure.Model.Box.Top) * Unit,
            scale = scaleModifier * (Tuner.GetUnitParameter(champion!.ChampionClass ?? "", "scale").Number is > 0 and var own ? own : 1),
            room = stage.Size.Y;
        if (!isPortrait)
            scale = MathF.Min(scale, room / height);
        skeleton.LocalScale = new(scale);
        skeleton.Place = Place.Bottom(0, isPortrait ? room - height * scale - 8 : 0, room, height);
        stage.Add(skeleton);
    }

    void Fill()
    {
        card.title.Text = champion!.Name?.ToUpperInvariant() ?? "";
        light.Color = AssetCache.GetStatIconColour(champion.Stats?.MaxBy(stat => stat.Current)?.Name);
        powerRating.bar.Share = Champion.GetRating(champion);
        level.Text = $"{Champion.GetTotalTrainingPointsSpent(champion)}";
        string? lane = doesNotShowLoadoutState ? null : Loadout.GetChampionPosition(champion);
        inCurrentLoadoutIndicator.Active = lane != null;
        selectionText.Text = Localization.Localize(PlayMenu.PositionToTitle(lane)).ToUpperInvariant();
        trainingPanel.Active = TrainingMenu.GetTrainingForChampion(champion) != null;
        availablePanel?.Active = lane == null && !trainingPanel.Active;
    }

    // The legend arrives with its own flourish.
    public void PlayLand()
    {
        if (skeleton?.Skeleton is not { } figure)
            return;
        figure.Set(0, "Land", loops: false);
        figure.Queue(0, "Stand", loops: true);
    }

    // Only among their own legends can players leaf through.
    public void OnClick()
    {
        if (champion?.Key is { } key)
            ChampionMenu.instance.Load(champion, isSpendingGems: false, State.champions.t.GetValueOrDefault(key) == champion);
    }

    public void ShowProfile()
    {
        if (champion != null)
            ChampionMenu.instance.Load(champion, isSpendingGems: false, isAbleToSwapThroughLegends: false);
    }
}
