// The legends before the gate of their town. It stands behind all that is seen until the player enters.
static class TitlePicture
{
    public static SceneObject Create(params SceneObject[] before)
    {
        SceneObject[] layers =
        [
            TitleLayer.Create("title-back", 5, 2),
            TitleLayer.Create("title-gate", 12, 3),
            TitleLayer.Create("title-legends", 23, 5),
        ];
        var curtain = TitleCurtain.Create([.. layers.Select(layer => layer.Find<TitleLayer>()!)]);
        return Backdrop.Create([.. layers, curtain, .. before]);
    }
}
