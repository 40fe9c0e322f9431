/*
 * Frame passes one step of real time through input, fixed steps, frame steps, layout and drawing;
 * pending destruction and scene switches wait until the picture is drawn.
 */
namespace Engine;

// Runs the stages of one frame, in the same order on every host.
static class Loop
{
    const int MostFixedSteps = 8;

    /// <summary>
    /// Time not yet used up by fixed steps. If these take 0.02 s, a frame of 0.05 s runs two and
    /// leaves 0.01.
    /// </summary>
    static double fixedDebt;

    public static void Frame(double realStep, Host host)
    {
        Time.Advance(realStep);
        MainThread.Run();
        host.ReadInput();
        Interface.Input();
        FixedSteps();
        World.FirstSteps();
        World.FrameSteps();
        Timers.Run();
        Sequences.Run(Wait.Kind.Frame);
        World.LateSteps();
        Interface.Layout();
        Sound.Update();
        host.Draw();
        Sequences.Run(Wait.Kind.EndOfFrame);
        World.DestroyPending();
        Scenes.Switch();
        Atlas.Tidy();
    }

    static void FixedSteps()
    {
        float frame = Time.Step;
        // Time beyond eight steps is dropped, so a long stall is not caught up in full.
        fixedDebt = Math.Min(fixedDebt + frame, MostFixedSteps * Time.FixedStep);
        while (fixedDebt >= Time.FixedStep)
        {
            fixedDebt -= Time.FixedStep;
            Time.Step = Time.FixedStep;
            World.FixedSteps();
            Sequences.Run(Wait.Kind.FixedStep);
        }
        Time.Step = frame;
    }

    public static void Reset() => fixedDebt = 0;
}
