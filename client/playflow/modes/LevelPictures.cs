// What matches look like before they begin.
static class LevelPictures
{
    const string Folder = "art/stage/levels";

    // Two teams that face each other.
    public static Picture Versus => Pictures.Get("art/stage/back-loading.svg");

    // The first time each takes a moment, and no menu should open with holes.
    public static void DrawAhead()
    {
        const float size = 0.46f; // that of the campaign's cards
        Versus.Prepare(size / 3 * Interface.Scale, priority: 1);
        foreach (string path in Resources.List(Folder))
            Pictures.Get(path).Prepare(size * Interface.Scale, priority: 1);
    }

    // Levels without a picture of their own show the training ground.
    public static Picture Of(string? level)
    {
        string own = $"{Folder}/{level}.svg";
        return Pictures.Get(Resources.Exists(own) ? own : $"{Folder}/practice.svg");
    }
}
