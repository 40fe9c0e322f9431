/*
 * Shows one news story as a column of pictures, title, date and text. `SetNewsContent` may run
 * again on the same card: it writes the labels, and `ShowImages` then stops the running downloads
 * and deals the new picture names out to the slots. A picture that is already in `loaded` appears
 * at once. For the others `GrabImage` waits until the card can be seen, downloads the picture and
 * passes it to `Put`, which also sets the slot's height.
 */
using System.Text.RegularExpressions;

// One story with its pictures.
sealed partial class NewsCard : Component
{
    const float Width = 294,
        ImageWidth = 250,
        UsualImageHeight = 112;

    /// <summary>
    /// Names beyond this count are not shown: of five pictures, the first three appear.
    /// </summary>
    const int Slots = 3;

    const string TextColor = "#C9BDEB"; // the headings are white

    public required Label title,
        content,
        date;

    // Its children are the slots, each with a placeholder text.
    public required SceneObject imageTransform;

    /// <summary>
    /// Keyed by the full address. Failed downloads are not entered, so they are tried again when
    /// the card is next filled.
    /// </summary>
    readonly Dictionary<string, Picture> loaded = [];
    readonly List<Sequence> downloads = [];

    public static SceneObject Create()
    {
        var images = Stacks.Column("Pictures", Place.Center(0, 0), Space.Small, Several.Of(Slots, Slot)).Wide();
        images.Find<Column>()!.Fit = Fit.Height;
        var title = Texts.Paragraph("", color: Palette.Gold, size: 18);
        title.Label.Weight = Weight.Bold;
        var date = Texts.Caption("", Place.Center(0, 16), color: Palette.Hint, size: 13).Wide();
        var content = Texts.Paragraph("");
        // Needed for the colour, size and bold tags that `SetNewsContent` puts into the text.
        content.Label.IsRich = true;
        var page = Lists.Column(Place.Fill(22, Space.Large, 2, Space.Medium), images, title, date, content);
        page.FindBelow<Column>()!.Spacing = Space.Small;
        return new SceneObject("Story", Place.Center(Width, 0))
        {
            Kit.Piece("panel-inset"),
            new NewsCard
            {
                title = title.Label,
                content = content.Label,
                date = date.Label,
                imageTransform = images,
            },
            page,
        }.Tall();
    }

    static SceneObject Slot() =>
        new("Slot", Place.Center(ImageWidth, UsualImageHeight))
        {
            new SceneObject("Picture", Place.Fill(4, 4, 4, 4)) { new Image() },
            Texts.Caption("Loading…", Place.Fill(), TextAlign.Center),
            new SceneObject("Frame", Place.Fill())
            {
                new Image(Kit.PieceNamed("map-frame")) { CornerScale = 0.6f, IsTouchable = false },
            },
        };

    public void SetNewsContent(News news)
    {
        title.Text = Localization.Localize(news.Title ?? "").ToUpperInvariant();
        content.Text = $"<color={TextColor}>{AdjustNewsForStyle(Localization.Localize(news.Content ?? ""))}</color>";
        date.Text = TimeHelpers.Day(news.DateCreated);
        ShowImages(news.Images ?? []);
    }

    // Lines that end with a colon become headings.
    public static string AdjustNewsForStyle(string content) => Heading().Replace(content, "<size=21><b><color=white>$1</color></b></size>");

    /// <summary>
    /// "Fixes:" becomes the heading "Fixes", without its colon, while "Note: more" stays as it is
    /// because text follows the colon. `\s*` also matches line breaks, so a blank line right below
    /// a heading is swallowed.
    /// </summary>
    [GeneratedRegex(@"^(.*):\s*$", RegexOptions.Multiline)]
    private static partial Regex Heading();

    void ShowImages(List<string> names)
    {
        // Must come first, or a late download for the previous story would put its picture into a
        // slot that now belongs to this one.
        downloads.ForEach(download => download.Stop());
        downloads.Clear();
        imageTransform.Active = names.Count > 0;
        for (int i = 0; i < imageTransform.Children.Count; i++)
        {
            var slot = imageTransform.Children[i];
            slot.Active = i < names.Count;
            if (!slot.Active)
                continue;
            string address = Addresses.NewsPictures + Uri.EscapeDataString(names[i]);
            // Without a loaded picture this passes null, which clears what the slot showed before
            // and brings back the placeholder.
            Put(loaded.GetValueOrDefault(address), slot);
            if (!loaded.ContainsKey(address))
                downloads.Add(Run(GrabImage(address, slot)));
        }
    }

    IEnumerable<Wait> GrabImage(string address, SceneObject slot)
    {
        // Cards that are never scrolled into view download nothing.
        while (!IsVisible())
            yield return Wait.Seconds(0.1f);
        var download = new PictureDownload(address);
        while (!download.IsDone)
            yield return Wait.FixedStep;
        if (download.Picture is { } picture)
        {
            loaded[address] = picture;
            Put(picture, slot);
            Log.Debug($"Loaded image: {picture.Size.X} {picture.Size.Y}  {slot.Place!.Size.Y} {ImageWidth}");
        }
        else
            slot.Active = false;
    }

    /// <summary>
    /// The width is fixed and the height follows the picture's proportions: 500 by 200 gives 250 *
    /// 200 / 500 = 100. Null gives the usual height and shows the "Loading…" text.
    /// </summary>
    static void Put(Picture? picture, SceneObject slot)
    {
        slot.Image.Picture = picture;
        slot.Image.Color = picture == null ? Palette.Night : Color.White;
        slot.Label.Owner.Active = picture == null;
        slot.Place!.Size = new(ImageWidth, picture == null ? UsualImageHeight : ImageWidth * picture.Size.Y / picture.Size.X);
    }

    public bool IsVisible() => title.Owner.IsVisibleFrom();
}
