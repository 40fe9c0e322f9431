/*
 * Plays a unit's sounds along two routes. Events reached in the skeleton's animation go through
 * `PlayEvent`, which turns the event name into a sound name and plays it at the figure. The
 * trigger methods are instead called directly at moments such as a recall or a death, and pick
 * from the clip lists or play a voice line as interface sound. `SetUpAudioEvents` has to run once
 * the skeletal animation exists, or the first route stays silent.
 */
using static SoundManager;

// A unit's sounds. Animation events give the timing; the clips come from the unit's own sound list.
public partial class Unit
{
    // Sound names by the animation event that plays them.
    static readonly Dictionary<string, string> soundOfEvent = new(StringComparer.OrdinalIgnoreCase)
    {
        ["basicattack2"] = "BasicAttack2",
        ["basicattack3"] = "BasicAttack3",
        ["preattack"] = "PreAttack",
        ["preattack2"] = "PreAttack2",
        ["preattack3"] = "PreAttack3",
        ["preattackl3"] = "PreAttack3", // older figures spell it so
        ["postattack"] = "PostAttack",
        ["postattack2"] = "PostAttack2",
        ["postattack3"] = "PostAttack3",
        ["spell"] = "Spell",
        ["spell2"] = "Spell2",
        ["spell3"] = "Spell3",
        ["prespell"] = "PreSpell",
        ["prespell2"] = "PreSpell2",
        ["prespell3"] = "PreSpell3",
        ["postspell"] = "PostSpell",
        ["postspell2"] = "PostSpell2",
        ["postspell3"] = "PostSpell3",
        ["death"] = "Death",
        ["death2"] = "Death2",
        ["deathland"] = "DeathLand",
    };

    // Played in addition to the animation's and the scene's sounds.
    public IReadOnlyList<SoundClip> teleportSounds = [],
        teleportLandSounds = [],
        damagedSounds = [],
        deathSounds = [];

    /// <summary>
    /// Subscribing twice would play each event's sound twice.
    /// </summary>
    protected virtual void SetUpAudioEvents() => skeletalAnimation!.Skeleton.EventReached += PlayEvent;

    /// <summary>
    /// Names without an entry are ignored, so animations may carry other events.
    /// </summary>
    void PlayEvent(string name)
    {
        // Kept out of the table so that subclasses can override the basic attack's sound. Ignores
        // case, as the table does.
        if (name.Equals("basicattack", StringComparison.OrdinalIgnoreCase))
            BasicAttackSoundEvent();
        else if (soundOfEvent.TryGetValue(name, out string? sound))
            PlayOwnSound(sound, 0.8f);
    }

    protected virtual void BasicAttackSoundEvent() => PlayOwnSound("BasicAttack", 0.6f);

    protected void PlayOwnSound(string sound, float volume, MIXER_GROUP group = MIXER_GROUP.SFX) =>
        PlayUnitSound(this, sound, Owner.Position, volumeModifier: volume, onlyIfOnScreen: true, mixerGroup: group);

    /// <summary>
    /// Runs when the leaving animation starts; `Teleport` has already played "Recall" when the
    /// countdown began.
    /// </summary>
    void TeleportSoundTrigger() => PlayOneOf(teleportSounds, MIXER_GROUP.SFX);

    void LandSoundTrigger() => PlayOneOf(teleportLandSounds, MIXER_GROUP.SFX);

    protected virtual void DeathSoundTrigger() => PlayOneOf(deathSounds, MIXER_GROUP.VOX);

    void DamagedSoundTrigger() => PlayOneOf(damagedSounds, MIXER_GROUP.VOX);

    void ControlBeginSoundTrigger() => PlayUnitSoundAsUI(this, "TakeControl");

    // The voice line that acknowledges an order.
    void CommandUnitSoundTrigger()
    {
        // Null means nothing was played, so the take-control line answers instead.
        if (PlayUnitSoundAsUI(this, "Understood", volumeModifier: 0.9f) == null)
            PlayUnitSoundAsUI(this, "TakeControl");
    }

    /// <summary>
    /// Uses the ground position at depth 0, so height in the air and drawing depth do not shift the
    /// sound.
    /// </summary>
    void PlayOneOf(IReadOnlyList<SoundClip> clips, MIXER_GROUP group) => PlayRandomClip(clips, new(position, 0), mixerGroup: group);
}
