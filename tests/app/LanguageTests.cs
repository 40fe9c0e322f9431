/*
 * Chooses a language in the menu and checks that the check mark, the translated texts and the
 * grouping of numbers follow.
 */
namespace Tests;

public sealed class LanguageTests : GameTest
{
    [Fact]
    public void A_language_is_chosen_by_its_row()
    {
        // A key without a translation gives back the text passed in and logs this message.
        Expect("No translation of \"Never heard of\"");
        FreshGame.Start();
        var menu = LanguageScreen.Create().Spawn();
        // The menu is inactive until it is shown, so the search has to include inactive objects.
        menu.FindBelow<LanguageSelectMenu>(withInactive: true)!.ShowMenu();
        var rows = menu.FindAllBelow<SelectLanguageButton>();
        Assert.Equal(["English", "Deutsch", "Español", "Français", "Português", "Polski"], rows.Select(r => r.languageTitle.Text));

        // Row 1 is Deutsch, which groups numbers with dots.
        rows[1].Owner.Find<Button>()!.Click();
        Assert.Equal([false, true, false, false, false, false], rows.Select(r => r.check.Owner.Active));
        Assert.StartsWith("Du hast", Localization.Localize("You found a key!", "found_key"));
        Assert.Equal("Never heard of", Localization.Localize("Never heard of", "unknown_key"));
        Assert.Equal("1.234.567", Amounts.Grouped(1_234_567));
    }
}
