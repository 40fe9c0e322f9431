// The shadow on the ground, whose colour and ring show selection.
public partial class Unit
{
    // Behind all units near it.
    const float ShadowDepth = 2;

    // Half its width, in game units.
    public float shadowScale = 0.4f;

    public Vector3 ShadowPosition => shadow?.Owner.Position ?? default;

    // Half its width in the world.
    public float ShadowScale => shadowScale * Owner.LocalScale.Y;

    void ShadowSetUp()
    {
        shadow = EffectsManager.GetGeneralEffect("Shadow")?.Find<ShadowManager>();
        if (shadow == null)
            return;
        skeletalAnimation!.Skeleton.Shadow = Color.Clear; // the figure's built-in shadow would rise with it into the air
        shadow.Owner.SetParent(Owner, keepWorldPlacement: false);
        shadow.SetVisible(!Hidden);
        SwapShadow(isCurrentlyControlled);
    }

    void UpdateShadows()
    {
        if (shadow == null)
            return;
        shadow.ChangeSize(shadowScale * (isChampion || !isDead ? 1 : skeletalAnimation!.Color.A)); // it fades away with the corpse
        shadow.Owner.LocalPosition = new(0, -z / Owner.LocalScale.Y, ShadowDepth);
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
