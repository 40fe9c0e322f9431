// The icon of the program file: both drawings of it, in all sizes.
static class ProgramIcon
{
    // Below this size the simpler drawing is used.
    const int SmallestDetailed = 64;

    static readonly int[] sizes = [16, 24, 32, 48, 64, 128, 256];

    public static void Save()
    {
        string folder = Folders.Art + "stage/";
        byte[][] pictures = [.. sizes.Select(size => Png(folder + (size < SmallestDetailed ? "icon-small.svg" : "icon.svg"), size))];
        using var file = new BinaryWriter(File.Create(folder + "icon.ico"));
        file.Write([0, 0, 1, 0, (byte)sizes.Length, 0]);
        int start = 6 + 16 * sizes.Length;
        foreach (var (size, picture) in sizes.Zip(pictures))
        {
            // 256 is written as 0; then one plane, 32 bits a pixel
            file.Write([(byte)size, (byte)size, 0, 0, 1, 0, 32, 0]);
            file.Write(picture.Length);
            file.Write(start);
            start += picture.Length;
        }
        foreach (byte[] picture in pictures)
            file.Write(picture);
    }

    static byte[] Png(string svg, int size)
    {
        using var sheet = Sheet.Of(svg, size);
        return sheet.Png();
    }
}
