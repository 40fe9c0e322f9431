namespace Quorvale.Server;

// The player's own level. Some levels bring a key for a house in the town.
static class AccountLevels
{
    public static void Rise(Player player, AccountRules rules)
    {
        var profile = player.Profile;
        int level = profile.Level!.Value + 1;
        profile.Level = level;
        profile.Experience = Math.Max(profile.Experience!.Value, StartOf(level));
        profile.ExperienceForLevelUp = StartOf(level + 1);
        if (rules.KeysAtLevels.Contains(level))
        {
            player.Progression.Keys++;
            player.Progression.KeysTotal++;
        }
    }

    static int StartOf(int level) => 50 * level * (level + 1);
}
