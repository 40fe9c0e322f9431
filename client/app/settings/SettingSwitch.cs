using Quorvale.Ui;

// A settings row with a switch. The whole row can be pressed, and the switch always shows the stored value.
sealed class SettingSwitch(MenuToggle toggle, Func<bool> isOn) : Component
{
    public static SceneObject Create(string icon, string term, string explanation, Func<bool> isOn, Action flip)
    {
        var toggle = Controls.Switch(Place.Right(16, 1, 72, 40), flip);
        var row = Lists.Choice(
            term,
            60,
            flip,
            Kit.Icon(icon, Place.Left(14, 1, 36, 36)),
            Texts.Name(term, Place.Fill(62, 8, 104, 30)),
            Texts.Caption(explanation, Place.Fill(62, 29, 104, 11)),
            toggle
        );
        row.Find<QuorvaleButton>()!.clickSound = "FlipUISwitch";
        row.Add(new SettingSwitch(toggle.Toggle, isOn));
        return row;
    }

    protected override void Step() => toggle.SetToggle(isOn());
}
