/*
 * Sends the requests of the state pollers and stores what comes back. Most callbacks are built by
 * Store, IfCurrent or IfLatest, which drop null answers and those to requests from before the
 * state was cleared; IfLatest also drops an answer that a newer request has overtaken. These
 * callbacks must be built before the request goes out, since they remember the state's generation
 * at that moment. Some answers start further fetches: the first profile asks for the tuner, the
 * champions for the loadout, and the first heartbeat for the online users.
 */
namespace Quorvale;

// The method that fetches each poller's data and handles the answer.
public static partial class State
{
    /// <summary>
    /// Sent with each UpdateLevels request to name the levels wanted.
    /// </summary>
    static readonly LevelsRequestData wantedLevels = new()
    {
        Levels =
        [
            "goblinTutorial1",
            "singleLane",
            "singleLaneSingleLegend",
            "sandbox",
            "firstRealGame",
            "skipAheadDebugLevel",
            "testLevel",
            "level1",
            "level2",
            "level3",
            "level4",
            "level5",
            "level6",
            "level7",
            "level8",
            "level9",
            "level10",
        ],
    };

    static void UpdateProfile() =>
        UserApi.Profile(
            IfCurrent(
                (Profile answer) =>
                {
                    // Has to be read before Set, which gives the poller its state.
                    bool isFirst = !profile.HasState();
                    profile.Set(answer);
                    if (isFirst) // the profile names the version of the tuning tables
                        tuner.Update(true);
                    Tracker.TrackOnce(Event.api_loaded_profile);
                }
            ).Invoke
        );

    static void UpdateChampions() =>
        ChampionApi.GetChampions(
            IfCurrent(
                (ChampionsResponse answer) =>
                {
                    // An answer without a list changes nothing, and OfType drops null entries from
                    // a list that is there.
                    if (answer.Champions?.OfType<Champion>().ToList() is not { } legends)
                        return;
                    // Refilled in place and in the server's order. Unlike the dictionary below,
                    // this list also keeps legends without a key and repeated ones.
                    championsOrdered.Clear();
                    championsOrdered.AddRange(legends);
                    // ToDictionary throws on a null or repeated key, so both are filtered out
                    // first. Of two legends with the same key the first one stays.
                    champions.Set(
                        legends.Where(legend => legend.Key != null).DistinctBy(legend => legend.Key).ToDictionary(legend => legend.Key!)
                    );
                    Log.Debug($"Champion count: {champions.t.Count}");
                    if (!loadout.HasUnsentEdits) // fetching the loadout would undo the lanes that have not been sent yet
                        loadout.Update(true);
                    Tracker.TrackOnce(Event.api_loaded_champions);
                }
            ).Invoke
        );

    static void UpdateLoadout()
    {
        // IfLatest keeps a slow, older answer from overwriting the loadout of a newer request.
        var store = IfLatest(loadout, loadout.Set);
        LoadoutApi.GetCurrentLoadout(answer =>
        {
            store(answer);
            // Tracked for any answer, even one that `store` has dropped.
            Tracker.TrackOnce(Event.api_loaded_loadout);
        });
    }

    static void UpdatePartyLoadout()
    {
        // A party without a loadout key takes the other branch, which clears the loadout left from
        // before.
        if (currentParty.HasState() && currentParty.t.TeamALoadoutKey is { Length: > 0 } key)
            LoadoutApi.GetLoadout(key, IfLatest(partyLoadout, partyLoadout.Set).Invoke, (_, message) => Log.Info(message));
        else if (partyLoadout.HasState()) // Clear restarts its timer: doing that every time would starve the pollers after it
            partyLoadout.Clear();
    }

    static void UpdateSavedLoaoduts() => LoadoutApi.GetUsersSavedLoadouts(IfLatest(savedLoadouts, savedLoadouts.Set).Invoke);

    static void UpdateUsersOnline()
    {
        if (!HasAuthorization())
            return;
        UserApi.OnlineHeartBeat(
            IfCurrent(
                (UsersOnlineResponse answer) =>
                {
                    // Must be tested before the Set below, or the first answer could not be told
                    // from later ones.
                    if (!usersOnline.HasState())
                    {
                        // the server counts this player only after the first heartbeat
                        userProfilesOnline.Update(true);
                        usersOnline.Update(true);
                    }
                    usersOnline.Set(answer);
                    Tracker.TrackOnce(Event.api_loaded_users_online);
                }
            ).Invoke
        );
    }

    static void UpdateUserProfilesOnline() => UserApi.UsersOnline(Store(userProfilesOnline, Event.api_loaded_users_profiles_online).Invoke);

    static void UpdateTuner()
    {
        // A profile that is not loaded yet, or that names no version, leads to the production
        // tables. That is why UpdateProfile asks for the tuner again after its first answer.
        string version = profile.t?.GameServerVersion is { Length: > 0 } chosen ? chosen : TunerResponse.Production;
        Log.Debug($"Update tuner: {version}");
        Tracker.TrackOnce(Event.api_request_tuner);
        TunerApi.GetTuner(
            version,
            IfCurrent(
                (TunerResponse answer) =>
                {
                    Tracker.TrackOnce(Event.api_received_tuner);
                    if (answer.Tuner is not { } tables)
                        return;
                    // Loading comes before Set, so an answer whose tables are refused is not
                    // stored and does not count as loaded. The received event above is tracked
                    // even then.
                    if (!Tuner.TryLoad(tables))
                        return;
                    tuner.Set(answer);
                    Tracker.TrackOnce(Event.api_loaded_tuner);
                }
            ).Invoke
        );
    }

    // New players get offers that they can afford.
    static void UpdateOffers()
    {
        var store = Store(offers, Event.api_loaded_offers);
        // Either condition is enough: somebody who has finished the onboarding but is still in the
        // town tutorial gets the onboarding offers too.
        if (!OnboardingManager.HasFinishedOnboarding() || TownTutorialManager.IsInTownTutorial())
            OfferApi.GetInititalOnboardingOfferForUser(answer =>
            {
                Log.Debug("Got offers for onboarding");
                store(answer);
            });
        else
            OfferApi.GetOfferForUser(answer =>
            {
                Log.Debug("Got offers");
                store(answer);
            });
    }

    static void UpdateIaps() => IapApi.GetAllIaps(Store(iaps).Invoke);

    static void UpdateChatMessageHistory() => ChatApi.GetChatHistory(Store(chatMessageHistory, Event.api_loaded_chat_history).Invoke);

    static void UpdateAllNews() => NewsApi.GetAllLiveNews(Store(allNews, Event.api_loaded_news).Invoke);

    static void UpdateLeaderboard() =>
        LeaderboardApi.GetEloLeaderboard(
            IfCurrent(
                (ListProfileResponse answer) =>
                {
                    // Checked when the answer arrives and not when it is requested, because the
                    // player can leave the town in between.
                    if (Scenes.Current != "Town") // only the town shows it
                        return;
                    leaderboard.Set(answer);
                    Tracker.TrackOnce(Event.api_loaded_leaderboard);
                }
            ).Invoke
        );

    static void UpdateTraining() => TrainingApi.GetAllTrainingForUser(Store(training, Event.api_loaded_training).Invoke);

    static void UpdateClientVersion() =>
        ClientApi.CheckVersion(Version.Client, Store(clientVersion, Event.api_loaded_client_version).Invoke);

    static void UpdateSkins()
    {
        var store = Store(skins, Event.api_loaded_skins);
        // Both lists go through the same callback into `skins`, so users of that poller need not
        // know which one was fetched.
        if (QuorvaleSettings.IsDevModeAccess())
            SkinApi.GetAllSkinsAdmin(store.Invoke);
        else
            SkinApi.GetAllSkins(store.Invoke);
    }

    static void UpdateLevels() =>
        LevelApi.GetAllProductionLevels(
            wantedLevels,
            Store(levels, Event.api_loaded_levels).Invoke,
            (_, message) => Log.Error($"Error retreiving levels: {message}")
        );

    static void UpdateCampaignData()
    {
        // Two independent requests fill one poller, and their answers may arrive in either order.
        CampaignApi.GetCampaignData(TUTORIAL_CAMPAIGN, StoreCampaign(TUTORIAL_CAMPAIGN, "Got goblin tutorial").Invoke);
        CampaignApi.GetCampaignData(PRIMARY_CAMPAIGN, StoreCampaign(PRIMARY_CAMPAIGN, "Got main campaign data").Invoke, LogFailure);
    }

    /// <summary>
    /// Puts the answer under `name` in the shared dictionary, so the other campaign's entry stays.
    /// The count is logged before the entry is added: the very first answer logs 0.
    /// </summary>
    static Action<CampaignData?> StoreCampaign(string name, string news) =>
        IfCurrent(
            (CampaignData answer) =>
            {
                Log.Debug($"{news}: {campaignData.t.Count}");
                campaignData.t[name] = answer;
                campaignData.Set(campaignData.t);
                Tracker.TrackOnce(Event.api_loaded_campaigns);
            }
        );

    static void UpdateCampaignProgress() => FetchCampaignProgress(() => { }, (_, _) => { });

    /// <summary>
    /// Calls `done` after every answer, including one that `store` drops as null or outdated, so
    /// `done` alone does not prove that new progress was stored. If the request fails, `failed`
    /// gets the status code and message instead.
    /// </summary>
    public static void FetchCampaignProgress(Action done, Action<int, string> failed)
    {
        Log.Debug("Get campaign progress");
        var store = Store(campaignProgress, Event.api_loaded_campaign_progress);
        CampaignApi.GetCampaignProgress(
            answer =>
            {
                foreach (var level in answer?.Levels ?? [])
                {
                    string difficulties = string.Join(", ", level.DifficultiesCompleted ?? []);
                    Log.Debug($"Campaign response: {level.LevelId} {level.IsCompleted}. Difficulty completed: {difficulties}");
                }
                store(answer);
                done();
            },
            failed.Invoke
        );
    }

    static void UpdateFriends() => FriendApi.GetAllFriends(Store(friends, Event.api_loaded_friends).Invoke);

    /// <summary>
    /// The poller holds the bare list and not the response, so Store does not fit here. A response
    /// without a list is stored as an empty history.
    /// </summary>
    static void UpdateMatchHistory() =>
        MatchApi.MatchHistory(IfCurrent((MatchesResponse answer) => matchHistory.Set(answer.Matches ?? [])).Invoke);

    static void UpdateServerStatus() => StatusApi.Get(Store(serverStatus).Invoke);

    /// <summary>
    /// Makes the same request as UpdateServerStatus but keeps the answer in a poller of its own,
    /// and outside dev mode it does nothing.
    /// </summary>
    static void UpdateServerStatsAdmin()
    {
        if (QuorvaleSettings.IsDevModeAccess())
            StatusApi.Get(Store(serverStatsAdmin).Invoke);
    }

    static void UpdateLootBoxes() => LootboxApi.GetLootBoxesForUser(Store(lootBoxes).Invoke);

    static void UpdateProgression() => ProgressionApi.GetProgressionForUser(Store(progression).Invoke);

    static void UpdateEmotes() => EmoteApi.GetAllEmotes(Store(emotes).Invoke);

    /// <summary>
    /// The season and the player's progress in it come from separate requests, so one can be there
    /// without the other.
    /// </summary>
    static void UpdateSeason() => SeasonApi.GetCurrentSeason(Store(season).Invoke);

    static void UpdateSeasonProgress() => SeasonApi.GetSeasonProgress(Store(seasonProgress).Invoke);
}
