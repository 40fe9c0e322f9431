// Mirrors, stretches and shifts a card's background a little, so that cards side by side do not look stamped.
sealed class CardBackgroundRandomizer : Component
{
    protected override void Created()
    {
        float side = Dice.Whole(0, 100) <= 50 ? -1 : 1;
        Owner.LocalScale = new(side + Dice.Between(-0.1f, 0.1f), 1, 1);
        Owner.LocalPosition += new Vector3(Dice.Between(-2, 2), Dice.Between(-1, 2), 0);
    }
}
