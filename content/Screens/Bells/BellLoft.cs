/*
 * Builds the bell loft's flat screen as a template and attaches the three-dimensional stage, which
 * the other half of this partial class makes. The room comes first, then the bells with their
 * scroller, then the windows on a nearer layer called front, where PatientBell and PullScreen add
 * their own. All parts are tied to one QorSlotScene2, and most helpers return the component that
 * goes into one of its fields. Where a method takes two sets of coordinates, the first is for a
 * lying screen and the second for an upright one. Boards and number balls are separate templates,
 * handed over to be copied when the bells are known.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Bells;

/// <summary>The bell loft: one great bell in the middle with its board below it, the neighbours' rims at the edges.</summary>
internal static partial class BellLoft
{
    /// <summary>Of a board, in both aspects, and its distance from the lower edge of the screen.</summary>
    const float BoardWidth = 622, BoardUpright = 582, BoardLow = 204, BoardHigh = 478, Foot = 14;

    /// <summary>Of each number in the purse: ten digits.</summary>
    const float PurseWidth = 196;

    /// <summary>Behind everything that can be tapped, before the boards, and before the beam.</summary>
    const float GroundZ = 500, WindowZ = -560, HelpZ = -420;

    /// <summary>
    /// The order matters in places: the counters must exist before they are moved, the bells before
    /// their "Boards" child, and the desk and stage must be in place before Leaves reads their
    /// positions.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorSlotScene2), o =>
    {
        var loft = o.With<QorSlotScene2>();
        var window = o.Child("Window");
        loft.WindowBase = window.With<QorWindowBase>();
        loft.StagePrefab = Stage;
        var room = Room.Before(window, RoomLook.BellLoft, loft, nameof(loft.TapBackButton));
        (loft.CoinLabel, loft.UISlicedSpriteSymbol) = Counter(room, "Other", "ic_coin");
        (loft.TicketLabel, loft.TicketSprite) = Counter(room, "Tickets", "ic_ticket_red");
        // Beside the name of the room there is only one place when the device stands.
        const float right = -16 - PurseWidth / 2, below = -86;
        // Lying, the tickets stand left of the coins at -318 with a gap of 8; upright they move
        // under them, to -114 and 52 lower.
        var tickets = loft.TicketLabel.Transform.Parent!.Object.Both(right - PurseWidth - 8, -34, right, below);
        // There a little bell would show through.
        tickets.Box("pill", 0, 0, PurseWidth, 44, -1, "Ground");
        tickets.Box("pill", 0, 0, PurseWidth, 44, -2, "Lower");
        loft.HelpButton = room.Help(window.Edge("Help", AnchorSide.TopLeft).At(0, 0, HelpZ), Helps.Bells);
        room.Stage.Both(112, 26, 86, Foot + BoardHigh - 10, .7f, .9f);
        room.Figure("Wren");

        // Comes before the next line, which hangs the boards under the object of this scroller.
        loft.TapManager = Bells(room.Desk, loft);
        loft.mainFrameGroup = loft.TapManager.Object.Child("Boards").Transform;
        loft.mainFramePrefab = Board;
        // The desk sinks by 700 and the stage's parent goes 300 to the left, so the view is free
        // for the ringing.
        loft.Aside = [Leaves(room.Desk, 0, -700), Leaves(room.Stage.Transform.Parent!.Object, -300, 0)];

        // Shared by the windows below; at -560 it is nearer than the help button at -420.
        var front = room.Front.At(0, 0, WindowZ);
        loft.TicketInfo = Tickets(front.Child("AllTickets"));
        // Both numbers of the purse.
        foreach (var number in (ReadOnlySpan<Label>)[loft.CoinLabel, loft.TicketLabel])
            number.Transform.Parent!.Object.Child("Touch").At(0, 0, 2).Touch(PurseWidth, 50, loft, nameof(loft.TapOpenTicketInfo)).Clicks();
        // Takes the loft because the answer, yes or no, is passed on to it.
        loft.finalMessagePopUp = Question(front.Child("Question"), loft);
        // Before the mask of the pull, which takes all touches until it is over.
        loft.enjoySlotResultDialog = Result(front.Child("FunResult").At(0, 0, PullScreen.ListZ));
        loft.TutorialManager = Lesson(front.Child("Lesson"), loft);
        loft.ItemPreviewPrafab = PreviewRoom.Template;
        // The last two add their parts to the same loft and front, before the layer is set for the
        // whole tree.
        PatientBell.Furnish(loft, front);
        PullScreen.Furnish(loft, front);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A currency whose icon depends on the bell.</summary>
    static (Label Count, Sprite Picture) Counter(Room room, string name, string picture)
    {
        // The icon is found again by the picture's name, so the room must name the icon's object
        // after its picture; the sprite is returned because it changes with the bell.
        var count = room.Counter(name, picture, PurseWidth);
        return (count, count.Transform.Parent!.FindBelow(picture)!.Object.Get<Sprite>()!);
    }

    /// <summary>Out of the picture while a bell is rung.</summary>
    static PositionTween Leaves(SceneObject part, float x, float y) =>
        part.Slides(part.Transform.LocalPosition, part.Transform.LocalPosition + new Vector3(x, y, 0), .3f);

    /// <summary>The bells with their boards, and the component that scrolls them.</summary>
    static QorSlotScene2TapManager Bells(SceneObject desk, QorSlotScene2 loft)
    {
        // The component sits on the same object as the touch areas, arrows and balls, and they all
        // report to it.
        var bells = desk.Child("Bells").With<QorSlotScene2TapManager>();
        bells.SlotScene = loft;
        var o = bells.Object;
        // Wherever nothing else is, a finger takes the bells along.
        o.Child("Ground").At(0, 0, GroundZ).TakesAllTouches();
        // Who sees a bell and a rope reaches for them first.
        o.Child("Bell").At(0, 0, GroundZ - 1).Both(0, 385, 0, 800).Touch(250, 270, bells, nameof(bells.TapBell)).Clicks();
        // This and the bell's area lie one nearer than the ground, so a tap reaches them before
        // the ground takes it. Both call TapBell, and both move with the picture when the screen
        // is turned.
        o.Child("Rope").At(0, 0, GroundZ - 1).Both(236, 314, 247, 700).Touch(64, 190, bells, nameof(bells.TapBell)).Clicks();
        // Beside the board's upper edge when lying; upright the arrows close in from 352 to 124
        // and rise to 618, as the screen is narrower.
        bells.ArrowL = o.Button("ArrowL", Look.Blue, "◀", 0, 0, 56, bells, nameof(bells.TapArrowL), 76).Both(-352, 330, -124, 618);
        bells.ArrowR = o.Button("ArrowR", Look.Blue, "▶", 0, 0, 56, bells, nameof(bells.TapArrowR), 76).Both(352, 330, 124, 618);
        // The bells' own wood sounds.
        foreach (var arrow in (ReadOnlySpan<SceneObject>)[bells.ArrowL, bells.ArrowR])
            arrow.Get<QorUIButtonSound>()!.Enabled = false;
        (bells.SlotNumRoot, bells.BallInterval) = (o.Child("Balls").Both(0, Foot + BoardLow + 14, 0, 566).Transform, 26);
        // A ball starts with "dot", the picture also named as its small one, so it needs no change
        // until it becomes the current ball.
        bells.NumBallPrefab = Author.Template(nameof(QorNumBall), ball =>
        {
            var part = ball.With<QorNumBall>();
            (part.BigImage, part.SmallImage) = ("dot_on", "dot");
            part.Image = ball.Bit("dot", 0, 0, 22, 22);
            ball.Touch(30, 44, part, nameof(part.TapNumBall));
            ball.SetLayerTree((int)Layer.UI2D);
        });
        return bells;
    }

    /// <summary>
    /// The template for one bell's board. Texts and counts are left empty or at a first value here
    /// and are filled in through the component's fields.
    /// </summary>
    static Template Board { get; } = Author.Template(nameof(QorSlotFrameManager), root =>
    {
        var board = root.With<QorSlotFrameManager>();
        // The root stays free for scrolling while this child follows the aspect. The lower edge
        // remains 14 above the screen's: 116 - 102 when lying, 253 - 239 when upright.
        var o = root.Child("Board").Both(0, Foot + BoardLow / 2, 0, Foot + BoardHigh / 2);
        o.Sheet("sign", 0, 0, BoardWidth, BoardLow, -12).Stretches(BoardUpright, BoardHigh);
        // 38 smaller than the sign in both directions and both aspects, which leaves an even frame
        // of 19.
        o.Sheet("sheet", 0, 0, BoardWidth - 38, BoardLow - 38, -8).Stretches(BoardUpright - 38, BoardHigh - 38);
        // Sits over the upper edge, 20 above it when lying and 18 when upright, so it follows the
        // board's height.
        board.TimeLabel = o.Child("Until").Both(-228, BoardLow / 2 + 20, 146, BoardHigh / 2 + 18, 1.2f).Note("Note", "", 216);
        board.TimeBG = board.TimeLabel.Transform.Parent!.Object;

        // The words take the left half of a lying board and the upper half of an upright one;
        // "Ways" takes the other half. Both grow by half there, since the upright board is more
        // than twice as high.
        var words = o.Child("Words").Both(-146, 0, 0, 104, 1.5f);
        board.ItemName = words.Text("Name", "", 0, 55, 29, width: 276);
        board.Message = words.Text("Info", "", 0, 17, 17, Ink.Soft, 276, 2);
        // Four empty places, 68 apart and centred: -102, -34, 34 and 102.
        board.Featured = [.. Enumerable.Range(0, 4).Select(i => words.Child("Likely" + i).At((i - 1.5f) * 68, -38).Scaled(.6f, .6f).Transform)];

        var ways = o.Child("Ways").Both(146, 0, 0, -108, 1.5f);
        var promise = board.ItemInfoRoot = ways.Child("Promise");
        board.ItemIconRoot = promise.Child("Icon").At(-118, 50).Scaled(.36f, .36f).Transform;
        board.SlotCountLabel = promise.Text("Rings", "", -94, 50, 15, Ink.Soft, 134, 2, Pivot.Left);
        // The label is fetched from the finished button on the next line, so that its words can be
        // changed later.
        board.LineupButton = ways.Button("LineUp", Look.Blue, 2095680, 91, 50, 92, board, nameof(board.TapLineupButton), 40);
        board.LineupWords = board.LineupButton.GetBelow<Label>()!;

        // Two halves of 134 at -70 and 70 reach from -137 to 137 with 6 between them, exactly the
        // width of one whole button.
        const float half = 134, whole = 274, y = -24, h = 78;
        board.OneButton = Way("One", Look.Blue, ("Ring once", "1回鳴らす"), -70, half, nameof(board.Tap1RunButton));
        board.TenButton = Way("Ten", Look.Go, 2015023, 70, half, nameof(board.Tap10RunButton));
        // This one and the two after it lie on the same place as the pair above, so they are
        // alternatives: either the pair or one of the three should be shown.
        board.FreeButton = Way("Free", Look.Go, ("Ring once", "1回鳴らす"), 0, whole, nameof(board.TapFreeRunButton));
        board.TollButton = Way("Toll", Look.Go, ("Ring once", "1回鳴らす"), 0, whole, nameof(board.TapTollRunButton));
        board.EnjoyButton = Way("Enjoy", Look.Go, ("Ring", "鳴らす"), 0, whole, nameof(board.TapEnjoyRunButton));

        // Comes after the buttons and lies across the upper part of "Ways"; its label is found
        // below it for the text.
        var over = board.FinishOneTimeObject = ways.Patch("", 0, 46, 150).Turned(0, 0, 0);
        board.FinishSlotNumLabel = over.GetBelow<Label>()!;
        root.SetLayerTree((int)Layer.UI2D);

        // The buttons share height and row, so a change to y or h moves all five together. The
        // method is called by name on the board, which must have it.
        PriceButton Way(string name, Look look, ScreenText text, float x, float w, string call) =>
            ways.Pay(name, look, text, x, y, w, "ic_ticket_red", 1, 1, board, call, h);
    });

    /// <summary>Asks before a bell is rung. Where nothing can be skipped it is the smaller by that choice.</summary>
    static QorFinalMessagePopUp Question(SceneObject o, QorSlotScene2 loft)
    {
        var question = o.With<QorFinalMessagePopUp>();
        question.slotScene2 = loft;
        // The callback adds the parts from top to bottom: words, tickets, the choice of skipping,
        // buttons. Closing the card counts as the same "no" as the first button.
        question.Card(o, ("Ring the bell?", "鐘を鳴らしますか？"), nameof(question.TapSlotNO), card =>
        {
            question.CheckSlotLabel = card.Text("Words", "", 3, 26);
            question.ticketNum = card.Strip("Tickets", 34).Change("Tickets", ("Tickets", "チケット"), 0, 0, card.Inner, 0);
            question.Reveal = card.Reveal();
            card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapSlotNO)),
                ("Terms", Look.Blue, ("Terms", "くわしく"), nameof(question.OnClickKaiTokuBtn)),
                ("Yes", Look.Go, ("Ring", "鳴らす"), nameof(question.TapSlotOK)));
        });
        // Searches below the tween's object by name, so it can run only after the card is built.
        // Renaming a part above without changing it here would leave a null in the array.
        Transform[] Parts(params ReadOnlySpan<string> names) => [.. names.ToArray().Select(name => question.dlgTween.Transform.FindBelow(name)!)];
        // Three groups for the smaller form without the choice: the paper, what stands above the
        // choice, and what stands below it.
        question.windowTrans = Parts("paper");
        question.upTrans = Parts("ribbon", "Title", "Words", "Tickets");
        question.downTrans = Parts("Buttons");
        return question;
    }

    static TicketList Tickets(SceneObject o)
    {
        var tickets = o.With<TicketList>();
        // Tells the list which item its redraw count belongs to, while the pictures and uses are
        // fixed below.
        tickets.RedrawTicket = Items.RedrawTicket;
        tickets.Card(o, ("Your tickets", "チケット"), nameof(tickets.CloseDialog), card =>
        {
            // Each call adds one strip, with the picture and use at the left and an empty count at
            // the right. The count's label is returned, so the component can write the numbers in
            // later.
            tickets.Red = Kind("ic_ticket_red", ("Most bells", "たいていの鐘に"));
            tickets.White = Kind("ic_ticket_white", ("The Friends' Bell", "友の鐘に"));
            tickets.Gold = Kind("ic_ticket_gold", ("The Golden Bell", "金の鐘に"));
            tickets.Navigating = Kind("ic_ticket_navigating", ("The Ship's Bell, and lines to aim by", "船の鐘と、ねらいの線に"));
            tickets.Redraw = Kind("ic_redraw_ticket01", ("Another roll of the Patient Bell", "待つ鐘の鳴らし直しに"));
            tickets.Continue = Kind("ic_ticket_continue", ("To get up again in a battle", "戦いで立ち上がるために"));
            card.Buttons(tickets, ("Close", Look.Quiet, ("Close", "閉じる"), nameof(tickets.CloseDialog)));

            Label Kind(string picture, ScreenText use)
            {
                var strip = card.Strip(picture, 44);
                // Places are measured from the middle of the strip: half the inner width to the
                // left is its edge, and the picture's centre lies 24 inside it.
                strip.Pic(picture, 24 - card.Inner / 2, 0, 40, 40, name: "Picture");
                strip.Text("Use", use, 58 - card.Inner / 2, 0, 22, Ink.Body, card.Inner - 150, pivot: Pivot.Left);
                return strip.Text("Count", "", card.Inner / 2, 0, 26, Ink.Body, 84, pivot: Pivot.Right);
            }
        });
        return tickets;
    }

    /// <summary>The result of a draw for fun, as text.</summary>
    static QorEnjoySlotResultDialog Result(SceneObject o)
    {
        var result = o.With<QorEnjoySlotResultDialog>();
        result.Card(o, ("For you!", "どうぞ！"), nameof(result.OnNextButton), card =>
        {
            // Left empty, since what was drawn is known only after the ringing.
            result.resultLabel = card.Text("Things", "", 5);
            card.Buttons(result, ("Next", Look.Go, ("Thank you!", "ありがとう！"), nameof(result.OnNextButton)));
        });
        return result;
    }

    /// <summary>The tutorial of the first draw.</summary>
    static QorSloScene2TutorialManager Lesson(SceneObject o, QorSlotScene2 loft)
    {
        var lesson = o.With<QorSloScene2TutorialManager>();
        lesson.SlotScene = loft;
        // One finger for the whole lesson, kept in a field so that the lesson can move it to what
        // should be tapped.
        lesson.TutorialsArrow = o.Child("Finger").Finger();
        return lesson;
    }

    /// <summary>After the first pull in the older loft. It waits below the screen.</summary>
    public static PositionTween WayToDressingLoft(SceneObject o, Component target, string call)
    {
        // A little nearer than its parent's other parts. The button calls the method named by call
        // on target, so the caller must pass the name of a method that target really has.
        var body = o.Child("Window").At(0, 0, -20);
        body.Card(Kit.CardWidth, ("What now?", "次は？"), card =>
        {
            card.Text("Words", ("Let us see what your new companion can wear.", "新しい仲間に、似合うものを探しましょう。"), 2);
            card.Buttons(target, ("Equip", Look.Go, ("To the dressing loft", "衣装部屋へ"), call));
        });
        // The returned tween belongs to the caller, who has to play it to bring the card up.
        return body.WaitsBelow();
    }
}
