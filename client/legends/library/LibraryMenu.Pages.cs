// What the two pages show for each kind of entry.
sealed partial class LibraryMenu
{
    const int MostSpells = 3,
        MostParts = 4;

    // A portrait fills the picture frame, an icon only this share of it.
    const float IconShare = 0.66f;

    /// <summary>
    /// The letter sizes for the two places of the description, chosen in Write.
    /// </summary>
    const float LettersBelowPicture = 17,
        LettersOnOwnPage = 21;

    public required Animator book;
    public required Card previewFrame;
    public required Image previewImage;
    public required SceneObject titleFrame,
        costPanel,
        itemRequiresPanel;
    public required Label titleText,
        descriptionText;
    public required RowList<Image> requiredItems;
    public required RowList<LibrarySpellCard> spellCards;
    public required Button buyButton;

    // The two places for the description: below the picture, or on the right page if that shows no spells.
    public required SceneObject belowPicture,
        ownPage;

    /// <summary>
    /// Like the other writers, this calls Write first, which hides the optional parts, and then
    /// switches on what its kind of entry needs. In the other order Write would undo it.
    /// </summary>
    void WriteLegend(string legendClass)
    {
        var unit = Tuner.Section("units")[legendClass];
        Write(unit.Words("name").ToUpperInvariant(), unit.Words("description"), belowPicture);
        ShowPicture(AssetCache.GetProfile(legendClass), "rare", share: 1);
        spellCards.Show(unit["spells"].Items.Take(MostSpells), (card, spell) => card.InitSpell(legendClass, spell.Text!));
        buyButton.Owner.Active = LegendClasses.IsForSale(unit);
        buyButton.Owner.Label.Text = $"{LegendClasses.PriceText(unit)} - {Localization.Localize("BUY")}";
        // Nothing is bought here: the press opens the confirmation, which sends the request.
        buyButton.Action = () => ConfirmPurchaseOfBasicLegendMenu.instance?.Load(legendClass);
    }

    void WriteItem(string key)
    {
        var items = Tuner.Section("items");
        var item = items[key];
        // Trim removes the blank lines that remain if the item has no effects or no description.
        // Items show no spells, so the right page is free for the text.
        Write(item.Words("name").ToUpperInvariant(), $"{item.Effects()}\n\n{item.Words("description").Unescape()}".Trim(), ownPage);
        ShowPicture(PictureOf(item), "legendary");
        costPanel.Active = true;
        costPanel.Label.Text = $"{(int)item["cost"].Number}";
        itemRequiresPanel.Active = item.Has("requires");
        // The parts are keys of other items, looked up in the same section for their pictures.
        requiredItems.Show(item["requires"].Items.Take(MostParts), (image, part) => image.Picture = PictureOf(items[part.Text!]));

        static Picture? PictureOf(Json item) => AssetCache.GetInventory(item["prefab"].Text);
    }

    // Its card says everything, so there is no title and no description.
    void WriteLegendSpell(string key)
    {
        string name = Tuner.Section("legendSpells")[key].Words("name").ToUpperInvariant();
        // The empty description hides both of its places. Write also turns the title frame on, so
        // it can only be hidden after this call.
        Write(name, "", belowPicture);
        titleFrame.Active = false;
        ShowPicture(AssetCache.GetSpellIcon($"Legend_{key}"), "epic");
        // The name goes on the picture's frame instead of the hidden title.
        previewFrame.title.Text = name;
        spellCards.Show([key], (card, spell) => card.InitLegendSpell(spell, showSeparator: false));
    }

    void WriteMastery(string key)
    {
        var mastery = Tuner.Section("masteries")[key];
        // A mastery lists its attributes by key; the records are fetched because List needs their
        // names.
        var attributes = mastery["attributes"].Items.Select(attribute => Tuner.Section("attributes")[attribute.Text!]);
        Write(mastery.Words("name"), $"{mastery.Words("description")}{List("Attributes:", attributes)}\n", belowPicture, isRich: true);
        ShowPicture(AssetCache.GetMasteryIcon(key), "epic");
        var spells = Tuner.Section("legendSpells");
        // The link is stored on the spells, each naming the mastery it requires, so all of them
        // are searched for this key.
        spellCards.Show(
            spells.Keys.Where(spell => spells[spell]["requiredMastery"].Text == key).Take(MostSpells),
            (card, spell) => card.InitLegendSpell(spell, showSeparator: true)
        );
    }

    void WriteAttribute(string key)
    {
        var attribute = Tuner.Section("attributes")[key];
        var stats = attribute["stats"].Keys.Select(stat => Tuner.Section("stats")[stat]);
        // Rich text has to be on, as List puts its heading in bold tags.
        Write(attribute.Words("name"), attribute.Words("description") + List("Stats:", stats), ownPage, isRich: true);
        ShowPicture(AssetCache.GetAttributeIcon(key), "common");
    }

    // Starts a pair of pages: all but title and description is hidden.
    void Write(string title, string description, SceneObject home, bool isRich = false)
    {
        titleText.Text = title;
        titleFrame.Active = true;
        // Clears the name that WriteLegendSpell may have left on the frame.
        previewFrame.title.Text = "";
        descriptionText.Text = description;
        descriptionText.IsRich = isRich;
        descriptionText.Size = home == ownPage ? LettersOnOwnPage : LettersBelowPicture;
        // There is one description label for both places, so it moves to the one in use.
        if (descriptionText.Owner.Parent != home)
            home.Add(descriptionText.Owner);
        // At most one place shows. With a text for belowPicture, this is on and the right page
        // off; with an empty text both are off.
        belowPicture.Active = home == belowPicture && description != "";
        // The right page is switched by its parent, so what surrounds the text goes with it.
        ownPage.Parent!.Active = home == ownPage && description != "";
        costPanel.Active = itemRequiresPanel.Active = buyButton.Owner.Active = false;
        // Without this the cards of the entry shown before would stay, as items and attributes do
        // not fill the list.
        spellCards.Clear();
    }

    /// <summary>
    /// Colors is the ending of a card back's name, such as "rare" in "card-back-rare".
    /// </summary>
    void ShowPicture(Picture? picture, string colors, float share = IconShare)
    {
        previewImage.Picture = picture;
        // A single number makes a square, measured by the frame's width: at 200 wide, an icon gets
        // 132 by 132 and a portrait with a share of 1 gets 200 by 200.
        previewImage.Owner.Place!.Size = new(previewFrame.Owner.Place!.Size.X * share);
        previewFrame.back.Picture = Kit.PieceNamed($"card-back-{colors}");
    }

    /// <summary>
    /// Gives a blank line, the heading in bold and one line starting with " -" for each record. The
    /// heading is written even if there are no records.
    /// </summary>
    static string List(string heading, IEnumerable<Json> records) =>
        $"\n\n<b>{Localization.Localize(heading)}</b>{string.Concat(records.Select(record => $"\n -{record.Words("name")}"))}";
}
