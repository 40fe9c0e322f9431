// What players can do with their account: change its name, and play it on another machine.
sealed class AccountMenu : SingleMenu<AccountMenu>
{
    public required Label username;

    public override void ShowMenu()
    {
        title = State.profile.HasState() ? "Settings" : "Account";
        base.ShowMenu();
    }

    protected override void Activated() => this.Watch(ShowName, State.profile);

    void ShowName() => username.Text = State.profile.t?.Username ?? "";
}
