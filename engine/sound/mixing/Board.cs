namespace Engine;

// A clip that is to be heard: what the mixer has to know of it.
struct Heard
{
    public int Number;
    public short[] Samples;

    // The frame at which it begins. A frame is one sample of left and one of right.
    public int Start;
    public bool Loops;
    public float Pitch;

    // The gains of left and right.
    public Vector2 Sides;
}

// All that is to be heard at one moment of the game.
sealed class Board
{
    public readonly Heard[] Heard = new Heard[96];
    public int Count;

    public bool Holds(int number)
    {
        foreach (ref readonly var heard in Heard.AsSpan(0, Count))
            if (heard.Number == number)
                return true;
        return false;
    }
}
