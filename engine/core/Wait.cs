namespace Engine;

/// <summary>What a sequence waits for before its next step.</summary>
public readonly struct Wait
{
    internal enum Kind
    {
        Frame,
        EndOfFrame,
        FixedStep,
        Seconds,
        RealSeconds,
        Until,
    }

    internal readonly Kind kind;
    internal readonly float seconds;
    internal readonly Func<bool>? condition;

    Wait(Kind kind, float seconds = 0, Func<bool>? condition = null)
    {
        this.kind = kind;
        this.seconds = seconds;
        this.condition = condition;
    }

    public static Wait Frame => new(Kind.Frame);

    /// <summary>After the interface's layout and the drawing of this frame.</summary>
    public static Wait EndOfFrame => new(Kind.EndOfFrame);
    public static Wait FixedStep => new(Kind.FixedStep);

    /// <summary>Game seconds.</summary>
    public static Wait Seconds(float seconds) => new(Kind.Seconds, seconds);

    public static Wait RealSeconds(float seconds) => new(Kind.RealSeconds, seconds);

    public static Wait Until(Func<bool> condition) => new(Kind.Until, 0, condition);
}
