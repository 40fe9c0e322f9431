/// <summary>A menu within a frame, which opens and closes for it.</summary>
public class OverlayContentMenu : Menu
{
    const float OpeningTime = 0.2f;

    /// <summary>What the frame's header says.</summary>
    public string title = "",
        subtitle = "";
    public bool shouldLocalizeTitle = true,
        shouldLocalizeSubTitle = true;

    /// <summary>Where the title begins in the header, and how far the header moves to the left.</summary>
    public float headerDefaultTextLeftOffset = 79,
        headerSizeDecrease;

    public OverlayMenu? overlayMenu;

    /// <summary>A tap beside the frame closes it.</summary>
    public bool isClosableByTapBlocker = true;

    /// <summary>What scrolls up and down shows its upper end at first.</summary>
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

    /// <summary>The frame's close button was hit.</summary>
    public virtual void ExitButtonHit() { }

    public virtual void FinishedOpeningAnimation() { }
}
