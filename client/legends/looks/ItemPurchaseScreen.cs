// The window that confirms the purchase of a skin or an emote: the legend's card, the question and the price.
static class ItemPurchaseScreen
{
    const float ColumnWidth = 330,
        Height = 440;

    public static SceneObject Create()
    {
        // The parts are made before the menu, because its required fields need the finished labels
        // and buttons.
        var card = ChampionAvatarCard.CreateShowcase(Place.Left(0, 0, 320, Height));
        var portrait = new SceneObject("Portrait", Place.Center(52, 52)) { new Image { KeepsAspect = true } };
        // The name is as wide as its text, so that portrait and name stand side by side as one
        // group in the row.
        var name = Texts.Written(Place.Center(0, 30), color: Palette.Second, size: 20);
        name.Label.Fit = Fit.Width;
        var question = Texts.Body("", Place.Center(ColumnWidth, 0), TextAlign.Center, size: 24).Tall();
        question.Label.Weight = Weight.Bold;
        // Both buttons are built with an empty label. `ItemPurchaseConfirmation.Fill` writes the
        // price into both and leaves only the one for the chosen currency active.
        var gems = Buttons.Main("", Place.Center(ColumnWidth, 72), icon: "gem", letters: 28);
        var coins = Buttons.Main("", Place.Center(ColumnWidth, 72), icon: "coin", letters: 28);
        gems.Name = "Pay gems";
        coins.Name = "Pay coins";
        var menu = new ItemPurchaseConfirmation
        {
            title = "BUY",
            legendName = name.Label,
            legendIcon = portrait.Image,
            buyWithGemsButton = gems.Button,
            buyWithCoinsButton = coins.Button,
            gemsAmount = gems.Label,
            coinsAmount = coins.Label,
            purchaseConfirmText = question.Label,
            avatarCard = card.Find<ChampionAvatarCard>()!,
        };
        // Both buttons do the same. `Buy` gets no currency: it calls the menu that was given to
        // `Setup`, and that menu knows what is being bought.
        gems.Button.Action = coins.Button.Action = menu.Buy;
        menu.avatarCard.doesNotShowLoadoutState = true;
        // The card is only looked at here. Paying and cancelling belong to the buttons in the
        // column.
        menu.avatarCard.actionButton.IsInteractable = false;
        var offer = Stacks.Column(
            "Offer",
            Place.Right(0, 0, ColumnWidth, Height),
            Space.Medium,
            Stacks.Row("Legend", Place.Center(ColumnWidth, 52), Space.Small, portrait, name),
            question,
            gems,
            coins,
            Buttons.Second("Cancel", Place.Center(ColumnWidth, 56), menu.CancelPurchase)
        );
        // The card of 320 and the column of 330 leave 80 of the 730 for the gap and the edges. The
        // height is 440 + 110 = 550.
        return Frames.Window(
            "Confirm look",
            730,
            Height + 110,
            "customize",
            new SceneObject("Confirmation", Place.Fill()) { menu, card, offer }
        );
    }
}
