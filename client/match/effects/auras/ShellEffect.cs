// A shell that grows round a unit and settles. When it is removed, it swells once more and shrinks away.
public abstract class ShellEffect : Effect
{
    enum State
    {
        Growing,
        Settling,
        Shown,
        Swelling,
        Vanishing,
    }

    State state;
    bool removeNow;

    // The scale for each game unit of the unit's height: when swollen, and when settled.
    protected abstract float Swollen { get; }
    protected abstract float Settled { get; }

    // Scale gained or lost per second.
    protected virtual float GrowSpeed => 1;
    protected virtual float VanishSpeed => 1;

    public override void Init(Fields data)
    {
        state = State.Growing;
        removeNow = false;
        Size = 0;
        base.Init(data);
    }

    // A shell that is still growing finishes that first.
    public override void Remove() => removeNow = true;

    protected float Size
    {
        get;
        private set
        {
            field = value;
            Owner.LocalScale = new(value);
        }
    }

    protected override void Step()
    {
        float height = unit.Exists() ? unit.Height : 0;
        switch (state)
        {
            case State.Growing:
                Approach(height * Swollen, GrowSpeed, State.Settling);
                break;
            case State.Settling:
                Approach(height * Settled, GrowSpeed, State.Shown);
                break;
            case State.Shown when removeNow:
                state = State.Swelling;
                break;
            case State.Swelling:
                Approach(height * Swollen, GrowSpeed, State.Vanishing);
                break;
            case State.Vanishing:
                Vanish();
                break;
        }
    }

    void Approach(float size, float speed, State next)
    {
        float way = size - Size,
            step = speed * Time.Step;
        Size = MathF.Abs(way) <= step ? size : Size + MathF.CopySign(step, way);
        if (Size == size)
            state = next;
    }

    protected virtual void Vanish()
    {
        Size = MathF.Max(0, Size - VanishSpeed * Time.Step);
        if (Size == 0)
            ObjectPoolable.RemoveAfter(this, 0);
    }
}
