namespace Engine;

/// <summary>A skin of a figure, with a sheet for each size at which it is shown. Sheets are made in the background.</summary>
public sealed class RigSkin : IShared
{
    // The useful range of densities, in pixels per drawing unit.
    const float Least = 0.25f,
        Most = 4;

    readonly RigModel model;
    readonly List<RigSheet> sheets = [];
    readonly Dictionary<float, Task> orders = [];
    Task lastOrder = Task.CompletedTask;

    internal RigSkin(RigModel model, RigFile.SkinData data)
    {
        this.model = model;
        Data = data;
    }

    public string Name => Data.Name;

    internal RigFile.SkinData Data { get; }

    /// <summary>The figure's face, for cards and lists.</summary>
    public Picture Portrait =>
        field ??= new($"{model.Path}/{Name}", model.Drawing == null ? null : new RigPortrait(model, this), Atlas.Interface);

    // The sheet for this scale, or the closest one until it is made; null before the first.
    internal RigSheet? At(float pixelsPerUnit)
    {
        float density = Step(pixelsPerUnit);
        ForgetGone();
        RigSheet? best = null;
        foreach (var sheet in sheets)
            if (best == null || Misfit(sheet) < Misfit(best))
                best = sheet;
        if (best?.Density != density && lastOrder.IsCompleted) // only one job at a time while the figure changes size
            _ = Order(density);
        if (best != null)
            best.Raster.LastUsed = Time.Real;
        return best;

        float Misfit(RigSheet sheet) => MathF.Abs(MathF.Log(sheet.Density / density));
    }

    // Keeps what a figure was last drawn from, or all that was prepared for one that has not been seen yet.
    internal void Keep(RigSheet? last)
    {
        foreach (var sheet in sheets)
            if (last == null || last == sheet)
                sheet.Raster.LastUsed = Time.Real;
    }

    /// <summary>Rasterises it for this scale; the task completes when it can be drawn.</summary>
    public Task Prepare(float pixelsPerUnit, int priority = 0)
    {
        ForgetGone();
        Keep(null);
        return Order(Step(pixelsPerUnit), priority);
    }

    // Drops the sheets whose atlas page was deleted.
    void ForgetGone()
    {
        for (int i = sheets.Count - 1; i >= 0; i--)
            if (sheets[i].Raster.IsGone)
            {
                orders.Remove(sheets[i].Density);
                sheets.RemoveAt(i);
            }
    }

    // Rounds the density up to a power of √2, so that a few sheets serve all sizes and are slightly sharper than the screen.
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
                made =>
                {
                    using var pixels = made;
                    sheets.Add(pixels == null ? RigSheet.Placeholder(model, density) : RigSheet.Take(model, pixels, density));
                },
                priority
            );
    }

    Pixels? Draw(float density)
    {
        try
        {
            return ArtCache.Get($"{model.Stamp}|{Name}|{density:R}", () => new RigSheetPacker(model, Data, density).Run());
        }
        catch (Exception error)
        {
            Log.Error($"{model.Path}: the skin \"{Name}\" cannot be drawn: {error.Message}");
            return null;
        }
    }
}
