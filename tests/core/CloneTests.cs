/*
 * Checks that cloning a scene object copies its whole tree: references within the tree lead to the
 * copies, while those to outside objects and to IShared values stay as they are. The first test
 * fills a Card with many kinds of reference and compares both sides; the second follows the life
 * cycle of a copied Probe through its trace.
 */
namespace Tests;

public class CloneTests : CoreTest
{
    sealed class Settings
    {
        public float[] Curve = [0, 1];
        public List<Vector2> Points = [new(1, 2)];
        public SceneObject? Target;
    }

    sealed class Card : Component
    {
        public SceneObject? Icon,
            Outside;
        public Card? Next;
        public Settings Settings = new();
        public Dictionary<SceneObject, string> Names = [];
        public HashSet<Card> Known = [];
        public Dictionary<string, (int, SceneObject?)> ByName = [];
        public SharedPicture Picture = new();
        public Action? Pressed;
        public Sequence? Running;
        public int Presses;

        public void Press() => Presses++;
    }

    /// <summary>
    /// IShared exempts it from copying, so template and copy hold the same instance.
    /// </summary>
    sealed class SharedPicture : IShared;

    [Fact]
    public void A_copy_shares_nothing_with_its_template_but_what_lies_outside()
    {
        SceneObject icon = new("icon") { LocalPosition = new(3, 4, 5) },
            outside = new("outside");
        var top = new SceneObject("card", Place.TopLeft(10, 10, 100, 50)) { icon };
        var card = new Card { Icon = icon, Outside = outside };
        card.Next = card;
        card.Settings.Target = icon;
        card.Names[icon] = "icon";
        card.Names[outside] = "outside";
        card.Known.Add(card);
        card.ByName["icon"] = (1, icon);
        card.Pressed = card.Press;
        // The copy needs a closure of its own, in which card and icon are the copies but outside
        // is still the same object.
        card.Pressed += () => icon.Name = $"pressed {card.Presses}"; // a closure over both
        card.Pressed += () => outside.Name = "changed";
        card.Running = card.Run([Wait.Seconds(1)]);
        top.Add(card);

        var copy = top.Clone().Spawn();
        var copied = copy.Find<Card>()!;
        var child = copy.Children[0];
        Assert.Same(copy, copied.Owner);
        Assert.Same(copy, child.Parent);
        Assert.Same(child, copied.Icon);
        Assert.Same(copied, copied.Next);
        Assert.Same(outside, copied.Outside);
        Assert.Same(card.Picture, copied.Picture);
        Assert.Equal(new(3, 4, 5), child.LocalPosition);
        Assert.Null(copied.Running);

        Assert.Same(child, copied.Settings.Target);
        copied.Settings.Curve[0] = 7;
        copied.Settings.Points.Add(default);
        copy.Place!.Size = new(1, 1);
        Assert.Equal(0, card.Settings.Curve[0]);
        Assert.Single(card.Settings.Points);
        Assert.Equal(new(100, 50), top.Place!.Size);

        Assert.Equal("icon", copied.Names[child]);
        Assert.Equal("outside", copied.Names[outside]);
        Assert.Contains(copied, copied.Known);
        Assert.Equal((1, child), copied.ByName["icon"]);

        // Press runs first and raises only the copy's count to 1, which the next handler writes
        // into the name of the copied icon.
        copied.Pressed!();
        Assert.Equal((1, 0), (copied.Presses, card.Presses));
        Assert.Equal(("pressed 1", "icon", "changed"), (child.Name, icon.Name, outside.Name));
    }

    [Fact]
    public void A_copy_of_a_spawned_object_has_its_own_life_cycle()
    {
        var probe = Probe.Spawn();
        probe.Enabled = false;
        probe.Every(0.1f, () => Probe.Trace.Add("call"));
        host.Frame();
        Probe.Read();
        var copy = probe.Owner.Clone();
        // Cloning alone must not start anything; the copy's life begins with Spawn.
        Assert.Equal("", Probe.Read());
        Assert.False(copy.IsInWorld);
        copy.Spawn();
        var copied = copy.Find<Probe>()!;
        probe.Owner.DestroyNow();
        copied.Enabled = true;
        host.Frame(0.2f);
        // "destroyed" comes from the original. The copy was cloned disabled, so it is activated
        // only when enabled. There is no "call", though 0.2 s would suffice for it: the repeated
        // call isn't copied.
        Assert.Equal("created, destroyed, activated, first, step, late", Probe.Read());
    }
}
