/*
 * Builds the whole town in each language, opens every menu and checks that each translated term
 * has a text and that each label fits its place. The test method prepares the scene, Wake then
 * switches on the whole tree, and HasRoom measures a label after one frame has run.
 */
namespace Tests;

// Everything that the town can show, all at once.
public sealed class ScreenTests : GameTest
{
    [Theory]
    [MemberData(nameof(EveryLanguage.Names), MemberType = typeof(EveryLanguage))]
    public void Every_text_is_translated_and_has_room(string language)
    {
        AllowNoServer();
        AllowMadeUpContent();
        var host = FreshGame.Start();
        Languages.Current = language;
        var town = TownScene.Create().First(part => part.Name == "TownUI");
        foreach (var driver in new Component[] { town.FindBelow<TownController>()!, town.FindBelow<LoginConnectingOverlay>()! })
            driver.Destroy();
        town.FindBelow<DevUnlockAccess>(withInactive: true)!.Owner.FindAbove<OverlayMenu>()!.Owner.DestroyNow(); // developers read English
        town.Spawn();
        foreach (var menu in town.FindAllBelow<OverlayContentMenu>(withInactive: true))
            menu.ShowMenu();
        Wake(town);
        host.Frame();
        // Both queries are lazy and run only when the asserts read them, so the town has to stay
        // as it is until then.
        var untranslated = town.FindAllBelow<Translated>().Select(text => text.Term).Where(term => Languages.Translate(term) == null);
        var cramped = town.FindAllBelow<Label>().Where(label => !HasRoom(label)).Select(label => $"{label.Owner.Parent}: {label.Text}");
        Assert.True(!untranslated.Any(), "Not translated:\n" + string.Join('\n', untranslated.Distinct()));
        Assert.True(!cramped.Any(), "No room:\n" + string.Join('\n', cramped.Distinct()));
    }

    static void Wake(SceneObject element)
    {
        element.Active = true;
        foreach (var child in element.Children)
            Wake(child);
    }

    static bool HasRoom(Label label)
    {
        var (element, text) = (label.Owner, new Vector2(((IFitting)label).ContentSize(0), label.PreferredHeight));
        if (label.Text == "")
            return true;
        // A label whose width is not fitted has to hold the text in its own box. One that grows
        // with its text is measured against its parent, in width only: from a left edge at -40, a
        // text 140 wide ends at 100 and just fits a parent that reaches to 100.
        if (!label.Fit.HasFlag(Fit.Width))
            return text.X <= element.Size.X + 0.5f && text.Y <= element.Size.Y + 0.5f;
        var around = element.Parent!.Rect;
        float left = element.LocalPosition.X + element.Rect.Left;
        return left >= around.Left - 0.5f && left + text.X <= around.Right + 0.5f;
    }
}
