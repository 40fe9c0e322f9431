// A command of the game server could not be carried out.
public sealed class CommandException(string command, Exception cause) : Exception($"Error in main exception response {command} {cause}");
