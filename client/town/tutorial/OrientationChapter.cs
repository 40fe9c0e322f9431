/*
 * Scripts a tour of five messages, the last three of which also move the camera to a building. No
 * step names a button to hit, so each waits for the message's own button, which appears after two
 * seconds, half the default transition time. Leaving the tavern step sets the onboarding to hiring
 * a legend.
 */
using static OnboardingManager;
using static TownTutorialManager;

// The first look round the town, after the first match.
static class OrientationChapter
{
    public static ScriptedStep[] Write() =>
        [
            new()
            {
                // TriggerTownTutorial starts at index 1 when hasSkippedTutorial is set, which
                // leaves out just this step. A step put before it would shift that start.
                id = "After the match",
                dialogue = "Here you are! The goblins are gone, and they left most of the bread.",
                voiceOver = "town-you-did-it",
            },
            new()
            {
                id = "Welcome",
                dialogue = "Welcome to your town! It is small, sunny and only slightly haunted.",
                voiceOver = "town-welcome",
            },
            new()
            {
                id = "Altar",
                dialogue = "This is the Battle Altar. Step in whenever you feel like a fight.",
                voiceOver = "town-altar",
                panToTransform = InTown.Place("altar"),
            },
            new()
            {
                id = "Houses",
                dialogue = "In these houses your legends will train, as soon as we find the keys.",
                voiceOver = "town-houses",
                panToTransform = InTown.Place("smithy"),
                cameraPanSpeed = 7,
            },
            new()
            {
                id = "Tavern",
                dialogue = "And that is the tavern. The soup is terrible, the company is excellent.",
                voiceOver = "town-tavern",
                panToTransform = InTown.Place("tavern"),
                cameraPanSpeed = 5,
                stepToSet = OnboardingStep.TownBuyLegend,
            },
        ];
}
