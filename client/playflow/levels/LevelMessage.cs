// A message of the level above the profile of the selected unit. It can have a button that the player must click.
public class LevelMessage : Component
{
    const float Width = 620;

    public required Label text;
    public required SceneObject confirmationButton;

    public static SceneObject Create()
    {
        var words = Texts.Paragraph("", size: 18);
        words.Label.MaxLines = 16; // the button must stay on the screen, whatever the server has to say
        var okay = Buttons.Confirm("Okay", Place.Center(130, 52));
        var message = new LevelMessage { text = words.Label, confirmationButton = okay };
        okay.Button.Action = message.Dismiss;
        okay.Add(new AnswerKeys());
        var panel = new SceneObject("Level Message", Place.Bottom(0, 112, Width, 0))
        {
            Kit.Piece("panel"),
            new TouchArea(),
            message,
            new Row
            {
                Fit = Fit.Height,
                Padding = new(24, 18, 20, 20),
                Spacing = 20,
                Align = new(0, 0.5f),
            },
            new Animator { IsInRealTime = true, States = { new("Enter", 0.25f) { { "", Aspect.Scale, 0.85f, 1, Ease.Overshoot } } } },
            words,
            okay,
        };
        panel.Active = false;
        return panel;
    }

    public void ShowMessage(string? message, bool requiresConfirmationToDismiss)
    {
        text.Text = Localization.Localize(message ?? "");
        Owner.Active = true;
        Owner.Find<Animator>()!.Play("Enter");
        confirmationButton.Active = requiresConfirmationToDismiss;
    }

    public void Dismiss()
    {
        UserInterface.instance?.HudButton(UserInterface.Commands.OkayMessage);
        Owner.Active = false;
    }
}
