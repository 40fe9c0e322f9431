/*
 * Signs up a newcomer in the given world, fills the account from that world's own tables, so that
 * its lists grow with the game's content, and issues the login token last. It changes the world
 * directly, which is why the caller runs it inside `World.Change`.
 */
using Quorvale.Api.Model;
using Quorvale.Server;

namespace Quorvale.Desktop;

// An account after years of play: whatever a menu lists is long.
static class RichPlayer
{
    const int Legends = 24,
        Trained = 30,
        Boxes = 99,
        Wealth = 9_876_543;

    const string LongName = "Wolfeschlegelstein";

    // Returns the token to log in with.
    public static string SignUp(Server.World world)
    {
        var player = Newcomer.SignUp(world);
        world.Players.Add(player);
        player.Profile.Username = LongName;
        player.Profile.HasSetUsername = true;
        player.Profile.Coins = player.Profile.Gems = Wealth;
        player.Friends = [.. world.Players.All.Where(other => other.IsSimulated).Select(other => other.Key)];
        player.Progression.UnlockedBuildings = [.. world.Tables.Tuning.Buildings.Keys];
        player.LootBoxes = world.Tables.LootBoxes.Keys.ToDictionary(box => box, _ => Boxes);
        player.Levels = [.. world.Tables.Levels.Keys.Select(Finished)];
        Hire(player, world);
        return world.Tokens.Issue(player);
    }

    static LevelProgress Finished(string level) =>
        new()
        {
            LevelId = level,
            IsCompleted = true,
            DifficultiesCompleted = ["normal"],
        };

    // Legends of all classes, with all that they can wear.
    static void Hire(Player player, Server.World world)
    {
        var tables = world.Tables;
        // Only units with a price in coins count as classes. There must be at least one, or the
        // remainder below divides by zero.
        string[] kinds = [.. tables.Tuning.Units.Keys.Where(kind => tables.Tuning.Units[kind].CoinCost > 0)];
        while (player.Legends.Count < Legends)
        {
            // The number of legends so far picks the class, so classes take turns: with 10 kinds,
            // the legend after the tenth gets index 10 % 10 = 0 again. Adding it to the list is
            // also what ends the loop.
            var legend = Recruit.Make(world, kinds[player.Legends.Count % kinds.Length], Trained, player.Legends);
            legend.Name += " " + LongName;
            legend.OwnerKey = player.Key;
            player.Legends.Add(legend);
        }
        foreach (var legend in player.Legends)
        foreach (var look in tables.Looks)
            if (look.Fits(legend) && !look.IsOwnedBy(legend))
                look.GiveTo(legend);
    }
}
