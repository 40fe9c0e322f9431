// A building, drawn in its side's colours.
public class Building : Unit
{
    const int TOWER_COLLIDER_POINTS = 8;

    public required Sprite picture;

    // The picture's name without the side suffix, such as "tower-front".
    public required string look;

    protected override void FirstStep()
    {
        picture.Picture = BattlefieldMap.PictureOf(look, isOwnedByUser);
        Owner.Find<SeeThrough>()?.Measure();
        if (colliderRadius > 0)
            Owner.Add(ColliderOf(colliderRadius));
    }

    public static PolygonCollider ColliderOf(float radius)
    {
        Vector2 Corner(int number)
        {
            var (sin, cos) = MathF.SinCos(number * MathF.Tau / TOWER_COLLIDER_POINTS);
            return new Vector2(cos, sin * Game.TOWER_SHAPE_RATIO) * radius;
        }
        return new() { Points = [.. Enumerable.Range(0, TOWER_COLLIDER_POINTS).Select(Corner)] };
    }

    protected override void Step()
    {
        ShowMarks();
        UpdateSortingOrder();
    }

    public override bool IsRendererVisible() => Camera.Main?.Sees(picture.Bounds) == true;

    // Buildings are never mirrored, because their art is lit from the left.
    public override void UpdateDirectionFacing(int newDirection, bool force) { }
}
