// Fights like any unit.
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
