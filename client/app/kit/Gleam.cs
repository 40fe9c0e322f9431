/// <summary>A highlight that periodically sweeps over an idle main button.</summary>
sealed class Gleam : Component
{
    const float Period = 6,
        Seconds = 0.8f;

    public required SceneObject light;

    public static SceneObject Create()
    {
        var light = new SceneObject(
            "Light",
            new()
            {
                AnchorMin = Vector2.Zero,
                AnchorMax = new(0, 1),
                Size = new(48, 0),
            }
        )
        {
            Kit.Piece("gleam"),
        };
        // The light crosses the button's face, so it must not catch touches meant for the button.
        light.Image.IsTouchable = false;
        return new("Gleam", Place.Fill(10, 6, 10, 14))
        {
            new Clip(),
            new Gleam { light = light },
            light,
        };
    }

    protected override void Step()
    {
        // Runs from 0 up to 7.5 in each period, sweeping while below 1: at 12.4 seconds it is 0.4
        // / 0.8 = 0.5, halfway.
        float progress = Time.Real % Period / Seconds;
        light.Active = progress < 1 && Owner.Parent!.Button.State == WidgetState.Normal;
        if (!light.Active)
            return;
        light.Place!.Offset = new(progress * Owner.Size.X, 0);
        // Transparent at both ends and brightest halfway, so the light doesn't pop in or out.
        light.Image.Color = Color.White.Fade(MathF.Sin(MathF.PI * progress));
    }
}
