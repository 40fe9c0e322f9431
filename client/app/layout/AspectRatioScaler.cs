// Scales by the screen's aspect ratio or its inverse.
public sealed class AspectRatioScaler : Component
{
    public float scaleFactor = 1;

    // 1 follows the width, 0 the height.
    public float scaleWidthVsHeight = 1;

    protected override void Step()
    {
        var screen = Host.Current.ScreenSize;
        float scale = scaleFactor * float.Lerp(screen.Y / screen.X, screen.X / screen.Y, scaleWidthVsHeight);
        if (Owner.LocalScale.X != scale)
            Owner.LocalScale = new(scale);
    }
}
