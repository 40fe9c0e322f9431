// A settings row with a switch. The whole row can be pressed; its page keeps the value and shows it on the row's `Toggle`.
static class SettingSwitch
{
    public static SceneObject Create(string icon, string term, string explanation, Action flip)
    {
        var row = Lists.Choice(
            term,
            60,
            flip,
            Kit.Icon(icon, Place.Left(14, 1, 36, 36)),
            Texts.Name(term, Place.Fill(62, 8, 104, 30)),
            Texts.Caption(explanation, Place.Fill(62, 29, 104, 11)),
            Controls.Switch(Place.Right(16, 1, 72, 40), flip)
        );
        row.Find<QuorvaleButton>()!.clickSound = "FlipUISwitch";
        return row;
    }
}
