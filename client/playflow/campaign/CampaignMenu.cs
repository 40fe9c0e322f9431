// Lists the campaign's levels and shows the details of the selected one.
sealed class CampaignMenu : SingleMenu<CampaignMenu>
{
    /// <summary>
    /// Entry i is the position shown by the i-th opponent card, so there must be at least as many
    /// entries as cards; CampaignScreen makes five.
    /// </summary>
    static readonly string[] opponentOrder = ["adc", "sup", "top", "mid", "jun"];

    public required RowList<CampaignLevelCard> scrollRect;
    public required Menu startLevelPanel,
        startTutorialPanel;
    public required MatchPicture selectedPicture;
    public required Label selectedTitle,
        selectedDescription;
    public required CampaignDifficultyButton normalDifficultyButton,
        hardDifficultyButton,
        insaneDifficultyButton;

    /// <summary>
    /// Also tells late replies from current ones, see SelectLevel.
    /// </summary>
    Level? selectedLevel;

    protected override void Activated()
    {
        this.Watch(ShowLevels, State.campaignData);
        // Nothing is tracked if the menu opens before the campaign data is there.
        if (State.campaignData.HasState())
            Tracker.Track(Event.menu_saga);
    }

    /// <summary>
    /// A campaign without a list of levels shows as empty, while a campaign that is absent from the
    /// data shows as loading.
    /// </summary>
    void ShowLevels()
    {
        if (State.campaignData.t.TryGetValue(State.PRIMARY_CAMPAIGN, out var campaign))
            scrollRect.Show(campaign.Levels ?? [], (card, level) => card.Load(level));
        else
            scrollRect.ShowLoading();
    }

    public void PlayTutorialButton() => startTutorialPanel.ShowMenu();

    /// <summary>
    /// Fills the one level window anew. The selection is stored before anything is requested,
    /// because the replies compare themselves with it.
    /// </summary>
    public void SelectLevel(Level level)
    {
        selectedLevel = level;
        Log.Info($"Select level: {level.VersionedLevelId}");
        startLevelPanel.ShowMenu();
        selectedPicture.Picture = LevelPictures.Of(level.VersionedLevelId);
        selectedTitle.Text = Localization.Localize(level.Title ?? "");
        selectedDescription.Text = Localization.Localize(level.Description ?? "");
        normalDifficultyButton.Setup(level);
        hardDifficultyButton.Setup(level);
        insaneDifficultyButton.Setup(level);
        SoundManager.PlaySoundInterface("ButtonDown", mixerGroup: SoundManager.MIXER_GROUP.UI, volume: 0.25f);

        // Hidden cards are included, as leaving one out would shift the others against
        // opponentOrder.
        var opponents = startLevelPanel.Owner.FindAllBelow<ChampionAvatarCard>(withInactive: true);
        foreach (var card in opponents)
            card.Load(null); // a figure of the last level that is still on its way must not appear
        if (level.User is not { } opponent)
            return;
        LoadoutApi.GetUsersCurrentLoadout(
            opponent,
            loadout =>
            {
                Log.Debug("Got loadout for campaign");
                // If level A is selected and then B before A's loadout arrives, selectedLevel is B
                // by then and the reply for A is dropped.
                if (loadout != null && selectedLevel == level)
                    ShowOpponents(level, loadout, opponents);
            }
        );
    }

    /// <summary>
    /// Requests each legend separately, so the cards fill in any order. A position that is unused
    /// at this number of legends, or has no key, is skipped and keeps the empty card from
    /// SelectLevel. A missing number counts as 0.
    /// </summary>
    void ShowOpponents(Level level, Loadout loadout, List<ChampionAvatarCard> cards)
    {
        for (int i = 0; i < cards.Count; i++)
        {
            string position = opponentOrder[i];
            var card = cards[i];
            if (
                !PlayMenu.IsUsedPositionAtThisLegendNumber(position, level.NumLegends ?? 0)
                || Loadout.GetChampionKeyFromPosition(loadout, position) is not { Length: > 0 } key
            )
                continue;
            ChampionApi.GetChampion(
                key,
                legend =>
                {
                    // Checked again, since the selection can change during this second request as
                    // well.
                    if (selectedLevel == level)
                        card.Load(legend);
                }
            );
        }
    }

    public void StartNormalLevel() => StartLevel("normal");

    public void StartHardLevel() => StartLevel("hard");

    public void StartInsaneLevel() => StartLevel("insane");

    /// <summary>
    /// Does nothing without a PlayMenu. The difficulty buttons come here too, as they do not know
    /// the level.
    /// </summary>
    public void StartLevel(string difficulty) => PlayMenu.instance?.SelectLevel(selectedLevel, autoStart: false, difficulty);
}
