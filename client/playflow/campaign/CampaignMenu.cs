using Quorvale;
using Quorvale.Analytics;
using Quorvale.Api;
using Quorvale.Api.Model;

// The levels of the campaign, and the one that the player wants to try.
sealed class CampaignMenu : SingleMenu<CampaignMenu>
{
    static readonly string[] opponentOrder = ["adc", "sup", "top", "mid", "jun"];

    public required ScrollView scrollRect;
    public required Menu startLevelPanel,
        startTutorialPanel;
    public required MatchPicture selectedPicture;
    public required Label selectedTitle,
        selectedDescription;
    public required CampaignDifficultyButton[] difficultyButtons;

    Level? selectedLevel;

    protected override void Activated()
    {
        if (!State.campaignData.HasState())
            return;
        if (State.campaignData.t.TryGetValue(State.PRIMARY_CAMPAIGN, out var campaign))
            ShowLevels(campaign.Levels ?? []);
        Tracker.Track(Event.menu_saga);
    }

    void ShowLevels(List<Level> levels)
    {
        var list = scrollRect.Content;
        while (list.Children.Count < levels.Count)
            list.Add(list.Children[0].Clone());
        for (int i = 0; i < list.Children.Count; i++)
        {
            list.Children[i].Active = i < levels.Count;
            if (i < levels.Count)
                list.Children[i].Find<CampaignLevelCard>()!.Load(levels[i]);
        }
    }

    public void PlayTutorialButton() => startTutorialPanel.ShowMenu();

    public void SelectLevel(Level level)
    {
        selectedLevel = level;
        Log.Info($"Select level: {level.VersionedLevelId}");
        startLevelPanel.ShowMenu();
        selectedPicture.Picture = LevelPictures.Of(level.VersionedLevelId);
        selectedTitle.Text = Localization.Localize(level.Title ?? "");
        selectedDescription.Text = Localization.Localize(level.Description ?? "");
        foreach (var button in difficultyButtons)
            button.Setup(level);
        SoundManager.PlaySoundInterface("ButtonDown", 128, SoundManager.MIXER_GROUP.UI, 0.25f, false);

        var opponents = startLevelPanel.Owner.FindAllBelow<ChampionAvatarCard>(withInactive: true);
        foreach (var card in opponents)
            card.Owner.Active = false;
        if (level.User is not { } opponent)
            return;
        LoadoutApi.GetUsersCurrentLoadout(
            opponent,
            loadout =>
            {
                if (loadout != null && selectedLevel == level)
                    ShowOpponents(level, loadout, opponents);
            }
        );
    }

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
                    if (selectedLevel == level)
                        card.Load(legend);
                }
            );
        }
    }

    public void StartLevel(string difficulty) => PlayMenu.instance?.SelectLevel(selectedLevel, autoStart: false, difficulty);
}
