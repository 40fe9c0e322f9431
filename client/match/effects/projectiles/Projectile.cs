// The visual of a projectile. The server decides where it goes and what it does.
// Its position is a point on the ground plus a height.
public partial class Projectile : Component
{
    // The largest random offset from the target's centre.
    const float Scatter = 0.1f;

    // A low priority, because there are many projectiles.
    const int SoundPriority = 250;

    const string CommonHit = "RangedSplash";

    // Assigned by the server; -1 for none.
    public int id = -1;

    // -1 for none.
    public int sourceUnitId = -1,
        targetUnitId = -1;
    public Unit? sourceUnit;

    // On the ground.
    public Vector2 startPosition,
        endPosition,
        position;

    // Passed to the target on impact.
    public int damage;

    // Game units per second along the ground.
    public float moveSpeed = 3;

    // Seconds until the launch.
    public float launchDelay;
    bool isSpell;

    public bool hasBeenRemoved;

    // Seconds in flight so far, and the limit.
    float timeTraveledFor,
        timeToDestroyAfter = float.PositiveInfinity;
    protected float startingZ;
    protected Vector2 ranEndPos;

    // It has left its launcher.
    bool rendSet;

    // The template sets the fields below.

    // Active only during the flight.
    public SceneObject[] enableOnLaunch = [];

    // Active from the launch on. It gets `trailBonusLifeLength` seconds to fade after the projectile is removed.
    public SceneObject? trail;
    public float trailBonusLifeLength = 2;

    public bool hasProjectileArc = true;
    public bool shouldRotate = true;

    // Mirrored when it flies to the left.
    public bool shouldFlipAxis;

    // The height at which it lands without a target.
    public float endZ = 0.3f;

    public string fireSound = "";
    public float volumeModifer = 0.1f;
    public string hitSound = "";
    public float hitSoundModifier = 1;

    public bool shouldPlayHitEffect = true;
    public string hitEffectName = CommonHit;

    // Looks the hit effect up among the source unit's effects.
    public bool isUnitSkinEffect;

    // Logs where it should land.
    public bool trackMe;

    // Resets a new or pooled projectile for a flight. Some subclasses read extra values from the fire command's `data`.
    public virtual void Init(in FlightPlan plan, Fields? data = null)
    {
        startPosition = plan.Start;
        endPosition = plan.End;
        position = plan.Start;
        sourceUnitId = plan.Source;
        targetUnitId = plan.Target;
        sourceUnit = null;
        damage = plan.Damage;
        moveSpeed = plan.Speed;
        launchDelay = plan.Delay;
        isSpell = plan.IsSpell;
        timeToDestroyAfter = plan.LongestFlight;
        timeTraveledFor = 0;
        id = -1;
        startingZ = 0;
        rendSet = false;
        hasBeenRemoved = false;
        ranEndPos = new(Dice.Between(-Scatter, Scatter), Dice.Between(-Scatter, Scatter));
        Enabled = true;
        Owner.Position = new(plan.Start, 0);
        Show(false);
        trail?.Active = false;
        PlaySound(fireSound, volumeModifer);
        if (hitEffectName.Length < 2)
            hitEffectName = CommonHit;
        if (trackMe)
            Log.Info($"Ideal End Position: {endPosition}");
    }

    protected void Show(bool isShown)
    {
        foreach (var part in enableOnLaunch)
            part.Active = isShown;
    }

    void PlaySound(string sound, float volume) =>
        SoundManager.PlayRandomSound(
            sound,
            new(position, 0),
            volume,
            onlyIfOnScreen: true,
            priority: SoundPriority,
            SoundManager.MIXER_GROUP.SFX
        );
}
