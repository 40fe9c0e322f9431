/*
 * Tests the login from the first start to the return of a lost server, with real local servers.
 * Each ClientRun is a new start of the game that keeps the preferences, and with them the token,
 * so two in a row stand for quitting and coming back. Accounts are told apart by the profile's
 * key, and newcomers by isFirstSession or the onboarding buttons. Time runs in the host, and the
 * limits given to RunUntil bound how long a login may take.
 */
using Quorvale;
using Quorvale.Api.Client;

namespace Tests;

public sealed class LoginTests : ServerTest
{
    /// <summary>
    /// The test framework makes a new instance for each test, so each one begins from a fresh game.
    /// </summary>
    public LoginTests() => FreshGame.Start();

    ClientRun Start() => new(Server.Address);

    [Fact]
    public void A_new_player_gets_an_account_and_has_it_again_at_the_next_start()
    {
        var host = Start().Host;
        // Just before the eighth second there is still no account; sign-up and loading must then
        // be done within another 1.5 seconds.
        host.Run(7.9f);
        Assert.Equal("", LoginConnectingOverlay.GetToken());
        host.RunUntil(State.HasState, 1.5f);
        Assert.True(State.isFirstSession);
        string? player = State.profile.t!.Key;

        host = Start().Host;
        host.RunUntil(State.HasState, 9.5f);
        Assert.False(State.isFirstSession);
        Assert.Equal(player, State.profile.t!.Key);
    }

    [Fact]
    public void Who_quits_while_the_first_start_still_loads_is_a_newcomer_at_the_next_one()
    {
        // Stops as soon as the token is stored, before the state has loaded. A token alone must
        // therefore not make the player a known one at the next start.
        Start().Host.RunUntil(() => LoginConnectingOverlay.GetToken() != "", 12);
        Assert.False(State.HasState());
        Start().Host.RunUntil(() => ClientRun.Overlay.buttonsOnboarding.IsActive, 15);
    }

    [Fact]
    public void A_player_who_is_unknown_to_the_server_starts_anew()
    {
        Expect("Login Error: 410 Nobody is known by this token");
        // Set before the start, so that the overlay finds a well-formed token that this server did
        // not give out.
        LoginConnectingOverlay.SetToken("0123");
        var host = Start().Host;
        host.RunUntil(State.HasState, 12);
        Assert.True(State.isFirstSession);
        Assert.NotEqual("0123", LoginConnectingOverlay.GetToken());
    }

    /// <summary>
    /// A space, a letter beyond ASCII and a line break each spoil the token, and the run then ends
    /// as a first session.
    /// </summary>
    [Theory]
    [InlineData("01 23")]
    [InlineData("01ü23")]
    [InlineData("0123\n")]
    public void A_damaged_token_counts_as_none(string token)
    {
        LoginConnectingOverlay.SetToken(token);
        Start().Host.RunUntil(State.HasState, 12);
        Assert.True(State.isFirstSession);
    }

    [Fact]
    public void A_new_account_begins_at_the_title_however_far_the_old_one_was()
    {
        var host = Start().Host;
        host.RunUntil(() => ClientRun.Overlay.buttonsOnboarding.IsActive, 15);
        // Takes the old account past the title, so that the buttons seen after the reset belong to
        // the new one.
        ClientRun.Overlay.GoToTown();
        host.Run(1);
        string? old = State.profile.t!.Key;
        TownController.ResetAccount();
        host.Run(1);
        host.RunUntil(() => ClientRun.Overlay.buttonsOnboarding.IsActive, 15);
        Assert.NotEqual(old, State.profile.t!.Key);
    }

    [Fact]
    public void Each_server_has_an_account_of_its_own_and_one_that_forgets_it_harms_no_other()
    {
        Expect("Login Error: 410 Nobody is known by this token");
        string file = Path.GetTempFileName();
        // What is needed is a free name, not the empty file that came with it.
        File.Delete(file);
        string? home = Play("");
        QuorvaleSettings.SetMusicVolume(0.5f);
        string? away = Play("elsewhere");
        Assert.NotEqual(home, away);
        Assert.Equal(away, Play("elsewhere"));
        // Spoils the token of the account opened last, "elsewhere", which must then get a new
        // player while the other keeps its own.
        LoginConnectingOverlay.SetToken("0123");
        Assert.NotEqual(away, Play("elsewhere"));
        Assert.Equal(home, Play(""));
        Assert.Equal(0.5f, QuorvaleSettings.GetMusicVolume());
        // Lets go of the file before it is deleted.
        Preferences.Open(null);
        File.Delete(file);

        string? Play(string account)
        {
            Preferences.Open(file, account);
            Start().Host.RunUntil(State.HasState, 12);
            return State.profile.t!.Key;
        }
    }

    [Fact]
    public async Task Whoever_has_met_another_server_has_the_old_account_again_at_the_first_one()
    {
        string folder = Directory.CreateTempSubdirectory("other-server").FullName;
        // Port 0 has the system pick a free one, so the second server does not clash with the
        // first.
        var other = await Quorvale.Server.LocalServer.Start(new() { MatchPort = 0, DataFolder = folder });
        string? first = Play(Server.Address);
        // One refusal comes at each change of server: the first server's token at the other, then
        // the other's token at the first.
        foreach (string _ in new[] { "there", "and back" })
            Expect("Login Error: 410 Nobody is known by this token");
        Assert.NotEqual(first, Play(other.Address));
        string token = LoginConnectingOverlay.GetToken();
        LoginConnectingOverlay.ForgetAccount();
        LoginConnectingOverlay.SetToken(token); // as after an account was brought from another machine
        // The token in use is unknown here, yet the login must come back to the account it had on
        // this server, not open a third.
        Assert.Equal(first, Play(Server.Address));
        await other.Stop();
        Directory.Delete(folder, recursive: true);

        static string? Play(string address)
        {
            new ClientRun(address).Host.RunUntil(State.HasState, 15);
            return State.profile.t!.Key;
        }
    }

    [Fact]
    public async Task Another_server_that_takes_over_the_address_during_play_gives_an_account_of_its_own()
    {
        string folder = Directory.CreateTempSubdirectory("other-server").FullName;
        var other = await Quorvale.Server.LocalServer.Start(new() { MatchPort = 0, DataFolder = folder });
        var host = Start().Host;
        host.RunUntil(State.HasState, 15);
        string? first = State.profile.t!.Key;
        // Both the overlay's address and the client's are changed in the running game, so it meets
        // the new server without a restart.
        LoginConnectingOverlay.ENDPOINT_LIVE = other.Address;
        Configuration.DefaultApiClient = new(other.Address);
        // HasState is asked first because the profile may be missing while the login starts over.
        host.RunUntil(() => State.HasState() && State.profile.t!.Key != first, 30);
        await other.Stop();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void The_overlay_leaves_for_the_town_and_comes_back_while_the_server_is_away()
    {
        AllowNoServer();
        var host = Start().Host;
        host.RunUntil(() => ClientRun.Overlay.buttonsOnboarding.IsActive, 15);
        ClientRun.Overlay.GoToTown();
        host.Run(30);
        Assert.False(ClientRun.Overlay.Owner.IsActive);

        // Nothing answers at this address, so the overlay must come back by itself, with the bar
        // of a connection attempt and without buttons.
        Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        host.RunUntil(() => ClientRun.Overlay.Owner.IsActive, 25);
        host.Frame();
        Assert.Equal((true, false), (ClientRun.Overlay.connectingBarPanel.IsActive, ClientRun.Overlay.buttons.IsActive));

        Configuration.DefaultApiClient = new(Server.Address);
        // Once the server is back the overlay has to leave without a click.
        host.RunUntil(() => !ClientRun.Overlay.Owner.IsActive, 8);
    }
}
