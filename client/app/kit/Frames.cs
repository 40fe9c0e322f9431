/// <summary>The frames in which menus open. Each holds one or more menus and shows one at a time.</summary>
static class Frames
{
    const float HeaderHeight = 66,
        ScreenHeaderHeight = 78;

    /// <summary>A centred window with icon, title and close button, over a darkened screen.</summary>
    public static SceneObject Window(string name, float width, float height, string icon, params SceneObject[] menus)
    {
        var title = Texts.Heading("", Place.Fill(79, 0, 76, 0));
        var header = new SceneObject("Header", Place.TopStrip(HeaderHeight)) { Kit.Icon(icon, Place.Left(26, 0, 42, 42)), title };
        var content = new SceneObject("Content", Place.Fill(24, HeaderHeight + 20, 24, 24));
        var frame = new OverlayMenu
        {
            contentContainer = content,
            titleText = title.Label,
            headerTransform = header,
        };
        frame.closeButton = Buttons.Close(Place.TopRight(16, 10, 46, 46), frame.CloseButton);
        var window = new SceneObject("Window", Place.Center(width, height)) { Kit.Piece("window"), header, frame.closeButton, content };
        return Create(name, frame, Motions.Window(), menus, Behind(frame.TapBlockerButton), window);
    }

    /// <summary>A small dialog, as high as its menu needs. It opens above all other frames.</summary>
    public static SceneObject Prompt(string name, float width, SceneObject menu)
    {
        var title = Texts.Heading("", Place.Center(width - 48, HeaderHeight), TextAlign.Center);
        bool hasTitle = menu.Find<OverlayContentMenu>()!.title != "";
        title.Active = hasTitle;
        var window = new SceneObject("Window", Place.Center(width, 0))
        {
            Kit.Piece(hasTitle ? "window" : "window-plain"),
            new Column
            {
                Fit = Fit.Height,
                Align = new(0.5f, 1),
                Spacing = 24,
                Padding = new(24, hasTitle ? 0 : 32, 24, 28),
            },
            title,
        };
        var frame = new OverlayMenu
        {
            contentContainer = window,
            titleText = title.Label,
            isAlwaysOnTop = true,
        };
        return Create(name, frame, Motions.Window(), [menu], Behind(frame.TapBlockerButton), window);
    }

    /// <summary>A notice over everything, which no player can close. It is no menu and stands on a canvas of its own.</summary>
    public static SceneObject Notice(
        string name,
        int order,
        float width,
        string icon,
        string heading,
        SceneObject text,
        SceneObject button
    ) =>
        new(name, Place.Fill())
        {
            new Canvas { Order = order },
            new Image { Color = Palette.Darkness },
            new SceneObject("Window", Place.Center(width, 0))
            {
                Kit.Piece("window-plain"),
                new Column
                {
                    Fit = Fit.Height,
                    Align = new(0.5f, 1),
                    Spacing = Space.Large,
                    Padding = new(32, 32, 32, 28),
                },
                Kit.Icon(icon, Place.Center(72, 72)),
                Texts.Heading(heading, Place.Center(width - 64, 30), TextAlign.Center),
                text,
                button,
            },
        };

    /// <summary>An invisible frame: the menu positions itself, and the rest of the screen stays usable.</summary>
    public static SceneObject Free(string name, SceneObject menu)
    {
        var content = new SceneObject("Window", Place.Fill());
        var frame = new OverlayMenu
        {
            contentContainer = content,
            isAlwaysOnTop = true,
            ignoreCloseAll = true,
        };
        return Create(name, frame, Motions.Window(), [menu], content);
    }

    /// <summary>A full-screen frame with a back button. The town is switched off behind it.</summary>
    public static SceneObject Screen(string name, params SceneObject[] menus)
    {
        var title = Texts.Title("", Place.Fill(92, 0, 520, 0));
        var content = new SceneObject("Content", Place.Fill(0, ScreenHeaderHeight, 0, 0));
        var frame = new OverlayMenu
        {
            contentContainer = content,
            titleText = title.Label,
            isFullScreen = true,
        };
        frame.closeButton = Buttons.Icon("back", Place.Left(20, 0, 54, 54), frame.CloseButton);
        var header = new SceneObject("Header", Place.TopStrip(ScreenHeaderHeight))
        {
            new Image { Color = Palette.Header },
            title,
            frame.closeButton,
        };
        return Create(name, frame, Motions.Screen(), menus, Backdrop.Create(Backdrop.Layer(Kit.PieceNamed("night"))), header, content);
    }

    /// <summary>Gives a full screen another backdrop than the night sky.</summary>
    public static SceneObject WithBackdrop(this SceneObject screen, SceneObject backdrop)
    {
        screen.Children[0].DestroyNow();
        screen.Add(new Image { Color = Palette.Night }); // covers what is behind until the picture is ready
        screen.Add(backdrop);
        backdrop.SiblingIndex = 0;
        return screen;
    }

    /// <summary>Puts the subtitle on a line of its own, above the title.</summary>
    public static SceneObject WithSubtitleAbove(this SceneObject screen, Color color)
    {
        var frame = screen.Find<OverlayMenu>()!;
        var title = frame.titleText!.Owner;
        float left = title.Place!.Offset.X - title.Place.Pivot.X * title.Place.Size.X;
        var subtitle = Texts.Name("", Place.TopLeft(left, 9, 560, 20), color: color, size: 14);
        title.Parent!.Add(subtitle);
        frame.subtitleText = subtitle.Label;
        return screen;
    }

    /// <summary>A frame with a look of its own, made of <c>layers</c> from back to front.</summary>
    public static SceneObject Create(string name, OverlayMenu frame, Animator motions, SceneObject[] menus, params SceneObject[] layers)
    {
        frame.canvasGroup = new();
        frame.titleText?.IsRich = true;
        frame.closeButton?.Active = false;
        foreach (var menu in menus)
            frame.contentContainer.Add(menu);
        var element = new SceneObject(name, Place.Fill()) { frame, frame.canvasGroup, motions };
        foreach (var layer in layers)
            element.Add(layer);
        element.Active = false;
        return element;
    }

    /// <summary>Darkens what is behind a window and keeps clicks from it.</summary>
    public static SceneObject Behind(Action tapped) =>
        new("Behind", Place.Fill())
        {
            new Image { Color = Palette.Darkness },
            new QuorvaleButton(tapped) { PressedScale = 1 },
        };
}
