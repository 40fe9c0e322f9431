// The extras on a legend's bar: level, stance, player names, objective arrow and cheer button.
public partial class HealthBar
{
    // In game units: no arrow is shown for objectives nearer than this, and the arrow's distance from the legend.
    const float MinObjectiveDistance = 2.5f,
        ArrowDistance = 0.7f;

    // Seconds before a spectator can cheer again.
    const float CheerPause = 0.5f;

    static readonly Color userNameColor = Palette.White,
        allyUserNameColor = "#BFE6FF",
        enemyUserNameColor = "#FFD0C4";

    /// <summary>
    /// The `unit.lvl` last written to the badge. `SetUpHealthBar` resets it to -1, so a newly
    /// created label is filled even at level 0.
    /// </summary>
    int prevLvl;

    // The player who controls the legend or, for spectators, the players whose cameras follow it.
    readonly List<string> followingUsernames = [],
        shownUsernames = [];

    void ShowLevel(HealthBarComponents parts)
    {
        if (parts.level == null || unit.lvl == prevLvl)
            return;
        prevLvl = unit.lvl;
        // `unit.lvl` counts from zero: 0 is shown as "1".
        parts.level.Text = $"{unit.lvl + 1}";
    }

    void ShowExtras(HealthBarComponents parts)
    {
        if (parts.inObjectiveDirection is { } arrow)
            PointToObjective(arrow);
        // Without a `UserInterface` the subtraction gives null, the comparison is false and the
        // button stays hidden.
        parts
            .cheerPanel
            ?.Active = Game.IsSpectating() && unit.IsEmoting() && Time.Now - UserInterface.instance?.lastTimeCheered > CheerPause;
        // Both icons occupy the same place on the bar, so at most one may be active; any stance
        // other than 0 or 2 hides both.
        parts.agressiveStance?.Active = unit.stance == 2;
        parts.defensiveStance?.Active = unit.stance == 0;
        if (parts.controllingUsername is { } name && UserInterface.instance is { isShowingUsernameAboveLegends: true })
            ShowNames(name);
    }

    void ShowNames(Label name)
    {
        followingUsernames.Clear();
        bool isSteered = unit.IsBeingControlled();
        if (isSteered)
            followingUsernames.Add(unit.ControllingUsername);
        else if (Game.IsSpectating())
            FindFollowers();
        // Names of followers, found when nobody steers the legend, also get the ally colour.
        name.Color =
            !isSteered ? allyUserNameColor
            : unit.isOwnedByUser ? userNameColor
            : enemyUserNameColor;
        // The list is rebuilt on each call, but text is only joined when names or their order
        // change. Two empty lists also end here, which leaves the label inactive, as the template
        // created it.
        if (followingUsernames.SequenceEqual(shownUsernames))
            return;
        shownUsernames.Clear();
        shownUsernames.AddRange(followingUsernames);
        name.Text = string.Join(" | ", shownUsernames).ToUpperInvariant();
        name.Owner.Active = name.Text != "";
    }

    /// <summary>
    /// Appends to `followingUsernames`, which the caller must have cleared. A player counts only
    /// when listed in a team's loadout and when a profile is found.
    /// </summary>
    void FindFollowers()
    {
        foreach (var (player, focus) in Game.instance!.playerCameraFocusData)
            if (focus.selectedFollowUnitId == unit.id && IsPlaying(player) && Game.userProfiles.TryGetValue(player, out var profile))
                followingUsernames.Add(profile.Username ?? "");
    }

    static bool IsPlaying(string user) =>
        Game.teamALoadout?.Users?.Contains(user) == true || Game.teamBLoadout?.Users?.Contains(user) == true;

    // Returns zero when there is no objective or it is near.
    Vector2 FindWayToObjective()
    {
        if (!unit.IsInObjective() || Game.IsSpectating())
            return default;
        var objective = unit.objective;
        // The first match wins: a target, then fixed coordinates, then a lane change. The latter's
        // length of 4 exceeds `MinObjectiveDistance`, so its arrow shows however near the goal is.
        var way =
            unit.GetObjectiveTarget() is { } target ? target.position - unit.position
            : objective.Has("x") && objective.Has("y") ? objective.Point("x", "y") - unit.position
            : objective.Text("t") == "LaneChange" ? (unit.serverGoalPosition - unit.position).Unit * 4
            : default;
        // For example, (3, 4) has length 5 and becomes (0.6, 0.8), while (1, 2), about 2.24 long,
        // becomes zero.
        return way.Length() < MinObjectiveDistance ? default : way.Unit;
    }

    void PointToObjective(SceneObject arrow)
    {
        var way = FindWayToObjective();
        arrow.Active = way != default;
        if (!arrow.Active)
            return;
        arrow.Position = new(unit.position + Game.AdjustForEclipseRatioWhilePreservingAngle(way * ArrowDistance), unit.ShadowPosition.Z);
        // Radians to degrees, counted from the x axis: a way of (0, 1) gives 90.
        arrow.Angle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
    }
}
