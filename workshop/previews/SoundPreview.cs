/*
 * Reads all sound recipes, picks those asked for and writes each variant as a WAV file and a
 * spectrogram to the working directory. If nothing matches, it lists the known names on the error
 * stream and returns false.
 */
using Engine.Synthesis;

// Sounds as the game makes them, saved to be heard and seen.
static class SoundPreview
{
    // A name is that of a sound or of a whole recipe file.
    public static bool Save(string[] names)
    {
        var book = new RecipeBook();
        foreach (string file in Directory.GetFiles(Folders.Sound, "*.json", SearchOption.AllDirectories).Order())
            book.Read(Path.GetRelativePath(Folders.Sound, file), File.ReadAllText(file));
        // Connected only once all files are read.
        book.Connect();

        // Each sound is tested once, so naming both it and its file doesn't save it twice. Case
        // matters.
        var wanted = book
            .Files.SelectMany(file => file.Value.Where(sound => names.Contains(sound.Key) || names.Contains(NameOf(file.Key))))
            .ToList();
        if (wanted.Count == 0)
        {
            Console.Error.WriteLine("Which sound? There are");
            foreach (var (file, sounds) in book.Files)
                Console.Error.WriteLine($"{NameOf(file)}: {string.Join(' ', sounds.Keys)}");
            return false;
        }
        foreach (var (name, recipe) in wanted)
            for (int variant = 0; variant < recipe.Variants; variant++)
            {
                short[] samples = Synth.Make(name, recipe, variant);
                // Numbered from 1, and only if there are several: three variants end in _1, _2 and
                // _3.
                string title = recipe.Variants > 1 ? $"{name}_{variant + 1}" : name;
                Wav.Save(samples, title + ".wav");
                Spectrogram.Save(samples, title, title + ".png");
            }
        return true;
    }

    static string NameOf(string file) => Path.GetFileNameWithoutExtension(file);
}
