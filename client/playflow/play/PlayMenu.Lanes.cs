// The lanes and the legends in them.
sealed partial class PlayMenu
{
    public static string PositionToTitle(string? position)
    {
        int number = Array.IndexOf(Loadout.positionAbreviations, position);
        return number < 0 ? "" : Loadout.positionTitles[number];
    }

    public static bool IsUsedPositionAtThisLegendNumber(string position, int legends) =>
        Array.IndexOf(Loadout.useOrder, position) < legends;

    public static bool IsChampionInLoadout(Champion? legend) => Loadout.GetChampionPosition(legend) != null;

    int GetNumLegends() => gameMode == GAME_MODES.LEVEL ? level?.NumLegends ?? 5 : 5;

    // Considers only the lanes played in this match.
    public string? FindEmptyLane()
    {
        int legends = GetNumLegends();
        return Array.Find(Loadout.useOrder, lane => IsUsedPositionAtThisLegendNumber(lane, legends) && IsEmpty(lane));
    }

    public static bool IsEmpty(string position) => Loadout.GetChampionKeyFromPosition(position) is null or "";

    void BindLaneCards()
    {
        for (int i = 0; i < selectChampionCards.Length; i++)
        {
            string position = Loadout.positionAbreviations[i];
            var card = selectChampionCards[i];
            card.SetLane(Loadout.positionTitles[i]);
            card.selectButton.Action = card.emptyButton.Action = () => ShowSelectChampionScreen(position);
        }
    }

    public void ShowSelectChampionScreen(string position)
    {
        selectChampionScreen.position = position;
        selectChampionScreen.Load();
        for (int i = 0; i < selectChampionCards.Length; i++)
            selectChampionCards[i].glow.Active = Loadout.positionAbreviations[i] == selectChampionScreen.position;
    }

    public void Load()
    {
        if (!IsRunning)
            return;
        int legends = GetNumLegends();
        for (int i = 0; i < selectChampionCards.Length; i++)
        {
            string position = Loadout.positionAbreviations[i];
            selectChampionCards[i].Owner.Active = IsUsedPositionAtThisLegendNumber(position, legends);
            ShowLegendAt(position, selectChampionCards[i].Load);
        }
        if (!IsUsedPositionAtThisLegendNumber(selectChampionScreen.position, legends))
            selectChampionScreen.position = Loadout.useOrder[0];
        ShowSelectChampionScreen(selectChampionScreen.position);
        hasLegendsThatLookAlike = Loadout.DoesLoadoutContainAnyLegendsOfSameTypeAndSameSkin(Loadout.GetActiveLoadout(), legends);
    }

    // Calls `show` with the lane's legend, and again with the latest record if it belongs to another party member, who may have changed it.
    public static void ShowLegendAt(string position, Action<Champion?> show)
    {
        string? key = Loadout.GetChampionKeyFromPosition(position);
        show(Loadout.GetChampionFromCacheOrProfile(key));
        if (key is null or "" || State.champions.t.ContainsKey(key) || !Party.PlaysNextMatch())
            return;
        ChampionApi.GetChampion(
            key,
            answer =>
            {
                if (answer?.Key == null)
                    return;
                State.championCache[answer.Key] = answer;
                if (Loadout.GetChampionKeyFromPosition(position) == key)
                    show(answer);
            }
        );
    }

    // Every loadout has five legends, also for matches with fewer.
    void FillEmptySpotIfInALessThan5ModeAndNoParty()
    {
        int legends = GetNumLegends();
        if (legends >= 5 || Party.PlaysNextMatch())
            return;
        foreach (string position in Loadout.useOrder)
        {
            if (IsUsedPositionAtThisLegendNumber(position, legends) || !IsEmpty(position))
                continue;
            if (State.champions.t.Values.LastOrDefault(legend => !IsChampionInLoadout(legend)) is not { } spare)
                continue;
            Loadout.SetChampionKeyFromPosition(position, spare.Key);
            State.loadout.NoteEdit();
            if (!Array.Exists(Loadout.positionAbreviations, IsEmpty))
                selectChampionScreen.SendEdits(); // or the next poll would undo the move that emptied this lane
            selectChampionScreen.Load();
        }
    }
}
