using UnitType = Game.KillFeedUnit.UnitType;

// The banner that shows a kill or a killing spree.
public sealed class KillNotification : Component
{
    public required Image ribbon;
    public required Picture ownRibbon,
        enemyRibbon,
        goldenRibbon;

    public required KillFeedSide killer,
        victim;

    // For example "A has killed B".
    public required Label killText;

    // The multikill text below the banner, and the killing spree text on it.
    public required Label bonusText,
        accomplishmentText;

    public required KillFeedAssist[] assists;

    public void Show(in KillFeed.KillNotificationMessage message)
    {
        bool isOurs = message.killer.isUsersTeam,
            isKill = message.victim != null;
        ribbon.Picture =
            !isOurs ? enemyRibbon
            : isKill ? ownRibbon
            : goldenRibbon;
        killer.Show(message.killer, isMirrored: isKill && message.killer.unitType == UnitType.Dragon);
        victim.Show(message.victim, isMirrored: message.victim?.unitType == UnitType.RiverCrab);
        killText.Text = message.victim is { } beaten
            ? $"{NameOf(message.killer)} {Localization.Localize(VerbFor(beaten.unitType))} {NameOf(beaten)}"
            : "";
        string words = Localization.Localize(message.bonusMessage);
        bonusText.Text = isKill ? words : "";
        accomplishmentText.Text = isKill ? "" : words;
        var helpers = isKill ? message.killer.assists ?? [] : [];
        for (int i = 0; i < assists.Length; i++)
            assists[i].Show(i < helpers.Length ? helpers[i] : null, isOurs);
    }

    // The name in its team's colour; a legend's is its own. '<' is replaced so that a name cannot inject rich text tags.
    static string NameOf(in Game.KillFeedUnit unit)
    {
        string name = unit.unitName ?? "";
        string words = unit.unitType == UnitType.Champion ? name : Localization.Localize(name);
        return $"<color={(unit.isUsersTeam ? "#BFE6FF" : "#FFB9A8")}>{words.Replace('<', '‹')}</color>";
    }

    static string VerbFor(UnitType victim) =>
        victim switch
        {
            UnitType.Tower => "has destroyed",
            UnitType.Dragon or UnitType.RiverCrab => "has defeated",
            _ => "has killed",
        };
}
