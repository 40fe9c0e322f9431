// Short forms for setting things into the town.
static class Placing
{
    public static SceneObject At(this SceneObject thing, float x, float y, float scale = 1)
    {
        thing.LocalPosition = new(x, y, 0);
        thing.LocalScale = new(scale, scale, 1);
        return thing;
    }

    // A little before what it hangs on; the next in line covers it.
    public static SceneObject Before(this SceneObject thing, int steps = 1)
    {
        thing.LocalPosition = thing.LocalPosition with { Z = -0.001f * steps };
        return thing;
    }
}
