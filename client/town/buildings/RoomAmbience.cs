// Plays a building's own sounds while the player is inside.
sealed class RoomAmbience(string building) : Component
{
    /// <summary>
    /// Buildings not named here get silence, which also ends the sounds of the street.
    /// </summary>
    protected override void Activated() =>
        TownSounds.instance?.ChangeAmbience(
            building switch
            {
                "smithy" => TownSounds.AmbienceType.Blacksmith,
                "tavern" or "market" => TownSounds.AmbienceType.Market,
                _ => TownSounds.AmbienceType.Silence,
            }
        );

    /// <summary>
    /// The outdoor sounds return whichever room is left, not the ones that played before.
    /// </summary>
    protected override void Deactivated() => TownSounds.instance?.ChangeAmbience(TownSounds.AmbienceType.OutdoorTown);
}
