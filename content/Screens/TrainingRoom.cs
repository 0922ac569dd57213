/*
 * Builds the template of the room where companions are trained. Template opens the room and makes
 * three pages on the same card, the list, the training and the weapons, and gives each to the
 * scene as a node. After that come the things that stand in front: the status window, the question
 * before many levels are bought, the message and the show of an evolution. The training page must
 * be made before these, because two of them are handed to its frame. Which page is seen is left to
 * the scene.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Equipment.Hub;
using Vantoria.Game.Screens.Party.Members;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>The bunk room, where companions are trained: a list of all, a rope for the level of one, and the list of weapons.</summary>
internal static class TrainingRoom
{
    const int Title = 2009005;

    /// <summary>Windows and the white screen of an evolution stand before the room.</summary>
    const float WindowZ = -560, WhiteZ = -900;

    /// <summary>Depth in front of the beam.</summary>
    const float HelpZ = -1030;

    /// <summary>Of the column with the rope, on the left of the paper; the rest is beside it.</summary>
    const float RopeWidth = 104, Gap = 10, Width = Room.Inner - RopeWidth - Gap, Middle = (RopeWidth + Gap) / 2;

    /// <summary>
    /// The scene's component comes first, since the buttons of all pages are bound to its methods
    /// or lead back to it through Parent.
    /// </summary>
    public static Template Template() => Author.Template(nameof(QorNPCUpgradeEquipScene), o =>
    {
        var scene = o.With<QorNPCUpgradeEquipScene>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.BunkRoom, scene, nameof(scene.TapBack), Title);
        (scene.BackButtonScr, scene.Gold) = (room.Back, room.Counter("Gold", "ic_coin"));
        scene.HelpButton = room.Help(window.Edge("Help", AnchorSide.TopLeft).At(0, 0, HelpZ), Helps.Companions);
        // Gives the scene its figure and the hopping, both on a node of their own on the stage.
        room.Hopping(scene);
        // The note has one place for the screen lying, 182 and 336, and one for it upright, 200
        // and 70.
        var sale = room.Stage.Child("Sale").At(0, 0, -10).Both(182, 336, 200, 70);
        scene.SupporterTicker = sale.With<QorItemEquipUpgradeSupporterTicker>(ticker =>
        {
            ticker.TickerLabel = sale.Note("Note", "", 158, lines: 3, tilt: 3);
            // The root is the node just above the label, which Note has made; the ticker gets hold
            // of the whole note this way.
            ticker.TickerRoot = ticker.TickerLabel.Transform.Parent!.Object;
        });
        room.Card();

        scene.ListPage = Page(room, "List", page => List(scene, page));
        // Page runs the fill at once, so UpgradeFrame is set when this line is done. The lines for
        // the windows below rely on that.
        scene.LVUPPage = Page(room, "Training", page => scene.UpgradeFrame = Training(scene, page));
        scene.EquipPage = Page(room, "Weapons", page => scene.NPCEquipChange = Weapons(scene, page));

        // Everything that opens over the pages hangs on this node, and so shares its depth of
        // -560.
        var front = room.Front.At(0, 0, WindowZ);
        scene.UpgradeFrame.StatusPopupScr = StatusWindow.Add(front);
        scene.UpgradeFrame.MaxLevelUpConfirmationDialog = Question(front.Child("Question"), scene.UpgradeFrame);
        scene.raised = front.Raised();
        // The white counts its depth from the front, not from the room: -900 on top of -560 makes
        // -1460, nearer than the windows beside it.
        scene.Grown = Growing(front.Child("Growing").At(0, 0, WhiteZ));
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// Lends the builder a copy of the room whose desk is the new node. All that it lays down hangs
    /// on this one node, so the scene can show or hide the page as a whole.
    /// </summary>
    static SceneObject Page(Room room, string name, Action<Room> fill)
    {
        var page = room.Desk.Child(name);
        fill(room with { Desk = page });
        return page;
    }

    /// <summary>
    /// The page with all companions: the list, the message for an empty filter, and a footer with
    /// the count and two buttons.
    /// </summary>
    static void List(QorNPCUpgradeEquipScene scene, Room page)
    {
        scene.List = page.Members("Members", 8, 92);
        scene.List.Nothing = page.Desk.Nothing("no_hook", ("Nobody passes this filter.", "この条件の仲間はいません。"), 0, 20, 420);
        var foot = page.Footer();
        // Caption and count stand one above the other, both beginning 6 from the left inner edge.
        // At 88 wide they end at 94, before the button for gifts.
        foot.Text("CountCaption", ("Shown", "表示中"), -Room.Inner / 2 + 6, 14, 16, Ink.Soft, 88, pivot: Pivot.Left);
        scene.MemberNum = foot.Text("Count", "", -Room.Inner / 2 + 6, -10, 22, Ink.Body, 88, pivot: Pivot.Left);
        // This button is kept by the scene, so that it can be changed later; the one for sorting
        // is only made.
        scene.GiftButton = foot.Button("Gifts", Look.Ok, ("Gifts", "贈り物"), -76, 0, 150, scene, nameof(scene.TapGiftButton), 64);
        foot.Button("Sort", Look.Blue, ("Order and filters", "並べ替えと絞りこみ"), 135, 0, 250, scene, nameof(scene.TapSortFilterButton), 64);
        scene.SortFilterPrefab = MemberSortWindow.Template;
    }

    /// <summary>
    /// The page for one companion: the rope on the left, and beside it the column with name,
    /// values, skill, weapon and traits. The frame sits on the page's own node and is returned for
    /// the windows that need it.
    /// </summary>
    static QorNPCUpgradeFrame Training(QorNPCUpgradeEquipScene scene, Room page)
    {
        var frame = page.Desk.With<QorNPCUpgradeFrame>();
        frame.Parent = scene;
        frame.Rope = Rope(page);
        // Who fills the upper part of the column. The pairs are heights for the screen lying and
        // upright; the weapon's strip continues them at 247 and 314.
        page.Who(frame, Middle, Width, values: (113, 134), skill: (181, 226));

        // The column takes what the rope leaves. Middle is (104 + 10) / 2 = 57, so the left edge
        // lies 114 from the paper's inner edge, and the right edge falls exactly on the other
        // inner edge.
        const float left = Middle - Width / 2, right = Middle + Width / 2;
        var weapon = page.Strip("Weapon", 247, 314);
        weapon.Sheet("tray", Middle, 0, Width, 62, -6).Stretches(Width, Room.ThumbHeight + 10);
        frame.ItemIcon = weapon.Child("Icon").At(left + 34, 0).Scaled(.54f, .54f).With<IconPlace>();
        frame.WeaponLabel = weapon.Text("Name", "", left + 68, 11, 21, width: 220, pivot: Pivot.Left);
        frame.WeaponParam = weapon.Text("Power", "", left + 68, -14, 18, Ink.Soft, 220, pivot: Pivot.Left);
        // The button's own sprite is read just below as the look for "can change", so the button
        // has to be made first.
        frame.EquipChangeButton = weapon.ThumbButton("Change", Look.Blue, ("Change", "持ち替え"), right - 62, 0, 108, frame,
            nameof(frame.TapEquipChangeButton), 48)
            .Get<ImageButton>()!;
        (frame.CanChange, frame.CannotChange) = (frame.EquipChangeButton.NormalSprite, "btn_quiet");

        // Both lists of traits have the same place, so only one of them can be read at a time.
        frame.CharacteristicInfoScr = Traits("Traits", 297, 384);
        // Those of little ones that open with gifts: the others have theirs among the rest.
        frame.CharacteristicInfoPlusScr = Traits("LaterTraits", 297, 384);
        frame.Reason = page.Strip("Reason", 361, 456).Text("Why", "", left + 4, 0, 16, Ink.Soft, 296, pivot: Pivot.Left);
        // Price makes the footer with the orange button and returns it, so this one goes into the
        // same footer. The orange one reaches from -10 to 260, this one from -260 to -40, which
        // leaves 30 between them.
        frame.Highest = page.Price(frame)
            .Button("Highest", Look.Blue, ("As far as it goes", "上げられるだけ"), -150, 0, 220, frame, nameof(frame.MaxButtonTap), 64).Rests();
        return frame;

        // Three side by side.
        QorCharacteristicInfo Traits(string name, float lying, float upright) => page.Strip(name, lying, upright).Child("List").At(left + 66, 0)
            .Scaled(.87f, .87f).With<QorCharacteristicInfo>(list => (list.trXInterval, list.trYInterval) = (158, -40));
    }

    /// <summary>It hangs along the left edge of the paper, between the two ends that are pulled.</summary>
    static LevelRope Rope(Room page)
    {
        const int knots = 9;
        // Length of the whole rope lying and upright, height of each end, and the middle of the
        // rope's column, which puts its left side on the paper's inner edge.
        const float lying = 350, upright = 504, end = 46, x = RopeWidth / 2 - Room.Inner / 2;
        // Half the length is taken off, so that the upper end stays 6 below the paper's upper edge
        // in both positions, and the rope only grows downwards.
        var o = page.Desk.Child("Rope").Both(x, Room.CardLying / 2 - Room.Rim - 6 - lying / 2, x, Room.CardUpright / 2 - Room.Rim - 6 - upright / 2);
        var rope = o.With<LevelRope>();
        o.Sheet("tray", 0, 0, RopeWidth, lying, -7).Stretches(RopeWidth, upright);
        // Between the knots it is pulled, too.
        o.With<BoxCollider>(area => (area.Center, area.Size) = (new(0, 0, 2), new(RopeWidth, lying, 1)));
        // What is seen between the two ends, with 6 to spare at each: 350 - 92 - 12 = 246 lying,
        // 504 - 92 - 12 = 400 upright.
        const float seen = lying - 2 * end - 12, seenUpright = upright - 2 * end - 12;
        // The cut hides knots and numbers that pass behind the ends. As with the cover of the
        // book, the component below holds the size for either position.
        var window = o.Child("Window").Cuts(new(0, 0, RopeWidth, seen), new(0, 10));
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, 0, RopeWidth, seen), new(0, 0, RopeWidth, seenUpright)));
        // The cord always has the upright length of 504; the cut shortens it, so it needn't be
        // stretched.
        window.Object.Art<TiledSprite>("rope", -24, 0, 12, upright, -3, "Cord");
        (rope.Knots, rope.Numbers) = (new Sprite[knots], new Label[knots]);
        // Knot and number with the same index belong together. All are made in the middle of the
        // window, and their places along the cord are left to LevelRope.
        for (var i = 0; i < knots; i++)
        {
            var knot = window.Object.Bit("loop", -24, 0, 40, 30, 2, "Knot" + i);
            // Each knot calls the same TapKnot. Its touch area is 1.6 * 40 = 64 wide and .9 * 30 =
            // 27 high, wider than the picture but a little lower.
            knot.Object.Hear(ButtonTrigger.OnClick, rope, nameof(rope.TapKnot));
            // The sprite's size is the node's scale.
            knot.Object.With<BoxCollider>(area => area.Size = new(1.6f, .9f, 1));
            (rope.Knots[i], rope.Numbers[i]) = (knot, window.Object.Text("Level" + i, "", 20, 0, 21, Ink.Soft, 46));
        }

        // The chosen level stands before the rope, and can be written.
        rope.Input = o.Child("Chosen").At(0, 0, -4).Input("Level", 0, 0, 88, 3, rope, nameof(rope.OnItemNumToNuseSubmit));
        rope.Input.Numbers = rope.Input.StartsAnew = true;
        (rope.Input.Label!.Pivot, rope.Input.Label.Transform.LocalPosition) = (Pivot.Center, new(0, 0, rope.Input.Label.Transform.LocalPosition.Z));
        // The highest level has three digits.
        (rope.Input.Label.Transform.LocalScale, rope.Input.Label.LineWidth) = (new(30, 30, 1), 88);
        // The side is 1 for the upper end and -1 for the lower; it turns the same distance into a
        // place above or below the middle.
        rope.Up = End("Up", "▲", 1, nameof(rope.PressUp));
        rope.Down = End("Down", "▼", -1, nameof(rope.PressDown));
        return rope;

        ImageButton End(string name, string sign, int side, string call)
        {
            // The ends lie flush with the rope: lying, the middle is at (350 - 46) / 2 = 152, and
            // 23 more make 175, half the length. The button itself has an empty call, as the
            // component below does the calling.
            var button = o.Child(name + "Place").At(0, 0, -4).Both(0, side * (lying - end) / 2, 0, side * (upright - end) / 2)
                .Button(name, Look.Blue, sign, 0, 0, RopeWidth - 8, rope, "", end);
            button.With<QorCasinoButtonHoldPress>(hold =>
            {
                hold.boxColider = button.Get<BoxCollider>()!;
                // The calls go by name to the rope's node, so PressUp, PressDown and Release have
                // to stay methods of a component there.
                hold.target = rope.Object;
                hold.functionNamePress = call;
                hold.functionNameRelease = nameof(rope.Release);
                hold.interval = .07f;
            });
            // The rope itself creaks.
            button.Get<QorUIButtonSound>()!.Enabled = false;
            return button.Get<ImageButton>()!;
        }
    }

    /// <summary>
    /// The page for choosing a weapon: tabs, the facts of the chosen one, the grid of all, and the
    /// footer with the button to carry it.
    /// </summary>
    static QorNPCEquipChange Weapons(QorNPCUpgradeEquipScene scene, Room page)
    {
        var weapons = page.Desk.With<QorNPCEquipChange>();
        (weapons.Parent, weapons.elementHelpID) = (scene, Helps.Companions + 2);
        weapons.Tabs = page.Tabs(weapons, nameof(weapons.TapTab), 0, ("Tools", "道具"), ("Elements", "属性"), ("Awakened", "目覚めた姿"));

        const float left = -Room.Inner / 2;
        // The tray is 108 high around 60 and so reaches from 6 to 114; the grid begins at 122,
        // below it. Whoever makes the tray higher has to move the grid, too.
        var head = page.Strip("Chosen", 60);
        head.Sheet("tray", 0, 0, Room.Inner, 108, -6);
        // In spite of its type, this is no window in front but a strip of the page, and so is
        // always there with it.
        var facts = weapons.ItemConfirmationDialog = head.With<QorNPCItemConfirmationDialog>();
        facts.ItemIcon = head.Child("Icon").At(left + 56, 0).Scaled(.86f, .86f).With<IconPlace>();
        // Words begin 112 from the left, beside the icon. The width of Inner - 130 lets them end
        // 18 before the right edge.
        facts.ItemName = head.Text("Name", "", left + 112, 37, 24, width: Room.Inner - 130, pivot: Pivot.Left);
        facts.Param = head.Text("Power", "", left + 112, 14, 18, Ink.Soft, Room.Inner - 130, pivot: Pivot.Left);
        // These are placed by their middle: 49 with the same width begins at 114, nearly in line
        // with the words above.
        facts.DiffParam = head.Change("Attack", ("Attack", "攻撃"), 49, -10, Room.Inner - 130, 0);
        facts.Health = head.Change("Health", "HP", 49, -36, Room.Inner - 130, 0);

        weapons.List = page.Grid("Weapons", 122, 92);
        weapons.RemoveIcon = DressingLoft.TakesOff(page, "no_hook", ("own one", "もとの物"));
        var foot = page.Footer();
        foot.Button("Sort", Look.Blue, ("Turn the order", "並びを逆に"), -140, 0, 220, weapons, nameof(weapons.TapSortButton), 64);
        // The facts keep this button, but a touch goes to the page's component, which has the
        // method for it.
        facts.EquipButton = foot.Button("Carry", Look.Go, ("Carry it", "これを持つ"), 125, 0, 270, weapons, nameof(weapons.TapEquipButton), 72);
        return weapons;
    }

    /// <summary>
    /// Builds the question before several levels are bought at once. It gets the training frame, to
    /// which its answer belongs.
    /// </summary>
    static QorMaxLevelUpConfirmationDialog Question(SceneObject o, QorNPCUpgradeFrame frame)
    {
        var question = o.With<QorMaxLevelUpConfirmationDialog>();
        question.NPCUpgradeFrame = frame;
        question.Card(o, "", nameof(question.TapCancelButton), card =>
        {
            // The card is opened with an empty heading, and the label is kept so that the words
            // can be set later. It must be assigned before the line for CostOffPopUp, which looks
            // for its parent.
            question.Title = card.Heading;
            question.Level = Change("Level", ("Level", "レベル"));
            (question.Atk, question.HP) = (Change("Attack", ("Attack", "攻撃")), Change("Health", "HP"));
            question.NeedCoin = card.Total("Price", ("Costs", "必要コイン"), "ic_coin");
            question.NowCoin = card.Value("Own", ("You have", "所持コイン"), "");
            question.CostOffPopUp = question.Title.Transform.Parent!.Object.CostOff(card.Inner / 2 - 40, -20);
            card.Buttons(question, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(question.TapCancelButton)),
                ("OK", Look.Go, ("Level up", "レベルを上げる"), nameof(question.TapOkButton)));

            // Each call lays one more strip of 36 on the card, so the order of the calls is the
            // order of the values from top to bottom.
            ValueChange Change(string name, ScreenText caption) => card.Strip(name, 36).Change(name, caption, 0, 0, card.Inner, 0);
        });
        return question;
    }

    /// <summary>
    /// Builds the show of an evolution: a white mask over everything and two signs that are stamped
    /// on it.
    /// </summary>
    public static GrowingShow Growing(SceneObject o)
    {
        var show = o.With<GrowingShow>();
        show.Transma = o.Mask("White", 0);
        (show.kakuseiSpriteSound, show.endSound) = ("P_SE_Bounce_Wood_1", "P_SE_Draw_Cord_4");
        // The signs stand on opposite sides of the middle and lean in opposite directions. The
        // scene gets their tweens, not their nodes.
        show.Signs = [Sign("reel_star", -120, 40, 16), Sign("reel_bell", 120, -30, -12)];
        return show;

        ScaleTween Sign(string sprite, float x, float y, float tilt)
        {
            var sign = o.Child(sprite + "Sign").At(x, y, -10).Turned(0, 0, tilt);
            sign.Art<Sprite>(sprite, 0, 0, 200, 200, 4);
            var stamp = sign.Grows(Vector3.One, Vector3.One, .25f, TweenMethod.EaseIn);
            // Switched off only when it is complete, so that no sign is seen before the show turns
            // it on.
            sign.Off();
            return stamp;
        }
    }
}
