// Something that developers place by hand. It lies below the map editor and has a number there.
abstract class MapPiece : Component
{
    // 0 until its first step.
    public int Id { get; set; }

    protected override void FirstStep()
    {
        if (Owner.Parent?.Name != MapEditor.Name)
        {
            if (World.FindByName(MapEditor.Name) is not { } editor)
            {
                Owner.DestroyNow();
                return;
            }
            Owner.Parent = editor;
        }
        if (Id == 0)
            TakeNumber(MapEditor.nextId++);
    }

    protected virtual void TakeNumber(int number) => Id = number;
}
