/*
 * Scripts one chapter of the town tutorial as an array of steps made of texts and delegates. The
 * first three steps lead to an unlocked house, the next two to a legend in training, and the last
 * four only explain, so they carry no transition check. Nothing is stored here: House, IsHouseOpen
 * and IsTrainingOrCannot are worked out from BuildingRecord, State.training and the open menu
 * whenever a step's delegate asks. The steps thus follow the player's real progress, whatever
 * order the player acts in. The last step names the onboarding step that comes next.
 */
using static OnboardingManager;
using static TownTutorialManager;

// The player opens a first training house and sends somebody to train there.
static class TrainingChapter
{
    /// <summary>
    /// Whatever depends on House is wrapped in a lambda, because the answer can change between
    /// building the array and showing a step: with no house unlocked House gives "gym", later it
    /// gives the unlocked one. The library, market and altar are fixed, so their InTown.Place
    /// results are handed over directly.
    /// </summary>
    public static ScriptedStep[] Write() =>
        [
            new()
            {
                // This step and the next two test IsHouseOpen, so the condition already holds in
                // all three for a player who comes back with an unlocked house. The unlocking step
                // also accepts zero keys, as nothing could be unlocked then.
                id = "A key",
                dialogue = "What a match! And look what fell out of the core: a key!",
                voiceOver = "train-key",
                spriteToShowWithMessage = Kit.IconNamed("key"),
                checkForTransition = () => GoOnIf(IsHouseOpen),
            },
            new()
            {
                id = "Go to the house",
                dialogue = "It fits the gym. Click it, the door has been shut since spring!",
                voiceOver = "train-house",
                panToTransform = () => InTown.Place(House)(),
                cameraPanSpeed = 8,
                buttonToHit = () => InTown.House(House)(),
                buttonToHitAsWell = () => InTown.Sign(House)(),
                transitionIfInMenu = Interior,
                checkForTransition = () => GoOnIf(IsHouseOpen),
            },
            new()
            {
                id = "Unlock it",
                dialogue = "Turn the key!",
                voiceOver = "train-unlock",
                dialogueEdge = PopUpMessage.EdgeToStickTo.TOP,
                menuToShow = Room,
                buttonToHit = () => Interior()?.FindBelow<UnlockBuildingPanel>()?.unlockButton,
                checkForTransition = () => GoOnIf(IsHouseOpen || BuildingRecord.Keys == 0),
            },
            new()
            {
                id = "Choose an attribute",
                dialogue = "A legend who trains here comes back stronger. Press TRAIN!",
                voiceOver = "train-station",
                dialogueEdge = PopUpMessage.EdgeToStickTo.BOTTOM_LEFT, // beside the banner that says what is open now
                menuToShow = Room,
                buttonToHit = () => Interior()?.FindBelow<TrainingDisplay>()?.startTrainingCard.FindBelow<Button>(),
                transitionIfInMenu = () => TrainingMenu.instance?.Owner,
                checkForTransition = () => GoOnIf(IsTrainingOrCannot),
            },
            new()
            {
                id = "Choose a legend",
                dialogue = "The top name on the list has volunteered. Brave face, please!",
                voiceOver = "train-legend",
                dialogueEdge = PopUpMessage.EdgeToStickTo.BOTTOM_RIGHT, // below the list
                menuToShow = () => IsTrainingOrCannot ? Room() : TrainingMenu.instance,
                buttonToHit = FirstWhoCanTrain,
                checkForTransition = () => GoOnIf(IsTrainingOrCannot),
            },
            new()
            {
                id = "It takes time",
                dialogue = "Training goes on while you fight, sleep or have lunch. A green tick on the house says that it is over.",
                voiceOver = "train-time",
                menuToShow = Room,
            },
            new()
            {
                id = "Other houses",
                dialogue = "The other houses teach other things. Every few levels you find another key.",
                voiceOver = "train-others",
                panToTransform = InTown.Place("library"),
                cameraPanSpeed = 6,
            },
            new()
            {
                id = "Market",
                dialogue = "The tailor and the market are open all day. So is the fountain, but please don't.",
                voiceOver = "train-market",
                panToTransform = InTown.Place("market"),
                cameraPanSpeed = 8,
            },
            new()
            {
                id = "The HUD comes back",
                dialogue = "Your level, your season and your purse are up here. Now all you need is a name!",
                voiceOver = "train-hud",
                panToTransform = InTown.Place("altar"),
                cameraPanSpeed = 5,
                stepToSet = OnboardingStep.SetUsernameAndLootBoxes,
            },
        ];

    // The training house of this chapter: the one that the player has unlocked already, or else the gym.
    static string House => Keeper.TrainingHouses.FirstOrDefault(BuildingRecord.IsUnlocked) ?? "gym";

    // Also after a break: whoever has turned the key goes on in the house.
    static bool IsHouseOpen => BuildingRecord.IsUnlocked(House);

    /// <summary>
    /// Looked up anew at each call for the current House. It can be null, so callers chain with ?.
    /// and then offer no button or menu.
    /// </summary>
    static SceneObject? Interior() => BuildingInterior.Find(House);

    /// <summary>
    /// The menu sits on the interior's own object, not below it like the panels.
    /// </summary>
    static Menu? Room() => Interior()?.Find<Menu>();

    // Whether a legend trains, or none can, for lack of coins for instance: the player must not be stuck here.
    static bool IsTrainingOrCannot =>
        State.training.t.Training is { Count: > 0 }
        || !IsHouseOpen
        || TrainingMenu.instance is { IsRunning: true } menu && menu.IsMenuFullyOpen() && FirstWhoCanTrain() == null;

    /// <summary>
    /// Takes the first card whose button is both interactable and on an active object; if the first
    /// is disabled and the second hidden, the third is returned. Null means either that there is no
    /// training menu or that no card is usable, so IsTrainingOrCannot makes sure that the menu is
    /// running and fully open before it reads null as "nobody can train".
    /// </summary>
    static Button? FirstWhoCanTrain() =>
        TrainingMenu
            .instance?.Owner.FindAllBelow<TrainingCard>()
            .Find(card => card.beginTrainingButton is { IsInteractable: true, Owner.IsActive: true })
            ?.beginTrainingButton;
}
