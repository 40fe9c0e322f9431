/// Short forms for setting things into the world.
static class Placing
{
    public static SceneObject At(this SceneObject thing, float x, float y, float scale = 1)
    {
        thing.LocalPosition = new(x, y, 0);
        thing.LocalScale = new(scale, scale, 1);
        return thing;
    }

    /// On the ground, where what stands further down the screen covers what stands behind it.
    public static SceneObject StandAt(this SceneObject thing, Vector2 foot)
    {
        thing.LocalPosition = new(foot, foot.Y);
        return thing;
    }
}
