namespace Engine;

/// <summary>The game without window and sound, on a clock that its user turns: for tests and measurements.</summary>
public sealed partial class HeadlessHost : Host
{
    double now;

    public HeadlessHost(int width = 1280, int height = 720, DateTime? utc = null)
    {
        ScreenSize = new(width, height);
        Begin(utc ?? new DateTime(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc), () => now);
    }

    public override Vector2 ScreenSize { get; }

    /// <summary>Addresses that the game wanted to show, newest last.</summary>
    public List<string> OpenedAddresses { get; } = [];

    public override void OpenAddress(string address) => OpenedAddresses.Add(address);

    /// <summary>Runs one frame that lasts so many seconds. The network has a clock of its own, so the frame first waits for all answers.</summary>
    public void Frame(float seconds = 1f / 60)
    {
        Http.AwaitAnswers();
        now += seconds;
        Loop.Frame(seconds, this);
    }

    /// <summary>Runs frames of 1/60 s until so much time has passed.</summary>
    public void Run(float seconds)
    {
        for (double end = now + seconds - 1e-6; now < end; )
            Frame();
    }

    /// <summary>Runs frames until something is so; false when it did not happen in that time.</summary>
    public bool RunUntil(Func<bool> happened, float seconds = 10)
    {
        for (double end = now + seconds; now < end; Frame())
            if (happened())
                return true;
        return happened();
    }
}
