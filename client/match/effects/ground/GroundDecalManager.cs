// Places the decals that players spray on the ground and sends them to the other players.
public sealed class GroundDecalManager : Component
{
    const float Depth = 10;

    // For each new decal beyond these the oldest goes: another player can spray without end.
    const int MostDecals = 20;

    readonly Queue<SceneObject> sprayed = [];

    // The decal's template.
    public required SceneObject spray;

    protected override void Step()
    {
        if (Input.WasPressed(Keys.Z))
            CreateGroundDecal();
    }

    // Sprays at the centre of the screen.
    public void CreateGroundDecal()
    {
        if (Camera.Main is not { } camera)
            return;
        var place = camera.Owner.Position.AsVector2();
        PlaceGroundDecal(place);
        SendDecalToAll(place);
    }

    public static void SendDecalToAll(Vector2 position) => SFSManager.Send("gd", new Fields(2).Put("px", position.X).Put("py", position.Y));

    public void PlaceGroundDecal(Vector2 position)
    {
        var decal = spray.Clone();
        decal.LocalPosition = new(position, Depth);
        decal.Spawn().Find<GroundSpray>()?.SetupAdjustments();
        sprayed.Enqueue(decal);
        if (sprayed.Count > MostDecals)
            sprayed.Dequeue().Destroy();
        SoundManager.PlaySoundInterface("groundSpray");
    }
}
