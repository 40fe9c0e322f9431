// Closes round a unit, and opens again at its end. Its pictures are made for a unit that is one game unit high.
public abstract class ShellEffect : Effect
{
    // Plays "appear" by itself, and "end".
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
