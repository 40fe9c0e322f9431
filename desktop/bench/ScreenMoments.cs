namespace Quorvale.Desktop;

// What a followed match does to the player's screen, looked at twice a second.
sealed class ScreenMoments
{
    const int FramesBetween = 30;

    // The view needs so many frames to reach another legend.
    const int FramesToArrive = 60;

    int frames,
        framesOnLegend,
        moments,
        astray;
    Unit? own;

    // The percentage of moments in which the followed legend was not in the middle half of the screen.
    public double Astray => 100.0 * astray / moments;

    // Call after every frame.
    public void Look()
    {
        frames++;
        framesOnLegend++;
        if (UserInterface.instance?.followUnit is not { isDead: false } followed)
            return;
        if (followed != own)
            (own, framesOnLegend) = (followed, 0);
        if (frames % FramesBetween != 0 || framesOnLegend < FramesToArrive)
            return;
        moments++;
        astray += IsInMiddleHalf(followed) ? 0 : 1;
    }

    public static bool IsInMiddleHalf(Unit legend)
    {
        var figure = Box.Around(legend.FaceAndBar, new(legend.position, default));
        var screen = Host.Current.ScreenSize;
        return new Box(screen / 4, screen / 2).Contains(Camera.Main!.ToScreen(new(figure.Center, 0)));
    }
}
