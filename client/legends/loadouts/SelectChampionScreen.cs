using Quorvale;
using Quorvale.Api;
using Quorvale.Api.Model;

// The player's legends, to choose one for a lane. It lies in the play menu.
sealed class SelectChampionScreen : Component
{
    const float CellWidth = 139,
        CellHeight = 268;

    // Places in a row of the list.
    const int Columns = 6;

    // The lane for which the player chooses.
    public string position = "top";

    public required Label title;
    public required ScrollView list;

    // Counts the player's changes of the lanes, and those of which the server knows.
    int edits,
        knownEdits;

    public static SceneObject Create(Place place)
    {
        var title = Texts.Heading("", Place.TopLeft(22, 12, 700, 30));
        var list = Lists.Grid(Place.Fill(18, 50, 8, 14), CellWidth, CellHeight, Cell());
        return new("Legends", place)
        {
            new SelectChampionScreen { title = title.Label, list = list.Find<ScrollView>()! },
            Kit.Piece("panel"),
            title,
            list,
        };
    }

    // A legend with what a press does, and the free place that is there without one.
    static SceneObject Cell()
    {
        static Place Card() => Place.Top(3, 10, CellWidth - 9, 204);
        var avatar = ChampionAvatarCard.Create(Card(), 1.15f, isPortrait: true);
        var card = avatar.Find<ChampionAvatarCard>()!;
        var choice = Buttons.Second("", Place.Bottom(0, -52, CellWidth - 9, 46));
        (choice.Name, choice.Label.Size) = ("Choice", 15);
        card.selectButtonText = choice.Label;
        avatar.Add(choice);
        var free = new SceneObject("Free", Card()) { new Image(Kit.PieceNamed("card-empty")) { CornerScale = 1.15f } };
        return new("Legend", Place.Center(CellWidth, CellHeight)) { free, avatar };
    }

    protected override void FirstStep() => State.champions.AddListener(Load);

    protected override void Activated()
    {
        Load();
        LanguageSelectMenu.OnLanguageChanged += Load;
    }

    protected override void Deactivated() => LanguageSelectMenu.OnLanguageChanged -= Load;

    public void Load()
    {
        if (!IsRunning)
            return;
        string lane = Localization.Localize(PlayMenu.PositionToTitle(position)).ToUpperInvariant();
        title.Text = $"{lane} {Localization.Localize("LANE")}";
        List<Champion> legends = [.. Sorted()];
        int rows = Math.Max((legends.Count + Columns - 1) / Columns, (int)MathF.Round(list.Owner.Size.Y / CellHeight));
        var cells = list.Content.Children;
        while (cells.Count < rows * Columns)
            list.Content.Add(Cell());
        for (int i = 0; i < cells.Count; i++)
        {
            cells[i].Active = i < rows * Columns;
            Show(cells[i], legends.ElementAtOrDefault(i));
        }
    }

    void Show(SceneObject cell, Champion? legend)
    {
        var card = cell.FindBelow<ChampionAvatarCard>(withInactive: true)!;
        card.Load(legend);
        cell.FindChild("Free")!.Active = legend == null;
        if (legend == null)
            return;
        bool isHere = IsHere(legend);
        card.card.IsChosen = isHere;
        card.selectButtonText!.Text = Localization.Localize(isHere ? "CUSTOMIZE" : "SELECT").ToUpperInvariant();
        card.actionButton.Action = cell.FindChild("Choice")!.Button.Action = isHere
            ? card.ShowProfile
            : () => SetPosition(legend, position);
    }

    IEnumerable<Champion> Sorted()
    {
        bool isTutorial = TownTutorialManager.IsInTownTutorial();
        return State
            .champions.t.Values.Where(legend => !(isTutorial && legend.ChampionClass is "blueNinja" or "healer"))
            .OrderByDescending(legend => isTutorial ? legend.ChampionClass == "elvenArcher" : IsHere(legend))
            .ThenBy(legend => TrainingMenu.GetTrainingForChampion(legend) != null)
            .ThenBy(PlayMenu.IsChampionInLoadout)
            .ThenByDescending(legend => legend.PowerLevel ?? 0);
    }

    bool IsHere(Champion legend) => Loadout.GetChampionKeyFromPosition(position) == legend.Key;

    // The legend leaves the lane in which it was, and the next choice is for that.
    public void SetPosition(Champion championSelected, string position)
    {
        Log.Info($"Displacing: {Loadout.GetChampionFromPosition(position)?.Name}");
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

    // The server hears of it with the next choice that leaves no lane empty, or before the match.
    public void NoteEdit()
    {
        edits++;
        State.loadout.InvalidateSentRequests(); // what it answers now is older
    }

    // Sends what the server does not know yet, and goes on once it does.
    public void SendEdits(Action? then = null)
    {
        if (knownEdits == edits)
        {
            then?.Invoke();
            return;
        }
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
                menu.isWaitingForLoadoutSetRequest = menu.isWaitingForMatchResponse = false;
                MessagePrompt.ShowMessage(Localization.Localize("Unable to set loadout. Please try again.", "unable_set_loadout"));
            }
        );
    }
}
