// The tailor's room with the cards of the player's legends.
static class SkinLegendSelectScreen
{
    const float CardWidth = 190,
        CardHeight = 246,
        RibbonHeight = 54;

    public static SceneObject Create()
    {
        // The list starts below the ribbon, which takes the top 54 of the same panel.
        var list = Lists.Grid(Place.Fill(20, RibbonHeight, 0, 0), CardWidth, CardHeight);
        var grid = list.FindBelow<Grid>(withInactive: true)!;
        grid.Spacing = new(Space.Large, Space.Wide);
        grid.Padding = new(0, Space.Large);
        grid.Align = new(0.5f, 1);
        // The function makes one card whenever the list needs another. `SkinLegendSelectMenu`
        // fills the cards with legends later.
        var cards = new RowList<ChampionAvatarCard>(list, () => ChampionAvatarCard.Create(Place.Center(CardWidth, CardHeight), 1.4f));
        var menu = new SceneObject("Tailor", Place.Fill())
        {
            new SkinLegendSelectMenu { title = "Tailor", cards = cards },
            new SceneObject("Legends", Place.Center(1100, 0))
            {
                new AsHighAsCards(grid.Owner),
                Signs.Ribbon("gold", "Who gets a new look?", Place.Top(0, 0, 560, RibbonHeight)),
                list,
            },
        };
        var screen = Frames.Screen("Tailor", menu).WithBackdrop(BuildingInterior.CreateBackdrop("tailor"));
        screen.Add(Purse.Create());
        return screen;
    }

    // Keeps a single row of cards in the middle of the room. More rows fill the screen and scroll.
    sealed class AsHighAsCards(SceneObject cards) : Component
    {
        protected override void LateStep()
        {
            // The panel is as high as the ribbon and the grid together, but no higher than its
            // parent less `Space.Wide`. A grid 300 high makes it 54 + 300 = 354. Once the limit is
            // reached, the panel stops growing and the list scrolls inside it.
            float height = MathF.Min(RibbonHeight + cards.Size.Y, Owner.Parent!.Size.Y - Space.Wide);
            // Only the height changes. The width stays at the 1100 given in `Create`.
            Owner.Place!.Size = Owner.Place.Size with { Y = height };
        }
    }
}
