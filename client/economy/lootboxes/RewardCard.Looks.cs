// A won skin or emote, which can be equipped on the spot. The card goes without whatever the client has no record of.
sealed partial class RewardCard
{
    public required SceneObject skinPanel;
    public required Card skinCard;
    public required Label skinNameText,
        kindText;
    public required ChampionAvatarCard avatarCard;
    public required Button actionButton;
    public required SceneObject equipButton,
        equippedMark;

    // Stands in for a legend that is not known.
    public required SceneObject placeholder;

    // What the card offers to equip, if anything.
    Look? look;

    sealed record Look(Func<Champion, bool> IsEquipped, Action<Champion> Equip);

    // Looked up each time, because every poll replaces the record.
    Champion? Legend => reward?.ChampionKey is { } key ? State.champions.t?.GetValueOrDefault(key) : null;

    void LoadSkin(LootBoxReward won, string? refundSound)
    {
        var skin = Skin.GetSkinByKey(won.SkinKey);
        if (skin?.Key is { } key && Legend is { } owner)
        {
            AddOnce(owner.Skins ??= [], key);
            look = new(
                legend => legend.CurrentSkin == key,
                legend =>
                {
                    legend.CurrentSkin = key;
                    SkinApi.Equip(key, legend.Key, RefreshAfterEquipping, Sending.TakeBack);
                }
            );
        }
        ShowLook(Localization.Localize("SKIN"), skin?.Name, skin?.Rarity, refundSound);
        avatarCard.Load(Legend, isLegendOwnedByOtherUser: true, skin, PrepareFigure);
    }

    void LoadEmote(LootBoxReward won, string? refundSound)
    {
        var emote = Emote.GetEmoteByKey(won.EmoteKey);
        if (emote?.Key is { } key && Legend is { } owner)
        {
            AddOnce(owner.Emotes ??= [], key);
            look = new(
                legend => legend.CurrentEmote == key,
                legend =>
                {
                    legend.CurrentEmote = key;
                    EmoteApi.Equip(key, legend.Key, RefreshAfterEquipping, Sending.TakeBack);
                }
            );
        }
        ShowLook(Localization.Localize("EMOTE"), emote?.Name, emote?.Rarity, refundSound);
        avatarCard.Load(Legend, isLegendOwnedByOtherUser: true, finishedLoading: () => Perform(emote));
    }

    static void AddOnce(List<string> owned, string key)
    {
        if (!owned.Contains(key))
            owned.Add(key);
    }

    void Perform(Emote? emote)
    {
        PrepareFigure();
        EmoteMenu.PlayEmoteAnimation(avatarCard.skeletonGraphic, avatarCard.champion!, emote);
        if (emote?.Music is { Length: > 0 } tune)
            SetMusic(tune, lootBoxMenu);
    }

    // Rasterises the figure while the platform spins, so that the card does not appear empty.
    void PrepareFigure()
    {
        if (avatarCard.skeletonGraphic?.Skeleton is { } figure)
            _ = figure.Model.FindSkin(figure.Skin)?.Prepare(Vault.FigureDensity);
    }

    // `refundSound` is null unless the legend had the look already and the reward pays a refund.
    void ShowLook(string kind, string? name, string? rarity, string? refundSound)
    {
        rarity ??= "common"; // or the platform would keep the last box's
        if (refundSound == null)
            rewardPlatform.SetItem(skinPanel, rarity, lootBoxMenu!.shaker);
        else
        {
            rewardPlatform.SetItem(skinPanel, currencyPanel, rarity, refundSound, lootBoxMenu!.shaker);
            GiveAsRefund();
        }
        ShowRarity(skinCard);
        skinNameText.Text = name == null ? "" : Localization.Localize(name);
        kindText.Text = Legend?.Name is { } owner ? $"{kind} · {owner}" : kind;
        placeholder.Active = Legend == null;
        actionButton.Action = Equip;
        ShowIfEquipped();
    }

    public void ShowIfEquipped()
    {
        bool? isEquipped = Legend is { } legend ? look?.IsEquipped(legend) : null;
        actionButton.IsInteractable = isEquipped == false;
        equipButton.Active = isEquipped == false;
        equippedMark.Active = isEquipped == true;
    }

    void Equip()
    {
        if (Legend is not { } legend)
            return;
        look?.Equip(legend);
        SoundManager.PlaySoundInterface("EquipSkin");
        lootBoxMenu!.ShowWhatIsEquipped();
    }

    static void RefreshAfterEquipping(Champion? changed)
    {
        State.champions.Update(true);
        State.profile.Update(true);
        State.lootBoxes.Update(true);
    }
}
