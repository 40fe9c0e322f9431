// A notice that is as high as its text.
sealed class NoticeboardCard : Menu
{
    public required Label subject,
        content;

    Place rt = null!;

    protected override void FirstStep() => rt = Owner.Place!;

    protected override void Step() => rt.Size = rt.Size with { Y = content.PreferredHeight };
}
