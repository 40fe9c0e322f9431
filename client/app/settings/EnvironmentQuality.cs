// Keeps the ground sharp even if the player does without high-quality textures.
public sealed class EnvironmentQuality : Component
{
    public required Ground background;

    protected override void Created() => background.KeepsDetail = true;
}
