/// <summary>Makes a button lead to the store, as long as the player is no member.</summary>
public sealed class LinkToMembership : Component
{
    /// <summary>If null, the button of the same object.</summary>
    public Button? button;

    /// <summary>A marker that members don't see.</summary>
    public SceneObject? plusButton;

    /// <summary>Any content as such a button, with a plus on its lower right corner.</summary>
    public static SceneObject Create(Place place, SceneObject content)
    {
        float size = place.Size.Y * 0.45f;
        var plus = new SceneObject("Plus", Place.BottomRight(0, 0, size, size))
        {
            Kit.Piece("button-plus"),
            Kit.Icon("plus", Place.Center(0, 1, size * 0.65f, size * 0.65f)),
        };
        return new("Become a member", place)
        {
            new QuorvaleButton(),
            new LinkToMembership { plusButton = plus },
            content,
            plus,
        };
    }

    protected override void Activated() => this.Watch(CheckForMembership, State.profile);

    public void CheckForMembership()
    {
        if (State.profile.t is not { } profile)
            return;
        bool isMember = profile.HasMembership == true;
        button ??= Owner.Button;
        button.Enabled = !isMember;
        button.Action = InAppPurchaseMenu.Show;
        plusButton?.Active = !isMember;
    }
}
