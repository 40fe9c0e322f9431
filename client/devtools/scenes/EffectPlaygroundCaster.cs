// Puts a copy of an effect into the world with each press of a key.
sealed class EffectPlaygroundCaster : Component
{
    public const float Behind = 8;

    public required SceneObject testEffect;

    protected override void Step()
    {
        if (!Input.WasPressed(Keys.A))
            return;
        var effect = testEffect.Clone().Spawn();
        effect.Position = Owner.Position + new Vector3(0, 0, Behind);
        effect.LocalAngles = Owner.LocalAngles;
    }
}
