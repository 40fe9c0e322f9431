// The look of a reward card. Places count from the foot of its platform.
sealed partial class RewardCard
{
    /// <summary>
    /// The step from card to card. It is 70 wider than the card itself, which leaves room between
    /// neighbours.
    /// </summary>
    public const float Width = 260;

    /// <summary>
    /// With its middle at 186 and a height of 284, the card reaches from 44 to 328 above the
    /// platform's foot.
    /// </summary>
    const float CardWidth = 190,
        CardHeight = 284,
        CardMiddle = 186,
        FrameScale = 1.35f;

    /// <summary>
    /// Shared by the face-down card and the real ones, so that the reveal swaps them on the same
    /// spot.
    /// </summary>
    static Place CardPlace => Place.Center(0, CardMiddle, CardWidth, CardHeight);

    static Place Point(float height) => Place.Center(0, height, 0, 0);

    // The rays go into `backLayer`, behind all cards, so that they do not shine over a neighbour.
    public static SceneObject Create(SceneObject backLayer)
    {
        var currency = Kit.Icon("coin", Place.Center(0, 4, 128, 128));
        currency.Add(LootMotions.Floating());
        var currencyCard = CreateCard(currency);
        currencyCard.Find<Card>()!.title.Size = 26;
        var refund = CreateRefund();
        var spills = Several.Of(2, () => SpilledTreasure.Create(Point(0), CardMiddle));
        // One spill comes before the card and one after it, so the order of these children
        // matters.
        var currencyPanel = new SceneObject("Currency", Point(0)) { spills[0], currencyCard, spills[1], refund };

        var avatar = ChampionAvatarCard.CreateFigure(Place.Bottom(0, 8, CardWidth, 180));
        var placeholder = Kit.Icon("customize", Place.Center(110, 110));
        var kind = Texts.OverWorld("", Place.Top(0, 12, CardWidth - 30, 22), 14);
        var skinCard = CreateCard(avatar, placeholder, kind);
        var skinName = skinCard.Find<Card>()!.title;
        skinName.Size = 15;
        skinName.MinSize = null; // a long name takes a second line
        skinName.LineHeight = 1;
        var equip = Buttons.Confirm("EQUIP", Place.Center(0, -72, 160, 46));
        // The card's reveal takes 0.55 seconds. With this delay the button pops from 0.35 to 0.6,
        // when the card has nearly settled.
        equip.Add(LootMotions.Pop(delay: 0.35f));
        var equipped = CreateEquippedMark(Place.Center(0, -72, 160, 40));
        // The middle lies at 91 and half the button is 22, so it reaches to 113 and overhangs the
        // card's edge at 95.
        var music = Buttons.Icon("sound", Place.Center(CardWidth / 2 - 4, 104, 44, 44));
        music.Add(LootMotions.Pop(delay: 0.35f));
        var skinPanel = new SceneObject("Look", Point(0)) { skinCard, equip, equipped, music };

        var rays = LootEffects.Rays(Point(CardMiddle));
        // Since the rays are not below `content`, the platform has to move them to the burst
        // before playing them, and has to clear them separately when it is deactivated.
        backLayer.Add(rays);
        var burst = RarityBurstComponents.Create(Point(CardMiddle));
        var dust = LootEffects.Dust(Point(0));
        var figure = Vault.Platform();
        var faceDown = FaceDownCard.Create(CardPlace);
        var platform = new LootboxPlatformRarity
        {
            skel = figure.Find<FigureImage>()!,
            rays = rays.Find<Particles>()!,
            burstEffect = burst.Find<RarityBurstComponents>()!,
            dustLand = dust.Find<Particles>()!,
            faceDown = faceDown.Find<FaceDownCard>()!,
        };
        // The platform is a component of `content`, so it is activated when `ShowWithDelay`
        // switches `content` on. Dust and burst must stay below it, because its `Deactivated`
        // clears the particles it finds there.
        var content = new SceneObject("Content", Point(0)) { platform, dust, figure, burst, faceDown, skinPanel, currencyPanel };

        var card = new RewardCard
        {
            content = content,
            rewardPlatform = platform,
            currencyPanel = currencyPanel,
            currencyCard = currencyCard.Find<Card>()!,
            currencyTypeImage = currency.Image,
            currencyText = currencyCard.Find<Card>()!.title,
            refund = refund,
            refundCurrencyImage = refund.FindChild("coin")!.Image,
            refundCurrencyText = refund.Label,
            coinSprite = Kit.IconNamed("coin"),
            gemSprite = Kit.IconNamed("gem"),
            currencyBurstEffects = spills.Each<Particles>(),
            gemsMat = SpilledTreasure.Gem,
            coinsMats = SpilledTreasure.Coins,
            skinPanel = skinPanel,
            skinCard = skinCard.Find<Card>()!,
            skinNameText = skinName,
            kindText = kind.Label,
            avatarCard = avatar.Find<ChampionAvatarCard>()!,
            placeholder = placeholder,
            actionButton = equip.Button,
            equipButton = equip,
            equippedMark = equipped,
            musicButton = music,
            musicIcon = music.FindChild("sound")!.Image,
        };
        // Card and platform need each other. The platform is required to build the card, so the
        // way back can only be set now. `DisplayItem` uses it to start the emote's music.
        platform.ourCard = card;
        music.Button.Action = card.HandleMusicPlaying;
        // The card component sits outside `content`, which is switched off while the card waits
        // for its turn.
        return new("Reward", Place.Center(Width, 0)) { card, content };
    }

    // A card that appears in a flash.
    static SceneObject CreateCard(params SceneObject[] parts)
    {
        var rays = new SceneObject("Rays", Place.Center(420, 420))
        {
            new Image(LootEffects.PictureOf("rays")) { Color = Color.White.Fade(0.3f) },
            new Turning(8),
        };
        var background = new SceneObject("Background", Place.Center(0, 0)) { new CardBackgroundRandomizer(), rays };
        // The background comes before the parts within the picture.
        var card = Card.Create(CardPlace, "common", new SceneObject("Picture", Place.Fill()) { background, parts }, FrameScale);
        card.Add(LootMotions.Reveal());
        // The name must stay "Flash", because the reveal animation finds it by that name and fades
        // it from full to nothing by 0.3 seconds. It takes no touches, as it lies over the whole
        // card and 8 beyond each edge.
        card.Add(
            new SceneObject("Flash", Place.Fill(-8, -8, -8, -8)) { new Image(LootEffects.PictureOf("card-light")) { IsTouchable = false } }
        );
        return card;
    }

    /// <summary>
    /// The middle lies at 186 + 142 + 8 = 336, so the 40 high counter runs from 316 to 356 and
    /// straddles the card's upper edge at 328. `Create` looks up the child "coin" and the label to
    /// fill in the currency and the amount, so both must remain.
    /// </summary>
    static SceneObject CreateRefund() =>
        new("Refund", Place.Center(8, CardMiddle + CardHeight / 2 + 8, 112, 40))
        {
            Kit.Piece("counter"),
            LootMotions.Pop(delay: 0.3f),
            Kit.Icon("coin", Place.Left(-17, 0, 46, 46)),
            Texts.Name("", Place.Fill(32, 0, 12, 0), TextAlign.Center, Palette.Gold, size: 20),
            CustomTooltip.Create("Your legend has this already, so you get a refund."),
        };

    /// <summary>
    /// Placed on the same middle as the equip button, so the two take up the same spot below the
    /// platform. The face is inset at the left and right to keep the check and the word off the
    /// panel's ends.
    /// </summary>
    static SceneObject CreateEquippedMark(Place place)
    {
        var word = Texts.Name("EQUIPPED", Place.Fill(), color: Palette.Gain);
        var face = new SceneObject("Face", Place.Fill(Space.Medium, 0, Space.Medium, 0));
        IconAndWord.Put(face, "check", word);
        face.Add(word);
        return new("Equipped", place) { Kit.Piece("panel-hud"), LootMotions.Pop(), face };
    }
}
