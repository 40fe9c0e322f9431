// The dark overlay of a locked room, with its lock and the unlock panel.
static class LockedRoom
{
    /// <summary>
    /// The parts are made first because each is used twice: the panel gets a reference to it, and
    /// the tree below gets the same object to show.
    /// </summary>
    public static SceneObject Create(string building)
    {
        var title = Texts.Heading("", Place.TopLeft(28, 16, 480, 34));
        var description = Texts.Body("", Place.TopLeft(28, 50, 480, 54), color: Palette.Second);
        description.Label.VerticalAlign = VerticalAlign.Top;
        var unlock = Buttons.Main("UNLOCK", Place.Right(26, 0, 220, 76), icon: "key");
        // Stays empty until BuildingKeyRequired fills it on activation. It is empty again when no
        // further key level lies ahead.
        var nextKey = Texts.OverWorld("", Place.Fill(), 20);
        nextKey.Add(new BuildingKeyRequired { requiredText = nextKey.Label });
        // Hides the whole "Hint" object, text included, until its "Fade" is played. It then shows
        // for 3.3 s in all, fades included.
        var hint = BuildingInterior.ShowBriefly(2.5f);
        var bottom = BottomPanelMotions();
        var key = UnlockKey.Create();
        return new("Locked", Place.Fill())
        {
            new UnlockBuildingPanel
            {
                buildingName = building,
                unlockButton = unlock.Button,
                buildingTitle = title.Label,
                buildingDescription = description.Label,
                bottomPanel = bottom,
                keyRequired = hint,
                key = key.Find<BuildingUnlockedAnimation>()!,
            },
            new Image { Color = "#241B448C" },
            new SceneObject("Hint", Place.Bottom(0, 196, 800, 40)) { hint, nextKey },
            key,
            new SceneObject("Bottom", Place.Bottom(0, 36, 800, 120)) { bottom, Kit.Piece("panel"), title, description, unlock },
        };
    }

    /// <summary>
    /// Sits on the "Bottom" object, so the panel, its texts and the button move as one. Shrink
    /// takes them to Y -60 while they fade out, and Normal brings them back to 0 at full opacity.
    /// </summary>
    static Animator BottomPanelMotions() =>
        new()
        {
            States =
            {
                new("BuildingBottomPanelNormal", 0.2f) { { "", Aspect.Y, 0, Ease.Out }, { "", Aspect.Alpha, 1 } },
                new("BuildingBottomPanelShrink", 0.25f) { { "", Aspect.Y, -60, Ease.In }, { "", Aspect.Alpha, 0 } },
            },
        };
}
