namespace Engine;

// All playing clips at the end of one game frame.
sealed class MixerSnapshot
{
    public readonly VoiceState[] Voices = new VoiceState[96];
    public int Count;

    public bool Holds(int number)
    {
        foreach (ref readonly var state in Voices.AsSpan(0, Count))
            if (state.Number == number)
                return true;
        return false;
    }
}
