// One of the player's settings, saved at every change and the same for all accounts. For a switch, 1 means on.
sealed class Setting
{
    static readonly List<Setting> all = [];

    readonly string key;
    readonly float defaultValue;

    public Setting(string key, float defaultValue)
    {
        this.key = Preferences.Share(key);
        this.defaultValue = defaultValue;
        all.Add(this);
    }

    public float Value { get; set; }

    public static void LoadAll()
    {
        foreach (var setting in all)
            setting.Value = Preferences.GetFloat(setting.key, setting.defaultValue);
    }

    public void Set(float value)
    {
        Value = value;
        Preferences.Set(key, value);
        Preferences.Save();
    }

    public void Set(bool isOn) => Set(isOn ? 1 : 0);
}
