/// What the two sides have built, in their colours.
public class Building : Unit
{
    public required Sprite picture;

    /// The drawing without its side: "tower-front".
    public required string look;

    protected string SideName => isOwnedByUser ? "own" : "enemy";

    protected override void FirstStep() => picture.Picture = BattlefieldMap.PictureOf($"{look}-{SideName}");

    protected override void Step()
    {
        ShowMarks();
        UpdateSortingOrder();
    }

    public override bool IsRendererVisible() => Camera.Main?.Sees(picture.Bounds) == true;

    /// It always looks the same way; its light comes from the left.
    public override void UpdateDirectionFacing(int newDirection, bool force) { }
}
