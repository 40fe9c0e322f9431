// Charges where his player steers him. The server has no say in it, not even when he dashes.
public sealed class KnightBoy : Unit
{
    protected override bool NotAbleToUpdatePosition(bool isFromClient, bool isDash) => IsInClientJoystickMode && !isFromClient;
}
