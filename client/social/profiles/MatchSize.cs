// Keeps its object at another object's scale.
sealed class MatchSize : Component
{
    public SceneObject? main;

    // Follows all the time, not only at the start.
    public bool activeMatch;

    protected override void FirstStep() => Follow();

    protected override void Step()
    {
        if (activeMatch)
            Follow();
    }

    void Follow()
    {
        if (main.Exists())
            Owner.LocalScale = main.LocalScale;
    }
}
