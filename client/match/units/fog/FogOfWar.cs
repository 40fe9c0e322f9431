// The fog over the battlefield, in levels that enable it. It is only visual: the server decides which units the client gets.
public sealed class FogOfWar : Fog
{
    // The texture's side, in pixels.
    const int fogResolution = 80;

    // Over all that stands on the battlefield, under the health bars.
    const int Layer = 10;

    public static FogOfWar? instance => Single<FogOfWar>.Instance;

    // The battlefield's extent. The fog is a square as wide as that.
    public required Box map;

    public Picture? miniMapSprite;

    protected override void Created()
    {
        Single<FogOfWar>.Instance = this;
        var picture = new PixelTexture(fogResolution, fogResolution);
        // the centre of the middle pixel lies on the centre of the map
        miniMapSprite = picture.Cut(0, 0, fogResolution, fogResolution, new(0.5f + 0.5f / fogResolution));
        InitFog(picture, fogResolution, fogResolution / map.Width, isOnlyWhatUserCanSee: true);
        Owner.Add(new Sprite(miniMapSprite) { UnitsPerUnit = unitsToPixels, Layer = Layer });
    }
}
