// Shows a random tip on the loading screen.
sealed class LoadingTips : Component
{
    static readonly string[] tips =
    [
        "Short on funds? Getting the last hit on a minion gives bonus gold!",
        "Make sure to spend your gold at the shop to make your champions stronger.",
        "You get gold for any enemy minion killed as long as a champion is in range!",
        "Death timers increase the further into the game you are.",
        "The Pyromaniac is the only champion who's auto attacks deal magic damage!",
        "Capturing Durare will give a strong advantage for pushing all lanes.",
        "Health pots come in handy during the early laning stage.",
        "Buying boots for your jungle will allow them to run to new camps faster.",
    ];

    public required Label tip;

    protected override void Activated() => SetNewTip();

    void SetNewTip() => tip.Text = $"<b>{Localization.Localize("Tip:")}</b> {Localization.Localize(Dice.Pick(tips))}";
}
