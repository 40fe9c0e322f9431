// How a column of the hall looks, in its header and in the rows.
readonly record struct HallColumn(string Icon, Color Color, float Width = 92)
{
    /// <summary>
    /// The header strip spaces its cards by this, so it counts towards the width of the table.
    /// </summary>
    public const float Gap = 4;

    /// <summary>
    /// Chosen by the class of the cell, not by its title. The last arm serves AssistField and would
    /// also catch a new field class, which needs an arm of its own to look different.
    /// </summary>
    public static HallColumn Of(ChampionsMenu.ChampionField field) =>
        field switch
        {
            ChampionsMenu.NameField => new("legends", Palette.White, 236),
            ChampionsMenu.RatingField => new("star", Palette.Gold),
            ChampionsMenu.GamesWonField => new("trophy", Palette.Gain),
            ChampionsMenu.GamesLostField => new("flag", Palette.Loss),
            ChampionsMenu.WinPercentage => new("crown", Palette.Gold),
            ChampionsMenu.KillsField => new("swords", Palette.White),
            ChampionsMenu.DeathsField => new("skull", Palette.White),
            _ => new("friends", Palette.White),
        };
}
