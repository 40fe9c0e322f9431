namespace Quorvale.Server;

// Every call that the client makes. All others are answered with 404.
sealed class Routes(World world)
{
    readonly Accounts accounts = new(world);
    readonly Catalogue catalogue = new(world);
    readonly Chat chat = new(world);
    readonly Crowd crowd = new(world);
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
    readonly Looks skins = new(world, LookKind.Skin),
        emotes = new(world, LookKind.Emote);
    readonly Tavern tavern = new(world);
    readonly Town town = new(world);
    readonly Trainings trainings = new(world);

    public IEnumerable<Endpoint> All =>
        [
            .. ForEveryone.Select(call => new Endpoint(world, call.Key, call.Value, needsPlayer: false)),
            .. ForPlayers.Select(call => new Endpoint(world, call.Key, call.Value, needsPlayer: true)),
        ];

    Dictionary<string, Func<Call, object?>> ForEveryone =>
        new()
        {
            ["GET /"] = crowd.Status,
            ["POST /signup"] = accounts.SignUp,
            ["GET /tuner/{version}"] = catalogue.Tuning,
            ["GET /news"] = catalogue.News,
            ["GET /online/profiles"] = crowd.Online,
            ["POST /user/search"] = crowd.Search,
            ["GET /match/{matchKey}"] = matches.Get,
        };

    Dictionary<string, Func<Call, object?>> ForPlayers =>
        new()
        {
            ["GET /user"] = accounts.Mine,
            ["POST /user"] = accounts.Rename,
            ["GET /user/{userKey}"] = accounts.Get,
            ["GET /user/state"] = accounts.State,
            ["POST /user/setzone/{zone}"] = accounts.SetZone,
            ["POST /user/version"] = accounts.SetVersion,
            ["POST /user/readnews"] = accounts.ReadNews,
            ["POST /user/buycurrency/{transactionId}"] = accounts.BuyCoins,
            ["POST /user/redeemchicken"] = accounts.RedeemChicken,
            ["GET /user/link"] = devices.CreateCode,
            ["POST /user/link/{code}"] = devices.UseCode,
            ["GET /client/version/{version}"] = catalogue.ClientVersion,
            ["POST /dev/{command}"] = developer.Run,

            ["GET /champion"] = legends.Mine,
            ["GET /champion/{champion}"] = legends.Get,
            ["POST /champion/{champion}/legendspell/{legendSpell}"] = legends.SetSpell,

            ["GET /skin"] = catalogue.Skins,
            ["GET /skin/includenonlive"] = catalogue.AllSkins,
            ["POST /skin/{key}/buy/{champion}"] = skins.Buy,
            ["POST /skin/{key}/equip/{champion}"] = skins.Equip,
            ["GET /emote"] = catalogue.Emotes,
            ["POST /emote/{key}/buy/{champion}"] = emotes.Buy,
            ["POST /emote/{key}/equip/{champion}"] = emotes.Equip,

            ["GET /loadout/current"] = loadouts.Current,
            ["GET /loadout/{loadoutKey}"] = loadouts.Get,
            ["POST /loadout/{loadoutKey}"] = loadouts.Edit,
            ["POST /loadout"] = loadouts.EditCurrent,
            ["GET /user/{userKey}/loadout"] = loadouts.Of,
            ["GET /user/loadouts"] = loadouts.Saved,
            ["POST /user/loadouts/add"] = loadouts.Add,
            ["POST /user/loadouts/use/{loadoutKey}"] = loadouts.Use,
            ["POST /user/loadouts/remove/{loadoutKey}"] = loadouts.Remove,

            ["GET /offer"] = tavern.Today,
            ["GET /offer/onboarding"] = tavern.Welcome,
            ["GET /offer/refresh"] = tavern.Refresh,
            ["POST /offer/hire/{champion}"] = tavern.HireWithCoins,
            ["POST /offer/hire/{champion}/coins"] = tavern.HireWithCoins,
            ["POST /offer/hire/{champion}/gems"] = tavern.HireWithGems,
            ["POST /offer/hire/{champion}/legendTokens"] = tavern.HireWithToken,
            ["POST /offer/buy/{championClass}"] = tavern.Buy,
            ["POST /offer/sell/{champion}"] = tavern.Sell,

            ["GET /training"] = trainings.Mine,
            ["POST /training/{champion}/{stat}"] = trainings.Start,
            ["POST /training/{champion}/{stat}/{statToUnTrain}"] = trainings.Start,
            ["POST /training/{trainingKey}/cancel"] = trainings.Cancel,
            ["POST /training/{trainingKey}/skip"] = trainings.Skip,
            ["POST /training/{trainingKey}/finalize"] = trainings.Complete,

            ["GET /progression"] = town.Mine,
            ["POST /progression/{building}"] = town.Unlock,
            ["GET /iap"] = catalogue.Packs,
            ["GET /lootbox"] = lootBoxes.Mine,
            ["POST /lootbox/{boxType}"] = lootBoxes.Open,
            ["GET /season"] = seasons.Current,
            ["GET /season/progress"] = seasons.Progress,
            ["POST /season/claim"] = seasons.ClaimAll,
            ["POST /season/claim/{rewardKey}"] = seasons.Claim,

            ["POST /level/production"] = levels.Production,
            ["GET /campaign/{name}/data"] = levels.Campaign,
            ["GET /user/campaign"] = levels.Finished,
            ["POST /user/campaign/{levelId}/delete"] = levels.Forget,

            ["GET /matchmaking/status"] = matchmaking.Status,
            ["POST /matchmaking/join"] = matchmaking.JoinRanked,
            ["POST /matchmaking/join/duo"] = matchmaking.JoinRankedPair,
            ["POST /matchmaking/join/solo"] = matchmaking.JoinCasual,
            ["POST /matchmaking/join/coop"] = matchmaking.JoinAgainstComputers,
            ["POST /matchmaking/leave"] = matchmaking.Leave,

            ["GET /match"] = matches.Running,
            ["GET /match/current"] = matches.Current,
            ["GET /match/spectate"] = matches.ToWatch,
            ["GET /match/recent/tutorial/juststarted"] = matches.FirstTutorials,
            ["GET /match/history"] = matches.MyHistory,
            ["GET /match/history/{userKey}"] = matches.History,
            ["POST /match/level/{levelId}"] = matches.StartLevel,
            ["POST /match/level/{levelId}/{difficulty}"] = matches.StartLevel,
            ["POST /match/{matchKey}/ready"] = matches.Ready,
            ["POST /match/{matchKey}/resign"] = matches.Resign,
            ["POST /match/{matchKey}/redeemreward"] = matches.RedeemReward,

            ["POST /online"] = crowd.CountOnline,
            ["GET /leaderboard/elo"] = crowd.Best,
            ["GET /chat"] = chat.Recent,
            ["POST /chat"] = chat.Say,
            ["GET /friend"] = friends.Mine,
            ["GET /friend/request/{userKey}"] = friends.Ask,
            ["GET /friend/accept/{requestKey}"] = friends.Accept,
            ["GET /friend/deny/{requestKey}"] = friends.Deny,
            ["GET /friend/remove/{userKey}"] = friends.Remove,

            ["GET /party"] = parties.Mine,
            ["POST /party/invite/{userKey}"] = parties.Invite,
            ["POST /party/accept"] = parties.Accept,
            ["POST /party/decline"] = parties.Decline,
            ["POST /party/leave"] = parties.Leave,
            ["POST /party/heartbeat"] = parties.HeartBeat,
            ["GET /party/lobbies"] = lobbies.Open,
            ["POST /party/createlobby"] = lobbies.Create,
            ["POST /party/lobby/join/{lobbyKey}"] = lobbies.Join,
            ["POST /party/lobby/ready"] = lobbies.Ready,
            ["POST /party/lobby/kick/{userKey}"] = lobbies.Kick,
            ["POST /party/lobby/team/{userKey}/{team}"] = lobbies.SetTeam,
            ["POST /party/lobby/start"] = lobbies.Start,
        };
}
