namespace Quorvale.Server;

// Deals its cards in random order. All come once before any comes again, and none comes twice in a row.
sealed class Deck<T>(IReadOnlyList<T> cards, Random dice)
    where T : class
{
    readonly Queue<T> left = [];
    T? last;

    public T Draw()
    {
        if (left.Count == 0)
            Shuffle();
        return last = left.Dequeue();
    }

    void Shuffle()
    {
        T[] order = [.. cards];
        dice.Shuffle(order);
        if (order[0] == last)
            Array.Reverse(order);
        foreach (var card in order)
            left.Enqueue(card);
    }
}
