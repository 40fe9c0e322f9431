// Handlers for chat, messages, scores and other notifications.
public sealed partial class Game
{
    /// <summary>
    /// Colour parts run from 0 to 1. The f suffix matters: 235 / 255 in whole numbers would be 0.
    /// </summary>
    static readonly Color pingColor = new(1, 235 / 255f, 4 / 255f);

    /// <summary>
    /// The marker of the latest tap, kept so that the next tap can remove it.
    /// </summary>
    SceneObject? tapEffect;

    void ProcessChat(Fields data)
    {
        if (data.Has("isTap"))
            ProcessTapEvent(data);
        else
            ProcessChatEvent(data);
    }

    static void ProcessChatEvent(Fields data)
    {
        // Both the name and the text are needed; a message without either is dropped.
        if (data.Text("u") is { } username && data.Text("message") is { } message)
            Hud.instance?.chatOutputPanel?.QueueMessage(message, username);
    }

    // Only one marker shows at a time.
    void ProcessTapEvent(Fields data)
    {
        // An inactive marker is left alone; only one still showing is removed at once.
        if (tapEffect is { IsActive: true })
            tapEffect.DestroyNow();
        tapEffect = EffectsManager.GetGeneralEffect("Tap");
        if (tapEffect == null)
            return;
        tapEffect.FindBelow<Label>()?.Text = data.Text("u") ?? "";
        tapEffect.Position = new(data.Point("x", "y"), 0);
    }

    void ProcessGoldToCollect(Fields data)
    {
        Log.Debug($"Received gold to collect: {data.Int("gold")}");
        // Only a level known not to be a sandbox shows coins: with no match or no level the
        // comparison is also true and the method ends. The coin is created last, so nothing is
        // left over.
        if (match?.Level?.IsSandbox != false || EffectsManager.GetGeneralEffect("CollectGold") is not { } coin)
            return;
        coin.Find<CollectGold>()?.Load(data.Int("gold"), data.Int("id"));
        coin.Position = new(data.Point("x", "y"), 0);
        if (data.Has("d"))
            coin.Destroy(data.Float("d"));
    }

    void ProcessFocusCamera(Fields data)
    {
        // "c" drops the queued pans; any other message adds one, so several play in turn.
        if (data.Has("c"))
            UserInterface.instance?.ClearCameraPans();
        else
            UserInterface.instance?.AddCameraPan(new(data));
    }

    void ProcessFocus(Fields data)
    {
        unitsToSelect.Enqueue(data.Int("id"));
        // A pending call will reach the new id by itself. Starting another would run two chains
        // and empty the queue too fast.
        if (!IsPending(FocusInvoke))
            After(0, FocusInvoke);
    }

    void ProcessLockToLegend(Fields data) => UserInterface.instance?.LockToLegend(data.Int("id"));

    // A side's deaths and lost towers show as what the other side achieved.
    void ProcessTeamUpdate(Fields data)
    {
        int team = data.Int("side"),
            deaths = data.Int("c");
        // For side 0, a message for side 1 with 4 deaths sets the kills text to 4. A message for
        // side 0 updates its own deaths and gold.
        if (AreEffectsOn && team == side)
        {
            gold = data.Int("g");
            championDeathsText?.Text = $"{deaths}";
            Hud.instance?.goldDisplay?.Set(gold, 0.1f);
        }
        else if (AreEffectsOn)
            championKillsText?.Text = $"{deaths}";
        // The summary cards are for spectators only, and both must exist since each message writes
        // to both.
        if (!IsSpectating() || Hud.instance is not { teamASummaryCard: { } a, teamBSummaryCard: { } b })
            return;
        // For team 0 with "o" 12500, "c" 3 and "t" 1, card A shows 12.5 gold, while card B gets 3
        // kills and 1 tower.
        var (own, other) = team == 0 ? (a, b) : (b, a);
        own.gold?.Set(data.Int("o") / 1000f, 0.1f);
        other.kills?.Text = $"{deaths}";
        other.towerKills?.Text = $"{data.Int("t")}";
    }

    void ProcessMiniMapUpdate(Fields data) =>
        miniMap?.UpdateMiniMapEntries(data.Int("id"), data.Point("x", "y"), data.Int("c") == 1 ? "#FF0000" : Color.White);

    void ProcessTimeUpdate(Fields data)
    {
        // Positive when the client's clock is behind: at 100 with 103 from the server, late is 3
        // and the clock jumps to 103.
        float late = data.Float("t") - time;
        time += late;
        // The first update only sets the clock. Its difference is measured from a clock never set
        // by the server, so it must not shorten the legends' waits.
        if (knowsTime)
            foreach (var legend in legends.Values) // they wait by the game's clock, which stands still in a pause
            {
                legend.timeRespawned -= late;
                legend.timeTillRespawn -= late;
            }
        knowsTime = true;
    }

    void ProcessMessage(Fields data) => Hud.instance?.messageOverlay?.Init(data.Text("message") ?? "", data.Float("t", 3));

    void ProcessLittleMessage(Fields data)
    {
        // The localized text is a format string, and "u" fills its {0}. An empty or missing
        // message is ignored.
        if (data.Text("message") is { Length: > 0 } message)
            infoFeed?.NewInfo(string.Format(Localization.Localize(message), data.Text("u")));
    }

    void ProcessBoughtItem(Fields data)
    {
        int item = data.Int("item");
        // Without a room the comparison is with null and gives false, so the purchase counts as an
        // ally's.
        bool isOwn = data.Int("pID") == SFSManager.gameRoom?.Player;
        // Past purchases make no noise while catching up, but they still reach the feed below.
        if (!IsCatchingUp)
            SoundManager.PlaySoundInterface(isOwn ? "OldBuyItem" : "AllyBuyItem", mixerGroup: SoundManager.MIXER_GROUP.UI);
        var unit = FindUnit(data.Int("id"));
        // The profile display shows the selected unit, so it changes only when the player's own
        // purchase was for that unit.
        if (isOwn && unit != null && unit == UserInterface.instance?.selectedUnit)
            CommandHud.instance?.hudProfileDisplay?.NewItemPurchase(item, data.Int("s"));
        if (unit != null)
            infoFeed?.NewInfo(unit.Portrait, ItemIcons.Of(item));
    }

    void ProcessPurchaseFailure(Fields data)
    {
        SoundManager.PlaySoundInterface("NoCash", mixerGroup: SoundManager.MIXER_GROUP.UI);
        Hud.instance?.messageOverlay?.Init(data.Text("r") ?? "", 3);
    }

    void ProcessLevelMessage(Fields data) =>
        Hud.instance?.levelMessage?.ShowMessage(data.Text("message"), data.Bool("requiresConfirmToDismiss"));

    void ProcessLevelCommand(Fields data)
    {
        // A level without a manager has nobody to take the command, so it is dropped.
        if (levelManager.Exists())
            levelManager.ProcessCommand(data);
    }

    void ProcessStoryMessage(Fields data)
    {
        // "c" clears the messages and ends here, so any text sent along with it is not shown.
        if (data.Has("c"))
        {
            StoryMessage.ClearAll();
            return;
        }
        // The voice key also goes into the localization of the text. Without "t" the value is 4,
        // and the message is forced to show unless "f" says otherwise.
        string? voice = data.Text("s");
        StoryMessage.QueueMessage(
            Localization.Localize(data.Text("m") ?? "", voice ?? ""),
            voice,
            data.Float("t", 4),
            data.Float("d"),
            forceShow: data.Bool("f", true)
        );
    }

    // Interface modifications by the server's name for them, and whether each is sustained.
    static readonly Dictionary<string, (UserInterface.InterfaceModification Kind, bool IsSustained)> modifications = new()
    {
        ["hide"] = (UserInterface.InterfaceModification.HIDE, true),
        ["show"] = (UserInterface.InterfaceModification.SHOW, true),
        ["normal"] = (UserInterface.InterfaceModification.SHOW, false),
        ["pointAt"] = (UserInterface.InterfaceModification.POINT_AT, false),
        ["pointAtThumb"] = (UserInterface.InterfaceModification.POINT_AT_THUMB, false),
        ["highlight"] = (UserInterface.InterfaceModification.HIGHLIGHT, true),
        ["disabled"] = (UserInterface.InterfaceModification.DISABLED, false),
        ["enabled"] = (UserInterface.InterfaceModification.ENABLED, false),
    };

    void ProcessInterface(Fields data)
    {
        string word = data.Text("m") ?? "";
        // A word missing from the table changes no element. The hand is handled separately below,
        // so one message can do both.
        if (data.Text("e") is { } element && modifications.TryGetValue(word, out var change))
            UserInterface.instance?.AddInterfaceModification(element, change.Kind, change.IsSustained, data.Float("d"));
        if (!data.Has("u") || UserInterface.instance?.pointAtInterface is not { } hand)
            return;
        int unit = data.Int("u");
        // "highlight" leaves the hand's pointing alone and switches the unit's highlight by "h".
        // For any other word -1 takes the hand away, and other ids make it point.
        if (word == "highlight")
            hand.HighlightUnit(unit, data.Bool("h"));
        else if (unit == -1)
            hand.Disable();
        else
            hand.PointAtUnit(unit);
    }

    static void ProcessAnalytics(Fields data)
    {
        string? name = data.Text("e");
        Log.Debug($"Track server analytics event: {name}");
        Tracker.Track(Event.server_event, new Parameter("event", name));
        // Every event is tracked, but these two names also record that the scripted part of the
        // tutorial is finished.
        if (name is "tutorial_wait_to_destroy_reactor" or "tutorial1_init_tutorial")
            OnboardingManager.SetFinishedScriptedPartOfTutorial();
    }

    static void ProcessMusicChange(Fields data)
    {
        if (data.Bool("s"))
            BackgroundMusicHandler.instance?.PlayDragon();
        else
            BackgroundMusicHandler.instance?.DragonKilled();
    }

    static void ProcessDebugText(Fields data) => Hud.instance?.debugText?.AddEntry(data.Text("text"));

    void NewTeammatePing(Fields data)
    {
        // The ping is dropped only when both coordinates are missing.
        if (!data.Has("px") && !data.Has("py"))
            return;
        // Without a player name the ping is shown with no text.
        string? message = data.Text("un") is { } player ? $"{player} {Localization.Localize("requests help!")}" : null;
        NewPingNotification(data.Point("px", "py"), pingColor, message);
    }
}
