// Hides the sign of a status while its unit is invisible, or foes would see where the unit is.
sealed class HidesWithUnit : Component
{
    bool isShown = true;

    protected override void LateStep() => Show(Owner.Find<Effect>()?.unit is not { Hidden: true });

    void Show(bool wanted)
    {
        if (isShown == wanted)
            return;
        isShown = wanted;
        foreach (var part in Owner.Children)
            part.Active = wanted;
    }

    protected override void Deactivated() => Show(true); // the next unit of a pooled copy may be visible
}
