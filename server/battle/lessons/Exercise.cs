namespace Quorvale.Battlefield;

// One thing that the player is asked to do, or given time to read. Whoever has done it already goes on at once, and whoever
// never does it is helped along.
sealed class Exercise(string? task = null)
{
    // Seconds after which the herald repeats himself.
    const float RepeatsAfter = 20;

    float passed,
        saidAt;
    Spot spot;

    public required Func<bool> Until { get; init; }
    public string? Say { get; init; }

    // Where the hand points. It may move on while the player gets closer to the goal.
    public Func<Spot>? PointAt { get; init; }

    // Seconds until `OrElse` does it for the player.
    public float Patience { get; init; } = 45;
    public Action? OrElse { get; init; }

    // A command that the client follows until the next one.
    public string? Command { get; init; }

    // Done in every step until it is over.
    public Action? Meanwhile { get; init; }

    // The number of this exercise, and how many there are.
    public (int Own, int All) Number { get; set; }

    // Whether the player sees it as a task.
    public bool IsCounted => task != null;

    // Also called for a client that has come back.
    public void Begin(Blackboard board)
    {
        spot = default;
        if (Until())
            return;
        if (task != null)
            board.SetTask(task, Number.Own, Number.All);
        if (Command != null)
            board.CommandOnce(Command);
        Speak(board);
    }

    // Whether it is over.
    public bool Step(Blackboard board)
    {
        passed += Battle.StepTime;
        Meanwhile?.Invoke();
        bool isDone = Until();
        if (!isDone && passed < Patience)
        {
            if (PointAt != null && PointAt() is var now && now != spot)
                board.PointAt(spot = now);
            if (passed > saidAt + RepeatsAfter)
            {
                Speak(board);
                board.PointAt(spot); // a tip on the client may have borrowed the hand
            }
            return false;
        }
        if (!isDone)
            OrElse?.Invoke();
        if (spot != default)
            board.PointAt(default);
        if (task != null && isDone)
            board.FinishTask(task);
        return true;
    }

    void Speak(Blackboard board)
    {
        saidAt = passed;
        if (Say != null)
            board.Say(Say);
    }
}
