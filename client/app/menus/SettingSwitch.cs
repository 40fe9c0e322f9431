/// A row with a setting that is on or off. The switch always shows what is stored.
sealed class SettingSwitch(Func<bool> isOn) : Component
{
    public static SceneObject Create(string term, Func<bool> isOn, Action<bool> store)
    {
        var row = Lists.Row(
            term,
            56,
            Texts.Name(term, Place.Fill(20, 0, 104, 4)),
            Controls.Switch(Place.Right(16, 1, 72, 40), () => store(!isOn()))
        );
        row.Add(new SettingSwitch(isOn));
        return row;
    }

    protected override void Step() => Owner.Toggle.SetToggle(isOn());
}
