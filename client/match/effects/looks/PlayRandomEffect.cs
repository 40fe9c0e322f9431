// Activates one random object each time it is activated.
public sealed class PlayRandomEffect : Component
{
    // Picks from `selection` instead of from the children.
    public bool pickFormSelection;
    public SceneObject[] selection = [];

    protected override void Activated()
    {
        if (pickFormSelection)
        {
            Dice.Pick(selection).Active = true;
            return;
        }
        int chosen = Dice.Whole(0, Owner.Children.Count);
        for (int i = 0; i < Owner.Children.Count; i++)
            Owner.Children[i].Active = i == chosen;
    }
}
