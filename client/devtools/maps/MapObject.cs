// A building or a monster's place; the object's name says which.
sealed class MapObject : MapPiece
{
    // 0 or 1; −1 for neither side.
    public int team = -1;

    // Its kind interprets it: "Back" makes a tower a back tower.
    public string modifier = "";

    public float colliderRadius;
    float builtColliderRadius;

    protected override void Step()
    {
        if (colliderRadius == builtColliderRadius)
            return;
        Owner.Find<PolygonCollider>()?.Destroy();
        Owner.Add(Building.ColliderOf(colliderRadius));
        builtColliderRadius = colliderRadius;
    }
}
