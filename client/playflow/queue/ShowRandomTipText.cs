// Shows another random tip in its text each time it appears.
sealed class ShowRandomTipText : Component
{
    public required string[] tips;

    protected override void Activated() => Owner.Label.Text = Localization.Localize(Dice.Pick(tips));
}
