// The platform's games service: who plays, and what they keep in its cloud. It answers on the main thread.
public interface IGamesService
{
    bool IsSignedIn { get; }

    void SignIn(Action done);

    // Gives what was saved under a name, empty when nothing was. Without an answer the service has failed and says why.
    void Read(string name, Action<string> done);

    void Write(string name, string content);
}
