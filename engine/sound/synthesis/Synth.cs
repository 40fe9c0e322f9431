namespace Engine.Synthesis;

// Synthesises sounds from recipes. The first are needed right after start-up, so all sample loops skip tiered compilation
// (`AggressiveOptimization`).
static class Synth
{
    // Samples per second and channel.
    public const int Rate = 44100;

    const float StandardLevel = -20, // LUFS
        Unevenness = 1.5f, // decibels by which variants are louder or softer than asked: nobody strikes twice with the same force
        LongestTail = 4; // seconds, used only for the buffer's initial capacity

    // Returns interleaved left and right samples.
    public static short[] Make(string name, Recipe recipe, int variant)
    {
        var dice = new SeededDice((recipe.Seed ?? Hash(name)) + (uint)variant);
        var source = recipe.Original ?? recipe;
        float tune = Pitch.Ratio(recipe.Tune.Draw(dice));
        using var mix = new Mix(hasWet: source.Echo != null || source.Room != null, (int)((source.LoopLength + LongestTail) * Rate));
        LayerPlayer.Play(source.Layers, mix, new(Tune: tune, Loop: source.LoopLength), dice);
        if (source.Score != null)
            ScorePlayer.Play(source.Score, mix, tune, dice);
        if (source.Echo is { } echo)
            Echo.Add(mix, echo[0].Draw(dice), echo[1].Draw(dice), echo[2].Draw(dice));
        if (source.Room is { } room)
            Reverb.Add(mix, room[0].Draw(dice), room[1].Draw(dice));
        float level = recipe.Level ?? source.Level ?? StandardLevel;
        if (recipe.Variants > 1)
            level += Unevenness * dice.Noise();
        return Mastering.Master(mix, (int)(source.LoopLength * Rate), level);
    }

    // FNV-1a, because `string.GetHashCode` differs between runs.
    static uint Hash(string text)
    {
        uint hash = 2166136261;
        foreach (char c in text)
            hash = (hash ^ c) * 16777619;
        return hash >> 8;
    }
}
