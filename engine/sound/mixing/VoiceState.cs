namespace Engine;

// What the mixer needs to know about one playing clip.
struct VoiceState
{
    public int Number;
    public short[] Samples;

    // The frame at which it begins. A frame is one sample of left and one of right.
    public int Start;
    public bool Loops;
    public float Pitch;

    // The seconds in which it dies away when it is stopped; 0 is as fast as it can without a click.
    public float FadeOut;

    // The gains of left and right.
    public Vector2 Sides;
}
