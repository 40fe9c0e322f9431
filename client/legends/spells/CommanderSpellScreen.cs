/// <summary>
/// Builds the window in which the player chooses a commander spell, a grid of cards below a
/// caption. One RowList serves twice: SelectSlotsMenu fills it with cards, and its element displays
/// them in the window.
/// </summary>
static class CommanderSpellScreen
{
    public static SceneObject Create()
    {
        var cards = new RowList<SelectCommanderSpellCard>(
            Lists.Grid(Place.Fill(0, 36, -Space.Medium, 0), SelectCommanderSpellCard.Width, SelectCommanderSpellCard.Height),
            SelectCommanderSpellCard.Create
        );
        var menu = new SceneObject("Commander spells", Place.Fill())
        {
            new SelectSlotsMenu { title = "COMMANDER SPELLS", cards = cards },
            Texts.Caption("Commander spells cast themselves when their moment comes.", Place.TopStrip(22), TextAlign.Center, size: 16),
            cards.Element,
        };
        return Frames.Window("Commander spells", 970, 638, "flag", menu);
    }
}
