/*
 * Checks that the chat filter replaces a whole abusive message with one fixed sentence and leaves
 * harmless ones as they are, even where they contain a suspicious run of letters.
 */
namespace Tests;

public sealed class ChatFilterTests
{
    const string Sunshine = "I like sunshine";

    /// <summary>
    /// A null expectation means that the message must come back unchanged.
    /// </summary>
    [Theory]
    [InlineData("what the fuck", Sunshine)]
    [InlineData("motherfucker!", Sunshine)]
    [InlineData("please kys now", Sunshine)]
    [InlineData("Scunthorpe, saltwater and a Kurwanderweg", null)]
    [InlineData("en retard pour la disputa? I snigger.", null)]
    [InlineData("GL HF", null)]
    public void Abuse_becomes_sunshine(string message, string? expected) =>
        Assert.Equal(expected ?? message, ChatFilter.FilterMessage(message));

    // The game's own texts are the largest sample of harmless words in all languages.
    [Fact]
    public void Harmless_texts_pass()
    {
        var texts = Languages.ReadAll().SelectMany(term => term.Value.Values.Append(term.Key)).Select(text => text.ToLowerInvariant());
        // Comparing the altered texts with an empty list makes a failure name them.
        Assert.Equal([], texts.Where(text => ChatFilter.FilterMessage(text) != text));
    }
}
