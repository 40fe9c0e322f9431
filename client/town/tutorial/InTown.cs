// Finds the objects that the chapters' steps refer to. They may appear later; once found, they are remembered until destroyed.
static class InTown
{
    // The middle of a house, so that the view shows its roof too.
    public static Func<SceneObject?> Place(string house) => Late(() => World.FindByName("Town")?.FindChild($"{house}/{house}"));

    public static Func<Button?> House(string name) => Late(() => World.FindByName("Town")?.FindChild($"{name}/{name}")?.Find<Button>());

    public static Func<Button?> Sign(string name) => Late(() => World.FindByName("Signs")?.FindChild(name)?.Find<Button>());

    static Func<T?> Late<T>(Func<T?> find)
        where T : class
    {
        T? found = null;
        return () =>
        {
            if (found is Component { IsDestroyed: true } or SceneObject { IsDestroyed: true })
                found = null;
            return found ??= find();
        };
    }
}
