/// <summary>
/// Builds the full-size overlay with a picture, a loading text and a tip, hidden until
/// LoadingMatchOverlay.Show activates it.
/// </summary>
static class LoadingMatchScreen
{
    public static SceneObject Create()
    {
        var tip = Texts.OverWorld("", Place.Bottom(0, 44, 900, 26), 17);
        // The tip is picked anew at each activation, so the label can start empty.
        tip.Add(new ShowRandomTipText { tips = LoadingTips.Usual });
        var overlay = new SceneObject("Loading match", Place.Fill())
        {
            new LoadingMatchOverlay(),
            new Image { Color = Palette.Night },
            Backdrop.Create(Backdrop.Layer(LevelPictures.Versus)),
            Texts.OverWorld("Loading…", Place.Bottom(0, 96, 520, 36), 26),
            tip,
        };
        overlay.Active = false;
        return overlay;
    }
}
