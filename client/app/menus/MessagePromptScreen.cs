/// <summary>
/// Builds the dialog that MessagePrompt controls: a picture, a text and four buttons in a column,
/// wrapped in a prompt frame. The parts are made first because the component needs references to
/// them and the column needs them as children. MessagePrompt.Show then leaves either Okay active,
/// or Not now with one shop button.
/// </summary>
static class MessagePromptScreen
{
    public static SceneObject Create()
    {
        var picture = new SceneObject("Picture", Place.Center(112, 112)) { new Image { KeepsAspect = true } };
        var text = Texts.Paragraph("", TextAlign.Center, size: 18);
        // It gets no action here, since Show assigns one for each message: CloseMenu followed by
        // the caller's action.
        var okay = Buttons.Main("Okay", Place.Center(200, 68));
        // The instance is looked up at the press, as the prompt is only created further down.
        var gems = Buttons.Main("Get gems", Place.Center(320, 68), () => MessagePrompt.instance!.BuyMoreGemsButton(), "gem");
        var coins = Buttons.Main("Get coins", Place.Center(320, 68), () => MessagePrompt.instance!.BuyMoreCoinsButton(), "coin");
        var notNow = Buttons.Second("Not now", Place.Center(200, 52), () => MessagePrompt.instance!.CloseMenu());
        var menu = new SceneObject("Message", Place.Center(0, 0))
        {
            new MessagePrompt
            {
                text = text.Label,
                image = picture.Image,
                okayButton = okay.Button,
                buyMoreGems = gems,
                buyMoreCoins = coins,
                notNow = notNow,
            },
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = 24,
            },
            new Sizing { Flexible = Vector2.UnitX },
            picture,
            text,
            okay,
            gems,
            coins,
            notNow,
        };
        return Frames.Prompt("Message", 480, menu);
    }
}
