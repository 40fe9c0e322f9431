// The card's parts, colours and motions.
sealed partial class SeasonRewardCard
{
    /// <summary>
    /// Band is the strip at the bottom that is kept for the words. The figure starts 4 units inside
    /// it, at 26, and is 138 - 30 - 8 = 100 high, so it ends 12 below the card's top.
    /// </summary>
    const float Width = 116,
        Height = 138,
        Band = 30;

    /// <summary>
    /// ShowState picks from these for the background and the border. A claimed card takes the
    /// border of an unavailable one there, but ReceiveReward then gives it the claimed colour.
    /// </summary>
    static readonly Color current = "#4DB4FF",
        completed = "#FFC84D",
        claimed = "#6B6F94",
        notAvaliable = "#A4C2EA";

    static Picture coinSprite => Kit.IconNamed("coin");
    static Picture gemSprite => Kit.IconNamed("gem");
    static Picture lootBoxSprite => Kit.IconNamed("loot-box");
    static Picture clickableBorder => Kit.PieceNamed("card-frame-plain");
    static Picture unclickableBorder => Kit.PieceNamed("card-frame-common");

    // Made when it is first needed.
    Particles? confetti;

    public static SceneObject Create()
    {
        // The amount and the kind share this place. They don't collide because Setup empties both
        // and ShowContent then fills one of them.
        static Place InBand() => Place.Bottom(0, 6, Width - 20, 24);

        var icon = Kit.Icon("coin", Place.Center(0, 12, 72, 72));
        var figure = ChampionAvatarCard.CreateFigure(Place.Bottom(0, Band - 4, Width, Height - Band - 8));
        // The clip cuts off what a moving figure stretches beyond the card's inner edge, and the
        // group lets the card fade the whole figure through one alpha.
        var model = new SceneObject("Model", Place.Fill(5, 5, 5, 5))
        {
            new Group { BlocksInput = false },
            new Clip(),
            figure,
        };
        var amount = Texts.Name("", InBand(), TextAlign.Center, size: 18);
        var kind = Texts.Name("", InBand(), TextAlign.Center, size: 14);
        var receiver = Texts.Body("", Place.Fill(8, 0, 8, 10), TextAlign.Center, Palette.Gold, size: 13);
        receiver.Label.Weight = Weight.Bold;
        receiver.Label.Outline = 2.6f;
        receiver.Label.VerticalAlign = VerticalAlign.Bottom;
        var tick = Kit.Icon("check", Place.Center(0, 20, 54, 54));
        var card = new SeasonRewardCard
        {
            text = amount.Label,
            kindText = kind.Label,
            championNameText = receiver.Label,
            rewardTypeImage = icon.Image,
            check = tick.Image,
            background = Kit.Piece("card-back-plain"),
            border = new(unclickableBorder),
            avatarCard = figure.Find<ChampionAvatarCard>()!,
            model = model.Find<Group>()!,
            lockIcon = Kit.Icon("lock", Place.TopRight(-2, -3, 36, 36)),
            glow = new("Glow", Place.Fill()) { new Image(Kit.PieceNamed("card-glow")) { IsTouchable = false } },
        };
        // Made after the card, since its action is a method of that card. It can't be pressed
        // until ShowState finds a state that answers a tap.
        card.button = new QuorvaleButton(card.AttemptClaimReward) { IsInteractable = false };
        card.avatarCard.scaleModifier = 0.9f; // room for weapons and for dancing
        // Both depend on the reward's state and the player's membership, which Setup learns later.
        card.glow.Active = card.lockIcon.Active = false;
        return new("Reward", Place.Center(Width, Height))
        {
            card,
            card.button,
            Celebration(),
            card.glow,
            new SceneObject("Back", Place.Fill()) { card.background },
            icon,
            model,
            new SceneObject("Border", Place.Fill()) { card.border },
            amount,
            kind,
            tick,
            receiver,
            card.lockIcon,
            Flash("Light", TownMap.PictureOf("light")),
            Flash("Ring", Pictures.Get("art/effects/ring-light.svg")),
        };
    }

    // Drawn over the neighbouring cards.
    static SceneObject Flash(string name, Picture picture) =>
        new(name, Place.Center(0, 12, 240, 240))
        {
            new Image(picture) { IsTouchable = false, Order = 1 },
        };

    // A flash, out of which the tick is stamped on the card.
    static Animator Celebration()
    {
        const float seconds = 0.5f;
        // The tracks find their targets by name, so the names "Light" and "Ring" must stay the
        // same as in Create. Receive ends with both flashes at alpha 0 and the tick at scale 1, as
        // in Rest, so nothing of the flash is left on the card afterwards.
        return new()
        {
            IsInRealTime = true,
            Start = "Rest",
            States =
            {
                new("Rest")
                {
                    { "Light", Aspect.Alpha, 0, 0 },
                    { "Ring", Aspect.Alpha, 0, 0 },
                    { "check", Aspect.Scale, 1, 1 },
                },
                new("Receive", seconds)
                {
                    { "Light", Aspect.Alpha, 1, 0, Ease.Out },
                    { "Ring", Aspect.Scale, 0.3f, 1, Ease.Out },
                    { "Ring", Aspect.Alpha, 1, 0, Ease.In },
                    { "check", Aspect.Scale, 2.2f, 1, Ease.Overshoot, 0, 0.3f },
                },
            },
        };
    }

    /// <summary>
    /// The flash and the tick play for any reward received; ReceiveReward asks for confetti with
    /// skins and emotes.
    /// </summary>
    void Celebrate(bool withConfetti)
    {
        Owner.Find<Animator>()!.Play("Receive");
        if (!withConfetti)
            return;
        // Made once for this card and replayed after that, so cards that never celebrate a skin or
        // an emote don't carry particles.
        if (confetti == null)
        {
            var burst = Confetti.Create(Place.Center(0, 0));
            confetti = burst.Find<Particles>()!;
            // The same order as the flashes have, so that the confetti is not hidden behind the
            // neighbouring cards either.
            confetti.Order = 1;
            Owner.Add(burst);
        }
        confetti.Play();
    }
}
