/// <summary>
/// Builds the prompt behind AreYouSureMenu, with an empty question above two buttons.
/// AreYouSureMenu.Show later sets the question's text and the buttons' actions.
/// </summary>
static class AreYouSureScreen
{
    public static SceneObject Create()
    {
        var question = Texts.Paragraph("", TextAlign.Center, size: 18);
        // Tags in the question take effect, so what a player wrote should pass through
        // Texts.Verbatim first.
        question.Label.IsRich = true;
        // Two buttons of 190 and the spacing of 20 fill the 400 of the answers' row; change them
        // together.
        var no = Buttons.Second("No", Place.Center(190, 58));
        var yes = Buttons.Danger("Yes", Place.Center(190, 58));
        var menu = new SceneObject("AreYouSure", Place.Center(0, 0))
        {
            new AreYouSureMenu
            {
                title = "Are you sure?",
                areYouSureText = question.Label,
                noButton = no.Button,
                yesButton = yes.Button,
            },
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = 28,
            },
            new Sizing { Flexible = Vector2.UnitX },
            question,
            new SceneObject("Answers", Place.Center(400, 58))
            {
                new Row { Spacing = 20 },
                yes,
                no,
            },
        };
        return Frames.Prompt("AreYouSure", 450, menu);
    }
}
