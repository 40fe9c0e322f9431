/*
 * Tests how the account in the cloud and the one on this machine are brought together. The cloud
 * entry "token" is JSON with a token and a user key, and an in-memory service stands behind the
 * manager. Init either writes the local account, leaves the entry alone or marks a conflict; with
 * the picker on screen, the server's answer about the saved account decides whether it is offered.
 * The last test makes the choice itself. Service, token and cloud entry have to be in place before
 * Init.
 */
using Quorvale;

namespace Tests;

public sealed class CloudSaveTests : GameTest
{
    const string Known = """{"token":"mine","userKey":"me"}""";
    const string Other = """{"token":"other","userKey":"them"}""";
    /// <summary>
    /// The same user with another token, which is no conflict.
    /// </summary>
    const string OtherMachine = """{"token":"other","userKey":"me"}""";

    readonly SavedGames cloud = new();

    [Theory]
    [InlineData("", Known, false)]
    [InlineData(Known, Known, false)]
    [InlineData(Other, Other, true)]
    [InlineData(OtherMachine, OtherMachine, false)]
    [InlineData("""{"token":"oth""", Known, false)]
    [InlineData("""{"token":"other"}""", Known, false)]
    [InlineData("""{"token":"öther","userKey":"them"}""", Known, false)]
    public void The_cloud_gets_the_account_unless_it_holds_another(string before, string after, bool mustChoose)
    {
        // The cases with JSON that is cut short or incomplete may log this, while the others do
        // not have to.
        Allow("Could not decode json");
        FreshGame.Start();
        LoginConnectingOverlay.SetToken("mine");
        State.profile.Set(new() { Key = "me" });
        GooglePlayGamesManager.Service = cloud;
        cloud["token"] = before;
        new SceneObject("Games") { new GooglePlayGamesManager() }.Spawn();

        GooglePlayGamesManager.Init();
        Assert.Equal((after, mustChoose), (cloud["token"], GooglePlayGamesManager.hasUnResolvedSavedGame));
        // An entry that cannot be read is replaced but must survive under some name. The appended
        // empty text lets the case with an empty cloud pass.
        Assert.Contains(before, cloud.Values.Append("")); // nothing that was there is lost
    }

    [Theory]
    [InlineData(200, true, Other)]
    [InlineData(404, false, Known)]
    [InlineData(500, false, Other)]
    public void A_saved_account_is_offered_if_the_server_knows_it_and_set_aside_if_it_is_gone(int status, bool isOffered, string after)
    {
        using var server = new RestServer();
        // 200 means the saved account exists and is offered, and 404 that it is gone, so the local
        // one takes its place. 500 tells nothing about it, so the entry stays and nothing is
        // offered.
        server.Answer = (status, "{}");
        LoginConnectingOverlay.SetToken("mine");
        State.profile.Set(new() { Key = "me" });
        GooglePlayGamesManager.Service = cloud;
        cloud["token"] = Other;
        var screen = new SceneObject("Canvas") { new Canvas(), new GooglePlayGamesManager(), AccountPickerScreen.Create() }.Spawn();
        var menu = screen.FindBelow<FirebaseAccountPickerMenu>(withInactive: true)!;
        menu.Init();

        GooglePlayGamesManager.Init();
        server.Host.Frame();
        Assert.Equal((isOffered, after), (menu.IsRunning, cloud["token"]));
        Assert.Contains(Other, cloud.Values);
    }

    [Theory]
    [InlineData("Saved account", "other", "")]
    [InlineData("Current account", "mine", "kept")]
    public void The_account_that_the_player_chooses_is_the_one_from_then_on(string card, string token, string setting)
    {
        using var server = new RestServer();
        server.Answer = (200, """{"username": "Mira", "level": 7}""");
        // Shows what becomes of local preferences: they go when the saved account is taken and
        // stay with the current one.
        Preferences.Set("setting", "kept");
        LoginConnectingOverlay.SetToken("mine");
        GooglePlayGamesManager.Service = cloud;
        // The choice leads back to the town, for which an empty scene is enough here.
        Scenes.Add("Town", () => []);
        var screen = new SceneObject("Canvas") { new Canvas(), new GooglePlayGamesManager(), AccountPickerScreen.Create() }.Spawn();
        var menu = screen.FindBelow<FirebaseAccountPickerMenu>(withInactive: true)!;
        menu.Init();
        menu.Show(new() { token = "other", userKey = "them" }, new() { token = "mine", userKey = "me" });
        server.Host.Run(0.5f);
        Assert.Equal("Mira at level 7", menu.saved.accountInfoText.Text);

        server.Host.Press(menu.Owner.FindChild(card)!.Button.Owner);
        server.Host.Frame();
        Assert.Equal((token, setting), (LoginConnectingOverlay.GetToken(), Preferences.GetText("setting")));
        // The cloud held nothing at first, and reading a missing key throws, so this also proves
        // that the choice was written.
        Assert.Contains(token, cloud["token"]);
        Assert.Equal("Town", Scenes.Current);
    }
}
