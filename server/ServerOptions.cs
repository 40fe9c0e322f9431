using System.Security.Cryptography;

namespace Quorvale.Server;

public sealed class ServerOptions
{
    // 0 takes any free port.
    public int Port { get; init; }

    // The TCP port of the match server, or 0 for any free one. The default is where clients look if a match names no port.
    public int MatchPort { get; init; } = 9933;

    public required string DataFolder { get; init; }

    // Obeys the developers' commands for accounts, and those for battles in every level, not only in the sandbox.
    public bool AllowsCheats { get; init; }

    // The clock for queues, trainings and offers. Tests replace it.
    public TimeProvider Clock { get; init; } = TimeProvider.System;

    // Decides names, offers, boxes, opponents and battles. Tests set it, so that each run goes like the last.
    public int Seed { get; init; } = RandomNumberGenerator.GetInt32(int.MaxValue);
}
