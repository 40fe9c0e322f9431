/// <summary>The tailor's shop: the player picks the legend to dress.</summary>
sealed class SkinLegendSelectMenu : SingleMenu<SkinLegendSelectMenu>
{
    public required RowList<ChampionAvatarCard> cards;

    public static int NumSkinsForChampion(Champion champion) =>
        State.skins.t.Skins?.Count(skin => skin.Unit == champion.ChampionClass) ?? 0;

    /// <summary>
    /// Runs `Fill` for changes in either state, as the order of the cards depends on both.
    /// </summary>
    protected override void Activated() => this.Watch(Fill, State.skins, State.champions);

    void Fill()
    {
        // Counting skins reads `State.skins`, so nothing is listed until both states are there.
        // Legends with the most skins come first, and equals keep their order.
        if (State.champions.HasState() && State.skins.HasState())
            cards.Show(State.champions.t.Values.OrderByDescending(NumSkinsForChampion), FillCard);
        Tracker.Track(Event.menu_skin);
    }

    static void FillCard(ChampionAvatarCard card, Champion legend)
    {
        card.Load(legend);
        card.actionButton.Action = () => CustomizeMenu.instance?.Load(legend);
    }
}
