// What shows that a unit is chosen or aimed at, and how players choose it.
public partial class Unit
{
    // Stretches the tap area of figures that are wider or higher than others.
    public Vector2 selectionCanvasScaling = Vector2.One;

    SceneObject? highlightRipple;

    // From the ground to its health bar, in game units.
    public float Height => (healthBar.Exists() ? healthBar.Owner.LocalPosition.Y : 1) * scale;

    // A tap area over the body.
    public virtual void MakeSelectable()
    {
        if (!healthBar.Exists() || EffectsManager.GetGeneralEffect("UnitSelectCanvas") is not { } area)
            return;
        var size = Owner.LocalScale;
        float top = healthBar.Owner.LocalPosition.Y,
            radius = Tuner.GetUnitParameter(TunedClass, "bodyRadius").Number;
        area.SetParent(Owner, keepWorldPlacement: false);
        area.LocalPosition = new(0, top / 2, isChampion ? -1 : 0);
        area.LocalScale = new(2 * radius / size.X * selectionCanvasScaling.X, 1.4f * top / size.Y * selectionCanvasScaling.Y, 1);
        area.FindBelow<Button>()?.Action = Tapped;
        unitSelectCanvas = area;
    }

    void Tapped()
    {
        if (UserInterface.instance is not { } player || !player.Exists())
            return;
        if (Game.IsSpectating())
            player.SelectUnit(this, justFollow: true, forceControlToEnd: true);
        else if (player.IsControllingUnit() && isOwnedByUser)
            player.ControlUnitTap(Owner.Position.AsVector2());
        else if (player.IsControllingUnit() || !isOwnedByUser || !isChampion)
            player.TappedUnit(this);
        else if (isDead)
            player.SelectUnit(this, justFollow: false, forceControlToEnd: true);
        else
            player.ControlUnit(this);
    }

    // While the player steers a legend, taps on own legends go to the ground behind them.
    protected void SetSelectable()
    {
        bool isMeant = isChampion && isOwnedByUser ? UserInterface.instance?.IsControllingUnit() != true : !isDead;
        unitSelectCanvas?.Active = isMeant && IsRendererVisible();
    }

    public void IsBeingTargeted(bool isTarget, bool byAlly)
    {
        if (!isTarget)
            SwapShadow(isCurrentlyControlled);
        else if (byAlly)
            shadow?.ChangeColorAlly(isTarget, IsMinion());
        else
            shadow?.ChangeColor(isTarget, isOwnedByUser, IsMinion());
        targetingDisplay?.SetTargetArrowColor(byAlly ? UnitMarks.Ally : UnitMarks.Foe);
        if (byAlly || !isOwnedByUser || !isTarget)
            targetingDisplay?.Target(isTarget);
    }

    // Lets rings run out from its feet, until it is no longer what the player should look at.
    public void Highlight()
    {
        UnHighlight();
        highlightRipple = EffectsManager.GetGeneralEffect("HighlightRipple");
        if (highlightRipple == null)
            return;
        var feet = targetingDisplay?.targetShadow ?? Owner;
        highlightRipple.Position = feet.Position + new Vector3(0, 0, 1);
        highlightRipple.SetParent(Owner);
    }

    // The last ring runs out.
    public void UnHighlight()
    {
        if (highlightRipple?.Find<Animator>() is { } ripple)
            highlightRipple.Destroy(ripple.Length * (1 - ripple.Progress));
        highlightRipple = null;
    }

    // The radial menu opens here: near the head, and in front of everything.
    public virtual Vector3 GetCommandWheelAnchorPoint() => BelowHealthBar(1 / 6f);

    // So far on the way from the health bar to the feet.
    protected Vector3 BelowHealthBar(float share) =>
        Vector3.Lerp(healthBar?.Owner.Position ?? Owner.Position, Owner.Position, share) - new Vector3(0, 0, 5);
}
