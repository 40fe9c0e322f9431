namespace Quorvale;

// What the state store does with every holder alike.
public interface IStatePoller
{
    bool HasState();
    void Update(bool forcedUpdate);
    void Clear();
    void RemoveAllListeners();
    bool IsRequiredForLoadingToFinish();
    float TimeToGetData();
}
