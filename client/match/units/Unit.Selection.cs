// Tapping a unit, and its selection and target marks.
public partial class Unit
{
    // Stretches the tap area for unusually wide or tall figures.
    public Vector2 selectionCanvasScaling = Vector2.One;

    SceneObject? highlightRipple;

    // From the ground to the usual place of its health bar, in game units.
    public float Height => (healthBar.Exists() ? healthBar.RestingHeight : 1) * scale;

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
        area.FindBelow<EventPassthrough>()?.raycasters = [Game.instance?.scrollCanvasRaycaster];
        unitSelectCanvas = area;
    }

    void Tapped()
    {
        if (UserInterface.instance is not { } player || !player.Exists())
            return;
        player.followPlayer = null;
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

    // While the player controls a legend, taps on own legends pass through to the ground.
    protected void SetSelectable()
    {
        bool isTappable = isChampion && isOwnedByUser ? UserInterface.instance?.IsControllingUnit() != true : !isDead;
        unitSelectCanvas?.Active = isTappable && IsRendererVisible();
    }

    public void IsBeingTargeted(bool isTarget, bool byAlly)
    {
        if (!isTarget)
            SwapShadow(IsChosen);
        else if (byAlly)
            shadow?.ChangeColorAlly(isTarget, isOwnedByUser: true, IsMinion());
        else
            shadow?.ChangeColor(isTarget, isOwnedByUser, IsMinion());
        targetingDisplay?.SetTargetArrowColor(byAlly ? new(0, 1, 0) : new(1, 0, 0));
        if (byAlly || !isOwnedByUser || !isTarget)
            targetingDisplay?.Target(isTarget);
    }

    // Outlines the player's own legends and creeps in green.
    public void SetSilhouetteColor()
    {
        if (isOwnedByUser && (isChampion || IsMinion()))
            SkelRenderer?.Skeleton.Contour = new(0, 1, 0);
    }

    // Shows ripples at its feet to draw the player's attention, until `UnHighlight`.
    public void Highlight()
    {
        UnHighlight();
        highlightRipple = EffectsManager.GetGeneralEffect("HighlightRipple");
        if (highlightRipple == null)
            return;
        var mark = targetingDisplay?.targetShadow;
        float size = mark?.LocalScale.X ?? 1;
        highlightRipple.Position = (mark ?? Owner).Position + new Vector3(0, 0, 1);
        highlightRipple.SetParent(Owner);
        highlightRipple.LocalScale = new(size, size, 1);
    }

    // Lets each ring finish.
    public void UnHighlight()
    {
        float longest = 0;
        foreach (var ring in highlightRipple?.FindAllBelow<Animator>() ?? [])
        {
            float left = ring.Length * (1 - ring.Progress);
            ring.Owner.Destroy(left);
            longest = MathF.Max(longest, left);
        }
        highlightRipple?.Destroy(longest);
        highlightRipple = null;
    }

    // The radial menu opens here: near the head, and in front of everything.
    public virtual Vector3 GetCommandWheelAnchorPoint() => BelowHealthBar(1 / 6f);

    // The point `share` of the way from the health bar to the feet.
    protected Vector3 BelowHealthBar(float share) =>
        Vector3.Lerp(healthBar?.Owner.Position ?? Owner.Position, Owner.Position, share) - new Vector3(0, 0, 5);
}
