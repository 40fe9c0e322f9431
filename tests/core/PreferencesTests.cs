/*
 * Saves and reopens the static Preferences in a temporary folder of its own for each test,
 * including places where reading or writing fails. Opening the file again drops what was not
 * saved, so it stands in for a restart of the program. Tests that change the disk after a save
 * call FinishSaving first, so that the save is not still under way.
 */
namespace Tests;

public class PreferencesTests : CoreTest
{
    readonly string folder = Directory.CreateTempSubdirectory().FullName;

    /// <summary>
    /// The settings folder does not exist at first, so saving has to create it. The name hides
    /// System.IO.File, which is therefore written out in full.
    /// </summary>
    string File => Path.Combine(folder, "settings", "preferences.json");

    public override void Dispose()
    {
        // Preferences is static and would otherwise still point into the folder deleted next.
        Preferences.Open(null);
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Fact]
    public void Values_outlive_the_program_and_only_their_owner_can_read_them()
    {
        Preferences.Open(File);
        Preferences.Set("count", 7);
        Preferences.Set("volume", 0.1f);
        Preferences.Set("name", "Zoë \"the\" Brave");
        Preferences.Set("gone", 1);
        Preferences.Delete("gone");
        Preferences.Save();
        Preferences.Set("later", 1); // never saved
        Preferences.Open(File);
        Assert.Equal((7, 0.1f), (Preferences.GetInt("count"), Preferences.GetFloat("volume")));
        Assert.Equal("Zoë \"the\" Brave", Preferences.GetText("name"));
        Assert.False(Preferences.Has("gone") || Preferences.Has("later"));
        Assert.Equal(3, Preferences.GetInt("missing", 3));
        // Unix modes are not available on Windows. Elsewhere the owner may read and write, and
        // nobody else may do anything.
        if (!OperatingSystem.IsWindows())
            Assert.Equal(UnixFileMode.UserRead | UnixFileMode.UserWrite, System.IO.File.GetUnixFileMode(File));
        Preferences.DeleteAll();
        Preferences.Save();
        Preferences.Open(File);
        Assert.False(Preferences.Has("count"));
    }

    [Fact]
    public void Values_are_kept_where_there_is_no_room_for_a_new_file()
    {
        Preferences.Open(File);
        Preferences.Set("name", "Zoë");
        Preferences.Set("gone", new string('a', 100));
        Preferences.Save();
        Preferences.FinishSaving();
        Directory.CreateDirectory(File + ".new"); // makes writing one fail
        Preferences.Set("token", new string('b', 1000));
        Preferences.Save();
        Preferences.Open(File);
        // The text becomes shorter than what the file holds. Any rest of the longer text left at
        // its end would spoil the JSON for the next Open.
        Preferences.Delete("gone");
        Preferences.Save();
        Preferences.Open(File);
        Assert.Equal(("Zoë", 1000, false), (Preferences.GetText("name"), Preferences.GetText("token").Length, Preferences.Has("gone")));
    }

    [Fact]
    public void A_damaged_file_is_put_aside_and_a_failed_save_is_logged()
    {
        Directory.CreateDirectory(Path.GetDirectoryName(File)!);
        System.IO.File.WriteAllText(File, "{\"count\": ");
        Preferences.Open(File);
        Assert.Equal("{\"count\": ", System.IO.File.ReadAllText(File + ".unreadable"));
        // This works only because Open has moved the damaged file away: a directory cannot be
        // created where a file exists.
        Directory.CreateDirectory(File); // a directory in the file's place makes saving fail
        Preferences.Set("count", 1);
        Preferences.Save();
        Preferences.FinishSaving();
        Expect("cannot be read");
        Expect("cannot be written");
        // The failed save does not lose the value in memory.
        Assert.Equal(1, Preferences.GetInt("count"));
    }

    [Fact]
    public void Whatever_lies_in_the_files_place_the_game_starts()
    {
        Directory.CreateDirectory(File);
        Expect("is a folder");
        Expect("stay as they are");
        Preferences.Open(File);
        Preferences.Set("count", 1);
        Preferences.Save();
        Preferences.FinishSaving();
        // Without the recursive flag this succeeds only if the folder is still there and empty, so
        // saving has put nothing into it.
        Directory.Delete(File);

        System.IO.File.WriteAllText(File, "{\"count\": 1, \"count\": 2, \"name\": null, \"token\": \"mine\"}");
        Preferences.Open(File);
        // Of two equal names the last one counts, and a null value does not keep the others from
        // being read.
        Assert.Equal((2, "mine"), (Preferences.GetInt("count"), Preferences.GetText("token")));
    }
}
