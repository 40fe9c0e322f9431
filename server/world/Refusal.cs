namespace Quorvale.Server;

// A valid request that is denied, such as for too few coins. The text is shown to the player, and changes to players are rolled back.
// `Route` says how it is answered.
sealed class Refusal(string text) : Exception(text);
