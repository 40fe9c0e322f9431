namespace Engine;

// The pool of playing voices.
static class Voices
{
    const int MostInWorld = 40,
        MostInInterface = 20;

    static readonly List<Voice> sounding = [];
    static readonly Stack<Voice> idle = new();
    static int lastNumber;

    // Returns null if all voices are taken by more important sounds.
    public static Voice? Start(SoundSource source, SoundClip clip, float from, bool loops)
    {
        RemoveSilent();
        if (!MakeRoom(source))
            return null;
        var voice = idle.Count > 0 ? idle.Pop() : new();
        voice.Begin(++lastNumber, source, clip, from, loops);
        sounding.Add(voice);
        return voice;
    }

    // When all world or interface voices are taken, stops the least important one, and of those the oldest. Loops are exempt, because
    // nothing would restart them.
    static bool MakeRoom(SoundSource source)
    {
        int taken = 0;
        Voice? least = null;
        foreach (var voice in sounding)
        {
            if (voice.Loops || voice.IsOver || voice.Source.IsInterface != source.IsInterface)
                continue;
            taken++;
            if (least == null || voice.Source.Priority > least.Source.Priority)
                least = voice;
        }
        if (taken < (source.IsInterface ? MostInInterface : MostInWorld))
            return true;
        if (least!.Source.Priority < source.Priority)
            return false;
        Stop(least);
        return true;
    }

    public static void Stop(Voice voice)
    {
        sounding.Remove(voice);
        voice.End();
        idle.Push(voice);
        voice.Source.Forget();
    }

    public static void StartReady()
    {
        foreach (var voice in sounding)
            voice.StartIfReady();
    }

    // Writes the state of all audible voices into the snapshot.
    public static void Describe(MixerSnapshot snapshot)
    {
        RemoveSilent();
        snapshot.Count = 0;
        foreach (var voice in sounding)
            if (snapshot.Count < snapshot.Voices.Length && voice.Describe(ref snapshot.Voices[snapshot.Count]))
                snapshot.Count++;
        Array.Clear(snapshot.Voices, snapshot.Count, snapshot.Voices.Length - snapshot.Count); // keeps no clip in memory
    }

    static void RemoveSilent()
    {
        for (int i = sounding.Count - 1; i >= 0; i--)
            if (sounding[i].IsSilent)
                Stop(sounding[i]);
    }
}
