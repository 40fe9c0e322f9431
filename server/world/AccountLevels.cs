using Quorvale.Api.Model;

namespace Quorvale.Server;

// The player's own level. Some levels bring a key for a house in the town.
static class AccountLevels
{
    public static void Rise(Player player)
    {
        var profile = player.Profile;
        int level = profile.Level!.Value + 1;
        profile.Level = level;
        profile.Experience = Math.Max(profile.Experience!.Value, Profile.GetExperienceRequiredForLvl(level));
        profile.ExperienceForLevelUp = Profile.GetExperienceRequiredForLvl(level + 1);
        if (Progression.keyLevels.Contains(level))
        {
            player.Progression.Keys++;
            player.Progression.KeysTotal++;
        }
    }
}
