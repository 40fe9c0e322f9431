// Takes the account to another machine, or brings one from there.
sealed class LinkDeviceMenu : SingleMenu<LinkDeviceMenu>
{
    public required SceneObject options,
        send,
        receive;

    protected override void Activated() => ShowOptions();

    public void ShowOptions() => Show(options);

    public void ShowSend() => Show(send);

    public void ShowReceive() => Show(receive);

    void Show(SceneObject panel)
    {
        options.Active = panel == options;
        send.Active = panel == send;
        receive.Active = panel == receive;
    }
}
