// A sound out of a unit's own set.
public sealed class UnitSoundEffect : Component
{
    public string? soundEffectName;

    public void PlayEffectSound(Unit unit) =>
        SoundManager.PlayUnitSound(unit, soundEffectName, Owner.Position, 1, false, 128, SoundManager.MIXER_GROUP.DEFAULT, true);
}
