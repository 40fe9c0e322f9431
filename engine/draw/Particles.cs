/*
 * Simulates and draws a cloud of particles held in one array, whose first entries, up to the
 * count, are alive. Play resets the clock and sizes the array, so nothing can be emitted before
 * it. Each Step first emits what the rate and the bursts call for, then ages, moves and removes
 * particles. Draw and Bounds only read that state. Particles live in world space or, with IsLocal,
 * in the object's space, and then the owner's matrix is applied on drawing.
 */
namespace Engine;

/// <summary>A particle emitter.</summary>
public sealed class Particles : Drawable
{
    // Height of an orbit as a share of its width, as it is seen at a slant.
    const float OrbitSlant = 0.4f;

    // Fade-in and fade-out time of particles with an infinite life.
    const float FadeSeconds = 0.2f;

    Particle[] alive = [];
    int count,
        born;
    /// <summary>
    /// The clock is negative during the delay, and debt is the fraction of a particle still owed.
    /// Peak is the highest value of the size curve, reach the longest picture diagonal in game
    /// units.
    /// </summary>
    float time,
        debt,
        opacity,
        peak = 1,
        reach = 1;
    /// <summary>
    /// Emission also ends when the duration is over, but only Stop sets isStopped, which lets
    /// particles with an infinite life fade out.
    /// </summary>
    bool isEmitting,
        isStopped;

    public Particles() { }

    public Particles(ParticleSettings settings) => Settings = settings;

    public ParticleSettings Settings
    {
        get;
        set
        {
            field = value;
            peak = value.SizeOverLife?.Peak ?? 1;
            reach = value.Pictures.Length == 0 ? 1 : value.Pictures.Max(p => p.Size.Length()) / value.UnitsPerUnit;
        }
    } = new();

    /// <summary>Replaces the settings' colours over life for this emitter only.</summary>
    public Gradient? Colors { get; set; }

    /// <summary>Multiplies the speed of new particles.</summary>
    public float Thrust { get; set; } = 1;

    /// <summary>Particles emitted per second on top of the settings' rate. Takes effect with <c>Play</c>.</summary>
    public float ExtraRate { get; set; }

    /// <summary>Starts by itself when it is activated.</summary>
    public bool PlaysAtOnce { get; init; } = true;

    /// <summary>Keeps running while game time is paused.</summary>
    public bool IsInRealTime { get; set; }

    /// <summary>The live particles; callers may modify them.</summary>
    public Span<Particle> Alive => alive.AsSpan(0, count);

    /// <summary>No particle is alive and no more will be emitted.</summary>
    public bool HasEnded => !isEmitting && count == 0;

    /// <summary>Whether its particles stand still and none is emitted, until <c>Play</c>.</summary>
    public bool IsPaused { get; private set; }

    public void Pause() => IsPaused = true;

    public void Play()
    {
        IsPaused = false;
        time = -Settings.Delay;
        debt = 0;
        born = 0;
        opacity = LiveForever ? 0 : 1;
        isEmitting = true;
        isStopped = false;
        // Room for the particles that the extra rate keeps alive: 10 a second living up to 2
        // seconds need 20 more. An infinite life would make this product meaningless. The array
        // never shrinks, so a restart keeps live particles.
        int most = Settings.Most + (LiveForever ? 0 : (int)(ExtraRate * Settings.Life.To));
        if (alive.Length < most)
            Array.Resize(ref alive, most);
    }

    bool LiveForever => float.IsInfinity(Settings.Life.To);

    /// <summary>Stops emitting; live particles finish their life.</summary>
    public void Stop(bool withChildren = true)
    {
        foreach (var cloud in withChildren ? Owner.FindAllBelow<Particles>() : [this])
        {
            cloud.isEmitting = false;
            cloud.isStopped = true;
        }
    }

    public void Clear() => count = 0;

    protected internal override void Activated()
    {
        base.Activated();
        if (!PlaysAtOnce)
            return;
        Clear();
        Play();
    }

    protected internal override void Step()
    {
        if (HasEnded || IsPaused)
            return;
        float step = IsInRealTime ? Time.RealStep : Time.Step;
        if (isEmitting)
            Emit(step);
        var s = Settings;
        // Drag shrinks the velocity during the step, so the distance is its integral: with drag 1
        // and a step of 0.1, keep is about 0.905 and glide 0.095. Without drag the formula would
        // divide zero by zero.
        float keep = MathF.Exp(-s.Drag * step),
            glide = s.Drag == 0 ? step : (1 - keep) / s.Drag;
        for (int i = 0; i < count; i++)
        {
            ref var one = ref alive[i];
            one.Age += step;
            if (one.Age >= one.Life)
            {
                // The last live particle fills the gap, and the index steps back so that it is
                // handled in this step too. The order of particles is therefore not kept.
                alive[i--] = alive[--count];
                continue;
            }
            if (s.Orbit is { } orbit)
            {
                var (sin, cos) = MathF.SinCos((one.Phase + one.Age / orbit.Seconds) * MathF.Tau);
                one.Position = new Vector2(cos, sin * OrbitSlant) * orbit.Radius;
                continue;
            }
            // Gravity is worked out from the age, which has already advanced: from 0.2 to 0.3
            // seconds it adds 0.25 * 0.1 = 0.025 times gravity, exactly the difference of t²/2.
            one.Position += one.Velocity * glide + s.Gravity * ((one.Age - step / 2) * step);
            one.Velocity *= keep;
            // The stored velocity lacks gravity, so it is added here to get the true direction.
            one.Angle = s.IsAlong ? DirectionOf(one.Velocity + s.Gravity * one.Age) : one.Angle + one.Spin * step;
        }
        if (!LiveForever)
            return;
        // These particles never reach their end by age, so the whole cloud fades instead, and is
        // cleared once invisible. Only then does HasEnded become true after Stop.
        opacity = Math.Clamp(opacity + (isStopped ? -step : step) / FadeSeconds, 0, 1);
        if (isStopped && opacity == 0)
            Clear();
    }

    void Emit(float step)
    {
        float before = time;
        time += step;
        if (time <= 0)
            return;
        // The interval includes its start but not its end, so a burst on the border of two steps
        // fires once.
        Burst(before, time);
        // At 30 a second and steps of 1/60, each step adds 0.5, so every second step emits one
        // particle.
        debt += (Settings.Rate + ExtraRate) * step;
        Emit((int)debt);
        debt -= (int)debt;
        if (time < Settings.Duration)
            return;
        // The remainder is carried over so that loops do not drift: 1.02 seconds into a cycle of 1
        // leaves 0.02.
        time -= Settings.Duration;
        isEmitting = Settings.Loops;
        if (isEmitting)
            Burst(0, time); // the next round has begun within this frame
    }

    void Burst(float from, float to)
    {
        foreach (var (at, fewest, most) in Settings.Bursts)
            if (at >= from && at < to)
                Emit(DecorDice.Whole(fewest, most + 1));
    }

    void Emit(int many)
    {
        var s = Settings;
        // When the array is full, the rest of the group is dropped, not postponed.
        for (int i = 0; i < many && count < alive.Length; i++)
        {
            // Each particle gets a random angle within its own slice of the spread: four over 360
            // degrees have slices of 90.
            float turn = (i + DecorDice.Share) / many - 0.5f;
            var (sin, cos) = MathF.SinCos((s.Direction + s.Spread * turn) * MathF.PI / 180);
            var way = new Vector3(cos, sin, 0) * (s.Speed.Pick() * Thrust);
            var place = new Vector3(new FloatRange(-s.Area.X, s.Area.X).Pick(), new FloatRange(-s.Area.Y, s.Area.Y).Pick(), 0);
            // Fixed in world space at birth, so later movement of the object leaves them behind.
            // The direction is transformed without the translation.
            if (!s.IsLocal)
            {
                way = Vector3.TransformNormal(way, Owner.Matrix);
                place = Vector3.Transform(place, Owner.Matrix);
            }
            alive[count++] = new()
            {
                Position = new(place.X, place.Y),
                Velocity = new(way.X, way.Y),
                Life = s.Life.Pick(),
                Size = s.Size.Pick(),
                Angle = s.IsAlong ? DirectionOf(new(way.X, way.Y)) : s.Angle.Pick(),
                Spin = s.Spin.Pick() * (s.SpinsBothWays && DecorDice.Whole(0, 2) == 0 ? -1 : 1),
                Phase = (float)i / many,
                Color = s.OtherColor is { } other ? Color.Mix(s.Color, other, DecorDice.Share) : s.Color,
                Picture = s.Pictures.Length == 0 ? 0 : born++ % s.Pictures.Length,
            };
        }
    }

    static float DirectionOf(Vector2 way) => MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;

    public override Box Bounds
    {
        get
        {
            if (count == 0)
                return default;
            Vector2 low = alive[0].Position,
                high = low;
            float largest = 0;
            foreach (ref readonly var one in alive.AsSpan(0, count))
            {
                low = Vector2.Min(low, one.Position);
                high = Vector2.Max(high, one.Position);
                largest = MathF.Max(largest, one.Size);
            }
            // Generous on each side, since particles may be rotated and their pictures may lie off
            // their origin.
            var room = new Vector2(largest * peak * reach);
            var all = new Box(low - room, high - low + 2 * room);
            return Settings.IsLocal ? all.Placed(Owner.Matrix) : all;
        }
    }

    protected internal override void Draw(Painter painter)
    {
        var s = Settings;
        float unit = 1 / s.UnitsPerUnit;
        FindRasters(painter.View.PixelsPerUnit * unit);
        var colors = Colors ?? s.ColorOverLife;
        foreach (ref readonly var one in alive.AsSpan(0, count))
        {
            // The picture advances with age: starting at 1, after 0.5 seconds at 8 a second, (1 +
            // 4) % 4 gives 1 again. Max avoids a modulo by zero without pictures.
            if (rasters[(one.Picture + (int)(one.Age * s.PictureRate)) % Math.Max(1, s.Pictures.Length)] is not { } look)
                continue;
            // Stays 0 for an infinite life, so the curves are read at their start.
            float share = one.Age / one.Life;
            float size = one.Size * (s.SizeOverLife?[share] ?? 1);
            var color = (colors == null ? one.Color : one.Color * colors[share]).Fade(opacity);
            var (sin, cos) = MathF.SinCos(one.Angle * MathF.PI / 180);
            var place = Matrix4x4.Identity;
            (place.M11, place.M12, place.M21, place.M22) = (cos * size, sin * size, -sin * size, cos * size);
            (place.M41, place.M42) = (one.Position.X, one.Position.Y);
            if (s.IsLocal)
                place *= Owner.Matrix;
            var box = s.Pictures.Length > 0 ? look.Box * unit : new(-0.5f, -0.5f, 1, 1);
            painter.Quad(look.Texture, place, box, look.Spots, color.Pack());
        }
    }

    // Scratch buffer: the rasters of the emitter that is being drawn.
    static Raster?[] rasters = new Raster?[8];

    // All particles use the raster for the largest size, because they change size too fast to be rasterised individually.
    void FindRasters(float density)
    {
        // World-space particles are drawn without the owner's matrix, so its scale counts only for
        // local ones.
        density *= peak * Settings.Size.To * (Settings.IsLocal ? MathF.Abs(Owner.WorldScale.X) : 1);
        var pictures = Settings.Pictures;
        if (rasters.Length < pictures.Length)
            rasters = new Raster?[pictures.Length];
        if (pictures.Length == 0)
            rasters[0] = Atlas.Interface.White;
        for (int i = 0; i < pictures.Length; i++)
            rasters[i] = pictures[i].At(density);
    }
}
