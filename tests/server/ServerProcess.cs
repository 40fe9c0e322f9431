using System.Diagnostics;

namespace Tests;

// The server as a process of its own, which can be killed. It keeps its folder from one start to the next.
sealed class ServerProcess : IDisposable
{
    readonly string folder = Directory.CreateTempSubdirectory("server-process").FullName;
    Process? process;

    public void Dispose()
    {
        Kill();
        Directory.Delete(folder, recursive: true);
    }

    // Returns the server's address.
    public string Start(params string[] options) => Run("dotnet", Arguments(options));

    // On a disk on which no file can grow beyond that many kilobytes. The system would end the process for trying to.
    public string StartOnFullDisk(int kilobytes, params string[] options) =>
        Run("sh", ["-c", $"trap '' XFSZ; ulimit -f {kilobytes * 2}; exec dotnet \"$@\"", "sh", .. Arguments(options)]);

    public void Kill()
    {
        process?.Kill();
        process?.WaitForExit();
    }

    string[] Arguments(string[] options) =>
        [Path.Combine(AppContext.BaseDirectory, "Server.dll"), "--port", "0", "--match-port", "0", "--data", folder, .. options];

    string Run(string program, string[] arguments)
    {
        var start = new ProcessStartInfo(program, arguments) { RedirectStandardOutput = true };
        start.Environment["DOTNET_EnableWriteXorExecute"] = "0"; // it needs a large file in memory, which counts as one on the disk
        process = Process.Start(start)!;
        string ready = "";
        while (!ready.StartsWith("Ready at ", StringComparison.Ordinal))
            ready = process.StandardOutput.ReadLine() ?? throw new InvalidOperationException("The server did not start");
        _ = process.StandardOutput.ReadToEndAsync(); // a full pipe would stop the server
        return ready.Split(' ')[^1];
    }
}
