/*
 * Shows a player's progression and spends its keys on buildings, whose names have to stand in the
 * tuning tables.
 */
using Quorvale.Api.Model;

namespace Quorvale.Server;

// The town's buildings. Unlocking one costs a key, and keys come with account levels.
sealed class Town(World world)
{
    public Progression Mine(Call call) => call.Me.Progression;

    public StatusResponse Unlock(Call call)
    {
        string building = call["building"];
        var progression = call.Me.Progression;
        if (!world.Tables.Tuning.Buildings.ContainsKey(building))
            throw BadCall.Missing("building");
        // Comes before the look at the keys, so a repeated request succeeds and costs no second
        // key.
        if (progression.UnlockedBuildings!.Contains(building))
            return Answers.Done;
        if (progression.Keys < 1)
            throw new Refusal("You need a key");
        progression.Keys--;
        progression.UnlockedBuildings.Add(building);
        return Answers.Done;
    }
}
