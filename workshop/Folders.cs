using System.Runtime.CompilerServices;

// The content folders of the checkout from which the workshop was built.
static class Folders
{
    static readonly string Content = Path.GetFullPath("../client/content/", Path.GetDirectoryName(ThisFile())!);

    public static string Art => Content + "art/";

    public static string Maps => Content + "maps/";

    public static string Sound => Content + "sound/";

    static string ThisFile([CallerFilePath] string file = "") => file;
}
