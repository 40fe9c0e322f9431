// Which player controls a legend.
public partial class Unit
{
    // Whether a player controls it.
    public bool isCurrentlyControlled;

    // An empty key means that control was released.
    public void SetControllingUser(string? userKey)
    {
        Log.Info($"Set controlling user: {userKey} for {unitClass}");
        isCurrentlyControlled = !string.IsNullOrEmpty(userKey);
        // The shadow is swapped on release too, so this runs before the early return; the joystick
        // reset, dust and sound below belong to taking control.
        SwapShadow(IsChosen);
        if (!isCurrentlyControlled)
            return;
        if (isOwnedByUser)
            Hud.instance?.controlInterface?.joystick?.ResetJoystick();
        if (EffectsManager.GetGeneralEffect("GroundCircleDust") is { } dust)
        {
            dust.Position = Owner.Position;
            // As a child of the unit, the dust moves along with it.
            dust.SetParent(Owner);
        }
        ControlBeginSoundTrigger();
    }

    /// <summary>
    /// Goes from the legend's key to the user's key to the profile. Null without a game, when the
    /// map has no entry for the legend, or when that user's profile is not known.
    /// </summary>
    public Profile? GetControlingUserProfile() =>
        Game.instance.Exists() && Game.instance.controlUnitMap.TryGetValue(championKey, out string? user)
            ? Game.userProfiles.GetValueOrDefault(user)
            : null;

    /// <summary>
    /// The unit that this client controls counts even while the map has no entry for it.
    /// </summary>
    public bool IsBeingControlled() => UserInterface.instance?.controlUnit == this || GetControlingUserProfile() != null;

    // Empty when nobody controls it.
    public string ControllingUsername
    {
        get
        {
            if (GetControlingUserProfile() is not { } user)
                return "";
            // Only the local player without a chosen name falls through to "YOU"; an unset
            // `HasSetUsername` counts as not chosen.
            if (user.HasSetUsername == true || user.Key != State.profile.t?.Key)
                return user.Username ?? "";
            return Localization.Localize("YOU");
        }
    }

    public Picture? Portrait =>
        GetChampionApiData() is { } legend ? AssetCache.GetProfile(legend) : AssetCache.GetProfile(TunedClass, isOwnedByUser);

    public Champion? GetChampionApiData() => isChampion ? Game.legendProfiles.GetValueOrDefault(championKey) : null;
}
