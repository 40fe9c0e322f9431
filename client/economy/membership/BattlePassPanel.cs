/// <summary>A badge that shows whether a player is a member. A non-member's leads to the store.</summary>
public sealed class BattlePassPanel : Component
{
    /// <summary>
    /// Applied to the icon's own object, a child of the button's, so the button keeps its size
    /// while the badge grows or shrinks.
    /// </summary>
    const float MemberScale = 1.1f,
        NonMemberScale = 0.8f;

    public required Image iconImage;
    public required Picture battlePassIcon,
        noBattlePassIcon;
    public required Button button;

    public static Picture MemberBadge => Pictures.Get("art/stage/store/member.svg");

    static Picture NonMemberBadge => Pictures.Get("art/stage/store/non-member.svg");

    /// <summary>Square, from 28 wide.</summary>
    public static SceneObject Create(Place place)
    {
        // Until SetProfile gets a profile, the badge is a non-member's at full scale, and the
        // button has no action from here.
        var icon = new Image(NonMemberBadge) { KeepsAspect = true };
        var button = new QuorvaleButton();
        return new("Membership", place)
        {
            new BattlePassPanel
            {
                iconImage = icon,
                battlePassIcon = MemberBadge,
                noBattlePassIcon = NonMemberBadge,
                button = button,
            },
            button,
            new SceneObject("Icon", Place.Fill()) { icon },
        };
    }

    /// <summary>Shows the membership of any player.</summary>
    public void SetProfile(Profile? profile)
    {
        // Without a profile the badge keeps whatever it last showed.
        if (profile == null)
            return;
        // An unknown membership (null) counts as none, so such a player gets the small badge and
        // the way to the store.
        bool isMember = profile.HasMembership == true;
        iconImage.Picture = isMember ? battlePassIcon : noBattlePassIcon;
        iconImage.Owner.LocalScale = new(isMember ? MemberScale : NonMemberScale);
        button.Enabled = !isMember;
        button.Action = InAppPurchaseMenu.Show;
    }
}
