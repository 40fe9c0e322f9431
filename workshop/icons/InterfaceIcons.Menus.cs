/*
 * Draws the icons of the menus: AddCommands holds those on buttons, AddPlaces those for where the
 * menus lead. Each name is paired with a drawing method, or with a single expression where one
 * shape is enough, and becomes a file name under ui/icons. Shapes are laid down from back to front
 * on a field about 48 wide, and many overlap on purpose to hide seams. Strokes that should look
 * like one piece are united before they are drawn.
 */
using static Motifs;
using static Shapes;

// Icons of buttons and of what the menus lead to.
static partial class InterfaceIcons
{
    static void AddCommands()
    {
        // Uniting the two strokes makes one shape of the cross; as two parts, the second would lie
        // visibly over the first.
        Add("close", a => a.Part(Stroke("M13 13L35 35", 9).Union(Stroke("M35 13L13 35", 9)), Cream));
        Add("back", a => a.Part(Stroke("M24 10L10.5 24L24 38", 8.4f).Union(Stroke("M12 24H38", 8.4f)), Cream));
        Add("next", a => a.Part(Stroke("M17 9L32 24L17 39", 9), Cream));
        Add("plus", a => a.Part(Stroke("M24 11V37", 9.6f).Union(Stroke("M11 24H37", 9.6f)), Cream));
        Add("check", a => a.Part(Stroke("M10 25L20 35L38 13.5", 9), Green));
        Add("refresh", Refresh);
        Add("search", Search);
        Add("edit", Edit);
        Add("swap", Swap);
        Add("sort", a => a.Part(Rounded("M6 13H42L24 39Z", 4), Gold));
        Add("share", Share);
        Add("exit", Exit);
        Add("fullscreen", a => a.Part(Stroke("M8 18V8H18M30 8H40V18M40 30V40H30M18 40H8V30", 6.6f), Cream));
        Add("settings", Settings);
        Add("sound", Sound);
        Add("sound-off", SoundOff);
        Add("music", Music);
        Add("language", Language);
    }

    static void Refresh(Drawing a)
    {
        a.Part(Stroke("M38.5 16A17 17 0 1 0 40 29", 7), Cream);
        // The head covers the arc's start at (38.5, 16), so the line seems to grow out of it.
        a.Part(Rounded("M44.5 5V22H27.5Z", 1.4f), Cream);
    }

    static void Search(Drawing a)
    {
        a.Part(Stroke("M29 29L39.5 39.5", 8.6f), Cream);
        // A ring with a real hole, not a disc, so that the glass below it can be half clear and
        // show the background. The handle starts at (29, 29), about 12.7 from the centre, and is
        // hidden under the ring between 8.2 and 14.5.
        a.Part(Circle(20, 20, 14.5f).Without(Circle(20, 20, 8.2f)), Cream);
        a.Fill(Circle(20, 20, 8.2f), "#8FD6FF", .5f);
    }

    static void Edit(Drawing a)
    {
        a.Part(Shape("M30 8L40 18L17 41L5.5 42.5L7 31Z"), Gold);
        // The red end shares the edge from (30, 8) to (40, 18) with the yellow shaft. Move those
        // two points in both paths, or a gap opens.
        a.Part(Shape("M30 8L33 5Q36 2.5 39 5L43 9Q45.5 12 43 15L40 18Z"), Red);
        // The lead has the shaft's point at (5.5, 42.5) as its own and is painted over it.
        a.Fill(Rounded("M5.5 42.5L6.2 36.6L11.4 41.8Z", .4f), Ink);
    }

    static void Swap(Drawing a)
    {
        // One arrow serves for both directions: the second is the first turned by half a circle,
        // so the two match whatever is changed here.
        var arrow = Stroke("M9 15H31", 7).Union(Rounded("M28 4L44 15L28 26Z", 2));
        a.Part(arrow, Red).Part(arrow.Turned(180), Blue);
    }

    static void Share(Drawing a)
    {
        // The line's corners are the centres of the three discs, which are drawn afterwards and
        // cover its ends and its bend. The changed Dim is a copy.
        a.Part(Stroke("M35 11L12 24L35 37", 4.6f), Dim with { Base = "#BFAEE6" }, -1, 1, 0);
        a.Part(Circle(35, 11, 7.4f), Cream).Part(Circle(12, 24, 7.4f), Cream).Part(Circle(35, 37, 7.4f), Cream);
    }

    static void Exit(Drawing a)
    {
        a.Part(Shape("M26 6H10Q6 6 6 10V38Q6 42 10 42H26V35H14V13H26Z"), Cream);
        // The arrow comes after the frame and leaves through its open right side, so it must stay
        // on top.
        a.Part(Stroke("M21 24H38", 7).Union(Stroke("M32 14L42 24L32 34", 7)), Cream);
    }

    static void Settings(Drawing a)
    {
        var wheel = Circle(24, 24, 13.4f);
        // Eight teeth at 45 degrees make the full circle, so another number needs another angle:
        // 360 divided by it. A tooth's foot is at y = 14 and the disc's top at 10.6, so they
        // overlap and unite without a gap.
        for (int i = 0; i < 8; i++)
            wheel = wheel.Union(Rounded("M18.6 14L20.4 3.6H27.6L29.4 14Z", 1.4f).Turned(45 * i));
        // The hole is cut from the finished wheel and leaves it clear, so the background shows
        // through the middle.
        a.Part(wheel.Without(Circle(24, 24, 6)), Cream);
    }

    static void Sound(Drawing a)
    {
        a.Part(Rounded("M5 17H13L25 6V42L13 31H5Z", 2.6f), Cream);
        a.Part(Stroke("M31 17C34 21 34 27 31 31", 4.8f), Cream);
        a.Part(Stroke("M37.5 11C43 18.5 43 29.5 37.5 37", 4.8f), Cream);
    }

    static void SoundOff(Drawing a)
    {
        // The same speaker path as in Sound. Change both together, or the two icons no longer
        // match.
        a.Part(Rounded("M5 17H13L25 6V42L13 31H5Z", 2.6f), Cream);
        a.Part(Stroke("M32 18.5L43 29.5", 5).Union(Stroke("M43 18.5L32 29.5", 5)), Red);
    }

    static void Music(Drawing a)
    {
        // Stems, beam and both heads become one shape first, so no edges show where they join.
        a.Part(
            Stroke("M17.5 36V11L39 6.5V31", 5, true)
                .Union(Shape("M15 9L41.5 3.8V13.8L15 19Z"))
                .Union(Ellipse(12.5f, 37, 7.4f, 6))
                .Union(Ellipse(34, 32.5f, 7.4f, 6)),
            Cream
        );
    }

    static void Language(Drawing a)
    {
        // The grid is one path drawn in one go. It is not quite opaque, and separate lines would
        // look brighter where they cross.
        a.Part(Circle(24, 24, 19), Blue);
        a.Line(
            "M24 6C15 14 15 34 24 42M24 6C33 14 33 34 24 42M24 6V42M6.5 24H41.5M9.5 14.5C18 18 30 18 38.5 14.5M9.5 33.5C18 30 30 30 38.5 33.5",
            "#FFFFFF",
            2.3f,
            .95f
        );
    }

    static void AddPlaces()
    {
        Add("home", Home);
        Add("shop", Shop);
        Add("book", Book);
        Add("bag", Bag);
        Add("news", News);
        Add("mail", Mail);
        Add("chat", Chat);
        Add("spectate", Spectate);
        Add("training", Training);
        Add("lock", Lock);
        Add("info", Info);
        Add("warning", Warning);
    }

    static void Home(Drawing a)
    {
        // The chimney and the wall come before the roof, which covers the chimney's foot and the
        // wall's upper edge at 21. The door is drawn last, on the wall.
        a.Part(Box(31, 8, 6, 12, 1.4f), Wood);
        a.Part(Shape("M10 21H38V40Q38 43 35 43H13Q10 43 10 40Z"), Cream);
        a.Part(Rounded("M24 4L45 23.5L41.5 27.5H6.5L3 23.5Z", 2), Red);
        a.Part(Shape("M19.5 43V34A4.5 4.5 0 0 1 28.5 34V43Z"), Wood, 1.3f, 1, .8f);
    }

    static void Shop(Drawing a)
    {
        a.Part(Box(9, 20, 30, 22, 2.5f), Wood);
        a.Part(Box(14, 26, 9, 9, 1.5f), new("#8FD6FF", "#4F9AD0", "#D5F2FF"), 1.2f, 1, 0);
        a.Part(Box(27, 26, 8, 16, 1.5f), new("#7A4526", "#5A3018", "#97593A"), 1.2f, 1, 0);
        string[] s =
        {
            "M10 6H17V19A5.5 5.5 0 0 1 5 19Z",
            "M17 6H24V19A4.5 4.5 0 0 1 15 19Z",
            "M24 6H31L33 19A4.5 4.5 0 0 1 24 19Z",
            "M31 6H38L43 19A5.5 5.5 0 0 1 33 19Z",
        };
        // The awning's lower edge is four arcs that meet at x = 34, 24 and 14. It is painted red
        // as a whole, and the two cream stripes below go over it with the same corner points, so a
        // change to the arcs must be made in all three paths.
        a.Part(Shape("M10 6H38L43.5 19A5 5 0 0 1 34 20.5A5 5 0 0 1 24 20.5A5 5 0 0 1 14 20.5A5 5 0 0 1 4.5 19Z"), Red, -1, 1.6f, 0);
        a.Fill(Shape("M17 6H24V20.5A5 5 0 0 1 14 20.5Z"), "#FFF6EA");
        a.Fill(Shape("M31 6H38L43.5 19A5 5 0 0 1 34 20.5Z"), "#FFF6EA");
        a.Line("M10 7.2H37.6", "#FFFFFF", 1.6f, .6f);
    }

    static void Book(Drawing a)
    {
        // Only this book's copy of Violet gets the two new colours. The strip of pages reaches to
        // x = 41, one past the cover's edge at 40, and so stands out a little.
        a.Part(Box(7, 5, 33, 38, 4), Violet with { Base = "#7D5BD0", Shade = "#53389C" });
        a.Part(Box(11, 36, 30, 7, 2.5f), Cream, 1.3f, 1.4f, 0);
        a.Fill(Box(12.5f, 5, 3.4f, 30), "#53389C");
        a.Part(Star(10, 4, 4, 1, 27, 20), Gold, 1.4f, 1.6f, 1);
    }

    static void Bag(Drawing a)
    {
        // The handle ends at y = 15, below the body's top at 13, so the body drawn next hides its
        // ends. The flap goes over the body and the buckle over the flap.
        a.Part(Stroke("M16 15C16 3 32 3 32 15", 4.4f), Wood);
        a.Part(Shape("M11 13H37Q40 13 41 18L43 36Q43.5 43 36 43H12Q4.5 43 5 36L7 18Q8 13 11 13Z"), Wood);
        a.Part(Shape("M10 13H38Q40.5 14 41 18C38 28 31 30 24 30S10 28 7 18Q7.5 14 10 13Z"), new("#D08C52", "#A8693C", "#EDB27C"), 1.2f);
        a.Part(Box(19.5f, 25, 9, 9.5f, 2.5f), Gold, 1.4f, 1.4f, 1);
    }

    static void News(Drawing a)
    {
        // The back sheet comes first; its left part lies under the front sheet, which reaches to x
        // = 36.
        a.Part(Rounded("M34 15H43V38Q43 42 39 42H30Z", 2), Dim);
        a.Part(Box(5, 6, 31, 36, 4), Cream);
        a.Part(Box(10, 11.5f, 21, 10, 2), Blue, 0, 1.4f, 0);
        foreach (var y in new[] { 27f, 33f })
            a.Line($"M11.5 {Num(y)}H29.5", Ink, 2.8f, .85f);
    }

    static void Mail(Drawing a)
    {
        a.Part(Box(4.5f, 9, 39, 30, 4.6f), Cream);
        a.Line("M7.5 13.5L21.6 25.5Q24 27.3 26.4 25.5L40.5 13.5", Ink, 3);
    }

    static void Chat(Drawing a)
    {
        // The bubble and its tail are united, so no edge runs between them. The tail starts at y =
        // 28, well inside the bubble, which ends at 34.
        a.Part(Box(5, 7, 38, 27, 11).Union(Shape("M12 28L10 43L26 32Z")), Cream);
        foreach (var x in new[] { 15f, 24f, 33f })
            a.Fill(Circle(x, 20.5f, 2.9f), Ink);
    }

    static void Spectate(Drawing a)
    {
        // From the white of the eye inwards; the small light comes last, off the middle, or the
        // iris and pupil would hide it.
        a.Part(Shape("M3.5 24C9 14 16 9.5 24 9.5S39 14 44.5 24C39 34 32 38.5 24 38.5S9 34 3.5 24Z"), Cream);
        a.Part(Circle(24, 24, 9.6f), Blue, 1.2f);
        a.Fill(Circle(24, 24, 4.6f), Ink);
        a.Fill(Circle(21, 20.6f, 2.6f), "#FFFFFF");
    }

    static void Training(Drawing a)
    {
        // The post and the crossbar come first and run behind the body, which leaves only the arms
        // and the foot in sight.
        a.Part(Box(20.5f, 34, 7, 11, 2), Wood);
        a.Part(Box(3.5f, 20, 41, 7, 3.2f), Wood);
        a.Part(Shape("M14 18Q24 15 34 18L36 33Q36 38 31 38H17Q12 38 12 33Z"), new("#F0C878", "#C4924A", "#FFE6A8"));
        a.Part(Circle(24, 27.5f, 7), Red, 1.4f, 0);
        a.Fill(Circle(24, 27.5f, 3.2f), "#FFF6EA");
        a.Part(Shape("M16.5 10A7.5 7.5 0 0 1 31.5 10C31.5 14 29 17.5 24 17.5S16.5 14 16.5 10Z"), Cream);
    }

    static void Lock(Drawing a)
    {
        // The shackle's ends at y = 24 are behind the body, which begins at 20.5 and has to be
        // drawn after it.
        a.Part(Stroke("M14.5 24V16C14.5 4.5 33.5 4.5 33.5 16V24", 6.2f), Steel);
        a.Part(Box(8, 20.5f, 32, 23, 5.5f), Gold);
        a.Fill(Circle(24, 29.5f, 3.6f).Union(Shape("M22.4 30H25.6L26.6 37.5H21.4Z")), Ink);
    }

    static void Info(Drawing a)
    {
        a.Part(Circle(24, 24, 19), Blue);
        a.Fill(Circle(24, 14.5f, 3.4f).Union(Box(20.9f, 20.5f, 6.2f, 16, 2.6f)), "#FFFFFF");
    }

    static void Warning(Drawing a)
    {
        a.Part(Rounded("M24 2L46 43H2Z", 6), Gold);
        // The dot and the bar are united and filled once, as in Info, so the sign is one shape in
        // one colour.
        a.Fill(Circle(24, 35, 3).Union(Shape("M20.8 15.5Q24 13 27.2 15.5L26 28.5Q24 30 22 28.5Z")), Ink);
    }
}
