/// A screen that opens and closes.
public class Menu : Component
{
    public bool ignoreCloseAll;

    public static void ClearOpenMenus() { }

    public virtual void Init() { }

    public virtual void FinishedLoadingApi() { }

    public virtual bool ShouldBeClosedAfterLoad() => true;

    public virtual bool IsShowing() => Owner.IsActive;

    public virtual void ShowMenu() { }

    public virtual void CloseMenu() { }
}
