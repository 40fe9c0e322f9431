using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Runs the game without window or sound, on a clock that the caller advances: for tests and benchmarks.</summary>
public sealed partial class HeadlessHost : Host
{
    double now;
    long frameStart;

    public HeadlessHost(int width = 1280, int height = 720, DateTime? utc = null)
    {
        ScreenSize = new(width, height);
        var start = utc ?? new DateTime(2030, 1, 1, 12, 0, 0, DateTimeKind.Utc);
        Begin(() => start.AddSeconds(Seconds()), Seconds);
    }

    double Seconds() => MakesArt ? now + Stopwatch.GetElapsedTime(frameStart).TotalSeconds : now;

    public override Vector2 ScreenSize { get; }

    /// <summary>Makes pictures, letters and sounds as in the window, which tests don't need: for measurements.</summary>
    public bool MakesArt
    {
        get;
        init
        {
            field = value;
            Sound.Output = value ? SoundOutput.Silent : SoundOutput.None;
        }
    }

    public override bool HasWindow => MakesArt;

    /// <summary>The web addresses that the game asked to open, newest last.</summary>
    public List<string> OpenedAddresses { get; } = [];

    public override void OpenAddress(string address) => OpenedAddresses.Add(address);

    /// <summary>Runs one frame of the given length. HTTP runs in real time, so it first waits for all pending responses.</summary>
    public void Frame(float seconds = 1f / 60)
    {
        Http.AwaitAnswers();
        now += seconds;
        frameStart = Stopwatch.GetTimestamp();
        Loop.Frame(seconds, this);
    }

    /// <summary>Runs frames of 1/60 s for the given time.</summary>
    public void Run(float seconds)
    {
        for (double end = now + seconds - 1e-6; now < end; )
            Frame();
    }

    /// <summary>Runs frames until the condition holds. If it never does, the exception tells what is on the screen instead.</summary>
    public void RunUntil(Func<bool> happened, float seconds = 10, [CallerArgumentExpression(nameof(happened))] string what = "")
    {
        for (double end = now + seconds; !happened(); Frame())
            if (now >= end)
                throw new TimeoutException($"Ran {seconds} s in vain for {what}. {ClickMap.Describe()}");
    }
}
