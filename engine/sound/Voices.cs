namespace Engine;

// All clips that sound now.
static class Voices
{
    const int MostInWorld = 40,
        MostInInterface = 20;

    static readonly List<Voice> sounding = [];
    static readonly Stack<Voice> idle = new();
    static int lastNumber;

    // Nothing when more important sounds take all the room.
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

    // When all voices of the world or of the interface are taken, the least important of them gives way, then the oldest.
    // What repeats takes none of them: nobody would start a song again.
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

    // Writes down what is to be heard now.
    public static void Describe(Board board)
    {
        RemoveSilent();
        board.Count = 0;
        foreach (var voice in sounding)
            if (board.Count < board.Heard.Length && voice.Describe(ref board.Heard[board.Count]))
                board.Count++;
        Array.Clear(board.Heard, board.Count, board.Heard.Length - board.Count); // keeps no clip in memory
    }

    static void RemoveSilent()
    {
        for (int i = sounding.Count - 1; i >= 0; i--)
            if (sounding[i].IsSilent)
                Stop(sounding[i]);
    }
}
