// A shell that closes around a unit and opens when the effect ends. Unscaled, the art fits a unit of height 1.
public abstract class ShellEffect : Effect
{
    // Starts in the state "appear" and must also have a state "end".
    public required Animator animator;

    public override void Init(Fields data)
    {
        Owner.LocalScale = new(unit?.Height ?? 1);
        base.Init(data);
    }

    public override void Remove()
    {
        animator.Play("end");
        ObjectPoolable.RemoveAfter(this, animator.Length);
    }
}
