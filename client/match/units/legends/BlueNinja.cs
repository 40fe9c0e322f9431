// Has no behaviour of its own, only skins.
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
