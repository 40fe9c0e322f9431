/*
 * Feeds the HUD status effects and objectives as server data and checks what it then shows. One
 * test counts the icons on the health bar and in the panel while time runs. The other hands
 * objectives straight to the banner's controller and reads its title and animation.
 */
namespace Tests;

public sealed class StatusTests : HudTest
{
    [Fact]
    public void The_panel_shows_every_effect_and_the_bar_only_those_meant_for_all_until_their_time_is_up()
    {
        var effects = new FieldList();
        foreach (int id in (int[])[1, 2])
            effects.Add(new Fields().Put("id", id).Put("d", 2f * id).Put("t", 0f));
        Do("effects", new Fields().Put("id", Hero).Put("e", effects));
        static int Icons(Component holder) => holder.Owner.FindAllBelow<HUDStatusEffect>().Count;

        // The waits add up to checks at 0.1, 2.1 and 4.1 seconds, just past the durations of 2 and
        // 4. Effect 1 is the one on the bar.
        foreach (var (seconds, onBar, inPanel) in new[] { (0.1f, 1, 2), (2, 0, 1), (2, 0, 0) })
        {
            Host.Run(seconds);
            Assert.Equal((onBar, inPanel), (Icons(Game.units[Hero].healthBar!), Icons(CommandHud.instance!.CurrentStatusEffectPanel)));
        }
    }

    [Fact]
    public void An_objective_is_announced_once_and_only_the_current_one_can_be_finished()
    {
        var banner = Hud.instance!.currentObjectiveController!;
        static Fields Objective(string title, int done = 0) => new Fields().Put("t", title).Put("i", done).Put("n", 3);

        banner.ProcessObjective(Objective("Towers", 1));
        banner.ProcessObjective(Objective("Towers", 2));
        // Finishing an objective that is not current must change nothing. The title still reads
        // 1/3 because the repeat with 2 done is not announced again.
        banner.ProcessObjective(Objective("Dragon").Put("f", true));
        Assert.Equal(("Towers (1/3)", "NewObjective"), (banner.titleText.Text, banner.animator.Current));
        banner.ProcessObjective(Objective("Towers").Put("f", true));
        Assert.Equal("ObjectiveFinished", banner.animator.Current);
    }
}
