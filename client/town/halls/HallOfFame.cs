// The best players. The first three have banners.
sealed class HallOfFame : SingleMenu<HallOfFame>
{
    // While nothing has come.
    const float SecondsBetweenTries = 2;

    public required SceneObject loading;
    public required HallOfFameCard[] banners;
    public required RowList<HallOfFameCard> cards;

    protected override void Activated()
    {
        loading.Active = true;
        cards.Element.Active = false;
        foreach (var banner in banners)
            banner.Owner.Active = false;
        this.Watch(UpdateLeaderboard, State.leaderboard);
        State.leaderboard.Update(true);
        Every(SecondsBetweenTries, AskAgain);
    }

    protected override void Deactivated() => Cancel(AskAgain);

    /// <summary>
    /// The timer keeps running while the menu is open, but a request goes out only as long as the
    /// loading note shows. The first list with players hides the note and so ends the retries.
    /// </summary>
    void AskAgain()
    {
        if (loading.Active)
            State.leaderboard.Update(true);
    }

    public void UpdateLeaderboard()
    {
        // A missing list and an empty one are treated alike: the loading note stays, and AskAgain
        // tries again.
        if (State.leaderboard.t?.Profiles is not [_, ..] players)
            return;
        loading.Active = false;
        cards.Element.Active = true;
        for (int i = 0; i < banners.Length; i++)
        {
            // With two players and three banners, the third banner stays hidden.
            banners[i].Owner.Active = i < players.Count;
            if (i < players.Count)
                banners[i].Show(players[i], i + 1);
        }
        // Rows continue after the banners: with three of them, `++rank` gives the first row place
        // 4.
        int rank = banners.Length;
        cards.Show(players.Skip(rank), (card, player) => card.Show(player, ++rank));
    }
}
