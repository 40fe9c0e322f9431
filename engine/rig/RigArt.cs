using System.Text.RegularExpressions;
using System.Xml.Linq;
using SkiaSharp;
using Svg.Model.Services;

namespace Engine;

// The drawn parts of a figure in the colours of a skin.
sealed partial class RigArt
{
    readonly RigModel model;
    readonly RigFile.SkinData skin;
    readonly XElement root;
    readonly XElement[] defs;
    readonly Dictionary<string, XElement> groups;

    public RigArt(RigModel model, RigFile.SkinData skin)
    {
        this.model = model;
        this.skin = skin;
        root = XDocument.Parse(Recolour(File.ReadAllText(model.Drawing!.Path))).Root!;
        defs = [.. root.Elements().Where(e => e.Name.LocalName == "defs")];
        groups = root.Elements().Where(e => e.Attribute("id") != null).ToDictionary(e => e.Attribute("id")!.Value);
    }

    string Recolour(string svg)
    {
        var palette = new Dictionary<string, string>(skin.Palette, StringComparer.OrdinalIgnoreCase);
        return palette.Count == 0 ? svg : Colour().Replace(svg, c => palette.GetValueOrDefault(c.Value, c.Value));
    }

    [GeneratedRegex("#[0-9A-Fa-f]{6}")]
    private static partial Regex Colour();

    // One part, with the upper left corner of the whole drawing as its origin; null if the skin hides it.
    public SKPicture? Draw(int part)
    {
        string name = skin.Parts.GetValueOrDefault(model.Parts[part], model.Parts[part]);
        if (name == "")
            return null;
        if (!groups.TryGetValue(name, out var group))
        {
            Log.WarnOnce($"{model.Path}/model.svg: no part \"{name}\"");
            return null;
        }
        var alone = new XElement(root.Name, root.Attributes(), defs, group);
        return SvgPicture.Of(SvgService.FromSvg(alone.ToString(SaveOptions.DisableFormatting)));
    }
}
