// Three tiles that tell what members get.
static class MembershipPerks
{
    /// <summary>
    /// The tiles take 3 × 172 = 516 of the 560 units, which leaves 22 for each of the two gaps. A
    /// fourth tile would need 688 before any gap.
    /// </summary>
    public static SceneObject Create() =>
        Stacks.Row(
            "Perks",
            Place.Center(560, 200),
            Space.Medium,
            Perk(Kit.IconNamed("gift"), "A second row of season rewards"),
            Perk(Kit.IconNamed("legends"), "Room for {0} legends", Profile.MostLegendsOfMembers),
            Perk(BattlePassPanel.MemberBadge, "A golden badge for all to see")
        );

    /// <summary>
    /// The picture (84) and text (72) take 156 of the 200 in height, so 44 remain for the margins
    /// and the space between.
    /// </summary>
    static SceneObject Perk(Picture picture, string term, params object[] values) =>
        new("Perk", Place.Center(172, 200))
        {
            Kit.Piece("panel-inset"),
            new SceneObject("Picture", Place.Top(0, Space.Wide, 84, 84)) { new Image(picture) { KeepsAspect = true } },
            Texts.Filled(term, Texts.Body("", Place.Bottom(0, Space.Medium, 148, 72), TextAlign.Center), values),
        };
}
