/*
 * Selects a campaign level, gives its opponent's card a legend and changes to another level before
 * the figure is there. The card has to stay hidden when the loading has had time to finish.
 */
using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

public sealed class CampaignTests : TownVisit
{
    [Fact]
    public void An_opponent_who_arrives_late_does_not_show_up_in_the_next_level()
    {
        State.skins.Set(new() { Skins = [] });
        Enter();
        var menu = CampaignMenu.instance!;
        menu.SelectLevel(new Level { VersionedLevelId = "level1" });
        Host.Frame();
        var card = menu.startLevelPanel.Owner.FindAllBelow<ChampionAvatarCard>(withInactive: true)[0];
        card.Load(Legend("Ada")); // the server has answered, the figure is on its way
        menu.SelectLevel(new Level { VersionedLevelId = "level2" });
        Host.Run(0.2f);
        Assert.False(card.Owner.Active);
    }
}
