/// <summary>A frame that shows one of its menus at a time, above the frames that are open already.</summary>
public partial class OverlayMenu : Menu
{
    const float ClosingTime = 0.2f;

    // How far the title sinks to make room for a subtitle above it.
    const float SubtitleRoom = 9;

    public required SceneObject contentContainer;
    public Label? titleText;

    /// <summary>If null, the subtitle is written in front of the title.</summary>
    public Label? subtitleText;
    public SceneObject? headerTransform;
    public OverlayContentMenu? currentMenu;

    /// <summary>Whether the current menu's <c>FinishedOpeningAnimation</c> has been called.</summary>
    public bool hasFinishedOpening;

    /// <summary>No other frame opens above this one.</summary>
    public bool isAlwaysOnTop;

    /// <summary>A decoration with its own opening and closing animation.</summary>
    public SceneObject? bonusObject;
    public SceneObject? menuParticles;
    public bool canBeClosed;

    // The text field behind this frame that goes on when it closes.
    TextField? interrupted;

    public OverlayMenu() => menuAutoActivatesOnOpenClose = false;

    public override bool IsShowing() => canBeClosed;

    public override bool IsShowingAndOpenAnimationComplete() => IsShowing() && currentMenu?.IsMenuFullyOpen() == true;

    public void ShowMenu(OverlayContentMenu menu)
    {
        CancelAll();
        FixLayering();
        TakeFocus();
        currentMenu = menu;
        canBeClosed = true;
        foreach (var content in contentContainer.FindAllBelow<OverlayContentMenu>(withInactive: true))
            content.Owner.Active = content == menu;
        Owner.Active = true;
        WriteHeader();
        SetTakesInput(true);
        Owner.Find<Animator>()?.Play("OpenMenu");
        bonusObject?.Active = true;
        bonusObject?.Find<Animator>()?.Play("OpenMenu");
        menuParticles?.Active = true;
        hasFinishedOpening = false;
        base.ShowMenu();
    }

    public override void ShowCloseButton()
    {
        if (currentMenu is not { isClosableByTapBlocker: false })
            base.ShowCloseButton();
    }

    /// <summary>Plays the closing animation and closes the frame.</summary>
    /// <remarks>
    /// This hides <c>Menu.CloseMenu</c> instead of overriding it: closing all menus calls the base method
    /// on the frame, and reaches this one through the frame's content menus.
    /// </remarks>
    public new void CloseMenu()
    {
        if (canBeClosed)
        {
            SetTakesInput(false);
            GiveFocusBack();
            AnimateOut(bonusObject, SetBonusInActive);
            menuParticles?.Active = false;
            AnimateOut(Owner, SetInActive);
            canBeClosed = false;
        }
        base.CloseMenu();
    }

    // Keys are for the front-most frame: Enter on a message must not send the text behind it again. A bubble asks for no answer, so that
    // one writes on.
    void TakeFocus()
    {
        if (ignoreCloseAll || Interface.Focus is not { } field || FrameOf(field) == this)
            return;
        interrupted = field;
        Interface.Focus = null;
    }

    void GiveFocusBack()
    {
        if (Interface.Focus is { } field && FrameOf(field) == this)
            Interface.Focus = null;
        if (Interface.Focus == null && interrupted is { IsRunning: true } before && FrameOf(before)?.IsShowing() != false)
            Interface.Focus = before;
        interrupted = null;
    }

    static OverlayMenu? FrameOf(TextField field) => field.Owner.FindAbove<OverlayMenu>();

    void AnimateOut(SceneObject? part, Action end)
    {
        if (part?.Find<Animator>() is not { } animator)
        {
            end();
            return;
        }
        animator.Play("CloseMenu");
        After(ClosingTime, end);
    }

    void SetInActive()
    {
        CancelAll();
        Owner.Active = false;
    }

    void SetBonusInActive() => bonusObject?.Active = false;

    void SetTakesInput(bool isOpen)
    {
        canvasGroup?.TakesInput = isOpen;
        canvasGroup?.BlocksInput = isOpen;
    }

    public void CloseButton()
    {
        foreach (var content in Owner.FindAllBelow<OverlayContentMenu>(withInactive: true))
            content.ExitButtonHit();
        CloseMenu();
    }

    public void TapBlockerButton()
    {
        if (Owner.FindBelow<OverlayContentMenu>() is not { isClosableByTapBlocker: false })
            CloseMenu();
    }

    /// <summary>Moves this frame above its open sibling frames, except those that are always on top.</summary>
    public void FixLayering()
    {
        int highest = -1;
        foreach (var frame in TownController.instance?.townUI.FindAllBelow<OverlayMenu>() ?? [])
            if (frame != this && !frame.isAlwaysOnTop && frame.Owner.Parent == Owner.Parent)
                highest = Math.Max(highest, frame.Owner.SiblingIndex);
        if (highest >= 0)
            Owner.SiblingIndex = highest + 1;
    }

    protected override void Activated() => LanguageSelectMenu.OnLanguageChanged += WriteHeader;

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= WriteHeader;

    /// <summary>Call it when a menu changes its title while it is open.</summary>
    public void WriteHeader()
    {
        var menu = currentMenu!;
        if (headerTransform?.Place is { } header)
        {
            header.Offset = header.Offset with { X = -menu.headerSizeDecrease };
            if (titleText?.Owner.Place is { } title)
                MoveLeftEdge(title, menu.headerDefaultTextLeftOffset + menu.headerSizeDecrease);
        }
        string words = LocalizeTitle(menu.title).ToUpperInvariant(),
            wordsBefore = LocalizSubTitle(menu.subtitle).ToUpperInvariant();
        titleText?.Text = subtitleText == null ? $"<color=white>{wordsBefore}</color> {words}" : words;
        if (subtitleText == null)
            return;
        subtitleText.Text = wordsBefore;
        if (titleText?.Owner.Place is { } line)
            line.Offset = line.Offset with { Y = wordsBefore == "" ? 0 : -SubtitleRoom };
    }

    static void MoveLeftEdge(Place place, float x)
    {
        float shift = x - (place.Offset.X - place.Pivot.X * place.Size.X);
        place.Offset += new Vector2(shift * (1 - place.Pivot.X), 0);
        place.Size -= new Vector2(shift, 0);
    }

    public string LocalizeTitle(string term) => currentMenu!.shouldLocalizeTitle ? Localization.Localize(term) : term;

    public string LocalizSubTitle(string term) => currentMenu!.shouldLocalizeSubTitle ? Localization.Localize(term) : term;

    protected override void Step()
    {
        if (currentMenu is not { } menu || hasFinishedOpening)
            return;
        if (menu.autoFixScrollRectsOnOpen)
            foreach (var scroll in menu.Owner.FindAllBelow<ScrollView>(withInactive: true))
                if (scroll.IsVertical)
                    scroll.Position = scroll.Position with { Y = 1 };
        if (!menu.IsMenuFullyOpen())
            return;
        menu.FinishedOpeningAnimation();
        hasFinishedOpening = true;
    }
}
