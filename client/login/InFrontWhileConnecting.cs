// Puts the title screen in front of open menus while there is no connection.
sealed class InFrontWhileConnecting(SceneObject connecting, Canvas canvas) : Component
{
    public const int Front = 500;

    protected override void Step() => canvas.Order = connecting.Active ? Front : 0;
}
