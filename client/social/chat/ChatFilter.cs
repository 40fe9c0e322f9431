// Keeps abuse out of the town's chat.
static class ChatFilter
{
    const string replacementWord = "I like sunshine";

    // Matched anywhere in a message, so none of them may be part of a harmless word or name in any of the game's languages.
    static readonly string[] FilteredWords =
    [
        "fucker",
        "fucking",
        "f u c k",
        " kys ",
        "asshole",
        "whore",
        "slutty",
        "fotze",
        "wixxer",
        "mierda",
        "putain",
        "caralho",
        "jebany",
        "fuck",
    ];

    // Returns the message, or the replacement if the message contains a filtered word.
    public static string FilterMessage(string message) => Array.Exists(FilteredWords, message.Contains) ? replacementWord : message;
}
