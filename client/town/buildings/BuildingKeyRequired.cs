using Quorvale;

// Shows the level at which the player gets the next key, if there is one.
public sealed class BuildingKeyRequired : Component
{
    static readonly int[] keyLevels = [2, 4, 6, 8, 10];

    public required Label requiredText;

    protected override void Activated()
    {
        int next = Array.Find(keyLevels, level => level > (State.profile.t?.Level ?? 0));
        requiredText.Text = next == 0 ? "" : $"{Localization.Localize("NEXT KEY AVAILABLE AT LEVEL").ToUpperInvariant()} {next}";
    }
}
