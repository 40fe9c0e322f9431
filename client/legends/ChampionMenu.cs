/*
 * Gives legend cards and the selection screen one shared instance to call.
 */
using Quorvale.Api.Model;

/// All about one legend.
public class ChampionMenu : OverlayContentMenu
{
    public static ChampionMenu? instance;

    public void Load(Champion legend, bool isSpendingGems, bool isAbleToSwapThroughLegends) { }
}
