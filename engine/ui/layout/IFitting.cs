namespace Engine;

// An element whose content has a size. Axis 0 is the width, axis 1 the height.
interface IFitting
{
    Fit Fit { get; }

    bool Fits(int axis) => ((int)Fit >> axis & 1) != 0;

    /// <summary>The height is measured at the element's current width.</summary>
    float ContentSize(int axis);
}
