/// <summary>
/// Builds the prompt that asks before gems are spent, with its question, price and picture left
/// empty. ConfirmPurchaseMenu.Show fills them and gives the paying button its action for each
/// purchase.
/// </summary>
static class ConfirmPurchaseScreen
{
    public static SceneObject Create()
    {
        var showcase = Showcase.Create(Place.Center(216, 180));
        var question = Texts.Heading("", Place.Center(0, 30), TextAlign.Center).Wide();
        var buy = Buttons.Confirm("", Place.Center(280, 60), icon: "gem");
        buy.Name = "Pay";
        var confirmation = new ConfirmPurchaseMenu
        {
            description = question.Label,
            price = buy.Label,
            button = buy.Button,
            showcase = showcase.Find<Showcase>()!,
        };
        // Closes the prompt without touching the purchase's action. It is made after the menu
        // because it calls one of its methods.
        var cancel = Buttons.Second("Cancel", Place.Center(176, 60), confirmation.CloseMenu);
        var menu = new SceneObject("ConfirmPurchase", Place.Center(0, 0))
        {
            confirmation,
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = Space.Wide,
            },
            showcase,
            question,
            Stacks.Row("Answers", Place.Center(0, 60), Space.Large, cancel, buy).Wide(),
        };
        return Frames.Prompt("ConfirmPurchase", 520, menu.Wide());
    }
}
