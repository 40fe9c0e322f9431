namespace Engine;

/// <summary>In which directions an element is as large as what it shows.</summary>
[Flags]
public enum Fit
{
    None = 0,
    Width = 1,
    Height = 2,
    Both = Width | Height,
}

// An element whose content has a size. Directions are 0, the width, and 1, the height.
interface IFitting
{
    Fit Fit { get; }

    bool Fits(int axis) => ((int)Fit >> axis & 1) != 0;

    /// <summary>The height is that at the width that the element has.</summary>
    float ContentSize(int axis);
}
