/*
 * Is itself the store, so tests can plant and read entries directly, and calls back before SignIn
 * or Read returns.
 */
namespace Tests;

// A cloud service in memory.
sealed class SavedGames : Dictionary<string, string>, IGamesService
{
    public bool IsSignedIn { get; private set; }

    public void SignIn(Action done)
    {
        IsSignedIn = true;
        done();
    }

    /// <summary>
    /// A name without an entry reads as empty text.
    /// </summary>
    public void Read(string name, Action<string> done) => done(this.GetValueOrDefault(name, ""));

    public void Write(string name, string content) => this[name] = content;
}
