// A point on a way. Its links to others are always mutual.
sealed class Waypoint : MapPiece
{
    public readonly List<Waypoint> edges = [];

    // The lane of which it is a part; empty for none.
    public string title = "";

    // Set this to link the two in the next frame.
    public Waypoint? newWaypoint;

    // Set this to unlink it from all others in the next frame.
    public bool reset;

    protected override void TakeNumber(int number)
    {
        base.TakeNumber(number);
        Owner.Name = $"Waypoint{number}";
    }

    protected override void Step()
    {
        if (reset)
        {
            Unlink();
            reset = false;
            return;
        }
        if (newWaypoint != null)
            edges.Add(newWaypoint);
        newWaypoint = null;
        for (int i = edges.Count - 1; i >= 0; i--)
            if (!edges[i].Exists() || edges.IndexOf(edges[i]) < i)
                edges.RemoveAt(i);
        foreach (var neighbour in edges)
            if (!neighbour.edges.Contains(this))
                neighbour.edges.Add(this);
    }

    public void Unlink()
    {
        foreach (var neighbour in edges)
            neighbour.edges.Remove(this);
        edges.Clear();
    }
}
