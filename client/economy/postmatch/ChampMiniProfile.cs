// A legend's face on the strip of training points.
sealed class ChampMiniProfile : Component
{
    public required Image profile;

    public void DelayShow(float delay)
    {
        profile.Enabled = false;
        After(delay, ShowImage);
    }

    void ShowImage()
    {
        profile.Enabled = true;
        Owner.Find<Animator>()!.Play("Pop");
    }
}
