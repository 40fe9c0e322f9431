// Covers the town while a match is being asked for.
sealed class LoadingMatchOverlay : Menu
{
    public static LoadingMatchOverlay? instance;

    public static SceneObject Create()
    {
        var tip = Texts.OverWorld("", Place.Bottom(0, 44, 900, 26), 17);
        tip.Label.IsRich = true;
        tip.Add(new LoadingTips { tip = tip.Label });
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

    public override void Init()
    {
        instance = this;
        base.Init();
    }

    public static void Show() => instance?.Owner.Active = true;

    public static void Hide() => instance?.Owner.Active = false;

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }
}
