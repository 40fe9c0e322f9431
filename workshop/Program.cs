// Matches the argument list to one job, hands the rest of the words to the class that does it, and
// ends with its exit code. Jobs whose Save returns a bool turn false into 1; the others give 0
// unless they throw. Words that fit no pattern print the usage to the error stream and give 1.
const string Usage = """
    icons [NAME ...]     draws the kit, icons and effects, or only those named: knightSword button-main
    ground               draws the battlefield's ground round the lanes, river, camps and buildings of map.json,
                         and writes into the map file what nobody can walk through
    program-icon         makes icon.ico of the stage's two icons
    news FOLDER          saves the stage's news pictures there as PNGs
    figure NAME [SKIN]   saves NAME.png: every skin standing, then eight moments of every animation
    sound NAME ...       saves these sounds, songs or whole recipe files as WAVs, each with its spectrogram
    """;

switch (args)
{
    case ["icons", .. var names]:
        return Icons.Save(names) ? 0 : 1;
    case ["ground"]:
        new Ground(Folders.Art + "world/").Draw();
        return 0;
    case ["program-icon"]:
        ProgramIcon.Save();
        return 0;
    case ["news", var folder]:
        NewsPictures.Save(folder);
        return 0;
    // A second word after the name makes the guard fail and ends in the usage; without a skin,
    // null is passed on.
    case ["figure", var name, .. var skin] when skin.Length <= 1:
        return FigurePreview.Save(name, skin.FirstOrDefault()) ? 0 : 1;
    case ["sound", .. var names]:
        return SoundPreview.Save(names) ? 0 : 1;
    default:
        Console.Error.WriteLine(Usage);
        return 1;
}
