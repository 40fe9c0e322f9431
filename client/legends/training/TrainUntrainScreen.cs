/// <summary>
/// Builds the window in which a fully trained legend gives up a level of one attribute for a level
/// of another. Create lays out the attribute to train with its gain, a line of advice, the list of
/// choices and the confirm button, then hands the changing parts to a TrainUntrainMenu. That menu's
/// Load later fills in name, icon, price and rows and gives the button its action.
/// </summary>
static class TrainUntrainScreen
{
    public static SceneObject Create()
    {
        var icon = TrainingParts.Icon(Place.Center(56, 56));
        var name = Texts.Title("", Place.Center(0, 40));
        var gain = Texts.Title("", Place.Center(0, 40), color: Palette.Gain);
        gain.Label.Text = "+1";
        var trained = TrainingParts.Line(72, icon, name, gain);
        trained.Add(Kit.Piece("panel-inset"));
        var group = new ToggleGroup();
        var list = Lists.Fixed(Place.Center(0, 0), new Grid(352, 54) { Spacing = new(Space.Small, Space.Tiny) });
        list.Add(group);
        var begin = Buttons.Confirm("TRAIN", Place.Center(340, 70));
        var menu = Stacks.Column(
            "Untrain",
            Place.Fill(),
            Space.Medium,
            trained,
            Texts.Paragraph(
                "This legend is fully trained. Choose the attribute that loses a level in exchange.",
                TextAlign.Center,
                Palette.Second
            ),
            list.Wide().Tall(),
            begin
        );
        // Added last, since its required members point at parts built above. AddPrice works on the
        // button and returns the label that Load writes the cost to.
        menu.Add(
            new TrainUntrainMenu
            {
                title = "Train and untrain",
                selectedAttributeText = name.Label,
                price = TrainingParts.AddPrice(begin, "coin"),
                selectedAttributeImage = icon.Image,
                beginTraining = begin.Button,
                toggleGroup = group,
                cards = new(list, UnTraingSelectCard.Create),
            }
        );
        return Frames.Window("Untrain", 760, 600, "swap", menu);
    }
}
