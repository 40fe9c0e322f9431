/*
 * Checks what sets particular kinds of units apart: towers, the core, the dragon, the cannoneer
 * and the plant. Create returns the general Unit, which is cast to its kind to reach parts such as
 * the gem or the capture panel. Messages through Say play the server, and host.Run stops close to
 * the moment at which something has to change.
 */
namespace Tests;

public sealed class UnitKindTests : UnitTest
{
    /// <summary>
    /// Sends the message of a death for good. Nothing is awaited here, so callers run the host when
    /// the effect needs time.
    /// </summary>
    void Kill(Unit unit) => Say("d", new Fields().Put("id", unit.id).Put("d", true));

    [Theory]
    [InlineData("tower")]
    [InlineData("goblinTower")]
    [InlineData("goblinCage")]
    public void A_tower_aims_at_a_target_that_the_client_knows_and_leaves_a_ruin(string kind)
    {
        var tower = (Tower)Create(kind, 1, 0);
        var creep = Create("creepMelee", 2, 3, isOwn: false);
        // The target is named by its id only, so the creep must exist before. The line's second
        // point then lies at the creep's x of 3.
        Say("target", new Fields().Put("id", 1).Put("t", 2));
        host.Frame();
        Assert.Equal((true, 3), (tower.targetLineRenderer.Owner.IsActive, tower.targetLineRenderer.Points[1].X));
        Kill(creep);
        host.Frame();
        Assert.False(tower.targetLineRenderer.Owner.IsActive);
        Kill(tower);
        // Within a second the tower's object is gone and exactly one ruin has taken its place.
        host.Run(1);
        Assert.False(tower.Exists());
        Assert.True(Assert.Single(All<TowerRuin>()).rubble.IsActive);
    }

    [Fact]
    public void A_core_bursts_though_the_match_has_come_to_a_halt()
    {
        var core = (Nexus)Create("nexus", 1, 0);
        Kill(core);
        // With a time scale of 0 scaled time stands still, so the burst must not depend on it. The
        // checks fall 0.1 seconds before and after EndGameDelay; only the gem goes, the core
        // stays.
        Time.Scale = 0;
        host.Run(Game.EndGameDelay - 0.1f);
        Assert.True(core.gem.Exists());
        host.Run(0.2f);
        Assert.Equal((true, false), (core.Exists(), core.gem.Exists()));
    }

    [Fact]
    public void A_core_can_be_seen_though_a_legend_is_behind_it_and_best_while_it_falls()
    {
        var core = (Nexus)Create("nexus", 1, 0);
        Create("fighter", 2, 0, 2).isChampion = true;
        // The first health is the one to compare with: the later 50 counts as a loss and makes the
        // core opaque for a while. A second after it the alpha is 1, after seven it is back at
        // 0.7, since the legend still stands behind.
        core.MatchServerHealth(100);
        host.Run(1);
        Assert.Equal(0.7f, core.picture.Color.A, 0.01f);
        core.MatchServerHealth(50);
        host.Run(1);
        Assert.Equal(1, core.picture.Color.A);
        host.Run(6);
        Assert.Equal(0.7f, core.picture.Color.A, 0.01f);
        Kill(core);
        host.Run(1);
        Assert.Equal(1, core.picture.Color.A);
    }

    [Fact]
    public void A_beaten_dragon_counts_down_to_its_capture_and_asks_no_more_when_it_is_dead()
    {
        var dragon = (Dragon)Create("riverDragon", 1, 0, isOwn: false);
        Say("customUnitCommand", new Fields().Put("id", 1).Put("f", "EnableSlayOrCapturePanel"));
        // Leaves 2.2 seconds on the clock, which the text rounds up to 3.
        host.Run(Tuner.GetUnitParameter("riverDragon", "timeTillAutomaticallyWillBeCaptured").Number - 2.2f);
        Assert.Equal("CAPTURE (3)", dragon.timeTillAutomaticallyCapturesText.Text);
        Kill(dragon);
        Assert.False(dragon.slayOrCapturePanel.IsActive);
    }

    [Fact]
    public void Whoever_comes_to_a_beaten_dragon_can_still_choose_in_the_time_that_is_left()
    {
        Say("u", new Fields().Put("id", 1).Put("prefab", "riverDragon").Put("class", "riverDragon").Put("tm", -1));
        // This update comes before the command that opens the panel, so its 5 seconds must be
        // remembered. After 2.2 of them 2.8 are left, shown as 3.
        Say("u", new Fields().Put("id", 1).Put("st", 5f));
        Say("customUnitCommand", new Fields().Put("id", 1).Put("f", "EnableSlayOrCapturePanel"));
        host.Run(2.2f);
        var dragon = (Dragon)game.units[1];
        Assert.True(dragon.slayOrCapturePanel.IsActive);
        Assert.Equal("CAPTURE (3)", dragon.timeTillAutomaticallyCapturesText.Text);
    }

    [Fact]
    public void A_sleeping_dragon_snores_as_loudly_as_the_player_likes_and_stops_when_it_wakes()
    {
        void Pose(string name) => Say("s", new Fields().Put("id", 1).Put("ao", name).Put("as", 1f).Put("al", name == "Sleep"));

        Say("u", new Fields().Put("id", 1).Put("prefab", "riverDragon").Put("class", "riverDragon").Put("tm", -1));
        Pose("Sleep");
        host.Frame();
        // Kept in a variable, because the sound itself is asked at the end whether it still
        // exists.
        var snoring = ((Dragon)game.units[1]).snoring;
        Assert.True(snoring.IsPlaying);
        // The volume changes while the snoring is already playing, so the sound has to follow the
        // setting and not just read it at its start.
        QuorvaleSettings.SetSFXVolume(0.5f);
        host.Run(10);
        Assert.Equal(0.5f, snoring.Volume, 0.01f);
        Pose("wakeup");
        host.Run(1);
        Assert.False(snoring.Exists());
    }

    [Fact]
    public void The_cannoneer_has_his_ring_again_when_he_gives_up_a_recall()
    {
        var cannoneer = Create("cannonMan", 1, 0);
        cannoneer.isCurrentlyControlled = true;
        host.Frame();
        var ring = cannoneer.shadow!.shadowRing.Owner;
        Assert.True(ring.Active);
        Say("u", new Fields().Put("id", 1).Put("teleporting", true));
        // Stops 0.3 seconds before the recall would be complete, while the ring is still hidden.
        host.Run(cannoneer.currentTPTimeRemaining - 0.3f);
        Assert.False(ring.Active);
        // An update that does not mention teleporting gives the recall up. The ring must return
        // with the message itself, as no frame follows.
        Say("u", new Fields().Put("id", 1));
        Assert.True(ring.Active);
    }

    [Fact]
    public void A_plant_grows_out_of_the_ground_whatever_the_server_says_meanwhile()
    {
        AllowMadeUpContent(); // no legend has planted it
        var plant = Create("PlantTurret", 1, 0);
        // An ordinary position update, which would put another unit into its standing pose,
        // arrives while the plant is still growing.
        Walk(plant, 0, 0);
        Assert.Equal("Spawn", Animation(plant));
        host.Run(3);
        Assert.Equal("Stand", Animation(plant));
    }

    [Theory]
    [InlineData("fighter", 2f, true)]
    [InlineData("fighter", -2f, false)]
    [InlineData("creepMelee", 2f, false)]
    public void A_tower_that_hides_a_legend_becomes_translucent(string kind, float y, bool isTranslucent)
    {
        var tower = (Tower)Create("tower", 1, 0);
        Create(kind, 2, 0, y);
        // The tower stands at y 0, so a legend at 2 is hidden by it and one at -2 is in front. A
        // creep in the same hidden place changes nothing.
        host.Run(0.3f);
        Assert.Equal(isTranslucent, tower.picture.Color.A < 0.5f);
    }
}
