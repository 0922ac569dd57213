/*
 * Builds the windows that a player meets at a bell with redraws: the rolls to choose from, the
 * questions before ringing again or keeping one, the notice that rolls are waiting, and the list
 * of what was kept. Furnish is the way in. It gives each window a child of the front object at a
 * fixed depth and stores the finished component in the loft, which also gets the line-ups of both
 * sorts of bell. The windows that ask or choose get the loft in return, so that their tap methods
 * can reach it. Reveal stands apart as a piece that any card can take in.
 */
using Vantoria.Content.Rooms;
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Content.Screens.Bells;

/// <summary>The windows of a bell with redraws.</summary>
internal static class PatientBell
{
    const float MaskZ = -20, WindowZ = -40;

    /// <summary>The rolls lie in front of the dark of a pull, questions about them in front of its list, and line-ups in front of all.</summary>
    const float ChoiceZ = -440, QuestionZ = -700, LineupZ = -800;

    /// <summary>From one line to the next. The neighbours' ends are seen beside the one in the middle.</summary>
    const float LinePitch = 640;

    /// <summary>Most rolls that a bell gives.</summary>
    const int MostRolls = 11;

    /// <summary>Hangs all of them, and the line-ups of all bells, into the loft.</summary>
    public static void Furnish(QorSlotScene2 loft, SceneObject front)
    {
        loft.slotRedrawResultSelectDialog = Choice(front.Child("Rolls").At(0, 0, ChoiceZ), loft);
        loft.redrawMessagePopUp = Question(front.Child("RingAgain").At(0, 0, QuestionZ), loft);
        loft.slotRedrawDecideConfirmPopup = Decision(front.Child("KeepRoll").At(0, 0, QuestionZ), loft);
        loft.slotRedrawRedumeConfirmPopUp = Next(front.Child("NextRolls").At(0, 0, QuestionZ), loft);
        // This one gets no loft, unlike the four above it.
        loft.slotRedrawResultDialog = Kept(front.Child("Kept").At(0, 0, QuestionZ));
        loft.SlotLineupInfo = LineupWindow.Bell(front.Child("LineUp").At(0, 0, LineupZ));
        loft.SlotRedrawLineupInfoList = LineupWindow.Redraw(front.Child("PatientLineUp").At(0, 0, LineupZ));
    }

    /// <summary>The two choices below the question before a draw.</summary>
    public static RevealChoice Reveal(this Card card)
    {
        var place = card.Strip("Reveal", 56);
        // Each check takes half of the card's width, centred a quarter to either side of the
        // middle.
        var w = card.Inner / 2;
        return place.With<RevealChoice>(choice =>
        {
            choice.Skips = place.Check("Skip", ("Open all at once", "すぐにすべて開ける"), -w / 2, 0, w, choice, "");
            choice.Lists = place.Check("List", ("Then show a list", "そのあと一覧を見る"), w / 2, 0, w, choice, "");
            // The label is looked up below the check that the line before has made, so these two
            // cannot change places.
            choice.ListWords = choice.Lists.Object.GetBelow<Label>()!;
        });
    }

    static QorSlotRedrawResultSelectDialog Choice(SceneObject o, QorSlotScene2 loft)
    {
        var choice = o.With<QorSlotRedrawResultSelectDialog>();
        (choice.slotScene2, choice.ItemPreviewPrafab, choice.mainFramePrefab) = (loft, PreviewRoom.Template, Line());
        // No method is named for a tap on the dark, whereas the line-ups pass GoBack. Here the
        // buttons lead on.
        choice.ma = o.Mask("Mask", MaskZ);
        var body = o.Child("Body").At(0, 0, WindowZ);

        var head = body.Child("Head").Both(0, 234, 0, 356);
        head.Sheet("board", 0, 0, 250, 50);
        choice.Heading = head.Text("Roll", "", 0, 2, 26, Ink.White, 190);

        var strip = body.Child("Lines").Both(0, 198, 0, 290);
        choice.Pages = strip.With<PageStrip>(pages => (pages.Strip, pages.Lying, pages.Upright) = (strip.Child("Strip"), LinePitch, LinePitch));
        // A flat area behind the lines, 4 further back, which takes touches that fall between the
        // things. At 1400 it is wider than two pitches of 640, so it also covers the ends of the
        // neighbours.
        strip.Child("Back").At(0, -120, 4).With<BoxCollider>(area => area.Size = new(1400, 290, 1));
        // The arrows name choice.Pages as their target, so the strip has to be set before them.
        choice.Pages.ArrowL = Arrow("ArrowL", "◀", -1);
        choice.Pages.ArrowR = Arrow("ArrowR", "▶", 1);
        // One dot for each roll there can be; how many are in use is not decided here.
        choice.Dots = body.Child("Place").Both(0, -74, 0, -14).Dots(0, 0, 1, 0, MostRolls);

        var board = body.Child("Board").Both(0, -222, 0, -176, 1);
        board.Sheet("sign", 0, 0, 662, 136, -12).Stretches(590, 136);
        board.Sheet("sheet", 0, 0, 626, 100, -8).Stretches(554, 100);
        choice.Ribbon = board.Child("Ribbon").At(0, 82).Note("Note", "", 560, 1, 0);
        // Upright, the row shrinks to .88 because the sheet does too. The three buttons reach from
        // -296 to 296, which is 592, and .88 of that is about 521, within the 554 of the narrower
        // sheet.
        var ways = board.Child("Ways").Both(0, 0, 0, 0, .88f);
        ways.Button("LineUp", Look.Blue, ("Chances", "確率"), -226, 0, 140, choice, nameof(choice.TapSlotRedrawLineup), 60);
        choice.RedrawButton = ways.Pay("Again", Look.Blue, ("Ring again", "鳴らし直す"), -43, 0, 200, "ic_redraw_ticket01", 1, 0, choice,
            nameof(choice.TapSlotRedrawSelectRedraw), 76);
        ways.Button("Keep", Look.Go, ("Keep this one", "これに決める"), 183, 0, 226, choice, nameof(choice.TapSlotRedrawSelectDecide), 76);
        choice.dlgTween = body.WaitsBelow();
        return choice;

        // Side is -1 or 1 and mirrors the place: 322 from the middle when lying, 262 when upright,
        // where the screen is narrower.
        SceneObject Arrow(string name, string sign, int side) =>
            body.Button(name, Look.Blue, sign, 0, 0, 52, choice.Pages, nameof(choice.Pages.TapArrow), 70).Both(side * 322, 74, side * 262, -16);
    }

    /// <summary>Two ropes, from which the things of a roll hang.</summary>
    static Template Line() => Author.Template("RollLine", o =>
    {
        // Things in one roll, and so pegs on one line. MostRolls has the same value but counts
        // rolls, so the two may change separately.
        const int most = 11;
        const float down = 130, drop = 62, length = 562;
        // A rope is drawn 12 wide and 562 high, then turned by 90 degrees so that its length runs
        // across. The second hangs 130 below the first.
        for (var rope = 0; rope < 2; rope++)
            o.Child("Rope" + rope).At(0, -rope * down).Turned(0, 0, 90).Art<TiledSprite>("rope", 0, 0, 12, length, -4);
        // The line gets the measures for spreading its pegs. Width is 10 less than the rope, so
        // 552, and six pegs at a pitch of 106 span 530 of it.
        o.With<QorSlotRedrawResultSelectFrameManager>(line =>
        {
            (line.Down, line.Pitch, line.Width) = (down, 106, length - 10);
            // The pegs are all made at the middle of the line. What is kept is the transform of
            // the thing, 62 below the pin, so moving pin and thing together means moving its
            // parent.
            line.ItemIconTransforms = [.. Enumerable.Range(0, most).Select(i =>
            {
                var peg = o.Child("Peg" + i);
                peg.Bit("pin", 0, -6, 18, 18, 9);
                return peg.Child("Thing").At(0, -drop).Transform;
            })];
        });
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Asks before a redraw ticket is spent.</summary>
    static QorSlotRedrawMessagePopUp Question(SceneObject o, QorSlotScene2 loft)
    {
        var question = o.With<QorSlotRedrawMessagePopUp>();
        question.slotScene2 = loft;
        // Closing the card and answering "Not now" call the same method, so both count as a no.
        question.Card(o, ("Ring again?", "鳴らし直しますか？"), nameof(question.TapSlotRedrawNO), card =>
        {
            card.Text("Words", ("A new roll joins those that hang there.", "新しいくじが、いまのくじに加わります。"), 2);
            question.redrawTime = card.Strip("Rolls", 34).Change("Rolls", ("Rolls left", "残り回数"), 0, 0, card.Inner, 0);
            question.ticketNum = card.Strip("Tickets", 34).Change("Tickets", ("Redraw tickets", "鳴らし直しチケット"), 0, 0, card.Inner, 0);
            question.Reveal = card.Reveal();
            card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapSlotRedrawNO)),
                ("OK", Look.Go, ("Ring again", "鳴らし直す"), nameof(question.TapSlotRedrawOK)));
        });
        return question;
    }

    static QorSlotRedrawDecideConfirmPopUp Decision(SceneObject o, QorSlotScene2 loft)
    {
        const int heading = 2015154;
        var question = o.With<QorSlotRedrawDecideConfirmPopUp>();
        question.slotScene = loft;
        question.Card(o, heading, nameof(question.TapCloseButton), card =>
        {
            // Starts empty and is kept in a field, because the words depend on the roll that is
            // being decided.
            question.messageLabel = card.Message("Message", "", 2, 26);
            card.Buttons(question, ("No", Look.Quiet, ("Look again", "もう一度見る"), nameof(question.TapCloseButton)),
                ("OK", Look.Go, ("Keep it", "決める"), nameof(question.TapOkButton)));
        });
        return question;
    }

    static QorSlotRedrawRedumeConfirmPopUp Next(SceneObject o, QorSlotScene2 loft)
    {
        const int heading = 2015129, message = 2015130;
        var next = o.With<QorSlotRedrawRedumeConfirmPopUp>();
        next.slotScene = loft;
        // The name for closing is empty, which leaves the OK button as the one way on that is
        // wired here.
        next.Card(o, heading, "", card =>
        {
            card.Message("Message", message, 3, 26);
            card.Buttons(next, ("OK", Look.Go, ("To the rolls", "くじを見る"), nameof(next.TapOkButton)));
        });
        return next;
    }

    static QorSlotRedrawResultDialog Kept(SceneObject o)
    {
        return ResultList.Build<QorSlotRedrawResultDialog>(o, (kept, card) =>
        {
            var words = card.Strip("Words", 58);
            // Despite its name label1 is the object that holds the tick. The tick covers 4 to 44
            // from the left edge, and the centred words leave 50 free on either side, so they do
            // not touch.
            kept.label1 = words.Child("Tick").At(-card.Inner / 2 + 24, 0);
            kept.label1.Bit("tick", 0, 0, 40, 40);
            kept.label2 = words.Text("First", "", 0, 13, 25, width: card.Inner - 100);
            kept.label3 = words.Text("Second", "", 0, -15, 19, Ink.Soft, card.Inner - 100);
        });
    }
}
