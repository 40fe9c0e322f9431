// One of the two teams of a lobby.
sealed class LobbyTeamPanel : Component
{
    public const float Width = 440,
        Height = 458;

    const int Places = 5;
    const float Gap = 7,
        Margin = 13,
        Top = 45;

    public required RowList<TeamVerticalUserCard> members;

    // `side` is "own" or "enemy", which gives the colour.
    public static SceneObject Create(string side, string term, Place place)
    {
        // the members' list is wider by its scroll bar, which a team with more members than places needs
        var list = Lists.Column(Place.Fill(Margin, Top, Margin - 20, Margin));
        list.FindBelow<Column>()!.Spacing = Gap;
        var members = new RowList<TeamVerticalUserCard>(list, () => TeamVerticalUserCard.Create($"row-{side}"));
        return new(term, place)
        {
            new LobbyTeamPanel { members = members },
            Kit.Piece("panel"),
            new SceneObject("Places", Place.Fill(Margin, Top, Margin, Margin))
            {
                new Column { Spacing = Gap },
                Several.Of(Places, FreePlace),
            },
            members.Element,
            Signs.Ribbon(side, term, Place.Top(0, -28, 318, 58)),
        };
    }

    static SceneObject FreePlace()
    {
        var sign = Kit.Icon("friends", Place.Center(36, 36));
        sign.Image.Color = Color.White.Fade(0.2f);
        return new SceneObject("Free", Place.Center(0, TeamVerticalUserCard.Height)) { Kit.Piece("panel-inset"), sign }.Wide();
    }
}
