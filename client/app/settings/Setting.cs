// One of the player's settings, written through at every change. A switch is 1 when it is on.
sealed class Setting
{
    static readonly List<Setting> all = [];

    readonly string key;
    readonly float otherwise;

    public Setting(string key, float otherwise)
    {
        (this.key, this.otherwise) = (key, otherwise);
        all.Add(this);
    }

    public float Value { get; set; }

    public static void LoadAll()
    {
        foreach (var setting in all)
            setting.Value = Preferences.GetFloat(setting.key, setting.otherwise);
    }

    public void Set(float value)
    {
        Value = value;
        Preferences.Set(key, value);
        Preferences.Save();
    }

    public void Set(bool isOn) => Set(isOn ? 1 : 0);
}
