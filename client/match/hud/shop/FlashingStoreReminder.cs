// Flashes the shop button while the player has gold to spend, and shakes its sign now and then.
public sealed class FlashingStoreReminder : Component
{
    /// <summary>
    /// AddTo finds the glow by this name. The animation in Flashing spells the same name out, so a
    /// change here is needed there too.
    /// </summary>
    const string Light = "Light";

    // Well before legends go shopping by themselves.
    const int WorthATrip = 2000;

    // It flashes from this amount of gold.
    public int goldNeeded = 3500;

    public required Animator button,
        goldDisplay;

    /// <summary>
    /// Set through SetReminder; while true, it stops the flashing however much gold there is.
    /// </summary>
    bool isInShop;

    // Adds the flashing to the shop button and the gold counter.
    public static FlashingStoreReminder AddTo(SceneObject shopButton, SceneObject purse)
    {
        var reminder = new FlashingStoreReminder
        {
            goldNeeded = WorthATrip,
            button = Flashing(shopButton),
            goldDisplay = Flashing(purse),
        };
        shopButton.Add(reminder);
        // Has to come after the call to Flashing above, which creates the child that is looked up
        // here.
        shopButton.FindChild(Light)!.Add(new ShakeUIElement { anim = Shaking(shopButton.FindChild("shop")!) }); // only while it flashes
        return reminder;
    }

    static Animator Shaking(SceneObject sign)
    {
        // Half a second makes five turns of 0.1 seconds: four swings and the return to rest.
        const float seconds = 0.5f,
            turn = seconds / 5,
            degrees = 14;
        var shake = new AnimatorState("Shake", seconds);
        // Swings to 14, -14, 14 and -14 degrees, arriving at 0.1, 0.2, 0.3 and 0.4 seconds. The
        // step after the loop brings the sign back to 0, so it doesn't stay tilted.
        for (int i = 0; i < 4; i++)
            shake.Add("", Aspect.Angle, i % 2 == 0 ? degrees : -degrees, Ease.Smooth, i * turn, (i + 1) * turn);
        shake.Add("", Aspect.Angle, 0, Ease.Smooth, 4 * turn);
        var motion = new Animator { IsInRealTime = true, States = { shake } };
        sign.Add(motion);
        return motion;
    }

    /// <summary>
    /// Gives the element a glow and an animator of its own, so the button and the gold counter can
    /// be driven separately. Both start dark.
    /// </summary>
    static Animator Flashing(SceneObject element)
    {
        var glow = new Image(Kit.PieceNamed("card-glow")) { CornerScale = 0.8f, IsTouchable = false };
        var light = new SceneObject(Light, Place.Fill()) { glow };
        light.Active = false;
        element.Add(light);
        // Adding puts the glow last among the children; this moves it ahead of the element's own
        // content.
        light.SiblingIndex = 0;
        // Two opposite states follow the parameter that Step sets. The first switches the glow on
        // and repeats a pulse that peaks at 0.5 of its 1.2 seconds; the second switches it off.
        var motions = new Animator
        {
            IsInRealTime = true,
            States =
            {
                new("ShouldFlash", 1.2f, loops: true)
                {
                    { "Light", Aspect.Active, 1, 1 },
                    { "Light", Aspect.Alpha, 0, 1, Ease.Smooth, 0, 0.5f },
                    { "Light", Aspect.Alpha, 1, 0, Ease.Smooth, 0.5f },
                },
                new("!ShouldFlash") { { "Light", Aspect.Active, 0, 0 } },
            },
        };
        element.Add(motions);
        return motions;
    }

    public void SetReminder(bool isShopping) => isInShop = isShopping;

    protected override void Step()
    {
        if (Game.instance is not { } match)
            return;
        // The limit is inclusive: with goldNeeded at 2000, a purse of 2000 flashes and 1999
        // doesn't. A match without a level manager counts as having tips enabled, since null
        // differs from false.
        bool isFlashing = match.gold >= goldNeeded && !isInShop && match.levelManager?.AreTipsEnabled() != false;
        button.Set("ShouldFlash", isFlashing);
        goldDisplay.Set("ShouldFlash", isFlashing);
    }
}
