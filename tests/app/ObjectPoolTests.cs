/*
 * Checks that ObjectPool reuses its copies and that ObjectPoolable.RemoveAfter takes objects away
 * in time. The constructor registers "spark" with the pool, and Use takes a copy, activates it and
 * detaches it from its parent.
 */
namespace Tests;

public sealed class ObjectPoolTests : GameTest
{
    readonly HeadlessHost host = FreshGame.Start();
    readonly ObjectPool pool = new();

    public ObjectPoolTests()
    {
        new SceneObject("Effects") { pool }.Spawn();
        var spark = new ObjectPoolable();
        _ = new SceneObject("spark") { spark };
        pool.CreatePool(spark);
    }

    ObjectPoolable Use()
    {
        var copy = pool.Get("spark")!;
        copy.Active = true;
        copy.Parent = null;
        return copy.Find<ObjectPoolable>()!;
    }

    [Fact]
    public void A_copy_is_used_again_and_an_old_timer_does_not_take_it_away()
    {
        var copy = Use();
        ObjectPoolable.RemoveAfter(copy, 1);
        // This takes the copy back at once, while the timer of 1 second from the line above is
        // still pending.
        ObjectPoolable.RemoveAfter(copy, 0);
        Assert.False(copy.Owner.Active);

        // Five are taken because the returned copy need not be the next one handed out.
        var users = Enumerable.Range(0, 5).Select(_ => Use()).ToList();
        Assert.Contains(copy, users);
        // The old timer runs out in this time and must not remove the copy from its new user.
        host.Run(2);
        Assert.All(users, user => Assert.True(user.Owner.Active));
        Assert.DoesNotContain(Use(), users);

        ObjectPoolable.RemoveAfter(copy, 1);
        host.Run(1.1f);
        Assert.False(copy.Owner.Active);
    }

    [Fact]
    public void Too_many_copies_are_complained_about_once()
    {
        // No copy is given back, so the pool has to keep creating. The message comes at 101 and is
        // not repeated up to 300.
        Expect("spark as 101 have been created");
        for (int i = 0; i < 300; i++)
            Use();
    }

    [Fact]
    public void An_object_without_a_pool_is_destroyed()
    {
        var plain = new ObjectPool();
        new SceneObject("Plain") { plain }.Spawn();
        // Nothing was registered with this pool, so Get gives null.
        Assert.Null(plain.Get("spark"));
        // The object is no pooled copy, so it is destroyed instead of deactivated: still there
        // after 0.4 seconds, gone after 0.6.
        ObjectPoolable.RemoveAfter(plain, 0.5f);
        host.Run(0.4f);
        Assert.True(plain.Exists());
        host.Run(0.2f);
        Assert.False(plain.Exists());
    }
}
