namespace Engine;

/// <summary>A look of a figure, and its pixels for each size at which it is shown. They are made in the background.</summary>
public sealed class RigSkin : IShared
{
    // Pixels for each drawing unit: beyond these nothing is gained.
    const float Least = 0.25f,
        Most = 4;

    readonly RigModel model;
    readonly List<RigSheet> sheets = [];
    readonly Dictionary<float, Task> orders = [];
    Task lastOrder = Task.CompletedTask;

    internal RigSkin(RigModel model, RigFile.SkinData data) => (this.model, Data) = (model, data);

    public string Name => Data.Name;

    internal RigFile.SkinData Data { get; }

    /// <summary>The figure's face, for cards and lists.</summary>
    public Picture Portrait =>
        field ??= new($"{model.Path}/{Name}", model.Drawing == null ? null : new RigPortrait(model, this), Atlas.Interface);

    // The pixels that suit so many a game unit, or the best there are until those are made; absent before the first.
    internal RigSheet? At(float pixelsPerUnit)
    {
        float density = Step(pixelsPerUnit);
        ForgetGone();
        RigSheet? best = null;
        foreach (var sheet in sheets)
            if (best == null || Misfit(sheet) < Misfit(best))
                best = sheet;
        if (best?.Density != density && lastOrder.IsCompleted) // while the figure grows or shrinks, one size after the other
            _ = Order(density);
        if (best != null)
            best.Raster.LastUsed = Time.Real;
        return best;

        float Misfit(RigSheet sheet) => MathF.Abs(MathF.Log(sheet.Density / density));
    }

    /// <summary>Makes it ready for so many pixels a game unit; the task ends when it can be drawn.</summary>
    public Task Prepare(float pixelsPerUnit, int priority = 0)
    {
        ForgetGone();
        return Order(Step(pixelsPerUnit), priority);
    }

    // Their texture had to make room for others.
    void ForgetGone()
    {
        for (int i = sheets.Count - 1; i >= 0; i--)
            if (sheets[i].Raster.IsGone)
            {
                orders.Remove(sheets[i].Density);
                sheets.RemoveAt(i);
            }
    }

    // Few sizes serve all: each has about half as many pixels again as the one before, and is a little sharper than the screen.
    static float Step(float pixelsPerUnit)
    {
        float wanted = 1.12f * pixelsPerUnit / RigModel.UnitsPerUnit;
        return Math.Clamp(MathF.Pow(2, MathF.Ceiling(MathF.Log2(wanted) * 2) / 2), Least, Most);
    }

    Task Order(float density, int priority = 0)
    {
        if (orders.TryGetValue(density, out var known))
            return known;
        if (model.Drawing == null || !Host.Current.HasWindow)
        {
            sheets.Add(RigSheet.Placeholder(model, density));
            return orders[density] = Task.CompletedTask;
        }
        return orders[density] = lastOrder =
            Background.Run(
                () => Draw(density),
                pixels => sheets.Add(pixels == null ? RigSheet.Placeholder(model, density) : RigSheet.Take(model, pixels, density)),
                priority
            );
    }

    Pixels? Draw(float density)
    {
        try
        {
            return ArtCache.Get($"{model.Stamp}|{Name}|{density:R}", () => new RigPress(model, Data, density).Run());
        }
        catch (Exception error)
        {
            Log.Error($"{model.Path}: the skin \"{Name}\" cannot be drawn: {error.Message}");
            return null;
        }
    }
}
