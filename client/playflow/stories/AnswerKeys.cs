// Lets Enter press the button of a message in a match, and Space too, unless a legend is steered: then it strikes.
sealed class AnswerKeys : Component
{
    // Then Enter doesn't open the chat.
    public static bool AreAwaited => World.FindAll<AnswerKeys>().Any(answer => answer.IsRunning);

    // In the late step, when the chat has already looked.
    protected override void LateStep()
    {
        bool isSteering = UserInterface.instance?.IsControllingUnit() == true;
        if (Input.WasPressed(Keys.Enter) || (Input.WasPressed(Keys.Space) && !isSteering))
            Owner.Button.Click();
    }
}
