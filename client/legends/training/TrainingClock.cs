// The dates of a training, read once, for those that look at them every frame.
sealed class TrainingClock(Training training)
{
    readonly DateTime started = TimeHelpers.Read(training.DateStarted) ?? Time.Utc,
        toFinish = TimeHelpers.Read(training.DateToFinish) ?? Time.Utc;

    long? lastSecond;

    public Training Training => training;
    public TimeSpan Left => toFinish - Time.Utc;
    public TimeSpan Total => toFinish - started;
    public bool IsDue => Left < TimeSpan.Zero;

    // From 0 at the start to 1 when it is due.
    public float Progress => IsDue || Total <= TimeSpan.Zero ? 1 : 1 - (float)(Left / Total);

    // True once for every second of the countdown: then its text needs writing.
    public bool Tick()
    {
        long second = (long)Math.Floor(Left.TotalSeconds);
        bool isNew = second != lastSecond;
        lastSecond = second;
        return isNew;
    }
}
