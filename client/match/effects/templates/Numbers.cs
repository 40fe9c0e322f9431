// Templates of floating numbers and words.
static class Numbers
{
    /// <summary>
    /// BehindWord is the local z of the confetti inside "Cheer", so the word and its confetti keep
    /// that distance when the whole object moves.
    /// </summary>
    const float Outline = 0.035f,
        BehindWord = 3;

    public static IEnumerable<SceneObject> All() => [Tick("HealthTick", 0.7f, 3, copies: 30), Cheer(), Gold()];

    static SceneObject Tick(string name, float seconds, float upSpeed, int copies)
    {
        // The one WorldText is both a component of the new object and the `text` of its
        // HealthTick, so the tick works on the words that are actually shown.
        var text = Text();
        return new(name)
        {
            new HealthTick
            {
                text = text,
                lifeTime = seconds,
                initialUpSpeed = upSpeed,
            },
            text,
            new ObjectPoolable { initialNumberInPool = copies },
        };
    }

    // A word with confetti.
    static SceneObject Cheer()
    {
        var cheer = Tick("Cheer", 1.8f, 2.5f, copies: 2);
        // Tick puts a HealthTick into whatever it builds, so this lookup finds one.
        cheer.Find<HealthTick>()!.minSize = 36;
        var confetti = EffectArt.Create("Confetti", "cheer");
        confetti.LocalPosition = new(0, 0, BehindWord);
        cheer.Add(confetti);
        return cheer;
    }

    static SceneObject Gold()
    {
        WorldText amount = Text(),
            bonus = Text();
        // With left alignment a longer amount grows to the right, away from the coin on its left.
        amount.Block.Align = TextAlign.Left;
        var coin = EffectArt.Sprite("coin");
        // Bonus and coin get objects of their own because they have their own offsets, and the
        // coin its own scale; the amount sits on the root itself.
        var below = new SceneObject("Bonus") { bonus };
        below.LocalPosition = new(0.3f, -0.3f, 0);
        var icon = new SceneObject("Coin") { coin };
        icon.LocalPosition = new(-0.2f, 0, 0);
        icon.LocalScale = new(0.7f);
        return new("Gold Text")
        {
            new GoldTick
            {
                text = amount,
                bonusText = bonus,
                coinIcon = coin,
            },
            amount,
            below,
            icon,
        };
    }

    public static WorldText Text()
    {
        var text = new WorldText();
        text.Block.Outline = Outline;
        return text;
    }
}
