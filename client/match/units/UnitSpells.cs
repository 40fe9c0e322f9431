/// The unit's spells, and how far it reaches. The battlefield is seen at a slant: a way up the screen is longer than it looks.
public partial class Unit
{
    /// How far bodies let a blow through, and what still counts as close.
    const float Overlap = 0.4f,
        CloseBy = 1;

    public readonly List<Spell> spells = [];
    public Spell? summonerSpell;

    public virtual void ProcessSpellData(FieldList spellData)
    {
        bool wasEmpty = spells.Count == 0;
        bool isNew = spells.Exists(spell => spellData.Count == 0 || spell.id != spellData.Object(0).Int("id"));
        if (isNew)
            spells.Clear();
        for (int i = 0; i < spellData.Count; i++)
        {
            var data = spellData.Object(i);
            int id = data.Int("id");
            var spell = spells.Find(known => known.id == id);
            if (spell == null)
                spells.Add(spell = new(this, id));
            spell.Read(data);
        }
        if ((isNew || wasEmpty) && UserInterface.instance?.selectedUnit == this)
            Hud.instance?.controlInterface?.Init(this);
    }

    public void ProcessSummonerSpellData(Fields data)
    {
        summonerSpell ??= new SummonerSpell(this, data.Int("id"));
        summonerSpell.Read(data);
    }

    void HandleSpells()
    {
        foreach (var spell in spells)
            spell.Update();
        summonerSpell?.Update();
    }

    public bool IsInRange(Vector2 targetPosition) => GroundDistance(position, targetPosition) < attackRange;

    public bool IsInRange(Unit target) => GroundDistance(position, target.position) <= attackRange + target.bodyRadius - Overlap;

    public bool IsInCloseRange(Unit target) => GroundDistance(position, target.position) < attackRange + target.bodyRadius + CloseBy;

    static float GroundDistance(Vector2 a, Vector2 b) => new Vector2(a.X - b.X, (a.Y - b.Y) / Game.ELLIPSE_RATIO).Length();
}
