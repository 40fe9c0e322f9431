/*
 * Turns a figure's rig.json, and the drawing next to it, into a RigModel in which names have
 * become index numbers. Read looks up the files and falls back to a placeholder; Parse
 * deserializes in the constructor, and Build then walks the data once. The lists of joints and
 * parts grow during that walk and later steps search them, so bones must come before slots, slots
 * before animations, and animations before points. An unknown bone, slot or colour ends in a
 * ContentException that names the file and the key.
 */
using System.Text.Json;

namespace Engine;

// Reads a figure's files and checks all references in them.
sealed class RigReader
{
    readonly string file;
    readonly RigFile rig;
    /// <summary>
    /// A joint's index is its number in the model: bones in file order, then points. An index below
    /// the count of bones therefore also fits `rig.Bones`.
    /// </summary>
    readonly List<RigModel.Joint> joints = [];
    readonly List<string> parts = [];
    RigModel.SlotPlan[] slots = [];

    RigReader(string file, string json)
    {
        this.file = file;
        try
        {
            rig = JsonSerializer.Deserialize(json, RigJson.Default.RigFile)!;
        }
        catch (JsonException error)
        {
            throw new ContentException(file, error);
        }
    }

    public static RigModel Read(string path)
    {
        if (Resources.Find($"{path}/rig.json") is not { } rig || Resources.Find($"{path}/model.svg") is not { } svg)
            return Missing(path);
        if (SvgFile.Open(svg) is not { } drawing)
            return Missing(path);
        var model = Parse(path, File.ReadAllText(rig), drawing);
        // RigSkin puts this stamp into its cache key, so a later write to rig.json leads to newly
        // drawn sheets.
        model.Stamp = $"{drawing.Stamp}|{File.GetLastWriteTimeUtc(rig).Ticks}";
        return model;
    }

    // The path names the figure in messages.
    public static RigModel Parse(string path, string json, SvgFile? drawing = null) =>
        new RigReader($"{path}/rig.json", json).Build(path, drawing);

    // A conspicuous placeholder for a figure whose files are missing.
    public static RigModel Missing(string path)
    {
        var model = new RigModel
        {
            Path = path,
            Box = new(-0.5f, 0, 1, 2),
            Joints = [new("root", -1, default, 0, Vector2.One)],
            Slots = [new("missing", 0, 0, default, Color.White, false)],
            Parts = ["missing"],
        };
        model.Skins = [new(model, new() { Name = "" })];
        return model;
    }

    RigModel Build(string path, SvgFile? drawing)
    {
        // Adds one at a time because ReadBone searches the bones added before it. Parents thus
        // precede their children, and Skeleton can compute all joints in one forward pass.
        foreach (var bone in rig.Bones)
            joints.Add(ReadBone(bone));
        slots = [.. rig.Slots.Select(ReadSlot)];
        // ToArray runs this at once, as it can still add to `parts`, which is copied below. Points
        // aren't joints yet, so an animation that names one is refused.
        var animations = rig.Animations.Select(a => ReadAnimation(a.Key, a.Value)).ToArray();
        // The array completes all lookups before a point is added. A point can hang only on a
        // bone, which Joint needs to index `rig.Bones`.
        joints.AddRange(rig.Points.Select(p => Joint(p.Key, BoneAt(p.Value.Bone, $"points.{p.Key}.bone"), p.Value.X, p.Value.Y)).ToArray());
        var model = new RigModel
        {
            Path = path,
            Box = drawing == null ? default : ToUnits(drawing.Box),
            Portrait = rig.Portrait is { } face ? ToUnits(new(face.X, -face.Y - face.Size, face.Size, face.Size)) : default,
            Shadow = rig.Shadow,
            Outline = rig.Outline,
            Joints = [.. joints],
            Slots = slots,
            Parts = [.. parts],
            Animations = animations,
            Drawing = drawing,
        };
        model.Skins = rig.Skins.Length == 0 ? [new(model, new() { Name = "" })] : [.. rig.Skins.Select(s => new RigSkin(model, s))];
        return model;
    }

    static Box ToUnits(Box box) => box * (1 / RigModel.UnitsPerUnit);

    RigModel.Joint ReadBone(RigFile.BoneData bone) =>
        Joint(bone.Name, bone.Parent == null ? -1 : BoneAt(bone.Parent, $"bones.{bone.Name}.parent"), bone.X, bone.Y) with
        {
            Rotation = bone.Rotation,
            Scale = new(bone.ScaleX, bone.ScaleY),
        };

    /// <summary>
    /// Positions in the file share one space, while a joint stores its distance from the parent:
    /// with a parent at (10, 50), a bone at (12, 80) gets the offset (2, 30). The parent's rotation
    /// and scale are not taken out here.
    /// </summary>
    RigModel.Joint Joint(string name, int parent, float x, float y)
    {
        var above = parent < 0 ? Vector2.Zero : new(rig.Bones[parent].X, rig.Bones[parent].Y);
        return new(name, parent, new Vector2(x, y) - above, 0, Vector2.One);
    }

    RigModel.SlotPlan ReadSlot(RigFile.SlotData slot)
    {
        int bone = BoneAt(slot.Bone, $"slots.{slot.Name}.bone");
        // Each axis falls back to the bone's position by itself, so a slot may give only one.
        var pivot = new Vector2(slot.PivotX ?? rig.Bones[bone].X, slot.PivotY ?? rig.Bones[bone].Y);
        var color = ReadColor(slot.Color, $"slots.{slot.Name}.color").Fade(slot.Alpha);
        return new(slot.Name, bone, PartAt(slot.Part), pivot, color, slot.Contour);
    }

    RigAnimation ReadAnimation(string name, RigFile.AnimationData animation)
    {
        string key = $"animations.{name}";
        if (!(animation.Duration > 0))
            throw Fault($"{key}.duration", "must be above 0");
        var curves = new List<RigCurve>();
        var switches = new List<RigAnimation.Switches>();
        foreach (var (bone, tracks) in animation.Bones)
        {
            string at = $"{key}.bones.{bone}";
            // Skeleton.Pose reads the five channels in this order: rotation, move x and y, scale x
            // and y. It adds 1 to the scale channels, so they carry the change from a rest value
            // of 1.
            int first = BoneAt(bone, at) * RigModel.BoneChannels;
            Add(first, tracks.Rotate, k => k.A, 0, $"{at}.rotate");
            Add(first + 1, tracks.Move, k => k.X, 0, $"{at}.move");
            Add(first + 2, tracks.Move, k => k.Y, 0, $"{at}.move");
            Add(first + 3, tracks.Scale, k => k.X, 1, $"{at}.scale");
            Add(first + 4, tracks.Scale, k => k.Y, 1, $"{at}.scale");
        }
        foreach (var (slot, tracks) in animation.Slots)
        {
            string at = $"{key}.slots.{slot}";
            int number = Array.FindIndex(slots, s => s.Name == slot);
            if (number < 0)
                throw Fault(at, "no such slot");
            // Slot channels follow those of all joints. Points count too, though they are not in
            // `joints` yet: with 3 bones and 2 points, slot 1 starts at 5 * BoneChannels +
            // SlotChannels, where Skeleton.ColorIn looks.
            int first = (rig.Bones.Length + rig.Points.Count) * RigModel.BoneChannels + number * RigModel.SlotChannels;
            var own = slots[number].Color;
            string colorAt = $"{at}.color";
            Add(first, tracks.Color, k => ReadColor(k.Color, colorAt).R, own.R, colorAt);
            Add(first + 1, tracks.Color, k => ReadColor(k.Color, colorAt).G, own.G, colorAt);
            Add(first + 2, tracks.Color, k => ReadColor(k.Color, colorAt).B, own.B, colorAt);
            Add(first + 3, tracks.Color, k => k.Alpha, own.A, colorAt);
            if (tracks.Part is { } part)
                switches.Add(new(number, [.. InOrder(part, $"{at}.part").Select(k => (k.T, PartAt(k.Part)))]));
        }
        return new()
        {
            Name = name,
            Duration = animation.Duration,
            Loops = animation.Loop,
            Stride = animation.Stride,
            Curves = [.. curves],
            Parts = [.. switches],
            Events = [.. animation.Events.OrderBy(e => e.T).Select(e => (e.T, e.Name))],
        };

        void Add(int channel, RigFile.KeyData[]? keys, Func<RigFile.KeyData, float> value, float atRest, string at)
        {
            if (keys == null)
                return;
            try
            {
                curves.Add(new(channel, InOrder(keys, at), value, atRest, animation.Loop ? animation.Duration : 0));
            }
            catch (FormatException error)
            {
                throw Fault(at, error.Message);
            }
        }
    }

    RigFile.KeyData[] InOrder(RigFile.KeyData[] keys, string at)
    {
        if (keys.Length == 0)
            throw Fault(at, "has no keys");
        // The test is negated so that NaN fails as well as equal times: 0, 0.5, 0.5 is reported at
        // index 2.
        for (int i = 1; i < keys.Length; i++)
            if (!(keys[i].T > keys[i - 1].T))
                throw Fault($"{at}[{i}].t", "must be later than the key before");
        return keys;
    }

    int BoneAt(string name, string key)
    {
        int at = joints.FindIndex(j => j.Name == name);
        return at >= 0 ? at : throw Fault(key, $"no bone \"{name}\" so far");
    }

    // −1 shows nothing.
    int PartAt(string name)
    {
        if (name == "")
            return -1;
        int at = parts.IndexOf(name);
        if (at >= 0)
            return at;
        // An unknown name is no error here. It gets the next number, so parts are numbered by
        // first mention, slots before animations.
        parts.Add(name);
        return parts.Count - 1;
    }

    Color ReadColor(string text, string key) => Color.TryParse(text, out var color) ? color : throw Fault(key, $"\"{text}\" is no colour");

    ContentException Fault(string key, string reason) => new(file, $"{key}: {reason}");
}
