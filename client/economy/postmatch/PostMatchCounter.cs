// What the player has of something. A gain pops up beside it, and once it has been read it flows into the number.
sealed class PostMatchCounter : Component
{
    public const string Increase = "postGameCurrencyIncrease",
        Decrease = "postGameCurrencyDecrease";

    // Seconds until a pop-up has ended, which is before the next reward, and until its gain begins to move to the number.
    const float PopUpSeconds = 0.58f,
        HandOver = 0.3f;

    public required Label currentAmount,
        earnedAmount;
    public required Animator earnedAnimator;

    // The share of the way to the goal that is covered in a second.
    public required float speed;
    public required string format;

    float current,
        goal,
        earned;
    int shown = -1;

    // `handOver` is called by the pop-up's animation when the gain is to flow into the number.
    public static SceneObject Create(string icon, Place place, float speed, string format, Action handOver)
    {
        var amount = Texts.Name("", Place.Fill(44, 0, 16, 0), TextAlign.Right, size: 20);
        var gain = Texts.OverWorld("", Place.Left(-140, 0, 116, 34), 28, TextAlign.Right, Palette.Gain);
        gain.Label.IsRich = true;
        gain.Name = "Gain";
        gain.Add(new Group());
        var motions = new Animator { IsInRealTime = true };
        var counter = new PostMatchCounter
        {
            currentAmount = amount.Label,
            earnedAmount = gain.Label,
            earnedAnimator = motions,
            speed = speed,
            format = format,
        };
        motions.States.Add(counter.PopUpMotion(Increase, 1, Aspect.X, 90, handOver));
        motions.States.Add(counter.PopUpMotion(Decrease, 0.88f, Aspect.Y, -30, handOver));
        gain.Active = false;
        return new(icon, place) { Kit.Piece("counter"), counter, motions, Kit.Icon(icon, Place.Left(-17, 0, 46, 46)), amount, gain };
    }

    // A gain flies into the number, a loss drops away.
    AnimatorState PopUpMotion(string name, float scale, Aspect axis, float way, Action handOver) =>
        new(name, PopUpSeconds)
        {
            { "Gain", Aspect.Active, 1, 1 },
            { "Gain", Aspect.Alpha, 0, 1, Ease.Out, 0, 0.1f },
            { "Gain", Aspect.Scale, 0.6f, scale, Ease.Overshoot, 0, 0.18f },
            { "Gain", axis, 0, way, Ease.In, HandOver },
            { "Gain", Aspect.Alpha, 1, 0, Ease.In, HandOver },
            { HandOver, handOver },
            { PopUpSeconds, () => earnedAmount.Owner.Active = false },
        };

    public void Setup(int amount)
    {
        current = goal = amount;
        earnedAmount.Text = "";
        earnedAmount.Owner.Active = false;
    }

    // Shows this amount at once and stays there, whatever was announced.
    public void EndAt(int amount)
    {
        current = goal = amount;
        earned = 0;
    }

    public void Announce(int added)
    {
        earned += added;
        string text = Write(added);
        earnedAmount.Text = added < 0 ? $"<color=red>{text}</color>" : $"+{text}";
    }

    string Write(int amount) => amount.ToString(format, Languages.Numbers);

    public void PopUp(string animation)
    {
        SoundManager.PlaySoundInterface("currencySwoosh");
        earnedAnimator.Play(animation);
    }

    public void TakeInAnnounced(string sound)
    {
        goal += earned;
        earned = 0;
        SoundManager.PlaySoundInterface(sound);
    }

    protected override void Step()
    {
        current = MathF.Abs(goal - current) < 0.5f ? goal : float.Lerp(current, goal, MathF.Min(1, speed * Time.Step));
        int now = (int)MathF.Round(current);
        if (now == shown)
            return;
        shown = now;
        currentAmount.Text = Write(now);
    }
}
