// Lets the player choose between towers and legends as the first target.
public sealed class AdvancedTargetingFocus : Component
{
    // The colour of the choice.
    public Color selection = Palette.Gold;

    public required Image towerSelection,
        champFocus;

    public bool isTowerFocus { get; private set; }

    protected override void FirstStep() => FocusChamps();

    public void FocusTowers() => Focus(isTower: true);

    public void FocusChamps() => Focus(isTower: false);

    void Focus(bool isTower)
    {
        isTowerFocus = isTower;
        towerSelection.Color = isTower ? selection : Color.White;
        champFocus.Color = isTower ? Color.White : selection;
    }
}
