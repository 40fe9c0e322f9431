// What is heard between the fights: the woods everywhere, and the river from where it flows nearest to the camera.
sealed class BattlefieldSounds : Component
{
    const float Volume = 0.5f;

    // Seconds in which they die away when the player leaves.
    const float LastFade = 1.5f;

    readonly Vector2[] river = [.. new BattlefieldMap().River];

    public static SceneObject Create()
    {
        SoundSource woods = Loop("nature"),
            water = Loop("river");
        water.Blend = 1;
        return new("Nature")
        {
            woods,
            new JungleAudioHandler { sources = [woods, water], defaultVolume = Volume },
            new SceneObject("River") { water, new BattlefieldSounds() },
        };
    }

    static SoundSource Loop(string clip) =>
        new()
        {
            Clip = SoundClips.Find(clip),
            Loops = true,
            FadeOut = LastFade,
            PlaysWhenActivated = true,
        };

    // The river runs from top to bottom.
    protected override void LateStep() => Owner.Position = new(river[0].X, Math.Clamp(Sound.Listener.Y, river[^1].Y, river[0].Y), 0);
}
