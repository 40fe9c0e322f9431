// While there is no connection the title also covers the menus that are open.
sealed class InFrontWhileConnecting(SceneObject connecting, Canvas canvas) : Component
{
    public const int Front = 500;

    protected override void Step() => canvas.Order = connecting.Active ? Front : 0;
}
