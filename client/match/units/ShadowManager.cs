// The shadow ellipse under a unit. Its colour, size and ring show whether the unit is selected or targeted.
public sealed class ShadowManager : Component
{
    // Seconds until a change of visibility shows.
    const float VisibilityDelay = 0.01f;

    // A targeted unit's shadow is enlarged, a creep's the most.
    const float TargetSize = 1.5f,
        SmallTargetSize = 2;

    public required DisplayToShadowEllipse dtse;
    public required Sprite shadowBase;
    public required Sprite shadowRing;

    public Color defaultColor = "#1B103059";
    public Color selectedColor = "#4A2E1480";
    public Color enemySelectedColor = new(1, 0, 0);
    public Color allySelectedColor = new(0, 1, 0);

    public Color defaultRing = Color.Clear;
    public Color selectedRing = "#FFD35C";

    float shadowSize = 1;
    bool isSelected,
        isVisible;

    protected override void Created() => ShowParts();

    // A legend stands on a disc in the colour of its side.
    public void ShowSide(bool isOwnedByUser)
    {
        shadowBase.Picture = EffectArt.PictureOf("mark-side");
        defaultColor = selectedColor = isOwnedByUser ? SideTint.Own : SideTint.Enemy;
    }

    public void ChangeColor(bool selected, bool isOwnedByUser, bool isMinion)
    {
        shadowSize = selected && !isOwnedByUser ? SizeOf(isMinion) : 1;
        ChangeToCustomColor(isOwnedByUser ? selectedColor : enemySelectedColor, selected);
    }

    // For a unit targeted by an ally.
    public void ChangeColorAlly(bool selected, bool isOwnedByUser, bool isMinion)
    {
        if (isOwnedByUser)
            shadowSize = selected ? SizeOf(isMinion) : 1;
        ChangeToCustomColor(isOwnedByUser ? allySelectedColor : enemySelectedColor, selected);
    }

    public void ChangeToCustomColor(Color color, bool selected)
    {
        isSelected = selected;
        shadowBase.Color = selected ? color : defaultColor;
        shadowRing.Color = selected ? selectedRing : defaultRing;
        ShowParts();
    }

    static float SizeOf(bool isMinion) => isMinion ? SmallTargetSize : TargetSize;

    // `size` is half the shadow's width.
    public void ChangeSize(float size) => dtse.SetNewSize(size * shadowSize);

    public void SetVisible(bool v)
    {
        isVisible = v;
        After(VisibilityDelay, ShowParts);
    }

    void ShowParts()
    {
        shadowBase.Enabled = isVisible;
        shadowRing.Owner.Active = isVisible && isSelected;
    }
}
