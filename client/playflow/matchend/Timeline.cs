// Schedules the parts of a presentation one after the other.
sealed class Timeline
{
    // Seconds planned so far.
    public float End { get; private set; }

    public Interval Next(float delay, float seconds)
    {
        End += delay + seconds;
        return new(End - seconds, End);
    }
}
