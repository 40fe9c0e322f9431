/// <summary>Holds the component of a class that exists once. A destroyed one counts as absent, so nobody has to clear it.</summary>
static class Single<T>
    where T : Component
{
    public static T? Instance
    {
        get => field.Exists() ? field : null;
        set;
    }
}
