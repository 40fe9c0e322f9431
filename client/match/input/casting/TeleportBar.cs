// Shows the progress of the selected legend's recall.
public sealed class TeleportBar : Component
{
    public required Label message;
    public required ProgressBar bar;

    Unit? currentUnit;

    // Seconds.
    float maxTime;

    // While paused, the bar stays full.
    bool isPaused = true;

    public void Setup(string text, Unit unit, float totalTime, bool paused)
    {
        currentUnit = unit;
        maxTime = totalTime;
        isPaused = paused;
        message.Text = Localization.Localize(text);
        Step();
    }

    protected override void Step()
    {
        bar.Share = isPaused || !currentUnit.Exists() ? 1 : currentUnit.currentTPTimeRemaining / maxTime;
        message.Owner.Active = bar.Owner.Active = CommandHud.instance?.IsShopping() != true; // the shop takes its place
    }
}
