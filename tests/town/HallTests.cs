/*
 * Plays a real game against a local server and tests the chat, the hall of fame and the magic
 * chicken. Answers take time, so Await runs the game until a condition holds, and what follows may
 * rely on it. EnterSocialHall opens the chat as a player would, and Say types a line and sends it
 * with Enter. The expected values come from the records in State.
 */
using Quorvale;
using Quorvale.Api.Client;

namespace Tests;

public sealed class HallTests : LocalGame
{
    static SocialHall Chat => SocialHall.instance!;

    static IEnumerable<string> Messages => Chat.chatCards.Shown.Select(card => card.messageText.Text);

    void EnterSocialHall()
    {
        StartGame();
        Host.Press("Chat");
        // With one message on show, Messages.Last() has something to return; on an empty list it
        // would throw.
        Await(() => Messages.Any());
        Host.Run(0.5f);
    }

    void Say(string text)
    {
        Host.Type(text);
        Host.Key(Keys.Enter);
    }

    [Fact]
    public void Everybody_hears_what_the_player_says_but_no_silence_and_no_abuse()
    {
        EnterSocialHall();
        Say("  ");
        Say(" Hello! ");
        // The spaces around the text are cut off before it is shown.
        Await(() => Messages.Last() == "Hello!");
        Say("fuck this");
        Await(() => Messages.Last() == "I like sunshine");
        string name = State.profile.t!.Username!.ToUpperInvariant();
        // Two cards, for "Hello!" and the replaced line; had the blank line been sent, there would
        // be three. Cards show names in capitals, so the name is converted first.
        Assert.Equal(2, Chat.chatCards.Shown.Count(card => card.usernameText.Text == name));
        Host.Run(0.1f);
        Assert.Equal(0, Chat.scrollRect.Position.Y, 0.001f);
    }

    [Fact]
    public void News_that_comes_by_itself_lets_the_player_write_on()
    {
        EnterSocialHall();
        Host.Type("He");
        // The message arrives in the middle of a word, and the input must keep both its text and
        // the focus.
        PopUpMessage.ShowMessage("Tom left the party");
        Host.Run(0.5f);
        Host.Type("llo");
        Assert.Equal("Hello", Chat.chatInput.Text);
    }

    [Fact]
    public void A_message_that_the_server_never_got_comes_back()
    {
        AllowNoServer();
        EnterSocialHall();
        // The client is pointed at no server only now, because opening the chat still needs the
        // real one.
        Configuration.DefaultApiClient = new(FreshGame.Nowhere);
        Host.Type("Hello?");
        Chat.SendChat();
        // The field is emptied at once, before the outcome is known; the text returns when sending
        // has failed.
        Assert.Equal("", Chat.chatInput.Text);
        Await(() => Chat.chatInput.Text == "Hello?");
    }

    [Fact]
    public void The_best_players_hang_on_the_wall_and_lead_to_their_profiles()
    {
        StartGame();
        var hall = HallOfFame.instance!;
        WhileServerIsSilent(hall.ShowMenu);
        Await(() => !hall.loading.Active);
        var best = State.leaderboard.t!.Profiles!;
        // The banners take the first ranks and the cards go on from there, so joined together they
        // follow the order of the leaderboard.
        var cards = hall.banners.Concat(hall.cards.Shown);
        Assert.Equal(
            best.Select((player, i) => $"{i + 1} {player.Username}"),
            cards.Select(card => $"{card.rank.Text} {card.username.Text}")
        );

        // With two players left, the third banner has nobody to show and is hidden, and no cards
        // remain.
        State.leaderboard.Set(new() { Profiles = best[..2] });
        Assert.Equal([true, true, false], hall.banners.Select(banner => banner.Owner.Active));
        Assert.Empty(hall.cards.Shown);
        Host.Press(hall.banners[1].Owner);
        Host.Run(0.5f);
        Assert.Contains(best[1].Username!, ProfileMenu.instance!.title);
    }

    [Fact]
    public void The_magic_chicken_bursts_into_gems_once()
    {
        StartGame();
        var chicken = TownAnimalManager.instance!.townAnimals.Single(animal => animal.unit.animalType == Animal.AnimalType.Magic);
        int gems = State.profile.t!.Gems!.Value;
        chicken.AnimalTapped();
        // The second tap follows without a frame between, so it comes before the first can have
        // been answered.
        chicken.AnimalTapped();
        Await(() => State.profile.t!.Gems > gems);
        Host.Run(0.4f);
        Assert.True(chicken.IsDestroyed);
        Assert.False(State.profile.t!.CanRedeemChicken);
    }
}
