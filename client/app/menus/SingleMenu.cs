/// <summary>A menu that exists once. Others reach it through <c>instance</c>, which is null outside the town.</summary>
public abstract class SingleMenu<TMenu> : OverlayContentMenu
    where TMenu : SingleMenu<TMenu>
{
    public static TMenu? instance => Single<TMenu>.Instance;

    public override void Init()
    {
        Single<TMenu>.Instance = (TMenu)this;
        base.Init();
    }
}
