using System.Globalization;

// Coins, gems or loot boxes: one reward after the other appears and flies into the total.
sealed class MatchEndCreditArea : Component
{
    // Of one reward.
    const float SecondsPerSource = 0.75f,
        MostSeconds = 3,
        FewestSeconds = 0.5f;

    const float Flight = 40;

    public required Group group;
    public required Label total;

    // The first line; the others are copies of it.
    public required MatchEndResourceCreditLine creditLine;

    // How the total is written.
    public required string format;
    public string? sound;

    readonly List<Credit> credits = [];
    Stretch enter,
        grow,
        exit;
    float before,
        unaccountedFor;
    int shown;
    bool didPlaySound;

    sealed class Credit(MatchEndResourceCreditLine line, int amount)
    {
        public MatchEndResourceCreditLine Line => line;
        public int Amount => amount;
        public Stretch Enter,
            Move,
            Exit;
    }

    public bool IsShown { get; private set; }

    // What no reward explains comes while the total grows.
    public void Load(int? previous, int? current, IEnumerable<(string? Reason, int Amount)> rewards)
    {
        if (previous == null || current == null)
            return;
        IsShown = true;
        before = previous.Value;
        unaccountedFor = current.Value - previous.Value;
        foreach (var (reason, amount) in rewards)
        {
            var line = credits.Count == 0 ? creditLine : Copy(creditLine);
            line.LayoutWith(reason, amount);
            credits.Add(new(line, amount));
            unaccountedFor -= amount;
        }
    }

    static MatchEndResourceCreditLine Copy(MatchEndResourceCreditLine line)
    {
        var copy = line.Owner.Clone();
        line.Owner.Parent!.Add(copy);
        return copy.Find<MatchEndResourceCreditLine>()!;
    }

    public void Plan(Timeline time)
    {
        if (!IsShown)
            return;
        enter = time.Next(0.1f, 0.25f);
        float seconds = Math.Clamp(SecondsPerSource * credits.Count, FewestSeconds, MostSeconds),
            each = seconds / Math.Max(1, credits.Count);
        grow = time.Next(0.1f, seconds);
        for (int i = 0; i < credits.Count; i++)
        {
            float start = grow.Start + i * each;
            credits[i].Enter = new(start, start + 0.3f * each);
            credits[i].Move = new(start + 0.55f * each, start + each);
            credits[i].Exit = new(start + 0.9f * each, start + each);
        }
        exit = time.Next(0.05f, 0.2f);
    }

    public void Show(float time)
    {
        if (!IsShown)
            return;
        group.Alpha = enter.Smooth(time);
        group.Scale = 1 - 0.2f * exit.Smooth(time);
        float sum = before + unaccountedFor * Ease.Smooth(grow.Smooth(time));
        foreach (var credit in credits)
            sum += credit.Amount * Show(credit, time);
        int now = (int)MathF.Round(sum);
        if (now == shown)
            return;
        shown = now;
        total.Text = now.ToString(format, CultureInfo.InvariantCulture);
    }

    // The share that has reached the total.
    float Show(Credit credit, float time)
    {
        var line = credit.Line;
        float came = credit.Enter.Smooth(time),
            way = credit.Move.Share(time);
        if (way > 0 && !didPlaySound)
        {
            didPlaySound = true;
            SoundManager.PlaySoundInterface(sound, 128, SoundManager.MIXER_GROUP.DEFAULT, 1, false);
        }
        line.canvasGroup.Alpha = came * (1 - credit.Exit.Smooth(time));
        line.canvasGroup.Scale = 0.5f + 0.5f * came;
        line.canvasGroup.Shift = new(0, Flight * Ease.Smooth(way));
        line.leftGroup.Alpha = 1 - Ease.Smooth(MathF.Min(1, way / 0.8f));
        return Ease.Smooth(Ease.Smooth(way));
    }
}
