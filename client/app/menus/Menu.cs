/// <summary>A screen that opens and closes. While one covers the whole screen, the town behind it is not drawn.</summary>
public class Menu : Component
{
    const float TownOffDelay = 0.27f, // by then the menu covers it
        CloseButtonDelay = 0.1f;

    /// <summary>In the order in which they were opened. It outlives the scene; the town empties it when it starts.</summary>
    public static readonly List<Menu> openMenus = [];

    /// <summary>Keeps this menu open when all menus are closed.</summary>
    public bool ignoreCloseAll;

    public Group? canvasGroup;
    public bool isFullScreen;

    /// <summary>If false, the menu activates and deactivates its object itself.</summary>
    public bool menuAutoActivatesOnOpenClose = true;

    public SceneObject? closeButton;

    bool hidesTown;

    public static void ClearOpenMenus() => openMenus.Clear();

    /// <summary>Called once, before any menu opens. A single-instance menu sets its <c>instance</c> here.</summary>
    public virtual void Init() { }

    /// <summary>Called when the server's data are complete, and again after every lost connection.</summary>
    public virtual void FinishedLoadingApi() { }

    public virtual bool ShouldBeClosedAfterLoad() => true;

    public virtual bool IsShowingAndOpenAnimationComplete() => IsShowing();

    public virtual bool IsShowing() => Owner.IsActive;

    public virtual void ShowMenu()
    {
        if (menuAutoActivatesOnOpenClose)
            Owner.Active = true;
        if (!openMenus.Contains(this))
        {
            openMenus.Add(this);
            DoubleClick.TakeSecond(Owner); // one of the menu's buttons may lie there, even one that buys
        }
        if (isFullScreen)
            After(TownOffDelay, TurnOffTown);
        After(CloseButtonDelay, ShowCloseButton);
    }

    // Not after a key: then the next click is a first one.
    static bool IsClicking => Input.Pointers.Any(pointer => pointer.Phase == PointerPhase.Released);

    public virtual void CloseMenu()
    {
        if (menuAutoActivatesOnOpenClose)
            Owner.Active = false;
        if (openMenus.Remove(this) && !openMenus.Exists(MayBeNext) && IsClicking)
            DoubleClick.TakeSecond(Owner); // it would hit the town or the room behind the menu
        TurnOnTown();
        Cancel(ShowCloseButton);
        closeButton?.Active = false;
    }

    // Whether the second click may mean that menu: a window, or a room whose back button lies where this screen's was.
    bool MayBeNext(Menu behind) => !behind.ignoreCloseAll && (behind is OverlayMenu || isFullScreen);

    public virtual bool doesCoverOtherScreens() => isFullScreen && IsShowing();

    /// <summary>Whether no other open menu covers this one.</summary>
    public bool IsMenuOnTop() =>
        Owner.IsActive
        && !openMenus.Exists(other =>
            other.IsShowingAndOpenAnimationComplete() && other.Owner.SiblingIndex > Owner.SiblingIndex && other.doesCoverOtherScreens()
        );

    public void TurnOffTown()
    {
        hidesTown = true;
        FullScreenMenuOptimizer.instance?.Optimize(true);
    }

    /// <summary>The town stays off while another menu hides it.</summary>
    public void TurnOnTown()
    {
        Cancel(TurnOffTown);
        hidesTown = false;
        FullScreenMenuOptimizer.instance?.Optimize(openMenus.Exists(menu => menu.hidesTown && menu.IsRunning));
    }

    public virtual void ShowCloseButton() => closeButton?.Active = true;
}
