// A trophy with congratulations, shown in place of the progress once the last level is done.
static class SeasonCompleteNote
{
    public static SceneObject Create(Place place)
    {
        var rays = Kit.Rays(Place.Center(130, 130), speed: 8);
        var trophy = new SceneObject("Trophy", Place.Center(88, 88)) { rays, Kit.Icon("trophy", Place.Fill()) };
        var words = Stacks.Column(
            "Words",
            Place.Center(0, 84),
            Space.Tiny,
            Texts.Heading("SEASON COMPLETE", Place.Center(0, 30), color: Palette.Gold).Wide(),
            Texts.Paragraph("You have reached the last level. Well played!", color: Palette.Second, size: 15)
        );
        return Stacks.Row("Complete", place, Space.Medium, trophy, words.Wide());
    }
}
