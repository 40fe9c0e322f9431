using static TownTutorialManager;

// The player gives the archer a lane and starts a first real match.
static class SecondMatchChapter
{
    public static ScriptedStep[] Write() =>
        [
            new()
            {
                id = "Go to the altar",
                dialogue = "Time for a real match, five against five. Click the Battle Altar!",
                voiceOver = "match-altar",
                panToTransform = InTown.Place("altar"),
                cameraPanSpeed = 5,
                buttonToHit = InTown.House("altar"),
                buttonToHitAsWell = InTown.Sign("altar"),
                transitionIfInMenu = () => PlayMenu.instance?.Owner,
            },
            new()
            {
                id = "Choose the archer",
                dialogue = "The bottom lane is free. Give it to the archer!",
                voiceOver = "match-lane",
                dialogueEdge = PopUpMessage.EdgeToStickTo.BOTTOM_RIGHT, // beside the legends
                menuToShow = () => PlayMenu.instance,
                runOnEnter = ShowLane,
                buttonToHit = ChooseArcher,
                checkForTransition = GoOnWithFullTeam,
                runOnExit = SendOff,
            },
        ];

    static Button? ChooseArcher() =>
        PlayMenu
            .instance?.selectChampionScreen.Owner.FindAllBelow<LanePickerCell>()
            .Find(cell => cell.card.champion?.ChampionClass == "elvenArcher")
            ?.choice;

    static void GoOnWithFullTeam()
    {
        string? inLane = Loadout.GetChampionKeyFromPosition(LaneToFill);
        if (inLane == Archer?.Key)
            TownTutorialManager.instance!.Transition();
        else if (inLane is not (null or "")) // a late answer of the server has filled the lane
        {
            GetLoadoutReadyToSet();
            ShowLane();
        }
    }

    static void ShowLane()
    {
        PlayMenu.instance?.Load();
        PlayMenu.instance?.ShowSelectChampionScreen(LaneToFill);
    }

    // From here on the play menu works as always, and the hand stays until the player has gone.
    static void SendOff()
    {
        if (PlayMenu.IsEmpty(LaneToFill)) // the player has left the chapter
            return;
        PopUpMessage.ShowMessage(
            Localization.Localize("Everybody is in place. Press PLAY, and mind the towers!"),
            isAnnouncer: true,
            timeToShow: 8,
            edge: PopUpMessage.EdgeToStickTo.BOTTOM_LEFT
        );
        TownTutorialManager.instance!.ExpectToPlay();
    }
}
