// While his player steers him he ignores the server's goals, even during a dash.
public sealed class KnightBoy : Unit
{
    public enum SkinType
    {
        Classic,
        GoldenDragon,
        BlackKnight,
        RedDragon,
    }

    public SkinType skin;

    protected override bool NotAbleToUpdatePosition(bool isFromClient, bool isDash) => IsInClientJoystickMode && !isFromClient;
}
