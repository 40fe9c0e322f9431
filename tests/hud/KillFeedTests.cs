/*
 * Checks both ways in which a kill is made known: the banners on the screen and the announcer's
 * line. The banners are tested through server commands and the passing of time, the line by
 * calling Announcments.OfKill directly with made-up units.
 */
using UnitType = Game.KillFeedUnit.UnitType;

namespace Tests;

public sealed class KillFeedTests : HudTest
{
    /// <summary>
    /// The killer is on side 0, which is the player's, and the victim on side 1.
    /// </summary>
    static Fields Kill(string killer, string victim, int multikill = 0, int spree = 0) =>
        new Fields()
            .Put("kUnit", "champion")
            .Put("kName", killer)
            .Put("kSide", 0)
            .Put("kTeamMultikill", multikill)
            .Put("kKillSpree", spree)
            .Put("vUnit", "champion")
            .Put("vName", victim)
            .Put("vSide", 1);

    [Fact]
    public void Every_event_gets_its_own_banner_in_order()
    {
        Do("kill", Kill("Orrin", "Hobb", multikill: 2, spree: 3));
        Do("kill", Kill("<b>Velda", "Korrag"));
        // Two commands make three banners, as the spree gets its own and the second kill waits
        // behind it. The bracket in the name comes out as a look-alike, so the tag is shown as
        // text and not obeyed.
        string[][] ribbons =
        [
            ["Orrin has killed Hobb", "for a team DOUBLE kill!"],
            ["Killing Spree"],
            ["‹b>Velda has killed Korrag"],
        ];
        foreach (string[] words in ribbons)
        {
            // Each turn takes 0.1 + 2.3 + 0.2 = 2.6 seconds, with a look at 0.1 and at 2.4, so a
            // banner must last nearly the whole turn and the next must follow promptly.
            Host.Run(0.1f);
            Assert.All(words, word => Assert.True(Shows(Screen, word), word));
            Host.Run(2.3f);
            Assert.All(words, word => Assert.True(Shows(Screen, word), word));
            Host.Run(0.2f);
        }
        Assert.False(Screen.FindBelow<KillNotification>(withInactive: true)!.Owner.IsActive);
    }

    /// <summary>
    /// For plain kills and towers the side in the line is the victim's. For a dragon or a multiple
    /// kill it is the killer's: "EnemyDoubleKill" has a victim of ours. "Annihilation" names no
    /// side.
    /// </summary>
    [Theory]
    [InlineData("EnemyKilled", UnitType.Champion, true, UnitType.Champion, false)]
    [InlineData("AllyKilled", UnitType.Champion, false, UnitType.Champion, true)]
    [InlineData("EnemyKilled", UnitType.NeutralMonster, false, UnitType.Champion, false)]
    [InlineData("AllyTowerDestroyed", UnitType.Creep, false, UnitType.Tower, true)]
    [InlineData("AllyDragonDefeated", UnitType.Champion, true, UnitType.Dragon, false)]
    [InlineData("EnemyDoubleKill", UnitType.Champion, false, UnitType.Champion, true, 2)]
    [InlineData("Annihilation", UnitType.Champion, true, UnitType.Champion, false, 5)]
    public void The_announcer_speaks_for_the_player(
        string line,
        UnitType killer,
        bool isKillerOurs,
        UnitType victim,
        bool isVictimOurs,
        int multikill = 0
    ) =>
        Assert.Equal(
            line,
            Announcments.OfKill(
                new()
                {
                    unitType = killer,
                    isUsersTeam = isKillerOurs,
                    teamMultikill = multikill,
                },
                new() { unitType = victim, isUsersTeam = isVictimOurs }
            )
        );
}
