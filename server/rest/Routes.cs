/*
 * Ties each pair of HTTP verb and URL pattern to the handler method that answers it. The handlers
 * are objects of the classes constructed at the top, and they share the one World passed in. `All`
 * joins the table for everyone and the table for players into Endpoints, and marks each with
 * `needsPlayer`. Handlers such as Tavern's read the values of a request by the name of the
 * placeholder in its pattern, as in call["champion"], so patterns and handlers have to change
 * together.
 */
namespace Quorvale.Server;

// The table of all routes. Any other request is answered with 404.
sealed class Routes(World world)
{
    /// <summary>
    /// The handlers are built together with Routes and live as long as it does. Building `tavern`
    /// and `store` already reads world.Tables, so the tables have to be loaded before a Routes is
    /// constructed. A method such as accounts.SignUp in the tables below is bound to the object in
    /// its field.
    /// </summary>
    readonly Accounts accounts = new(world);
    /// <summary>
    /// Answers GET routes only, in both tables. The lists of skins and emotes come from here, while
    /// buying or equipping one goes to `skins` or `emotes`.
    /// </summary>
    readonly Catalogue catalogue = new(world);
    readonly Chat chat = new(world);
    readonly Community community = new(world);
    readonly Developer developer = new(world);
    readonly Devices devices = new(world);
    readonly Friends friends = new(world);
    readonly Legends legends = new(world);
    readonly Levels levels = new(world);
    readonly Loadouts loadouts = new(world);
    readonly Lobbies lobbies = new(world);
    readonly LootBoxes lootBoxes = new(world);
    readonly Matches matches = new(world);
    readonly Matchmaking matchmaking = new(world);
    readonly Parties parties = new(world);
    readonly Seasons seasons = new(world);
    /// <summary>
    /// One class handles both sorts of look, and LookKind tells each object which of them it
    /// serves. As both have the same Buy and Equip, mixing up the two fields in the table would
    /// still compile, and then act on the wrong kind.
    /// </summary>
    readonly Looks skins = new(world, LookKind.Skin),
        emotes = new(world, LookKind.Emote);
    readonly Tavern tavern = new(world);
    readonly TestStore store = new(world);
    readonly Town town = new(world);
    readonly Trainings trainings = new(world);

    /// <summary>
    /// Builds new Endpoints at each read, since this and the two tables are computed properties,
    /// but the handlers behind them stay the same objects. Only the list that a route stands in
    /// decides its `needsPlayer`: GET /match/{matchKey} gets false from the first, POST
    /// /match/{matchKey}/ready gets true from the second.
    /// </summary>
    public IEnumerable<Endpoint> All =>
        [
            .. ForEveryone.Select(route => new Endpoint(world, route, needsPlayer: false)),
            .. ForPlayers.Select(route => new Endpoint(world, route, needsPlayer: true)),
        ];

    /// <summary>
    /// These endpoints are made with `needsPlayer` false. A handler that works on call.Me, as those
    /// of Tavern, Town and Trainings do, belongs in the other table.
    /// </summary>
    Route[] ForEveryone =>
        [
            Route.Get("/", community.Status),
            Route.Post("/signup", accounts.SignUp),
            Route.Get("/tuner/{version}", catalogue.Tuning),
            Route.Get("/news", catalogue.News),
            Route.Get("/news/pictures/{name}", catalogue.NewsPicture),
            Route.Get("/community/widget", community.Widget),
            Route.Get("/online/profiles", community.Online),
            Route.Post("/user/search", community.Search),
            Route.Get("/match/{matchKey}", matches.Get),
        ];

    /// <summary>
    /// The order of the lines does not settle which route wins: /user/state stands after
    /// /user/{userKey}, which fits it too, so fixed segments have to be preferred to placeholders
    /// when a request is matched. That also holds across the tables, as GET /match/current fits the
    /// public /match/{matchKey}. Two patterns may share a handler: /offer/hire/{champion} and its
    /// /coins form both pay with coins, and trainings.Start takes {statToUnTrain} as an optional
    /// value, so that the shorter pattern works until a legend has to forget something.
    /// </summary>
    Route[] ForPlayers =>
        [
            Route.Get("/user", accounts.Mine),
            Route.Post("/user", accounts.Rename),
            Route.Get("/user/{userKey}", accounts.Get),
            Route.Get("/user/state", accounts.State),
            Route.Post("/user/setzone/{zone}", accounts.SetZone),
            Route.Post("/user/version", accounts.SetVersion),
            Route.Post("/user/readnews", accounts.ReadNews),
            Route.Post("/user/buycurrency/{transactionId}", accounts.BuyCoins),
            Route.Post("/user/redeemchicken", accounts.RedeemChicken),
            Route.Get("/user/link", devices.CreateCode),
            Route.Post("/user/link/{code}", devices.UseCode),
            Route.Get("/client/version/{version}", catalogue.ClientVersion),
            Route.Post("/dev/{command}", developer.Run),
            Route.Get("/champion", legends.Mine),
            Route.Get("/champion/{champion}", legends.Get),
            Route.Post("/champion/{champion}/legendspell/{legendSpell}", legends.SetSpell),
            Route.Get("/skin", catalogue.Skins),
            Route.Get("/skin/includenonlive", catalogue.AllSkins),
            Route.Post("/skin/{key}/buy/{champion}", skins.Buy),
            Route.Post("/skin/{key}/equip/{champion}", skins.Equip),
            Route.Get("/emote", catalogue.Emotes),
            Route.Post("/emote/{key}/buy/{champion}", emotes.Buy),
            Route.Post("/emote/{key}/equip/{champion}", emotes.Equip),
            Route.Get("/loadout/current", loadouts.Current),
            Route.Get("/loadout/{loadoutKey}", loadouts.Get),
            Route.Post("/loadout/{loadoutKey}", loadouts.Edit),
            Route.Post("/loadout", loadouts.EditCurrent),
            Route.Get("/user/{userKey}/loadout", loadouts.Of),
            Route.Get("/user/loadouts", loadouts.Saved),
            Route.Post("/user/loadouts/add", loadouts.Add),
            Route.Post("/user/loadouts/use/{loadoutKey}", loadouts.Use),
            Route.Post("/user/loadouts/remove/{loadoutKey}", loadouts.Remove),
            Route.Get("/offer", tavern.Today),
            Route.Get("/offer/onboarding", tavern.Welcome),
            Route.Get("/offer/refresh", tavern.Refresh),
            Route.Post("/offer/hire/{champion}", tavern.HireWithCoins),
            Route.Post("/offer/hire/{champion}/coins", tavern.HireWithCoins),
            Route.Post("/offer/hire/{champion}/gems", tavern.HireWithGems),
            Route.Post("/offer/hire/{champion}/legendTokens", tavern.HireWithToken),
            Route.Post("/offer/buy/{championClass}", tavern.Buy),
            Route.Post("/offer/sell/{champion}", tavern.Sell),
            Route.Get("/training", trainings.Mine),
            Route.Post("/training/{champion}/{stat}", trainings.Start),
            Route.Post("/training/{champion}/{stat}/{statToUnTrain}", trainings.Start),
            Route.Post("/training/{trainingKey}/cancel", trainings.Cancel),
            Route.Post("/training/{trainingKey}/skip", trainings.Skip),
            Route.Post("/training/{trainingKey}/finalize", trainings.Complete),
            Route.Get("/progression", town.Mine),
            Route.Post("/progression/{building}", town.Unlock),
            Route.Get("/iap", catalogue.Packs),
            Route.Get("/store", store.Products),
            Route.Post("/store/{storeId}/buy/{orderKey}", store.Buy),
            Route.Get("/lootbox", lootBoxes.Mine),
            Route.Post("/lootbox/{boxType}", lootBoxes.Open),
            Route.Get("/season", seasons.Current),
            Route.Get("/season/progress", seasons.Progress),
            Route.Post("/season/claim", seasons.ClaimAll),
            Route.Post("/season/claim/{rewardKey}", seasons.Claim),
            Route.Post("/level/production", levels.Production),
            Route.Get("/campaign/{name}/data", levels.Campaign),
            Route.Get("/user/campaign", levels.Finished),
            Route.Post("/user/campaign/{levelId}/delete", levels.Forget),
            Route.Get("/matchmaking/status", matchmaking.Status),
            Route.Post("/matchmaking/join", matchmaking.JoinRanked),
            Route.Post("/matchmaking/join/duo", matchmaking.JoinRankedPair),
            Route.Post("/matchmaking/join/solo", matchmaking.JoinCasual),
            Route.Post("/matchmaking/join/coop", matchmaking.JoinAgainstComputers),
            Route.Post("/matchmaking/leave", matchmaking.Leave),
            Route.Get("/match", matches.Running),
            Route.Get("/match/current", matches.Current),
            Route.Get("/match/spectate", matches.ToWatch),
            Route.Get("/match/recent/tutorial/juststarted", matches.FirstTutorials),
            Route.Get("/match/history", matches.MyHistory),
            Route.Get("/match/history/{userKey}", matches.History),
            Route.Post("/match/level/{levelId}", matches.StartLevel),
            Route.Post("/match/level/{levelId}/{difficulty}", matches.StartLevel),
            Route.Post("/match/{matchKey}/ready", matches.Ready),
            Route.Post("/match/{matchKey}/resign", matches.Resign),
            Route.Post("/match/{matchKey}/redeemreward", matches.RedeemReward),
            Route.Post("/online", community.CountOnline),
            Route.Get("/leaderboard/elo", community.Best),
            Route.Get("/chat", chat.Recent),
            Route.Post("/chat", chat.Say),
            Route.Get("/friend", friends.Mine),
            Route.Get("/friend/request/{userKey}", friends.Ask),
            Route.Get("/friend/accept/{requestKey}", friends.Accept),
            Route.Get("/friend/deny/{requestKey}", friends.Deny),
            Route.Get("/friend/remove/{userKey}", friends.Remove),
            Route.Get("/party", parties.Mine),
            Route.Post("/party/invite/{userKey}", parties.Invite),
            Route.Post("/party/accept", parties.Accept),
            Route.Post("/party/decline", parties.Decline),
            Route.Post("/party/leave", parties.Leave),
            Route.Post("/party/heartbeat", parties.HeartBeat),
            Route.Get("/party/lobbies", lobbies.Open),
            Route.Post("/party/createlobby", lobbies.Create),
            Route.Post("/party/lobby/join/{lobbyKey}", lobbies.Join),
            Route.Post("/party/lobby/ready", lobbies.Ready),
            Route.Post("/party/lobby/kick/{userKey}", lobbies.Kick),
            Route.Post("/party/lobby/team/{userKey}/{team}", lobbies.SetTeam),
            Route.Post("/party/lobby/start", lobbies.Start),
        ];
}
