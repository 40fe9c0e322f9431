/// The drawn pieces and icons of which the interface is made.
static class Kit
{
    const string Pieces = "art/ui/kit",
        Icons = "art/ui/icons";

    static Kit() => NineSlice.Load($"{Pieces}.json", Pieces);

    /// A frame, a ground, a button: it grows with its element.
    public static Image Piece(string name) => new(PieceNamed(name));

    /// A sign in the middle of its element.
    public static Image Icon(string name) => new(IconNamed(name)) { KeepsAspect = true, IsTouchable = false };

    public static SceneObject Icon(string name, Place place) => new(name, place) { Icon(name) };

    public static Picture PieceNamed(string name) => Pictures.Get($"{Pieces}/{name}.svg");

    public static Picture IconNamed(string name) => Pictures.Get($"{Icons}/{name}.svg");

    /// Makes everything ready, so that no menu opens with holes.
    public static IEnumerable<Task> Prepare() =>
        from path in Resources.List(Pieces).Concat(Resources.List(Icons))
        select Pictures.Get(path).Prepare(Interface.Scale);
}
