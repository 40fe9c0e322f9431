/*
 * Scripts the hiring of the archer as four steps that TownTutorialManager runs in array order: a
 * reason, the way to the tavern, the offer itself and a pause of six seconds. The lookups are
 * passed as functions and asked again while a step runs, because the tavern's interior and its
 * cards may not exist yet. Leaving the last step sets the onboarding to the practice match.
 */
using static OnboardingManager;
using static TownTutorialManager;

// The player hires the archer in the tavern.
static class BuyLegendChapter
{
    public static ScriptedStep[] Write() =>
        [
            new()
            {
                // The check runs every frame: with six or more legends it leaves this step and
                // moves the onboarding on, while with five the message waits for its button.
                id = "Why",
                dialogue = "Your team could use somebody who hits from afar and leaves before it hurts.",
                voiceOver = "hire-why",
                panToTransform = InTown.Place("tavern"),
                checkForTransition = () => TownTutorialManager.instance!.HasBoughtLegend(),
            },
            new()
            {
                id = "Go to the tavern",
                dialogue = "Click the tavern. I know just the elf!",
                voiceOver = "hire-tavern",
                panToTransform = InTown.Place("tavern"),
                buttonToHit = InTown.House("tavern"),
                buttonToHitAsWell = InTown.Sign("tavern"),
                transitionIfInMenu = Tavern,
            },
            new()
            {
                id = "Hire the archer",
                dialogue = "Hire the archer, quickly, before the innkeeper puts her on the roof!",
                voiceOver = "hire-archer",
                dialogueEdge = PopUpMessage.EdgeToStickTo.BOTTOM_LEFT, // below the offers
                menuToShow = () => Tavern()?.Find<Menu>(),
                buttonToHit = HireArcher,
                checkForTransition = () => GoOnIf(Archer != null),
            },
            new()
            {
                id = "She walks into town",
                shouldAutoTransitionWithoutOkay = true,
                transitionTime = 6,
                stepToSet = OnboardingStep.TownStartPracticeMatch,
            },
        ];

    static SceneObject? Tavern() => BuildingInterior.Find("tavern");

    /// <summary>
    /// Null while the interior, the card or its champion is missing; the step then points at
    /// nothing and keeps looking.
    /// </summary>
    static Button? HireArcher() =>
        Tavern()?.FindAllBelow<ChampionOfferCard>().Find(card => card.champion?.ChampionClass == "elvenArcher")?.hireButton;
}
