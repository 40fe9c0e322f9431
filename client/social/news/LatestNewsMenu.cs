// The news. It opens by itself when there is some that the player has not read yet.
sealed class LatestNewsMenu : SingleMenu<LatestNewsMenu>
{
    public required RowList<NewsCard> cards;

    public override void Init()
    {
        base.Init();
        State.allNews.AddListener(ShowNews);
    }

    protected override void Activated()
    {
        this.Watch(ShowAllNews, State.allNews);
        if (State.allNews.HasState())
            ReadNews();
    }

    void ShowAllNews()
    {
        if (State.allNews.t is { } news)
            SetAllNewsContent(news);
        else
            cards.ShowLoading();
    }

    public void SetAllNewsContent(AllNewsResponse news) => cards.Show(news.News ?? [], (card, story) => card.SetNewsContent(story));

    public static void ReadNews() =>
        UserApi.SetLastNewsReadDate(_ =>
        {
            Log.Info("Read the news");
            if (State.profile.HasState())
                State.profile.Update(true); // it says until when the news are read
        });

    // Opens the menu if there is unread news and nothing else to see.
    public static void ShowNews()
    {
        if (State.allNews.t is not { } news || State.profile.t is not { } profile)
        {
            Log.Debug("Don't have news state yet");
            return;
        }
        if (State.isFirstSession || !IsTownFree() || LatestOf(news) is not { } latest || !IsUnread(latest, profile))
            return;
        Log.Info("Found news. Show");
        instance?.ShowMenu();
    }

    // A story that is dated ahead can't have been read yet, however often it was seen: it counts from its day on.
    static News? LatestOf(AllNewsResponse news) => news.News?.Find(story => !(TimeHelpers.Read(story.DateCreated) > Time.Utc));

    static bool IsUnread(News story, Profile profile)
    {
        if (TimeHelpers.Read(story.DateCreated) is { } created)
        {
            if (string.IsNullOrEmpty(profile.NewsReadDate))
                return true;
            if (TimeHelpers.Read(profile.NewsReadDate) is { } read)
                return read < created;
        }
        Log.Error("We failed to find a calendar date.");
        return false;
    }

    // The news wait until the player has left the title screen, and interrupt neither the first steps nor another menu.
    static bool IsTownFree() =>
        OnboardingManager.HasFinishedOnboarding()
        && !LoginConnectingOverlay.ShouldShowWelcomeScreen()
        && TownController.instance is { IsReady: true } town
        && !town.IsAMenuShowing();
}
