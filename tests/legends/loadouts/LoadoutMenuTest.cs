using Quorvale;
using Quorvale.Api.Model;

namespace Tests;

// A new player in the play menu, on the local server.
public abstract class LoadoutMenuTest : LocalGame
{
    private protected static PlayMenu Play => PlayMenu.instance!;

    // The current loadout, as the client shows it and as the server has it.
    private protected static Loadout Seen => State.loadout.t;
    private protected Loadout Known => Server.World.Change(() => Player.Loadout);

    private protected void OpenPlayMenu()
    {
        StartGame();
        Await(State.savedLoadouts.HasState);
        Play.SelectPractice("practiceNormal");
        Host.Run(0.5f);
    }

    private protected void Press(SceneObject element)
    {
        Assert.NotNull(ClickMap.Find(element));
        element.Button.Click();
        Host.Run(0.5f);
    }

    private protected void ChooseCommanderSpell(int slot, string spell)
    {
        Press(SelectSlots.instance!.cards[slot].Owner);
        Host.Press(spell);
        Host.Run(0.5f);
    }

    // Gives the top lane's legend a level in one attribute.
    private protected void TrainTopLegend(string attribute, int level)
    {
        ChangePlayer(player => player.Legend(Seen.Top!).Stats!.Single(stat => stat.Name == attribute).Current = (level + 1) / 100.0);
        var old = State.champions.t;
        State.champions.Update(true);
        Await(() => State.champions.t != old);
        Host.Run(0.5f);
    }

    private protected void OpenTopLegendsSpells() => Press(Play.selectChampionCards[0].currentLegendSpellButton.Owner);

    private protected static SelectLegendSpellCard SpellCard(string spell) =>
        SelectLegendSpellMenu.instance!.cards.Shown.Single(card => card.spell == spell);
}
