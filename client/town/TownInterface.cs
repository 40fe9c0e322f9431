// Builds the town's interface from back to front, with its controller. Every menu of the town is listed here.
static class TownInterface
{
    // Above the menus' figures, below the title.
    const int HandOrder = 40;

    /// <summary>
    /// The screens are made first and kept in locals, because the controllers and some other
    /// screens take references to them. Then the controllers go onto the root, and last the layers
    /// are hung below it. Anything that another part needs in its constructor or Create call must
    /// therefore be made higher up than that part.
    /// </summary>
    public static SceneObject Create(TownMap map)
    {
        var root = new SceneObject("TownUI") { new Canvas(), new EscapeKey() };
        // HudMotions gives the Animator that the TownController gets as hudAnimator. The
        // controller sets "isShowing" on it in every step, so that name must stay the same in both
        // places.
        var hud = new SceneObject("Hud", Place.Fill()) { HudMotions(), TownHud.Create() };
        var interiors = BuildingInterior.CreateAll(map);
        // A plain sheet of night colour. TownController switches it on in its first step and off
        // in Enter, once the server is online, the state is there and the menus are initialised.
        var loading = new SceneObject("Loading", Place.Fill()) { new Image { Color = Palette.Night } };
        var connecting = LoadingMatchScreen.Create();
        var rating = RatingScreen.Create();
        var refused = IncorrectVersionScreen.Create();
        var leaving = LeavingTitle.Create();
        var showHud = SecretButton.Create("Show HUD", Place.TopRight(20, 13, 52, 52));
        var developers = DeveloperScreen.Create(hud, showHud);
        // Searched for among inactive objects too, since the developers' screen may be closed at
        // this point. The same object goes to the welcome screen, the multiplayer screen and the
        // OnboardingManager.
        var access = developers.FindBelow<DevUnlockAccess>(withInactive: true)!;
        // Made before the layers because the welcome screen takes it. It holds the root while that
        // is still empty, and looks for menus below it only in its first step. Every menu has to
        // hang there by then: one that is added later misses Init and is not counted by
        // IsAMenuShowing.
        var town = new TownController
        {
            townUI = root,
            buildingInteriorMenusParent = interiors,
            connectingToGameOverlay = connecting.Find<Menu>()!,
            LoadingScreen = loading,
            hudAnimator = hud.Find<Animator>()!,
            keySprite = Kit.IconNamed("key"),
            incorrectVersionMenu = refused.Find<IncorrectVersionMenu>()!,
        };
        var reviews = new RateAndReviewManager { menu = rating.Find<RatingAndReviewMenu>()! };
        var hand = PointAtInterface.Create(HandOrder);
        root.Add(new OnboardingManager { devUnlockAccessMenu = access }); // the town asks for its step
        // The tutorial and WayToLocks share this one hand, so both move the same object on the
        // screen.
        root.Add(new TownTutorialManager { pointAtInterface = hand.Find<PointAtInterface>()! });
        root.Add(new WayToLocks { hand = hand.Find<PointAtInterface>()! });
        root.Add(new MissedMatch());
        root.Add(town);
        root.Add(reviews);
        // The order decides what covers what, with later entries in front. The loading sheet hides
        // the HUD and the interiors but stays behind the welcome screen, so that a player can log
        // in while the town is covered. Prompts lie over the menus, and the notice of a refused
        // version lies over nearly everything. The party's invitation is a layer of its own here,
        // so it can appear over an open menu.
        SceneObject[] layers =
        [
            hud,
            showHud,
            interiors,
            loading,
            WelcomeScreen.Create(town, reviews, refused, access, leaving),
            leaving,
            Menus(developers, access),
            TutorialScreen.Create(),
            hud.FindBelow<PartyMenu>(withInactive: true)!.invitationMenu,
            new("Prompts", Place.Fill())
            {
                PopUpMessageScreen.Create(),
                TutorialSkipScreen.Create(),
                rating,
                AccountPickerScreen.Create(),
                ConfirmPurchaseScreen.Create(),
                BattlePassAdvertisementScreen.Create(),
                InAppPurchaseManager.Create(),
                MessagePromptScreen.Create(),
                AreYouSureScreen.Create(),
            },
            CurrencyFlights.Create(hud),
            connecting,
            hand,
            ConnectionTrouble.Create(),
            ConnectionIssueMessage.Create(),
            refused,
            FPSStats.Create(),
        ];
        // Keeps the order of the array, so a layer is moved by moving its entry above.
        foreach (var layer in layers)
            root.Add(layer);
        return root;
    }

    // The frames are siblings, so that any of them can open in front of the others.
    static SceneObject Menus(SceneObject developers, DevUnlockAccess access)
    {
        // The entries with two dots return several frames, which are spread into this list as
        // siblings. The developers' screen comes in as a parameter because Create needs its access
        // object earlier. A new frame belongs in this list, or TownController will neither
        // initialise nor close it.
        SceneObject[] frames =
        [
            FindingMatchScreen.Create(),
            AlterScreen.Create(),
            GameTypesScreen.Create(),
            MultiplayerScreen.Create(access),
            .. CampaignScreen.Create(),
            PlayScreen.Create(),
            ChampionsScreen.Create(),
            ChampionScreen.Create(),
            EditSavedLoadoutScreen.Create(),
            CommanderSpellScreen.Create(),
            LegendSpellScreen.Create(),
            StrategyScreen.Create(),
            SkinLegendSelectScreen.Create(),
            .. CustomizeScreen.Create(),
            .. TrainingScreen.Create(),
            RecruitmentScreen.Create(),
            LibraryScreen.Create(),
            ConfirmPurchaseOfBasicLegendScreen.Create(),
            TownSettingsScreen.Create(),
            LanguageScreen.Create(),
            SeasonScreen.Create(),
            StoreScreen.Create(),
            LootBoxScreen.Create(),
            FriendsScreen.Create(),
            AddFriendsScreen.Create(),
            LobbiesScreen.Create(),
            LobbyScreen.Create(),
            SpectateScreen.Create(),
            SocialHallScreen.Create(),
            HallOfFameScreen.Create(),
            ProfileScreen.Create(),
            MatchSummaryScreen.Create(),
            AccountScreen.Create(),
            LinkDeviceScreen.Create(),
            ChangeUsernameScreen.Create(),
            LatestNewsScreen.Create(),
            developers,
        ];
        return new("Menus", Place.Fill()) { new PlayMenuMusic(), frames };
    }

    // The HUD fades out while a menu is open.
    static Animator HudMotions() =>
        new()
        {
            States =
            {
                new("isShowing", 0.2f) { { "Parts", Aspect.Active, 1, 1 }, { "Parts", Aspect.Alpha, 1 } },
                new("!isShowing", 0.15f) { { "Parts", Aspect.Alpha, 0 }, { "Parts", Aspect.Active, 1, 0, Ease.Linear, 0.15f } },
            },
        };
}
