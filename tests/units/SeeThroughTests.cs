/*
 * Checks that scenery turns translucent when somebody worth seeing is behind it. A sprite with
 * SeeThrough, or the battlefield's own scenery, is spawned first, then a unit or totem with a
 * greater y, which puts it behind. Half a second later the sprite's alpha tells the result: below
 * 1 means thinned out.
 */
namespace Tests;

public sealed class SeeThroughTests : EffectTest
{
    [Theory]
    [InlineData("creepMelee", false, false)]
    [InlineData("creepMelee", true, true)]
    [InlineData("fighter", false, true)]
    public void A_tree_thins_out_for_legends_and_for_whoever_fights_behind_it(string kind, bool fights, bool thinsOut)
    {
        var tree = new Sprite(BattlefieldMap.PictureOf("tree-oak"));
        new SceneObject("Tree") { tree, new SeeThrough() }.Spawn();
        // One unit above the tree's foot is behind it. The blow lasts a second, so a fighting
        // creep is still at it when the alpha is read after half of that.
        var unit = Create(kind, 1, 0, 1);
        unit.isChampion = kind == "fighter";
        if (fights)
            unit.Attack(1, -1);
        host.Run(0.5f);
        Assert.Equal(thinsOut, tree.Color.A < 1);
    }

    [Theory]
    [InlineData("bush-round", 0.4f)]
    [InlineData("tree-oak", 2)]
    public void No_legend_stands_up_to_its_belt_in_leaves(string piece, float behind)
    {
        BattlefieldScenery.Create().Spawn();
        // Many pieces can share a picture, so the one nearest to the middle of the field is taken
        // and the legend placed relative to it.
        var cover = World
            .FindAll<Sprite>()
            .Where(sprite => sprite.Picture == BattlefieldMap.PictureOf(piece))
            .MinBy(sprite => sprite.Owner.Position.AsVector2().Length())!;
        Create("fighter", 1, cover.Owner.X, cover.Owner.Y + behind).isChampion = true;
        host.Run(0.5f);
        Assert.True(cover.Color.A < 1);
    }

    [Fact]
    public void A_flag_thins_out_for_a_legend_behind_its_cloth()
    {
        var flag = new Sprite(BattlefieldMap.PictureOf("flag", true));
        new SceneObject("Flag") { flag, new SeeThrough() }.Spawn();
        Create("fighter", 1, 0.85f, 0.1f).isChampion = true; // the cloth hangs on the right of the pole
        host.Run(0.5f);
        Assert.True(flag.Color.A < 1);
    }

    [Fact]
    public void A_totem_is_seen_through_a_tree_while_it_stands()
    {
        var tree = new Sprite(BattlefieldMap.PictureOf("tree-oak"));
        new SceneObject("Tree") { tree, new SeeThrough() }.Spawn();
        Say("e", new Fields().Put("p", "totem").Put("px", 0f).Put("py", 1f).Put("d", 1f));
        host.Run(0.5f);
        Assert.True(tree.Color.A < 1);
        // The tree is seen through after 0.5 seconds. By 5.5 the totem no longer counts and the
        // alpha must be back at exactly 1, not merely close to it.
        host.Run(5);
        Assert.Equal(1, tree.Color.A);
    }
}
