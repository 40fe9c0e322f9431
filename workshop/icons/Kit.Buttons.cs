/*
 * Defines the button images and the colour sets they use. AddButtons calls Button once per size
 * and colour, and Button registers four states that share size, slices and lip. Raised paints them
 * from stacked rounded rectangles, with a pressed flag that moves the face down. RoundButton
 * builds a similar raised look from circles.
 */
using static Shapes;

// Buttons, each also as it looks under the pointer, pressed and disabled.
static partial class Kit
{
    /// <summary>
    /// Top and Base are the ends of the face's gradient, Lip is the thick edge below it and Rim the
    /// light line above it.
    /// </summary>
    record ButtonColours(string Top, string Base, string Lip, string Rim);

    static readonly ButtonColours GoldButton = new("#FFDF6B", "#FFB52B", "#D0761A", "#FFF3C4"),
        VioletButton = new("#8D78EE", "#6A54D2", "#43339A", "#BCAEFF"),
        RedButton = new("#FF8670", "#F4483F", "#A92435", "#FFC3B2"),
        GreenButton = new("#8CE06A", "#4FBA4C", "#2C7E3F", "#CBF5B0"),
        NightButton = new("#5B4A9C", "#43357F", "#2A2054", "#8774CF"),
        DisabledButton = new("#77709A", "#645D87", "#4A4468", "#918AB2");

    static void AddButtons()
    {
        Button("button-main", 96, 68, 20, [30, 34, 30, 30], GoldButton, 7);
        Button("button-second", 88, 56, 17, [28, 28, 28, 24], VioletButton, 6);
        Button("button-danger", 88, 56, 17, [28, 28, 28, 24], RedButton, 6);
        Button("button-confirm", 88, 56, 17, [28, 28, 28, 24], GreenButton, 6);
        Button("button-icon", 56, 56, 16, [22, 24, 22, 24], NightButton, 5);
        Button("button-close", 48, 48, 15, [18, 20, 18, 20], RedButton, 5);
        Button("button-plus", 34, 34, 11, [14, 14, 14, 14], GreenButton, 4);
        Add("button-icon-selected", 56, 56, [22, 24, 22, 24], ButtonIconSelected);
        Add(
            "focus",
            72,
            72,
            [32, 32, 32, 32],
            a => a.Add(Ring(0, 0, 72, 72, 25, Ink, 7)).Add(Ring(1.5f, 1.5f, 69, 69, 23.5f, "#FFFFFF", 4)),
            [7, 7, 7, 7]
        );
    }

    static void ButtonIconSelected(Drawing a)
    {
        // Size, radius and lip repeat those of button-icon, so the selected image can take its
        // place without a shift.
        Raised(a, 56, 56, 16, Lighter(VioletButton, .08f), 5, false);
        a.Add(Ring(3, 3, 50, 50, 13, "#FFD35C", 3));
    }

    static void Button(string name, float width, float height, float radius, int[]? slice, ButtonColours colours, int lip = 6)
    {
        // The local name hides the class's own Add, so that one has to be called as Kit.Add.
        void Add(string state, ButtonColours shown, bool pressed = false, bool gloss = true) =>
            Kit.Add(name + state, width, height, slice, a => Raised(a, width, height, radius, shown, lip, pressed, gloss));
        Add("", colours);
        Add("-hover", Lighter(colours, .13f));
        // The gradient now starts darker than it ends, which makes the face look sunken. Raised
        // doesn't read Rim when pressed.
        Add("-pressed", new(Mix(colours.Base, colours.Lip, .35f), colours.Base, colours.Lip, colours.Lip), pressed: true);
        Add("-disabled", DisabledButton, gloss: false);
    }

    /// <summary>
    /// The lip gets half the share, so it stays darker than the face and the button keeps its
    /// depth; the rim turns white.
    /// </summary>
    static ButtonColours Lighter(ButtonColours colours, float share) =>
        new(Mix(colours.Top, "#FFFFFF", share), Mix(colours.Base, "#FFFFFF", share), Mix(colours.Lip, "#FFFFFF", share * .5f), "#FFFFFF");

    /// <summary>
    /// Stacks ink, lip, rim, face and gloss. For height 68 and lip 7, the face ends at y 58 and the
    /// lip shows down to 65. Pressed, the top drops by 6 while the bottom stays at 68, and the face
    /// fills y 12 to 64, leaving 1 px of lip.
    /// </summary>
    static void Raised(Drawing a, float width, float height, float radius, ButtonColours colours, int lip, bool pressed, bool gloss = true)
    {
        float sunk = pressed ? lip - 1 : 0,
            face = height - 6 - lip; // 3 px ink line
        a.Add(Rectangle(0, sunk, width, height - sunk, radius, Ink));
        a.Add(Rectangle(3, 3 + sunk, width - 6, height - 6 - sunk, radius - 3, colours.Lip));
        if (!pressed)
            a.Add(Rectangle(3, 3, width - 6, face, radius - 3, colours.Rim));
        else
            a.Add(Rectangle(3, 3 + sunk, width - 6, height - 7 - sunk, radius - 3, colours.Lip));
        string fill = Downwards(a, colours.Top, colours.Base);
        a.Add(Rectangle(3, (pressed ? 6 : 5) + sunk, width - 6, pressed ? height - 10 - sunk : face - 2, radius - 4, fill));
        if (gloss)
        {
            string light = Downwards(a, "#FFFFFF", colours.Top);
            // The face * .18 limit is half the gloss height, so the corners can't be rounder than
            // a half circle. A radius below 8 would turn the corner negative.
            a.Add(Rectangle(8, 8 + sunk, width - 16, face * .36f, Math.Min(radius - 8, face * .18f), light, pressed ? .12f : .34f));
        }
    }

    /// <summary>
    /// The smallest disc has radius middle - 11, so diameter has to be above 22.
    /// </summary>
    static void RoundButton(string name, float diameter, ButtonColours colours) =>
        Add(
            name,
            diameter,
            diameter,
            null,
            a =>
            {
                float middle = diameter / 2;
                void Disc(float radius, string fill, float lower = 0) =>
                    a.Add($"<circle cx=\"{Num(middle)}\" cy=\"{Num(middle + lower)}\" r=\"{Num(radius)}\" fill=\"{fill}\"/>\n");
                Disc(middle, Ink);
                Disc(middle - 3, colours.Lip);
                // Raised by 2 and smaller by 2, the rim touches the top of the lip disc and leaves
                // the lip visible below.
                Disc(middle - 5, colours.Rim, -2);
                Disc(middle - 5.5f, Downwards(a, colours.Top, colours.Base), -.8f);
                Disc(middle - 10, colours.Lip);
                // Lowered by 1, the dark disc meets the lip-coloured one at the bottom and leaves
                // 2 px of it at the top, which reads as a hollow.
                Disc(middle - 11, Downwards(a, Mix(colours.Base, Deep, .45f), Mix(colours.Base, Deep, .2f)), 1);
            }
        );
}
