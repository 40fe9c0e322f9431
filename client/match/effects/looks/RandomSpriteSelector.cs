/// <summary>
/// Gives a sprite one randomly drawn picture on its first step.
/// </summary>
public sealed class RandomSpriteSelector : Component
{
    public Sprite? sp;
    public Picture[] sprites = [];

    protected override void FirstStep() => sp?.Picture = Dice.Pick(sprites);
}
