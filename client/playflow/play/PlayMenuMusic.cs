// Switches to the play menu's music while the player prepares for a match.
sealed class PlayMenuMusic : Component
{
    protected override void Step()
    {
        if (TownSounds.instance is not { } sounds)
            return;
        bool isInPlayMenu = IsOpen(PlayMenu.instance) || IsOpen(CampaignMenu.instance) || IsOpen(AlterMenu.instance);
        var emoteMusic = EmoteMenu.instance?.emoteAudio ?? LootBoxMenu.instance?.openLootBoxMenu.emoteAudio;
        bool isEmoteMusicPlaying = emoteMusic?.IsPlaying == true;
        if (isInPlayMenu && !sounds.playMusic.isEnabledOverride)
            ConnectToGameMusic.Prepare();
        sounds.playMusic.isEnabledOverride = isInPlayMenu && !isEmoteMusicPlaying;
        sounds.townMusic.isEnabledOverride = !isInPlayMenu && !isEmoteMusicPlaying;
    }

    static bool IsOpen(Menu? menu) => menu is { IsRunning: true };
}
