/*
 * Lets the player fill the lanes of a loadout from a grid of legend cards. Load fills the grid
 * when the screen is activated and when the legends change, and gives each card its action. A
 * press on a legend outside the current lane leads to SetPosition, which changes the loadout
 * locally and moves on to an empty lane. In a basic party each choice is sent at once; otherwise
 * two counters track what the server has yet to learn, and SendEdits brings it up to date.
 */
using Quorvale;
using Quorvale.Api;
using Quorvale.Api.Model;

/// The player's legends, to choose one for a lane. It lies in the play menu.
sealed class SelectChampionScreen : Component
{
    /// The lane for which the player chooses.
    public string position = "top";

    public required Label title;

    /// Counts the player's changes of the lanes, and those of which the server knows.
    int edits,
        knownEdits;

    public static SceneObject Create(Place place)
    {
        var title = Texts.Heading("", Place.TopLeft(22, 12, 700, 30));
        return new("Legends", place)
        {
            new SelectChampionScreen { title = title.Label },
            Kit.Piece("panel"),
            title,
            Lists.Grid(Place.Fill(14, 48, 12, 12), 138, 204, Pick()),
        };
    }

    /// A legend with what a press does.
    static SceneObject Pick()
    {
        var avatar = ChampionAvatarCard.Create(Place.Top(0, 10, 126, 166), 1.15f, isPortrait: true);
        var word = Texts.Name("", Place.Fill(6, 0, 6, 3), TextAlign.Center);
        word.Label.Size = 15;
        avatar.Add(new SceneObject("Choice", Place.Bottom(0, -22, 118, 34)) { Kit.Piece("button-second"), word });
        // Show later writes SELECT or CUSTOMIZE through this reference.
        avatar.Find<ChampionAvatarCard>()!.selectButtonText = word.Label;
        return new("Legend", Place.Center(138, 204)) { avatar };
    }

    /// <summary>
    /// Load ignores changes that arrive while the screen is not running, so Activated has to load
    /// again.
    /// </summary>
    protected override void FirstStep() => State.champions.AddListener(Load);

    protected override void Activated() => Load();

    public void Load()
    {
        if (!IsRunning)
            return;
        string lane = Localization.Localize(PlayMenu.PositionToTitle(position)).ToUpperInvariant();
        title.Text = $"{lane} {Localization.Localize("LANE")}";
        // Cells hidden by an earlier load must be found too, or each load would clone new ones in
        // their place.
        var cards = Owner.FindAllBelow<ChampionAvatarCard>(withInactive: true);
        int used = 0;
        foreach (var legend in Sorted())
        {
            // With 1 cell and 3 legends, two clones are made; if 2 legends remain later, the third
            // cell is hidden below and kept for reuse.
            if (used == cards.Count)
                cards.Add(Copy(cards[0]));
            Show(cards[used++], legend);
        }
        foreach (var card in cards.Skip(used))
            card.Owner.Parent!.Active = false;
    }

    /// <summary>
    /// Clones the whole cell around the card, since that is what the grid lays out and what Load
    /// hides.
    /// </summary>
    static ChampionAvatarCard Copy(ChampionAvatarCard card)
    {
        var original = card.Owner.Parent!;
        var copy = original.Clone();
        original.Parent!.Add(copy);
        return copy.FindBelow<ChampionAvatarCard>(withInactive: true)!;
    }

    void Show(ChampionAvatarCard card, Champion legend)
    {
        bool isHere = IsHere(legend);
        card.Owner.Parent!.Active = true;
        card.Load(legend);
        card.card.IsChosen = isHere;
        card.selectButtonText!.Text = Localization.Localize(isHere ? "CUSTOMIZE" : "SELECT").ToUpperInvariant();
        // The press keeps the lane of this load, even if position has changed by then.
        string lane = position;
        card.actionButton.Action = isHere
            ? () => ChampionMenu.instance.Load(legend, isSpendingGems: false, isAbleToSwapThroughLegends: false)
            : () => SetPosition(legend, lane);
    }

    /// <summary>
    /// False sorts before true, so after the lane's own legend come those not training, then those
    /// without a lane, then the stronger. A free legend of power 5 thus stands before one of power
    /// 9 that holds another lane. The tutorial leaves out two classes and puts the elvenArcher
    /// first.
    /// </summary>
    IEnumerable<Champion> Sorted()
    {
        bool isTutorial = TownTutorialManager.IsInTownTutorial();
        return State
            .champions.t.Values.Where(legend => !(isTutorial && legend.ChampionClass is "blueNinja" or "healer"))
            .OrderByDescending(legend => isTutorial ? legend.ChampionClass == "elvenArcher" : IsHere(legend))
            .ThenBy(legend => TrainingMenu.GetTrainingForChampion(legend) != null)
            .ThenBy(legend => Loadout.GetChampionPosition(legend) != null)
            .ThenByDescending(legend => legend.PowerLevel ?? 0);
    }

    bool IsHere(Champion legend) => Loadout.GetChampionKeyFromPosition(position) == legend.Key;

    /// The legend leaves the lane in which it was, and the next choice is for that.
    public void SetPosition(Champion championSelected, string position)
    {
        Log.Info($"Displacing: {Loadout.GetChampionFromPosition(position)?.Name}");
        // Clearing comes before setting, or it would wipe the new entry as well. A legend moved
        // from one lane to another leaves the first empty, and the legend it displaces ends up
        // without a lane.
        foreach (string lane in Loadout.positionAbreviations)
            if (Loadout.GetChampionKeyFromPosition(lane) == championSelected.Key)
                Loadout.SetChampionKeyFromPosition(lane, "");
        Loadout.SetChampionKeyFromPosition(position, championSelected.Key);
        if (Party.IsInBasicParty())
            SendPartyLoadout();
        else
        {
            NoteEdit();
            if (!Array.Exists(Loadout.positionAbreviations, PlayMenu.IsEmpty))
                SendEdits();
        }
        var menu = PlayMenu.instance!;
        // With no lane left empty, the screen stays on the lane just filled.
        menu.ShowSelectChampionScreen(menu.FindEmptyLane() ?? position);
        menu.Load();
    }

    static void SendPartyLoadout()
    {
        State.partyLoadout.InvalidateSentRequests();
        LoadoutApi.EditLoadout(
            State.currentParty.t.TeamALoadoutKey,
            Loadout.GetActiveLoadout(),
            answer =>
            {
                if (answer != null)
                    State.partyLoadout.Set(answer);
            }
        );
    }

    /// The server hears of it with the next choice that leaves no lane empty, or before the match.
    public void NoteEdit()
    {
        // Any change of the lanes outside a party has to be counted here, or SendEdits finds the
        // counters equal and sends nothing.
        edits++;
        State.loadout.InvalidateSentRequests(); // what it answers now is older
    }

    /// Sends what the server does not know yet, and goes on once it does.
    public void SendEdits(Action? then = null)
    {
        if (knownEdits == edits)
        {
            then?.Invoke();
            return;
        }
        // Remembers the count at sending. If 3 is sent and the player makes a fourth edit
        // meanwhile, the answer sets knownEdits to 3 but is not stored over the newer lanes, and
        // the next call sends again.
        int sent = edits;
        var menu = PlayMenu.instance!;
        menu.isWaitingForLoadoutSetRequest = true;
        LoadoutApi.EditLoadout(
            State.loadout.t.Key,
            State.loadout.t,
            answer =>
            {
                menu.isWaitingForLoadoutSetRequest = false;
                knownEdits = sent;
                if (answer != null && sent == edits)
                {
                    State.loadout.InvalidateSentRequests();
                    State.loadout.Set(answer);
                }
                then?.Invoke();
            },
            (_, _) =>
            {
                // knownEdits stays as it was, so the next call tries again; then is not run.
                menu.isWaitingForLoadoutSetRequest = menu.isWaitingForMatchResponse = false;
                MessagePrompt.ShowMessage(Localization.Localize("Unable to set loadout. Please try again.", "unable_set_loadout"));
            }
        );
    }
}
