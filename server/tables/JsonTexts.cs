using Engine;

namespace Quorvale.Server;

static class JsonTexts
{
    // The strings in a value that is a string, a list of strings or missing.
    public static IEnumerable<string> Texts(this Json value) => value.Text != null ? [value.Text] : value.Items.Select(item => item.Text!);
}
