namespace Quorvale.Server;

// Begins bought memberships and ends them after their days, whether or not the player is online.
sealed class Memberships
{
    readonly World world;

    public Memberships(World world)
    {
        this.world = world;
        foreach (var player in world.Players.All)
            if (player.MembershipEnd is { } end)
                EndAt(end, player.Key);
    }

    public void Begin(Player player, int days)
    {
        if (player.Profile.HasMembership == true)
            throw new Refusal("You are a member already");
        var end = world.Now.AddDays(days);
        player.Profile.HasMembership = true;
        player.MembershipEnd = end;
        EndAt(end, player.Key);
    }

    void EndAt(DateTimeOffset end, string playerKey) =>
        world.Later(
            (end - world.Now).TotalSeconds,
            () =>
            {
                var player = world.Players.Open(playerKey);
                if (player.MembershipEnd != end) // the purchase was rolled back
                    return;
                player.Profile.HasMembership = false;
                player.MembershipEnd = null;
            }
        );
}
