namespace Engine;

/// <summary>The bone transforms, computed on demand.</summary>
public sealed partial class Skeleton
{
    readonly Slot[] slots;
    readonly float[] pose;
    readonly Matrix3x2[] joints;
    readonly int[] parts;
    bool isPosed;

    /// <summary>All bones, then the named points, which move like bones.</summary>
    public IEnumerable<Bone> Bones => Enumerable.Range(0, joints.Length).Select(i => new Bone(this, i));

    /// <summary>A bone or a named point ("top", "chest", "launch"); keep it rather than asking every frame.</summary>
    public Bone? FindBone(string name)
    {
        int at = Array.FindIndex(Model.Joints, j => j.Name == name);
        return at < 0 ? null : new(this, at);
    }

    public Slot? FindSlot(string name) => Array.Find(slots, s => s.Name == name);

    /// <summary>Undoes what was set on the slots.</summary>
    public void ResetSlots()
    {
        foreach (var slot in slots)
            slot.Reset();
    }

    // From a bone's own space to the drawing's, y down.
    internal ref readonly Matrix3x2 Joint(int bone)
    {
        Pose();
        return ref joints[bone];
    }

    // What a slot shows, −1 for nothing.
    internal int PartIn(int slot)
    {
        Pose();
        return parts[slot];
    }

    // The colour that the animation gives to a slot.
    internal Color ColorIn(int slot)
    {
        Pose();
        var own = Model.Slots[slot].Color;
        var change = pose.AsSpan(joints.Length * RigModel.BoneChannels + slot * RigModel.SlotChannels, RigModel.SlotChannels);
        return new(own.R + change[0], own.G + change[1], own.B + change[2], own.A + change[3]);
    }

    void Pose()
    {
        if (isPosed)
            return;
        isPosed = true;
        Array.Clear(pose);
        for (int i = 0; i < slots.Length; i++)
            parts[i] = Model.Slots[i].Part;
        foreach (var track in tracks)
            track.AddTo(pose, parts);
        for (int i = 0; i < joints.Length; i++)
        {
            ref readonly var joint = ref Model.Joints[i];
            var move = pose.AsSpan(i * RigModel.BoneChannels, RigModel.BoneChannels);
            var (sin, cos) = MathF.SinCos((joint.Rotation + move[0]) * (MathF.PI / 180));
            float across = joint.Scale.X * (1 + move[3]),
                down = joint.Scale.Y * (1 + move[4]);
            var own = new Matrix3x2(
                cos * across,
                sin * across,
                -sin * down,
                cos * down,
                joint.Offset.X + move[1],
                joint.Offset.Y + move[2]
            );
            joints[i] = joint.Parent < 0 ? own : own * joints[joint.Parent];
        }
    }
}
