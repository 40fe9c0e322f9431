using UnitType = Game.KillFeedUnit.UnitType;

/// The ribbon with a deed.
public sealed class KillNotification : Component
{
    public required Image ribbon;
    public required Picture ownRibbon,
        enemyRibbon,
        goldenRibbon;

    public required KillFeedSide killer,
        victim;

    /// Between the names.
    public required Label verb;

    /// Below the ribbon, and on it.
    public required Label bonusText,
        accomplishmentText;

    public required KillFeedAssist[] assists;

    public void Show(in KillFeed.KillNotificationMessage message)
    {
        bool isOurs = message.killer.isUsersTeam,
            isKill = message.victim != null;
        ribbon.Picture = !isOurs ? enemyRibbon : isKill ? ownRibbon : goldenRibbon;
        killer.Show(message.killer);
        killer.unitName.Owner.Active = isKill;
        victim.IsShown = verb.Owner.Active = isKill;
        if (message.victim is { } beaten)
        {
            victim.Show(beaten);
            verb.Text = Localization.Localize(VerbFor(beaten.unitType));
        }
        string words = Localization.Localize(message.bonusMessage);
        (bonusText.Text, accomplishmentText.Text) = isKill ? (words, "") : ("", words);
        var helpers = isKill ? message.killer.assists ?? [] : [];
        for (int i = 0; i < assists.Length; i++)
            assists[i].Show(i < helpers.Length ? helpers[i] : null, isOurs);
    }

    static string VerbFor(UnitType victim) =>
        victim switch
        {
            UnitType.Tower => "has destroyed",
            UnitType.Dragon or UnitType.RiverCrab => "has defeated",
            _ => "has killed",
        };
}
