// All that lies over the town, from the back to the front, and who drives it. The town's menus have their place here.
static class TownInterface
{
    public static SceneObject Create(TownMap map)
    {
        var root = new SceneObject("TownUI") { new Canvas(), new EscapeKey() };
        var hud = new SceneObject("Hud", Place.Fill()) { HudMotions(), TownHud.Create() };
        var interiors = BuildingInterior.CreateAll(map);
        var loading = new SceneObject("Loading", Place.Fill()) { new Image { Color = Palette.Night } };
        var connecting = LoadingMatchOverlay.Create();
        var rating = RatingScreen.Create();
        var town = new TownController
        {
            townUI = root,
            buildingInteriorMenusParent = interiors,
            connectingToGameOverlay = connecting.Find<Menu>()!,
            LoadingScreen = loading,
            hudAnimator = hud.Find<Animator>()!,
            keySprite = Kit.IconNamed("key"),
        };
        var reviews = new RateAndReviewManager { menu = rating.Find<RatingAndReviewMenu>()! };
        root.Add(town);
        root.Add(reviews);
        SceneObject[] layers =
        [
            hud,
            interiors,
            loading,
            WelcomeScreen.Create(town, reviews),
            Menus(),
            new("Prompts", Place.Fill())
            {
                PopUpMessageScreen.Create(),
                rating,
                FirebaseAccountPickerMenu.Create(),
                MessagePromptScreen.Create(),
                AreYouSureScreen.Create(),
            },
            connecting,
            ConnectionTrouble.Create(),
            ConnectionIssueMessage.Create(),
            FPSStats.Create(),
        ];
        foreach (var layer in layers)
            root.Add(layer);
        return root;
    }

    // Side by side, so that each can open before the others.
    static SceneObject Menus()
    {
        SceneObject[] frames =
        [
            FindingMatchScreen.Create(),
            AlterScreen.Create(),
            GameTypeSelectScreen.Create(),
            MultiplayerScreen.Create(),
            .. CampaignScreen.Create(),
            PlayScreen.Create(),
            TownSettingsMenu.Create(),
            LanguageScreen.Create(),
        ];
        return new("Menus", Place.Fill()) { new PlayMenuMusic(), frames };
    }

    // Where a menu is open the town's own buttons are gone.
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
