// Shorthands for positioning objects in the world.
static class Placing
{
    public static SceneObject At(this SceneObject obj, float x, float y, float scale = 1)
    {
        obj.LocalPosition = new(x, y, 0);
        obj.LocalScale = new(scale, scale, 1);
        return obj;
    }

    // Moves the object slightly in front of its parent; more steps are further in front.
    public static SceneObject InFront(this SceneObject obj, int steps = 1)
    {
        obj.LocalPosition = obj.LocalPosition with { Z = -0.001f * steps };
        return obj;
    }
}
