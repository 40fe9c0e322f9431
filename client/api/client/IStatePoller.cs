namespace Quorvale;

// What the state store does with every poller alike.
public interface IStatePoller
{
    bool HasState();
    void Update(bool forcedUpdate);
    void Clear();

    /// <summary>Adds a listener and returns what removes it again.</summary>
    Action Listen(Action listener);
    void RemoveAllListeners();
    bool IsRequiredForLoadingToFinish();
    float TimeToGetData();
}
