// The music of a won emote. Only one plays at a time.
sealed partial class OpenLootBoxMenu
{
    // A share of the player's volume setting.
    const float MusicVolume = 0.5f;

    public SoundSource? emoteAudio;

    public void PlayEmoteMusic(string music)
    {
        TurnOffEmoteMusic();
        emoteAudio = SoundManager.PlaySoundInterface(music);
        if (emoteAudio == null)
        {
            Log.Info($"Unable to play {music}");
            return;
        }
        emoteAudio.Volume *= MusicVolume;
        emoteAudio.Loops = true;
    }

    public void TurnOffEmoteMusic()
    {
        emoteAudio?.Stop();
        emoteAudio = null;
        foreach (var card in Cards)
            card.isPlayingMusic = false;
    }
}
