// Leads to the community's chat and says how many are there.
sealed class DiscordButton : Component
{
    public required Label userCount;

    int? shown;

    public static SceneObject Create(Place place)
    {
        var button = Buttons.Second("", place, icon: "chat");
        button.Name = "Community";
        var community = new DiscordButton { userCount = button.Label };
        button.Button.Action = community.OpenDiscordButton;
        button.Add(community);
        return button;
    }

    public void OpenDiscordButton() => Host.Current.OpenAddress(Addresses.CommunityInvite);

    protected override void Activated() => shown = null; // the language may be another now

    protected override void Step()
    {
        int online = State.discordData.t.UsersOnline ?? 0;
        if (online == shown)
            return;
        shown = online;
        userCount.Text = $"{online}{Localization.Localize(" ONLINE")}";
    }
}
