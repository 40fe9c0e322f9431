using Quorvale.Api.Model;

namespace Quorvale.Server;

// Which legends play in which lane. A player saves several loadouts; a party and each side of a match have one of their own.
sealed class Loadouts(World world)
{
    // The party's loadout as each player was told of it last.
    readonly Dictionary<string, Loadout> told = [];

    public Loadout Current(Call call) => call.Me.Loadout;

    public LoadoutsResponse Saved(Call call) => new() { Loadouts = call.Me.Loadouts };

    public Loadout Of(Call call) => (world.Players.Find(call["userKey"]) ?? throw BadCall.Missing("player")).Loadout;

    public Loadout Get(Call call)
    {
        string key = call["loadoutKey"];
        return world.Players.All.SelectMany(player => player.Loadouts).FirstOrDefault(loadout => loadout.Key == key)
            ?? (world.Parties.Loadout(key) is { } shared ? Tell(call, shared) : null)
            ?? FromMatches(key)
            ?? throw new BadCall(StatusCodes.Status410Gone, "There is no such loadout"); // its party may have ended a moment ago
    }

    public Loadout Edit(Call call)
    {
        string key = call["loadoutKey"];
        var party = world.Parties.JoinedBy(call.Me);
        if (party?.TeamALoadoutKey != key)
            return Take(call, Mine(call, key), call.Me.Legends);
        var shared = world.Parties.Loadout(key)!;
        var before = Copy(shared);
        Take(call, shared, world.Parties.Members(party).SelectMany(member => member.Legends));
        if (told.TryGetValue(call.Me.Key, out var known) && known.Key == key)
            KeepOthersChoices(call.Me, shared, known, before);
        return Tell(call, shared);
    }

    Loadout Tell(Call call, Loadout shared)
    {
        told[call.Me.Key] = Copy(shared);
        return shared;
    }

    static Loadout Copy(Loadout loadout)
    {
        var copy = new Loadout { Key = loadout.Key };
        copy.Fill(loadout.At);
        return copy;
    }

    // A client sends all lanes, and the others may have chosen since it asked: only the legends that it has placed now are its player's.
    // It drops an answer that comes after the choice, so what it says of lanes without a legend of its player's may be older still.
    static void KeepOthersChoices(Player me, Loadout sent, Loadout known, Loadout before)
    {
        var placed = Lanes
            .All.Where(lane =>
                sent.At(lane) is { Length: > 0 } legend && legend != known.At(lane) && (IsMine(legend) || IsMine(before.At(lane)))
            )
            .ToDictionary(lane => lane, sent.At);
        sent.Fill(lane =>
            placed.TryGetValue(lane, out string? legend) ? legend
            : placed.ContainsValue(before.At(lane)) ? "" // this legend has just been given another lane
            : before.At(lane)
        );

        bool IsMine(string? key) => me.Legends.Exists(legend => legend.Key == key);
    }

    // What is sent was chosen for the loadout that its sender saw, though another game of the player's may have turned to another one.
    public SuccessResponse EditCurrent(Call call)
    {
        call.Me.CurrentLoadout = Mine(call, call.Read<Loadout>().Key ?? call.Me.CurrentLoadout).Key!;
        Take(call, call.Me.Loadout, call.Me.Legends);
        return Answers.Okay;
    }

    public Loadout Use(Call call)
    {
        call.Me.CurrentLoadout = Mine(call, call["loadoutKey"]).Key!;
        return call.Me.Loadout;
    }

    public LoadoutsResponse Add(Call call)
    {
        var saved = call.Me.Loadouts;
        if (saved.Count >= Loadout.MostSaved)
            throw new Refusal("There is no room for more loadouts");
        var names = Enumerable.Range(1, saved.Count + 1).Select(number => $"Team {number}");
        var added = new Loadout
        {
            Key = World.NewKey("loadout"),
            Name = names.Except(saved.Select(loadout => loadout.Name)).First(),
            User = call.Me.Key,
            Users = [call.Me.Key],
            Slots = call.Me.Loadout.Slots,
        };
        added.Fill(call.Me.Loadout.At);
        saved.Add(added);
        return Saved(call);
    }

    public LoadoutsResponse Remove(Call call)
    {
        var loadout = Mine(call, call["loadoutKey"]);
        if (call.Me.Loadouts.Count == 1)
            throw new Refusal("This is your only loadout");
        call.Me.Loadouts.Remove(loadout);
        if (call.Me.CurrentLoadout == loadout.Key)
            call.Me.CurrentLoadout = call.Me.Loadouts[0].Key!;
        return Saved(call);
    }

    Loadout? FromMatches(string key) =>
        world
            .Matches.Running.Concat(world.Matches.Finished)
            .SelectMany(match => new[] { match.Loadout(0), match.Loadout(1) })
            .FirstOrDefault(loadout => loadout.Key == key);

    static Loadout Mine(Call call, string key) => call.Me.Loadouts.Find(loadout => loadout.Key == key) ?? throw BadCall.Missing("loadout");

    // Copies lanes, commander spells and name from the request. Only the given legends may be placed, each of them once.
    Loadout Take(Call call, Loadout loadout, IEnumerable<Champion> legends)
    {
        var wanted = call.Read<Loadout>();
        var placed = Lanes.All.Select(wanted.At).Where(key => !string.IsNullOrEmpty(key)).ToList();
        if (placed.Distinct().Count() < placed.Count || placed.Except(legends.Select(legend => legend.Key)).Any())
            throw BadCall.Missing("legend");
        var spells = world.Tables.Tuning.CommanderSpells;
        if (
            wanted.Slots?.Count > Loadout.SlotCount
            || wanted.Slots?.TrueForAll(spell => spell != null && spells.ContainsKey(spell)) == false
        )
            throw BadCall.Missing("commander spell");
        if (wanted.Name is { Length: < Loadout.ShortestName or > Loadout.LongestName })
            throw BadCall.Missing("loadout name");
        loadout.Fill(wanted.At);
        loadout.Slots = wanted.Slots ?? loadout.Slots;
        loadout.Name = wanted.Name ?? loadout.Name;
        return loadout;
    }
}
