// Shows the level's own loading picture, if it has one. The children are named after the levels.
public sealed class LevelLoadingOverride : Component
{
    public required Group standardLoadingCanvasGroup;

    protected override void Created()
    {
        if (Game.match?.Level is not { } level)
            return;
        bool hasOwn = false;
        foreach (var picture in Owner.Children)
            hasOwn |= picture.Active = picture.Name == level.VersionedLevelId;
        standardLoadingCanvasGroup.Alpha = hasOwn ? 0 : 1;
    }
}
