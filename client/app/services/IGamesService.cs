// The platform's games service: sign-in and cloud saves. Callbacks run on the main thread.
public interface IGamesService
{
    bool IsSignedIn { get; }

    void SignIn(Action done);

    // Calls `done` with the saved content, empty if there is none. On failure it logs the reason and does not call `done`.
    void Read(string name, Action<string> done);

    void Write(string name, string content);
}
