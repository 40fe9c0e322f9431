namespace Engine.Synthesis;

// Makes sounds from recipes. The first are wanted in the program's first seconds, so all loops over samples are compiled for
// speed at once (`AggressiveOptimization`) instead of when the runtime has seen them run for a while.
static class Synth
{
    // Samples a second on each side.
    public const int Rate = 44100;

    const float StandardLevel = -20, // LUFS
        LongestTail = 4; // seconds; more is no fault, only slower

    // Samples of left and right by turns.
    public static short[] Make(string name, Recipe recipe, int variant)
    {
        var dice = new SeededDice((recipe.Seed ?? Hash(name)) + (uint)variant);
        var source = recipe.Original ?? recipe;
        float tune = Pitch.Ratio(recipe.Tune.Draw(dice));
        var mix = new Mix(hasWet: source.Echo != null || source.Room != null, (int)((source.LoopLength + LongestTail) * Rate));
        LayerPlayer.Play(source.Layers, mix, new(Tune: tune, Loop: source.LoopLength), dice);
        if (source.Score != null)
            Band.Play(source.Score, mix, tune, dice);
        if (source.Echo is { } echo)
            Echo.Add(mix, echo[0].Draw(dice), echo[1].Draw(dice), echo[2].Draw(dice));
        if (source.Room is { } room)
            Room.Add(mix, room[0].Draw(dice), room[1].Draw(dice));
        return Finish.Master(mix, (int)(source.LoopLength * Rate), recipe.Level ?? source.Level ?? StandardLevel);
    }

    // The same in every run, unlike the runtime's.
    static uint Hash(string text)
    {
        uint hash = 2166136261;
        foreach (char c in text)
            hash = (hash ^ c) * 16777619;
        return hash >> 8;
    }
}
