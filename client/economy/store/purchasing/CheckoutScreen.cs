/// <summary>
/// Builds the prompt that asks whether to buy, with the product's picture and texts above a note
/// and two answers. The texts start empty, and CheckoutMenu.Show fills them for each order. Cancel
/// only closes the menu, whose deactivation then cancels the order, while BUY sends it first.
/// </summary>
static class CheckoutScreen
{
    public static SceneObject Create()
    {
        var showcase = Showcase.Create(Place.Center(192, 160));
        var name = Texts.Heading("", Place.Center(0, 30), TextAlign.Center).Wide();
        var price = Texts.Title("", Place.Center(0, 36), TextAlign.Center, Palette.Gold, size: 30).Wide();
        var duration = Texts.Caption("", Place.Center(0, 22), TextAlign.Center, size: 16).Wide();
        // Sits inside the test note, so it disappears with it when the trouble note is shown.
        var terms = Texts.Body("", Place.Fill(), size: 17);
        var checkout = new CheckoutMenu
        {
            title = "Test store",
            showcase = showcase.Find<Showcase>()!,
            productName = name.Label,
            price = price.Label,
            duration = duration.Label,
            terms = terms.Label,
            testNote = Note("info", terms),
            troubleNote = Note(
                "warning",
                Texts.Body("The store did not answer. You can safely try again.", Place.Fill(), color: Palette.Loss, size: 17)
            ),
        };
        // The spacers at both ends keep the lines in the middle beside the picture, also when the
        // duration is hidden.
        var details = Stacks.Column("Details", Place.Center(0, 160), Space.Tiny, Stacks.Spacer(), name, price, duration, Stacks.Spacer());
        // The column fits its height to its content, and both notes have the same height, so
        // swapping them leaves the prompt's size alone.
        var menu = new SceneObject("Checkout", Place.Center(0, 0))
        {
            checkout,
            new Column { Fit = Fit.Height, Spacing = Space.Large },
            Stacks.Row("Product", Place.Center(0, 160), Space.Large, showcase, details.Wide()).Wide(),
            checkout.testNote,
            checkout.troubleNote,
            Stacks
                .Row(
                    "Answers",
                    Place.Center(0, 60),
                    Space.Large,
                    Buttons.Second("Cancel", Place.Center(228, 60), checkout.CloseMenu),
                    Buttons.Confirm("BUY", Place.Center(228, 60), checkout.Buy)
                )
                .Wide(),
        };
        return Frames.Prompt("Checkout", 520, menu.Wide());
    }

    /// <summary>
    /// The words start 64 from the left to stay clear of the icon, which is 36 wide.
    /// </summary>
    static SceneObject Note(string icon, SceneObject words) =>
        new SceneObject("Note", Place.Center(0, 68))
        {
            Kit.Piece("panel-inset"),
            Kit.Icon(icon, Place.Left(Space.Large, 0, 36, 36)),
            new SceneObject("Words", Place.Fill(64, 0, Space.Large, 0)) { words },
        }.Wide();
}
