namespace Engine.Synthesis;

// How loud each partial of a note is: what the string or the air gives by its number, coloured by the instrument's body,
// which stays the same whatever note is played.
readonly struct Spectrum(Layer layer, float hertz)
{
    const int Most = 40;
    const float Highest = 15000; // hertz

    // Amplitudes from the first partial on. All notes are equally powerful.
    public float[] Draw()
    {
        var amplitudes = new float[Math.Clamp((int)(Highest / hertz), 1, Most)];
        float power = 0;
        for (int i = 0; i < amplitudes.Length; i++)
        {
            float decibels = BodyAt(hertz * (i + 1));
            if (layer.Partials is { Length: > 0 } partials)
                decibels += partials[Math.Min(i, partials.Length - 1)];
            amplitudes[i] = MathF.Pow(10, decibels / 20);
            power += amplitudes[i] * amplitudes[i];
        }
        float scale = 1 / MathF.Sqrt(2 * power);
        foreach (ref float amplitude in amplitudes.AsSpan())
            amplitude *= scale;
        return amplitudes;
    }

    // Between two points the decibels change evenly by the octave. Without a body a partial is half as loud as one an octave lower.
    float BodyAt(float frequency)
    {
        if (layer.Body is not { } body)
            return -6 * MathF.Log2(frequency / hertz);
        int next = Array.FindIndex(body, p => p[0] > frequency);
        if (next <= 0)
            return body[next < 0 ? ^1 : 0][1];
        var (from, to) = (body[next - 1], body[next]);
        return float.Lerp(from[1], to[1], MathF.Log(frequency / from[0]) / MathF.Log(to[0] / from[0]));
    }
}
