// A block of ice round a unit. It ends in splinters.
public sealed class FreezeEffect : ShellEffect
{
    // Game units over the feet from which they fly.
    const float Chest = 1;

    public override void Remove()
    {
        EffectsManager.GetGeneralEffect("IceSplinters")?.Position = Owner.Position + new Vector3(0, Chest, -0.05f);
        base.Remove();
    }
}
