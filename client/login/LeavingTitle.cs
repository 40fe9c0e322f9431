// What covered the town fades out over it: the title's picture, or after a match the dark of the way back.
public sealed class LeavingTitle(SceneObject picture, Skeleton logo, SceneObject dark) : Component
{
    const float Seconds = 0.3f,
        LongestStep = 0.05f; // the town's first frame is slow and would skip most of the fade

    readonly Group view = new() { TakesInput = false, BlocksInput = false };

    public static SceneObject Create()
    {
        var logo = TitlePicture.Logo("menuLoop");
        var picture = TitlePicture.Create(logo);
        var dark = new SceneObject("Dark", Place.Fill()) { new Image { Color = Palette.Night } };
        var title = new LeavingTitle(picture, logo.Skeleton, dark);
        var cover = new SceneObject("Leaving title", Place.Fill()) { title, title.view, dark, picture };
        cover.Active = false;
        return cover;
    }

    // `title` is the logo that has been on the screen, or null after a match.
    public void Begin(Skeleton? title)
    {
        picture.Active = title != null;
        dark.Active = title == null;
        if (title?.Current(0) is { } pose)
            logo.Set(0, pose.Name, pose.Loops)?.Time = pose.Time;
        view.Alpha = 1;
        Owner.Active = true;
    }

    protected override void Step()
    {
        view.Alpha -= MathF.Min(Time.RealStep, LongestStep) / Seconds;
        Owner.Active = view.Alpha > 0;
    }
}
