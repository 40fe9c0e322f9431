namespace Engine;

// Mixes what the game wants to be heard. The game's thread sends boards, the device's thread asks for frames.
sealed class Mixer
{
    const int Block = 64;

    readonly Relay<Board> boards = new(() => new());
    readonly MixerVoice[] voices = new MixerVoice[128]; // more than a board holds, for those that fade
    readonly Limiter limiter = new(Block);
    readonly Vector2[] block = new Vector2[Block];
    int given = Block;

    public Mixer()
    {
        for (int i = 0; i < voices.Length; i++)
            voices[i] = new();
    }

    // The board to fill before it is sent.
    public Board Next => boards.Outgoing;

    public void Send() => boards.Send();

    public void Read(Span<Vector2> frames)
    {
        while (frames.Length > 0)
        {
            if (given == Block)
                MixBlock();
            var part = block.AsSpan(given, Math.Min(Block - given, frames.Length));
            part.CopyTo(frames);
            given += part.Length;
            frames = frames[part.Length..];
        }
    }

    void MixBlock()
    {
        if (boards.Receive())
            Follow(boards.Incoming);
        Array.Clear(block);
        foreach (var voice in voices)
            if (!voice.IsFree)
                voice.AddTo(block);
        limiter.Run(block);
        given = 0;
    }

    void Follow(Board board)
    {
        foreach (var voice in voices)
            if (voice.Number != 0 && !board.Holds(voice.Number))
                voice.Leave();
        foreach (ref readonly var heard in board.Heard.AsSpan(0, board.Count))
            (Find(heard.Number) ?? FindFree())?.Follow(heard);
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
