/*
 * Builds the multiplayer screen as one tree: a row of mode cards, a row of server controls below
 * it and a caption with server statistics. Create makes the labels, party marks and server picker
 * first, because the same objects are both handed to a component that works with them and placed
 * in the tree. Pictures and descriptions of the cards come from Mode, while the choice itself goes
 * to PlayMenu when a card is pressed.
 */
using Quorvale.Api.Model;

static class MultiplayerScreen
{
    /// <summary>
    /// Looked up at each press and not while the cards are built, so the screen can be created
    /// before PlayMenu.instance is set, but it must be set by the time of a press.
    /// </summary>
    static PlayMenu Play => PlayMenu.instance!;

    public static SceneObject Create()
    {
        var rating = Texts.Name("", Place.Fill(40, 0, 0, 0), color: Palette.Gold);
        rating.Label.Size = 20;
        // Two separate objects, since each becomes a child of its own card: index 0 goes to 1v1
        // and index 1 to 2v2.
        SceneObject[] party = [AsParty(), AsParty()];
        var servers = SelectGameServer.Create();
        var readout = Texts.Caption("", Place.Bottom(0, 10, 900, 20), TextAlign.Center);
        readout.Add(new CurrentServerStatsDisplay { onlineUsersText = readout.Label });
        // Made ahead of the tree because SpecialEntry needs the card itself. The row gets a holder
        // of a card's size instead, which keeps the place.
        var krovis = Mode("KROVIS' LAST STAND", PlayMenu.GAME_MODES.COOP_PLAY, "level10", () => Play.SelectCoop());
        var menu = new SceneObject("Multiplayer", Place.Fill())
        {
            new MultiplayerSelectMenu
            {
                title = "MULTIPLAYER",
                rating = rating.Label,
                inPartyObjects = party,
                gameServerPicker = servers,
            },
            new SpecialEntry { itemsToEnable = [krovis], entryEffect = new("Stars") { new Particles(Stars) }, effectScale = 300 },
            new SceneObject("Modes", Place.Center(0, 30, 900, 440))
            {
                new Row { Spacing = 20, Align = new(0.5f) },
                Mode("1v1", PlayMenu.GAME_MODES.CASUAL, "level7", () => Play.SelectCasual(), party[0]),
                Mode(
                    "2v2",
                    PlayMenu.GAME_MODES.QUICK_PLAY_DUO,
                    "level9",
                    () =>
                    {
                        // Asked at the press, so the same card follows a party that is formed or
                        // left while the screen is open.
                        if (Party.IsInParty())
                            Play.SelectQuickPlay();
                        else
                            Play.SelectQuickPlayDuo();
                    },
                    party[1],
                    new("Rating", Place.Bottom(0, 92, 100, 32)) { Kit.Icon("trophy", Place.Left(0, 0, 32, 32)), rating }
                ),
                new SceneObject("Krovis", Place.Center(ModeCard.Width, ModeCard.Height)) { krovis },
            },
            new SceneObject("Servers", Place.Bottom(0, 38, 900, 48))
            {
                new Row { Spacing = 12, Align = new(0.5f) },
                Kit.Icon("language", Place.Center(40, 40)),
                RegionPicker.Create(),
                servers,
            },
            readout,
        };
        return Frames.Screen("Multiplayer", menu);
    }

    /// In widths of a card.
    static readonly ParticleSettings Stars = new()
    {
        Pictures = [Kit.IconNamed("star")],
        UnitsPerUnit = 48,
        Bursts = [(0, 22, 22)],
        Life = new(0.5f, 0.9f),
        Speed = new(1, 2.4f),
        Drag = 2,
        Size = new(0.08f, 0.2f),
        Spin = new(60, 240),
        SpinsBothWays = true,
        IsLocal = true,
        ColorOverLife = new() { { 0, Color.White }, { 0.6f, Color.White }, { 1, Color.Clear } },
    };

    /// <summary>
    /// The level chooses only the picture: "level7" becomes art/stage/levels/level7.svg, or
    /// practice.svg if there is no such file.
    /// </summary>
    static SceneObject Mode(string term, PlayMenu.GAME_MODES mode, string level, Action action, params SceneObject[] parts) =>
        ModeCard.Create(term, PlayMenu.DescriptionOf(mode), LevelPictures.Of(level), action, parts);

    static SceneObject AsParty() => Texts.OverWorld("AS PARTY", Place.Top(0, 148, 200, 24), 18, color: Palette.Gold);
}
