// The preview pictures of levels.
static class LevelPictures
{
    const string Folder = "art/stage/levels";

    // Two teams that face each other.
    public static Picture Versus => Pictures.Get("art/stage/back-loading.svg");

    // Rasterises the pictures in the background, so that no menu opens with pictures missing.
    public static void DrawAhead()
    {
        const float size = 0.46f; // the scale of the campaign's cards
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
