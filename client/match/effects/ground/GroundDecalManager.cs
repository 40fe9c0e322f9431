// Signs that players spray on the ground, for all to see.
public sealed class GroundDecalManager : Component
{
    const float Depth = 10;

    // The template of one.
    public required SceneObject spray;

    protected override void Step()
    {
        if (Input.WasPressed(Keys.Z))
            CreateGroundDecal();
    }

    // In the middle of what the player sees.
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
        SoundManager.PlaySoundInterface("groundSpray", 128, SoundManager.MIXER_GROUP.DEFAULT, 1, false);
    }
}
