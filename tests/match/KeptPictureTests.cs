namespace Tests;

public sealed class KeptPictureTests : MatchTest
{
    // Its skin for a side is not drawn before that.
    [Theory]
    [InlineData("own")]
    [InlineData("enemy")]
    public void A_dragon_that_is_captured_late_in_a_match_has_a_body_at_once(string skin)
    {
        AllowMadeUpContent();
        Tuner.Load(Battlefields.Tuning);
        Enter();
        var captured = RigModels.Get(AssetCache.Figures + "riverDragon").FindSkin(skin)!;
        _ = captured.Prepare(100); // as the loading screen does
        Host.Run(30);
        const int side = 4096;
        for (int i = 0; i < 4; i++) // more than is kept
            Atlas.Alone.Add(side, side, new byte[4 * side * side]);
        Assert.NotNull(captured.At(100));
    }
}
