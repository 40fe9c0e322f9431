/// <summary>A legend's portrait and name, nothing else.</summary>
sealed class ChampionCard : Component
{
    public required Label championName;
    public required Image profilePicture;

    /// <summary>
    /// Picks the portrait by championType; a null name empties the label, so no earlier name stays.
    /// </summary>
    public void SetChampion(string? championType, string? name)
    {
        profilePicture.Picture = AssetCache.GetProfile(championType);
        championName.Text = name?.ToUpperInvariant() ?? "";
    }
}
