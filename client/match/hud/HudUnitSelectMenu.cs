/// The cards of the player's legends.
public class HudUnitSelectMenu : Component
{
    /// In canvas units.
    public float cardWidth;

    public void Clear() { }

    public void ReceiveObjective(Unit unit) { }

    public void SetUnitCard(string? legendKey, string? unitClass, string? prefab, int id) { }

    public void SetUnitLane(string legendKey, string lane) { }

    public void SetUnitRespawnTimer(Unit unit) { }

    public void SetUnitUltimateCooldown(string legendKey, float cooldown, float progress) { }
}
