using System.Text.Json.Serialization;

// Where a legend or an animal goes in the town, and when it decides anew. Times are UTC file times.
public abstract class WalkingState
{
    const int SecondsOfAbsence = 1200;

    public Vector3 currentPosition;

    // Null before the first choice and after the town is reloaded.
    [JsonIgnore]
    public TownMeetingPoint? goal;

    public long timeOfLastDecision,
        timeOfNextDecision,
        timeOfNextMovement;

    protected static long Now => Time.Utc.ToFileTimeUtc();

    public virtual bool NeedsRepair() => !float.IsFinite(currentPosition.Length());

    // After a long absence it gets a new position.
    public bool ShouldRefresh() =>
        NeedsRepair() || (Now - timeOfLastDecision) / TimeSpan.TicksPerSecond > SecondsOfAbsence + Dice.Between(0, 10);

    // A decision that lies ahead was made before the machine's clock was set back.
    public bool ShouldUpdateGoal() => goal == null || Now - timeOfNextDecision >= TimeSpan.TicksPerSecond || timeOfLastDecision > Now;

    public bool ShouldMove() => Now - timeOfNextMovement >= TimeSpan.TicksPerSecond;

    public void Decided()
    {
        timeOfLastDecision = Now;
        timeOfNextDecision = Now + (long)(Dice.Between(0.1f, 5.1f) * TimeSpan.TicksPerMinute);
        Moved();
    }

    // Schedules the next small move near the goal.
    public void Moved() => timeOfNextMovement = Now + (long)(Dice.Between(3, 43) * TimeSpan.TicksPerSecond);
}
