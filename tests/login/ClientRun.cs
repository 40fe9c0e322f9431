/*
 * Starts the game over against the server at a given address and hands out the host that moves its
 * time. The constructor restarts the game, sets the address, spawns the services and loads the
 * town, in that order; a test then runs Host and looks at Overlay. Town builds the few objects
 * that the town controller and the login overlay refer to, and both share the version panel's menu
 * and the controller itself.
 */
namespace Tests;

// One start of the game, with a minimal town and the real login. Preferences are kept from one start to the next.
sealed class ClientRun
{
    public ClientRun(string address)
    {
        Host = FreshGame.Restart();
        LoginConnectingOverlay.ENDPOINT_LIVE = address;
        AppServices.Create().Spawn();
        Scenes.Add("Town", Town);
        Scenes.Load("Town");
        // A frame of no length lets the scene begin without using up any of the seconds that the
        // tests count.
        Host.Frame(0);
    }

    public HeadlessHost Host { get; }

    /// <summary>
    /// Looked up at each use, so after another start it is the overlay of that start.
    /// </summary>
    public static LoginConnectingOverlay Overlay => LoginConnectingOverlay.instance!;

    /// <summary>
    /// As an iterator it builds new objects each time it is enumerated.
    /// </summary>
    static IEnumerable<SceneObject> Town()
    {
        var townUI = new SceneObject("Interface");
        SceneObject Part(string name)
        {
            var part = new SceneObject(name);
            townUI.Add(part);
            return part;
        }
        var version = Part("Version");
        var refused = new IncorrectVersionMenu();
        version.Add(refused);
        var leaving = LeavingTitle.Create();
        townUI.Add(leaving);
        var controller = new TownController
        {
            townUI = townUI,
            buildingInteriorMenusParent = Part("Interiors"),
            connectingToGameOverlay = new Menu(),
            LoadingScreen = Part("Loading"),
            hudAnimator = new Animator { States = { new("isShowing"), new("!isShowing") } },
            keySprite = Pictures.Get("art/ui/icons/key.svg"),
            incorrectVersionMenu = refused,
        };
        yield return townUI;
        yield return new SceneObject("Town") { controller };

        var skeleton = new Skeleton(RigModels.Get("art/stage/login"));
        skeleton.Set(0, "animation", loops: true);
        yield return new SceneObject("Login")
        {
            new LoginConnectingOverlay
            {
                skeletonGraphic = skeleton,
                bar = new ProgressBar { fill = new() },
                connectingBarPanel = Part("Bar"),
                townController = controller,
                buttons = Part("Buttons"),
                buttonsOnboarding = Part("Onboarding"),
                serverPickerPanel = Part("Servers"),
                languageButton = Part("Language"),
                versionPanel = version,
                leaving = leaving.Find<LeavingTitle>()!,
            },
        };
    }
}
