// The template of the decals that players spray on the ground.
static class Decals
{
    // It is sprayed in the middle of the screen, where the steered legend and its disc would hide a smaller one.
    const float Size = 2.8f;

    static readonly string[] signs = ["spray-crown", "spray-heart", "spray-skull", "spray-star"];

    public static GroundDecalManager Manager() => new() { spray = Spray() };

    static SceneObject Spray()
    {
        var sign = EffectArt.Sprite(signs[0]);
        var spray = new SceneObject("Spray")
        {
            new GroundSpray { ourRenderer = sign },
            new RandomSpriteSelector { sp = sign, sprites = [.. signs.Select(EffectArt.PictureOf)] },
            new SceneObject("Sign") { sign },
        };
        spray.LocalScale = Size * new Vector3(1, Game.ELLIPSE_RATIO, 1);
        return spray;
    }
}
