// One reward line: the reason and the amount.
sealed class MatchEndResourceCreditLine : Component
{
    public required Label digits,
        reason;

    // The whole line, and its part with the reason.
    public required Group canvasGroup,
        leftGroup;

    public int Amount { get; private set; }

    public static SceneObject Create(Place place)
    {
        // The 90 units left free on the right are the room of the digits: 76 wide and 14 from the
        // edge.
        var reason = Texts.OverWorld("", Place.Fill(12, 0, 90, 0), 20, TextAlign.Left);
        var digits = Texts.OverWorld("", Place.Right(14, 0, 76, 28), 24, TextAlign.Right, Palette.Gain);
        // Transparent until MatchEndCreditArea.Show raises the alpha, so the line of an area
        // without totals is not seen.
        var all = new Group { Alpha = 0 };
        var left = new Group();
        // This group sits on the reason alone, so it can fade while the digits stay; the other
        // group covers both.
        reason.Add(left);
        return new("Credit", place)
        {
            all,
            new MatchEndResourceCreditLine
            {
                digits = digits.Label,
                reason = reason.Label,
                canvasGroup = all,
                leftGroup = left,
            },
            reason,
            digits,
        };
    }

    /// <summary>
    /// A missing reason is localized as an empty text. The amount gets no plus sign: 50 reads "50",
    /// and a loss of 5 reads "-5".
    /// </summary>
    public void LayoutWith(string? reasonTitle, int amount)
    {
        Amount = amount;
        reason.Text = Localization.Localize(reasonTitle ?? "");
        digits.Text = $"{amount}";
    }

    // Another line in the same place.
    public MatchEndResourceCreditLine Copy()
    {
        var copy = Owner.Clone();
        Owner.Parent!.Add(copy);
        return copy.Find<MatchEndResourceCreditLine>()!;
    }
}
