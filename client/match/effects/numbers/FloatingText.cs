// The start position and velocity of floating numbers and words, and the room between them.
static class FloatingText
{
    // Game units per point of font size.
    public const float PointSize = 0.01f;

    // In points; a larger text would hide the fight.
    const float LargestSize = 100;

    // Depth offset that puts a text in front of all units.
    const float DepthOffset = 5;

    // Texts that overlap by less than this, in game units, count as apart.
    const float Touching = 0.01f;

    // The share of an overlap by which a text moves up in a sixtieth of a second.
    const float Haste = 0.3f;

    // How many texts a new one may climb over. A heap that is higher has left the screen.
    const int MostSteps = 20;

    // All texts in the air.
    static readonly List<WorldText> shown = [];

    // `direction` is the side to which the text drifts.
    public static Vector2 StartVelocity(int direction, float upSpeed) =>
        new Vector2(Dice.Share * 1.5f * direction, upSpeed + Dice.Share) * 0.8f;

    // Whole points within the limits, whatever amount they were made of.
    public static float SizeOf(float points) => MathF.Floor(Math.Clamp(points, 1, LargestSize));

    // In front of all units, and above any text that is there already.
    public static void Start(WorldText text, Vector3 wanted)
    {
        text.Owner.Position = wanted - new Vector3(0, 0, DepthOffset);
        for (int i = 0; i < MostSteps && Overlap(text) is > 0 and var room; i++)
            text.Owner.Position += new Vector3(0, room, 0);
        if (!shown.Contains(text))
            shown.Add(text);
    }

    public static void End(WorldText text) => shown.Remove(text);

    // Where two texts meet on their way, the upper one is pushed up.
    public static void Move(WorldText text, Vector2 way)
    {
        text.Owner.Position += new Vector3(way, 0);
        if (Overlap(text) is > 0 and var room)
            text.Owner.Position += new Vector3(0, room * (1 - Sixtieths.Decay(1 - Haste)), 0);
    }

    // How far it would have to rise to clear a text below it; 0 if it covers none.
    static float Overlap(WorldText text)
    {
        var place = text.Owner.Position;
        foreach (var other in shown)
        {
            Vector3 below = other.Owner.Position;
            float room = (text.Block.Size + other.Block.Size) / 2 - (place.Y - below.Y);
            if (other == text || place.Y < below.Y || room <= Touching)
                continue;
            if (MathF.Abs(place.X - below.X) < (text.Block.Measured.X + other.Block.Measured.X) / 2)
                return room;
        }
        return 0;
    }
}
