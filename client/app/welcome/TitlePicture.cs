/// The legends before the gate of their town. It stands behind all that is seen until the player enters.
static class TitlePicture
{
    public static SceneObject Create(params SceneObject[] before)
    {
        var sky = TitleLayer.Create("title-back", 5, 2);
        var gate = TitleLayer.Create("title-gate", 12, 3, behind: sky);
        var legends = TitleLayer.Create("title-legends", 23, 5, behind: gate);
        return Backdrop.Create([sky, gate, legends, .. before]);
    }
}
