/*
 * Main reads the options, starts the server and waits until SIGINT or SIGTERM completes a task,
 * then stops the server in order. The exit code is 0 after such a stop, 1 for an expected failure
 * such as a port in use, and 2 for bad arguments. Other exceptions are not caught here.
 */
using System.Net.Sockets;
using System.Runtime.InteropServices;
using Engine;

namespace Quorvale.Server;

static class Program
{
    static async Task<int> Main(string[] arguments)
    {
        if (Read(arguments) is not { } options)
        {
            Console.Error.WriteLine("Usage: [--port NUMBER] [--match-port NUMBER] [--cheats true] --data FOLDER");
            return 2;
        }
        try
        {
            // The handlers are registered before the start, so a signal during it is kept and
            // stops the server as soon as it is up.
            var asked = new TaskCompletionSource();
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Stop);
            using var terminate = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Stop);
            var server = await LocalServer.Start(options);
            Log.Info($"Ready at {server.Address}");
            await asked.Task;
            await server.Stop();
            return 0;

            void Stop(PosixSignalContext signal)
            {
                // Without this the signal would end the process before the server is stopped.
                signal.Cancel = true;
                // A second signal finds the task complete; SetResult would throw then.
                asked.TrySetResult();
            }
        }
        catch (Exception error)
            when (error is IOException or SocketException or UnauthorizedAccessException or InvalidDataException or DataFolderException)
        {
            // a port or folder in use, a damaged file or a broken table: the message is enough, without a stack trace
            Console.Error.WriteLine(error.Message);
            return 1;
        }
    }

    static ServerOptions? Read(string[] arguments)
    {
        ushort port = 8080,
            matchPort = 9933;
        string? folder = null;
        bool allowsCheats = false;
        for (int i = 0; i < arguments.Length; i += 2)
        {
            // A name at the end without a value gets an empty string, which the checks below
            // reject.
            string value = arguments.ElementAtOrDefault(i + 1) ?? "";
            bool isGood = arguments[i] switch
            {
                "--port" => ushort.TryParse(value, out port),
                "--match-port" => ushort.TryParse(value, out matchPort),
                "--cheats" => bool.TryParse(value, out allowsCheats),
                "--data" => (folder = value) != "",
                _ => false,
            };
            if (!isGood)
                return null;
        }
        return folder == null
            ? null
            : new()
            {
                Port = port,
                MatchPort = matchPort,
                DataFolder = folder,
                AllowsCheats = allowsCheats,
            };
    }
}
