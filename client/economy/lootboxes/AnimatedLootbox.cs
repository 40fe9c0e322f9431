// The box that shakes and explodes.
sealed class AnimatedLootbox : Component
{
    public enum Animation
    {
        Explode,
        Shake,
        Still,
    }

    /// <summary>
    /// Counted from the moment the box is hidden, not from the start of the explosion. With
    /// explodeTime at 0.23 the flash goes off 8.23 seconds after Explode, unless a Shake ends it
    /// earlier.
    /// </summary>
    const float FlashSeconds = 8;

    public required FigureImage anim;
    public required IReadOnlyList<SoundClip> explosions;

    // The flash. It lies outside the box and has a second copy of the figure, whose pieces fly on after the box is hidden.
    public required SceneObject light;
    /// <summary>
    /// Seconds from the explosion to the hiding of the whole element. The figure is made clear at
    /// once, so what vanishes at this moment is the rest, such as the charge of light around it.
    /// </summary>
    public float explodeTime = 0.23f;

    /// <summary>
    /// The caller has to add both objects to the scene, the light outside the box: TurnOffLootbox
    /// deactivates the box with all that is in it, while the light must go on.
    /// </summary>
    public static (SceneObject Box, SceneObject Light) Create(float foot)
    {
        const float middle = 150;
        var box = Vault.Box();
        var pieces = Vault.Box();
        pieces.Skeleton.Shadow = Color.Clear;
        pieces.Add(new Group { Scale = LootMotions.SwollenScale });
        var light = new SceneObject("Light", Place.Center(0, foot, 0, 0)) { pieces, LootEffects.Explosion(Place.Center(0, middle, 0, 0)) };
        light.Active = false;
        var element = new SceneObject("Opening", Place.Center(0, foot, 0, 0))
        {
            new AnimatedLootbox
            {
                anim = box.Find<FigureImage>()!,
                explosions = SoundClips.VariantsOf("lootbox-burst"),
                light = light,
            },
            LootMotions.Swelling(),
            LootEffects.Charge(Place.Center(0, middle, 0, 0)),
            box,
        };
        return (element, light);
    }

    /// <summary>
    /// Does not turn Owner on. After an explosion has hidden it, the caller must do that before the
    /// next Shake or Still can be seen.
    /// </summary>
    public void SetLootbox(Animation animation)
    {
        var figure = anim.Skeleton;
        anim.Color = animation == Animation.Explode ? Color.Clear : Color.White; // the copy in the flash is seen instead
        switch (animation)
        {
            case Animation.Still:
                figure.Clear(0);
                figure.Set(0, "still", loops: true);
                break;
            case Animation.Shake:
                CancelAll(); // the last box's timer would cut this one's flash short
                figure.Clear(0);
                figure.Set(0, "shake", loops: true);
                figure.Advance(Time.Step);
                TurnOffFlash();
                break;
            case Animation.Explode:
                figure.Set(0, "explode", loops: false);
                light.Skeleton.Clear(0);
                light.Skeleton.Set(0, "explode", loops: false);
                SoundManager.PlayRandomClip(explosions, Owner.Position, spatialize: false);
                // Turning the light on is what sets off the burst inside it, so it has to be off
                // beforehand. Create and the Shake case see to that.
                light.Active = true;
                After(explodeTime, TurnOffLootbox);
                break;
        }
    }

    public void TurnOffLootbox()
    {
        Owner.Active = false;
        After(FlashSeconds, TurnOffFlash);
    }

    public void TurnOffFlash() => light.Active = false;
}
