// An animal's figure: plays its animations and answers to touches.
public sealed class Animal : Component
{
    public enum AnimalType
    {
        Chicken,
        Rabbit,
        Cat,
        Dog,
        Bird,
        Misc,
        Magic,
    }

    // In seconds. The gems take off from where the magic chicken was.
    const float TimeToBurst = 0.3f,
        GemSourceLife = 10,
        EffectLife = 3;

    public required Figure spineAnimation;
    public required AnimalType animalType;

    // Playing speed of the walk for each unit of walking speed.
    public float walkAnimationModifier = 1;

    public string[] standAnimations = ["Stand", "Stand2"],
        walkAnimations = ["Walk"];
    public string touchAnimation = "touch";

    // Copied to the animal's place at every touch.
    public SceneObject? touchEffect;

    bool isBursting;

    // Shows another figure if it is not the one in use. An animation that plays already goes on, perhaps at another speed.
    public TrackEntry? PlaySpineAnimation(
        Figure? skeleton,
        string animation,
        bool loop,
        bool randomize = false,
        float speed = 1,
        bool resetIfAlreadyPlaying = false
    )
    {
        if (animation == "" || skeleton == null)
            return null;
        if (skeleton != spineAnimation)
            SwitchTo(skeleton);
        var current = skeleton.Skeleton.Current(0);
        if (resetIfAlreadyPlaying || current?.Name != animation)
        {
            current = skeleton.Skeleton.Set(0, animation, loop);
            if (randomize)
                current?.Time = Dice.Share;
        }
        current?.TimeScale = speed;
        return current;
    }

    void SwitchTo(Figure skeleton)
    {
        spineAnimation.Enabled = false;
        spineAnimation = skeleton;
        skeleton.Enabled = true;
        skeleton.Skeleton.ResetSlots();
    }

    public void BeenTouched()
    {
        if (touchEffect?.Clone() is { } effect)
        {
            effect.Spawn();
            effect.Position = Owner.Position + new Vector3(0, 0.3f, 0);
            effect.Destroy(EffectLife);
        }
        if (animalType == AnimalType.Magic && !isBursting)
            Burst();
    }

    void Burst()
    {
        isBursting = true;
        var whole = Owner.Parent!;
        var source = new SceneObject("ChickenGemSource", Place.Center(0, 0)) { new Canvas(CanvasKind.World) };
        whole.Parent!.Add(source);
        source.Position = Owner.Position;
        UserApi.RedeemChicken(reward => Give(reward, source), (_, _) => source.Destroy(GemSourceLife));
        whole.Destroy(TimeToBurst);
    }

    static void Give(LootBoxReward? reward, SceneObject source)
    {
        int gems = reward?.Gems ?? 0;
        Log.Info($"Chicken gems: {gems}");
        CurrencyQueueController.gemsCurrencyQueue.QueueAmountToGive(
            gems,
            addToTotal: true,
            delayBeforeGiving: 0,
            addAfterAllOthers: false,
            source,
            hasAnimation: true
        );
        State.profile.Update(true);
        source.Destroy(GemSourceLife);
    }

    // It stays silent when it only leaves with the town.
    protected override void Destroyed()
    {
        if (isBursting)
            SoundManager.PlayRandomSound("chickenBurst", Owner.Position);
    }
}
