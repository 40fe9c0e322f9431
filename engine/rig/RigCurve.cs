/*
 * Precomputes a cubic for each stretch between two keys, so that At only has to find the stretch
 * and evaluate it. Needs at least one key, in ascending order of time.
 */
namespace Engine;

// The keyframe curve of one pose channel. Every easing is a cubic between two keys.
readonly struct RigCurve
{
    /// <summary>
    /// The value is A + B*u + C*u² + D*u³, where u runs from 0 to 1 and Pace is one over the length
    /// in seconds.
    /// </summary>
    readonly record struct Piece(float Start, float Pace, float A, float B, float C, float D);

    readonly Piece[] pieces;

    // The index of the pose value that it animates.
    public readonly int Channel;

    // Values are stored relative to the rest pose.
    public RigCurve(int channel, RigFile.KeyData[] keys, Func<RigFile.KeyData, float> value, float atRest, float loop)
    {
        Channel = channel;
        pieces = new Piece[keys.Length];
        for (int i = 0; i < keys.Length; i++)
        {
            float from = value(keys[i]) - atRest;
            if (i == keys.Length - 1)
            {
                // A pace of 0 keeps u at 0, so the last value holds for good.
                pieces[i] = new(keys[i].T, 0, from, 0, 0, 0);
                break;
            }
            float way = value(keys[i + 1]) - value(keys[i]),
                length = keys[i + 1].T - keys[i].T;
            // The easing is that of the key being approached. Except for "hold", the three factors
            // add up to the whole way; "back" overshoots by about a tenth before it settles.
            var (b, c, d) = keys[i + 1].Ease switch
            {
                "linear" => (way, 0, 0),
                "in" => (0, way, 0),
                "out" => (2 * way, -way, 0),
                "inOut" => (0, 3 * way, -2 * way),
                "back" => (4.7f * way, -6.4f * way, 2.7f * way),
                "hold" => (0, 0, 0),
                "smooth" => Smooth(way, length * Slope(i), length * Slope(i + 1)),
                var other => throw new FormatException($"no easing \"{other}\""),
            };
            pieces[i] = new(keys[i].T, 1 / length, from, b, c, d);
        }

        // the slope between a key's neighbours; wraps around in a loop
        float Slope(int i)
        {
            if (i > 0 && i < keys.Length - 1)
                return (value(keys[i + 1]) - value(keys[i - 1])) / (keys[i + 1].T - keys[i - 1].T);
            // Takes the last key as the first one a cycle later. With a loop of 1 and inner keys
            // at 0.25 and 0.75, the neighbours are 0.5 apart.
            return loop > 0 ? (value(keys[1]) - value(keys[^2])) / (keys[1].T - keys[^2].T + loop) : 0;
        }
    }

    static (float, float, float) Smooth(float way, float leave, float arrive) =>
        (leave, 3 * way - 2 * leave - arrive, leave + arrive - 2 * way);

    public float At(float time)
    {
        int i = pieces.Length - 1;
        while (i > 0 && pieces[i].Start > time)
            i--;
        ref readonly var piece = ref pieces[i];
        // Before the first key u is 0, which gives the first value.
        float u = Math.Max(0, time - piece.Start) * piece.Pace;
        return piece.A + u * (piece.B + u * (piece.C + u * piece.D));
    }
}
