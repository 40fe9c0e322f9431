using static SoundManager;
using UnitType = Game.KillFeedUnit.UnitType;

// Tells who beat whom: one ribbon after the other, each with a word of the announcer.
public sealed class KillFeed : Component
{
    // Real seconds for which a ribbon is seen, in which it fades at the end, and until the next.
    const float bannerTime = 2.5f,
        FadeTime = bannerTime / 6,
        downTime = 0.05f;

    // Without a victim it is about how many the killer has beaten in a row.
    public record struct KillNotificationMessage(
        Game.KillFeedUnit killer,
        Game.KillFeedUnit? victim,
        string announcement,
        string bonusMessage
    );

    public required KillNotification killNotification;
    public required Group canvasGroup;
    public required Animator motions;

    readonly Queue<KillNotificationMessage> notificationList = [];

    // Real time.
    float end = float.NegativeInfinity;

    public bool IsDisplaying => Time.Real < end;

    public void NewKill(Game.KillFeedUnit killer, Game.KillFeedUnit victim)
    {
        bool isLegend = victim.unitType == UnitType.Champion;
        string bonus = isLegend ? Announcments.Bonus(killer.teamMultikill) : "";
        notificationList.Enqueue(new(killer, victim, Announcments.OfKill(killer, victim), bonus));
        if (isLegend && Announcments.OfSpree(killer) is var (banner, voice))
            notificationList.Enqueue(new(killer, null, voice, banner));
    }

    protected override void Step()
    {
        if (Time.Real >= end + downTime && notificationList.TryDequeue(out var next))
            Display(next);
        float left = end - Time.Real;
        canvasGroup.Alpha = Math.Clamp(left / FadeTime, 0, 1);
        killNotification.Owner.Active = left > 0;
    }

    void Display(in KillNotificationMessage message)
    {
        end = Time.Real + bannerTime;
        killNotification.Show(message);
        motions.Play(message.victim == null ? "AnnouncementNotification" : "KillNotification");
        PlaySoundInterface("KillFeedWoosh", 128, MIXER_GROUP.UI, 1, false);
        PlayAnnouncerVoiceLine(message.announcement, 1, 128, MIXER_GROUP.ANNO, true);
    }

    public static string ConstructAudioString(bool isAllyTeam, string key) => (isAllyTeam ? "Ally" : "Enemy") + key;

    // The ribbon has landed.
    public void AnimationSwoosh() => PlaySoundInterface("KillFeedTing", 128, MIXER_GROUP.UI, 1, false);
}
