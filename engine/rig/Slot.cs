namespace Engine;

/// <summary>A place in the drawing order of a figure.</summary>
public sealed class Slot
{
    readonly RigModel model;
    readonly RigModel.SlotPlan plan;

    internal Slot(RigModel model, RigModel.SlotPlan plan)
    {
        this.model = model;
        this.plan = plan;
        Reset();
    }

    public string Name => plan.Name;

    /// <summary>Multiplies the colour that the animation gives it.</summary>
    public Color Color { get; set; }

    /// <summary>The part shown unless an animation overrides it; "" for none.</summary>
    public string Part
    {
        get => OwnPart < 0 ? "" : model.Parts[OwnPart];
        set
        {
            int part = Array.IndexOf(model.Parts, value);
            if (part < 0 && value != "")
                Log.WarnOnce($"{model.Path}: no part \"{value}\"");
            else
                OwnPart = part;
        }
    }

    internal int OwnPart { get; private set; }

    internal void Reset()
    {
        Color = Color.White;
        OwnPart = plan.Part;
    }
}
