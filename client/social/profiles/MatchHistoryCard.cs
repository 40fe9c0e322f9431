// A finished match: who fought whom, who won, and when. A click opens its summary.
sealed class MatchHistoryCard : Component
{
    const float Height = 82,
        EmblemRoom = 36, // on each side of the middle
        Shift = (EmblemRoom - Space.Large) / 2; // from the middle of a half to the middle of the part that the emblem leaves free

    // The tint of a side that did not win.
    static readonly Color lost = "#958BB0";

    public required Label username1,
        username2,
        timeAgo;
    public required SceneObject winner1,
        winner2;

    // Counts the requests for names, so that late answers to earlier ones are dropped.
    int requestId;

    public static SceneObject Create()
    {
        // Each name keeps clear of the emblem on its inner side, which moves the middle of the
        // free part outwards: to the left in the left half, hence `-Shift`, and to the right in
        // the other. Crown and rays use the same shift to stay centred over the name.
        SceneObject names1 = Names(left: Space.Large, right: EmblemRoom),
            names2 = Names(left: EmblemRoom, right: Space.Large),
            winner1 = Winner("row-own", -Shift),
            winner2 = Winner("row-enemy", Shift);
        var time = Texts.Caption("", Place.Center(0, 20), size: 13);
        // The label takes the width of its text, and the strip around it fits its row, so the
        // strip grows with longer times.
        time.Label.Fit = Fit.Width;
        // Touch area and button belong to the whole row, so a click anywhere on it counts. The
        // action is set in `Init`, once the match is known.
        return new SceneObject("Match", Place.Center(0, Height))
        {
            new TouchArea(),
            new QuorvaleButton { PressedScale = 0.98f },
            new MatchHistoryCard
            {
                username1 = names1.Label,
                username2 = names2.Label,
                timeAgo = time.Label,
                winner1 = winner1,
                winner2 = winner2,
            },
            Half(0, "row-own", winner1, names1),
            Half(0.5f, "row-enemy", winner2, names2),
            new SceneObject("Versus", Place.Center(0, 10, 60, 60)) { Kit.Piece("versus"), Kit.Icon("swords", Place.Center(28, 28)) },
            new SceneObject("Time", Place.Bottom(0, 1, 0, 22))
            {
                Kit.Piece("strip-hud"),
                new Row
                {
                    Fit = Fit.Width,
                    Padding = new(10, 0),
                    Align = new(0.5f),
                },
                time,
            },
        }.Wide();
    }

    /// <summary>
    /// The inset of 14 at the top puts the middle of the text at (14 + 82) / 2 = 48 instead of 41,
    /// which leaves more room for the crown.
    /// </summary>
    static SceneObject Names(float left, float right) => Texts.Written(Place.Fill(left, 14, right, 0), TextAlign.Center, size: 18);

    /// <summary>
    /// `left` is a share of the row's width: 0 gives the half from 0 to 0.5, and 0.5 the one from
    /// 0.5 to 1.
    /// </summary>
    static SceneObject Half(float left, string piece, SceneObject winner, SceneObject names)
    {
        var plate = Kit.Piece(piece);
        // The plate keeps this tint for good. A victory is shown by switching on `winner`, which
        // lays an untinted copy of the same piece over it.
        plate.Color = lost;
        var half = new Place { AnchorMin = new(left, 0), AnchorMax = new(left + 0.5f, 1) };
        return new("Side", half) { plate, winner, names };
    }

    /// <summary>
    /// The rays are 320 high and wide in a row of 82, so `Clip` has to cut them off at the edges of
    /// their frame.
    /// </summary>
    static SceneObject Winner(string piece, float shift) =>
        new("Winner", Place.Fill())
        {
            Kit.Piece(piece),
            new SceneObject("Light", Place.Fill(Space.Tiny, Space.Tiny, Space.Tiny, Space.Tiny))
            {
                new Clip(),
                Kit.Rays(Place.Center(shift, 0, 320, 320), speed: 4, Color.White.Fade(0.35f)),
            },
            Kit.Icon("crown", Place.Top(shift, 4, 34, 34)),
        };

    public void Init(Match match)
    {
        // Raised even if the names are known already, so that an answer still on its way for an
        // earlier match can't overwrite them. With 1 asked before and 2 now, the check 1 == 2
        // fails and the answer is dropped.
        requestId++;
        // One side with users is enough to write both names directly; a null list counts as empty.
        // `MatchHistoryPanel` passes only matches that have users on both sides.
        if (match.TeamAUsers?.Count > 0 || match.TeamBUsers?.Count > 0)
        {
            username1.Text = Match.GetTeamAUsers(match);
            username2.Text = Match.GetTeamBUsers(match);
        }
        else
        {
            LoadTeamInformation(match.TeamALoadout, username1, requestId);
            LoadTeamInformation(match.TeamBLoadout, username2, requestId);
        }
        timeAgo.Text = TimeHelpers.TimeAgo(match.DateFinished);
        winner1.Active = match.WinningLoadout == match.TeamALoadout;
        winner2.Active = match.WinningLoadout == match.TeamBLoadout;
        // Assigned, not added, so a card that is filled again opens only its latest match.
        Owner.Button.Action = () => MatchSummaryMenu.Show(match);
    }

    /// <summary>
    /// `request` holds the number from the time of asking, while `requestId` is read when the check
    /// runs. Reading the field for both would let every late answer through.
    /// </summary>
    void LoadTeamInformation(string? loadoutKey, Label text, int request) => TeamNames.Load(loadoutKey, text, () => request == requestId);
}
