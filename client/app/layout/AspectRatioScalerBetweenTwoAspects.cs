// Interpolates the scale between a wide screen and a squarer one.
public sealed class AspectRatioScalerBetweenTwoAspects : Component
{
    public float minAspect = 13 / 6f;
    public float maxAspect = 4 / 3f;
    public float minScale = 1;
    public float maxScale = 1;

    protected override void Step()
    {
        if (minAspect == 0 || maxAspect == 0 || minScale == 0 || maxScale == 0)
            return; // not set up yet
        var screen = Host.Current.ScreenSize;
        float share = (screen.X / screen.Y - minAspect) / (maxAspect - minAspect);
        float scale = float.Lerp(minScale, maxScale, Math.Clamp(share, 0, 1));
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
