// The fog over the battlefield, in levels that ask for it. It is a picture only: the server decides what this client is told.
public sealed class FogOfWar : Fog
{
    // Pixels to each side.
    const int fogResolution = 80;

    // Over all that stands on the battlefield, under the health bars.
    const int Layer = 10;

    public static FogOfWar? instance;

    // The battlefield's extent. The fog is a square as wide as that.
    public required Box map;

    public Picture? miniMapSprite;

    protected override void Created()
    {
        instance = this;
        var picture = new PixelTexture(fogResolution, fogResolution);
        // the middle of the pixel in the middle lies on the middle of the map
        miniMapSprite = picture.Cut(0, 0, fogResolution, fogResolution, new(0.5f + 0.5f / fogResolution));
        InitFog(picture, fogResolution, fogResolution / map.Width, isOnlyWhatUserCanSee: true);
        Owner.Add(new Sprite(miniMapSprite) { UnitsPerUnit = unitsToPixels, Layer = Layer });
    }

    protected override void Destroyed()
    {
        base.Destroyed();
        if (instance == this)
            instance = null;
    }
}
