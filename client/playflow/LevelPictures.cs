/// What matches look like before they begin.
static class LevelPictures
{
    const string Folder = "art/stage/levels";

    /// Of all matches against other players.
    public static Picture Versus => Pictures.Get("art/stage/back-loading.svg");

    /// Levels without a picture of their own show the training ground.
    public static Picture Of(string? level)
    {
        string own = $"{Folder}/{level}.svg";
        return Pictures.Get(Resources.Exists(own) ? own : $"{Folder}/practice.svg");
    }
}
