/// How the ribbon with the deeds is put together.
static class KillBanner
{
    const float Width = 520,
        Height = 54,
        FaceAt = Width / 2 - 76;

    const int Helpers = 4;

    public static SceneObject Create()
    {
        KillFeedSide killer = KillFeedSide.Create(-FaceAt),
            victim = KillFeedSide.Create(FaceAt);
        SceneObject verb = Texts.OverWorld("", Place.Center(0, 22), 15),
            bonus = Texts.OverWorld("", Place.Bottom(0, -30, 300, 26), 20, color: Palette.Gold),
            deed = Texts.OverWorld("", Place.Fill(104, 0, 104, 10), 26);
        (verb.Label.MinSize, verb.Label.Fit) = (null, Fit.Width);
        SceneObject[] helpers = [.. Enumerable.Range(0, Helpers).Select(_ => KillFeedAssist.Create())];
        var assists = new SceneObject("Helpers", Place.BottomLeft(50, -34, 130, 30)) { new Row { Spacing = 2 } };
        foreach (var helper in helpers)
            assists.Add(helper);
        var ribbon = Kit.Piece("ribbon-own");
        var banner = new KillNotification
        {
            ribbon = ribbon,
            ownRibbon = ribbon.Picture!,
            enemyRibbon = Kit.PieceNamed("ribbon-enemy"),
            goldenRibbon = Kit.PieceNamed("ribbon-gold"),
            killer = killer,
            victim = victim,
            verb = verb.Label,
            bonusText = bonus.Label,
            accomplishmentText = deed.Label,
            assists = [.. helpers.Select(helper => helper.Find<KillFeedAssist>()!)],
        };
        var words = new SceneObject("Words", Place.Fill(110, 0, 110, 10)) { new Row { Spacing = 7, Align = new(0.5f) }, killer.unitName.Owner, verb, victim.unitName.Owner };
        var (group, motions) = (new Group { BlocksInput = false }, new Animator { IsInRealTime = true });
        var feed = new KillFeed { killNotification = banner, canvasGroup = group, motions = motions };
        motions.States.AddRange(Motions(feed));
        return new("Kills", Place.Top(0, 72, Width, Height)) { group, feed, motions, new SceneObject("Ribbon", Place.Fill()) { ribbon, banner, words, deed, bonus, assists, killer.face, victim.face } };
    }

    /// A kill rises into its place, a deed of one alone slams down.
    static IEnumerable<AnimatorState> Motions(KillFeed feed) =>
        [
            new("KillNotification", 0.4f)
            {
                { "Ribbon", Aspect.Y, -40, 0, Ease.Overshoot, 0, 0.2f },
                { 0.2f, feed.AnimationSwoosh },
            },
            new("AnnouncementNotification", 0.4f)
            {
                { "Ribbon", Aspect.Scale, 1.6f, 1, Ease.Overshoot, 0, 0.3f },
                { 0.2f, feed.AnimationSwoosh },
            },
        ];
}
