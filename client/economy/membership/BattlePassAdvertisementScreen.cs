/// <summary>
/// Builds the prompt that recommends the membership: the pass in a showcase, a paragraph and two
/// answers. The prompt component is made before the buttons, because both take their actions from
/// it. Its paragraph starts empty, and ShowMessage fills it before it opens the menu.
/// </summary>
static class BattlePassAdvertisementScreen
{
    public static SceneObject Create()
    {
        var showcase = Showcase.Create(Place.Center(264, 220));
        showcase.Find<Showcase>()!.Show(AssetCache.GetInAppPurchaseIcon(InAppPurchaseManager.MembershipId), Showcase.Blue);
        var text = Texts.Paragraph("", TextAlign.Center, size: 18);
        var prompt = new BattlePassAdvertisementPrompt { title = "BATTLE PASS", text = text.Label };
        var toStore = Buttons.Main("To the store", Place.Center(280, 68), prompt.GoToStore, "shop");
        // Checked on activation: a member is left with "Not now" alone.
        toStore.Add(new HideIfHasBattlePass());
        var close = Buttons.Second("Not now", Place.Center(176, 60), prompt.CloseMenu);
        var menu = new SceneObject("BattlePassAdvertisement", Place.Center(0, 0))
        {
            prompt,
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = Space.Wide,
            },
            showcase,
            text,
            Stacks.Row("Answers", Place.Center(0, 68), Space.Large, close, toStore).Wide(),
        };
        return Frames.Prompt("BattlePassAdvertisement", 520, menu.Wide());
    }
}
