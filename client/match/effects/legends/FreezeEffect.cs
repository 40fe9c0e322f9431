// A block of ice around a unit. It shatters when it ends.
public sealed class FreezeEffect : ShellEffect
{
    // The height at which the splinters appear, in game units.
    const float SplinterHeight = 1;

    public override void Remove()
    {
        EffectsManager.GetGeneralEffect("IceSplinters")?.Position = Owner.Position + new Vector3(0, SplinterHeight, -0.05f);
        base.Remove();
    }
}
