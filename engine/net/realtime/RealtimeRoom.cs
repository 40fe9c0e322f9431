namespace Engine;

/// <summary>The room of a match on a game server, and as which player the client is in it.</summary>
public sealed record RealtimeRoom(string Name, int Player);
