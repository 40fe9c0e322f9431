// The settings menu of the town, which adds the town's own volumes.
public sealed class TownSettingsMenu : SingleMenu<TownSettingsMenu>;
