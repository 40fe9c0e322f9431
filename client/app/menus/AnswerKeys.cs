// Lets Enter press the button of a message, and Space too, except in a match: there it strikes. A prompt in front comes first.
sealed class AnswerKeys : Component
{
    // Then Enter doesn't open the chat.
    public static bool AreAwaited => World.Find<AnswerKeys>() != null;

    // In the late step, when the chat has already looked.
    protected override void LateStep()
    {
        bool isAnswered = Input.WasPressed(Keys.Enter) || (Input.WasPressed(Keys.Space) && UserInterface.instance == null);
        if (isAnswered && MessagePrompt.instance?.IsShowing() != true)
            Owner.Button.Click();
    }
}
