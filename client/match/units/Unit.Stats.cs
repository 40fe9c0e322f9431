// The unit's stats as sent by the server, with regeneration predicted between updates.
public partial class Unit
{
    // Seconds between two regeneration ticks.
    const float healthChunkTimer = 0.5f;

    public float health = 1;
    public float maxHealth = 1;
    public float mana;
    public float maxMana;

    // Per second.
    public float healthRegen;
    public float manaRegen;

    public float attackSpeed;
    public float attackDamage;
    public float actualSpeed;
    public int armor;
    public int magicResist;
    public int abilityPower;

    // From the tuning tables.
    public float bodyRadius;
    public float attackRange;

    // Counts from 0; players see one more.
    public int lvl;

    public float shopTimeLeft;
    public float shopTimeTotal;

    // Game times of its respawn and of the notice of its death.
    public float timeTillRespawn;
    public float timeRespawned;

    float currentHealthChunkTimer = healthChunkTimer;
    float storedHealth;

    public virtual void MatchServerHealth(float newHealth) => health = newHealth;

    public virtual void SetLvl(int newLvl) => lvl = newLvl;

    // Health regenerates in visible ticks.
    protected void HealthChunk(float deltaTime)
    {
        currentHealthChunkTimer -= deltaTime;
        storedHealth += healthRegen * deltaTime;
        if (currentHealthChunkTimer > 0)
            return;
        if (health < maxHealth && HasStatusEffect("homeBaseRegeneration"))
            Attach("FountainHeal");
        health = MathF.Min(health + storedHealth, maxHealth);
        currentHealthChunkTimer = healthChunkTimer;
        storedHealth = 0;
    }

    void ManaChunk() => mana = MathF.Min(mana + manaRegen * Time.Step, maxMana);
}
