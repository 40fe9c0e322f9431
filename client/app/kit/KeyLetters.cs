using System.Text.RegularExpressions;

/// <summary>Shows the letters of keys: "{W}" becomes what the player's keyboard types in that place. They follow its layout.</summary>
sealed partial class KeyLetters(Label label, string words) : Component
{
    [GeneratedRegex(@"\{([A-Z])\}")]
    private static partial Regex Key { get; }

    /// <summary>The same for a text that is soon gone.</summary>
    public static string In(string words) => Key.Replace(words, key => Keyboard.LetterOn(Enum.Parse<Keys>(key.Groups[1].ValueSpan)));

    protected override void Activated()
    {
        Write();
        Keyboard.Changed += Write;
    }

    protected override void Deactivated() => Keyboard.Changed -= Write;

    void Write() => label.Text = In(words);
}
