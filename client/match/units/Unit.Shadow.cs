// The shadow on the ground, whose colour and ring show selection.
public partial class Unit
{
    // Behind all units near it.
    const float ShadowDepth = 2;

    // Half its width, in game units.
    public float shadowScale = 0.4f;

    // From the ground below `shadowBone`, in game units.
    public Vector2 shadowOffset;

    // The trunk: the shadow stays below it when the figure lunges, dances or falls.
    Bone? shadowBone;

    bool wasChosen;

    public Vector3 ShadowPosition => shadow?.Owner.Position ?? default;

    // Half its width in the world.
    public float ShadowScale => shadowScale * Owner.LocalScale.Y;

    void ShadowSetUp()
    {
        shadowBone = TrunkOf(skeletalAnimation!.Skeleton);
        shadow = EffectsManager.GetGeneralEffect("Shadow")?.Find<ShadowManager>();
        if (shadow == null)
            return;
        skeletalAnimation.Skeleton.Shadow = Color.Clear; // the figure's built-in shadow would rise with it into the air
        shadow.Owner.SetParent(Owner, keepWorldPlacement: false);
        shadow.SetVisible(!Hidden);
        if (!isOwnedByUser)
            shadow.selectedRing = Palette.Foe; // gold rings the player's own legend
        if (isChampion)
            shadow.ShowSide(isOwnedByUser);
        SwapShadow(IsChosen);
    }

    // The player's own legend, which has to stand out from its team-mates.
    protected bool IsChosen => isCurrentlyControlled || (isChampion && isOwnedByUser && UserInterface.instance?.followUnit == this);

    // Legends have hips, all others only a body.
    public static Bone? TrunkOf(Skeleton skeleton) => skeleton.FindBone("hips") ?? skeleton.FindBone("body");

    void UpdateShadows()
    {
        if (shadow == null)
            return;
        if (wasChosen != IsChosen)
            SwapShadow(wasChosen = IsChosen);
        var (x, width) = shadowBone is { } trunk ? (trunk.Position.X, trunk.Scale.X) : (0, 1);
        float opacity =
            !isDead ? 1
            : isChampion ? 0 // a dead legend has no disc in its side's colour
            : skeletalAnimation!.Color.A; // it fades away with the corpse
        shadow.ChangeSize(shadowScale * width * opacity);
        shadow.Owner.LocalPosition = new(x + shadowOffset.X, shadowOffset.Y - z / Owner.LocalScale.Y, ShadowDepth);
    }

    protected void SwapShadow(bool selected) => shadow?.ChangeColor(selected, isOwnedByUser, IsMinion());

    // Spawns an effect at the unit's feet that follows it.
    SceneObject? Attach(string effect)
    {
        var made = EffectsManager.GetGeneralEffect(effect);
        made?.Position = Owner.Position;
        made?.Find<FollowUnit>()?.unit = this;
        return made;
    }
}
