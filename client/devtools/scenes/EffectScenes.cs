// Scenes in which effects can be tried out by keys, over a piece of the battlefield.
static class EffectScenes
{
    /// <summary>
    /// Width of the column of key help and buttons that Stage pins to the right edge.
    /// </summary>
    const float SideWidth = 300;

    // Half the height of what is seen of the field, in game units.
    const float HalfHeight = 4;

    // An open spot of the battlefield, and the river, which the dragon flies over.
    static readonly Vector3 stage = new(-14, 0, 0),
        river = new(-2, 3, 0);

    /// <summary>
    /// Starts with a single child of the first cloud active; each press of A then lets
    /// ParticleCounter switch on one more. It is an iterator, as are most scenes here, so
    /// enumerating it twice would build the scene twice.
    /// </summary>
    public static IEnumerable<SceneObject> CountParticles()
    {
        string[] effects = ["burning", "healingRain", "arrowRain", "ringOfFire", "bloom", "wispSwarm"];
        // Lays the six clouds out in three columns and two rows around the middle. Whole division
        // picks the row: index 4 gives column 0 and row 1, hence (0, 1.5). ToArray is needed
        // because a lazy query would create new clouds each time it was read, and the counter
        // would then watch others than those in the scene.
        var clouds = effects.Select((effect, i) => EffectArt.Create(effect, effect).At((i % 3 - 1) * 4, (i / 3 - 0.5f) * 3)).ToArray();
        foreach (var hidden in clouds.SelectMany(cloud => cloud.Children).Skip(1))
            hidden.Active = false;
        yield return new SceneObject("Clouds") { clouds }.At(stage.X, stage.Y);
        // Empty at first, as ParticleCounter writes the text anew in each step. The counter has to
        // sit on this same object, since it looks for the label on its owner.
        var count = Texts.OverWorld("", Place.Top(0, 16, 600, 40), 30);
        count.Add(new ParticleCounter { particleSystemParents = clouds });
        SceneObject[] side =
        [
            KeyHelp.Create(("A", "Switches one more on")),
            Buttons.Second("BACK TO TOWN", Place.Center(0, 56), ParticleCounter.ReturnToTown).Wide(),
        ];
        foreach (var part in Stage(stage, side, count))
            yield return part;
    }

    public static IEnumerable<SceneObject> TryEffects()
    {
        // One set of templates serves the manager, the caster and the list of choices, so a change
        // to a template reaches them all.
        var all = GeneralEffects.All();
        // Effects without this component are passed over by the null-conditional assignment.
        foreach (var effect in all.Values)
            effect.Find<ProjectileBurstImplosion>()?.inTesting = true;
        // the copies are placed behind the caster
        var caster = new EffectPlaygroundCaster { testEffect = all["DragonGroundBurn"] };
        var place = new SceneObject("Caster") { caster };
        // Moves the caster back by the same distance that it adds to each copy, so that copies
        // appear at the stage itself: depth 0 - 8 + 8 = 0.
        place.LocalPosition = stage - new Vector3(0, 0, EffectPlaygroundCaster.Behind);
        yield return place;
        yield return new SceneObject("Effects") { new EffectsManager { effects = all } };
        var chosen = Texts.OverWorld(caster.testEffect.Name, Place.Top(0, 16, 600, 40), 30);
        // A press swaps the caster's template and the title in one expression, so the name shown
        // is the effect that the next press of A clones.
        SceneObject Choice(SceneObject effect) =>
            Lists.Choice(
                effect.Name,
                40,
                () => chosen.Label.Text = (caster.testEffect = effect).Name,
                Texts.Name(effect.Name, Place.Fill(Space.Medium, 0, Space.Medium, 0))
            );
        SceneObject[] side =
        [
            KeyHelp.Create(("A", "Shows the chosen effect"), ("Z", "Repeats the card burst")),
            Lists.Column(Place.Center(0, 0), [.. all.Values.OrderBy(effect => effect.Name).Select(Choice)]).Wide().Tall(),
        ];
        foreach (var part in Stage(stage, side, chosen))
            yield return part;
    }

    /// <summary>
    /// The beam is visible in the scene's data but starts dark, because LaserController turns the
    /// lines off in its first step.
    /// </summary>
    public static IEnumerable<SceneObject> SwitchLasers()
    {
        var laser = new Line
        {
            Picture = EffectArt.PictureOf("beam-own"),
            StartWidth = 0.5f,
            EndWidth = 0.5f,
        };
        laser.SetPoints(new(-4, -1), new(4, 1));
        var beam = new SceneObject("Laser") { laser }.At(stage.X, stage.Y);
        yield return beam;
        // The list must hold the very object yielded above, as the controller switches the line
        // found on it.
        yield return new SceneObject("Switch") { new LaserController { lasers = [beam] } };
        foreach (var part in Stage(stage, [KeyHelp.Create(("1", "Laser on"), ("0", "Laser off"))]))
            yield return part;
    }

    public static IEnumerable<SceneObject> FlyDragon()
    {
        // These effects are not yielded into the scene. Two of them serve TestDurare as templates,
        // which it clones when the dragon breathes.
        var effects = GeneralEffects.All();
        var dragon = new Figure("art/characters/riverDragon");
        dragon.Skeleton.Set(0, "Fly", loops: true);
        // Figure and TestDurare share one object, so moving the component's owner carries the
        // dragon along.
        yield return new SceneObject("Durare")
        {
            dragon,
            new TestDurare
            {
                anim = dragon,
                fireBreath = effects["DragonBreath"].Find<DragonBreath>()!,
                groundFire = effects["DragonGroundBurn"].Find<DragonGroundBurn>()!,
            },
        };
        foreach (var part in Stage(river, [KeyHelp.Create(("A", "Breathes fire"), ("C", "Flies past"))]))
            yield return part;
    }

    public static IEnumerable<SceneObject> WalkIn() =>
        [COMMERCIALCannonWalkIn.Create().At(stage.X, stage.Y), .. Stage(stage, [KeyHelp.Create(("A", "Starts it over"))])];

    /// <summary>
    /// Adds what the scenes have in common: camera, battlefield and interface. Callers yield their
    /// own objects first and pass the side column's content and any texts over the world.
    /// </summary>
    static IEnumerable<SceneObject> Stage(Vector3 view, SceneObject[] side, params SceneObject[] overWorld)
    {
        // Only X and Y of the view are used; its depth is ignored.
        yield return new SceneObject("Camera")
        {
            new Camera { Background = Palette.Night, HalfHeight = HalfHeight },
        }.At(view.X, view.Y);
        yield return BattlefieldScenery.Create();
        // The side panel stretches over the full height, and its negative height takes
        // Space.Medium off at both the top and the bottom.
        yield return new SceneObject("Interface")
        {
            new Canvas(),
            overWorld,
            new SceneObject(
                "Side",
                new()
                {
                    AnchorMin = new(1, 0),
                    AnchorMax = Vector2.One,
                    Pivot = new(1, 0.5f),
                    Offset = new(-Space.Medium, 0),
                    Size = new(SideWidth, -2 * Space.Medium),
                }
            )
            {
                new Column { Spacing = Space.Medium },
                side,
            },
        };
    }
}
