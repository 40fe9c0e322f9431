// A thought bubble with a picture above a unit.
public sealed class Thought : Component
{
    // From the end of a thought until its bubble is gone.
    const float CloseTime = 1;

    public required Image thoughtImage;
    public required Label countdownText;
    public required Animator animator,
        countdownAnimator;

    // Seconds: how long the thought is shown, and has been shown.
    float duration = 3,
        t;

    // Shows a command's icon, optionally with a countdown.
    public void DisplayThought(string thought, float duration, bool hasCooldown) =>
        Display(AssetCache.GetCommandIcon(thought), duration, hasCooldown);

    public void DisplayItemThought(string item, float duration) => Display(AssetCache.GetInventory(item), duration, hasCooldown: false);

    void Display(Picture? picture, float duration, bool hasCooldown)
    {
        Hide();
        if (picture == null)
            return;
        this.duration = duration;
        t = 0;
        thoughtImage.Picture = picture;
        countdownText.Owner.Active = hasCooldown;
        Owner.Active = true;
        animator.Play("Popin");
        After(duration, FinishAnimation);
        After(duration + CloseTime, Hide);
        if (hasCooldown)
            Every(1, Countdown, first: 0);
    }

    protected override void Step() => t += Time.Step;

    void Countdown()
    {
        countdownAnimator.Play("Count");
        countdownText.Text = $"{MathF.Round(duration - t)}";
    }

    void FinishAnimation() => animator.Play("Finish");

    public void Hide()
    {
        CancelAll();
        Owner.Active = false;
    }
}
