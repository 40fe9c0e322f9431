namespace Engine;

// Tells a value that goes on changing from one that rests or jumps once.
struct Motion
{
    const int Patience = 6;

    float last;
    long changedAt;
    bool goesOn;

    // Once a frame.
    public bool Follow(float value)
    {
        long frames = Time.Frame - changedAt;
        if (value != last)
            (last, changedAt, goesOn) = (value, Time.Frame, frames <= Patience);
        else if (frames > Patience)
            goesOn = false;
        return goesOn;
    }
}
