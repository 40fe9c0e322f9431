// Hiring a legend on offer, and retiring one of the player's own.
sealed partial class ChampionMenu
{
    public required Button buyButton,
        sellButton;
    public required SceneObject buyCostStuff,
        sellValueStuff,
        tokenName;
    public required Label buyCostLabel,
        goldValue;

    // A coin, or the sign of a legend token.
    public required Image buyIcon;

    /// <summary>
    /// Called from ShowLegend, both on loading and when a poll brings a newer record. It reads
    /// isSpendingGems, which Load therefore sets before it shows the legend.
    /// </summary>
    void ShowPrices(Champion legend, bool isOffered)
    {
        buyLegendPanel.Active = isOffered;
        buyCostStuff.Active = isOffered;
        sellValueStuff.Active = false;
        goldValue.Text = Amounts.Grouped(Champion.GetRetirementPay(legend) ?? 0);
        // The rest only concerns the hire button, which is hidden for a legend that is not on
        // offer.
        if (!isOffered)
            return;
        string coins = Amounts.Grouped(legend.CoinCost ?? 0);
        // Paying with coins puts the price and the word for buying on the button. Paying with a
        // token leaves a bare 1, followed by the token's name, which is switched on below.
        buyCostLabel.Text = isSpendingGems ? $"{coins} - {Localization.Localize("BUY")}" : "1";
        buyIcon.Picture = Kit.IconNamed(isSpendingGems ? "coin" : "legends");
        tokenName.Active = !isSpendingGems;
    }

    /// <summary>
    /// Does nothing once the menu has let go of its legend. A profile that has not arrived has no
    /// token count, which fails the test for 1 and takes the last branch.
    /// </summary>
    public void Buy()
    {
        if (champion is not { } legend)
            return;
        if (isSpendingGems)
            HireWithCoins(legend);
        else if (State.profile.t?.LegendTokens >= 1)
            HireWithToken(legend);
        else
        {
            MessagePrompt.ShowMessage("Not enough Legend Tokens, Do You want to pay 100 gems to buy?");
            // Reloads the same legend in the coin mode, so nothing is bought yet: it takes another
            // tap on the button, which now shows the price in coins. The arrows to the neighbours
            // are hidden.
            Load(legend, isSpendingGems: true, isAbleToSwapThroughLegends: false);
        }
    }

    void HireWithCoins(Champion legend)
    {
        buyButton.Send(() => OfferApi.HireChampionWithCoins(legend.Key, HiredWithCoins, Hiring.Failed));
        // The menu closes without waiting for the answer, which is why the handler is static and
        // touches none of its fields.
        CloseMenu();
    }

    static void HiredWithCoins(StatusResponse? answer)
    {
        Tracker.Track(Event.buy_legend);
        if (answer?.Success == true)
        {
            Hiring.PollWhatChanged();
            TownController.instance?.CloseAllMenus(forceClose: true);
            TownUnit.IncrementNumUnitsToReceive();
        }
        else if (
            KnownRefusals.IsTooManyLegends(answer?.Message)
            && State.profile.t?.HasMembership != true // a member has the higher limit already
        )
            BattlePassAdvertisementPrompt.ShowMessage(
                "You have the maximum of {0} Legends. Purchase Battle Pass to increase Legend limit to {1}.",
                Profile.MostLegends,
                Profile.MostLegendsOfMembers
            );
        else
            ShowRefusal(answer);
    }

    // The offer goes at once. If the hire fails, the poll brings it back.
    void HireWithToken(Champion legend)
    {
        // The legend is handed on to the handler, because closing the menu clears the champion
        // field before the answer needs the name.
        buyButton.Send(() => OfferApi.HireChampionWithLegendTokens(legend.Key, answer => HiredWithToken(legend, answer), Hiring.Failed));
        State.offers.t?.Champions?.RemoveAll(offer => offer.Key == legend.Key);
        UnitsOnOfferPanel.instance?.Init();
        CloseMenu();
    }

    static void HiredWithToken(Champion legend, StatusResponse? answer)
    {
        // Polls after a refusal too, since the offer has already been taken out of the local list.
        Hiring.PollWhatChanged();
        if (answer?.Success == true)
            MessagePrompt.ShowMessage(
                $"{Localization.Localize("Congrats!")} {legend.Name} {Localization.Localize("has joined your team.")}"
            );
        else
            ShowRefusal(answer);
    }

    public void Sell()
    {
        if (champion is not { } legend)
            return;
        // Checked before the question is asked, so a player in the queue never gets to confirm.
        if (State.matchMakingStatus.t.IsInQueue == true)
        {
            MessagePrompt.ShowMessage("Can't sell champion while looking for a game.");
            return;
        }
        // Only the yes button sends anything. It uses the legend captured above rather than the
        // field, which a poll may replace or closing may clear while the question is open.
        AreYouSureMenu.Show(
            $"{Localization.Localize("Retire")} <color=#00DDFF>{Texts.Verbatim(legend.Name)}</color> {Localization.Localize("from your team?")}"
                + $"<size=14><color=#E73237>\n{Localization.Localize("Note: This is permanent!")}</color></size>",
            no: () => { },
            yes: () => sellButton.Send(() => OfferApi.SellChampion(legend.Key, Sold, Hiring.Failed))
        );
    }

    void Sold(StatusResponse? answer)
    {
        if (answer?.Success == true)
        {
            Hiring.PollWhatChanged();
            State.loadout.Update(true); // it may have had a lane
            State.training.Update(true);
        }
        else
            ShowRefusal(answer);
        // The answer can arrive after the menu is gone, so it is closed only if it still exists.
        if (!IsDestroyed)
            CloseMenu();
    }

    /// <summary>
    /// Without an answer nothing is shown. An answer without a message gives an empty prompt.
    /// </summary>
    static void ShowRefusal(StatusResponse? answer)
    {
        if (answer != null)
            MessagePrompt.ShowMessage(answer.Message ?? "");
    }
}
