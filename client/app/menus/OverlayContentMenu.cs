/// <summary>A menu inside a frame (<c>OverlayMenu</c>). Showing or closing it opens or closes the frame.</summary>
public class OverlayContentMenu : Menu
{
    const float OpeningTime = 0.2f;

    /// <summary>Shown in the frame's header.</summary>
    public string title = "",
        subtitle = "";
    public bool shouldLocalizeTitle = true,
        shouldLocalizeSubTitle = true;

    /// <summary>Where the title begins in the header, and how far the header moves to the left.</summary>
    public float headerDefaultTextLeftOffset = 79,
        headerSizeDecrease;

    public OverlayMenu? overlayMenu;

    /// <summary>A tap beside the frame closes it, and so do Escape and its close button. If false, the menu requires an answer.</summary>
    public bool isClosableByTapBlocker = true;

    /// <summary>Scrolls vertical lists to the top when the menu opens.</summary>
    public bool autoFixScrollRectsOnOpen = true;

    public float timeActivated;

    public override void Init() => overlayMenu = Owner.FindAbove<OverlayMenu>();

    public override void ShowMenu()
    {
        timeActivated = Time.Now;
        overlayMenu = Owner.FindAbove<OverlayMenu>();
        overlayMenu?.ShowMenu(this);
    }

    public override void CloseMenu()
    {
        overlayMenu = Owner.FindAbove<OverlayMenu>();
        overlayMenu?.CloseMenu();
    }

    public bool IsOverlayAnimationComplete() => IsMenuFullyOpen();

    public bool IsMenuFullyOpen() => overlayMenu.Exists() && Time.Now - timeActivated > OpeningTime;

    /// <summary>Called when the frame's close button is pressed.</summary>
    public virtual void ExitButtonHit() { }

    public virtual void FinishedOpeningAnimation() { }
}
