/// <summary>A component that exists once. Others reach it through <c>instance</c>, from its creation until it is destroyed.</summary>
public abstract class SingleComponent<T> : Component
    where T : SingleComponent<T>
{
    public static T? instance => Single<T>.Instance;

    /// <summary>Whether this one became the instance. It stays true in <c>Destroyed</c>, where <c>instance</c> is absent already.</summary>
    protected bool IsRegistered { get; private set; }

    protected override void Created() => Register();

    protected void Register()
    {
        Single<T>.Instance = (T)this;
        IsRegistered = true;
    }

    /// <summary>For services of which the first one stays: false when there is an instance already.</summary>
    protected bool TryRegister()
    {
        if (instance == null)
            Register();
        return IsRegistered;
    }
}
