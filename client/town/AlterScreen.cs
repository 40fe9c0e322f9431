static class AlterScreen
{
    public static SceneObject Create()
    {
        var choose = Buttons.Main("CHOOSE A MATCH", Place.Center(400, 80), () => GameTypeSelectScreen.instance?.ShowMenu(), "swords", 28);
        var note = Texts.Paragraph("The leader of your party chooses the match.", TextAlign.Center);
        var menu = new SceneObject("Altar", Place.Fill())
        {
            new AlterMenu
            {
                title = "Battle Altar",
                gameTypeSelectButton = choose,
                inParty = note,
            },
            new Column { Align = new(0.5f, 0.5f), Spacing = 24 },
            new SceneObject("Gate", Place.Center(300, 300))
            {
                new Image(TownMap.PictureOf("altar")) { KeepsAspect = true },
                new SceneObject("Swirl", Place.Center(-5, 18, 98, 98)) { new Image(TownMap.PictureOf("altar-swirl")), new Turning(12) },
            },
            choose,
            note,
        };
        return Frames.Window("Altar", 560, 540, "swords", menu);
    }
}
