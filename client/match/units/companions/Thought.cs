// A thought bubble with an icon above a unit.
public sealed class Thought : Component
{
    // From the end of a thought until its bubble is gone.
    const float CloseTime = 0.3f;

    public required Image thoughtImage;
    public required Label countdownText;
    public required Animator animator;

    float t;

    // Shows a command's icon, optionally with a countdown.
    public void DisplayThought(string thought, float duration, bool hasCooldown) =>
        Display(AssetCache.GetCommandIcon(thought), duration, hasCooldown);

    public void DisplayItemThought(string item, float duration) => Display(AssetCache.GetInventory(item), duration, hasCooldown: false);

    void Display(Picture? picture, float duration, bool hasCooldown)
    {
        Hide();
        if (picture == null)
            return;
        thoughtImage.Picture = picture;
        t = duration;
        countdownText.Owner.Active = hasCooldown;
        Owner.Active = true;
        animator.Play("Popin");
        After(duration, FinishAnimation);
        After(duration + CloseTime, Hide);
        if (hasCooldown)
            Every(1, Countdown, first: 0);
    }

    void Countdown()
    {
        countdownText.Text = t.ToString("0");
        t--;
    }

    void FinishAnimation()
    {
        Cancel(Countdown);
        animator.Play("Finish");
    }

    public void Hide()
    {
        CancelAll();
        Owner.Active = false;
    }
}
