/*
 * Builds players from the account tables, either for a new sign-up or to reset an existing player.
 * Both paths go through Begin, which takes the starting legends, loadout and profile and ties them
 * to one user key. SignUp then adds a free name and friends, while StartOver moves the fresh parts
 * into the existing player object and leaves alone whatever it doesn't assign.
 */
namespace Quorvale.Server;

// Creates new accounts.
static class Newcomer
{
    public static Player SignUp(World world)
    {
        var player = Begin(world, World.NewKey("user"));
        player.Profile.Username = FreeName(world);
        player.Friends = [.. world.Tables.Accounts.Company.Friends];
        return player;
    }

    // A player straight from the tables, without a name, friends or login tokens.
    public static Player Begin(World world, string key)
    {
        // These objects are changed below and end up in the player, so each account needs a set of
        // its own.
        var tables = world.Tables.CopyOfAccounts();
        var table = tables.NewAccount;
        // the tables name the legends by their class until they get keys of their own
        var keys = table.Legends.ToDictionary(legend => legend.Key!, _ => World.NewKey("legend"));
        foreach (var legend in table.Legends)
        {
            legend.Key = keys[legend.Key!];
            legend.OwnerKey = key;
        }
        tables.OnboardingOffer.ForEach(legend => legend.Key = World.NewKey("legend"));
        // Runs after the new keys are set, since the empty statistics are made with the legend's
        // key.
        foreach (var legend in table.Legends.Concat(tables.OnboardingOffer))
        {
            legend.Statistics = LegendTotals.Empty(legend.Key);
            legend.Rate();
        }

        // The loadout still names classes here, and each lane is translated into the new key. A
        // class that isn't among the starting legends would throw.
        table.Loadout.Fill(lane => keys[table.Loadout.At(lane)!]);
        table.Loadout.Key = World.NewKey("loadout");
        table.Loadout.Name = "Team 1";
        table.Loadout.User = key;
        table.Loadout.Users = [key];
        table.Profile.Key = key;
        return new Player
        {
            Profile = table.Profile,
            Legends = table.Legends,
            Loadouts = [table.Loadout],
            CurrentLoadout = table.Loadout.Key,
            Progression = table.Progression!,
            WelcomeOffers = tables.OnboardingOffer,
        };
    }

    // Resets the player's progress, but keeps the name, friends and login tokens.
    public static void StartOver(World world, Player player, params string[] finishedLevels)
    {
        var fresh = Begin(world, player.Key);
        fresh.Profile.Username = player.Profile.Username;
        player.Profile = fresh.Profile;
        player.Legends = fresh.Legends;
        player.Loadouts = fresh.Loadouts;
        player.CurrentLoadout = fresh.CurrentLoadout;
        player.Progression = fresh.Progression;
        player.WelcomeOffers = fresh.WelcomeOffers;
        player.Offers = [];
        player.OffersEnd = default;
        player.LootBoxes = [];
        player.Trainings = [];
        player.Untraining = [];
        player.Levels = [];
        foreach (string level in finishedLevels)
            player.Levels.Add(
                new()
                {
                    LevelId = level,
                    IsCompleted = true,
                    DifficultiesCompleted = ["normal"],
                }
            );
    }

    static string FreeName(World world)
    {
        var names = world.Tables.Accounts.GuestNames;
        string name;
        // A guest name followed by a number from 1000 to 9999, drawn again while somebody has it.
        do name = names[world.Dice.Next(names.Count)] + world.Dice.Next(1000, 10000);
        while (world.Players.All.Any(player => player.Profile.Username == name));
        return name;
    }
}
