// What the server tells of a unit's strength, and how it goes on between two words of the server.
public partial class Unit
{
    // Seconds between two steps in which health comes back.
    const float healthChunkTimer = 0.5f;

    public float health = 1;
    public float maxHealth = 1;
    public float mana;
    public float maxMana;

    // Each second.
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

    // Game time of its return, and of the news of its death.
    public float timeTillRespawn;
    public float timeRespawned;

    float currentHealthChunkTimer = healthChunkTimer;
    float storedHealth;

    public virtual void MatchServerHealth(float newHealth) => health = newHealth;

    public virtual void SetLvl(int newLvl) => lvl = newLvl;

    // Health comes back in small steps that can be seen.
    protected void HealthChunk(float deltaTime)
    {
        currentHealthChunkTimer -= deltaTime;
        storedHealth += healthRegen * deltaTime;
        if (currentHealthChunkTimer > 0)
            return;
        if (health < maxHealth && HasStatusEffect("homeBaseRegeneration"))
            Attach("FountainHeal");
        health = MathF.Min(health + storedHealth, maxHealth);
        (currentHealthChunkTimer, storedHealth) = (healthChunkTimer, 0);
    }

    void ManaChunk() => mana = MathF.Min(mana + manaRegen * Time.Step, maxMana);
}
