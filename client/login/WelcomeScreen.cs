// The title screen: a bar fills while the game loads, then the player chooses where to go.
static class WelcomeScreen
{
    /// <summary>
    /// The button handlers read this at the press, after the overlay's Created has registered it.
    /// Keep the lambdas below: a method group such as Overlay.GoToTown would read the instance
    /// while the screen is still being built.
    /// </summary>
    static LoginConnectingOverlay Overlay => LoginConnectingOverlay.instance!;

    // `developers` opens by clicks on the version.
    public static SceneObject Create(
        TownController town,
        RateAndReviewManager rating,
        SceneObject refused,
        DevUnlockAccess developers,
        SceneObject leaving
    )
    {
        // The overlay holds back the buttons while the logo plays "animation", so this name must
        // match the one in ShouldShowButtons.
        var logo = TitlePicture.Logo("animation");
        // The bar's section starts where the wait has got to: after 4 of the 8 seconds that is
        // 0.25, and the server's data fills the rest up to 1.
        var connecting = TitleProgress.Create(isBeforeTown: false);
        var buttons = Choices(
            Buttons.Main("PLAY", Place.Top(0, 0, 352, 84), () => Overlay.GoToPlayMenu(), "swords", 36),
            Buttons.Second("TOWN", Place.BottomLeft(0, 0, 190, 60), () => Overlay.GoToTown(), "home"),
            Buttons.Second("SHOP", Place.Bottom(0, 0, 190, 60), GoToShop, "shop"),
            Buttons.Second("TUTORIAL", Place.BottomRight(0, 0, 190, 60), GoToTutorial, "flag"),
            WelcomeScreenNews.Create(Place.BottomLeft(-325, 78, 300, 76)) // beside the play button
        );
        // Lies in the same place as the other choices. The overlay's Step shows at most one of the
        // two, depending on whether the onboarding is finished.
        var onboarding = Choices(Buttons.Main("PLAY", Place.Top(0, 0, 352, 84), Begin, "swords", 36));
        var language = Buttons.Icon("language", Place.BottomLeft(20, 18, 58, 58), () => LanguageSelectMenu.instance!.ShowMenu());
        var servers = new SceneObject("Servers", Place.BottomRight(20, 44, 240, 48)) { SelectGameServer.Create() };
        var canvas = new Canvas();
        return new("Welcome", Place.Fill())
        {
            new LoginConnectingOverlay
            {
                // The same logo goes into the title picture below, so the overlay animates the one
                // that is on the screen.
                skeletonGraphic = logo.Skeleton,
                bar = connecting.FindBelow<ProgressBar>()!,
                connectingBarPanel = connecting,
                townController = town,
                rateReviewManager = rating,
                buttons = buttons,
                buttonsOnboarding = onboarding,
                serverPickerPanel = servers,
                languageButton = language,
                versionPanel = refused,
                leaving = leaving.Find<LeavingTitle>()!,
            },
            canvas,
            new InFrontWhileConnecting(connecting, canvas),
            new Image { Color = Palette.Night },
            TitlePicture.Create(logo),
            connecting,
            UsernameWelcomeDisplay.Create(Place.TopLeft(20, 12, 300, 76)),
            buttons,
            onboarding,
            language,
            servers,
            Version(developers),
        };
    }

    // Newcomers are asked whether they need the tutorial; others go on where they were.
    static void Begin()
    {
        bool isNew = OnboardingManager.currentOnboardingStep == OnboardingManager.OnboardingStep.InGameTutorialMatch;
        // The question comes only if the tutorial match is next, remote tuning allows it and the
        // scripted part is unfinished. Otherwise PlayTutorial starts that match or continues the
        // onboarding.
        if (isNew && RemoteTuningVariables.shouldAutoStartTutorialLevels && !OnboardingManager.HasFinishedScriptedPartOfTutorial())
            TutorialSkipMenu.instance!.ShowMenu();
        else
            Overlay.PlayTutorial();
    }

    static void GoToShop()
    {
        // This only closes the overlay; the shop itself is opened by the next call.
        Overlay.GoToShop();
        InAppPurchaseMenu.Show();
    }

    static void GoToTutorial()
    {
        Overlay.GoToTown();
        PlayMenu.instance!.PlayTutorial();
    }

    static SceneObject Choices(params SceneObject[] buttons)
    {
        // Three buttons of 190 in a width of 590 leave gaps of 10, and the heights 84 and 60 leave
        // 12 between the rows.
        var choices = new SceneObject("Choices", Place.Bottom(0, 24, 590, 156)) { new OneByOne() };
        foreach (var button in buttons)
            choices.Add(button);
        return choices;
    }

    static SceneObject Version(DevUnlockAccess developers)
    {
        // Stays empty until the first step of VersionDisplay, which looks for the label on its own
        // owner and so has to be added to this object.
        var version = Texts.OverWorld("", Place.BottomRight(20, 14, 200, 20), 14, TextAlign.Right);
        version.Add(new VersionDisplay());
        version.Add(new TouchArea());
        version.Add(new ShowAfterNClicks { devWindow = developers });
        return version;
    }
}
