/// <summary>Marks an element that stands in for a legend while it loads.</summary>
sealed class ChampionLoadingDisplay : Component;
