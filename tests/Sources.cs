namespace Tests;

// The checkout's own files, for tests of what is written in them.
static class Sources
{
    static readonly string root = FindRoot();

    public static string PathOf(string path) => Path.Combine(root, path);

    // All C# files below a folder, "engine/host" for instance.
    public static IEnumerable<string> Code(string folder) => Directory.EnumerateFiles(PathOf(folder), "*.cs", SearchOption.AllDirectories);

    static string FindRoot()
    {
        var folder = new DirectoryInfo(AppContext.BaseDirectory);
        while (!File.Exists(Path.Combine(folder.FullName, "Quorvale.slnx")))
            folder = folder.Parent!;
        return folder.FullName;
    }
}
