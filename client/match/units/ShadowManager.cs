// The shadow ellipse under a unit, and the ring around the controlled legend.
public sealed class ShadowManager : Component
{
    // A targeted unit's shadow is enlarged, a creep's the most.
    const float TargetSize = 1.5f,
        SmallTargetSize = 2;

    public required DisplayToShadowEllipse dtse;
    public required Sprite shadowBase;
    public required Sprite shadowRing;

    public Color defaultColor = "#1B103059";
    public Color selectedColor = UnitMarks.Chosen;
    public Color enemySelectedColor = UnitMarks.Foe;
    public Color allySelectedColor = UnitMarks.Ally;

    float shadowSize = 1;

    public void ChangeColor(bool selected, bool isOwnedByUser, bool isMinion)
    {
        if (isOwnedByUser)
            Show(selected, selectedColor, 1);
        else
            Show(selected, enemySelectedColor, SizeOf(isMinion));
        shadowRing.Owner.Active = selected && isOwnedByUser;
    }

    // For a unit targeted by an ally.
    public void ChangeColorAlly(bool selected, bool isMinion) => Show(selected, allySelectedColor, SizeOf(isMinion));

    static float SizeOf(bool isMinion) => isMinion ? SmallTargetSize : TargetSize;

    void Show(bool selected, Color color, float size)
    {
        shadowBase.Color = selected ? Color.Mix(defaultColor, color, 0.5f) : defaultColor;
        shadowSize = selected ? size : 1;
    }

    // `size` is half the shadow's width.
    public void ChangeSize(float size) => dtse.SetNewSize(size * shadowSize);

    public void SetVisible(bool v) => Owner.Active = v;
}
