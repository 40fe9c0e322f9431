namespace Quorvale.Server;

public sealed class ServerOptions
{
    // 0 takes any free port.
    public int Port { get; init; }

    // Where matches are fought; the client always knocks at this one.
    public int MatchPort { get; init; } = 9933;

    public required string DataFolder { get; init; }

    // Every battle obeys the developers' commands, not only those that are made for trying things out.
    public bool AllowsCheats { get; init; }

    // Queues, trainings and offers go by it; tests turn it.
    public TimeProvider Clock { get; init; } = TimeProvider.System;
}
