namespace Engine;

/// <summary>All clocks of the game. The host supplies the time; nothing else reads the system clock.</summary>
public static class Time
{
    // Longer frames are clamped to this, so that a stall does not throw objects across the screen.
    const double LongestStep = 1.0 / 3;

    static double game,
        real,
        sceneStart;
    static Func<DateTime> calendar = () => DateTime.UtcNow;
    static Func<double> stopwatch = () => real;

    /// <summary>Game seconds since start-up; stands still while the scale is 0.</summary>
    public static float Now => (float)game;

    /// <summary>Game seconds that this frame covers; inside a fixed step the length of that step.</summary>
    public static float Step { get; internal set; }

    /// <summary>Real seconds since start-up, as they were when the frame began.</summary>
    public static float Real => (float)real;
    public static float RealStep { get; private set; }

    public static float Scale { get; set; } = 1;

    /// <summary>Seconds of one fixed step.</summary>
    public const float FixedStep = 0.02f;

    public static float SinceSceneLoad => (float)(game - sceneStart);

    /// <summary>
    /// The machine's clock, for dates. It jumps when somebody sets it or the machine has slept, so how long something takes is measured
    /// with the other clocks.
    /// </summary>
    public static DateTime Utc => calendar();

    /// <summary>Real time in units of 100 ns; unlike the other clocks it advances within a frame.</summary>
    public static long Ticks => (long)(stopwatch() * TimeSpan.TicksPerSecond);

    // Counts the frames.
    internal static long Frame { get; private set; }

    internal static double Exact => game;
    internal static double ExactReal => real;

    // Starts all clocks but the machine's at 0. The stopwatch gives real seconds since this call.
    internal static void Start(Func<DateTime> utc, Func<double> seconds)
    {
        game = 0;
        real = 0;
        sceneStart = 0;
        Step = 0;
        RealStep = 0;
        Scale = 1;
        calendar = utc;
        stopwatch = seconds;
    }

    internal static void Advance(double realStep)
    {
        Frame++;
        real += realStep;
        double step = Math.Min(realStep, LongestStep) * Scale;
        game += step;
        RealStep = (float)realStep;
        Step = (float)step;
    }

    internal static void SceneLoaded() => sceneStart = game;
}
