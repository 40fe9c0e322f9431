// The template of the decals that players spray on the ground.
static class Decals
{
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
        spray.LocalScale = new(1, Game.ELLIPSE_RATIO, 1);
        return spray;
    }
}
