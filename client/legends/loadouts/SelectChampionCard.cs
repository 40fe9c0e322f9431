using Quorvale;
using Quorvale.Api.Model;
using Quorvale.Ui;

// One of the five lanes of the play menu, with the legend that plays there.
sealed class SelectChampionCard : Component
{
    public const float Width = 176,
        Height = 228;

    // In the order of the lanes.
    static readonly string[] icons = ["lane-top", "jungle", "lane-mid", "heart", "lane-bottom"];

    public required ChampionAvatarCard avatarCard;
    public required Image lane,
        currentLegendSpellImage;
    public required Label laneNameText,
        ownerText;
    public required Button selectButton,
        emptyButton;

    // Shown while nobody plays here.
    public required SceneObject empty;

    // Lies behind the card of the lane for which the player chooses a legend.
    public required SceneObject glow;

    Champion? champion;

    public static SceneObject Create()
    {
        var avatar = ChampionAvatarCard.Create(Place.Center(Width, Height), 1.25f);
        var card = avatar.Find<ChampionAvatarCard>()!;
        card.doesNotShowLoadoutState = true;
        var spell = new SceneObject("Legend spell", Place.TopRight(9, 9, 38, 38))
        {
            Kit.Piece("slot"),
            Kit.Icon("magic", Place.Fill(4, 4, 4, 4)),
        };
        var owner = Texts.OverWorld("", Place.Top(0, 12, 90, 18), 14);
        avatar.Add(spell);
        avatar.Add(owner);
        var empty = Empty();
        var (icon, name) = (Kit.Icon("lane-top", Place.Center(30, 30)), Texts.Name("", Place.Center(0, 20)));
        name.Label.Fit = Fit.Width;
        var glow = new SceneObject("Glow", Place.Fill()) { Kit.Piece("card-glow") };
        return new("Lane", Place.Center(Width, Height))
        {
            new SelectChampionCard
            {
                avatarCard = card,
                lane = icon.Image,
                currentLegendSpellImage = spell.Children[0].Image,
                laneNameText = name.Label,
                ownerText = owner.Label,
                selectButton = card.actionButton,
                emptyButton = empty.Button,
                empty = empty,
                glow = glow,
            },
            glow,
            empty,
            avatar,
            Tag(icon, name),
        };
    }

    static SceneObject Empty() =>
        new("Empty", Place.Fill())
        {
            new Image(Kit.PieceNamed("card-empty")) { CornerScale = 1.25f },
            new QuorvaleButton(),
            Kit.Icon("plus", Place.Center(0, 10, 52, 52)),
            Texts.Caption("Pick a legend", Place.Center(0, -46, 140, 22), TextAlign.Center),
        };

    // Hangs over the lower edge.
    static SceneObject Tag(params SceneObject[] parts)
    {
        var tag = new SceneObject("Tag", Place.Bottom(0, -20, 0, 34))
        {
            Kit.Piece("name-tag"),
            new Row
            {
                Fit = Fit.Width,
                Padding = new(8, 0, 12, 0),
                Spacing = 5,
                Align = new(0, 0.5f),
            },
        };
        foreach (var part in parts)
            tag.Add(part);
        return tag;
    }

    public void SetLane(string lane)
    {
        int number = Array.IndexOf(Loadout.positionTitles, lane);
        if (number >= 0)
            this.lane.Picture = Kit.IconNamed(icons[number]);
        laneNameText.Text = Localization.Localize(lane);
    }

    public void Load(Champion? legend)
    {
        if (IsDestroyed)
            return;
        bool isNew = legend?.Key != champion?.Key;
        champion = legend;
        avatarCard.Load(legend, finishedLoading: isNew ? avatarCard.PlayLand : null);
        ownerText.Text = OwnerOf(legend);
        empty.Active = legend == null;
        if (legend != null)
            currentLegendSpellImage.Picture = AssetCache.GetSpellIcon("Legend_" + legend.LegendSpell);
    }

    // In a party legends of several players stand side by side.
    static string OwnerOf(Champion? legend) =>
        legend == null || !Party.IsInBasicParty() ? ""
        : legend.OwnerKey == State.profile.t?.Key ? Localization.Localize("YOU")
        : State.currentParty.t.Users?.Find(user => user.Key == legend.OwnerKey)?.Username?.ToUpperInvariant() ?? "";
}
