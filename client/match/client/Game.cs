using Quorvale.Api.Model;

/// The running match.
public partial class Game : Component
{
    /// What the player is in, or on the way into.
    public static Match? match;
}
