// Shows the level at which the player gets the next key, if there is one.
public sealed class BuildingKeyRequired : Component
{
    static readonly int[] keyLevels = [2, 4, 6, 8, 10];

    public required Label requiredText;
    public string text = "NEXT KEY AVAILABLE AT LEVEL";

    protected override void Activated()
    {
        int nextLevel = Array.Find(keyLevels, level => level > (State.profile.t?.Level ?? 0));
        requiredText.Text = nextLevel == 0 ? "" : $"{Localization.Localize(text).ToUpperInvariant()} {nextLevel}";
    }
}
