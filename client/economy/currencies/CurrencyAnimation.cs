using static CurrencyQueueController;

/// <summary>One coin, gem or box on its way to the purse, which gets its payload when it lands.</summary>
public sealed class CurrencyAnimation : Component
{
    // In pixels: how far flights scatter at either end, and how far they bulge to the side.
    const int SourceScatter = 40,
        DestinationScatter = 5,
        WidestBulge = 150;

    // Shares of the flight: it swells out of its source and shrinks into the purse.
    const float SwellsUntil = 0.15f,
        ShrinksFrom = 0.7f;

    // In degrees, and as a share of the template's size.
    const float WidestTilt = 18,
        LandingSize = 0.7f;

    public required Image image;
    public required Group look;

    CurrencyQueueController controller = null!;
    CurrencyChangeBlock currencyBlock = null!;
    float amountInPayload,
        timeToGetToDestination,
        timeInFlight,
        normalStrength,
        landingScale;
    Vector2 sourcePosition,
        destinationPosition,
        normal;

    public void Setup(
        CurrencyQueueController controller,
        CurrencyChangeBlock block,
        SceneObject? source,
        SceneObject? destination,
        Picture icon,
        float timeToGetToDestination,
        float amountInPayload,
        float scale
    )
    {
        this.controller = controller;
        this.timeToGetToDestination = timeToGetToDestination;
        this.amountInPayload = amountInPayload;
        currencyBlock = block;
        image.Picture = icon;
        timeInFlight = 0;
        sourcePosition = (source == null ? Host.Current.ScreenSize / 2 : OnScreen(source)) + Dice.InSphere.AsVector2() * SourceScatter;
        if (destination != null)
            destinationPosition = OnScreen(destination) + Dice.InSphere.AsVector2() * DestinationScatter;
        var back = sourcePosition - destinationPosition;
        normal = back == Vector2.Zero ? Vector2.Zero : Vector2.Normalize(new(-back.Y, back.X));
        normalStrength = Dice.Whole(-WidestBulge, WidestBulge);
        Owner.LocalScale *= scale;
        landingScale = LandingSize / scale;
        look.Scale = 0;
        Owner.Position = new(sourcePosition, 0);
    }

    static Vector2 OnScreen(SceneObject element)
    {
        var middle = element.ToWorld(new(element.Rect.Center, 0)).AsVector2();
        return Canvas.Of(element)?.ToScreen(middle) ?? middle;
    }

    protected override void Step()
    {
        if (timeInFlight > timeToGetToDestination)
        {
            currencyBlock.Receive(amountInPayload);
            PlayArriveSound();
            Owner.DestroyNow();
            return;
        }
        float t = timeInFlight / timeToGetToDestination;
        Owner.Position = new(Vector2.Lerp(sourcePosition, destinationPosition, f(t)) + normal * normalStrength * p(t), 0);
        Owner.LocalAngle = WidestTilt * normalStrength / WidestBulge * p(t);
        look.Scale = SizeAt(t);
        timeInFlight += Time.RealStep;
    }

    float SizeAt(float t) =>
        t < SwellsUntil ? Ease.Overshoot(t / SwellsUntil)
        : t > ShrinksFrom ? float.Lerp(1, landingScale, Ease.Smooth((t - ShrinksFrom) / (1 - ShrinksFrom)))
        : 1;

    // The share of the way: slow at both ends.
    static float f(float t) => 3 * t * t - 2 * t * t * t;

    // The share of the bulge: none at both ends.
    static float p(float t) => 1 - MathF.Pow(2 * t - 1, 4);

    void PlayArriveSound()
    {
        if (controller.SoundsOf(currencyBlock.currencyQueue) is { } sounds && Dice.Share < sounds.Chance)
            SoundManager.PlaySoundInterface(sounds.Arrive);
    }
}
