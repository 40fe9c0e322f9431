// Pauses the water's animation while it is off screen.
public sealed class DisableAnimationsOffScreen : Component
{
    Animator? animator;
    Drawable? picture;
    /// <summary>
    /// Starts true, so that a picture that begins off screen counts as a change and is paused on
    /// the first step.
    /// </summary>
    bool wasVisible = true;

    protected override void FirstStep()
    {
        animator = Owner.FindBelow<Animator>();
        picture = Owner.Find<Drawable>();
    }

    protected override void Step()
    {
        if (!animator.Exists() || !picture.Exists() || Camera.Main is not { } camera || picture.IsVisibleTo(camera) == wasVisible)
            return;
        wasVisible = !wasVisible;
        animator.Enabled = wasVisible;
        // The fraction of the current second, such as 0.25 at 12.25 s, ties the restart to the
        // common clock.
        if (wasVisible)
            animator.Play("water_edge_in", Time.Now % 1);
    }
}
