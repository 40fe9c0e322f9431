/// What the two sides have built, in their colours.
public class Building : Unit
{
    public required Sprite picture;

    /// The drawing without its side: "tower-front".
    public required string look;

    protected static Picture PieceNamed(string name) => Pictures.Get($"art/world/pieces/{name}.svg");

    protected string SideName => isOwnedByUser ? "own" : "enemy";

    protected override void FirstStep() => picture.Picture = PieceNamed($"{look}-{SideName}");

    protected override void Step()
    {
        ShowMarks();
        UpdateSortingOrder();
    }

    public override bool IsRendererVisible() => Camera.Main?.Sees(picture.Bounds) == true;

    /// It always looks the same way; its light comes from the left.
    public override void UpdateDirectionFacing(int newDirection, bool force) { }
}
