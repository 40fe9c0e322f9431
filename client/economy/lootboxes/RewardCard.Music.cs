// The music of the card's emote, and the button that switches it.
sealed partial class RewardCard
{
    public required SceneObject musicButton;
    public required Image musicIcon;
    /// <summary>
    /// Null for a card without a tune, in which case PlayEmoteMusic does nothing.
    /// </summary>
    public string? music;

    public bool isPlayingMusic
    {
        get;
        set
        {
            field = value;
            musicIcon.Picture = Kit.IconNamed(value ? "sound" : "sound-off");
        }
    }

    /// <summary>
    /// Perform calls this once the emote's figure has loaded. Preparing the sound here spares
    /// PlayEmoteMusic the wait for its synthesis.
    /// </summary>
    public void SetMusic(string music, OpenLootBoxMenu? menu)
    {
        this.music = music;
        lootBoxMenu = menu;
        Vault.PrepareSounds(music);
    }

    /// <summary>
    /// Load calls this before it reads the reward, so that a reused card can't play the previous
    /// emote's tune.
    /// </summary>
    public void ResetMusic()
    {
        music = null;
        musicButton.Active = false;
    }

    public void PlayEmoteMusic()
    {
        if (music == null || lootBoxMenu == null)
            return;
        lootBoxMenu.PlayEmoteMusic(music);
        musicButton.Active = true;
        isPlayingMusic = true;
    }

    public void HandleMusicPlaying()
    {
        Log.Info("Trying to handle music playing");
        if (isPlayingMusic)
            lootBoxMenu?.TurnOffEmoteMusic();
        else
            PlayEmoteMusic();
    }
}
