/*
 * Serves level and campaign data from the shared tables, and reads or trims the list of levels
 * kept with the player.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// Levels, the campaigns that order them, and how far the player got.
sealed class Levels(World world)
{
    readonly Tables tables = world.Tables;

    public Dictionary<string, Level> Production(Call call)
    {
        var wanted = call.Read<LevelsRequestData>().Levels ?? throw BadCall.Missing("list of levels");
        // Unknown ids are left out silently. `Distinct` is needed because `ToDictionary` throws on
        // a repeated key: a, a, null and an unknown x give one entry, a.
        return wanted.Distinct().Where(id => id != null && tables.Levels.ContainsKey(id)).ToDictionary(id => id, id => tables.Levels[id]);
    }

    public CampaignData Campaign(Call call)
    {
        var campaign = tables.Campaigns.Find(campaign => campaign.Name == call["name"]) ?? throw BadCall.Missing("campaign");
        return new() { Name = campaign.Name, Levels = campaign.Levels!.ConvertAll(id => tables.Levels[id]) };
    }

    public CampaignProgress Finished(Call call) => new() { Levels = call.Me.Levels };

    /// <summary>
    /// Answers the same when no such level was recorded.
    /// </summary>
    public SuccessResponse Forget(Call call)
    {
        call.Me.Levels.RemoveAll(level => level.LevelId == call["levelId"]);
        return Answers.Okay;
    }
}
