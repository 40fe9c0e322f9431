// Fights like any unit.
public sealed class BlueNinja : Unit
{
    public enum SkinType
    {
        Classic,
        Tribal,
        Samurai,
        Robot,
        Yeti,
    }

    public SkinType skin;
}
