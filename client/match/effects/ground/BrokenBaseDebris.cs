// Randomises the rubble of a destroyed tower.
public sealed class BrokenBaseDebris : Component
{
    public Sprite[] debris = [];
    public Picture[] debrisTypes = [];

    protected override void FirstStep()
    {
        foreach (var piece in debris)
        {
            piece.Picture = Dice.Pick(debrisTypes);
            // The shift is added to the place the piece already has, so the heap keeps its layout;
            // it is four times wider than high.
            piece.Owner.LocalPosition += new Vector3(Dice.Between(-0.4f, 0.4f), Dice.Between(-0.1f, 0.1f), 0);
            piece.Owner.LocalScale *= Dice.Between(0.9f, 1.1f);
        }
    }
}
