/// <summary>
/// Builds the speech bubble that PopUpMessage controls. Its row holds the announcer, a picture, the
/// text, a second picture, and the button with a placeholder of the same size. Create makes them
/// all and hands them to the component, whose ShowMessage switches them on or off for each message;
/// the announcer and the first picture never show together.
/// </summary>
static class PopUpMessageScreen
{
    public static SceneObject Create()
    {
        var figure = new SceneObject("Figure", Place.Bottom(-21, 0, 260, 400)) { new FigureImage("art/stage/herald") };
        figure.LocalScale = new(0.6f);
        figure.Skeleton.Set(0, "regular", loops: true);
        var announcer = new SceneObject("Herald", Place.Center(192, 84))
        {
            new SceneObject("Frame", Place.Fill(-20, -160, -20, -13)) { new Clip(), figure },
            new SceneObject("Portrait", Place.Fill(0, -80, 0, 0))
            {
                new TouchArea(),
                new ShowAfterNClicks { functionToCall = () => TownTutorialManager.instance?.ExitOutOfCurrentTutorialButton() },
            },
        };
        // Kept apart from its frame because ShowMessage sets the picture on this image but
        // switches the whole frame on or off.
        var image = new Image();
        var picture = FramedFace.Create(Place.Center(84, 84), image, Kit.Piece("portrait"));
        var text = Texts.Body("", Place.Center(0, 80), color: Palette.OnCream, size: 18);
        text.Add(new Sizing { Flexible = Vector2.UnitX });
        text.Add(
            new TalkingText
            {
                displayType = TalkingText.DisplayType.WordByWord,
                wordDelayDifference = 0.06f,
                wordFadeSpeed = 30,
            }
        );
        var auxillary = new SceneObject("Auxillary", Place.Center(84, 84)) { new Image { KeepsAspect = true } };
        var okay = Buttons.Second("Okay", Place.Center(130, 56));
        okay.Add(new AnswerKeys());
        // Must keep the button's size of 130 by 56: ShowOkayButton swaps one for the other, and a
        // difference would shift the row.
        var okayRoom = new SceneObject("Room", Place.Center(130, 56));
        // The width of 0 is only a start. StickTo sets 760, or 620 in a corner, at each message
        // and leaves the height of 116 alone.
        var menu = new SceneObject("PopUp", Place.Bottom(0, 0, 0, 116))
        {
            new PopUpMessage
            {
                text = text.Find<TalkingText>()!,
                picture = picture,
                image = image,
                auxillaryImage = auxillary.Image,
                okayButton = okay.Button,
                okayRoom = okayRoom,
                announcer = announcer,
                ignoreCloseAll = true, // the town stays usable beside it
                topY = -104, // room for the herald's hat
                bottomY = 12, // below the rooms' windows
            },
            new SceneObject("Bubble", Place.Fill())
            {
                Kit.Piece("tooltip"),
                new Row
                {
                    Padding = new(28, 16),
                    Spacing = 16,
                    Align = new(0.5f),
                },
                announcer,
                picture,
                text,
                auxillary,
                okay,
                okayRoom,
            },
        };
        return Frames.Free("PopUp", menu);
    }
}
