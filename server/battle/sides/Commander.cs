namespace Quorvale.Battlefield;

// A player who leads legends, with the purse that they share.
sealed class Commander(CommanderPlan plan, int side)
{
    public string Key => plan.Key;
    public string Name => plan.Name;
    public bool IsHuman => plan.IsHuman;
    public int Side => side;

    // The legends then spend the whole purse, as nobody else can.
    public bool HasResigned { get; set; }

    // The people of a side, who are paid alike, whosever legends earn the gold. A computer player keeps its own.
    public IReadOnlyList<Commander>? Partners { get; set; }

    public float Gold { get; set; }
    public float GoldEarned { get; private set; }

    // The unit that the player's camera follows.
    public Unit? Followed
    {
        get;
        set
        {
            if (value != field && field is Legend left)
                left.Directives.Steering.Forsake(this);
            field = value;
        }
    }

    // Until then the player isn't told again that the legends shop by themselves.
    public float KnowsOfShoppingUntil { get; set; }

    public void Earn(float gold)
    {
        Receive(gold);
        GoldEarned += gold;
    }

    public void Receive(float gold)
    {
        if (Partners == null)
            Gold += gold;
        else
            foreach (var partner in Partners)
                partner.Gold += gold / Partners.Count;
    }
}
