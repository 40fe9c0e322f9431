using Engine;

namespace Quorvale.Server;

static class JsonTexts
{
    // Of one text or a list of them; none where nothing stands.
    public static IEnumerable<string> Texts(this Json value) => value.Text != null ? [value.Text] : value.Items.Select(item => item.Text!);
}
