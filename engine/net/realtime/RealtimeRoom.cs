namespace Engine;

/// <summary>The match room that the client has joined, and its player number there.</summary>
public sealed record RealtimeRoom(string Name, int Player);
