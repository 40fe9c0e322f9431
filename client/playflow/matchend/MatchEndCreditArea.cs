/*
 * Counts a total up from its value before the match to its value after it, while reward lines
 * appear and fly in. The calls have an order: Load stores the numbers and makes the lines, Plan
 * reserves their time on a timeline, and Show draws the state for a given time. If Load lacks
 * either total, IsShown stays false and the other two return at once.
 */
using System.Globalization;

// Coins, gems or loot boxes: one reward after the other appears and flies into the total.
sealed class MatchEndCreditArea : Component
{
    // Seconds per reward, and the limits for all rewards together.
    const float SecondsPerSource = 0.75f,
        MaxSeconds = 3,
        MinSeconds = 0.5f;

    const float Flight = 40;

    public required Group group;
    public required Label total;

    // The first line; the others are copies of it.
    public required MatchEndResourceCreditLine creditLine;

    // Number format of the total.
    public required string format;
    public string? sound;

    readonly List<Credit> credits = [];
    Interval enter,
        grow,
        exit;
    float before,
        unaccountedFor;
    /// <summary>
    /// The number last written to the label, so that Show formats a new text only when the rounded
    /// sum changes.
    /// </summary>
    int shown;
    /// <summary>
    /// Shared by all lines of the area: the first one to move plays the sound, the later ones stay
    /// silent.
    /// </summary>
    bool didPlaySound;

    /// <summary>
    /// The constructor sets only line and amount; the intervals are empty until Plan fills them.
    /// </summary>
    sealed class Credit(MatchEndResourceCreditLine line, int amount)
    {
        public MatchEndResourceCreditLine Line => line;
        public int Amount => amount;
        public Interval Enter,
            Move,
            Exit;
    }

    public bool IsShown { get; private set; }

    // Any difference that the rewards do not explain is added gradually while the total grows.
    public void Load(int? previous, int? current, IEnumerable<(string? Reason, int Amount)> rewards)
    {
        if (previous == null || current == null)
            return;
        IsShown = true;
        before = previous.Value;
        // Starts as the whole difference, and the loop takes off each reward. From 100 to 180 with
        // rewards of 50 and 20, 10 remain, so Show ends at 100 + 10 + 50 + 20 = 180.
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
        // One reward takes 0.75 s; six would take 4.5 s, are held to 3 s and get 0.5 s each.
        // Without rewards 0.5 s remain for the unexplained difference, and Max avoids a division
        // by zero.
        float seconds = Math.Clamp(SecondsPerSource * credits.Count, MinSeconds, MaxSeconds),
            each = seconds / Math.Max(1, credits.Count);
        grow = time.Next(0.1f, seconds);
        for (int i = 0; i < credits.Count; i++)
        {
            // Rewards get equal slots without overlap. In a slot of 0.75 s a line has entered
            // after 0.225 s, rests until 0.4125 s, then moves to the end and fades from 0.675 s
            // on.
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
        // The area shrinks to 80 % at the end but keeps its alpha, so the total stays readable.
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

    // Animates one line and returns the fraction of its amount that has reached the total.
    float Show(Credit credit, float time)
    {
        var line = credit.Line;
        // Move is read unsmoothed because the uses below ease it themselves.
        float entered = credit.Enter.Smooth(time),
            moved = credit.Move.Share(time);
        if (moved > 0 && !didPlaySound)
        {
            didPlaySound = true;
            SoundManager.PlaySoundInterface(sound);
        }
        line.canvasGroup.Alpha = entered * (1 - credit.Exit.Smooth(time));
        line.canvasGroup.Scale = 0.5f + 0.5f * entered;
        line.canvasGroup.Shift = new(0, Flight * Ease.Smooth(moved));
        // The reason is gone after 80 % of the flight, so only the amount arrives at the total.
        line.leftGroup.Alpha = 1 - Ease.Smooth(MathF.Min(1, moved / 0.8f));
        return Ease.Smooth(Ease.Smooth(moved));
    }
}
