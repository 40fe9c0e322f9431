// Shows one random tip for as long as its screen lasts.
sealed class LoadingTips : Component
{
    /// <summary>
    /// Each sentence is passed to Localize as it stands, so rewording one also changes what is
    /// looked up. LoadingMatchScreen draws from the same array.
    /// </summary>
    public static readonly string[] Usual =
    [
        "Short on funds? Getting the last hit on a minion gives bonus gold!",
        "Make sure to spend your gold at the shop to make your legends stronger.",
        "You get gold for any enemy minion killed as long as a legend is in range!",
        "Death timers increase the further into the game you are.",
        "The Flamekeeper's attacks also deal magic damage: give him spell power!",
        "Capturing the River Dragon will give a strong advantage for pushing all lanes.",
        "Health pots come in handy during the early laning stage.",
        "Buying boots for your jungle will allow them to run to new camps faster.",
    ];

    public required Label tip;
    public string tipHead = "Tip:";
    public string[] tips = Usual;

    /// <summary>
    /// Picks once, in the first step, whereas ShowRandomTipText picks again at each activation.
    /// </summary>
    protected override void FirstStep() => SetNewTip();

    /// <summary>
    /// Head and tip are localised separately, then joined as in "&lt;b&gt;Tip:&lt;/b&gt; Health
    /// pots come in handy…".
    /// </summary>
    void SetNewTip() => tip.Text = $"<b>{Localization.Localize(tipHead)}</b> {Localization.Localize(Dice.Pick(tips))}";
}
