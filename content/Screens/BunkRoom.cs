/*
 * Builds the templates of the party scene and of a row in its list of pets. Template opens the
 * room and fills it from back to front: the pulley with its shelves on the stage, tabs and pages
 * on the card, then two cards with questions. Each builder gets a parent object, hangs its parts
 * below it and stores them in fields of the scene's components, where the running scene finds
 * them. Buttons get a component and the name of the method to call on it. The pulley must exist
 * before the tabs, because it keeps them.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>The bunk room: parties on shelves, and a card about the one in the middle.</summary>
internal static partial class BunkRoom
{
    /// <summary>Depth in front of the shelves and the card.</summary>
    const float WindowZ = -560;

    /// <summary>From one shelf to the next, in the size of their own.</summary>
    const float PitchLying = 232, PitchUpright = 420;

    /// <summary>
    /// Distance between seats and also the width of their touch areas, so the five areas meet
    /// without a gap: centres at -176, -88, 0, 88 and 176.
    /// </summary>
    const float SeatStep = 88;

    /// <summary>Depth in front of the figures and behind the card.</summary>
    const float ShelfFront = -170;

    /// <summary>
    /// Ten parties share four shelf objects, so a shelf can't stand for one fixed party. The tabs
    /// are one to a party.
    /// </summary>
    const int Shelves = 4, Parties = 10;

    public static Template Template() => Author.Template(nameof(QorPartyScene), o =>
    {
        var scene = o.With<QorPartyScene>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BunkRoom, scene, nameof(scene.TapBack), isStageWide: true);
        scene.BackButton = room.Back;
        scene.HelpButton = room.Help(room.Back.Transform.Parent!.Object, Helps.Parties);
        scene.Tickets = room.Counter("Tickets", "ic_ticket_red");
        scene.Pulley = Pulley(room.Stage, scene);

        room.Card();
        scene.Pulley.Tabs = room.Tabs(scene, nameof(scene.TapTab), 0, [.. Enumerable.Range(1, Parties).Select(i => (ScreenText)$"{i}")]);
        // A builder's place in this array is cast to PARTY_TYPE and names its page, so the order
        // must follow the values of that enum. Each builder gets a copy of the room whose Desk is
        // its own page; the room itself keeps the shared desk, and so the pages become siblings on
        // it.
        scene.Pages = [.. new Action<Room, QorPartyScene>[] { Facts, Formation, Members, Pets }.Select((fill, i) =>
        {
            var page = room.Desk.Child(((QorPartyScene.PARTY_TYPE)i).ToString());
            fill(room with { Desk = page }, scene);
            return page;
        })];

        var front = room.Front.At(0, 0, WindowZ);
        scene.NameWindow = Name(front.Child("Name"), scene);
        scene.Extension = Extension(front.Child("NewShelf"), scene);
        (scene.SortFilterPrefab, scene.CharaInfoPrefab) = (MemberSortWindow.Template, MemberPanel.Template);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A pet of the list; the pool of its kind makes them.</summary>
    public static Template PetRow() => Author.Template(nameof(QorPetMenuButton), o =>
    {
        Pet(o, o.With<QorPetMenuButton>(), Room.Inner - 22, nameof(QorPetMenuButton.TapMenu));
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// Depth decides who gets a touch, the smaller z first: a seat at 40, the strip of a shelf at
    /// 130, and at 160 the ground, which is left with what misses both.
    /// </summary>
    static ShelfPulley Pulley(SceneObject stage, QorPartyScene scene)
    {
        const float height = 1300, ropes = 222;
        var o = stage.Child("Shelves").Both(34, 92, 0, 30, 1.32f);
        // Dragging beside the figures moves the ropes.
        o.Child("Ground").At(0, 0, 160).With<BoxCollider>(area => area.Size = new(2 * ropes + 40, height, 1));
        foreach (var x in (ReadOnlySpan<float>)[-ropes, ropes])
            o.Art<TiledSprite>("rope", x, 0, 12, height, -2).Object.At(x, 0, 150);
        return o.With<ShelfPulley>(pulley =>
        {
            (pulley.GoesDown, pulley.Lying, pulley.Upright) = (true, PitchLying, PitchUpright);
            // Flag and shelves hang below the strip, so moving it carries them together while
            // ropes and ground stay where they are.
            pulley.Strip = o.Child("Strip");
            pulley.Flag = pulley.Strip.Child("Flag").Transform;
            pulley.Flag.Object.Child("Cloth").At(-ropes + 6, -52, ShelfFront).Art<Sprite>("pennant", 0, 0, 44, 58, 8);
            pulley.Shelves = [.. Enumerable.Range(0, Shelves).Select(i => Shelf(pulley.Strip.Child("Shelf" + i), scene))];
        });
    }

    static QorPartyDeck Shelf(SceneObject o, QorPartyScene scene)
    {
        const float plank = -18, names = -30, front = ShelfFront;
        var shelf = o.With<QorPartyDeck>();
        var wood = o.Child("Plank").At(0, plank, 140);
        wood.Sheet("shelf", 0, 0, 468, 44);
        // Sits on the plank alone, so the seats don't tilt with it. It is disabled here and must
        // be enabled to run, from a tilt of 1.6 back to level.
        shelf.Shake = wood.With<RotationTween>(t =>
        {
            t.From = new(0, 0, 1.6f);
            t.To = default;
            t.Duration = .18f;
            t.Method = TweenMethod.BounceOut;
            t.Enabled = false;
        });
        o.Child("Touch").At(0, 40, 130).Touch(468, 170, scene, nameof(scene.TapSelectDeck));

        // Must be set before the seats: their names go below Places instead of below each seat,
        // and the code that builds the seats reads this field at once.
        shelf.Places = o.Child("Places");
        // The player sits in the middle.
        int[] order = [2, 0, 1, 3, 4];
        // The index is the seat's number, the value its place from the left. Seat 0 has place 2
        // and gets x = (2 - 2) * 88 = 0; seat 1 has place 0 and gets -176; seat 3 has place 3 and
        // gets 88. Seat 0 is also the larger one, 80 against 74.
        shelf.Seats = [.. order.Select((place, i) =>
        {
            var x = (place - 2) * SeatStep;
            var seat = o.Child(QorPartyScene.PlaceName + i).At(x, 16);
            seat.With<BoxCollider>(area => (area.Center, area.Size) = (new(0, 44, 40), new(SeatStep, 130, 1)));
            seat.Hear(ButtonTrigger.OnClick, scene, nameof(scene.TapSeat));
            return seat.With<ShelfSeat>(s =>
            {
                s.Clicks();
                s.Size = i == 0 ? 80 : 74;
                s.Who = shelf.Places.Text("Who" + i, "", x, names, 16, Ink.White, 86, 2);
                s.Who.Object.At(x, names, front);
                s.Pillow = seat.Child("Pillow").At(0, 2, 60);
                s.Pillow.Bit("pillow", 0, 0, 76, 40);
                s.Mark = seat.Child("Mark").At(0, 112, front);
                s.Mark.Bit("tassel", 0, 0, 30, 46, 8);
                s.Mark.Off();
            });
        })];

        // Paddles hang down before the shelf: on the rail in front of them all names can be read.
        o.Child("Rail").At(0, names, front + 4).Box("pill", 0, 0, 446, 38);
        shelf.DeckNO = o.Text("Number", "", 0, names, 17, Ink.White, 200);
        // The depth of the names, -170: four in front of the rail at -166, which would otherwise
        // cover the number.
        shelf.DeckNO.Object.At(0, names, front);
        shelf.DeckUpdateButton = o.Child("Price").At(0, 34, front);
        shelf.DeckUpdateButton.Sheet("tag", 0, 0, 114, 42, 1);
        shelf.DeckUpdateButton.Pic("ic_ticket_red", -24, 0, 28, 28, 2);
        shelf.DeckTicketNum = shelf.DeckUpdateButton.Text("Count", "", 16, 0, 23, Ink.Body, 56);

        // The five puffs share one growth and one fade on their parent. Both last half a second,
        // so the cloud is gone just as it reaches its full size.
        var dust = o.Child("Dust").At(0, 0, front).Off();
        foreach (var x in (ReadOnlySpan<float>)[-190, -96, 0, 96, 190])
            dust.Bit("puff", x, 0, 96, 75, 9, "Puff" + x);
        (shelf.Dust, shelf.DustFades) = (dust.Grows(new(.8f, .4f, 1), new(1.2f, 1.8f, 1), .5f), dust.Fades(.7f, 0, .5f));
        o.Off();
        return shelf;
    }

    static QorDeckNameChange Name(SceneObject o, QorPartyScene scene)
    {
        const int longest = 15;
        var name = o.With<QorDeckNameChange>();
        name.PartyScene = scene;
        name.Card(o, ("A name for the party", "パーティーの名前"), nameof(name.TapBackButton), card =>
        {
            name.InputName = card.Input("Name", longest, name, "").Refuses();
            // Buttons come back in the order given, so index 1 is Take, and the enter key is tied
            // to it. If a button is put before it, the index must change too.
            name.InputName.EnterButton = card.Buttons(name, ("Back", Look.Quiet, ("Cancel", "やめる"), nameof(name.TapBackButton)),
                ("Take", Look.Go, ("Take it", "決める"), nameof(name.TapNameChangeOK)))[1];
        });
        return name;
    }

    static DeckExtension Extension(SceneObject o, QorPartyScene scene)
    {
        var question = o.With<DeckExtension>();
        question.PartyScene = scene;
        question.Card(o, ("Another shelf", "新しい棚"), nameof(question.TapNOButton), card =>
        {
            question.PopUpLabel = card.Text("Words", "", 2, 26);
            question.HaveTicketNum = card.Strip("Tickets", 34).Change("Tickets", ("Red tickets", "赤チケット"), 0, 0, card.Inner, 0);
            var buttons = card.Buttons(question, ("No", Look.Quiet, ("Not now", "やめる"), nameof(question.TapNOButton)),
                ("Terms", Look.Blue, ("Terms", "くわしく"), nameof(question.OnClickKaiTokuBtn)),
                ("Yes", Look.Go, ("Open it", "開ける"), nameof(question.TapOKButton)));
            (question.NOButton, question._gobjKaiTokuBtn, question.OKButton) = (buttons[0], buttons[1], buttons[2]);
            var row = question.OKButton.Transform.Parent!.Object;
            // Hung in the row of the OK button and tied to the same method. With its centre at
            // Inner / 2 - 110 and a width of 220, it ends flush with the right edge.
            question.ShopButton = row.Button("Shop", Look.Go, ("To the tickets", "チケットへ"), card.Inner / 2 - 110, 0, 220, question,
                nameof(question.TapOKButton));
            // Reads OK but calls the method of No, so a tap takes the path of refusing, not that
            // of opening a shelf.
            question.OKButton2 = row.Button("Done", Look.Go, "OK", 0, 0, 220, question, nameof(question.TapNOButton));
        });
        return question;
    }
}
