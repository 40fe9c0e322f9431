// Covers the town while a match is being requested.
sealed class LoadingMatchOverlay : Menu
{
    public static LoadingMatchOverlay? instance => Single<LoadingMatchOverlay>.Instance;

    public override void Init()
    {
        Single<LoadingMatchOverlay>.Instance = this;
        base.Init();
    }

    public static void Show() => instance?.Owner.Active = true;

    public static void Hide() => instance?.Owner.Active = false;
}
