// The player's legends, to choose one for a lane. It lies in the play menu, which reloads it.
sealed class SelectChampionScreen : Component
{
    // Places in a row of the list.
    const int Columns = 6;

    // The lane for which the player chooses.
    public string position = "top";

    public required Label title;
    public required RowList<LanePickerCell> list;

    // The lane and its legend for which the list was last built.
    (string, string?) shownFor;

    protected override void Activated() => Run(LoadNext());

    // A frame after the rest of the play menu, or both together would make it hitch.
    IEnumerable<Wait> LoadNext()
    {
        yield return Wait.EndOfFrame;
        yield return Wait.Frame;
        Load();
    }

    public void Load()
    {
        if (!IsRunning)
            return;
        string lane = Localization.Localize(PlayMenu.PositionToTitle(position).ToUpperInvariant());
        title.Text = $"{lane} {Localization.Localize("LANE")}";
        List<Champion> legends = [.. Sorted()];
        int rows = Math.Max((legends.Count + Columns - 1) / Columns, (int)MathF.Round(list.Element.Size.Y / LanePickerScreen.CellHeight));
        list.Show(Enumerable.Range(0, rows * Columns).Select(legends.ElementAtOrDefault), Show);
        var choice = (position, Loadout.GetChampionKeyFromPosition(position));
        if (choice != shownFor) // the lane's legend is now at the top
            list.Element.Find<ScrollView>()!.Position = Vector2.UnitY;
        shownFor = choice;
    }

    void Show(LanePickerCell cell, Champion? legend)
    {
        var card = cell.card;
        card.Load(legend);
        cell.free.Active = legend == null;
        cell.choice.Owner.Active = legend != null;
        if (legend == null)
            return;
        bool isHere = IsHere(legend);
        card.card.IsChosen = isHere;
        card.selectButtonText!.Text = Localization.Localize(isHere ? "CUSTOMIZE" : "SELECT").ToUpperInvariant();
        card.actionButton.Action = cell.choice.Action = isHere ? card.ShowProfile : () => SetPosition(legend, position);
    }

    IEnumerable<Champion> Sorted()
    {
        bool isTutorial = TownTutorialManager.IsInTownTutorial();
        return State
            .champions.t.Values.Where(legend => !(isTutorial && legend.ChampionClass is "blueNinja" or "healer"))
            .Order(Comparer<Champion>.Create(Compare));

        int Compare(Champion one, Champion other)
        {
            int byUse = Place(one) - Place(other);
            return byUse != 0 ? byUse : (other.PowerLevel ?? 0).CompareTo(one.PowerLevel ?? 0);
        }

        int Place(Champion legend) =>
            ((isTutorial ? legend.ChampionClass == "elvenArcher" : IsHere(legend)) ? 0 : 4)
            + (TrainingMenu.GetTrainingForChampion(legend) != null ? 2 : 0)
            + (PlayMenu.IsChampionInLoadout(legend) ? 1 : 0);
    }

    bool IsHere(Champion legend) => Loadout.GetChampionKeyFromPosition(position) == legend.Key;

    // A legend that comes from another lane leaves that lane empty, and the picker then turns to it.
    public void SetPosition(Champion championSelected, string position)
    {
        Log.Info($"Displacing: {Loadout.GetChampionFromPosition(position)?.Name}");
        bool wasMoved = PlayMenu.IsChampionInLoadout(championSelected);
        foreach (string lane in Loadout.positionAbreviations)
            if (Loadout.GetChampionKeyFromPosition(lane) == championSelected.Key)
                Loadout.SetChampionKeyFromPosition(lane, "");
        Loadout.SetChampionKeyFromPosition(position, championSelected.Key);
        if (Party.PlaysNextMatch())
            SendPartyLoadout();
        else
        {
            State.loadout.NoteEdit();
            if (!wasMoved) // a move empties a lane: it is sent with the next choice or before the match
                SendEdits();
        }
        var menu = PlayMenu.instance!;
        this.position = menu.FindEmptyLane() ?? position;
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

    // Sends what the server does not know yet, and goes on once it does.
    public void SendEdits(Action? then = null)
    {
        if (!State.loadout.HasUnsentEdits)
        {
            then?.Invoke();
            return;
        }
        int edit = State.loadout.RequestNumber();
        var menu = PlayMenu.instance!;
        menu.isWaitingForLoadoutSetRequest = true;
        LoadoutApi.EditLoadout(
            State.loadout.t.Key,
            State.loadout.t,
            answer =>
            {
                menu.isWaitingForLoadoutSetRequest = false;
                bool isLastEdit = State.loadout.IsLatestRequest(edit);
                if (isLastEdit && answer != null && answer.Key == State.loadout.t.Key)
                    State.loadout.Replace(answer);
                then?.Invoke();
            },
            (status, _) =>
            {
                menu.isWaitingForLoadoutSetRequest = menu.isWaitingForMatchResponse = false;
                MessagePrompt.ShowMessage(Localization.Localize("Unable to set loadout. Please try again.", "unable_set_loadout"));
                if (then != null && status < ConnectToGameController.ServerError)
                    State.loadout.Update(true); // what is turned down would keep the player from every match
            }
        );
    }
}
