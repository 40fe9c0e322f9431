// Finds out who plays with a loadout, for matches that don't tell.
static class TeamNames
{
    // Writes the names as they arrive, as long as the text still wants them.
    public static void Load(string? loadoutKey, Label text, Func<bool> isWanted)
    {
        text.Text = "";
        LoadoutApi.GetLoadout(
            loadoutKey,
            loadout =>
            {
                foreach (string player in loadout?.Users ?? [])
                    if (isWanted())
                        UserApi.GetUsersProfile(player, profile => Add(profile?.Username));
            }
        );

        void Add(string? name)
        {
            if (name != null && isWanted())
                text.Text += text.Text == "" ? name : $" | {name}";
        }
    }
}
