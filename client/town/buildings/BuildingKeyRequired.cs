// Shows the level at which the player gets the next key, if there is one.
public sealed class BuildingKeyRequired : Component
{
    public required Label requiredText;
    public string text = "NEXT KEY AVAILABLE AT LEVEL";

    protected override void Activated()
    {
        int nextLevel = Array.Find(Progression.keyLevels, level => level > (State.profile.t?.Level ?? 0));
        requiredText.Text = nextLevel == 0 ? "" : $"{Localization.Localize(text).ToUpperInvariant()} {nextLevel}";
    }
}
