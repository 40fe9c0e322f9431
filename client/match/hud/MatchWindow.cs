// A window over the dimmed match, which keeps running. A click outside closes it. The keys steer nobody while it is open.
public abstract class MatchWindow(string exit = "CloseMenu", float exitTime = 0.12f) : Component
{
    const float HeaderHeight = 66,
        Edge = 24;

    // Besides opening it holds the closing animation `exit`, which takes `exitTime` real seconds.
    protected readonly Animator motions = Motions.Window();

    readonly Group group = new();

    Sequence? closing;

    // One can open over another.
    static int openWindows;

    public static bool IsAnyOpen => openWindows > 0;

    // The window starts closed. It stacks `content` vertically and fits its height to it.
    public SceneObject Create(string name, float width, string icon, SceneObject title, params SceneObject[] content)
    {
        title.Place = Place.Fill(79, 0, 76, 0);
        var whole = new SceneObject(name, Place.Fill())
        {
            new Canvas { Order = 20 },
            this,
            motions,
            group,
            Frames.Behind(CloseAnimation),
            new SceneObject("Window", Place.Center(width, 0))
            {
                Kit.Piece("window"),
                new Column
                {
                    Fit = Fit.Height,
                    Spacing = 16,
                    Padding = new(0, 0, 0, Edge),
                    Align = new(0.5f, 1),
                },
                new SceneObject("Header", Place.Center(width, HeaderHeight))
                {
                    Kit.Icon(icon, Place.Left(26, 0, 42, 42)),
                    title,
                    Buttons.Close(Place.TopRight(16, 10, 46, 46), CloseAnimation),
                },
                content,
            },
        };
        whole.Active = false;
        return whole;
    }

    public void Open() => Owner.Active = true;

    protected override void Activated()
    {
        openWindows++;
        closing?.Stop(); // it would hide the reopened window
        group.TakesInput = true;
        motions.Play("OpenMenu");
        DoubleClick.TakeSecond(Owner); // it would fall outside the window and close it
    }

    protected override void Deactivated() => openWindows--;

    public void CloseAnimation()
    {
        if (closing is { IsRunning: true })
            return;
        group.TakesInput = false;
        motions.Trigger(exit);
        closing = Run(CloseLater());
    }

    IEnumerable<Wait> CloseLater()
    {
        yield return Wait.RealSeconds(exitTime);
        Close();
    }

    public void Close() => Owner.Active = false;
}
