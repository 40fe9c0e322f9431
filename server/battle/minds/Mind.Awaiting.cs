using System.Numerics;

namespace Quorvale.Battlefield;

// What a legend does while the player who steers it is busy, for example in the shop: it guards its place.
sealed partial class Mind
{
    // None while it isn't waiting for its player.
    Vector2? post;

    string Await()
    {
        string? urgent =
            legend.Recall.IsRunning ? "recalls"
            : Flee() ? "flees"
            : Dodge() ? "dodges"
            : null;
        if (urgent != null)
        {
            post = null; // it stays where this leads it
            return urgent;
        }
        post ??= legend.Place;
        // only blows: the spells are left to the player
        target = FoeInReach;
        if (target == null)
            GoTo(post.Value);
        return "waits for its player";
    }
}
