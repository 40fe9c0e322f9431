/*
 * Runs GooglePlayGamesManager against a cloud that is a dictionary and answers within the call, so
 * no waiting is needed. Each case stores a text under "token", spawns the manager and calls Init,
 * then compares the stored text and the flag for an unresolved choice. Account and service must be
 * set before Init. Dispose takes the static service away, so that later tests do not meet it.
 */
using Quorvale;

namespace Tests;

public sealed class CloudSaveTests : IDisposable
{
    const string Known = """{"token":"mine","userKey":"me"}""";

    readonly SavedGames cloud = new();

    /// A cloud that is at hand.
    sealed class SavedGames : Dictionary<string, string>, IGamesService
    {
        public bool IsSignedIn { get; private set; }

        public void SignIn(Action done)
        {
            IsSignedIn = true;
            done();
        }

        public void Read(string name, Action<string> done) => done(this.GetValueOrDefault(name, ""));

        public void Write(string name, string content) => this[name] = content;
    }

    public void Dispose() => GooglePlayGamesManager.Service = null;

    /// <summary>
    /// A cut-off text such as {"token":"oth counts as no account and is replaced, while a readable
    /// one with another token stays and raises the flag.
    /// </summary>
    [Theory]
    [InlineData("", Known, false)]
    [InlineData(Known, Known, false)]
    [InlineData("""{"token":"other","userKey":"them"}""", """{"token":"other","userKey":"them"}""", true)]
    [InlineData("""{"token":"oth""", Known, false)]
    public void The_cloud_gets_the_account_unless_it_holds_another(string before, string after, bool mustChoose)
    {
        _ = new HeadlessHost();
        Preferences.Open(null);
        LoginConnectingOverlay.SetToken("mine");
        State.profile.Set(new() { Key = "me" });
        GooglePlayGamesManager.Service = cloud;
        cloud["token"] = before;
        new SceneObject("Games") { new GooglePlayGamesManager() }.Spawn();

        GooglePlayGamesManager.Init();
        Assert.Equal((after, mustChoose), (cloud["token"], GooglePlayGamesManager.hasUnResolvedSavedGame));
        // The cut-off text has left "token" by now, so it must lie under another name. The
        // appended "" covers the case that began empty.
        Assert.Contains(before, cloud.Values.Append("")); // nothing that was there is lost
    }
}
