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

    static Picture TrainingGround => Pictures.Get($"{Folder}/practice.svg");

    // Levels without a picture of their own show the training ground.
    public static Picture Of(string? level)
    {
        string own = $"{Folder}/{level}.svg";
        return Resources.Exists(own) ? Pictures.Get(own) : TrainingGround;
    }

    // What a narrow view of the picture must show: the hero, who stands on the left, but amid the training ground.
    public static Vector2 HeroOf(Picture picture) => new(picture == TrainingGround ? 0.6f : 0.15f, 0.5f);
}
