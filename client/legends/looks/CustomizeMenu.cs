/// <summary>The skins and emotes of one legend, on two tabs.</summary>
public sealed class CustomizeMenu : SingleMenu<CustomizeMenu>
{
    public required SkinMenu skinMenu;
    public required EmoteMenu emoteMenu;
    public required Button skinButton,
        emoteButton;

    public Champion? selectedChampion;

    /// <summary>Opens the menu on the legend's skins.</summary>
    public void Load(Champion champion)
    {
        Log.Info($"Load skin menu for: {champion.Name}");
        title = champion.Name?.ToUpperInvariant() ?? "";
        subtitle = "CUSTOMIZE";
        ShowMenu();
        selectedChampion = champion;
        SkinsButton();
    }

    public void SkinsButton()
    {
        emoteMenu.Owner.Active = false;
        skinMenu.Load(selectedChampion!);
        skinButton.IsInteractable = false;
        emoteButton.IsInteractable = true;
    }

    public void EmotesButton()
    {
        skinMenu.Owner.Active = false;
        emoteMenu.Load(selectedChampion!);
        skinButton.IsInteractable = true;
        emoteButton.IsInteractable = false;
    }

    protected override void Activated()
    {
        Tracker.Track(Event.menu_customize);
        this.Watch(FollowServer, State.champions);
    }

    protected override void Deactivated() => selectedChampion = null;

    // The shown record is updated and not replaced, because the callbacks of purchases hold it.
    void FollowServer()
    {
        // While a request is under way, the server's record is older than what the player sees.
        if (selectedChampion is not { Key: { } key } shown || skinMenu.IsWaiting || emoteMenu.IsWaiting)
            return;
        if (!State.champions.t.TryGetValue(key, out var stored))
            return;
        bool wearsOther = (shown.CurrentSkin, shown.CurrentEmote) != (stored.CurrentSkin, stored.CurrentEmote);
        shown.Skins = stored.Skins;
        shown.CurrentSkin = stored.CurrentSkin;
        shown.Emotes = stored.Emotes;
        shown.CurrentEmote = stored.CurrentEmote;
        LookMenu tab = emoteMenu.Owner.Active ? emoteMenu : skinMenu;
        if (wearsOther)
        {
            tab.Load(shown);
            ChampionMenu.instance?.SetupAvatar();
        }
        else
            tab.ShowChoices();
    }
}
