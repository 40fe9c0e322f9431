// The two tips: spend the gold, and a fallen legend returns.
public partial class LevelManager
{
    const string ShopTip = "hasShownShopTip",
        RespawnTip = "hasShownRespawnTip";

    // Seconds from the start without a purchase, and between later reminders.
    public static float TIME_TO_WAIT_BEFORE_TELLING_TO_BUY = 60,
        LAST_ITEM_BOUGHT_LONG_TIME_AGO_TIME = 300;

    // Real seconds until a tip closes by itself, because it covers the fight.
    const float ReadingTime = 8;

    // A fallen legend counts as the player's own for so many seconds after the player lost control of it.
    const float JustControlled = 0.5f;

    // Seconds since the scene was loaded.
    float lastTimeToldToBuyItem;
    bool hasAlreadyToldToBuy;

    // Whether the player has asked not to be told again, in this match or an earlier one.
    bool hasShownShopTip,
        hasShownRespawnTip;

    void LoadTips()
    {
        hasShownShopTip = Preferences.GetInt(ShopTip) == 1;
        hasShownRespawnTip = Preferences.GetInt(RespawnTip) == 1;
        lastTimeToldToBuyItem = Time.SinceSceneLoad;
    }

    protected void TipsUpdate()
    {
        if (Game.instance is { IsOver: true })
            return;
        if (IsTimeToBuy())
            TellToBuy();
        LegendYouControlWasJustKilled();
    }

    public void LegendYouControlWasJustKilled()
    {
        bool hasFallen = lastUnitControlled is { isDead: true } fallen && fallen.Exists() && Time.Now - timeLastControlled < JustControlled;
        if (hasFallen && !hasShownRespawnTip && !Game.IsSpectating() || QuorvaleSettings.IsDevModeAccess() && Input.WasPressed(Keys.G))
            TellOfRespawn();
    }

    bool IsTimeToBuy()
    {
        if (hasShownShopTip || Game.IsSpectating() || UserInterface.instance is not { followUnit: not { IsInFight: true } } player)
            return false;
        float now = Time.SinceSceneLoad;
        if (now - MathF.Max(player.lastTimeBoughtItem, lastTimeToldToBuyItem) > LAST_ITEM_BOUGHT_LONG_TIME_AGO_TIME)
            return true;
        bool isFirst = player.lastTimeBoughtItem == 0 && !hasAlreadyToldToBuy && now > TIME_TO_WAIT_BEFORE_TELLING_TO_BUY;
        if (isFirst)
            Log.Debug("First warning after a minute");
        return isFirst;
    }

    void TellToBuy()
    {
        lastTimeToldToBuyItem = Time.SinceSceneLoad;
        hasAlreadyToldToBuy = true;
        float end = Time.Real + ReadingTime;
        StoryMessage.QueueMessage(
            Localization.Localize("Remember to spend your Gold!", "its_very_important_to_buy_items"),
            "its-very-important-to-buy-items",
            duration: 0,
            hitOkayToDismiss: true,
            hasCheckBox: true,
            pointAtInterfaceTarget: "ShopButton",
            checkBoxAction: isTicked => hasShownShopTip = Remember(ShopTip, isTicked),
            autoCloseIf: () => CommandHud.instance?.isShopping == true || Time.Real > end
        );
        SoundManager.PlaySoundInterface("lets-spend-someofthis-gold", mixerGroup: SoundManager.MIXER_GROUP.ANNO);
    }

    void TellOfRespawn()
    {
        const float delay = 2.5f;
        hasShownRespawnTip = true;
        float end = Time.Real + delay + ReadingTime;
        StoryMessage.QueueMessage(
            Localization.Localize(
                "Don't worry, your Legend will re-spawn shortly. In the meantime, you can switch to another legend from the side panel!",
                "tip_legends_will_respawn"
            ),
            sound: null,
            duration: 0,
            delay: delay,
            hitOkayToDismiss: true,
            hasCheckBox: true,
            checkBoxAction: isTicked => Remember(RespawnTip, isTicked),
            autoCloseIf: () => UserInterface.instance?.IsControllingUnit() == true || Time.Real > end
        );
    }

    static bool Remember(string tip, bool isTicked)
    {
        Preferences.Set(tip, isTicked ? 1 : 0);
        return isTicked;
    }
}
