using Quorvale.Api.Model;

// All about one legend.
public sealed class ChampionMenu
{
    public static readonly ChampionMenu instance = new();

    public void Load(Champion legend, bool isSpendingGems, bool isAbleToSwapThroughLegends) =>
        MessagePrompt.ShowMessage("Your legend is still unpacking. Come back soon!", AssetCache.GetProfile(legend.ChampionClass));
}
