// The legends at the town gate: the background of every screen until the player enters the town.
static class TitlePicture
{
    public const string LogoFigure = "art/stage/login";

    public static SceneObject Create(params SceneObject[] foreground)
    {
        SceneObject[] layers =
        [
            TitleLayer.Create("title-back", 5, 2),
            TitleLayer.Create("title-gate", 12, 3),
            TitleLayer.Create("title-legends", 23, 5),
        ];
        var curtain = TitleCurtain.Create([.. layers.Select(layer => layer.Find<TitleLayer>()!)]);
        return Backdrop.Create([.. layers, curtain, .. foreground]);
    }

    public static SceneObject Logo(string animation)
    {
        var logo = new SceneObject("Logo", Place.Center(0, 0)) { new FigureImage(LogoFigure) };
        logo.Skeleton.Set(0, animation, loops: true);
        return logo;
    }
}
