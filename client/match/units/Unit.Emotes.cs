// Legends' emotes.
public partial class Unit
{
    // Limits how many emotes of other players are heard per period (in real seconds).
    const int maxEmotesPerPeriod = 5,
        maxEmotePeriodLength = 20;

    /// <summary>
    /// Real times at which emote music started, shared by all units.
    /// </summary>
    static readonly List<float> lastEmotePlayTimes = [];

    public bool isEmoting;

    Emote? currentEmote;
    SoundSource? emoteAudio;

    public bool IsEmoting() => isEmoting;

    /// <summary>
    /// Goes by the animation that is playing, not by `isEmoting`. Movement treats the legend as
    /// occupied while this is true.
    /// </summary>
    public bool IsInEmoteAnimation() =>
        isChampion && currentEmote != null && (IsPlaying(currentEmote.AnimationLoop) || IsPlaying(currentEmote.Animation));

    public void Emote()
    {
        if (isEmoting || isDead || !Game.legendProfiles.TryGetValue(championKey, out var legend))
            return;
        // With no emote for the key, `isEmoting` stays false and a later cancel does nothing.
        currentEmote = Quorvale.Api.Model.Emote.GetEmoteByKey(legend.CurrentEmote);
        if (currentEmote == null)
            return;
        PlaySkeletalAnimation(currentEmote.AnimationLoop, loop: true, speed: (float)(currentEmote.TimeScale ?? 1));
        PlayEmoteAudio();
        isEmoting = true;
    }

    public void CancelEmote()
    {
        // `Death` calls this for any unit, so without the check one that is not emoting would be
        // put into its stand animation.
        if (!isEmoting)
            return;
        PlayStand();
        currentEmote = null;
        StopEmoteAudio();
        isEmoting = false;
    }

    void PlayEmoteAudio()
    {
        if (string.IsNullOrEmpty(currentEmote!.Music))
            return;
        lastEmotePlayTimes.RemoveAll(time => Time.Real - time > maxEmotePeriodLength);
        // The player's own legend is exempt, but its music is recorded below as well and so uses
        // up part of the others' limit.
        if (!isOwnedByUser && lastEmotePlayTimes.Count > maxEmotesPerPeriod)
            return;
        var group = SoundManager.MIXER_GROUP.MUSIC;
        emoteAudio = SoundManager.PlayRandomSound(
            currentEmote.Music,
            new(position, 0),
            volumeModifier: 0.5f,
            priority: 60,
            mixerGroup: group
        );
        if (emoteAudio == null)
            return;
        // The music has no end of its own; `StopEmoteAudio` ends it on cancel or when the unit is
        // destroyed.
        emoteAudio.Loops = true;
        lastEmotePlayTimes.Add(Time.Real);
    }

    void StopEmoteAudio()
    {
        emoteAudio?.Stop();
        emoteAudio = null;
    }
}
