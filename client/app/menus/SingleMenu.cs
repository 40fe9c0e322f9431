/// A menu that there is once. Others reach it through `instance`, which is absent where there is no town.
public abstract class SingleMenu<TMenu> : OverlayContentMenu
    where TMenu : SingleMenu<TMenu>
{
    public static TMenu? instance;

    public override void Init()
    {
        instance = (TMenu)this;
        base.Init();
    }

    protected override void Destroyed()
    {
        if (instance == this)
            instance = null;
    }
}
