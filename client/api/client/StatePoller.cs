namespace Quorvale;

// Holds the client's copy of one piece of server state and knows when to ask for it again. Times are real seconds since start-up.
// Where a late answer must not win, the fetch operation keeps `RequestNumber` and calls `Set` only while `IsLatestRequest`.
public sealed class StatePoller<T> : IStatePoller
{
    public delegate void UpdateDelegate();
    public delegate void Listener();

    const float SecondsBetweenTriesWithoutData = 2;

    public T t;

    readonly T initialValue;
    readonly UpdateDelegate? updateDelegate;
    readonly float timeToWaitBetweenPolls;
    readonly bool alwaysPoll;
    readonly bool isRequiredForLoadingToFinish;
    readonly List<Listener> listeners = [];

    float timeOfLastPoll;
    float timeFirstRequestOfData = float.NegativeInfinity;
    float timeLastGotData = float.NegativeInfinity;
    bool hasBeenSet;
    bool isActive;
    int requestNumber;

    // A poller that always polls keeps its data fresh by its period; one that is only fetched when asked for polls only when forced.
    public StatePoller(
        T initialValue,
        UpdateDelegate? updateDelegate,
        float timeToWaitBetweenPolls,
        bool alwaysPoll = false,
        bool isRequiredForLoadingToFinish = false,
        bool onlyFetchWhenAskedFor = false
    )
    {
        t = this.initialValue = initialValue;
        this.updateDelegate = updateDelegate;
        this.timeToWaitBetweenPolls = timeToWaitBetweenPolls;
        this.alwaysPoll = alwaysPoll;
        this.isRequiredForLoadingToFinish = isRequiredForLoadingToFinish;
        isActive = !onlyFetchWhenAskedFor;
    }

    // The player has changed `t` and the server does not know it yet. The next `Set` or `Clear` replaces the change.
    public bool HasUnsentEdits { get; private set; }

    public T Get() => t;

    public bool HasState() => hasBeenSet;

    public bool IsRequiredForLoadingToFinish() => isRequiredForLoadingToFinish;

    public float TimeToGetData() => timeLastGotData - timeFirstRequestOfData;

    public void Update(bool forcedUpdate)
    {
        if (updateDelegate == null || !forcedUpdate && !(isActive && IsDue()))
            return;
        State.timeOfLastRequest = timeOfLastPoll = Time.Real;
        if (float.IsNegativeInfinity(timeFirstRequestOfData))
            timeFirstRequestOfData = Time.Real;
        requestNumber++;
        updateDelegate();
    }

    bool IsDue()
    {
        if (Time.Real - State.timeOfLastRequest <= State.timeBetweenRequests)
            return false;
        bool hasData = hasBeenSet && t != null;
        float waited = Time.Real - timeOfLastPoll;
        return !hasData && waited > SecondsBetweenTriesWithoutData || alwaysPoll && waited > timeToWaitBetweenPolls;
    }

    public void Set(T value)
    {
        hasBeenSet = true;
        HasUnsentEdits = false;
        t = value;
        if (float.IsNegativeInfinity(timeLastGotData))
            timeLastGotData = Time.Real;
        // a listener may close its menu and so leave the list
        foreach (var listener in listeners.ToArray())
            listener();
    }

    public void Clear()
    {
        t = initialValue;
        hasBeenSet = HasUnsentEdits = false;
        timeOfLastPoll = 0;
        timeLastGotData = float.NegativeInfinity;
    }

    public void AddListener(Listener listener) => listeners.Add(listener);

    public void RemoveListener(Listener listener) => listeners.Remove(listener);

    public Action Listen(Action listener)
    {
        Listener added = listener.Invoke;
        AddListener(added);
        return () => RemoveListener(added);
    }

    public void RemoveAllListeners() => listeners.Clear();

    public void SetActive(bool active) => isActive = active;

    public int RequestNumber() => requestNumber;

    public bool IsLatestRequest(int number) => number == requestNumber;

    // Sets what an action of the player has just brought about. Answers still under way are older.
    public void Replace(T value)
    {
        InvalidateSentRequests();
        Set(value);
    }

    // Call after a change to `t` that is sent later. Answers still under way would undo it.
    public void NoteEdit()
    {
        HasUnsentEdits = true;
        InvalidateSentRequests();
    }

    // Answers still under way count as late from now on.
    public void InvalidateSentRequests() => requestNumber++;
}
