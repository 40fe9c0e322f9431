/// <summary>
/// Builds the window that asks before a basic legend is bought, with the figure on a stage at the
/// left and the portrait, question and buy button at the right. Create only lays out the elements
/// and hands them to a ConfirmPurchaseOfBasicLegendMenu. That component's Load writes the question
/// and price, sets the pictures and gives the button its action, so it has to run before the window
/// is of use.
/// </summary>
static class ConfirmPurchaseOfBasicLegendScreen
{
    public static SceneObject Create()
    {
        var figure = ChampionAvatarCard.CreateFigure(Place.Bottom(0, 20, 260, 270));
        // The rays are 560 across and the stage only 400 wide, so the clip inside cuts them off at
        // its edge.
        var stage = new SceneObject("Stage", Place.Center(400, 0))
        {
            Kit.Piece("panel-inset"),
            new SceneObject("Inside", Place.Fill(4, 4, 4, 4))
            {
                new Clip(),
                Kit.Rays(Place.Center(560, 560), speed: 4, Palette.Gold),
                figure,
            },
        };
        var portrait = new Image();
        var question = Texts.Body("", Place.Center(0, 0), TextAlign.Center, size: 22);
        question.Label.Weight = Weight.Bold;
        var buy = Buttons.Main("", Place.Center(260, 72), icon: "coin");
        buy.Name = "Confirm";
        var offer = Stacks.Column(
            "Offer",
            Place.Center(0, 0),
            Space.Small,
            FramedFace.Create(Place.Center(120, 120), portrait, Kit.Piece("portrait-selected")),
            question.Wide().Tall(),
            buy
        );
        var menu = Stacks.Row("Purchase", Place.Fill(), Space.Wide, stage.Tall(), offer.Wide().Tall());
        menu.Add(
            new ConfirmPurchaseOfBasicLegendMenu
            {
                title = "A new legend",
                button = buy.Button,
                description = question.Label,
                gemCostText = buy.Label,
                profileImage = portrait,
                avatarCard = figure.Find<ChampionAvatarCard>()!,
            }
        );
        return Frames.Window("BasicLegendPurchase", 780, 440, "legends", menu);
    }
}
