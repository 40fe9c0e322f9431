// Templates of item and order icons, collectable gold and marks on the ground.
static class MarkerTemplates
{
    // An icon's origin is its upper left corner.
    const float IconSize = 48,
        IconUnits = 70;

    public static IEnumerable<SceneObject> All() => [PickedUp(), Bought(), Ordered(), Gold(), Coin(), Tap(), Ripple(), Path()];

    static Sprite Icon() => new() { UnitsPerUnit = IconUnits };

    static SceneObject Centred(Sprite icon)
    {
        var held = new SceneObject("Icon") { icon };
        float half = IconSize / icon.UnitsPerUnit / 2;
        held.LocalPosition = new(-half, half, 0);
        return held;
    }

    static SceneObject PickedUp()
    {
        var item = Icon();
        return new("PickupItemEffect")
        {
            new PickupItemEffect { itemImage = item },
            Centred(item),
        };
    }

    static SceneObject Bought()
    {
        var item = Icon();
        item.UnitsPerUnit *= 1.5f; // as high as a health bar
        return new("BuyItemEffect")
        {
            new BuyItemEffect { itemImage = item },
            Centred(item),
        };
    }

    // At the chest of the unit that received the order.
    static SceneObject Ordered()
    {
        var sign = Icon();
        var held = new SceneObject("Sign") { Centred(sign) };
        held.LocalPosition = new(0, 1, -1);
        return new("CommandedEffect")
        {
            new CommandedEffect { commandIconImage = sign },
            held,
        };
    }

    // The button is larger than the picture so that it is easy to hit.
    static SceneObject Gold()
    {
        var gold = new CollectGold();
        var coin = EffectArt.Sprite("coin");
        coin.UnitsPerUnit /= 2; // larger than the coins that fly away
        return new("CollectGold")
        {
            gold,
            new SceneObject("Soul")
            {
                coin,
                new FloatUIObject
                {
                    amplitude = 0.1f,
                    randomAmplitude = 0.03f,
                    frequency = 1.7f,
                    randomFrequency = 0.2f,
                },
            }.InFront(),
            new SceneObject("Button", Place.Center(1.2f, 1.2f))
            {
                new Canvas(CanvasKind.World),
                new TouchArea(),
                new ClickSound(SoundClips.VariantsOf("GemPickup")[0]) { volume = 1 },
                new Button { Action = gold.CollectSoul },
            },
        };
    }

    static SceneObject Coin() => new SceneObject("CollectGoldEffect") { new CollectGoldEffect(), EffectArt.Sprite("coin") }.InFront();

    // In front of trees and units.
    static SceneObject InFront(this SceneObject token)
    {
        token.LocalPosition = new(0, 0, -4);
        return token;
    }

    // Marks where a player calls for help. The player's name is low enough not to cover a legend that stands there.
    static SceneObject Tap()
    {
        const float canvasUnits = 80;
        var name = Texts.OverWorld("", Place.Center(200, 30), 18);
        var words = new SceneObject("Name", Place.Center(200, 30)) { new Canvas(CanvasKind.World), name };
        words.LocalScale = new(1 / canvasUnits);
        words.LocalPosition = new(0, -0.65f, -5);
        return new("Tap")
        {
            new CleanUpAfterTime { time = 2.5f },
            new Animator
            {
                Start = "tap",
                States =
                {
                    new("tap", 2.5f)
                    {
                        { "Flat/Mark", Aspect.Scale, 1.5f, 0.8f, Ease.Out, 0, 0.3f },
                        { "Flat/Mark", Aspect.Alpha, 1, 0, Ease.Linear, 2, 2.5f },
                    },
                },
            },
            Flat("mark-tap", "#FFD35C"),
            words,
        };
    }

    // Expanding rings under a unit that the player should look at. The second follows half a beat later.
    static SceneObject Ripple()
    {
        const float seconds = 1.1f;
        SceneObject Ring(string name) =>
            new(name)
            {
                new Animator
                {
                    Start = "ripple",
                    States =
                    {
                        new("ripple", seconds, loops: true)
                        {
                            { "Flat/Mark", Aspect.Scale, 0.3f, 1.1f, Ease.Out },
                            { "Flat/Mark", Aspect.Alpha, 0, 1, Ease.Linear, 0, 0.1f },
                            { "Flat/Mark", Aspect.Alpha, 1, 0, Ease.In, 0.1f },
                        },
                    },
                },
                Flat("mark-chosen", "#FFD35C"),
            };

        var second = Ring("Second");
        second.Add(new DelayedAnimation { startDelay = seconds / 2, animationName = "ripple" });
        return new("HighlightRipple") { Ring("First"), second };
    }

    static SceneObject Flat(string sprite, Color color)
    {
        var picture = EffectArt.Sprite(sprite);
        picture.Color = color;
        return new SceneObject("Flat") { new SceneObject("Mark") { picture } }.OnGround();
    }

    // The line gets more opaque towards its end.
    static SceneObject Path() =>
        new("LineEffect")
        {
            new LineEffect(),
            new Line
            {
                Picture = EffectArt.PictureOf("mark-path"),
                StartColor = "#FFC22E80",
                EndColor = "#FFC22E",
            },
        };
}
