/*
 * Builds a button that opens the spectate menu and carries a badge with the number of running
 * games. While active, the component rereads that number from State.serverStatus every five
 * seconds; it sends no request itself.
 */
using System.Globalization;

// Opens the list of running matches and shows how many there are.
sealed class SpectateOverviewPanel : Component
{
    const float Refreshing = 5;

    public required Label numberOfGamesToView;

    public static SceneObject Create(Place place)
    {
        var watch = Buttons.Second("WATCH", place, () => SpectateMenu.instance?.ShowMenu(), "spectate");
        var count = Texts.Name("", Place.Fill(), TextAlign.Center, size: 15);
        watch.Add(new SpectateOverviewPanel { numberOfGamesToView = count.Label });
        watch.Add(new SceneObject("Games", Place.TopRight(-5, -8, 34, 28)) { Kit.Piece("badge"), count });
        return watch;
    }

    protected override void Activated()
    {
        numberOfGamesToView.Text = "";
        Every(Refreshing, UpdateMatches, 0);
    }

    protected override void Deactivated() => CancelAll();

    /// <summary>
    /// A missing count shows as 0, and the format has no group separator: 12345 stays 12345.
    /// </summary>
    void UpdateMatches() => numberOfGamesToView.Text = (State.serverStatus.t.NumGames ?? 0).ToString("####0", CultureInfo.InvariantCulture);
}
