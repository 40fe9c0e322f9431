using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;

namespace Quorvale.Desktop;

// The program as players start it, in a real window on a screen of its own, played with real mouse and keyboard events.
// Every wait goes by what the game shows or says, never by the time, and fails with the end of its log.
sealed class GameWindow : IDisposable
{
    const int LinesToTell = 15,
        RestingFrames = 2,
        LongestUnrest = 100, // frames: some animations never end
        DragMoves = 6,
        Terminate = 15; // the signal that asks a program to end

    // Only what is broken takes so long, even on a busy machine.
    static readonly TimeSpan longestWait = TimeSpan.FromSeconds(90);

    // Longer than menus pause between two motions.
    static readonly TimeSpan shortestRest = TimeSpan.FromSeconds(0.12);

    readonly List<string> log = [];
    readonly string map;
    readonly VirtualScreen screen;
    readonly Process game;

    // `folder` keeps everything: the settings, the accounts and the cache of pictures. A new folder is a new player on a new machine.
    public GameWindow(string folder, int width = 1280, int height = 720, params string[] options)
    {
        map = Path.Combine(folder, "pressable");
        File.Delete(map);
        screen = new(folder, width, height);
        string program = Path.Combine(AppContext.BaseDirectory, "Quorvale"),
            data = Path.Combine(folder, "data");
        var start = new ProcessStartInfo(program, ["--data", data, "--windowed", $"{width}x{height}", .. options])
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment =
            {
                ["DISPLAY"] = screen.Display,
                ["UI_MAP"] = map,
                ["XDG_CACHE_HOME"] = Path.Combine(folder, "cache"),
            },
        };
        game = Process.Start(start)!;
        game.OutputDataReceived += Hear;
        game.ErrorDataReceived += Hear;
        game.BeginOutputReadLine();
        game.BeginErrorReadLine();
    }

    public static bool IsPossible => VirtualScreen.IsPossible;

    // The log so far.
    public string[] Lines
    {
        get
        {
            lock (log)
                return [.. log];
        }
    }

    // Resident bytes of the whole program.
    public long Memory
    {
        get
        {
            game.Refresh();
            return game.WorkingSet64;
        }
    }

    // Ends the program if it still runs.
    public void Dispose()
    {
        if (!game.HasExited)
            game.Kill();
        game.WaitForExit();
        game.Dispose();
        screen.Dispose();
    }

    // Asks the program to end, as closing its window does, and returns its status.
    public int Close()
    {
        _ = kill(game.Id, Terminate);
        if (!game.WaitForExit(longestWait))
            throw Failure("The program does not end");
        game.WaitForExit(); // also for its last lines
        return game.ExitCode;
    }

    // What can be pressed now. It is at most a frame or two old.
    public GameView Look()
    {
        GameView? view = null;
        Await(() => (view = GameView.Read(map)) != null, "the first frame");
        return view!;
    }

    // What can be pressed once the interface stands still and the server has answered all.
    public GameView AwaitRest()
    {
        var view = Look();
        var rest = Stopwatch.StartNew();
        for (int resting = 0, frames = 0; frames < LongestUnrest && (resting < RestingFrames || rest.Elapsed < shortestRest); frames++)
        {
            var last = view;
            Await(() => (view = Look()).Frame != last.Frame, "the next frame");
            resting++;
            if (view.Requests == 0 && view.HasInterface && view.LooksLike(last))
                continue;
            resting = 0;
            rest.Restart();
        }
        return view;
    }

    // Presses what has this name or shows this text, as soon as it is there and rests.
    public void Press(string nameOrText)
    {
        GameView.Thing? found = null;
        Await(
            () =>
            {
                var before = found;
                found = Look().Find(nameOrText);
                return found != null && found == before;
            },
            $"\"{nameOrText}\"",
            AwaitFrame
        );
        Press(found!);
    }

    public void Press(GameView.Thing thing) => Do(() => screen.Click(thing.X, thing.Y));

    // In several moves, as a hand does it: what is dragged follows from the second one on.
    public void Drag(int x, int y, int toX, int toY)
    {
        Do(() => screen.Point(x, y));
        Do(screen.HoldButton);
        for (int i = 1; i <= DragMoves; i++)
        {
            screen.Point(x + (toX - x) * i / DragMoves, y + (toY - y) * i / DragMoves);
            AwaitFrame();
        }
        Do(screen.ReleaseButton);
    }

    // Keys have the names of X: Escape, Return, space, a.
    public void Key(string name) => Do(() => screen.Key(name));

    public void Type(string text) => Do(() => screen.Type(text));

    // Until something can be pressed that has this name or shows this text.
    public void AwaitThing(string nameOrText) => Await(() => Look().Find(nameOrText) != null, $"\"{nameOrText}\"");

    public void Await(Func<bool> condition, [CallerArgumentExpression(nameof(condition))] string what = "", Action? meanwhile = null)
    {
        var watch = Stopwatch.StartNew();
        while (!condition())
        {
            if (game.HasExited)
                throw Failure($"The game ended with status {game.ExitCode} before {what}");
            if (watch.Elapsed > longestWait)
                throw Failure($"Waited {longestWait.TotalSeconds} s in vain for {what}");
            Thread.Sleep(5);
            meanwhile?.Invoke();
        }
    }

    // Saves what a player would see.
    public void SavePicture(string path) => screen.SavePicture(path);

    // Returns when the game has seen and answered it.
    void Do(Action input)
    {
        input();
        AwaitFrame(); // this one may have begun before
        AwaitFrame(); // a press and its release take a frame each
        AwaitFrame();
    }

    // Until the game has listed once more what can be pressed.
    void AwaitFrame()
    {
        long frame = Look().Frame;
        Await(() => Look().Frame != frame, "the next frame");
    }

    IOException Failure(string reason) => new(string.Join('\n', [$"{reason}. The log's end:", .. Lines.TakeLast(LinesToTell)]));

    void Hear(object sender, DataReceivedEventArgs said)
    {
        if (said.Data is { } line)
            lock (log)
                log.Add(line);
    }

    [DllImport("libc")]
    static extern int kill(int process, int signal);
}
