// Turns this machine's account into the one whose code the player enters.
sealed class ReceiveAccountMenu : Component
{
    const string WrongCode = "This code is not valid";

    public required TextField inputCodeField;
    public required Button linkButton;

    protected override void Activated() => inputCodeField.Focus();

    public void Link()
    {
        string code = inputCodeField.Text;
        if (string.IsNullOrWhiteSpace(code))
            MessagePrompt.ShowMessage(WrongCode);
        else
            linkButton.Send(() => UserApi.LinkUser(code, Linked, (_, message) => MessagePrompt.ShowMessage(message)));
    }

    static void Linked(SignupResponse? answer)
    {
        if (!LoginConnectingOverlay.IsToken(answer?.Token))
        {
            MessagePrompt.ShowMessage(WrongCode);
            return;
        }
        TownController.ResetAccount(); // the town then asks which of the two accounts to keep
        LoginConnectingOverlay.SetToken(answer.Token);
    }
}
