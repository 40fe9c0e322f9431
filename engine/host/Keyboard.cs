namespace Engine;

/// <summary>What the player's keyboard types. <see cref="Keys"/> are places: W lies above S, also where it types Z.</summary>
public static class Keyboard
{
    // What the keys type on a US keyboard, from Q on. A space stands for one that types nothing.
    internal const string American = "QWERTYUIOP[]  ASDFGHJKL;'` \\ZXCVBNM,./";

    static string letters = American;

    /// <summary>The player has changed to another layout.</summary>
    public static event Action? Changed;

    /// <summary>What a key types, as it stands on the key: "Z" for W on a French keyboard.</summary>
    public static string LetterOn(Keys key) => letters[key - Keys.Q].ToString();

    // For shortcuts that players know by their letter, such as Ctrl+C. Where no key types it, as in Russian, its US place counts.
    internal static Keys KeyTyping(char letter) =>
        Keys.Q + (letters.IndexOf(letter) is >= 0 and var place ? place : American.IndexOf(letter));

    // Takes what each key types, in the order of `American`. One that types nothing readable keeps its US letter.
    internal static void Follow(string typed)
    {
        string now = string.Concat(typed.Zip(American, (own, american) => own > ' ' ? Capital(own) : american));
        if (now == letters)
            return;
        letters = now;
        Changed?.Invoke();
    }

    // Greek has two keys whose capital is Σ: one types the small letter that ends words, and shows it.
    static char Capital(char letter) => letter == 'ς' ? letter : char.ToUpperInvariant(letter);

    // Learns from the letter that was just typed. Layouts mostly exchange letters, so the key that was thought to type it
    // gets this one's.
    internal static void Learn()
    {
        if (Input.TypedText is not [var typed] || !char.IsAsciiLetter(typed))
            return;
        int[] struck = [.. Enumerable.Range(0, American.Length).Where(i => American[i] != ' ' && Input.WasStruck(Keys.Q + i))];
        if (struck is not [var place])
            return;
        char letter = Capital(typed),
            former = letters[place];
        Follow(
            string.Concat(
                letters.Select(other =>
                    other == letter ? former
                    : other == former ? letter
                    : other
                )
            )
        );
    }

    internal static void Reset() => letters = American;
}
