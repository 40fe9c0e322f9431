// The controls that the server, a level or the herald can hide, switch off or point at by name: all that can be pressed,
// such as "ShopButton", "Spell1" or a legend's card by the legend's key; and a few panels.
static class NamedControls
{
    static readonly string[] panels = ["Map", "Gold", "Items"];

    public static SceneObject[] Of(Hud hud, SceneObject map, SceneObject command)
    {
        List<SceneObject> all = [.. Buttons(map), .. Buttons(command), .. Buttons(hud.hudUnitSelectMenu?.Owner)];
        foreach (string panel in panels)
            if ((map.Name == panel ? map : map.FindChild(panel) ?? command.FindChild(panel)) is { } found)
                all.Add(found);
        if (hud.controlInterface is not { } steering)
            return [.. all];
        steering.joystick.Owner.Name = "Joystick";
        steering.summonerSpellButton.Owner.Name = "CommanderSpell";
        for (int i = 0; i < steering.controlSpellButtons.Length; i++)
            steering.controlSpellButtons[i].Owner.Name = $"Spell{i + 1}";
        return [.. all, steering.joystick.Owner, .. Buttons(steering.rightButtons)];
    }

    static IEnumerable<SceneObject> Buttons(SceneObject? screen) =>
        screen?.FindAllBelow<Button>(withInactive: true).Select(button => button.Owner) ?? [];
}
