/*
 * Produces the sound in blocks of 64 frames, as they are asked for. `Read` hands out the current
 * block and has `MixBlock` make another once that is used up. Only there is a snapshot taken up,
 * so changes begin at block borders, and a snapshot overtaken by a newer one is never seen.
 */
namespace Engine;

// Mixes the playing clips. The game's thread sends snapshots; the device's thread reads sample frames.
sealed class Mixer
{
    public const int Block = 64;

    readonly TripleBuffer<MixerSnapshot> snapshots = new(() => new());
    readonly MixerVoice[] voices = new MixerVoice[128]; // more than a snapshot holds, to leave room for voices that fade out
    readonly Limiter limiter = new(Block);
    readonly Vector2[] block = new Vector2[Block];
    /// <summary>
    /// Frames of the block already handed out. It starts full so that the first read mixes one.
    /// </summary>
    int given = Block;

    public Mixer()
    {
        for (int i = 0; i < voices.Length; i++)
            voices[i] = new();
    }

    // The snapshot to fill before calling `Send`.
    public MixerSnapshot Next => snapshots.Outgoing;

    public void Send() => snapshots.Send();

    public void Read(Span<Vector2> frames)
    {
        while (frames.Length > 0)
        {
            if (given == Block)
                MixBlock();
            // With 40 frames given and 100 wanted, this copies 24, then 64 and 12 from the next
            // two blocks.
            var part = block.AsSpan(given, Math.Min(Block - given, frames.Length));
            part.CopyTo(frames);
            given += part.Length;
            frames = frames[part.Length..];
        }
    }

    void MixBlock()
    {
        if (snapshots.Receive())
            Follow(snapshots.Incoming);
        Array.Clear(block);
        foreach (var voice in voices)
            if (!voice.IsFree)
                voice.AddTo(block);
        limiter.Run(block);
        given = 0;
    }

    void Follow(MixerSnapshot snapshot)
    {
        // A voice that leaves gets number 0 but is free only when silent, so `FindFree` can't cut
        // off its fade.
        foreach (var voice in voices)
            if (voice.Number != 0 && !snapshot.Holds(voice.Number))
                voice.Leave();
        // A known clip keeps its voice. A new one without a free voice is skipped until a later
        // snapshot. Numbers must not be 0, which `Find` would match with a stopped or free voice.
        foreach (ref readonly var state in snapshot.Voices.AsSpan(0, snapshot.Count))
            (Find(state.Number) ?? FindFree())?.Follow(state);
    }

    MixerVoice? Find(int number)
    {
        foreach (var voice in voices)
            if (voice.Number == number)
                return voice;
        return null;
    }

    MixerVoice? FindFree()
    {
        foreach (var voice in voices)
            if (voice.IsFree)
                return voice;
        return null;
    }
}
