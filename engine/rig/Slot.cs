namespace Engine;

/// <summary>A place in the drawing order of a figure.</summary>
public sealed class Slot
{
    readonly RigModel model;
    readonly RigModel.SlotPlan plan;

    internal Slot(RigModel model, RigModel.SlotPlan plan)
    {
        (this.model, this.plan) = (model, plan);
        Reset();
    }

    public string Name => plan.Name;

    /// <summary>Multiplies the colour that the animation gives it.</summary>
    public Color Color { get; set; }

    /// <summary>What it shows while no animation says otherwise; "" is nothing.</summary>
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

    internal void Reset() => (Color, OwnPart) = (Color.White, plan.Part);
}
