// Moves and scales parts of the HUD once, for screens that are held in both hands. Each part may be missing.
public sealed class TabletComfortAdjustment : Component
{
    public SceneObject? unitSelectPanel,
        unitSelectBackground,
        unitIsSelectedPanel,
        rightSideJoystick,
        itemsButton,
        strategyButtons,
        selectCharacterPanel,
        selectCharacterPanelText,
        cancelCastButton;

    protected override void FirstStep()
    {
        if (ControlInterface.IsTablet)
            Adjust();
        Owner.Destroy();
    }

    void Adjust()
    {
        unitSelectPanel?.LocalScale = new(0.8f);
        itemsButton?.LocalScale = new(0.8f);
        unitSelectBackground?.LocalScale = new(0.8f, 1.2f, 1);
        selectCharacterPanel?.LocalScale += new Vector3(0, 0.02f, 0);
        strategyButtons?.Place!.Offset += new Vector2(12, 0);
        Move(unitSelectPanel, 0, 99);
        Move(unitIsSelectedPanel, -66.3f, -46.5f);
        Move(rightSideJoystick, -105, 2.3f);
        Move(itemsButton, -33.8f, 472.8f);
        Move(selectCharacterPanel, 105.7f, 93.5f);
        Move(selectCharacterPanelText, -7.7f, 0);
        Move(cancelCastButton, -200.7f, 348);
    }

    // Measured from where the element is anchored.
    static void Move(SceneObject? element, float x, float y) => element?.Place!.Offset = new(x, y);
}
