// Draws the eye to an element by playing its animation now and then.
public sealed class ShakeUIElement : Component
{
    public required Animator anim;
    public string state = "Shake";

    // Plays at a short fixed interval instead of a long random one.
    public bool constant;

    float timeTilNextShake = 1.3f;

    protected override void Step()
    {
        if ((timeTilNextShake -= Time.Step) > 0)
            return;
        anim.Play(state);
        timeTilNextShake = constant ? 1.5f : Dice.Between(3.4f, 5.5f);
    }
}
