/*
 * Puts odd, damaged or huge files into a temporary folder, opens the local services on it and
 * checks that defaults take over. The complaint is announced with Expect before the call that
 * causes it. xUnit builds a new object for each case, so every case has a folder of its own, which
 * Dispose deletes.
 */
namespace Tests;

// What lies in the player's folder may be anything: the start goes on without it, and the log says so in one line.
public sealed class PlayerFileTests : GameTest
{
    readonly string folder = Directory.CreateTempSubdirectory("player-files").FullName;

    string Settings => Path.Combine(folder, "remote.json");

    public PlayerFileTests() => FreshGame.Start();

    public override void Dispose()
    {
        Directory.Delete(folder, recursive: true);
        base.Dispose();
    }

    [Theory]
    [InlineData("")]
    [InlineData("null")]
    [InlineData("[1]")]
    [InlineData("{\"storePage\": ")]
    [InlineData("{\"storePage\": \"\\ud800\"}")]
    public void Unreadable_settings_are_left_out(string content)
    {
        Expect("remote.json is left out");
        File.WriteAllText(Settings, content);
        LocalServices.Open(folder);
        Assert.Equal("", Addresses.Store);
    }

    [Theory]
    [InlineData("remote.json is left out")]
    [InlineData("token.json")]
    public void A_folder_or_an_endless_file_is_no_text(string complaint)
    {
        bool isSettings = complaint.StartsWith("remote", StringComparison.Ordinal);
        string path = isSettings ? Settings : Path.Combine(folder, "cloud", "token.json");
        // A directory under the file's name exists but cannot be read as text. For the token this
        // also makes the parent folder "cloud", which File.Create further down needs.
        Directory.CreateDirectory(path);
        Expect(complaint);
        Open();
        // Works only on an empty directory, so it fails if opening left anything inside.
        Directory.Delete(path);
        // SetLength gives 1 GiB without writing any content, and the using closes the handle
        // before the file is read.
        using (var file = File.Create(path))
            file.SetLength(1L << 30);
        Expect(complaint);
        Open();

        void Open()
        {
            LocalServices.Open(folder);
            if (!isSettings)
                GooglePlayGamesManager.Service!.Read("token", _ => Assert.Fail("It was read"));
        }
    }

    [Fact]
    public void What_is_sound_in_the_settings_counts()
    {
        // The last of two equal keys wins, a number where text is due counts as missing, and null
        // falls back to the caller's default.
        File.WriteAllText(
            Settings,
            """{"storePage": "a", "storePage": "b", "roadMap": 5, "shouldShowTutorial": null, "liveTuning": {"isHighGraphicsMode": "no"}}"""
        );
        LocalServices.Open(folder);
        Assert.Equal(("b", "", true), (Addresses.Store, Addresses.RoadMap, RemoteSettings.GetBool("shouldShowTutorial", otherwise: true)));
        Expect("The first-run settings are left out");
        RemoteSettings.AskForLiveTuning(LiveTuningManager.GotSettings);
    }
}
