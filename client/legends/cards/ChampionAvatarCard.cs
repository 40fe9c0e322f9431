using System.Diagnostics.CodeAnalysis;

/// <summary>A legend as the menus show it: the figure in its skin, its name and rating, and whether it plays or trains just now.</summary>
/// <remarks>The <c>Create</c> methods build it; they leave out the parts that their kind of card does not have.</remarks>
partial class ChampionAvatarCard : Component
{
    static readonly Color legendaryTint = new(1, 1, 0);

    /// <summary>The frame, with its glow and tick. A bare figure has none.</summary>
    public Card card = null!;
    public Image? cardBorder;

    /// <summary>Does nothing until its menu gives it an action, such as <c>OnClick</c>.</summary>
    public Button actionButton = null!;

    public Label? name;
    public StarRating? powerRating;

    /// <summary>The title of the lane in which the legend plays, and the badge below it.</summary>
    public Label? selectionText;
    public SceneObject? inCurrentLoadoutIndicator;
    public bool doesNotShowLoadoutState;

    /// <summary>Shown while the legend trains.</summary>
    public Label? currentlyTraining;
    public SceneObject? trainingPanel;

    /// <summary>Shown while the legend neither plays nor trains.</summary>
    public SceneObject? availablePanel;

    /// <summary>What a press of the card does, where its menu writes that.</summary>
    public Label? selectButtonText;

    public Champion? champion;
    public bool isLegendOwnedByOtherUser;
    public Skin? skinToPreview;

    // Behind the figure, in the colour of what it does best.
    Image? light;
    float badgeScale = 1;

    // Counts the loads, so that a model that arrives late is not shown in place of a newer one.
    int latestLoad;

    /// <summary>Shows the legend, or hides the card if there is none. <c>finishedLoading</c> runs later, once the figure stands.</summary>
    public virtual void Load(
        Champion? champion,
        bool isLegendOwnedByOtherUser = false,
        Skin? skinToPreview = null,
        Action? finishedLoading = null
    )
    {
        panel?.Active = false;
        if (!Take(champion, isLegendOwnedByOtherUser, skinToPreview))
            return;
        if (template == null)
            Owner.Active = false;
        skeleton.Active = false;
        Fill();
        int load = latestLoad;
        AssetCache.GetLegendUIPrefabAsync(
            champion,
            skinToPreview,
            model =>
            {
                if (!IsDestroyed && load == latestLoad)
                    Receive(model, finishedLoading);
            }
        );
    }

    void Receive(SceneObject? model, Action? finishedLoading)
    {
        Owner.Active = true;
        ShowRarity();
        if (model == null)
        {
            Log.WarnOnce($"No menu model for {champion!.ChampionClass} in the skin \"{skinToPreview?.Key ?? champion.CurrentSkin}\"");
            return;
        }
        skeleton.Active = true;
        if (model != template)
        {
            PlaceModel(model, new(scaleModifier));
            ArrangeShadows();
            Fill();
        }
        finishedLoading?.Invoke();
    }

    /// <summary>Shows the legend at once, facing the other team. Returns the model's template if it is a new one.</summary>
    public virtual SceneObject? PreGameLoad(
        Champion? champion,
        LoadoutPreGameDisplay.MatchSide matchSide,
        bool isLegendOwnedByOtherUser = false
    )
    {
        if (!Take(champion, isLegendOwnedByOtherUser, null))
            return null;
        Owner.Active = true;
        skeleton.Active = true;
        if (AssetCache.GetLegendUIPrefab(champion) is not { } model || IsDestroyed || model == template)
            return null;
        try
        {
            PlaceModel(model, new(matchSide == LoadoutPreGameDisplay.MatchSide.Right ? -1 : 1, 1, 1));
        }
        catch (Exception error)
        {
            throw new InvalidOperationException($"Instantiating the model of {champion.ChampionClass} failed", error);
        }
        ShowRarity();
        if (skeleton.Find<PlatformUnitData>() is { isLegendary: true })
            cardBorder?.Color = legendaryTint;
        ShowNameAndRating();
        ShowLaneBeforeMatch(matchSide == LoadoutPreGameDisplay.MatchSide.Right ? Game.teamBLoadout : Game.teamALoadout);
        BringToFront(selectionText?.Owner);
        currentlyTraining?.Owner.Active = IsTraining;
        return model;
    }

    /// <summary>Empties the card until a legend is loaded.</summary>
    public void PreGameCardSetUp()
    {
        skeleton.Active = false;
        powerRating?.Owner.Active = false;
        name?.Owner.Active = false;
    }

    /// <summary>Takes the rating off this card for good.</summary>
    public void HideRating() => Owner.Find<LoadingScreenAvatarRatingToggle>()?.HideRating();

    // Begins a load. Hides the card and answers false if there is nothing to show.
    bool Take([NotNullWhen(true)] Champion? legend, bool isOtherUsers, Skin? skin)
    {
        latestLoad++;
        champion = legend;
        isLegendOwnedByOtherUser = isOtherUsers;
        skinToPreview = skin;
        if (legend != null && State.skins.HasState())
            return true;
        Owner.Active = false;
        name?.Text = Localization.Localize("Select");
        return false;
    }

    bool IsTraining => champion!.Key != null && TrainingMenu.GetTrainingForChampion(champion) != null;

    bool ShowsLoadoutState => name != null && !doesNotShowLoadoutState;

    string? Lane => FindLane(lane => Loadout.GetChampionFromPosition(lane)?.Key);

    string? FindLane(Func<string, string?> legendAt) =>
        champion!.Key is { } key ? Array.FindLast(Loadout.positionAbreviations, lane => legendAt(lane) == key) : null;

    void Fill()
    {
        ShowNameAndRating();
        if (ShowsLoadoutState)
            ShowLane();
        BringToFront(selectionText?.Owner);
        bool isTraining = IsTraining;
        trainingPanel?.Active = isTraining;
        currentlyTraining?.Owner.Active = isTraining;
        BringToFront(trainingPanel);
        BringToFront(currentlyTraining?.Owner);
        availablePanel?.Active = !isTraining && inCurrentLoadoutIndicator?.Active != true;
    }

    void ShowNameAndRating()
    {
        if (name != null && champion!.Name != null)
        {
            name.Text = champion.Name.ToUpperInvariant();
            name.Owner.Active = true;
        }
        powerRating?.bar.Share = Champion.GetRating(champion!);
        powerRating?.Owner.Active = true;
        light?.Color = ColorOf(champion!);
    }

    /// <summary>The colour of what the legend does best.</summary>
    public static Color ColorOf(Champion legend) => AssetCache.GetStatIconColour(Champion.Best(legend.Stats ?? [])?.Name);

    void ShowRarity() => card?.Rarity = (skinToPreview ?? Skin.GetSkinByKey(champion!.CurrentSkin))?.Rarity ?? "common";

    void ShowLane()
    {
        string? lane = Lane;
        inCurrentLoadoutIndicator ??= CreateBadge();
        inCurrentLoadoutIndicator.Active = lane != null;
        selectionText?.Text = lane == null ? "" : TitleOf(lane);
        if (lane != null)
            inCurrentLoadoutIndicator.FindChild("Tag")!.Children[0].Image.Picture = Kit.IconNamed(
                SelectChampionCard.IconOf(PlayMenu.PositionToTitle(lane))!
            );
    }

    // The lane is that of the match, which everybody sees alike.
    void ShowLaneBeforeMatch(Loadout? loadout)
    {
        if (!ShowsLoadoutState)
            return;
        inCurrentLoadoutIndicator?.DestroyNow();
        inCurrentLoadoutIndicator = CreateBadge();
        string? lane = loadout == null ? null : FindLane(lane => Loadout.GetChampionKeyFromPosition(loadout, lane));
        selectionText?.Text = lane == null ? "" : $"{Localization.Localize("CURRENTLY")} {TitleOf(lane)}";
    }

    static string TitleOf(string lane) => Localization.Localize(PlayMenu.PositionToTitle(lane)).ToUpperInvariant();

    SceneObject CreateBadge()
    {
        var badge = AssetCache.GetPlatformUnit(PlatformUnitTemplates.LoadoutBadge)!.Clone();
        badge.Name = "In Current Loadout";
        badge.Active = false;
        badge.FindChild("Tag")!.LocalScale = new(badgeScale);
        Owner.Add(badge);
        return badge;
    }

    static void BringToFront(SceneObject? part) => part?.SiblingIndex = int.MaxValue;

    /// <summary>Opens the legend's details. Only among their own legends can players leaf through.</summary>
    public void OnClick()
    {
        if (IsDestroyed || champion == null || ChampionMenu.instance is not { } menu)
            return;
        bool isOwn = State.champions.t.ContainsValue(champion);
        if (isOwn)
            Log.Info("Starting new load");
        menu.Load(champion, isSpendingGems: false, isAbleToSwapThroughLegends: isOwn);
    }

    /// <summary>Opens the details of this legend alone.</summary>
    public void ShowProfile()
    {
        if (champion != null)
            ChampionMenu.instance?.Load(champion, isSpendingGems: false, isAbleToSwapThroughLegends: false);
    }
}
