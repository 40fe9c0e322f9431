namespace Engine;

// Detects whether a value is changing continuously, as opposed to resting or jumping once.
struct ChangeDetector
{
    const int RestFrames = 6;

    float last;
    long changedAt;
    bool isChanging;

    // Call once a frame; returns true while the value keeps changing.
    public bool Follow(float value)
    {
        long frames = Time.Frame - changedAt;
        if (value != last)
        {
            last = value;
            changedAt = Time.Frame;
            isChanging = frames <= RestFrames;
        }
        else if (frames > RestFrames)
            isChanging = false;
        return isChanging;
    }
}
