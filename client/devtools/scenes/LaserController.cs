// Switches the first of some lasers on and off by keys.
sealed class LaserController : Component
{
    public List<SceneObject> lasers = [];

    protected override void FirstStep()
    {
        foreach (var laser in lasers)
            laser.Find<Line>()!.Enabled = false;
    }

    protected override void Step()
    {
        if (lasers.Count == 0)
            return;
        if (Input.WasPressed(Keys.Digit1))
            lasers[0].Find<Line>()!.Enabled = true;
        if (Input.WasPressed(Keys.Digit0))
            lasers[0].Find<Line>()!.Enabled = false;
    }
}
