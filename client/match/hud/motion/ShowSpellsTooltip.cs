// Moves a panel to the right on every press of X.
public sealed class ShowSpellsTooltip : Component
{
    const float Push = 10;

    public required SceneObject ShowSpells;

    protected override void Step()
    {
        if (Input.WasPressed(Keys.X))
            ShowSpells.Position += Push * Vector3.UnitX;
    }
}
