// A block of ice around a unit. It splinters when it ends.
public sealed class FreezeEffect : BodyShellEffect
{
    protected override float Swollen => 1.5f;
    protected override float Settled => 1.25f;

    // Fast, so that a short freeze shows a whole block.
    protected override float GrowSpeed => 12;
    protected override float VanishSpeed => 24;

    public override void Remove()
    {
        EffectsManager.GetGeneralEffect("IceSplinters")?.Position = Owner.Position - new Vector3(0, 0, 0.05f);
        base.Remove();
    }
}
