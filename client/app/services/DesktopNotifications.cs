using System.ComponentModel;
using System.Diagnostics;

// Shows notifications through the desktop's notification command.
sealed class DesktopNotifications : INotifications
{
    public void Show(string channel, string title, string text)
    {
        if (Command(channel, title, text) is not { } command)
            return;
        try
        {
            using var program = Process.Start(command);
        }
        catch (Win32Exception error)
        {
            Log.WarnOnce($"The desktop shows no notifications: {error.Message}");
        }
    }

    static ProcessStartInfo? Command(string channel, string title, string text)
    {
        string? icon = Resources.Find($"art/ui/icons/{channel}.svg");
        if (OperatingSystem.IsLinux())
            return new("notify-send", ["--app-name=Quorvale", $"--icon={icon}", "--", title, text]);
        const string script = "on run argv\ndisplay notification (item 2 of argv) with title (item 1 of argv)\nend run";
        return OperatingSystem.IsMacOS() ? new("osascript", ["-e", script, title, text]) : null;
    }
}
