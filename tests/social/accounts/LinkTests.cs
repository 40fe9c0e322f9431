/*
 * Plays the linking of accounts through the game's own menus, with a second account on the local
 * server and a replaced store for saved games. Entering a code switches to the other account first
 * and asks afterwards which one to keep. The saved token tells which account would come back.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class LinkTests : LocalGame
{
    [Theory]
    [InlineData("Current account")]
    [InlineData("Saved account")]
    public async Task An_account_moves_by_its_code_unless_the_player_keeps_the_one_that_was_here(string kept)
    {
        var friend = await SignUp();
        string code = (await friend.Get<LinkResponses>("/user/link")).Code!;
        string key = (await friend.Get<Profile>("/user")).Key!;
        StartGame();
        var cloud = new SavedGames();
        // The service has to be replaced before Init, so that the own token lands in this store.
        GooglePlayGamesManager.Service = cloud;
        GooglePlayGamesManager.Init();
        string own = State.profile.t!.Key!;
        Assert.Contains(own, cloud["token"]);

        LinkDeviceMenu.instance!.ShowMenu();
        Host.Press("ENTER A CODE");
        Host.Type("WRONG");
        Host.Press("LINK");
        Host.Press(MessagePrompt.instance!.okayButton.Owner);
        // A wrong code leaves the player on the own account.
        Assert.Equal((own, "This code is not valid"), (State.profile.t!.Key, MessagePrompt.instance.text.Text));

        Host.Run(0.5f);
        // The code is accepted in lower case and with spaces around it.
        LinkDeviceMenu.instance.Owner.FindBelow<TextField>()!.Text = $" {code.ToLowerInvariant()} ";
        Host.Press("LINK");
        var question = () => FirebaseAccountPickerMenu.instance;
        Await(() => State.HasState() && State.profile.t?.Key == key && question()?.IsShowing() == true);
        // The other account is already loaded, but the saved token stays the own one until the
        // player has chosen.
        Assert.Contains(own, cloud["token"]);
        Host.Run(0.5f);
        Host.Press(question()!.Owner.FindChild(kept)!.Button.Owner);
        // "Current account" is now the one reached by the code, and "Saved account" the one this
        // machine had before.
        string expected = kept == "Saved account" ? own : key;
        Await(() => State.HasState() && State.profile.t?.Key == expected && question()?.IsShowing() == false);
        Assert.Contains(expected, cloud["token"]);
    }

    [Fact]
    public void This_machine_shows_a_code_for_its_own_account()
    {
        StartGame();
        LinkDeviceMenu.instance!.ShowMenu();
        Host.Press("GET A CODE");
        Host.Run(0.3f);
        Assert.Matches("^[A-Z0-9]{8}$", LinkDeviceMenu.instance.send.FindBelow<SendAccountMenu>()!.codeText.Text);
    }
}
