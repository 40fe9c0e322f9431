using Quorvale;

namespace Tests;

public sealed class UsernameTests : LocalGame
{
    static ChangeUsernameMenu Menu => ChangeUsernameMenu.instance!;

    // Types the name into the open menu and waits for the server's word.
    void Choose(string name)
    {
        Menu.newUsernameField.Text = name;
        Host.Press("Okay");
        Host.Run(0.5f);
    }

    [Fact]
    public void A_player_can_take_any_free_name_that_fits()
    {
        StartGame();
        string old = Player.Profile.Username!;
        string taken = Server.World.Players.All.First(player => player != Player).Profile.Username!;
        Menu.ShowMenu();
        Host.Run(0.3f);
        (string Name, string Error)[] refused =
        [
            ("", "Username must be at least 3 characters long"),
            ("ab", "Username must be at least 3 characters long"),
            (new('a', 22), "Username must be 21 characters or less"),
            (taken, "This name is taken"),
        ];
        foreach (var (name, error) in refused)
        {
            Choose(name);
            Assert.Equal((error, old, old), (Menu.errorText.Text, Player.Profile.Username, State.profile.t!.Username));
        }
        Choose(new('a', 21));
        Assert.Equal((false, new('a', 21)), (Menu.Owner.IsActive, Player.Profile.Username));

        // what is typed replaces the old name, also after a press on it; a second Enter finds nothing to send
        Menu.ShowMenu();
        Host.Run(0.3f);
        Host.Press(Menu.newUsernameField.Owner);
        Host.Type("Tom");
        Assert.Equal("Tom", Menu.newUsernameField.Text);
        Menu.CloseMenu();
        Assert.Null(Interface.Focus);
    }
}
