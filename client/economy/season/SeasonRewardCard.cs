/// <summary>One reward of the season. It pulses while it can be claimed; a tap claims it or tells why not.</summary>
sealed partial class SeasonRewardCard : Component
{
    /// <summary>
    /// The first four mirror the states of the level card. Locked has no counterpart there: Setup
    /// puts it over the others when a premium reward meets a player without membership.
    /// </summary>
    public enum RewardState
    {
        Current,
        Completed,
        Claimed,
        NotAvaliable,
        Locked,
    }

    /// <summary>
    /// The speed is in scale per second: growing from 1 to 1.065 takes about a third of a second,
    /// and shrinking back as long again.
    /// </summary>
    const float bounceSpeed = 0.2f,
        maxBounce = 1.065f,
        ClaimedOpacity = 0.6f,
        RefundedOpacity = 0.3f;

    public required Label text,
        championNameText;

    // "SKIN" or "EMOTE", in place of an amount.
    public required Label kindText;
    public required Image rewardTypeImage,
        check,
        background,
        border;
    public required ChampionAvatarCard avatarCard;

    // Holds the figure, and fades it.
    public required Group model;
    public required SceneObject lockIcon,
        glow;
    public Button button = null!;

    public SeasonLevelCard? parent;
    public RewardState rewardState = RewardState.NotAvaliable;

    string KEY = "";
    /// <summary>
    /// Null on a card that is just for show; a tap then does nothing.
    /// </summary>
    SeasonMenu? seasonMenu;
    bool isPremiumReward,
        isExpanding = true;

    // The skin or emote on the model. The track is rebuilt after every reward, and its figures should go on moving.
    string? loadedLook;

    // The reward claimed here since the menu opened, so that a rebuilt card still shows which legend got it.
    LootBoxReward? received;

    /// <summary>
    /// A completed premium reward is Locked for a player without membership, and so doesn't count
    /// here.
    /// </summary>
    public bool IsAvaliable() => rewardState == RewardState.Completed;

    /// <summary>
    /// Can be called again on a card in use, so it first resets what an earlier reward may have
    /// left. The steps after that build on each other: ShowState sets the state, the lock may
    /// replace it, and the glow and the receiver's name read the result.
    /// </summary>
    public void Setup(LootBoxReward reward, SeasonLevelCard.RewardState state, SeasonLevelCard levelCard, SeasonMenu? menu, bool isPremium)
    {
        model.Owner.Active = IsLook(reward);
        rewardTypeImage.Owner.Active = false;
        championNameText.Owner.Active = false;
        text.Owner.Active = !IsLook(reward);
        text.Text = kindText.Text = "";
        check.Owner.Active = state == SeasonLevelCard.RewardState.Claimed;
        seasonMenu = menu;
        isPremiumReward = isPremium;
        parent = levelCard;
        // A skin or emote that can't be found ends the setup here, with the empty model hidden.
        if (!ShowContent(reward))
        {
            model.Owner.Active = false;
            Log.Error($"The season's reward {reward.Key} names an unknown {reward.RewardType}");
            return;
        }
        KEY = reward.Key ?? "";
        Owner.LocalScale = new(1);
        ShowState(state);
        lockIcon.Active = isPremium && !SeasonRecords.IsMember;
        // Comes after ShowState, which has already set the button from the state of the level. A
        // locked card of a completed or current level can therefore still be pressed, and the
        // press leads to the message about membership.
        if (lockIcon.Active)
            rewardState = RewardState.Locked;
        glow.Active = IsAvaliable();
        // After a rebuild the card may stand for another reward, so the keys are compared before
        // the name is shown again.
        if (received?.Key == KEY && rewardState == RewardState.Claimed)
            ShowReceiver(received);
    }

    static bool IsLook(LootBoxReward reward) => reward.RewardType is "skin" or "emote";

    // False if the reward's skin or emote is unknown.
    bool ShowContent(LootBoxReward reward)
    {
        // The order matters: the two guarded cases take the looks that are known, and the last
        // case catches those whose lookup failed. A type that is not listed passes through and
        // returns true, with no amount or kind written.
        switch (reward.RewardType)
        {
            case "coins":
                ShowAmount(coinSprite, reward.Coins);
                break;
            case "gems":
                ShowAmount(gemSprite, reward.Gems);
                break;
            case "lootboxes":
                ShowAmount(lootBoxSprite, reward.Lootboxes);
                break;
            case "skin" when Skin.GetSkinByKey(reward.SkinKey) is { } skin:
                kindText.Text = Localization.Localize("SKIN");
                // A look that is already on the model is not loaded again, as that would restart
                // its movement.
                if (loadedLook != skin.Key)
                    avatarCard.Load(new() { ChampionClass = skin.Unit }, skinToPreview: skin);
                loadedLook = skin.Key;
                break;
            case "emote" when Emote.GetEmoteByKey(reward.EmoteKey) is { } emote:
                kindText.Text = Localization.Localize("EMOTE");
                if (loadedLook != emote.Key)
                    LoadEmote(emote);
                loadedLook = emote.Key;
                break;
            case "skin" or "emote":
                return false;
        }
        return true;
    }

    /// <summary>
    /// A missing amount is written as "x0", and 250 as "x250".
    /// </summary>
    void ShowAmount(Picture icon, int? amount)
    {
        rewardTypeImage.Owner.Active = true;
        rewardTypeImage.Picture = icon;
        text.Text = $"x{amount ?? 0}";
    }

    void LoadEmote(Emote emote)
    {
        Log.Info($"{emote.Unit}");
        var legend = new Champion { ChampionClass = emote.Unit };
        // The emote needs the loaded skeleton to play on, so it is started from the callback and
        // not right after the call.
        avatarCard.Load(legend, finishedLoading: () => EmoteMenu.PlayEmoteAnimation(avatarCard.skeletonGraphic, legend, emote));
    }

    void ShowState(SeasonLevelCard.RewardState state)
    {
        (rewardState, background.Color, border.Color) = state switch
        {
            SeasonLevelCard.RewardState.Current => (RewardState.Current, current, current),
            SeasonLevelCard.RewardState.Completed => (RewardState.Completed, completed, completed),
            SeasonLevelCard.RewardState.Claimed => (RewardState.Claimed, claimed, notAvaliable),
            _ => (RewardState.NotAvaliable, notAvaliable, notAvaliable),
        };
        // A completed reward can be claimed, and a current one answers with the reason why it
        // can't be yet. The other states ignore a tap.
        button.IsInteractable = rewardState is RewardState.Current or RewardState.Completed;
        border.Picture = button.IsInteractable ? clickableBorder : unclickableBorder;
        model.Alpha = rewardState == RewardState.Claimed ? ClaimedOpacity : 1;
        // The icon and the words follow the model's opacity, so a claimed card fades as a whole,
        // to 0.6.
        rewardTypeImage.Color = text.Color = kindText.Color = Palette.White.Fade(model.Alpha);
    }

    public void AttemptClaimReward()
    {
        // While the menu still awaits the answer for this key, another tap must not send a second
        // claim.
        if (seasonMenu == null || seasonMenu.IsAwaited(KEY))
            return;
        // Asked before the other states, because Locked hides whether the level is completed. By
        // way of the button, the last branch is reached with Completed.
        if (rewardState == RewardState.Locked)
            seasonMenu.PremiumLock();
        else if (rewardState == RewardState.Current)
            seasonMenu.IsCurrentLock(isPremiumReward);
        else
            button.Send(() => seasonMenu.ClaimSingleReward(KEY));
        // Comes after the branches, for all three of them, so that a message they bring up points
        // at this card.
        seasonMenu.PointMessageAt(Owner);
    }

    public void ReceiveReward(LootBoxReward reward)
    {
        // Kept for Setup, which shows the receiver again if the track is rebuilt.
        received = reward;
        check.Owner.Active = true;
        parent?.ResetTitleColor();
        SoundManager.PlaySoundInterface("season-reward");
        // Must come before ShowReceiver, which replaces the claimed opacity of 0.6 with its own,
        // and before the border's colour is set, since ShowState sets that too.
        ShowState(SeasonLevelCard.RewardState.Claimed);
        ShowReceiver(reward);
        border.Color = claimed;
        glow.Active = false;
        // The state is no longer Completed, so Step stops and would leave the card at whatever
        // size the pulse had reached, such as 1.04.
        Owner.LocalScale = new(1);
        Celebrate(withConfetti: IsLook(reward));
    }

    /// <summary>
    /// A look goes to a legend of the player. If the reward names none that the player has, the
    /// gems given instead are shown and the figure fades to 0.3; with 50 gems the line starts "50
    /// GEMS". The kind's word makes way for this line.
    /// </summary>
    void ShowReceiver(LootBoxReward reward)
    {
        if (!IsLook(reward))
            return;
        var legend = State.champions.t.GetValueOrDefault(reward.ChampionKey ?? "");
        kindText.Text = "";
        championNameText.Owner.Active = true;
        championNameText.Text =
            legend == null ? $"{reward.Gems ?? 0} {Localization.Localize("GEMS - NO LEGEND TO GIVE TO")}" : legend.Name ?? "";
        model.Alpha = legend == null ? RefundedOpacity : 1;
    }

    /// <summary>
    /// Forgets the receiver once the card is switched off, so the next visit shows a plain claimed
    /// card.
    /// </summary>
    protected override void Deactivated() => received = null;

    protected override void Step()
    {
        if (rewardState != RewardState.Completed)
            return;
        float scale = Owner.LocalScale.X + (isExpanding ? bounceSpeed : -bounceSpeed) * Time.Step;
        Owner.LocalScale = new(scale);
        // Turns round at the limits. At 1.06, a step of 0.01 gives 1.07, which is past 1.065, so
        // the next steps shrink until the scale is 1 or less. The scale can overshoot a limit by
        // one step.
        isExpanding = isExpanding ? scale < maxBounce : scale <= 1;
    }
}
