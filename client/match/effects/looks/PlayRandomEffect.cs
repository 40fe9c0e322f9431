// Shows one of several things at each appearance.
public sealed class PlayRandomEffect : Component
{
    // Picks from the selection, else from the children.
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
