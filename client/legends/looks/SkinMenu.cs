/// <summary>The tab on which a legend tries on, buys and equips skins.</summary>
public sealed class SkinMenu : LookMenu
{
    const float SlowestStand = 0.8f;

    /// <summary>Null is the default skin.</summary>
    public Skin? selectedSkin;

    public static SkinMenu? instance => Single<SkinMenu>.Instance;

    public override void Init()
    {
        Single<SkinMenu>.Instance = this;
        base.Init();
    }

    public override void Load(Champion champion)
    {
        Log.Info($"Load skin menu for: {champion.Name}");
        selectedChampion = champion;
        // Forced, because two legends can have the same key selected, such as none for the default
        // skin. Without it the model of the previous legend would stay.
        SelectSkin(Skin.GetSkinByKey(champion.CurrentSkin), force: true);
        Owner.Active = true;
    }

    /// <summary>Shows the legend in a skin, owned or not.</summary>
    public void SelectSkin(Skin? skin, bool force = false)
    {
        // Two default skins count as the same, as both keys are null. A press on the selected row
        // thus does not restart the animation.
        if (!force && skin?.Key == selectedSkin?.Key)
            return;
        selectedSkin = skin;
        if (AssetCache.GetLegendUIPrefabSkinSelectMenu(selectedChampion, skin) is not { } model)
            return;
        preview.Show(model, skin?.Rarity);
        // A stand animation named by the model itself comes before the one picked for the legend.
        // An empty name counts as none.
        string stand = preview.skeleton.Find<PlatformUnitData>()?.customStandAnimation is { Length: > 0 } custom
            ? custom
            : StandAnimations.Pick(selectedChampion);
        StandIdly(preview.skeletonGraphic!.Skeleton, stand);
        buyButton.Action = AskToBuy;
        equipButton.Action = Equip;
        ShowChoices();
    }

    /// <summary>
    /// Each figure gets its own random speed between 0.8 and 1, so that several side by side, as on
    /// the cards of `SkinSelectCard`, do not move in step.
    /// </summary>
    internal static void StandIdly(Skeleton figure, string animation)
    {
        StandAnimations.Start(figure, animation);
        figure.TimeScale = Dice.Between(SlowestStand, 1);
    }

    public override void ShowChoices()
    {
        ShowButtons(
            selectedSkin,
            Skin.IsOwnedByLegend(selectedChampion, selectedSkin),
            Skin.IsEquipedByLegend(selectedChampion, selectedSkin)
        );
        UpdateSkinsList();
    }

    public void UpdateSkinsList()
    {
        if (State.champions.HasState() && State.skins.HasState())
            ShowRows(State.skins.t.Skins, selectedSkin, Skin.IsOwnedByLegend, Skin.IsEquipedByLegend, skin => SelectSkin(skin));
    }

    void AskToBuy()
    {
        confirmationMenu.Setup(selectedSkin!, selectedChampion, ItemPurchaseConfirmation.PurchaseType.Gems, this);
        confirmationMenu.ShowMenu();
    }

    void Equip()
    {
        // The legend wears the skin at once, before the server answers. It is kept in a local,
        // because `selectedChampion` may be another one by then.
        var legend = selectedChampion;
        legend.CurrentSkin = selectedSkin?.Key ?? ILook.Default;
        Load(legend);
        ChampionMenu.instance?.SetupAvatar();
        SoundManager.PlaySoundInterface("EquipSkin");
        equipButton.Send(() => SendEquip(legend, trackedName: legend.CurrentSkin));
    }

    /// <summary>
    /// Sends what `CurrentSkin` holds, so set that first. The name for tracking comes separately,
    /// because this menu passes the key and `SkinSelectCard` the skin's name.
    /// </summary>
    internal static void SendEquip(Champion legend, string? trackedName) =>
        SkinApi.Equip(
            legend.CurrentSkin ?? ILook.Default,
            legend.Key,
            _ =>
            {
                RefreshLegendsAndProfile();
                Track(Event.set_skin, legend, trackedName);
            },
            Sending.TakeBack
        );

    public override void Purchase()
    {
        if (selectedSkin is not { } skin)
            return;
        // Skin and legend are fixed here for all that follows, since the player can select
        // something else while the server is busy.
        var legend = selectedChampion;
        buyButton.Send(() =>
        {
            var payment = AdvancePayment.Make(skin, legend.Skins ??= []);
            // Without an advance payment there is nothing new to show yet, but the request goes
            // out all the same.
            if (payment != null)
            {
                Load(legend);
                SoundManager.PlaySoundInterface("BuySkin");
            }
            SendBuy(skin, legend, payment, bought: () => WearBought(skin, legend), refused: ShowRefusal);
        });
    }

    // Unless the server agrees, the payment is taken back.
    internal void SendBuy(
        Skin skin,
        Champion legend,
        AdvancePayment? payment,
        Action? bought = null,
        Action<StatusResponse?>? refused = null
    )
    {
        // A refusal and a failed request both end in `Undo`. Only a refusal calls `refused`, as
        // only then is there an answer to explain.
        SkinApi.Buy(skin.Key, legend.Key, Answered, (_, _) => Undo());

        void Answered(StatusResponse? answer)
        {
            // No answer at all counts as a refusal too.
            if (answer?.Success != true)
            {
                refused?.Invoke(answer);
                Log.Info($"Failed to buy skin: {answer?.Message}");
                Undo();
                return;
            }
            RefreshLegendsAndProfile();
            Track(Event.buy_skin, legend, skin.Name);
            Log.Info("Bought skin");
            bought?.Invoke();
        }

        void Undo()
        {
            // The payment is taken back before the buttons are redrawn, or they would still show
            // the skin as owned.
            payment?.TakeBack();
            RefreshLegendsAndProfile();
            if (IsShowing(legend))
                ShowChoices();
        }
    }

    void WearBought(Skin skin, Champion legend)
    {
        legend.CurrentSkin = skin.Key;
        ChampionMenu.instance?.SetupAvatar();
        if (IsShowing(legend))
        {
            // `Load` puts a new model in place, so the cheer has to come after it, or it would
            // play on the figure that is being replaced.
            Load(legend);
            preview.Cheer();
            preview.celebration.Play(Localization.Localize("NEW SKIN!"));
        }
        // Buying does not equip anything on the server, so that takes a second request. It is sent
        // even if the player has moved on.
        buyButton.Send(() => SkinApi.Equip(skin.Key, legend.Key, _ => RefreshLegendsAndProfile(), Sending.TakeBack));
    }

    static void ShowRefusal(StatusResponse? answer) => MessagePrompt.ShowMessage(WhyNotSold(answer, "Not enough gems to buy skin"));

    static void Track(Event what, Champion legend, string? skin) =>
        Tracker.Track(what, [new("legend", legend.ChampionClass), new("skin", skin)]);
}
