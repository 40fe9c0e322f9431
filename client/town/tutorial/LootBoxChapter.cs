/*
 * Scripts the gift and opening of two loot boxes, then the equipping of a reward and the farewell.
 * The first step requests the boxes from the server, and later steps watch the answer and the
 * state of the loot box menus each frame. The helpers below the list turn those states into
 * conditions, so that a refused gift, a stalled opening or an empty stock moves the lesson on
 * instead of holding the player. Leaving the last step ends the onboarding.
 */
using static TownTutorialManager;

// The player, who has a name now, opens two loot boxes. After this chapter the whole town is open.
static class LootBoxChapter
{
    // An opening that shows no reward by then has failed.
    const float LongestOpening = 20;

    public static ScriptedStep[] Write() =>
        [
            new()
            {
                // The request goes out on entry and is answered later. If it is refused,
                // HasNoLootBoxesToGive turns true and both opening steps pass by themselves.
                id = "A present",
                dialogue = "What a name! It deserves a present. Or two.",
                voiceOver = "loot-present",
                spriteToShowWithMessage = Kit.IconNamed("loot-box"),
                runOnEnter = () => TownTutorialManager.instance!.GiveLootBoxesAtEndOfTutorial(),
            },
            new()
            {
                id = "Go to the platform",
                dialogue = "They have just been delivered. Click the platform!",
                voiceOver = "loot-platform",
                dialogueEdge = PopUpMessage.EdgeToStickTo.TOP, // the platform stands low
                panToTransform = InTown.Place("market"),
                cameraPanSpeed = 6,
                buttonToHit = InTown.House("loot-platform"),
                buttonToHitAsWell = InTown.Sign("loot-platform"),
                transitionIfInMenu = () => LootBoxMenu.instance?.Owner,
            },
            new()
            {
                id = "Open the first",
                dialogue = "Stand back and click the box!",
                voiceOver = "loot-open",
                dialogueEdge = PopUpMessage.EdgeToStickTo.TOP,
                menuToShow = () => LootBoxMenu.instance,
                buttonToHit = FirstBox,
                transitionIfInMenu = () => Opening?.Owner,
                checkForTransition = () => GoOnIf(HasNoLootBoxesToGive),
            },
            new()
            {
                id = "Open the second",
                menuToShow = MenuWithBoxes,
                buttonToHit = () => IsOpening ? Opening?.openNextButton : FirstBox(),
                leavesOn = IsOnReward,
                transitionIfEnabled = () => Opening?.getMoreChestsButton,
                checkForTransition = () => GoOnIf(HasNoLootBoxesToGive || HasFailed || HasOpenedAll),
            },
            new()
            {
                id = "Put it on",
                dialogue = "This one is for your legend. Press EQUIP and admire the result!",
                voiceOver = "loot-equip",
                dialogueEdge = PopUpMessage.EdgeToStickTo.TOP,
                menuToShow = MenuWithBoxes,
                leavesOn = IsOnReward,
                checkForTransition = () => GoOnIf(!HasLookToEquip),
            },
            new()
            {
                id = "Time to look at it",
                menuToShow = MenuWithBoxes,
                leavesOn = IsOnReward,
                shouldAutoTransitionWithoutOkay = true,
                transitionTime = 3,
            },
            new()
            {
                id = "Goodbye",
                dialogue = "That is all I know. The town is yours. Have fun, and feed the chickens!",
                voiceOver = "loot-goodbye",
                checkForTransition = FollowDressedUp,
                runOnExit = End,
            },
        ];

    // The player sees in the town who wears something new.
    static void FollowDressedUp()
    {
        // Runs every frame of the farewell and never ends it; the message's button does that. With
        // nobody newly dressed in sight, the camera is left alone.
        if (TownUnits.instance?.townUnits.Find(walker => walker is { IsSeen: true, IsDressedUp: true }) is { } legend)
            TownCameraController.instance?.FollowLegend(legend);
    }

    /// <summary>
    /// Runs from the last step's Leave, after the buttons are back on and the message is closed.
    /// </summary>
    static void End()
    {
        TownCameraController.instance?.ReturnToUsualHeight();
        TownTutorialManager.instance!.EndTutorial();
    }

    static OpenLootBoxMenu? Opening => LootBoxMenu.instance?.openLootBoxMenu;

    // A player may have gone back to the boxes.
    static Menu? MenuWithBoxes() => IsOpening ? Opening : LootBoxMenu.instance;

    static bool IsOpening => Opening is { IsRunning: true };

    /// <summary>
    /// An opening begun at second 100 counts as failed just after second 120 if the rewards panel
    /// is still inactive. IsOpening comes first because it guarantees that Opening is not null.
    /// </summary>
    static bool HasFailed => IsOpening && !Opening!.rewardsPanel.Active && Time.Now - Opening.LastOpening > LongestOpening;

    static bool HasOpenedAll => LootBoxMenu.instance is { IsRunning: true, noLootBoxes.Active: true };

    /// <summary>
    /// Buttons inside a reward card stay on. The equipping step names no button to hit, so without
    /// this its EQUIP button would be switched off.
    /// </summary>
    static bool IsOnReward(Button button) => button.Owner.FindAbove<RewardCard>() != null;

    /// <summary>
    /// False once no card has an active equip button, and also when the opening menu isn't running,
    /// so the equipping step ends in either case.
    /// </summary>
    static bool HasLookToEquip => IsOpening && Opening!.Owner.FindAllBelow<RewardCard>().Exists(card => card.equipButton.IsActive);

    static Button? FirstBox() => LootBoxMenu.instance?.Owner.FindBelow<LootBoxOpenerCard>()?.Owner.Button;
}
