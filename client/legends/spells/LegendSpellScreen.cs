/// <summary>
/// Builds the window for choosing a legend's spell: a side column with the legend's avatar and the
/// chosen spell, and beside it the list of spells. Create makes the texts empty and hands images,
/// labels and list to SelectLegendSpellMenu, which fills them when it is shown and after each pick.
/// The list begins with just the separator for spells that require nothing, and the menu adds the
/// others.
/// </summary>
static class LegendSpellScreen
{
    const float SideWidth = 280;

    public static SceneObject Create()
    {
        var avatar = ChampionAvatarCard.Create(Place.Top(0, 0, SideWidth, 316), 1.5f);
        var card = avatar.Find<ChampionAvatarCard>()!;
        card.doesNotShowLoadoutState = true;
        card.actionButton.IsInteractable = false;
        var icon = Kit.Icon("magic", Place.Center(76, 76));
        // SelectLegendSpellMenu.Pick plays "Pop" on the Animator of the icon's own object, so the
        // motion belongs on the icon and not on the object around it.
        icon.Add(Motions.Pop());
        var rays = Kit.Rays(Place.Center(170, 170), speed: 12, Palette.Gold);
        var name = Texts.Heading("", Place.Center(0, 28), TextAlign.Center, Palette.Gold).Wide();
        var facts = Texts.Paragraph("", TextAlign.Center, size: 15);
        var about = Texts.Paragraph("", TextAlign.Center, Palette.Second, size: 15);
        // Starts 328 from the top: 316 for the avatar above it and a gap of 12.
        var chosen = new SceneObject("Chosen", Place.Fill(0, 328, 0, 0))
        {
            Kit.Piece("panel-inset"),
            new Clip(),
            new Column
            {
                Spacing = Space.Tiny,
                Padding = new(Space.Large, Space.Small),
                Align = new(0.5f),
            },
            new SceneObject("Spell", Place.Center(80, 80)) { rays, icon },
            name,
            facts,
            about,
        };
        // The menu gets this separator as well: it reaches the list through the separator's
        // parent, so it has to be a child of the list from the start.
        var separator = SpellSelectTitleSeperator.Create("For every legend");
        var cards = new RowList<SelectLegendSpellCard>(
            Lists.Column(Place.Fill(SideWidth + Space.Wide, 0, 0, 0), separator),
            SelectLegendSpellCard.Create
        );
        var menu = new SceneObject("Legend spells", Place.Fill())
        {
            new SelectLegendSpellMenu
            {
                title = "Legend spell",
                selectedSpellImage = icon.Image,
                selectedNameText = name.Label,
                facts = facts.Label,
                description = about.Label,
                championAvatarCard = card,
                cards = cards,
                titleSeperator = separator.Find<SpellSelectTitleSeperator>()!,
            },
            new SceneObject(
                "Legend",
                new()
                {
                    AnchorMin = Vector2.Zero,
                    AnchorMax = new(0, 1),
                    Pivot = Vector2.Zero,
                    Size = new(SideWidth, 0),
                }
            )
            {
                avatar,
                chosen,
            },
            cards.Element,
        };
        return Frames.Window("Legend spell", 1128, 680, "magic", menu);
    }
}
