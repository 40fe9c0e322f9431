// The platform below a reward. It lands, runs through the rarities' colours ever more slowly, and reveals the reward in its own.
sealed partial class LootboxPlatformRarity : Component
{
    public enum Rarity
    {
        Common,
        Rare,
        Epic,
        Legendary,
    }

    const float ShakeSeconds = 0.4f;

    // The last changes before the reveal tick, each louder than the one before.
    const int TickingChanges = 7;

    public required FigureImage skel;
    public required Particles rays,
        dustLand;
    public required RarityBurstComponents burstEffect;
    public required FaceDownCard faceDown;
    public RewardCard? ourCard;
    public float dustDelay = 0.125f;

    public Rarity itemRarity;

    // The changes left, and the shortest pause between two in seconds.
    public int colorCount = 20;
    public float colorSwapTime = 0.045f;

    // The number of the next change, and the seconds until it comes.
    float colorIteration = 1,
        elapsedTime;

    SceneObject? item,
        secondary;
    string? sound;
    int soundPriority = 128;
    Shake? shaker;

    protected override void FirstStep() => skel.Skeleton.EventReached += HandleEvent;

    protected override void Activated() => faceDown.Owner.Active = item != null && colorCount > 0;

    void HandleEvent(string name)
    {
        if (!name.Equals("land", StringComparison.OrdinalIgnoreCase))
            return;
        SoundManager.PlaySoundInterface("PlatformSlam", mixerGroup: SoundManager.MIXER_GROUP.SFX);
        After(dustDelay, PlayDust);
    }

    public void PlayDust() => dustLand.Play();

    // Later positions change more often and more slowly, so that the platforms settle one after the other.
    public void ResetPlatform(int i)
    {
        var figure = skel.Skeleton;
        figure.Clear(0);
        figure.Set(0, "land", loops: false);
        figure.Queue(0, "stand", loops: false);
        figure.Advance(Time.Step);
        SetRayColor(Dice.Pick(colors));
        colorIteration = 1;
        elapsedTime = 0;
        colorCount = 3 * i + 17;
        item = null;
        secondary = null;
        sound = null;
        colorSwapTime = i / 1000f + 0.0425f;
    }

    // Removes all particles, or the next box would show this one's.
    protected override void Deactivated()
    {
        Cancel(PlayDust);
        foreach (var effect in Owner.FindAllBelow<Particles>(withInactive: true).Append(rays))
        {
            effect.Stop(withChildren: false);
            effect.Clear();
        }
    }

    public void SetItem(SceneObject item) => this.item = item;

    public void SetItem(SceneObject item, string? rarity, Shake? shaker)
    {
        SetItem(item);
        SetItemRarity(rarity);
        this.shaker = shaker;
    }

    // An epic or legendary rarity replaces the sound with its own.
    public void SetItem(SceneObject item, string? rarity, string? sound, Shake? shaker)
    {
        this.sound = sound;
        SetItem(item, rarity, shaker);
    }

    public void SetItem(SceneObject item, SceneObject? secondary, string? rarity, string? sound, Shake? shaker)
    {
        SetItem(item, rarity, sound, shaker);
        this.secondary = secondary ?? this.secondary;
    }

    // An unknown rarity changes nothing.
    public void SetItemRarity(string? rarity) =>
        (itemRarity, soundPriority, sound) = rarity?.ToLowerInvariant() switch
        {
            "common" => (Rarity.Common, 128, sound),
            "rare" => (Rarity.Rare, 128, sound),
            "epic" => (Rarity.Epic, 128, "EpicItem"),
            "legendary" => (Rarity.Legendary, 256, "LegendaryItem"),
            _ => (itemRarity, soundPriority, sound),
        };

    protected override void Step()
    {
        if (colorCount < 1)
            return;
        elapsedTime -= Time.Step;
        // A long frame holds several changes, above all while the player hastens them: the buttons below don't wait for the reveal.
        while (elapsedTime <= 0 && colorCount > 0)
            ChangeColor();
    }

    void ChangeColor()
    {
        colorCount--;
        SetPlatformRandomColor();
        elapsedTime += colorSwapTime + colorIteration / 100;
        colorIteration++;
        if (colorCount == 0)
            Reveal();
        else
            BuildTension();
    }

    void BuildTension()
    {
        float tension = MathF.Max(0, 1 - (colorCount - 1f) / TickingChanges);
        faceDown.Jolt(currentColor, float.Lerp(0.2f, 1, tension));
        if (item != null && tension > 0)
            SoundManager.PlaySoundInterface("rarity-tick", 256, SoundManager.MIXER_GROUP.SFX, tension);
    }

    void Reveal()
    {
        SetPlatformColor(itemRarity);
        SetBurstColors(itemRarity);
        if (item == null)
            return;
        SoundManager.PlaySoundInterface("RaritySelected", 1, SoundManager.MIXER_GROUP.SFX, 0.7f);
        if (sound != null)
            SoundManager.PlaySoundInterface(sound, soundPriority);
        DisplayItem();
        burstEffect.Play();
        if (itemRarity >= Rarity.Epic)
            shaker?.Run(shaker.StartShake(ShakeSeconds, itemRarity == Rarity.Legendary ? 3 : 1));
        secondary?.Active = true;
    }

    public void DisplayItem()
    {
        faceDown.Owner.Active = false;
        item?.Active = true;
        ourCard?.PlayEmoteMusic();
    }
}
