using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Rooms;

/// <summary>
/// An empty room of the Bellhouse: wall, rug and light, the beam with the back button, the title and the currencies. All parts are anchored to the
/// view's corners, so that they are visible on every screen.
/// </summary>
/// <param name="Stage">Place on the rug for figures' feet.</param>
/// <param name="Front">The middle of the screen; parent of windows over the room.</param>
/// <param name="Desk">The centre of the card: on the right half of a wide screen, on the lower half of an upright one.</param>
internal sealed record Room(RoomLook Look, SceneObject Front, SceneObject Stage, SceneObject Desk, QorBackButton Back, SceneObject Purse)
{
    /// <summary>Size of the card, in both aspects.</summary>
    public const float CardWidth = 582, CardLying = 478, CardUpright = 630;

    /// <summary>Distance between the card's paper and its edge, and width of its content.</summary>
    public const float Rim = 13, Inner = 530;

    /// <summary>Between the card and the edges of the screen.</summary>
    public const float Side = 20, Foot = 16;

    /// <summary>Upright, buttons above a list have this height, and the list begins lower to make room.</summary>
    public const float ThumbHeight = 66, Thumb = 22;

    /// <summary>Height of a figure's feet above the middle of the rug.</summary>
    public const float Feet = 4;

    /// <summary>Size of figures when the screen stands.</summary>
    const float UprightFigure = .82f;

    /// <summary>An inhabitant whose hat would reach behind the beam of an upright room.</summary>
    const string WithFeather = "Quill";
    const float LowerFigure = .91f;

    /// <summary>Figures are thick: nothing else may stand between the wall and the card, and the beam lies before them.</summary>
    const float WallZ = 600, StageZ = 200, BeamZ = -420;

    float purseWidth = 16;

    /// <param name="title">Title of one of several screens in the same room.</param>
    /// <param name="isStageWide">There is more on the stage than one figure.</param>
    public static Room Open(SceneObject o, RoomLook look, Component screen, string back, ScreenText? title = null, bool isStageWide = false)
    {
        const float middle = -Side - CardWidth / 2, upright = -307;
        // The wall stands right before everything behind the screen.
        o = o.Child("Room").At(0, 0, -WallZ);
        var floor = o.Edge("Floor", AnchorSide.BottomLeft);
        var longWall = Wall(floor, look.Lying, RoomWall.Long, RoomWall.Short, isUpright: false);
        var wall = Wall(floor, look.Upright, RoomWall.Short, RoomWall.Long, isUpright: true);
        var (rugLying, rugUpright) = (RoomWall.Rug(isUpright: false), RoomWall.Rug(isUpright: true));
        var (left, right) = (floor.Child("Fit"), o.Edge("Right", AnchorSide.BottomRight).Child("Fit"));
        var (stage, desk) = (left.Child("Slide"), right.Child("Slide"));
        o.With<RoomFit>(fit =>
        {
            (fit.Stage, fit.IsStageWide) = (left, isStageWide);
            fit.Desk = right;
            fit.Wall = wall;
            (fit.LongWall, fit.LongWallLength, fit.Rug) = (longWall, RoomWall.Long, rugLying);
            fit.Middle = new(-upright, rugUpright.Y);
        });
        o.With<RoomEntrance>(entrance =>
        {
            (entrance.Slides, entrance.Pitch) = ([stage.SlideIn(-150, 0), desk.SlideIn(0, -90)], look.Pitch);
            if (screen is RoomScreen room)
                (room.Entrance, room.Bell) = (entrance, Waiting(o));
        });

        o.Edge("Top", AnchorSide.Top).At(0, 0, BeamZ + 20).Bit("beam", 0, -22, 1540, 60, 0, "Beam");
        return new(look, o.Child("Front"),
            stage.Child("Stage").At(0, 0, StageZ).Both(rugLying.X, rugLying.Y, rugUpright.X, rugUpright.Y, UprightFigure),
            desk.Child("Desk").Both(middle, Foot + CardLying / 2, upright, Foot + CardUpright / 2), Heading(o, title ?? look.Title, screen, back),
            o.Edge("TopRight", AnchorSide.TopRight).Child("Purse").At(0, 0, BeamZ));
    }

    /// <summary>The card of a room alone, over another screen, with the way back beside it.</summary>
    public static Room Over(SceneObject body, RoomLook look, Component window, string call)
    {
        var corner = body.Child("Corner").Both(-CardWidth / 2 - 48, 200, -250, CardUpright / 2 + 86);
        var back = corner.Button("Back", Content.Look.Back, "◀", 0, 0, 68, window, call, 56).With<QorBackButton>();
        var room = new Room(look, body, body, body.Child("Desk"), back, body);
        room.Card();
        return room;
    }

    /// <summary>The content of a card on another screen, which brings card and way back itself.</summary>
    public static Room Page(SceneObject desk) => new(RoomLook.PostHatch, desk, desk, desk, null!, desk);

    /// <summary>
    /// The beam with the way back, the name and the purse, before a view that the screen brings itself. Its desk stands on the lower edge, in the
    /// middle, and the inhabitant on the left of it.
    /// </summary>
    public static Room Before(SceneObject o, RoomLook look, RoomScreen screen, string back)
    {
        o = o.Child("Room");
        var (stage, desk) = (o.Edge("Left", AnchorSide.BottomLeft).Child("Slide"), o.Edge("Floor", AnchorSide.Bottom).Child("Slide"));
        (screen.Entrance, screen.Bell) = (o.With<RoomEntrance>(entrance =>
            (entrance.Slides, entrance.Pitch) = ([stage.SlideIn(-250, 0), desk.SlideIn(0, -250)], look.Pitch)), Waiting(o));
        o.Edge("Top", AnchorSide.Top).At(0, 0, BeamZ + 20).Bit("beam", 0, -22, 1540, 60, 0, "Beam");
        return new(look, o.Child("Front"), stage.Child("Stage"), desk.Child("Desk"), Heading(o, look.Title, screen, back),
            o.Edge("TopRight", AnchorSide.TopRight).Child("Purse").At(0, 0, BeamZ));
    }

    /// <summary>The player's stock of a currency. The first one is at the edge: it is the currency of this room.</summary>
    public Label Counter(string name, string icon, float? w = null)
    {
        const float gap = 8;
        // These can have ten digits.
        var width = w ?? (icon is "ic_coin" or "ic_medal" or "ic_shell" ? 196 : 136);
        var x = -purseWidth - width / 2;
        purseWidth += width + gap;
        return Purse.Counter(name, icon, x, -34, width);
    }

    /// <summary>The button for a page of help: beside the name of the room, or below the way back when the screen stands.</summary>
    /// <param name="corner">The upper left one of the screen.</param>
    public QorHelpButton Help(SceneObject corner, int page)
    {
        var place = corner.Child("Place").Both(440, -36, 46, -102);
        Back.Beside = place.Get<QorScreenRotationStretch>()!;
        return place.HelpButton(0, 0, page);
    }

    /// <summary>The figure on the rug: the inhabitant, by an English name, or the one that the screen shows.</summary>
    public RoomFigure Figure(string host = "")
    {
        Stage.Bit("shade", 0, Feet, 154, 48, 0, "Shade").Object.At(0, Feet, 150);
        return Stage.Child("Figure").At(0, Feet).With<RoomFigure>(figure =>
        {
            if (host != "")
                (figure.HostJob, figure.HostWeapon) = (Units.Named(host).Job, Units.Named(host).WeaponId);
            if (host == WithFeather)
                figure.Size *= LowerFigure;
            // Turning it needs room for a finger.
            figure.Object.With<BoxCollider>(area => (area.Center, area.Size) = (new(0, 110, 60), new(250, 260, 1)));
        });
    }

    public void Card() => Desk.Card(Look, CardWidth, CardLying, CardUpright);

    /// <summary>Tabs on the card's upper edge.</summary>
    public RoomTabs Tabs(Component screen, string call, int open, params ScreenText[] names)
    {
        const float above = 17;
        return Desk.Child("Tabs").Both(0, CardLying / 2 + above, 0, CardUpright / 2 + above + RoomKit.HigherTab / 2)
            .Tabs(Look, CardWidth - 48, screen, call, open, names);
    }

    /// <summary>A strip of the card, by the distance of its middle from the upper edge of the paper in both aspects.</summary>
    public SceneObject Strip(string name, float lying, float? upright = null, float size = 1) =>
        Desk.Child(name).Both(0, CardLying / 2 - Rim - lying, 0, CardUpright / 2 - Rim - (upright ?? lying), size);

    /// <summary>A strip with buttons above a list. They are added with <see cref="RoomKit.ThumbButton"/>.</summary>
    public SceneObject Head(float lying, string name = "Head") => Strip(name, lying, lying + Thumb / 2);

    /// <summary>
    /// A scrolled area between two distances from the edges of the paper. Its parts need <see cref="DragContents"/> to be draggable.
    /// </summary>
    public SceneObject List(string name, float top, float foot)
    {
        const float bar = 14;
        float lying = CardLying - 2 * Rim - top - foot, upright = CardUpright - 2 * Rim - top - foot;
        var place = Strip(name, top);
        var panel = place.Child("Window").Cuts(new(0, -lying / 2, Inner, lying), new(0, 10));
        panel.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, -lying / 2, Inner, lying), new(0, -upright / 2, Inner, upright)));
        var drag = panel.Object.With<DraggablePanel>(d => d.OnlyIfNeeded = true);
        // Between the rows, too.
        place.Child("Drag").At(0, 0, 3).Both(0, -lying / 2, 0, -upright / 2).With<BoxCollider>(area => area.Size = new(Inner, upright, 1))
            .Object.With<DragContents>(back => back.Panel = drag);
        drag.VerticalBar = place.Child("Side").Both(Inner / 2 + 1, -lying / 2, Inner / 2 + 1, -upright / 2).ScrollBar(0, 0, lying);
        drag.VerticalBar.Background!.Object.With<QorScreenRotationStretch>(turn => (turn.scaleStretch, turn.scaleH, turn.scaleV) =
            (true, new(bar, lying - 20, 1), new(bar, upright - 20, 1)));
        place.With<ListSide>(side => side.List = drag);
        return panel.Object;
    }

    /// <summary>The last strip: other ways on the left, the one orange button on the right.</summary>
    public SceneObject Footer(string name = "Buttons")
    {
        const float high = 58;
        return Desk.Child(name).Both(0, high - CardLying / 2, 0, high - CardUpright / 2);
    }

    /// <summary>The painting for one aspect; the other one is out of the way.</summary>
    static SceneObject Wall(SceneObject floor, string painting, float w, float h, bool isUpright)
    {
        var wall = floor.Child(isUpright ? "Upright" : "Lying").At(0, 0, WallZ);
        wall.Painting(painting, 0, 0, w, h).Get<Sprite>()!.Pivot = Pivot.BottomLeft;
        wall.IsSeen(lying: !isUpright, upright: isUpright);
        return wall;
    }

    static WaitingBell Waiting(SceneObject o) => o.Child("Waiting").With<WaitingBell>(waiting =>
    {
        waiting.Bell = waiting.Object.Child("Bell").Off();
        waiting.Bell.Art<Sprite>("reel_bell", 0, 0, 44, 44, 9);
        waiting.Bell.With<RotationTween>(t =>
        {
            t.From = new(0, 0, -20);
            t.To = new(0, 0, 20);
            t.Duration = 0.25f;
            t.Style = TweenStyle.PingPong;
            t.Method = TweenMethod.EaseInOut;
        });
    });

    static QorBackButton Heading(SceneObject o, ScreenText title, Component screen, string call)
    {
        const int ends = 70, letter = 14, left = 42;
        var corner = o.Edge("TopLeft", AnchorSide.TopLeft).At(0, 0, BeamZ);
        return corner.Button("Back", Content.Look.Back, "◀", 52, -36, 68, screen, call, 56).With<QorBackButton>(back =>
        {
            (back.DefaultTitleSize, back.DefaultTitleNum) = (ends + (int)(2 * RoomArt.Margin), letter);
            var name = title.ToString();
            back.TitleBase = back.Object.Sheet("board", left - RoomArt.Margin, 0, ends + letter * name.Sum(c => c < 0x100 ? 1 : 2), 48, 0, "Board");
            back.TitleBase.Pivot = Pivot.Left;
            back.TitleLabel = back.Object.Text("Title", title, left + 30, 2, 25, Ink.White, pivot: Pivot.Left);
        });
    }
}
