/// <summary>The tab on which a legend tries out, buys and equips emotes.</summary>
public sealed partial class EmoteMenu : LookMenu
{
    const float MusicVolume = 0.5f;

    /// <summary>Null is no emote.</summary>
    public Emote? selectedEmote;

    /// <summary>The music of the emote in the preview.</summary>
    public SoundSource? emoteAudio;

    public static EmoteMenu? instance => Single<EmoteMenu>.Instance;

    public override void Init()
    {
        Single<EmoteMenu>.Instance = this;
        base.Init();
    }

    /// <summary>
    /// The music loops, so it would go on after the tab is closed.
    /// </summary>
    protected override void Deactivated() => StopMusic();

    /// <summary>
    /// Opens the tab on the emote the legend wears. `Equip` and `Buy` call it again after changing
    /// the record, so that preview, buttons and list follow.
    /// </summary>
    public override void Load(Champion champion)
    {
        Log.Info($"Load emote menu for: {champion.Name}");
        // Must come before `SelectEmote`, which takes the model and the owned emotes from this
        // legend.
        selectedChampion = champion;
        // Forced, because another legend may wear the same emote, and after a purchase the
        // selected emote is the same but the buttons are not.
        SelectEmote(Emote.GetEmoteByKey(champion.CurrentEmote), force: true);
        Owner.Active = true;
    }

    /// <summary>Lets the legend perform an emote, owned or not.</summary>
    public void SelectEmote(Emote? emote, bool force = false)
    {
        // Two nulls are equal too, so choosing no emote twice does nothing.
        if (!force && emote?.Key == selectedEmote?.Key)
            return;
        selectedEmote = emote;
        // Comes before the new music starts, because `PlayMusic` overwrites the only reference to
        // the old sound.
        StopMusic();
        if (AssetCache.GetLegendUIPrefab(selectedChampion) is not { } model)
            return;
        preview.Show(model, emote?.Rarity);
        PlayAnimation();
        buyButton.Action = AskToBuy;
        equipButton.Action = Equip;
        PlayMusic();
        ShowChoices();
    }

    public void PlayAnimation() => PlayEmoteAnimation(preview.skeletonGraphic, selectedChampion, selectedEmote);

    void PlayMusic()
    {
        if (selectedEmote?.Music is not { Length: > 0 } music)
            return;
        emoteAudio = SoundManager.PlaySoundInterface(music, volume: MusicVolume);
        if (emoteAudio == null)
            Log.Info($"Unable to play {music}");
        else
            emoteAudio.Loops = true;
    }

    /// <summary>
    /// Clears the reference, so it can be called again when nothing plays.
    /// </summary>
    void StopMusic()
    {
        emoteAudio?.Stop();
        emoteAudio = null;
    }

    /// <summary>
    /// Brings the buttons and the list up to date without restarting the animation or the music,
    /// which is why `CustomizeMenu` calls it when only the owned emotes have changed.
    /// </summary>
    public override void ShowChoices()
    {
        ShowButtons(
            selectedEmote,
            Emote.IsOwnedByLegend(selectedChampion, selectedEmote),
            Emote.IsEquipedByLegend(selectedChampion, selectedEmote)
        );
        UpdateEmotesList();
    }

    public void UpdateEmotesList()
    {
        // The list needs the emotes on offer as well as the legends that own them, so it waits for
        // both.
        if (State.champions.HasState() && State.emotes.HasState())
            ShowRows(State.emotes.t.Emotes, selectedEmote, Emote.IsOwnedByLegend, Emote.IsEquipedByLegend, emote => SelectEmote(emote));
    }

    void AskToBuy()
    {
        confirmationMenu.Setup(selectedEmote!, selectedChampion, ItemPurchaseConfirmation.PurchaseType.Gems, this);
        confirmationMenu.ShowMenu();
    }

    /// <summary>
    /// Shows the emote on the legend before the server has answered, then sends it.
    /// </summary>
    void Equip()
    {
        // Held in a local, because `selectedChampion` may be another legend by the time the
        // request is sent.
        var legend = selectedChampion;
        // No emote is stored as the default key and not as null.
        legend.CurrentEmote = selectedEmote?.Key ?? ILook.Default;
        Load(legend);
        ChampionMenu.instance?.SetupAvatar();
        SoundManager.PlaySoundInterface("EquipSkin");
        equipButton.Send(() => SendEquip(legend));
    }

    static void SendEquip(Champion legend) =>
        EmoteApi.Equip(legend.CurrentEmote ?? ILook.Default, legend.Key, _ => RefreshLegendsAndProfile(), Sending.TakeBack);

    public override void Purchase()
    {
        // No emote is an entry of its own and cannot be bought.
        if (selectedEmote is { } emote)
            buyButton.Send(() => Buy(emote, selectedChampion));
    }

    /// <summary>
    /// Books the purchase and dresses the legend at once, then asks the server. Both a refusal and
    /// a failed request end in `Undo`. The emote and the legend are parameters, so the answer
    /// concerns the right ones even if the player has moved on.
    /// </summary>
    void Buy(Emote emote, Champion legend)
    {
        // Must be read before the new emote is put on, or `Undo` would have nothing to go back to.
        string? emoteBefore = legend.CurrentEmote;
        // A missing list is created on the legend itself, so that the booking and its undoing
        // change the list the menu reads. With 300 cached gems and a price of 500 the payment is
        // null: nothing is shown ahead, but the request still goes out and the server decides.
        var payment = AdvancePayment.Make(emote, legend.Emotes ??= []);
        if (payment != null)
        {
            Log.Info("Bought emote");
            legend.CurrentEmote = emote.Key;
            Load(legend);
            SoundManager.PlaySoundInterface("BuySkin");
        }
        EmoteApi.Buy(emote.Key, legend.Key, Answered, (_, _) => Undo());

        void Answered(StatusResponse? answer)
        {
            if (answer?.Success == true)
            {
                FinishPurchase(emote, legend);
                return;
            }
            Log.Info($"Failed to buy emote: {answer?.Message}");
            MessagePrompt.ShowMessage(WhyNotSold(answer, "Not enough gems to buy emote"));
            Undo();
        }

        void Undo()
        {
            payment?.TakeBack();
            // The player may have equipped something else in the meantime, which must stay.
            if (legend.CurrentEmote == emote.Key)
                legend.CurrentEmote = emoteBefore;
            RefreshLegendsAndProfile();
            // The menu may show another legend by now, whose buttons this purchase does not
            // concern.
            if (IsShowing(legend))
                ShowChoices();
        }
    }

    /// <summary>
    /// Runs only after the server has confirmed the sale. The celebration is left out if the player
    /// has turned to another legend, but the rest still happens.
    /// </summary>
    void FinishPurchase(Emote emote, Champion legend)
    {
        RefreshLegendsAndProfile();
        ChampionMenu.instance?.SetupAvatar();
        Tracker.Track(Event.buy_emote, [new("legend", legend.ChampionClass), new("emote", emote.Name)]);
        if (IsShowing(legend))
            preview.celebration.Play(Localization.Localize("NEW EMOTE!"));
        // Buying and equipping are separate requests, so the emote is equipped only once it is
        // owned.
        buyButton.Send(() => SendEquip(legend));
    }
}
