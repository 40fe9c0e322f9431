/*
 * Turns a notification into a short-lived process of the desktop. `Show` lets `Command` choose the
 * program and its arguments for the running system, starts it and does not wait for its end.
 * Windows gets a PowerShell script, macOS an AppleScript, and other systems `notify-send`.
 */
using System.ComponentModel;
using System.Diagnostics;

// Shows notifications through the desktop's notification command.
sealed class DesktopNotifications : INotifications
{
    // Windows has no command for it. The words come through the environment: PowerShell would read arguments as a part of the script.
    const string Balloon = """
        Add-Type -AssemblyName System.Windows.Forms, System.Drawing
        $notice = New-Object System.Windows.Forms.NotifyIcon
        $notice.Icon = [System.Drawing.Icon]::ExtractAssociatedIcon($env:NOTICE_PROGRAM)
        $notice.Visible = $true
        $notice.ShowBalloonTip(10000, $env:NOTICE_TITLE, $env:NOTICE_TEXT, 'None')
        Start-Sleep 10
        $notice.Dispose()
        """;

    public void Show(string channel, string title, string text)
    {
        try
        {
            // Disposing releases only the handle. The program runs on, as the Windows script must
            // for the ten seconds of its balloon.
            using var program = Process.Start(Command(channel, title, text));
        }
        catch (Win32Exception error)
        {
            // `Process.Start` throws this if, for example, the program is not installed; the game
            // then goes on without the notification.
            Log.WarnOnce($"The desktop shows no notifications: {error.Message}");
        }
    }

    static ProcessStartInfo Command(string channel, string title, string text)
    {
        if (OperatingSystem.IsWindows())
            return ForWindows(title, text);
        if (OperatingSystem.IsMacOS())
            return new(
                "osascript",
                ["-e", "on run argv\ndisplay notification (item 2 of argv) with title (item 1 of argv)\nend run", title, text]
            );
        // The channel "training" leads to "art/ui/icons/training.svg". If nothing is found, the
        // argument below becomes a bare `--icon=`.
        string? icon = Resources.Find($"art/ui/icons/{channel}.svg");
        // The `--` ends the options, so a title that begins with a dash is still taken as text.
        return new("notify-send", ["--app-name=Quorvale", $"--icon={icon}", "--", title, text]);
    }

    static ProcessStartInfo ForWindows(string title, string text)
    {
        var command = new ProcessStartInfo("powershell", ["-NoProfile", "-NonInteractive", "-Command", Balloon]) { CreateNoWindow = true };
        command.Environment["NOTICE_PROGRAM"] = Environment.ProcessPath;
        command.Environment["NOTICE_TITLE"] = title;
        command.Environment["NOTICE_TEXT"] = text;
        return command;
    }
}
