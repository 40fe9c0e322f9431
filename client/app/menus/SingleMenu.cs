/// <summary>A menu that there is once. Others reach it through <c>instance</c>, which is absent where there is no town.</summary>
public abstract class SingleMenu<TMenu> : OverlayContentMenu
    where TMenu : SingleMenu<TMenu>
{
    public static TMenu? instance
    {
        get => field.Exists() ? field : null; // one that never opened is not told that it ends
        private set;
    }

    public override void Init()
    {
        instance = (TMenu)this;
        base.Init();
    }
}
