namespace Quorvale.Server;

// Begins bought memberships and ends them after their days, whether or not the player is online.
sealed class Memberships(World world)
{
    readonly int longest = world.Tables.Store.Products.Values.Max(product => product.Days ?? 0);

    public void Begin(Player player, int days)
    {
        if (player.Profile.HasMembership == true)
            throw new Refusal("You are a member already");
        player.MembershipEnd = world.Now.AddDays(days);
        player.NearerMembershipEnd = null;
        Update(player);
    }

    // Nothing is forgotten here, as the machine's clock may be wrong: now, or when the membership was bought.
    public void Update(Player player)
    {
        if (player.MembershipEnd is not { } end)
            return;
        var latest = world.Now.AddDays(longest);
        if (end < world.Season.Beginning)
            player.MembershipEnd = end = latest;
        if (end > latest)
        {
            if (player.NearerMembershipEnd is not { } nearer || nearer > latest)
                player.NearerMembershipEnd = nearer = latest;
            end = nearer;
        }
        if (player.Profile.HasMembership == true && end <= world.Now)
            world.Season.Claim(player); // what members have earned and not claimed would be locked
        player.Profile.HasMembership = end > world.Now;
        if (end > world.Now)
            world.Later((end - world.Now).TotalSeconds, () => Update(world.Players.Open(player.Key)));
    }
}
