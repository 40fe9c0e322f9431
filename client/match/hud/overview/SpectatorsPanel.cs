// How many people watch the match. Only they see each other's names.
public sealed class SpectatorsPanel : Component
{
    public required SceneObject spectatorsUsernamesList;

    protected override void Activated() => spectatorsUsernamesList.Active = false;

    protected override void Step() => spectatorsUsernamesList.Active = Game.IsSpectating();
}
