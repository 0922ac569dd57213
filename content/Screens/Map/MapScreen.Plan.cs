/*
 * Builds the list of helpers and the check of the party beside the map, and hands their components
 * to the map. Plan puts both under one sliding object and returns the button that starts the
 * battle, which Party passes out. Helper, Recommended and Nobody build the templates of the list's
 * rows; Deck, ChosenHelper and Friends fill the party's part. Both parts wire their controls by
 * method name to the component they build, so the objects hold layout and the components hold
 * behaviour. Most positions come in pairs, the first for the lying aspect and the second for the
 * upright one, and Deck has to run before ChosenHelper, which extends its array of faces.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Map;

// Helpers and party stand beside the map; the game slides the plan to the chosen part.
internal static partial class MapScreen
{
    /// <summary>From the map to the helpers, and from them to the party.</summary>
    const float PlanStep = 1512;

    /// <summary>Depth in front of the figures.</summary>
    const float MarksZ = -130;

    /// <summary>Of the cloth over the face of somebody who can't come along; one still sees who it is.</summary>
    const float Veil = .75f;

    /// <summary>Width of a row that fills the list of helpers, and upright.</summary>
    const float Row = 744, NarrowRow = 560;

    /// <param name="kick">Method of the button that starts the battle.</param>
    internal static SceneObject Plan(SceneObject o, MapBase map, Component battle, string kick)
    {
        var slide = o.Child("Plan").At(0, 0, WindowZ).Child("Slide");
        // Built disabled, so nothing moves until the game sets a goal and enables it. The helpers
        // stand at 1512 and the party at 3024 on the slide, so the slide has to go to -1512 and
        // -3024 to bring them to the middle.
        map.BattlePlanTween = slide.With<PositionTween>(t => (t.Duration, t.Method, t.Enabled) = (MapBase.PlanTime, TweenMethod.EaseOut, false));
        o.Child("Faces").With<QorCharaIconList>(faces => faces.atlasNameArray = IconSteps.Faces);
        map.SelectBacker = Helpers(slide.Child("Helpers").At(PlanStep, 0), map);
        map.PartyVerification = Party(slide.Child("Check").At(2 * PlanStep, 0), map, battle, kick, out var button);
        // The caller gets the button itself, because its press goes to the battle component and
        // not to anything built here.
        return button;
    }

    /// <summary>
    /// The list's head with its buttons, the clipped area that scrolls, and the templates from
    /// which the rows are made. The rows themselves are not built here.
    /// </summary>
    static QorSelectBacker Helpers(SceneObject o, MapBase map)
    {
        const float width = 800, height = 510, top = 170;
        var list = o.With<QorSelectBacker>(helpers => helpers.sManager = map);
        var paper = o.Box("paper", 0, -30, width + 40, height, -10);
        paper.Object.With<QorScreenRotationStretch>(fit =>
        {
            // The H values are for the lying aspect and the V values for the upright one. Lying,
            // the paper reaches from -285 to 225; upright it is 714 high around -68, so from -425
            // to 289.
            fit.positoinStretch = true;
            // Behind the area in which the list is dragged.
            fit.positionH = new(0, -30, 5);
            fit.positionV = new(0, -68, 5);
            fit.scaleStretch = true;
            // Read back from the box just made, so the lying size of 840 by 510 is written in one
            // place.
            fit.scaleH = paper.Transform.LocalScale;
            fit.scaleV = new(598, height + 204, 1);
        });
        // Between its buttons a finger is not beside the list, and doesn't close it.
        paper.Object.With<BoxCollider>();
        list.LabelPanel = o.Child("Head").With<Panel>();
        var stage = list.LabelPanel.Object.Child("Stage").Both(-370, 196, -272, 254);
        list.StageLabel = stage.Text("Name", "", 0, 0, 26, Ink.Body, 380, pivot: Pivot.Left);
        list.ShipLabel = stage.Text("Ship", "", 0, -15, 17, Ink.Soft, 380, pivot: Pivot.Left);
        list.ShipLabel.Upright(1.15f, 540);
        list.SortButton = list.LabelPanel.Object.Button("Sort", Look.Quiet, "", 280, 196, 210, list, nameof(list.TapSortButton), 46);
        // Sort and Choose both move by 114 between the aspects. At widths of 210 and 130 that
        // keeps a gap of 10 between them, lying from 165 to 175 and upright from 51 to 61.
        list.SortButton.Both(280, 196, 166, 196);
        list.SortButtonLabel = list.SortButton.GetBelow<Label>()!;
        list.DressFilterButton = list.LabelPanel.Object.Button("Choose", Look.Blue, ("Filter", "絞りこみ"), 100, 196, 130, list,
            nameof(list.TapDressFilterButton), 46);
        list.DressFilterButton.Both(100, 196, -14, 196);
        Filter(o, list);

        // The panel's origin is the upper edge of the clipped area, as the area's middle lies 215
        // below it and it is 430 high. Rows can so be counted downwards from 0, and the area
        // reaches from 170 to -260.
        list.MainPanel = o.Child("List").At(0, top).Cuts(new(0, -215, width, 430), new(0, 12));
        // With a scale of UnitY a drag moves the list up and down but not sideways.
        list.DraggablePanel = list.MainPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        // The same rectangle as the clipped area, so a finger between the rows drags as well. It
        // doesn't move with the rows, because it is no child of the panel. Change its numbers
        // together with those of Cuts.
        list.DragArea = o.Child("Drag").At(0, top - 215, 4).With<BoxCollider>(area => area.Size = new(width, 430, 1));
        list.DragArea.Object.With<DragContents>(drag => drag.Panel = list.DraggablePanel);
        list.Offset = list.MainPanel.Object.Child("Rows");
        // Two of these at 368 and a gap of 8 make up the 744 of a full row.
        list.FriendBasePrefab = Author.Template("HelperRow", row => Helper(row, 368, "row").Object.SetLayerTree((int)Layer.UI2D));
        list.NPCFriendBasePrefab = Author.Template("RecommendedRow", Recommended);
        list.EmptyFriendBasePrefab = Author.Template("NobodyRow", Nobody);
        // The first position is replaced by the pair below, which puts it 15 above the paper's
        // edge lying (240 against 225) and 13 upright (302 against 289).
        list.CountDown = list.LabelPanel.Object.TimeLeft(0, 236, map);
        // On the upper edge of the paper, above the buttons.
        list.CountDown.Object.Both(0, 240, 0, 302);
        return list;
    }

    /// <summary>The helper's name, strength and equipment.</summary>
    internal static QorFriendBase Helper(SceneObject o, float width, string back)
    {
        var row = o.With<QorFriendBase>();
        // Positions on the left are counted from this edge and do not follow the width. The
        // figures reach to left + 352, so a row much narrower than 368 would let them run over its
        // side.
        var left = -width / 2;
        row.bCollider = o.Touch(width, 136, row, nameof(row.TapBase));
        // The row's collider lies over the drag area behind it, so the row has to pass drags on to
        // the list itself.
        o.With<DragContents>();
        (row.MainPanel, row.StatusPanel) = (o.Child("Main").With<Panel>(), o.Child("Status").With<Panel>());
        var (main, status) = (row.MainPanel.Object, row.StatusPanel.Object);
        row.Base = main.Box(back, 0, 0, width, 136, 0, "Back");
        row.Icon = main.Child("Face").At(left + 52, 8).Portrait(84);
        // Same place and size as the face, so it covers exactly the portrait.
        row.BanKakuseiSPrite = main.Box("btn_quiet", left + 52, 8, 84, 84, 6, "Barred");
        row.BanKakuseiSPrite.Alpha = Veil;
        // In a row of 368 the name runs from -78 to 26 and the title, set from the right, from 30
        // to 168. Widening one makes it run into the other.
        row.CharacterName = main.Text("Name", "", left + 106, 42, 20, Ink.Body, 104, pivot: Pivot.Left);
        row.PopularName = main.Text("Title", "", width / 2 - 16, 42, 16, Ink.Soft, 138, pivot: Pivot.Right);
        row.Friend = main.Text("Friend", "", left + 106, 24, 16);
        row.TicketSprite = main.Pic("ic_ticket_white", left + 38, -50, 26, 26, name: "Ticket");
        row.FriendPoint = main.Text("Points", "", left + 66, -50, 18, Ink.Number);
        row.SkillChangeIcon = main.Pic("star", left + 88, 44, 26, 26, 5, "Special");

        var figures = status.Child("Figures").At(0, 11);
        figures.Text("AtkCaption", ("Attack", "攻撃"), left + 106, 0, 16, Ink.Soft, pivot: Pivot.Left);
        row.Atk = figures.Text("Atk", "", left + 232, 0, 20, pivot: Pivot.Right);
        figures.Text("HpCaption", "HP", left + 244, 0, 16, Ink.Soft, pivot: Pivot.Left);
        row.HP = figures.Text("Hp", "", left + 352, 0, 20, pivot: Pivot.Right);

        var things = status.Child("Things").At(0, -42);
        // Has to be filled before Line is called, which looks up its panel here. All four lines
        // lie at the same place, one in each panel, so they are readable only while one panel
        // shows at a time.
        row.ParamPanel = [.. Enumerable.Range(0, 4).Select(i => things.Child("Panel" + i).With<Panel>())];
        row.AvatarParamLabel = Line(0, "Dress");
        row.AvatarParamLabel2 = Line(1, "Dress2");
        row.AvatarParamLabel3 = Line(2, "Accessory");
        row.SupporterLabel = Line(3, "Pet");
        row.PrincessSkillName = status.Text("Skill", "", left + 106, -200, 16);
        // Placed far below the row, whose edge is at -68, and switched off: the field has its
        // label, but nothing of it is seen.
        row.PrincessSkillName.Object.Off();
        return row;

        // The text ends 10 before the right edge of the row: it starts at left + 106 and is width
        // - 116 wide, in a row of 368 from -78 to 174.
        Label Line(int panel, string name) =>
            row.ParamPanel[panel].Object.Text(name, "", left + 106, 0, 16, Ink.Soft, width - 116, pivot: Pivot.Left);
    }

    /// <summary>Held upright the helper is as large as the others, with all about them below.</summary>
    static void Recommended(SceneObject o)
    {
        // Heights of the row. Upright it needs the greater one, because what stands beside the
        // helper when lying moves below it.
        const float lying = 166, upright = 258;
        var row = o.With<QorNPCFriendBase>();
        Ground(o, "btn_go", lying, -2, upright);
        // Lying, the helper keeps its size at the left, 10 from the edge. Upright it grows by 1.3
        // to about 478 by 177 and moves up by 33, which leaves the lower part of the 258 for the
        // side's texts.
        row.FriendBase = Helper(o.Child("Helper").Both(-178, 0, 0, 33, 1.3f), 368, "row");
        // No title stands beside it.
        row.FriendBase.CharacterName.LineWidth = 246;
        // The whole row answers for its inner one.
        row.FriendBase.bCollider.Size = new(1, 1, 1);
        // The size is in the scale and the touch area is 1 by 1, so RowWide can change both
        // aspects' size through the scale alone and the collider follows.
        var area = o.Child("Area").Scaled(Row, lying);
        area.Touch(1, 1, row, nameof(row.TapBase));
        area.With<DragContents>();
        area.RowWide(lying, upright);
        row.HelpPanelBG = o.Pic("", 0, 0, 1, 1, name: "Kind");
        var side = o.Child("Side").Both(190, 0, 0, -92);
        // This caption and the next share one place, so just one of them may be shown at a time.
        row.HelpLabel = Says("Help", ("Recommended", "おすすめ"), 54, 26);
        row.KakuseiHelpLabel = Says("Awakening", ("Helps here", "ここの助っ人"), 54, 26);
        row.JobName = Says("Job", "", 24, 22);
        // Lies at -4, in front of the area of the whole row, so that a tap here reaches the button
        // and not TapBase.
        side.Child("Show").At(0, -14, -4).Both(0, -14, 0, 0).Button("Skill", Look.Blue, ("See the skill", "技を見る"), 0, 0, 150, row,
            nameof(row.TapSkillPreviewButton), 38);
        row.SkillPreviewPrefab = SkillShowWindow.Template;
        // Takes the same place as the caption and number of what is left today, in both aspects.
        // The two are alternatives, and the game has to hide one of them.
        row.Advice = side.Text("Advice", ("Training your party\nhelps, too!", "仲間を育てるのも\n近道！"), 0, -51, 17, Ink.White, 176, 2);
        row.Advice.Object.Both(0, -51, 178, 0);
        row.NokoriCountText = side.Text("LeftCaption", ("Left today", "今日の残り"), 34, -56, 20, Ink.White, 116, pivot: Pivot.Right);
        row.NokoriCountText.Object.Both(34, -56, 210, -2);
        row.RemainingNumber = side.Text("Left", "", 46, -54, 30, Ink.Number, pivot: Pivot.Left);
        row.RemainingNumber.Object.Both(46, -54, 222, 0);
        // Its ground is at -6, nearer than the -4 of the button for the skill, so the mask covers
        // that button too.
        row.MaskRoot = o.Child("Tired", mask =>
        {
            Ground(mask.At(0, 0, -6), "pill", lying, 0, upright);
            mask.Button("Wake", Look.Blue, ("Ask again", "もう一度頼む"), 0, 0, 260, row, nameof(row.TapResetButton));
        });
        // Comes last, so that every child made above gets the layer as well.
        o.SetLayerTree((int)Layer.UI2D);

        Label Says(string name, ScreenText words, float y, float size)
        {
            var label = side.Text(name, words, 0, y, size, Ink.White, 170);
            // Upright the label goes to the left and 36 lower. The first caption at 54 comes to
            // 18, which is -74 in the row because the side itself stands at -92, below the
            // enlarged helper.
            label.Object.Both(0, y, -178, y - 36);
            return label;
        }
    }

    /// <summary>The remaining time of a stage that is only open while it is played.</summary>
    internal static StageCountDown TimeLeft(this SceneObject o, float x, float y, MapBase map) =>
        o.Child("Time").At(x, y).Off().With<StageCountDown>(time =>
        {
            // The object is already switched off when this runs, so the time stays hidden until
            // something turns it on.
            time.sManager = map;
            time.Object.Box("pill", 0, 0, 200, 40);
            time.updateLimitTime = time.Object.With<QorUpdateLimitTime>(left => left.LimitTime = time.Object.Text("Left", "", 0, 0, 22, Ink.White));
        });

    /// <summary>The background of a row that is as wide as the list.</summary>
    static void Ground(SceneObject o, string sprite, float lying, int depth, float upright) =>
        o.Box(sprite, 0, 0, Row, lying, depth, "Ground").Object.RowWide(lying, upright);

    /// <summary>
    /// Changes the scale but not the position, so it fits objects whose size is their scale, such
    /// as a box or a touch area of 1 by 1. The width goes from 744 to 560; the caller chooses just
    /// the heights.
    /// </summary>
    static void RowWide(this SceneObject o, float lying, float upright) => o.With<QorScreenRotationStretch>(fit =>
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(Row, lying, 1), new(NarrowRow, upright, 1)));

    /// <summary>Sets another size for the upright aspect.</summary>
    static SceneObject Upright(this SceneObject o, float size)
    {
        // The object must already carry this component, as after a call of Both; without it the
        // next line fails on null. A scale that was set there before is overwritten, and the lying
        // aspect goes back to 1.
        var fit = o.Get<QorScreenRotationStretch>()!;
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, Vector3.One, new(size, size, 1));
        return o;
    }

    static void Nobody(SceneObject o)
    {
        var row = o.With<QorEmptyFriendBase>();
        // The height is 78 in both aspects, so turning the screen changes the width alone.
        Ground(o, "row", 78, 0, 78);
        o.Text("Text", ("Go without a helper", "助っ人なしで行く"), 0, 0, 24, Ink.Body, 600);
        row.bCollider = o.Touch(Row, 78, row, nameof(row.TapBase));
        o.With<DragContents>();
        o.SetLayerTree((int)Layer.UI2D);
    }

    /// <summary>
    /// The deck, the chosen helper, the arrows and the row of buttons below. The button for the
    /// battle leaves through the out parameter, since its press goes to another component.
    /// </summary>
    static QorPartyVerification Party(SceneObject o, MapBase map, Component battle, string kicks, out SceneObject kick)
    {
        var check = o.With<QorPartyVerification>(party => party.sManager = map);
        var panel = o.Child("Panel").With<Panel>();
        check.MainPanel = [panel];
        var p = panel.Object;

        var stage = p.Child("Stage").Both(50, 208, 0, 368);
        stage.Box("pill", 0, 0, 580, 44);
        // The tallest tools reach up to here.
        var waves = stage.Child("Front").At(0, 0, MarksZ);
        check.WaveNumTitle = waves.Text("WavesCaption", ("Waves", "ウェーブ"), -270, 0, 18, Ink.White, 90, pivot: Pivot.Left);
        check.WaveNumLabel = waves.Text("Waves", "", -158, 2, 26, Ink.Number);
        check.StageLabel = stage.Text("Name", "", 6, 2, 26, Ink.White, 290);
        // The stars stand at 186, 222 and 258. The last ends at 275, inside the pill, which ends
        // at 290.
        check.MissionStar = [.. Enumerable.Range(0, 3).Select(i => stage.Pic("star", 186 + i * 36, 0, 34, 34, name: "Star" + i))];
        (check.DoneStar, check.OpenStar) = ("ic_mission_star01_b", "ic_mission_star01_a");
        check.SkillDetailPrefab = SkillDetailWindow.Template;

        // Lies behind everything at 6, so it gets the presses that nothing in front of it takes.
        // SceneTap is called on the press and not on the release, as a drag has to begin there.
        var drag = p.Child("Touch").At(0, 0, 6).Touch(1400, 1000, check, nameof(check.SceneTap), ButtonTrigger.OnPress);
        // The part that moves when the deck is dragged. The card is its child; the helper, arrows
        // and buttons hang on the panel and stay where they are.
        check.Offset = p.Child("Deck");
        check.BaseTween = check.Offset.With<PositionTween>(t => t.Enabled = false);
        // Must come before ChosenHelper. Deck assigns the array of faces and the helper's face is
        // added at its end; the other way round there would be no array to extend.
        Deck(check.Offset.Child("Card").Both(-160, -9, 0, 124).Upright(1.1f), check);
        ChosenHelper(p.Child("Helper").Both(304, -9, -143, -274).Upright(.9f), check);
        // Lying, they stand 272 to either side of the card's middle at -160, just outside its half
        // width of 255. Upright the card is in the middle and 561 wide, and they stand at 278,
        // over its edges.
        check.Arrow =
        [
            p.Child("Left").Both(-432, -9, -278, 214).Button("ArrowL", Look.Blue, "◀", 0, 0, 56, check, nameof(check.TapArrow), 84),
            p.Child("Right").Both(112, -9, 278, 214).Button("ArrowR", Look.Blue, "▶", 0, 0, 56, check, nameof(check.TapArrow), 84),
        ];

        var foot = p.Child("Foot").Both(0, -250, 0, -396);
        // Target and method come from the caller, unlike the other buttons here, which call the
        // check itself.
        kick = foot.Child("Go").Both(300, 0, 152, 0).Upright(.96f)
            .Button("Kick", Look.Go, ("Set out!", "出発！"), 0, 0, 290, battle, kicks, 84);
        check.BanKakuseiButtonSPrite = kick.Box("btn_quiet", 0, 0, 290, 84, 6, "Barred");
        check.BanKakuseiButtonSPrite.Alpha = .7f;
        var change = foot.Child("Change").Both(-330, 0, 152, 84)
            .Button("Party", Look.Blue, ("Party", "パーティー"), 0, 0, 170, check, nameof(check.EquipClick));
        check.ChangeButton = change;
        check.NaviTicketRoot = foot.Child("Ticket").Both(-60, 0, 152, 256).Upright(.8f);
        check.NaviTicketRoot.Box("row", 0, -6, 350, 84, -5);
        check.NaviCheckBox = check.NaviTicketRoot.Check("Check", ("Show the aiming line", "キックの道すじを見る"), 0, 8, 320, check,
            nameof(check.TapUseNavigationButton));
        check.NavigationTicketCollider = check.NaviCheckBox.Object.Get<BoxCollider>()!;
        check.NaviTicketLabel = check.NaviTicketRoot.Text("Tickets", "", 0, -32, 19, Ink.Soft, 320);
        // Lying it hangs between the leader's skills and the row; an upright card reaches down to the row.
        check.NaviHint = check.NaviTicketRoot.Child("Hint").At(0, 0, -10).Both(0, 48, 0, -78);
        check.NaviHint.Box("paper", 0, 0, 330, 36, -5);
        check.NaviHint.Text("Text", ("The line takes a ticket here", "ここでは道すじにチケットを使います"), 0, 0, 19, Ink.Body, 306);

        // Lying it stands below the helper's things, who may be one of those friends.
        Friends(foot.Child("Friends").Both(304, 86, 152, 168, .8f, lying: .77f), check);

        // Between the party's name and the button beside it.
        var extra = stage.Child("Buff").Both(-104, -40, 0, -38);
        // The first panel stays empty, so showing it means showing no bonus. The label belongs to
        // index 1, and swapping the two would turn that round.
        check.ParamPanel = [extra.Child("None").With<Panel>(), extra.Child("Shown").With<Panel>()];
        check.BuffLabel = check.ParamPanel[1].Object.Text("Text", "", 0, 0, 22, Ink.Number, 500);
        check._gobjKaiTokuBtn = foot.Button("Why", Look.Quiet, "?", 130, 0, 60, check, nameof(check.OnClickKaiTokuBtn));
        check.CountDown = stage.TimeLeft(0, 42, map);
        // Built last, because it collects colliders of objects made above. The order is the drag
        // area, the button for the battle, the button for the party.
        check.bCollider = [drag, kick.Get<BoxCollider>()!, change.Get<BoxCollider>()!];
        return check;
    }

    /// <summary>The bonus from friends; stages with it show no tickets.</summary>
    static void Friends(SceneObject o, QorPartyVerification check)
    {
        check.FriendBoostInfoRoot = o.Child("Boost").Off();
        check.FriendBoostInfo = check.FriendBoostInfoRoot.With<QorFriendBoostInfo>(boost =>
        {
            boost.Root = boost.Object;
            Box(boost.Object, nameof(check.TapFriendBoost));
            // The first icon is for attack, the other two for hearts. With i % 2 they stand at
            // -140, -104 and -140, so the first and the third share a place and can't be shown
            // together.
            boost.ParamIcon = [.. Enumerable.Range(0, 3)
                .Select(i => boost.Object.Piece(i == 0 ? "ic_atkall_para" : "ic_heartup_para", -140 + i % 2 * 36, 0, 34, 34, name: "Kind" + i))];
            (boost.Ratio, boost.TotalPoint) = Figures(boost.Object);
        });
        var planet = o.Child("Planet");
        // Here the component sits above its root, so hiding the box leaves the component's object
        // switched on. For the boost above, root and component are one object.
        check.FriendBonusInfo = planet.With<QorFriendBonusInfo>(bonus =>
        {
            bonus.Root = planet.Child("Box");
            Box(bonus.Root, nameof(check.TapFriendBonus));
            (bonus.rateLabel, bonus.numLabel) = Figures(bonus.Root);
        });

        void Box(SceneObject box, string call)
        {
            box.Box("row", 0, 0, 350, 76, -5);
            box.Touch(350, 76, check, call).Yields();
            box.Text("Caption", ("Thanks to your friends", "フレンドのおかげで"), 20, 21, 20, Ink.Soft, 290);
        }

        static (Label Ratio, Label Count) Figures(SceneObject box) =>
            (box.Text("Ratio", "", -10, -10, 26, Ink.Number, 120), box.Text("Count", "", 110, -10, 20, Ink.Body, 110));
    }

    static void Deck(SceneObject o, QorPartyVerification check)
    {
        // Half of the 452 that the lines below are wide, so names, figures and equipment begin at
        // the same edge.
        const float left = -226;
        o.Box("paper", 0, 0, 510, 386, -10);
        // In front of high hats, and beside the leader's, whose tool may be twice as tall.
        var front = o.Child("Names").At(0, 0, MarksZ);
        check.DeckNO = front.Text("Number", "", left + 108, 167, 22, Ink.Bright, 90, pivot: Pivot.Left);
        check.DeckName = front.Text("Name", "", left + 204, 167, 22, Ink.Bright, 212, pivot: Pivot.Left);
        check.FixedColor = Kit.Rgb(0xFFB38A);
        check.DressHelpButton = o.HelpButton(-left, 164, Helps.Dresses);
        // The leader comes first, larger and at -178. The others follow at -83, 6, 95 and 184, so
        // faces of 82 leave gaps of 7. Other arrays are matched to this order.
        check.CharaIcon = [.. Enumerable.Range(0, 5)
            .Select(i => o.Child("Face" + i).At(i == 0 ? -178 : -172 + i * 89, 94).Portrait(i == 0 ? 104 : 82))];
        foreach (var face in check.CharaIcon)
            {
            if (face == check.CharaIcon[0])
                Stands(face, 50, left: 74, right: 54);
            else
                Stands(face, 41, left: 52, right: 52);
        }
        check.MemberInfoPrefab = MemberPanel.Template;
        // The leader is left out because it has its own touch area below, which opens a screen
        // instead of telling about the member.
        foreach (var face in check.CharaIcon.Skip(1))
            Held(face, check);
        // One for each of the five faces, at the same index. The helper's face joins the array
        // later and gets none here.
        check.BanKakuseiSPrite = [.. check.CharaIcon.Select(face => Barred(face.Object))];
        // Starts with the second face, so index 0 here belongs to index 1 of the faces.
        check.FixedSPrite = [.. check.CharaIcon.Skip(1)
            .Select(face => face.Object.Child("Fixed").At(0, 0, MarksZ).Pic("star", -30, 30, 28, 28, 5, "Given"))];

        Leads("Leader", -178, 94, 104, 104, nameof(check.PlayerClick));
        // Reaches from -50 to 0 and so covers the lines for dress and goods at -11 and -38. The
        // accessory at -63 has the next area, which calls another method.
        Leads("Wardrobe", 0, -25, 452, 50, nameof(check.PlayerInfoClick));
        Leads("Trinkets", 0, -63, 452, 25, nameof(check.PlayerClick));

        // Some tools hang down to here.
        front.Text("AtkCaption", ("Attack", "攻撃"), left, 25, 18, Ink.Soft, pivot: Pivot.Left);
        check.PlayerAtk = Dark(front, "Atk", -60, 27);
        o.Text("HpCaption", "HP", 0, 25, 18, Ink.Soft, pivot: Pivot.Left);
        check.PlayerHP = Dark(o, "Hp", 140, 27);
        check.PlayerSkillChangeIcon = o.Pic("star", 176, 27, 28, 28, name: "Special");
        const float width = 452, caption = 112;
        check.PlayerPrincessDressParam = Gives(o, "Dress", ("Dress", "衣装"), -11, width, caption);
        // Some dresses have three effects.
        check.PlayerPrincessDressParam.LeastShare = .85f;
        check.PlayerPrincessAccessory1Param = Gives(o, "Goods", ("Goods", "小物"), -38, width, caption);
        check.PlayerMyAccessory1Param = Gives(o, "Accessory", ("Accessory", "アクセサリー"), -63, width, caption);
        check.PlayerSupporter = Line(o, "Pet", ("Pet", "ペット"), -88, width, caption);
        check.PlayerPrincessSkillName = Line(o, "Dream", ("Oriane's skill", "鐘守の技"), -113, width, caption);
        (check.SkillBtnObj, check.SkillNameLabel) = Skill("Weapon", -115, nameof(check.TapSkillDetail));
        (check.SkillBtnObj2, check.SkillNameLabel2) = Skill("DressSkill", 115, nameof(check.TapSkillDetail2));

        // A tap on equipment opens the screen where it is changed. A moving finger drags the deck.
        void Leads(string name, float x, float y, float w, float h, string call)
        {
            var area = o.Child(name).At(x, y, -2).Touch(w, h, check, call);
            area.Clicks();
            // This area lies in front of the large one behind the deck and takes its presses.
            // Without passing them on, a drag that starts on the equipment would not move the
            // deck.
            area.Object.Hear(ButtonTrigger.OnPress, check, nameof(check.SceneTap));
        }

        (SceneObject, Label) Skill(string name, float x, string call)
        {
            var button = o.Button(name, Look.Quiet, "", x, -154, 220, check, call, 40);
            return (button, button.GetBelow<Label>()!);
        }
    }

    /// <summary>A face that is replaced by its figure once that is loaded.</summary>
    /// <param name="left">How far it may reach to the left.</param>
    /// <param name="right">And to the right.</param>
    static void Stands(QorBattleRouletteIcon face, float size, float left, float right)
    {
        // The feet stand a little above the lower edge of the face: -46 for a size of 50, about
        // -38 for 41. Size is about half of the portrait's width.
        face.Object.With<StandingFigure>(figure =>
            (figure.Face, figure.Size, figure.Feet, figure.Left, figure.Right) = (face, size, -.92f * size, left, right));
        var level = face.iconLabel!.Transform;
        // Just the depth changes, so the label keeps its place on the face but is not hidden by
        // the figure.
        level.LocalPosition = level.LocalPosition with { Z = MarksZ };
        var marks = face.Object.Child("Marks").At(0, 0, MarksZ);
        // Counted from the size, so it sits in the lower left corner of any face: at -37 for 50
        // and at -28 for 41. Both marks start disabled.
        face.iconAttribute = marks.Piece("sign_wood", 13 - size, 13 - size, 24, 24, 6, "Attribute");
        face.percentLabel = marks.Text("Percent", "", 0, size - 12, 18, Ink.Number);
        (face.iconAttribute.Enabled, face.percentLabel.Enabled) = (false, false);
    }

    /// <summary>A tap or a long press tells about the member; a short way of the finger drags the deck as beside the faces.</summary>
    static void Held(QorBattleRouletteIcon face, QorPartyVerification check)
    {
        // Slightly larger than the face of 82, but less than the 89 between two faces, so
        // neighbouring areas don't overlap.
        const float size = 84;
        (face.PressTarget, face.functionNamePress) = (check.Object, nameof(check.SceneTap));
        (face.KeepPressTarget, face.functionNameKeepPress) = (check.Object, nameof(check.HoldMember));
        (face.ClickTarget, face.functionNameClick) = (check.Object, nameof(check.HoldMember));
        // The press takes two steps: this component calls the face's own methods for press and
        // release, and the face has the targets set above for what follows.
        face.buttonHoldPress = face.Object.With<QorCasinoButtonHoldPress>(hold =>
        {
            (hold.target, hold.functionNamePress, hold.functionNameRelease) =
                (face.Object, nameof(face.PressCharaIcon), nameof(face.ReleaseCharaIcon));
            hold.boxColider = face.Object.With<BoxCollider>(area => area.Size = new(size, size, 1));
        });
    }

    static void ChosenHelper(SceneObject card, QorPartyVerification check)
    {
        card.Box("paper", 0, 0, 306, 386, -10);
        // Beside what some wear high above their heads.
        card.Child("Front").At(0, 0, MarksZ).Text("Caption", ("Helper", "助っ人"), 62, 167, 22, Ink.Bright);
        // Hangs on the card and not on Chosen, so it can still be read when the helper's part is
        // hidden.
        check.NoHelper = card.Text("Nobody", "", 0, 0, 20, Ink.Soft, 260, lines: 4);
        var o = check.Helper = card.Child("Chosen");
        var face = o.Child("Face").At(-82, 90).Portrait(104);
        face.Object.Touch(110, 110, check, nameof(check.HelperClick)).Clicks();
        Stands(face, 50, left: 70, right: 56);
        // The helper's face becomes the sixth, at index 5, after the leader and the four others.
        check.CharaIcon = [.. check.CharaIcon, face];
        o.Text("AtkCaption", ("Attack", "攻撃"), -24, 110, 18, Ink.Soft, pivot: Pivot.Left);
        check.FriendAtk = Dark(o, "Atk", 134, 112);
        o.Text("HpCaption", "HP", -24, 72, 18, Ink.Soft, pivot: Pivot.Left);
        check.FriendHP = Dark(o, "Hp", 134, 74);
        check.FriendSkillChangeIcon = o.Pic("star", -40, 130, 28, 28, name: "Special");
        const float width = 268, caption = 88, letters = 19;
        // Reaches from -39 to 29, over the dress at 16 and the accessory at -18. The pet at -52
        // lies outside.
        o.Child("Wardrobe").At(0, -5, -2).Touch(width, 68, check, nameof(check.HelperClickPrincess)).Clicks();
        check.FriendPrincessDressParam = Gives(o, "Dress", ("Dress", "衣装"), 16, width, caption, letters);
        // The goods of other players are never told, so they have no row.
        check.FriendPrincessAccessory1Param = Gives(o, "Goods", ("Goods", "小物"), 0, width, caption, letters);
        check.FriendPrincessAccessory1Param.Object.Off();
        check.FriendMyAccessory1Param = Gives(o, "Accessory", ("Accessory", "アクセ"), -18, width, caption, letters);
        check.FriendSupporter = Line(o, "Pet", ("Pet", "ペット"), -52, width, caption, letters);
        check.FriendPrincessSkillName = Line(o, "Dream", ("Oriane's skill", "鐘守の技"), -86, width, caption, letters, lines: 2);
    }

    /// <summary>Coloured by the game, so on a dark ground.</summary>
    static Label Dark(SceneObject o, string name, float right, float y)
    {
        // The pill runs from 96 left of the number's right edge to 8 beyond it, so a number of the
        // full width of 90 still has a margin on both sides.
        o.Box("pill", right - 44, y - 2, 104, 32, 0, name + "Back");
        return o.Text(name, "", right, y, 22, Ink.White, 90, pivot: Pivot.Right);
    }

    static Sprite Barred(SceneObject face)
    {
        // Starts disabled, with the veil's alpha already set, so enabling it is enough to bar a
        // face.
        var mark = face.Child("Ban").At(0, 0, MarksZ).Box("btn_quiet", 0, 0, 84, 84, 6, "Barred");
        (mark.Alpha, mark.Enabled) = (Veil, false);
        return mark;
    }

    /// <summary>The effects of an item, side by side.</summary>
    internal static QorPrincessParam Gives(SceneObject o, string name, ScreenText caption, float y, float width,
        float captionWidth, float letters = 16) =>
            o.Child(name).At(0, y).With<QorPrincessParam>(thing =>
            {
                // What is left beside the caption: 340 in the deck, 180 on the helper's card. The
                // third effect may take half of it from the right, on the same line as the main
                // text.
                thing.Room = width - captionWidth;
                thing.MainLabel = Line(thing.Object, "First", caption, 0, width, captionWidth, letters);
                thing.SubLabel = thing.Object.Text("Third", "", width / 2, 0, 17, Ink.Soft, thing.Room / 2, pivot: Pivot.Right);
            });

    /// <param name="letters">Size of the caption; the text is a little larger.</param>
    /// <param name="lines">How many lines the caption may take before it gets smaller. The text stands beside the first.</param>
    internal static Label Line(SceneObject o, string name, ScreenText caption, float y, float width, float captionWidth, float letters = 16,
        int lines = 1)
    {
        // A caption of several lines is anchored at its top, raised by half a letter so that its
        // first line stays level with the text. For y = -86 and letters of 19 the top is at -76.5.
        var (top, pivot) = lines > 1 ? (y + letters / 2, Pivot.TopLeft) : (y, Pivot.Left);
        o.Text(name + "Caption", caption, -width / 2, top, letters, Ink.Soft, captionWidth - 8, lines, pivot);
        // Begins where the caption's column ends and fills the rest. With 452 and 112 it runs from
        // -114 to 226, and the caption stops 8 before it.
        return o.Text(name, "", captionWidth - width / 2, y, letters + 2, Ink.Body, width - captionWidth, pivot: Pivot.Left);
    }
}
