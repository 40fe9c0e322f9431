// One of the five lanes of the play menu, with the legend that plays there.
sealed class SelectChampionCard : Component
{
    public const float Width = 176,
        Height = 222;

    // In the order of the lanes.
    static readonly string[] icons = ["lane-top", "jungle", "lane-mid", "heart", "lane-bottom"];

    public required ChampionAvatarCard avatarCard;
    public required Image lane,
        currentLegendSpellImage;
    public required Label laneNameText,
        ownerText;
    public required Button selectButton,
        emptyButton,
        currentLegendSpellButton;

    // The clock of a legend in training.
    public required SceneObject currentlyTraining;

    // Shown while nobody plays here.
    public required SceneObject empty;

    // Lies behind the card of the lane for which the player chooses a legend.
    public required SceneObject glow;

    /// <summary>
    /// The legend shown at present, or null for an empty lane. The spell and training buttons read
    /// it when pressed, so they need no new actions when the legend changes.
    /// </summary>
    Champion? champion;
    /// <summary>
    /// Kept apart from `champion`, because a legend's record can be changed in place, as
    /// `CustomizeMenu` does. Comparing the record with itself would then miss a new skin.
    /// </summary>
    string? lastSkinLoaded;

    /// <summary>
    /// Builds the lane around a `ChampionAvatarCard` and hands its parts to the component. The
    /// actions of `selectButton` and `emptyButton` are left to the user of the card, while the
    /// spell and the clock get theirs here.
    /// </summary>
    public static SceneObject Create()
    {
        var avatar = ChampionAvatarCard.Create(Place.Center(Width, Height), 1.25f);
        var card = avatar.Find<ChampionAvatarCard>()!;
        card.doesNotShowLoadoutState = true;
        card.trainingPanel = null; // the lane has a clock that can be pressed
        var spellIcon = Kit.Icon("magic", Place.Center(38, 38));
        var spell = new SceneObject("Legend spell", Place.TopRight(-8, -8, 52, 52))
        {
            Kit.Piece("spell"),
            new QuorvaleButton { PressedScale = 0.9f },
            spellIcon,
        };
        var clock = Buttons.Icon("clock", Place.BottomRight(9, 56, 44, 44));
        var owner = Texts.OverWorld("", Place.TopLeft(14, 12, 116, 18), 14, TextAlign.Left);
        var empty = Empty();
        var (icon, name) = (Kit.Icon("lane-top", Place.Center(30, 30)), Texts.Name("", Place.Center(0, 20)));
        name.Label.Fit = Fit.Width;
        var glow = new SceneObject("Glow", Place.Fill()) { Kit.Piece("card-glow") };
        var lane = new SelectChampionCard
        {
            avatarCard = card,
            lane = icon.Image,
            currentLegendSpellImage = spellIcon.Image,
            currentLegendSpellButton = spell.Button,
            currentlyTraining = clock,
            laneNameText = name.Label,
            ownerText = owner.Label,
            selectButton = card.actionButton,
            emptyButton = empty.Button,
            empty = empty,
            glow = glow,
        };
        // These two actions are methods of `lane`, so they can be set only once it exists.
        spell.Button.Action = lane.OpenLegendSpellSlotMenu;
        clock.Button.Action = lane.CurrentlyTrainingButton;
        return new("Lane", Place.Center(Width, Height)) { lane, glow, empty, avatar, owner, spell, clock, Tag(icon, name) };
    }

    /// <summary>
    /// The whole card is one button, so a press anywhere on it counts.
    /// </summary>
    static SceneObject Empty() =>
        new("Empty", Place.Fill())
        {
            new Image(Kit.PieceNamed("card-empty")) { CornerScale = 1.25f },
            new QuorvaleButton(),
            Kit.Icon("plus", Place.Center(0, 10, 52, 52)),
            Texts.Caption("Pick a legend", Place.Center(0, -46, 140, 22), TextAlign.Center),
        };

    // A tag that reaches over the card's lower edge.
    static SceneObject Tag(params SceneObject[] parts)
    {
        // The negative offset lets the tag hang below the card, and the row fits its width to the
        // icon and the name, whose length differs by lane and language.
        var tag = new SceneObject("Tag", Place.Bottom(0, -20, 0, 34))
        {
            Kit.Piece("name-tag"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(8, 0, 12, 0),
                Spacing = 5,
                Align = new(0, 0.5f),
            },
        };
        foreach (var part in parts)
            tag.Add(part);
        return tag;
    }

    // The icon of a lane, by its title.
    public static string? IconOf(string lane) => icons.ElementAtOrDefault(Array.IndexOf(Loadout.positionTitles, lane));

    /// <summary>
    /// Takes the title of a lane, not its abbreviation, since `IconOf` looks it up among
    /// `Loadout.positionTitles`.
    /// </summary>
    public void SetLane(string lane)
    {
        // For an unknown title `Array.IndexOf` gives -1, `ElementAtOrDefault` turns that into
        // null, and the picture stays as it was.
        if (IconOf(lane) is { } icon)
            this.lane.Picture = Kit.IconNamed(icon);
        laneNameText.Text = Localization.Localize(lane);
    }

    /// <summary>
    /// Shows a legend, or the empty place for null. It may be called again with the same legend:
    /// the avatar is then left alone, and only the details around it are brought up to date.
    /// </summary>
    public void Load(Champion? legend)
    {
        if (IsDestroyed)
            return;
        // Must be worked out before the two fields are overwritten below. The same legend in
        // another skin counts as new, and so does null, which clears the avatar each time.
        bool isNew = legend == null || legend.Key != champion?.Key || legend.CurrentSkin != lastSkinLoaded;
        champion = legend;
        lastSkinLoaded = legend?.CurrentSkin;
        // Loading only what is new keeps the landing animation from playing at every reload of the
        // menu.
        if (isNew)
            avatarCard.Load(legend, finishedLoading: avatarCard.PlayLand);
        ownerText.Text = OwnerOf(legend);
        empty.Active = legend == null;
        currentLegendSpellButton.Owner.Active = legend != null;
        currentlyTraining.Active = legend != null && TrainingMenu.GetTrainingForChampion(legend) != null;
        // Everything below reads the legend's own values, while the lines above also have to run
        // for an empty lane to hide what the last legend left.
        if (legend == null)
            return;
        avatarCard.powerRating!.bar.Share = Champion.GetRating(legend); // it may have trained since its figure was loaded
        // `State.champions` holds the player's own legends. In a party the lane may show someone
        // else's, whose spell can be seen but not changed.
        currentLegendSpellButton.IsInteractable = State.champions.t.ContainsKey(legend.Key!);
        ShowLegendSpell();
    }

    /// <summary>
    /// Also handed to the spell menu as a callback. It reads `champion` anew, so a spell chosen
    /// there shows without reloading the card.
    /// </summary>
    void ShowLegendSpell() => currentLegendSpellImage.Picture = AssetCache.GetSpellIcon("Legend_" + champion?.LegendSpell);

    public void OpenLegendSpellSlotMenu()
    {
        if (champion != null)
            SelectLegendSpellMenu.instance?.Show(champion, ShowLegendSpell);
    }

    /// <summary>
    /// Looks up the training by the legend's key at the time of the press. If it has ended by then,
    /// or there is no list, nothing opens.
    /// </summary>
    public void CurrentlyTrainingButton()
    {
        foreach (var training in State.training.t.Training ?? [])
            if (training.Champion == champion?.Key)
                TrainingProgressMenu.instance?.Show(training, null);
    }

    // In a party legends of several players stand side by side.
    static string OwnerOf(Champion? legend) =>
        legend == null || !Party.PlaysNextMatch() ? ""
        : legend.OwnerKey == State.profile.t?.Key ? Localization.Localize("YOU")
        : State.currentParty.t.Users?.Find(user => user.Key == legend.OwnerKey)?.Username?.ToUpperInvariant() ?? "";
}
