public sealed partial class SandboxManager
{
    // A legend of one of the two sides, as it is sent to the game server.
    public sealed class Legend
    {
        public string type = RandomType(),
            stance = "NEUTRAL";

        // From 1 to 10.
        public int level = 1;

        // Item ids, the oldest first.
        public readonly List<int> items = [];

        static string RandomType() => Dice.Pick(legendTypes);

        public Fields ToSFSObject() =>
            new Fields(4)
                .Put("type", type)
                .Put("stance", stance)
                .Put("level", level - 1)
                .Put("items", items.Aggregate(new FieldList(), (list, item) => list.Add(item)));
    }
}
