// The news pictures as the server hands them out.
static class NewsPictures
{
    public static void Save(string folder)
    {
        Directory.CreateDirectory(folder);
        foreach (string svg in Directory.GetFiles(Folders.Art + "stage/news", "*.svg"))
        {
            using var sheet = Sheet.Of(svg);
            sheet.Save(Path.Combine(folder, Path.GetFileNameWithoutExtension(svg) + ".png"));
        }
    }
}
