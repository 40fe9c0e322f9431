// Has no behaviour of its own, only skins.
public sealed class Minotaur : Unit
{
    public enum SkinType
    {
        Classic,
        Giant,
        Viking,
        Ashy,
    }

    public SkinType skin;
}
