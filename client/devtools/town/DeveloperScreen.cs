// Builds the developers' window of the town. Its texts are in English only, as no player reads them.
static class DeveloperScreen
{
    /// <summary>
    /// Inner comes to 792. ChoiceWidth fits four buttons and the three gaps between them into it;
    /// with gaps of 8 it would be (792 - 24) / 4 = 192.
    /// </summary>
    const float Width = 840,
        Inner = Width - 48,
        ButtonHeight = 56,
        ChoiceWidth = (Inner - 3 * Space.Small) / 4;

    // `showHud` is the button that brings a hidden HUD back.
    public static SceneObject Create(SceneObject hud, SceneObject showHud)
    {
        // The pages are built at once and handed over twice: to the tabs, which refer to them by
        // name, and to their common parent, which DevUnlockAccess can hide as a whole.
        SceneObject town = Town(hud, showHud),
            server = Server(),
            levels = Levels(),
            question = Question(),
            tabs = Tabs.Create(Place.TopStrip(46), ("Town", town), ("Server", server), ("Levels", levels)),
            pages = new("Pages", Place.Fill(0, 62, 0, 0)) { town, server, levels };
        // The question and the pair of tabs and pages fill the same window in turn.
        // DevUnlockAccess shows one and hides the other, depending on whether access has been
        // granted.
        var menu = new SceneObject("Developers", Place.Fill())
        {
            new DevUnlockAccess
            {
                title = "Developers",
                field = question.Field,
                question = question,
                thingsToEnable = [tabs, pages],
            },
            question,
            tabs,
            pages,
        };
        return Frames.Window("Developers", Width, 480, "key", menu);
    }

    static SceneObject Question()
    {
        // Looks the instance up when pressed, not when built, since Create makes the
        // DevUnlockAccess component only after this page. The field's callback and the button
        // share it, so both follow the same check.
        void Check() => DevUnlockAccess.instance!.CheckPasscode();

        var field = Controls.TextField("Passcode", Place.Center(320, 48), _ => Check());
        field.Field.IsSecret = true;
        return new("Lock", Place.Fill())
        {
            new Column { Spacing = Space.Wide, Align = new(0.5f) },
            Kit.Icon("lock", Place.Center(84, 84)),
            field,
            Buttons.Main("UNLOCK", Place.Center(220, 68), Check),
        };
    }

    static SceneObject Town(SceneObject hud, SceneObject showHud)
    {
        // Shared by the switch and the button outside the window, so both go through SetHUD and
        // the toggle stays in step with the HUD, whichever was pressed.
        static void FlipHud() => DevTownSettingsMenu.instance!.SetHUD();

        static void Leave()
        {
            // Access is withdrawn before the window closes, so its next activation starts at the
            // question. In a game started without a passcode, ShowMenu then no longer opens it at
            // all.
            DevUnlockAccess.instance!.LeaveDevButton();
            DevUnlockAccess.instance.CloseMenu();
        }

        SceneObject titles = SettingSwitch.Create(
                "home",
                "Floating titles",
                "The buildings' name tags",
                () => DevTownSettingsMenu.instance!.SetFloatingTitles()
            ),
            display = SettingSwitch.Create("spectate", "HUD", "The eye in the upper right corner brings it back", FlipHud),
            log = SettingSwitch.Create(
                "book",
                "Debug log",
                "Writes every detail to the log",
                () => DevTownSettingsMenu.instance!.SetDebugLog()
            );
        // Gives the button its action here because it is built by the caller, which knows nothing
        // of the settings menu.
        showHud.Button.Action = FlipHud;
        return new("Town", Place.Fill())
        {
            new DevTownSettingsMenu
            {
                // The menu sets these toggles itself, on activation and after each flip, so the
                // switches above need no starting state.
                floatingTitles = titles.Toggle,
                hudToggle = display.Toggle,
                debugLogToggle = log.Toggle,
                hud = [hud],
                turnOnHUDSecretButton = showHud,
            },
            new Column { Spacing = Space.Small, Align = new(0.5f, 1) },
            titles,
            display,
            log,
            Stacks.Spacer(),
            Buttons.Danger("LEAVE DEVELOPER MODE", Place.Center(360, ButtonHeight), Leave, "exit"),
        };
    }

    static SceneObject Server()
    {
        // The address stays empty until ApiEndpointMenu is activated and fills it in. The field's
        // callback does the same as USE CUSTOM: it saves the text, drops the stored token and
        // loads the town again.
        SceneObject address = Texts.Name("", Place.Fill(200, 0, 20, 3), TextAlign.Right),
            field = Controls.TextField("http://127.0.0.1:8080", Place.Center(0, 48), _ => ApiEndpointMenu.instance!.SetCustomEndpoint());
        return new("Server", Place.Fill())
        {
            new ApiEndpointMenu { currentEndpointText = address.Label, inputCustomEndpoint = field.Field },
            new Column { Spacing = Space.Medium, Align = new(0.5f, 1) },
            Lists.Row("Live server", 60, Texts.Name("Live server", Place.Fill(20, 0, 440, 3)), address),
            field.Wide(),
            Texts.Paragraph(
                "Both buttons log in anew. The address is kept, but this client always plays on the live server.",
                color: Palette.Second
            ),
            Stacks.Spacer(),
            Stacks.Row(
                "Endpoints",
                Place.Center(Inner, ButtonHeight),
                Space.Large,
                Buttons.Second("USE CUSTOM", Place.Center(260, ButtonHeight), () => ApiEndpointMenu.instance!.SetCustomEndpoint()),
                Buttons.Second("USE LIVE", Place.Center(260, ButtonHeight), () => ApiEndpointMenu.instance!.SetLiveEndpoint())
            ),
        };
    }

    static SceneObject Levels()
    {
        // Read at each press, because QuestMenu registers its instance only when it is activated,
        // which comes after this page is built.
        static QuestMenu Quests() => QuestMenu.instance!;

        // Asks first, as resetting the account can't be taken back from here. One answer does
        // nothing, the other runs ResetAccount.
        static void AskForNewAccount() => AreYouSureMenu.Show("Begin with a new account?", () => { }, Quests().ResetAccount);

        // The chapter begins when the developers' window is closed.
        static void ReturnToWelcome(TownTutorialManager town)
        {
            // Onboarding is released before the account is reset, and skipped where no
            // OnboardingManager exists.
            OnboardingManager.instance?.OnboardingAllowedToStartOrContinueUserAction();
            town.ResetAccountBackToWelcomeState();
        }

        return new("Levels", Place.Fill())
        {
            new QuestMenu { ignoreCloseAll = true },
            new Column { Spacing = Space.Small },
            Texts.Caption("Levels", Place.Center(0, 20)).Wide(),
            Choices(
                Choice("Sandbox", "swords", () => Quests().StartSandbox()),
                Choice("Skip ahead", "speed", () => Quests().StartSkipAheadLevel()),
                Choice("3 versus 3", "party", () => Quests().Start3v3()),
                Choice("Casting level", "book", () => Quests().StartLevel("goblinLevel3")),
                Choice("Stance level", "speed", () => Quests().StartLevel("goblinLevel4")),
                Choice("Short tutorial", "flag", () => Quests().StartLevel("simplifiedTutorial")),
                Choice("Reset tutorial", "flag", () => Quests().ResetTutorialProgress())
            ),
            Texts.Caption("Account", Place.Center(0, 20)).Wide(),
            Choices(
                Command("Gems and gold", "gem", town => town.GiveGemsAndGold()),
                Command("Loot boxes", "loot-box", town => town.GiveLootBoxesAtEndOfTutorial()),
                Command("Season points", "battle-points", town => town.AwardSeasonExperience()),
                Command("Restart season", "refresh", town => town.ResetSeason()),
                Command("Welcome chapter", "home", ReturnToWelcome),
                Command("Houses chapter", "key", town => town.ResetAccountBackToUnlockBuildingState()),
                Choice("New account", "warning", AskForNewAccount)
            ),
        };
    }

    /// <summary>
    /// Lays buttons out in cells of equal size, four to a row, and grows in height with the rows.
    /// The seven level choices take two rows, of four and three.
    /// </summary>
    static SceneObject Choices(params SceneObject[] choices) =>
        new SceneObject("Choices", Place.Center(0, 0))
        {
            new Grid(ChoiceWidth, ButtonHeight) { Spacing = new(Space.Small), Fit = Fit.Height },
            choices,
        }.Wide();

    /// <summary>
    /// For commands that act on the town. The manager is fetched at the press and must exist by
    /// then, so these buttons work only while the town is loaded.
    /// </summary>
    static SceneObject Command(string term, string icon, Action<TownTutorialManager> command) =>
        Choice(term, icon, () => command(TownTutorialManager.instance!));

    // Can't be pressed again before the server has answered.
    static SceneObject Choice(string term, string icon, Action action)
    {
        // Created without an action, because the action has to refer to the button that this call
        // returns.
        var choice = Lists.Choice(
            term,
            ButtonHeight,
            null,
            Kit.Icon(icon, Place.Left(10, 1, 34, 34)),
            Texts.Name(term, Place.Fill(52, 0, 8, 4))
        );
        // Send wraps the action and guards the button while a request is under way, so a new
        // choice should be made through this method rather than by setting the action directly.
        choice.Button.Action = () => choice.Button.Send(action);
        return choice;
    }
}
