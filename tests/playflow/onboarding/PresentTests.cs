/*
 * Checks that the two basic boxes given at the end of the lessons reach the player even if the
 * server is away or the client quits first. Both tests note the server's count, disturb the giving
 * and wait until it has grown by two.
 */
using Quorvale.Api.Client;

namespace Tests;

// The loot boxes that end the town's lessons.
public sealed class PresentTests : LocalGame
{
    int Boxes => Player.LootBoxes.GetValueOrDefault("basic");

    [Fact]
    public void It_comes_although_the_server_was_away_when_it_was_asked_for()
    {
        AllowNoServer();
        Expect("error: ");
        StartGame();
        int before = Boxes;
        // The boxes are asked for while nothing answers, so they can arrive only if the client
        // keeps trying once the address is back.
        Configuration.DefaultApiClient.BasePath = FreshGame.Nowhere;
        TownTutorialManager.instance!.GiveLootBoxesAtEndOfTutorial();
        Await(() => TownTutorialManager.HasNoLootBoxesToGive);
        Configuration.DefaultApiClient.BasePath = Server.Address;
        Await(() => Boxes == before + 2);
    }

    [Fact]
    public void Whoever_quits_before_it_has_come_gets_it_at_the_next_start()
    {
        StartGame();
        int before = Boxes;
        OnboardingManager.SetStep(OnboardingManager.OnboardingStep.SetUsernameAndLootBoxes);
        StartAgain();
        Await(() => ClickMap.Find("PLAY") != null);
        Host.Press("PLAY");
        // The server's count and the number shown to the player both have to be right.
        Await(() => Boxes == before + 2 && CurrencyQueueController.lootBoxCurrencyQueue.GetAmountToShow() == Boxes);
        Assert.True(OnboardingManager.HasFinishedOnboarding());
    }
}
