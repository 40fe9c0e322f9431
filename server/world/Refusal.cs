namespace Quorvale.Server;

// Understood, but not granted: too few coins, a name that is taken. The text is for the player; nothing stays changed.
sealed class Refusal(string text) : Exception(text);
