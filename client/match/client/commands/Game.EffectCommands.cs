// Handlers for effects, sounds and short animations on the battlefield.
public sealed partial class Game
{
    void ProcessEffect(Fields data)
    {
        // The first match wins, so the order matters. A message with "id" and "r" removes an
        // effect even if it also has "s" or "t", and "s" makes it a sound before "t" can attach
        // anything.
        if (data.Has("ue"))
            ProcessUnitEffect(data);
        else if (data.Has("id") && data.Has("r"))
            Effect.RemoveEffectWithId(data.Int("id"));
        else if (data.Has("id") && data.Has("c"))
            Effect.GetEffectWithId(data.Int("id"))?.Find<Effect>()?.ProcessCommand(data.Object("c"));
        else if (data.Has("s"))
            ProcessEffectSound(data);
        else if (data.Has("t"))
        {
            // The unit is looked up first, so no effect is created that would have nothing to hang
            // on.
            if (FindUnit(data.Int("t")) is not { } unit || EffectsManager.GetGeneralEffect(data.Text("p")) is not { } attached)
                return;
            Attach(attached, unit, data);
            Register(attached, data);
        }
        else if (EffectsManager.GetGeneralEffect(data.Text("p")) is { } effect)
        {
            Place(effect, data, FindUnit(data.Int("id", -1)));
            effect.Find<Effect>()?.Init(data);
            Register(effect, data);
        }
    }

    // The same for unit-specific effects.
    void ProcessUnitEffect(Fields data)
    {
        // Removal needs only the id, so it is done before the source unit is looked up.
        if (data.Has("id") && data.Has("r"))
        {
            Effect.RemoveEffectWithId(data.Int("id"));
            return;
        }
        var source = GetSourceUnit(data);
        var target = FindUnit(data.Int("t", -1));
        // The effect is made last, so a missing unit leaves no stray object behind. A missing
        // target matters only when "t" was sent; without "t" the effect is placed on the ground.
        if (source == null || data.Has("t") && target == null || MakeUnitEffect(source, data.Text("p")) is not { } effect)
            return;
        // The caster gets to adjust the effect only when "x" is sent.
        if (target == null)
            Place(effect, data, data.Has("x") ? FindUnit(data.Int("uID")) : null);
        else
            TryAttach(effect, target, data);
        if (data.Has("s"))
            effect.Find<UnitSoundEffect>()?.PlayEffectSound(source);
        // This is reached even after TryAttach has caught an error.
        Register(effect, data);
    }

    // An effect that fails is still registered, so that the server can remove it.
    static void TryAttach(SceneObject effect, Unit unit, Fields data)
    {
        try
        {
            Attach(effect, unit, data);
        }
        catch (Exception error)
        {
            Log.WarnOnce($"Error with effect: {effect.Name} {error}");
        }
    }

    static void Attach(SceneObject effect, Unit unit, Fields data)
    {
        if (effect.Find<Effect>() is { } placed)
        {
            // The unit is set before Init, so that it is available while the effect sets itself
            // up.
            placed.unit = unit;
            placed.Init(data);
        }
        effect.Find<FollowUnit>()?.Follow(unit);
        ApplyDuration(effect, data);
    }

    // Positions the effect, then lets the caster adjust it.
    static void Place(SceneObject effect, Fields data, Unit? caster)
    {
        ApplyDuration(effect, data);
        // Both coordinates are needed; otherwise the effect keeps the position it was created
        // with.
        if (data.Has("px") && data.Has("py"))
            effect.Position = PlaceOf(data);
        // The server sends radians: 1.57 turns the effect by about 90 degrees around z.
        if (data.Has("a"))
            effect.LocalAngles = new(0, 0, float.RadiansToDegrees(data.Float("a")));
        caster?.SpellCastEffect(effect);
        // The scale comes after the caster's adjustment, so a scale from the server has the last
        // word.
        if (data.Has("sx") && data.Has("sy"))
            effect.LocalScale = new(data.Float("sx"), data.Float("sy"), 1);
    }

    /// <summary>
    /// Depth is derived from y, so that things layer by how high they stand on the map. A position
    /// built with z 0 skips this.
    /// </summary>
    static Vector3 PlaceOf(Fields data) => new(data.Float("px"), data.Float("py"), data.Float("py") * Z_LAYERING_MULTIPLICATION_FACTOR);

    // Applies the duration if the server sent one.
    static void ApplyDuration(SceneObject effect, Fields data)
    {
        // Without "d" the effect keeps its own lifetime.
        if (!data.Has("d"))
            return;
        // Only one of the two clean-up components gets the duration, and the particle one goes
        // first.
        if (effect.Find<CleanUpWhenParticleEffectIsFinished>() is { } lasting)
            lasting.EndAfter(data.Float("d"));
        else
            effect.Find<CleanUpAfterTime>()?.EndAfter(data.Float("d"));
    }

    static void Register(SceneObject effect, Fields data)
    {
        // Without an id or an Effect component nothing is recorded, and later messages cannot find
        // this effect by id.
        if (data.Has("id") && effect.Find<Effect>() != null)
            Effect.RegisterId(data.Int("id"), effect);
    }

    static void ProcessEffectSound(Fields data)
    {
        // With "t" the sound comes from that unit's position, otherwise from "px", "py".
        var place = data.Has("t") ? new(FindUnit(data.Int("t"))?.position ?? default, 0) : PlaceOf(data);
        // "l" names the unit whose own sound is played. If that unit is not found, nothing is
        // heard.
        if (!data.Has("l"))
            SoundManager.PlayRandomSound(data.Text("s"), place);
        else if (FindUnit(data.Int("l")) is { } unit)
            SoundManager.PlayUnitSound(unit, data.Text("s"), place);
    }

    void ProcessUnitSoundEffect(Fields data)
    {
        // With a source but no "s" nothing happens. With a position the sound is placed in the
        // world, without one it plays as an interface sound.
        if (GetSourceUnit(data) is not { } source)
            Log.WarnOnce("Sound effect has no source unit and no champion key");
        else if (data.Text("s") is { } sound)
            if (data.Has("px") && data.Has("py"))
                SoundManager.PlayUnitSound(source, sound, PlaceOf(data));
            else
                SoundManager.PlayUnitSoundAsUI(source, sound);
    }

    void ProcessSound(Fields data) => Run(SoundManager.PlaySoundInterfaceDelayed(data.Text("s"), data.Float("d")));

    static void ProcessScreenEffect(Fields data)
    {
        // A missing type reads as -1, so only an explicit 0 shakes the screen.
        if (data.Int("type", -1) == 0)
            ShakeScreen(data);
    }

    static void ShakeScreen(Fields data)
    {
        float seconds = data.Float("d"),
            magnitude = data.Float("m");
        // With "eX" and "eY" the shake is tied to a point and also takes "r"; otherwise only
        // length and strength count.
        if (data.Has("eX") && data.Has("eY"))
            CameraController.instance?.Shake(seconds, magnitude, data.Point("eX", "eY"), data.Float("r"));
        else
            CameraController.instance?.Shake(seconds, magnitude);
    }

    static void ProcessCustomUnitEffect(Fields data)
    {
        if (data.Text("type") == "roots")
            ProcessTreeRootEffect(data);
    }

    // Roots that crawl to their target.
    static void ProcessTreeRootEffect(Fields data)
    {
        var source = GetSourceUnit(data);
        if (EffectsManager.GetUnitEffect(source, data.Text("p"), true) is not { } roots)
            return;
        roots.Position = new(data.Point("px", "py"), 0);
        roots.Find<TreeRoot>()?.Setup(data);
        roots.Find<UnitSoundEffect>()?.PlayEffectSound(source!);
    }

    // The height at which text pops out of a unit: above its health bar, so that it hides no face.
    static float AboveHealthBar(Unit unit, float feet) => unit.healthBar.Exists() ? unit.healthBar.Owner.Y + HealthBars.Height : feet;

    // Shows a word above a unit.
    void ProcessCheer(Fields data)
    {
        // The unit is checked first, so no word is created without a place to show it.
        if (FindUnit(data.Int("id")) is not { } unit || EffectsManager.GetGeneralEffect("Cheer")?.Find<HealthTick>() is not { } word)
            return;
        var place = unit.Owner.Position;
        // Only the height changes; x and depth stay those of the unit. Without a health bar the
        // word starts at the unit's own y.
        place.Y = AboveHealthBar(unit, place.Y);
        // The word moves to one of two sides at random: a share of 0.7 gives 1, and 0.5 or less
        // gives -1.
        int direction = Dice.Share > 0.5f ? 1 : -1;
        word.init(direction, place, data.Text("u") ?? "", (HealthTick.DisplayType)data.Int("type"));
    }

    void ProcessPickUpItemAnimation(Fields data)
    {
        // The effect is created only when the unit is known, so none is left over without an
        // owner.
        if (FindUnit(data.Int("uid")) is { } unit && EffectsManager.GetGeneralEffect("PickupItemEffect") is { } item)
            item.Find<PickupItemEffect>()?.Init(unit, data.Int("id"), data.Point("x", "y"));
    }

    void ProcessBuyItemAnimation(Fields data)
    {
        if (FindUnit(data.Int("uid")) is { } unit && EffectsManager.GetGeneralEffect("BuyItemEffect") is { } item)
            item.Find<BuyItemEffect>()?.Init(unit, data.Int("id"));
    }

    void ProcessNewLandmark(Fields data)
    {
        int id = data.Int("id");
        // A repeated message for a known id makes no second copy.
        if (units.ContainsKey(id) || !HasRoom())
            return;
        // Without a prefab name nothing can be built, so the id is sent to the server with "o" and
        // the landmark is not made now.
        if (data.Text("prefab") is not { Length: > 0 } prefab)
            SFSManager.Send("o", new Fields(1).Put("id", id));
        else if (AssetCache.GetUnit(prefab) is not { } template)
            Log.ErrorOnce($"Unable to find prefab for: {prefab}");
        else
        {
            // The cached unit is a template and must stay unspawned, so a clone is used. It gets
            // its position before Spawn, so that it starts in the right place.
            var landmark = template.Clone();
            if (data.Has("x") && data.Has("y"))
            {
                landmark.LocalPosition = new(data.Point("x", "y"), 0);
                landmark.Find<Unit>()?.position = data.Point("x", "y"); // where it will stand by itself
            }
            landmark.Spawn();
        }
    }

    void NewDecal(Fields data)
    {
        if (data.Has("px") || data.Has("py"))
            groundDecalManager?.PlaceGroundDecal(data.Point("px", "py"));
    }
}
