/// <summary>The drawn pieces and icons of which the interface is made.</summary>
static class Kit
{
    const string Pieces = "art/ui/kit",
        Icons = "art/ui/icons";

    static Kit() => NineSlice.Load($"{Pieces}.json", Pieces);

    /// <summary>A frame, background or button picture that stretches with its element.</summary>
    public static Image Piece(string name) => new(PieceNamed(name));

    /// <summary>An icon, centred in its element.</summary>
    public static Image Icon(string name) => new(IconNamed(name)) { KeepsAspect = true, IsTouchable = false };

    public static SceneObject Icon(string name, Place place) => new(name, place) { Icon(name) };

    /// <summary>The light behind a legend or a prize. It turns by <c>speed</c> degrees a second.</summary>
    public static SceneObject Rays(Place place, float speed, Color? color = null) =>
        new("Rays", place)
        {
            new Image(PieceNamed("rays")) { Color = color ?? Color.White, IsTouchable = false },
            new Turning(speed),
        };

    /// <summary>The busy indicator: a turning arrow.</summary>
    public static SceneObject Spinner(Place place) => new("Spinner", place) { Icon("refresh"), new Turning(-240) };

    public static Picture PieceNamed(string name) => Pictures.Get($"{Pieces}/{name}.svg");

    public static Picture IconNamed(string name) => Pictures.Get($"{Icons}/{name}.svg");

    /// <summary>Rasterises all pieces and icons, so that no menu opens with pictures missing.</summary>
    public static IEnumerable<Task> Prepare() =>
        from path in Resources.List(Pieces).Concat(Resources.List(Icons))
        select Pictures.Get(path).Prepare(Interface.Scale);
}
