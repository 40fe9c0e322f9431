// Whatever flies across the battlefield. The server decides where it goes and what it does there; this only shows it.
// Its place is a point on the ground with a height over it.
public partial class Projectile : Component
{
    // How far a shot may land beside the middle of its target.
    const float Scatter = 0.1f;

    // Shots are many: their sounds give way to all others.
    const int SoundPriority = 250;

    // The server's, -1 without one.
    public int id = -1;

    // Units by the server's id, -1 for none.
    public int sourceUnitId = -1,
        targetUnitId = -1;
    public Unit? sourceUnit;

    // On the ground.
    public Vector2 startPosition,
        endPosition,
        position;

    // Told to the target when it is hit.
    public int damage;

    // Of the ground, per second.
    public float moveSpeed = 3;

    // Seconds until it leaves.
    public float launchDelay;

    public bool hasBeenRemoved;

    // Seconds of flight, and the most of them.
    float timeTraveledFor,
        timeToDestroyAfter = float.PositiveInfinity;
    protected float startingZ;
    Vector2 ranEndPos;
    bool hasLaunched;

    // What follows is for the template to say.

    // Shown from the launch to the end.
    public SceneObject[] enableOnLaunch = [];

    // Shown from the launch on. It may fade for so many seconds when the shot is gone.
    public SceneObject? trail;
    public float trailBonusLifeLength = 2;

    public bool hasProjectileArc = true;
    public bool shouldRotate = true;

    // Mirrored when it flies to the left.
    public bool shouldFlipAxis;

    // Where it lands without a target.
    public float endZ = 0.3f;

    public string fireSound = "";
    public float volumeModifer = 0.1f;
    public string hitSound = "";
    public float hitSoundModifier = 1;

    public bool shouldPlayHitEffect = true;
    public string hitEffectName = "RangedSplash";

    // The hit effect is the source unit's own.
    public bool isUnitSkinEffect;

    // Makes it ready for a flight, also one that has flown before. Some kinds read more in the command that fires them.
    public virtual void Init(in FlightPlan plan, Fields? data = null)
    {
        (startPosition, endPosition, position) = (plan.Start, plan.End, plan.Start);
        (sourceUnitId, targetUnitId, sourceUnit) = (plan.Source, plan.Target, null);
        (damage, moveSpeed, launchDelay) = (plan.Damage, plan.Speed, plan.Delay);
        (timeToDestroyAfter, timeTraveledFor) = (plan.LongestFlight, 0);
        (id, startingZ, hasLaunched, hasBeenRemoved) = (-1, 0, false, false);
        ranEndPos = new(Dice.Between(-Scatter, Scatter), Dice.Between(-Scatter, Scatter));
        Enabled = true;
        Owner.Position = new(plan.Start, 0);
        Show(false);
        trail?.Active = false;
        PlaySound(fireSound, volumeModifer);
    }

    protected void Show(bool isShown)
    {
        foreach (var part in enableOnLaunch)
            part.Active = isShown;
    }

    void PlaySound(string sound, float volume) =>
        SoundManager.PlayRandomSound(sound, new(position, 0), volume, true, SoundPriority, SoundManager.MIXER_GROUP.SFX, true);
}
