// The catalogue marks the kinds of packs only by words in their names.
static class PackNames
{
    extension(Iap pack)
    {
        public bool IsStarter => Says(pack.Name, "starter");
        public bool IsBoxes => Says(pack.Name, "boxes");
        public bool IsMostPopular => Says(pack.Name, "crate");
    }

    public static bool Says(string? name, string word) => name?.Contains(word, StringComparison.OrdinalIgnoreCase) == true;
}
