/// <summary>The store's card that sells the membership, or says that the player has it.</summary>
public sealed class MembershipCard : Component
{
    public required Label price;
    public required Button button;
    /// <summary>
    /// ShowState keeps exactly one of these two active.
    /// </summary>
    public required SceneObject battlePassActive,
        battlePassInActive;

    // Stands in place of the button while there is no price.
    public required SceneObject unavailable;

    /// <summary>What members get. It needs the width that the card has without a starter pack beside it.</summary>
    public required SceneObject perks;

    // Whether the card last showed the player as a member.
    bool membershipStatus;

    /// <summary>
    /// False as well while no profile has loaded, which is why Step asks for the profile's state
    /// before it trusts a difference.
    /// </summary>
    static bool IsMember => State.profile.t?.HasMembership == true;

    public static SceneObject Create(Place place)
    {
        var showcase = PackCards.WideShowcase(place);
        showcase.Find<Showcase>()!.Show(AssetCache.GetInAppPurchaseIcon(InAppPurchaseManager.MembershipId), Showcase.Blue);
        var buy = Buttons.Main("", Place.Fill());
        buy.Name = "Join";
        // There is no price yet, so the card opens with the "unavailable" text until Refresh finds
        // the product.
        buy.Active = false;
        var unavailable = Texts.Body("App store information unavailable", Place.Fill(), color: Palette.Loss);
        var card = new MembershipCard
        {
            price = buy.Label,
            button = buy.Button,
            unavailable = unavailable,
            battlePassActive = MemberPlate(),
            battlePassInActive = new("Offer", Place.Fill()) { buy, unavailable },
            perks = MembershipPerks.Create(),
        };
        var about = Texts.Filled(
            "Collect the member rewards of the season track and keep up to {0} legends.",
            PackCards.Description(""),
            Profile.MostLegendsOfMembers
        );
        var details = PackCards.Details(
            Texts.Title("BATTLE PASS", Place.Center(0, 36), color: Palette.Gold),
            about,
            new("Status", Place.Center(0, 68)) { card.battlePassActive, card.battlePassInActive }
        );
        return new("Membership", place) { card, Kit.Piece("panel"), PackCards.SideBySide(showcase, details, card.perks) };
    }

    /// <summary>
    /// Starts hidden; ShowState reveals it for members.
    /// </summary>
    static SceneObject MemberPlate()
    {
        var plate = new SceneObject("Member", Place.Fill())
        {
            Kit.Piece("panel-inset"),
            Motions.Pop(),
            new SceneObject("Badge", Place.Left(Space.Small, 0, 56, 56)) { new Image(BattlePassPanel.MemberBadge) },
            Texts.Name("You are a member!", Place.Fill(72, 0, Space.Medium, 0), color: Palette.Gain, size: 20),
        };
        plate.Active = false;
        return plate;
    }

    /// <summary>
    /// With a store controller present, this records the current membership without celebrating, so
    /// someone who is already a member gets no fanfare from Step.
    /// </summary>
    protected override void Activated() => Refresh();

    /// <summary>
    /// Looks for a change of membership on each step. From false to true, as after a purchase, the
    /// card switches to the member plate and celebrates; from true to false it only returns to the
    /// offer.
    /// </summary>
    protected override void Step()
    {
        if (InAppPurchaseManager.controller == null || !State.profile.HasState() || IsMember == membershipStatus)
            return;
        Refresh();
        if (membershipStatus)
            Celebrate();
    }

    /// <summary>
    /// Without a store controller it returns before membershipStatus is touched. The card keeps its
    /// look, and a new membership still counts as a difference when Step next compares.
    /// </summary>
    public void Refresh()
    {
        Log.Info($"Enable membership card: {InAppPurchaseManager.controller}");
        if (InAppPurchaseManager.controller is not { } store)
            return;
        // Recorded before anything is shown, so the next Step finds no difference and the
        // celebration runs only once.
        membershipStatus = IsMember;
        if (membershipStatus)
            ShowState(isMember: true, isOnSale: false);
        else if (store.Find(InAppPurchaseManager.MembershipId) is { } product)
            ShowSignup(product);
        else
            ShowState(isMember: false, isOnSale: false);
    }

    /// <summary>
    /// Each call replaces both the price and the purchase action, so the button sells the same
    /// product whose price it shows.
    /// </summary>
    public void ShowSignup(Product product)
    {
        ShowState(isMember: false, isOnSale: true);
        price.Text = product.PriceText;
        button.Action = () => InAppPurchaseManager.Purchase(product);
    }

    /// <summary>
    /// Three cases: (true, false) shows the member plate, (false, true) the join button, and
    /// (false, false) the "unavailable" text. For a member that text is switched on too, but it
    /// stays unseen inside the hidden offer.
    /// </summary>
    void ShowState(bool isMember, bool isOnSale)
    {
        battlePassActive.Active = isMember;
        battlePassInActive.Active = !isMember;
        button.Owner.Active = isOnSale;
        unavailable.Active = !isOnSale;
    }

    /// <summary>
    /// Must follow Refresh, which activates the plate that is animated here. The plate has to hold
    /// an Animator, as the lookup is not checked for null.
    /// </summary>
    void Celebrate()
    {
        battlePassActive.Find<Animator>()!.Play("Pop");
        SoundManager.PlaySoundInterface("season-reward");
    }
}
