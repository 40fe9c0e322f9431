/// <summary>Shortcuts to the components of a kit element: <c>okay.Button.Action = …</c></summary>
static class ElementParts
{
    extension(SceneObject element)
    {
        public Label Label => Part<Label>(element);
        public Image Image => Part<Image>(element);
        public Button Button => Part<Button>(element);
        public Slider Slider => Part<Slider>(element);
        public MenuToggle Toggle => Part<MenuToggle>(element);
        public TextField Field => Part<TextField>(element);
        // Reached through the figure's image, so an element without a FigureImage throws.
        public Skeleton Skeleton => Part<FigureImage>(element).Skeleton;
    }

    /// <summary>
    /// Inactive elements are searched too, so a hidden part can be set up before it shows. A
    /// missing component throws here, naming the element, instead of returning null.
    /// </summary>
    static T Part<T>(SceneObject element)
        where T : Component =>
        element.FindBelow<T>(withInactive: true) ?? throw new InvalidOperationException($"\"{element}\" has no {typeof(T).Name}");
}
