// The legends of the player's loadout, lined up before the altar.
sealed class AltarTeam : Component
{
    // One for each lane.
    public required ChampionAvatarCard[] figures;

    public static SceneObject Create(Place place)
    {
        // Five places from left to right. `Fill` pairs figures and lanes by position, so this
        // order decides where each lane's legend stands.
        Vector2[] feet = [new(-290, 0), new(-155, 8), new(0, 0), new(155, 8), new(290, 0)];
        SceneObject[] figures = [.. feet.Select(foot => ChampionAvatarCard.CreateFigure(Place.Bottom(foot.X, foot.Y, 130, 170)))];
        return new("Team", place)
        {
            new AltarTeam { figures = figures.Each<ChampionAvatarCard>() },
            figures,
        };
    }

    protected override void Activated() => this.Watch(Fill, State.loadout, State.partyLoadout);

    void Fill()
    {
        // `Zip` ends with the shorter list: a lane without a figure, or a figure without a lane,
        // is passed over silently.
        foreach (var (figure, lane) in figures.Zip(Loadout.positionAbreviations))
            PlayMenu.ShowLegendAt(lane, legend => figure.Load(legend));
    }
}
