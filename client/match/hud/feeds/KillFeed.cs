using static SoundManager;
using UnitType = Game.KillFeedUnit.UnitType;

// Shows kills one banner at a time, each with a line from the announcer.
public sealed class KillFeed : Component
{
    // Real seconds: a banner's time on screen, its fade-out, and the pause before the next.
    const float bannerTime = 2.5f,
        FadeTime = bannerTime / 6,
        downTime = 0.05f;

    // A message without a victim announces a killing spree.
    public record struct KillNotificationMessage(
        Game.KillFeedUnit killer,
        Game.KillFeedUnit? victim,
        string announcement,
        string bonusMessage
    );

    public required KillNotification killNotification;
    public required Group canvasGroup;
    public required Animator motions;

    // Each waits until its portraits can be drawn.
    readonly Queue<(KillNotificationMessage Message, Task Portraits)> notificationList = [];

    // The real time at which the current banner ends.
    float end = float.NegativeInfinity;

    public bool IsDisplaying => Time.Real < end;

    public void NewKill(Game.KillFeedUnit killer, Game.KillFeedUnit victim)
    {
        var portraits = Task.WhenAll(KillFeedSide.Prepare(killer), KillFeedSide.Prepare(victim));
        bool isLegend = victim.unitType == UnitType.Champion;
        string bonus = isLegend ? Announcments.Bonus(killer.teamMultikill) : "";
        notificationList.Enqueue((new(killer, victim, Announcments.OfKill(killer, victim), bonus), portraits));
        if (isLegend && Announcments.OfSpree(killer) is var (banner, voice))
            notificationList.Enqueue((new(killer, null, voice, banner), portraits));
    }

    // Drops what hasn't been announced yet.
    public void Forget() => notificationList.Clear();

    protected override void Step()
    {
        if (Time.Real >= end + downTime && notificationList.TryPeek(out var next) && next.Portraits.IsCompleted)
            Display(notificationList.Dequeue().Message);
        float left = end - Time.Real;
        canvasGroup.Alpha = Math.Clamp(left / FadeTime, 0, 1);
        killNotification.Owner.Active = left > 0;
    }

    void Display(in KillNotificationMessage message)
    {
        end = Time.Real + bannerTime;
        killNotification.Show(message);
        motions.Play(message.victim == null ? "AnnouncementNotification" : "KillNotification");
        PlaySoundInterface("KillFeedWoosh", mixerGroup: MIXER_GROUP.UI);
        PlayAnnouncerVoiceLine(message.announcement);
    }

    public static string ConstructAudioString(bool isAllyTeam, string key) => (isAllyTeam ? "Ally" : "Enemy") + key;

    // Called by the animation when the banner lands.
    public void AnimationSwoosh() => PlaySoundInterface("KillFeedTing", mixerGroup: MIXER_GROUP.UI);
}
