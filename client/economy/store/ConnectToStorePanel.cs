// Blocks the screen while a purchase is under way, and says so if the store keeps the player waiting.
sealed class ConnectToStorePanel : Component
{
    // A quick answer should not make it flash.
    const float Delay = 0.1f,
        FadeSeconds = 0.2f;

    public required Group look;

    float waited;

    public static SceneObject Create()
    {
        var spinner = Kit.Spinner(Place.Center(32, 32));
        var words = Texts.Name("Contacting the store…", Place.Center(0, 24), size: 18);
        words.Label.Fit = Fit.Width;
        var look = new Group();
        var panel = new SceneObject("ConnectToStore", Place.Fill())
        {
            new ConnectToStorePanel { look = look },
            new TouchArea(),
            new SceneObject("Look", Place.Fill())
            {
                look,
                new Image { Color = Palette.Darkness },
                new SceneObject("Plate", Place.Center(420, 96))
                {
                    Kit.Piece("window-plain"),
                    Stacks.Row("Waiting", Place.Fill(), Space.Medium, spinner, words),
                },
            },
        };
        panel.Active = false;
        return panel;
    }

    protected override void Activated() => look.Alpha = waited = 0;

    protected override void Step()
    {
        waited = CheckoutMenu.instance?.IsShowing() == true ? 0 : waited + Time.RealStep;
        look.Alpha = Math.Clamp((waited - Delay) / FadeSeconds, 0, 1);
    }
}
