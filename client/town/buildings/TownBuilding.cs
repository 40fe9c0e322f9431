// A house with its lights, smoke and flags. Only the flags move while it is locked.
static class TownBuilding
{
    const float LockSize = 0.72f;

    /// <summary>
    /// Shared by all chimneys. A puff leaves every 0.8 s and lives 3.2 s, so about four are in the
    /// air at once. The speed carries each one 1.4 units in its life, before the sideways pull is
    /// added.
    /// </summary>
    static readonly ParticleSettings smoke = new()
    {
        Pictures = [TownMap.PictureOf("smoke")],
        UnitsPerUnit = 100,
        Loops = true,
        Rate = 1 / 0.8f,
        Life = 3.2f,
        Speed = 1.4f / 3.2f,
        Spread = 10,
        Gravity = new(0.1f, 0),
        SizeOverLife = new() { { 0, 0.34f }, { 1, 0.95f } },
        ColorOverLife = new()
        {
            { 0, Color.Clear },
            { 0.1f, Color.White.Fade(0.8f) },
            { 1, Color.Clear },
        },
    };

    // `sign` is the building's name tag, which is on a separate canvas above the town.
    public static SceneObject Create(Json building, BuildingSign sign)
    {
        string name = building["name"].Text!;
        var picture = TownMap.PictureOf(name);
        // Whatever is added to this object disappears with it while the building is locked:
        // turning parts, lights and smoke.
        var open = new SceneObject("Open") { new Sprite(picture) };
        // An entry holds the picture's name, then the place, then the number for Turning. The 1
        // makes Point skip the name.
        foreach (var part in building["turning"].Items)
            open.Add(CreatePart(TownMap.Point(part, 1), new Sprite(TownMap.PictureOf(part[0].Text!)), new Turning(part[3].Number)));
        foreach (var light in building["lights"].Items)
            open.Add(Light(light));
        foreach (var chimney in building["smoke"].Items)
            open.Add(CreatePart(TownMap.Point(chimney), new Particles(smoke)));

        var padlock = CreatePart(TownMap.Point(building["lock"]), new Sprite(TownMap.PictureOf("lock")));
        padlock.LocalScale = new(LockSize);
        // The locked house is a picture of its own, named after the building: "smithy" needs
        // "smithy-locked".
        var locked = new SceneObject("Locked") { new Sprite(TownMap.PictureOf(name + "-locked")), padlock };

        // The same animator is part of the house and is passed on as `opening`, so that
        // UnlockableBuilding can play it.
        var jump = Jump();
        // The two icons belong to the sign on the other canvas, yet they are listed here so that
        // they change together with the house.
        var house = new SceneObject(name)
        {
            new TownLayering(),
            jump,
            new UnlockableBuilding
            {
                buildingName = name,
                thingsToShowWhenUnLocked = [open, sign.icon],
                thingsToShowWhenLocked = [locked, sign.lockIcon],
                titleText = sign.text,
                opening = jump,
            },
            open,
            locked,
        };
        // Flags hang on the house itself and not on "Open", which is why they also wave while it
        // is locked.
        foreach (var flag in building["flags"].Items)
            house.Add(CreatePart(TownMap.Point(flag, 1), new WavingFlag(TownMap.PictureOf(flag[0].Text!))));
        var area = TapArea.Create(name, Body(picture), house, TownDoors.Of(building));
        house.Add(area);
        // Only a building with a meeting point chases birds away. Its name must be one of the
        // enum's values, or Enum.Parse throws while the town is being built.
        if (building["meeting"].Text is { } meetingPoint)
        {
            var touch = new BuildingTouch { point = Enum.Parse<TownMeetingPoint.MeetingPoint>(meetingPoint) };
            house.Add(touch);
            // House and name tag share one action, so a touch on either has the same effect on the
            // birds.
            area.Button.Action = sign.tag.Button.Action = touch.OnTouch;
        }
        return house.At(building["x"].Number, building["y"].Number);
    }

    // A part drawn just in front of the house.
    static SceneObject CreatePart(Vector2 place, params Component[] parts)
    {
        // Places are measured from the foot of the house, because the parts become its children
        // and only the house is moved to its spot in town.
        var thing = new SceneObject("part").At(place.X, place.Y).InFront();
        foreach (var part in parts)
            thing.Add(part);
        return thing;
    }

    /// <summary>
    /// An entry holds the place in its first two items, then the scale, then the text that
    /// Flickering takes.
    /// </summary>
    static SceneObject Light(Json light)
    {
        var glow = new Sprite(TownMap.PictureOf("light"));
        // Lights lie further in front than the other parts, so a part at the same spot does not
        // cover them.
        var made = CreatePart(TownMap.Point(light), glow, new Flickering(glow, light[3].Text!)).InFront(2);
        made.LocalScale = new(light[2].Number);
        return made;
    }

    /// <summary>
    /// Acts on the child named "Open", so that name must match the object made in Create. The house
    /// swells from 0.9 to 1.04 in 0.2 s and settles at 1 by 0.5 s. The locked picture and the flags
    /// keep their size.
    /// </summary>
    static Animator Jump() =>
        new()
        {
            States =
            {
                new("Open", 0.5f)
                {
                    { "Open", Aspect.Scale, 0.9f, 1.04f, Ease.Out, 0, 0.2f },
                    { "Open", Aspect.Scale, 1.04f, 1, Ease.Smooth, 0.2f },
                },
            },
        };

    // The picture's box without its empty margin.
    public static Box Body(Picture picture) => new(picture.Box.Min * 0.85f / 100, picture.Box.Size * 0.85f / 100);
}
