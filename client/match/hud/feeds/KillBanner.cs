// Builds the kill banner.
static class KillBanner
{
    // The height that it takes below the score.
    public const float Room = 62;

    /// <summary>
    /// FaceAt is the distance from the banner's middle to the centre of each portrait.
    /// </summary>
    const float Width = 600,
        Height = 54,
        FaceAt = 192;

    /// <summary>
    /// Four portraits of 26 in two columns make two rows, 52 high, which fit the banner's 54.
    /// </summary>
    const int Helpers = 4;

    public static SceneObject Create()
    {
        KillFeedSide killer = KillFeedSide.Create(-FaceAt),
            victim = KillFeedSide.Create(FaceAt);
        // The kill text and the spree text share one place. KillNotification.Show always empties
        // one of them, so they don't overlap.
        SceneObject words = Texts.OverWorld("", BetweenFaces(), 18),
            spree = Texts.OverWorld("", BetweenFaces(), 26),
            bonus = Texts.OverWorld("", Place.Bottom(0, -26, 224, 26), 20, color: Palette.Gold);
        // Names arrive wrapped in colour tags, which would show as plain text otherwise.
        words.Label.IsRich = true;
        var helpers = Several.Of(Helpers, KillFeedAssist.Create);
        var pairs = new Grid(KillFeedAssist.Size, KillFeedAssist.Size) { Columns = 2, Align = new(1, 0.5f) };
        // The block is 52 wide and centred at -246, so it ends at -220, exactly where the killer's
        // portrait begins (-192 - 28).
        var assists = new SceneObject("Helpers", Place.Center(-FaceAt - 54, 4, 2 * KillFeedAssist.Size, Height)) { pairs, helpers };
        var ribbon = Kit.Piece("ribbon-own");
        var banner = new KillNotification
        {
            ribbon = ribbon,
            ownRibbon = ribbon.Picture!,
            enemyRibbon = Kit.PieceNamed("ribbon-enemy"),
            goldenRibbon = Kit.PieceNamed("ribbon-gold"),
            killer = killer,
            victim = victim,
            killText = words.Label,
            bonusText = bonus.Label,
            accomplishmentText = spree.Label,
            assists = helpers.Each<KillFeedAssist>(),
        };
        var group = new Group { BlocksInput = false };
        var motions = new Animator { IsInRealTime = true };
        var feed = new KillFeed
        {
            killNotification = banner,
            canvasGroup = group,
            motions = motions,
        };
        // The states call back into the feed, and the feed holds the animator, so they are added
        // once both exist.
        motions.States.AddRange(Motions(feed));
        // The feed sits on the outer object and the banner on the inner one. KillFeed.Step
        // switches the banner's owner off between kills; on a shared object it would switch itself
        // off too. The animations find the inner object by the name "Ribbon".
        return new("Kills", Place.Top(0, 74, Width, Height))
        {
            group,
            feed,
            motions,
            new SceneObject("Ribbon", Place.Fill())
            {
                new GivesWay(),
                ribbon,
                banner,
                words,
                spree,
                bonus,
                assists,
                killer.face,
                victim.face,
            },
        };
    }

    /// <summary>
    /// The portraits' inner edges are 2 * 192 - 56 = 328 apart; taking off 10 leaves 5 free on each
    /// side.
    /// </summary>
    static Place BetweenFaces() => Place.Center(0, 5, 2 * FaceAt - KillFeedSide.Size - 10, 34);

    // A kill's banner slides up; a killing spree's banner slams down.
    static IEnumerable<AnimatorState> Motions(KillFeed feed) =>
        [
            new("KillNotification", 0.4f) { { "Ribbon", Aspect.Y, -40, 0, Ease.Overshoot, 0, 0.2f }, { 0.2f, feed.AnimationSwoosh } },
            new("AnnouncementNotification", 0.4f)
            {
                { "Ribbon", Aspect.Scale, 1.6f, 1, Ease.Overshoot, 0, 0.3f },
                { 0.2f, feed.AnimationSwoosh },
            },
        ];
}
