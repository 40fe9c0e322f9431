using static Shapes;

// Icons for legends, friends and ranks.
static partial class InterfaceIcons
{
    static void AddSocial()
    {
        Add(
            "legends",
            a =>
            {
                a.Part(
                    Shape("M21 15C19 3 33 0 43 7C39 8 38 9 38 10C41 11 43 14 43 18C37 13 31 13 28 16Z"),
                    new("#FF7A4A", "#D13F2A", "#FFC79A")
                );
                a.Part(Rounded("M8 40V28C8 18 14 12.5 23 12.5S38 18 38 28V40L28 45H18Z", 2), Steel, -1, 2.6f);
                a.Fill(Rounded("M12 26.5H34V32L26 34.5V45H20V34.5L12 32Z", 1.5f), Ink);
                a.Part(Rounded("M20.5 11H25.5V20L23 23.5L20.5 20Z", 1.2f), Gold, 1.2f, 1.2f);
            }
        );
        Add(
            "customize",
            a =>
            {
                a.Part(Rounded("M17 6Q24 12 31 6L45 14L40 25L35 22.5V43H13V22.5L8 25L3 14Z", 2), new("#FF7FB0", "#C9478A", "#FFC8DE"));
                a.Part(Stroke("M17.5 7Q24 17 30.5 7", 3.6f), Cream, 1.3f, 1, 0).Part(Star(24, 28, 8.5f, 3.8f, 5, 1), Gold, 1.3f, 1.2f, .8f);
            }
        );
        Add(
            "strategy",
            a =>
            {
                a.Part(Rounded("M4 11L17 7L31 11L44 7V38L31 42L17 38L4 42Z", 1.5f), new("#FFE9BC", "#DDBB8A", "#FFF9E6"));
                a.Fill(Shape("M17 7L31 11V42L17 38Z"), "#B8946E", .35f);
                a.Part(Stroke("M12 32C24 34 18 19 30 19", 3.6f).Union(Rounded("M28 12L39 18.5L28 25.5Z", 1)), Red, 1.2f, 1, .7f);
                a.Part(Circle(12, 31.5f, 4.6f), Blue, 1.4f, 1.4f);
            }
        );
        Add(
            "add-friend",
            a =>
            {
                Bust(a, 19, 21, .98f, Cream);
                a.Part(Stroke("M36 23V39M28 31H44", 6.4f), Green, 2, 1.5f);
            }
        );
        Add(
            "share",
            a =>
            {
                a.Part(Stroke("M35 11L12 24L35 37", 4.6f), Dim with { Base = "#BFAEE6" }, -1, 1, 0);
                a.Part(Circle(35, 11, 7.4f), Cream).Part(Circle(12, 24, 7.4f), Cream).Part(Circle(35, 37, 7.4f), Cream);
            }
        );
        Add(
            "swap",
            a =>
            {
                var arrow = Stroke("M9 15H31", 7).Union(Rounded("M28 4L44 15L28 26Z", 2));
                a.Part(arrow, Red).Part(arrow.Turned(180), Blue);
            }
        );
        Add("sort", a => a.Part(Rounded("M6 13H42L24 39Z", 4), Gold));
        Add(
            "ranked",
            a =>
            {
                var wing = Shape("M18 15L3 9C2 15 4 19 8 21L4 22C5 27 8 29 12 30L9 32C12 37 17 37 21 35Z");
                a.Part(wing, Cream).Part(wing.Scaled(-1, 1), Cream);
                a.Part(Shield.Scaled(.7f, .92f), Gold, 1.8f).Part(Shield.Scaled(.47f, .66f), Red, 1.2f, 1.6f, 0);
                a.Part(Star(24, 23, 7.6f, 3.4f, 5, 1), Cream, 0, .9f, 0);
            }
        );
        foreach (var (name, metal) in new[] { ("gold", Gold), ("silver", Silver), ("bronze", Bronze) })
            Add(
                "medal-" + name,
                a =>
                {
                    var tail = Rounded("M14 26L7 41L14 40L18 45.5L25 30Z", 1);
                    a.Part(tail, Violet, 1.2f, 1.4f).Part(tail.Scaled(-1, 1), Violet, 1.2f, 1.4f);
                    a.Part(Star(24, 21, 19.5f, 16.2f, 14, 1.6f), metal, 1.2f, 1.5f);
                    a.Part(Circle(24, 21, 12.4f), new(metal.Shade, metal.Light, Mix(metal.Shade, Ink, .25f)), 0, 1, 1.2f);
                }
            );
    }
}
