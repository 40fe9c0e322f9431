/// <summary>Where the player picks a legend's spell. The spells are grouped by the mastery that they require.</summary>
sealed class SelectLegendSpellMenu : SingleMenu<SelectLegendSpellMenu>
{
    public required Image selectedSpellImage;
    public required Label selectedNameText,
        facts,
        description;
    public required ChampionAvatarCard championAvatarCard;
    public required RowList<SelectLegendSpellCard> cards;

    // Heads the spells that require nothing, and is never destroyed.
    public required SpellSelectTitleSeperator titleSeperator;

    Champion? champion;
    Action? spellChanged;

    // Choices that the server has still to answer. Until then its records are older than what the player sees.
    int unanswered;

    // Only the play menu's cards want to hear of changes. Leaving leads back to where the player came from.
    bool IsOpenedFromDetails => spellChanged == null;

    SceneObject List => titleSeperator.Owner.Parent!;

    protected override void Activated() => this.Watch(FollowServer, State.champions);

    // It may have turned the choice down.
    void FollowServer()
    {
        if (unanswered == 0 && champion is { } shown && CurrentRecord().LegendSpell != shown.LegendSpell)
            UpdateSelectedSpell(champion);
    }

    /// <summary><c>spellChanged</c> runs after every change of the spell that is shown.</summary>
    public void Show(Champion champion, Action? spellChanged = null)
    {
        Log.Info($"Show legend spell select for: {champion.Name}");
        this.spellChanged = spellChanged;
        this.champion = champion;
        cards.Show(Tuner.Section("legendSpells").Keys, (card, spell) => card.Init(spell, champion, this));
        List.SortChildren(Compare);
        foreach (var separator in List.FindAllBelow<SpellSelectTitleSeperator>(withInactive: true))
            if (separator != titleSeperator)
                separator.Owner.DestroyNow();
        foreach (string mastery in Tuner.Section("masteries").Keys)
            InsertCategorySeperator(mastery);
        UpdateSelectedSpell(champion);
        ShowMenu();
    }

    static int Compare(SceneObject first, SceneObject second) =>
        first.Find<SelectLegendSpellCard>()?.CompareTo(second.Find<SelectLegendSpellCard>()) ?? -1;

    public void InsertCategorySeperator(string mastery)
    {
        Log.Debug($"Insert: {mastery}");
        if (List.FindAllBelow<SelectLegendSpellCard>(withInactive: true).Find(card => card.RequiredMastery == mastery) is not { } first)
            return;
        var separator = SpellSelectTitleSeperator.Create("");
        separator.Label.Text = Localization.Localize(Champion.GetMasteryNameFromId(mastery));
        separator.Label.Color = AssetCache.GetMasteryColour(mastery);
        List.Add(separator);
        separator.SiblingIndex = first.Owner.SiblingIndex;
    }

    public void UpdateSelectedSpell(Champion legend)
    {
        string spell = legend.LegendSpell ?? "";
        selectedSpellImage.Picture = AssetCache.GetSpellIcon("Legend_" + spell);
        var rules = Tuner.Section("legendSpells")[spell];
        selectedNameText.Text = rules.Words("name");
        facts.Write(string.Join('\n', SpellFacts.AtStart(rules)));
        description.Write(rules.Words("description"));
        foreach (var card in cards.Shown)
            card.Init(card.spell, legend, this);
        championAvatarCard.Load(legend);
        spellChanged?.Invoke();
    }

    public void Pick(string spell)
    {
        var legend = CurrentRecord();
        legend.LegendSpell = spell;
        UpdateSelectedSpell(legend);
        SoundManager.PlaySoundInterface("EquipSkin");
        selectedSpellImage.Owner.Find<Animator>()!.Play("Pop");
        ChampionMenu.instance?.SetLegendSpellImage();
        unanswered++;
        ChampionApi.UpdateChampionsLegendSpell(
            legend.Key,
            spell,
            _ =>
            {
                unanswered--;
                State.champions.Update(true);
            },
            (status, message) =>
            {
                unanswered--;
                Sending.TakeBack(status, message);
            }
        );
    }

    // Every poll of the player's legends replaces their records, also while this menu is open.
    Champion CurrentRecord() => champion = State.champions.t.GetValueOrDefault(champion!.Key!, champion);

    public override void ExitButtonHit()
    {
        Log.Info("Exit button hit in legend spell");
        if (champion != null && IsOpenedFromDetails)
            ChampionMenu.instance?.Load(CurrentRecord(), isSpendingGems: false, isAbleToSwapThroughLegends: false);
    }
}
