// Plays a sound from a unit's own sound set.
public sealed class UnitSoundEffect : Component
{
    public string? soundEffectName;

    public void PlayEffectSound(Unit unit) => SoundManager.PlayUnitSound(unit, soundEffectName, Owner.Position);
}
