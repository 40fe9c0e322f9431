using System.Globalization;
using System.Xml;
using System.Xml.Linq;

// A battlefield's layout as an XML document, and where it is stored.
sealed record MapFile(string Path, string Xml)
{
    // The game's own map, seen from the project's folder.
    public const string Source = "client/content/maps/battlefield.xml";

    public static XElement OfGame => Resources.Read("maps/battlefield.xml", Parse);

    // Throws an `InvalidDataException` that names the file if it holds no map.
    public static MapFile Read(string path)
    {
        try
        {
            string xml = File.ReadAllText(path);
            var map = Parse(xml);
            if (map.Name != "Map")
                throw new FormatException("its root is no Map");
            foreach (var corner in map.Descendants("P"))
                PlaceOf(corner); // the editor takes the forests as they are
            return new(path, xml);
        }
        catch (Exception fault) when (fault is XmlException or FormatException or IOException or UnauthorizedAccessException)
        {
            throw new InvalidDataException($"{path} is no readable map: {fault.Message}");
        }
    }

    // Reads nothing but the text itself: a document type, which could name other files, is an error.
    public static XElement Parse(string xml)
    {
        using var reader = XmlReader.Create(new StringReader(xml), new() { DtdProcessing = DtdProcessing.Prohibit, XmlResolver = null });
        return XElement.Load(reader);
    }

    // These throw a `FormatException` that names what is missing or wrong.

    public static string Text(XElement element, string name) =>
        element.Attribute(name)?.Value ?? throw new FormatException($"{element.Name} without \"{name}\"");

    public static int Whole(XElement element, string name) =>
        TryWhole(Text(element, name), out int number) ? number : throw new FormatException($"{element.Name} with a wrong \"{name}\"");

    public static bool TryWhole(string text, out int number) =>
        int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out number);

    public static Vector2 PlaceOf(XElement element) => new(Number(element, "x"), Number(element, "y"));

    static float Number(XElement element, string name) =>
        TryNumber(Text(element, name), out float number) ? number : throw new FormatException($"{element.Name} with a wrong \"{name}\"");

    public static bool TryNumber(string text, out float number) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out number) && float.IsFinite(number);

    public static string Text(float number) => number.ToString("G7", CultureInfo.InvariantCulture);
}
