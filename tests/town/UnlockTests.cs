/*
 * Opens the smithy with a key against a local server whose answer each test chooses. The
 * constructor builds the interiors and the message prompt without the rest of the town, and shows
 * the locked smithy. The tests then press the unlock button and compare the panels, the requests
 * sent and the stored number of keys.
 */
using Quorvale;

namespace Tests;

public sealed class UnlockTests : RestTest
{
    readonly SceneObject interior;
    readonly SceneObject unlock;

    public UnlockTests()
    {
        // The one key has to be in the state before the interiors are built and shown.
        State.progression.Set(new() { Keys = 1, UnlockedBuildings = [] });
        var interiors = BuildingInterior.CreateAll(new TownMap());
        var screen = new SceneObject("Town") { new Canvas(), interiors, MessagePromptScreen.Create() };
        screen.Spawn();
        // Inactive menus are included, since those not open yet need their Init too.
        foreach (var menu in screen.FindAllBelow<Menu>(withInactive: true))
            menu.Init();
        interior = interiors.FindChild("smithy")!;
        interior.Find<Menu>()!.ShowMenu();
        unlock = interior.FindChild("UNLOCK")!;
        server.Host.Run(0.5f);
    }

    int Asked(string request) => server.Asked.Count(line => line.StartsWith(request));

    [Fact]
    public void A_key_opens_the_building_once_it_has_turned()
    {
        server.Answer = (200, """{"success": true}""");
        server.Host.Press(unlock);
        server.Host.Run(1);
        // One second after the press the lock is still shown, although the server has agreed;
        // after three the room is open.
        Assert.True(interior.FindChild("Locked")!.Active);
        server.Host.Run(2);
        Assert.Equal((false, true), (interior.FindChild("Locked")!.Active, interior.FindChild("Room")!.Active));
        Assert.Equal((1, 1), (Asked("POST /progression/smithy"), Asked("GET /progression")));
        // The default of -1 tells a stored 0 from a number that was never stored.
        Assert.Equal(0, Preferences.GetInt("lastNumberOfUnlockKeys", -1));
    }

    /// <summary>
    /// A message from the server is shown in capitals; a failed status or an empty answer leads to
    /// the general text.
    /// </summary>
    [Theory]
    [InlineData(500, "out of order", "could not be opened")]
    [InlineData(200, """{"success": false, "message": "You need a key"}""", "YOU NEED A KEY")]
    [InlineData(200, "", "could not be opened")]
    public void A_refusal_is_shown_and_the_key_can_be_tried_again(int status, string answer, string told)
    {
        server.Answer = (status, answer);
        server.Host.Press(unlock);
        server.Host.Run(3);
        Assert.Contains(told, MessagePrompt.instance!.text.Text);
        Assert.Equal((true, true), (interior.FindChild("Locked")!.Active, unlock.IsActive));
        // The progression is fetched again after a refusal too, so the state follows the server.
        Assert.Equal(1, Asked("GET /progression"));
        Assert.False(Preferences.Has("lastNumberOfUnlockKeys"));
    }

    [Fact]
    public void A_building_that_has_opened_although_the_answer_was_lost_can_be_used_at_once()
    {
        server.Answer = (500, "");
        server.Host.Press(unlock);
        server.Host.Run(3);
        State.progression.Set(new() { Keys = 0, UnlockedBuildings = ["smithy"] });
        // No frame has passed since the record was set: the change of state itself must swap the
        // panels.
        Assert.Equal((false, true), (interior.FindChild("Locked")!.Active, interior.FindChild("Room")!.Active));
    }

    [Fact]
    public void Without_a_key_nothing_is_sent()
    {
        State.progression.Set(new() { Keys = 0 });
        server.Host.Press(unlock);
        server.Host.Run(1);
        // "POST" matches a request to any path, so nothing at all may have been sent.
        Assert.Equal(0, Asked("POST"));
    }
}
