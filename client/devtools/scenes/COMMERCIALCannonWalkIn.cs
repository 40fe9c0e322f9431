// A staged scene for filming: the cannoneer walks in, speaks, hears the priestess out and blasts off. The key A starts it over.
public sealed class COMMERCIALCannonWalkIn : Component
{
    // Seconds: he is there, she answers, he has had enough, he is out of the picture.
    const float Arrives = 2.4f,
        Answers = 4,
        Leaves = 6,
        Ends = 6.8f;

    // Where the two stand, in game units from the middle of the picture.
    const float Apart = 1.4f;

    public required SoundSource cannonMan,
        priestess;
    public required Figure anim;

    Animator? a;

    public static SceneObject Create()
    {
        var hero = new Figure("art/characters/cannonMan");
        var healer = new Figure("art/characters/healer");
        healer.Skeleton.Set(0, "Stand", loops: true);
        var opposite = new SceneObject("Priestess") { healer }.At(Apart, 0);
        opposite.LocalScale = new(-1, 1, 1);
        var scene = new COMMERCIALCannonWalkIn
        {
            cannonMan = Voice("cannonMan.Understood"),
            priestess = Voice("healer.Understood"),
            anim = hero,
        };
        return new("Walk-in")
        {
            scene,
            scene.Motions(),
            new SceneObject("Cannoneer") { hero, scene.cannonMan }.At(-Apart, 0),
            opposite,
            new SceneObject("Voice") { scene.priestess },
        };
    }

    static SoundSource Voice(string line) => new() { Clip = SoundClips.VariantsOf(line)[0], Bus = SoundBus.Effects };

    Animator Motions() =>
        new()
        {
            Start = "WalkIn",
            States =
            {
                new("WalkIn", Ends)
                {
                    { "Cannoneer", Aspect.X, -6, 0, Ease.Linear, 0, Arrives },
                    { "Cannoneer", Aspect.Y, 0, 7, Ease.In, Leaves, Ends },
                    { 0, () => anim.Skeleton.Set(0, "Run", loops: true) },
                    { Arrives, StopCannonMan },
                    { Answers, PlayHealerVoice },
                    { Leaves, RocketJump },
                },
            },
        };

    protected override void FirstStep() => a = Owner.Find<Animator>();

    protected override void Step()
    {
        if (Input.WasPressed(Keys.A))
            a?.Replay();
    }

    public void StopCannonMan()
    {
        anim.Skeleton.Set(0, "Stand", loops: true);
        cannonMan.Play();
    }

    public void PlayHealerVoice() => priestess.Play();

    public void RocketJump() => anim.Skeleton.Set(0, "Launch", loops: false);
}
