using static CurrencyQueueController;

/// <summary>One coin, gem or box on its way to the purse, which gets its payload when it lands.</summary>
public sealed class CurrencyAnimation : Component
{
    // In pixels: how far flights scatter at either end, and how far they bulge to the side.
    const int SourceScatter = 40,
        DestinationScatter = 5,
        WidestBulge = 150;

    public required Image image;

    CurrencyQueueController controller = null!;
    CurrencyChangeBlock currencyBlock = null!;
    float amountInPayload,
        timeToGetToDestination,
        timeInFlight,
        normalStrength;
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
        timeInFlight += Time.RealStep;
    }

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
