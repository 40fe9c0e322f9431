namespace Quorvale.Desktop;

// What a followed match does to the player's screen, looked at twice a second.
sealed class ScreenMoments
{
    const int FramesBetween = 30;

    // The view needs so many frames to reach another legend.
    const int FramesToArrive = 60;

    // What is fainter is hard to find in a fight.
    const float LeastOpacity = 0.59f;

    int frames,
        framesOnLegend,
        moments,
        astray,
        faint;
    Unit? own;

    // The percentage of moments in which the followed legend was not in the middle half of the screen.
    public double Astray => 100.0 * astray / moments;

    // In which a part of the HUD was hard to see.
    public double Faint => 100.0 * faint / moments;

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
        faint += CoversFight.All.OfType<GivesWay>().Any(part => part.Opacity < LeastOpacity) ? 1 : 0;
    }

    public static bool IsInMiddleHalf(Unit legend)
    {
        var figure = Box.Around(legend.FaceAndBar, new(legend.position, default));
        var screen = Host.Current.ScreenSize;
        return new Box(screen / 4, screen / 2).Contains(Camera.Main!.ToScreen(new(figure.Center, 0)));
    }
}
