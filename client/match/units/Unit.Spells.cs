// The unit's spells and range checks. The ground is seen at a slant, so vertical distances are longer than they look.
public partial class Unit
{
    // The extra distance that still counts as close.
    const float CloseRangeMargin = 1;

    public readonly List<Spell> spells = [];
    public Spell? summonerSpell;

    // The server always sends all spells, in order.
    public virtual void ProcessSpellData(FieldList spellData)
    {
        bool isNew = spells.Count != spellData.Count;
        for (int i = 0; i < spellData.Count; i++)
        {
            var data = spellData.Object(i);
            int id = data.Int("id");
            if (i >= spells.Count || spells[i].id != id)
            {
                spells.RemoveRange(i, spells.Count - i);
                spells.Add(new(this, id));
                if (isOwnedByUser && isChampion)
                    RoundButtons.PrepareIcon(spells[i]);
                isNew = true;
            }
            spells[i].Read(data);
        }
        spells.RemoveRange(spellData.Count, spells.Count - spellData.Count);
        if (isNew && UserInterface.instance?.selectedUnit == this)
            Hud.instance?.controlInterface?.Init(this);
    }

    public void ProcessSummonerSpellData(Fields data)
    {
        if (summonerSpell == null)
        {
            summonerSpell = new SummonerSpell(this, data.Int("id"));
            if (isOwnedByUser && isChampion)
                RoundButtons.PrepareIcon(summonerSpell);
        }
        summonerSpell.Read(data);
    }

    void HandleSpells()
    {
        foreach (var spell in spells)
            spell.Update();
        summonerSpell?.Update();
    }

    public bool IsInRange(Vector2 targetPosition) => GroundDistance(position, targetPosition) < attackRange;

    public bool IsInRange(Unit target) => GroundDistance(position, target.position) <= Match.GetAttackReach(attackRange, target.bodyRadius);

    public bool IsInCloseRange(Unit target) =>
        GroundDistance(position, target.position) < attackRange + target.bodyRadius + CloseRangeMargin;

    // The distance on the ground, corrected for the slanted view.
    public static float GroundDistance(Vector2 a, Vector2 b) => new Vector2(a.X - b.X, (a.Y - b.Y) / Game.ELLIPSE_RATIO).Length();
}
