/*
 * Builds the achievement screens: the wall of flags with its list, the list over the map, the list
 * of an event, and the window that pays out a reward. Feats makes the tabs, the rows and the
 * detail window for the first three, hung on whatever desk and front the caller gives it. The
 * payout takes its flags from the same table as the wall, and its list uses the same Row. Reward
 * draws a single reward, both on the payout card and in the rows of the detail window. The
 * components stored in the fields fill in texts, pictures and states at run time.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Lists;
using static Vantoria.Game.Core.Enums.Stages.AchievementDisplayType;

namespace Vantoria.Content.Screens;

/// <summary>The sampler wall: fourteen flags, and behind each a list of feats.</summary>
internal static class SamplerWall
{
    /// <summary>
    /// The card without its rim, which is taken off on both sides. The width serves both directions
    /// of the screen, the height differs.
    /// </summary>
    const float Paper = Room.CardWidth - 2 * Room.Rim, PaperLying = Room.CardLying - 2 * Room.Rim, PaperUpright = Room.CardUpright - 2 * Room.Rim;

    /// <summary>Over the list.</summary>
    const float FlagsZ = -60;

    /// <summary>In front of the room, and of the card that stands over the map.</summary>
    const float MaskZ = -500, WindowZ = -520;

    /// <summary>In front of the way back from the ranks, from which it opens.</summary>
    const float OverMapZ = -1300;

    /// <summary>
    /// Row is built with these and the lists space their rows by RowHeight + 7 = 87, so a new
    /// height reaches both.
    /// </summary>
    const float RowWidth = Room.Inner - 22, RowHeight = 80;

    /// <summary>Each with the thing that it shows, and its colour.</summary>
    static readonly (AchievementDisplayType Kind, int Name, int Picture, int Cloth)[] flags =
    [
        (Level, 2018010, 970005, 0xF0A03C), (Member, 2018015, 1, 0x7FA650), (Skill, 2018016, 10001, 0x5AA8D8),
        (Supporter, 4000244, 2500001, 0xE8C25A),
        (AchievementDisplayType.Stage, 2018011, 2520001, 0xD8583A), (ItemCreate, 2018012, Items.BigStone, 0x8A8AA8),
        (Monster, 2018013, Items.LostEcho, 0x9E74AC), (CoinTreasure, 2018014, 960002, 0xE0B040),
        (Search, 2018031, 2530001, 0x62B4DC), (Other, 2018024, Items.SmallGift, 0xE07A98), (Casino, 2018035, Items.GoldTicket, 0x3E9A78),
        (AchievementDisplayType.Ships, 908000002, 2520001, 0x4E9AC0), (Collabo, 2018036, Planets.Honey, 0xF2A83A),
        (Season, 2018037, 2520003, 0x6AB0C8),
    ];

    public static Template Template() => Author.Template(nameof(QorAchievementListBase), o =>
    {
        var scene = o.With<QorAchievementListBase>();
        var window = o.Child("Window");
        scene.WindowBase = window.With<QorWindowBase>();
        var room = Room.Open(window, RoomLook.SamplerWall, scene, nameof(scene.TapBack), 2002125);
        scene.backButtonScr = room.Back;
        room.Figure("Brisa");
        room.Card();

        // The list gets an object of its own, apart from the flags, so that ListPage can be
        // handled as a whole.
        var list = scene.ListPage = room.Desk.Child("List");
        // The with expression copies the room and changes only the desk in the copy; the flags
        // further down still hang on the original one. The detail window goes to the front and not
        // into the list.
        scene.achievementWindow = Feats(room with { Desk = list }, room.Front);
        var sort = (room with { Desk = list }).Head(32, "Order")
            .ThumbButton("Sort", Look.Blue, "", Room.Inner / 2 - 120, 0, 240, scene, nameof(scene.TapSortButton), 46);
        // The button is made with an empty caption, and its label is looked up here so that the
        // scene can write the chosen order on it.
        scene.SortLabel = sort.GetBelow<Label>()!;
        Flags(room, scene);
        // Comes last, so that the flags and the list are already in the tree when the layer is
        // set.
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>The feats of a place on a card over the map.</summary>
    public static QorAchievementWithStageList Add(SceneObject o, QorStageSelectManager map) =>
        o.Child("Feats").At(0, 0, OverMapZ).With<QorAchievementWithStageList>(window =>
        {
            window.sManager = map;
            // A tap on the mask goes back, just like the back button of the room. The mask is no
            // part of body, so it stays when body slides.
            window.ma = window.Object.Mask("Mask", 20, window, nameof(window.TapBackButton));
            var body = window.Object.Child("Body");
            var room = Room.Over(body, RoomLook.SamplerWall, window, nameof(window.TapBackButton));
            // The detail window gets window.Object as its parent, so it too stays out of the slide
            // of body.
            window.Feats = Feats(room, window.Object);
            window.Title = room.Strip("Title", 32).Text("Title", "", Room.Inner / 2 - 6, 0, 25, Ink.Soft, 380, pivot: Pivot.Right);
            // These tabs get the same height 0 as those that Feats hangs on the desk, so they get
            // a child of their own to be told apart from them.
            window.dialogTabArray = (room with { Desk = room.Desk.Child("Guide") }).Tabs(window, nameof(window.TapDialogTab), 0,
                2018500, 2018501, 2018502);
            window.tPosition = body.WaitsBelow();
        });

    /// <summary>The conditions of an event, below its flag.</summary>
    public static void OfEvent(QorEventBannerListController news)
    {
        // The words begin 190 from the left edge and run to the right one, so they are Inner - 190
        // wide.
        const float flagHeight = 84, left = 190 - Room.Inner / 2, words = Room.Inner / 2 - left;
        var body = news.Object.Child("Card");
        var room = Room.Over(body, RoomLook.SamplerWall, news, nameof(news.TapCloseButton));
        var head = room.Strip("Event", 14 + flagHeight / 2);
        // The banner is scaled to .78, about 161 wide. With its centre 84 from the edge it ends
        // near 164, which leaves some 26 units before the words.
        news.Banner = head.Thing("flag_visitors", 84 - Room.Inner / 2, 0, 206 * .78f, 112 * .78f);
        news.EventName = head.Text("Name", "", left, 30, 25, width: words, pivot: Pivot.Left);
        news.EventText = head.Text("Text", "", left, -14, 18, Ink.Soft, words, 3, Pivot.Left);
        // Everything in the list moves down by 84 + 4 = 88 to clear the flag, and 76 at the bottom
        // stay free for the footer.
        news.Feats = Feats(room, news.Object, flagHeight + 4, 76);
        // Lies at 32 + 88 = 120, the height at which Feats puts its head, so the date stands at
        // the right of the line whose left end shows the rate. Change both together.
        news.Date = room.Strip("Days", 32 + flagHeight + 4).Text("Text", "", Room.Inner / 2 - 6, 0, 20, Ink.Soft, 380, pivot: Pivot.Right);
        var foot = room.Footer();
        news.OtherButton = foot.Button("Other", Look.Blue, ("Other news", "ほかの知らせ"), -Room.Inner / 4, 0, 220, news, nameof(news.TapOtherButton));
        news.GoButton = foot.Button("Go", Look.Go, ("Sail there", "行ってみる"), Room.Inner / 4, 0, 220, news, nameof(news.TapGoButton));
        news.tPosition = body.WaitsBelow();
    }

    /// <summary>Tabs, rows and the window about the tapped achievement.</summary>
    /// <param name="front">Parent of that window.</param>
    /// <param name="above">Height of the parts above the list; the next one is that of the parts below it.</param>
    static QorAchievementListWindow Feats(Room room, SceneObject front, float above = 0, float below = 8)
    {
        // The component sits on the desk itself, so two lists in one room need two desks.
        var feats = room.Desk.With<QorAchievementListWindow>();
        feats.tabArray = room.Tabs(feats, nameof(feats.TapTab), 0, 2018000, 2018001, 2018002);
        var head = room.Head(32 + above);
        feats.Rate = head.Text("Rate", "", 6 - Room.Inner / 2, 0, 28, width: 100, pivot: Pivot.Left);
        // Begins 62 below the top plus the height above, under the tabs and the head.
        feats.Rows = room.Rows("Feats", 62 + above, below, RowHeight + 7, lower: Room.Thumb);
        feats.Rows.RowTemplate = Row;
        // Moves by only half of above, unlike the head and the rows.
        feats.Rows.Nothing = room.Strip("Empty", 190 + above / 2, 240 + above / 2).Nothing("no_hook", "", 0, 0, 440);
        // Relies on Nothing making a label even for an empty text; the message is written into it
        // later.
        feats.EmptyMessageLabel = feats.Rows.Nothing.GetBelow<Label>()!;
        feats.detailWindow = Detail(front.Child("Feat"));
        return feats;
    }

    /// <summary>
    /// Built once and shared by each list that Feats makes and by the list of the payout, so a
    /// change here shows in all of them.
    /// </summary>
    static Template Row { get; } = Author.Template(nameof(QorAchievementListContents), o =>
    {
        // The words begin 88 from the left edge, past the icon, and end 62 before the right one.
        // The tick begins 49 before it, so a reward on two lines stays clear of it.
        const float left = 88 - RowWidth / 2, words = RowWidth - 150;
        var row = o.With<QorAchievementListContents>();
        o.Touch(RowWidth, RowHeight, row, nameof(row.OnClickListContents));
        o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        // Open and Done are two backgrounds on the same spot, one for a feat still to do and one
        // for a finished one. The tick hangs below Done and so comes and goes with it.
        row.Thread = o.Child("Open");
        row.Thread.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        row.Cloth = o.Child("Done");
        row.Cloth.Sheet("mat", 0, 0, RowWidth, RowHeight, -6).Color = Kit.Rgb(0xF8C4D2);
        // Below the end of a long task.
        row.Cloth.Bit("tick", RowWidth / 2 - 30, -15, 38, 38);
        row.Icon = o.Child("Icon").At(44 - RowWidth / 2, 0).Scaled(.62f, .62f).With<IconPlace>();
        row.labelCondition = o.Text("Task", "", left, 22, 22, width: RowWidth - 102, pivot: Pivot.Left);
        row.labelRewardName = o.Text("Reward", "", left, -13, 18, Ink.Soft, words, 2, Pivot.Left);
        // The badge and the step arrow start switched off, so a row shows them only when its
        // component turns them on.
        row.New = o.Box("badge_new", 12 - RowWidth / 2, 30, 26, 26, 5, "New").Object.Off();
        row.Way = o.Bit("step", RowWidth / 2 - 30, -15, 34, 26).Object.Off();
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Flags(Room room, QorAchievementListBase scene)
    {
        // Cuts off what lies outside the paper, which makes the sheet vanish at the edge when it
        // slides away.
        var window = room.Desk.Child("Flags").At(0, 0, FlagsZ).Cuts(new(0, 0, Paper, PaperLying));
        // Holds the cut for both directions of the screen: the width stays, the height changes
        // from PaperLying to PaperUpright.
        window.Object.With<QorScreenRotationPanelStretch>(turn => (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) =
            (true, new(0, 0, Paper, PaperLying), new(0, 0, Paper, PaperUpright)));
        var sheet = window.Object.Child("Sheet");
        // Only the end is set. The tween is off, so the sheet rests until the scene starts it.
        scene.MainTween = sheet.With<PositionTween>(slide =>
        {
            // The sheet is as wide as the cut, so its own width to the left takes it out of sight;
            // 20 more make sure of its edge.
            slide.To = new(-Paper - 20, 0, 0);
            slide.Duration = .3f;
            slide.Method = TweenMethod.EaseOut;
            slide.Enabled = false;
        });
        sheet.Sheet("sheet", 0, 0, Paper, PaperLying, -8).Stretches(Paper, PaperUpright);
        // An area 4 units behind the flags, so that a tap on a flag meets the flag first.
        sheet.Child("Ground").At(0, 0, 4).With<BoxCollider>(area => area.Size = new(Paper, PaperUpright, 1));

        // The touch area of a flag. Columns are at least 106 apart and rows at least 142, so
        // neighbours keep 4 and 2 units between them.
        const float w = 102, h = 140;
        // Must exist before the flags are made, because each of them writes its name label into
        // it.
        scene.Names = new Label[flags.Length];
        // Lays out five columns on a lying screen and four on an upright one. Flag 7 lies in
        // column 2 and row 1, at (0, -4); upright it is in column 3 and row 1, at (198, 72).
        // TopMenu, Names and flags share one index, so the order of the table is the order on the
        // wall.
        scene.TopMenu = [.. flags.Select((flag, i) => sheet.Child("Flag" + i)
            .Both((i % 5 - 2) * 106, 142 - i / 5 * 146, (i % 4 - 1.5f) * 132, 214 - i / 4 * 142)
            .With<QorAchievementTopObject>(one =>
        {
            var o = one.Object;
            (one.AchievementType, one.Picture) = (flag.Kind, flag.Picture);
            o.Touch(w, h, scene, nameof(scene.TapTopMenuListContents));
            o.With<ButtonScale>();
            o.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            // The thread has the place and size of the cloth but depth 0 against 1, so it is seen
            // only where the cloth does not cover it.
            o.Bit("flag_thread", 0, 14, 84, 100, 0);
            one.Cloth = o.Bit("flag", 0, 14, 84, 100, 1);
            one.Cloth.Color = Kit.Rgb(flag.Cloth);
            one.Icon = o.Pic("", 0, 28, 50, 50, 3, "Picture");
            one.Count = o.Text("Count", "", 0, -15, 18, Ink.White, 70);
            scene.Names[i] = o.Text("Name", flag.Name, 0, -50, 18, Ink.Body, w + 2);
            one.New = o.Box("badge_new", 34, 58, 26, 26, 5, "New").Object.Off();
        }))];
    }

    /// <summary>A flag is finished, and the reward falls off it; behind it the list of all that were done.</summary>
    public static void PaysOut(QorAchievementClearPopUp paid)
    {
        paid.newItemGetPrefab = RevealScreen.Template;
        // Copies kind, picture and colour from the table of the wall, so a flag looks the same
        // here as there.
        paid.Flags = [.. flags.Select(flag => new FlagLook { Kind = flag.Kind, Picture = flag.Picture, Cloth = Kit.Rgb(flag.Cloth) })];
        paid.Card(("Done!", "達成！"), card =>
        {
            var flag = paid.Flag = card.Strip("Flag", 104).With<SewnFlag>();
            flag.Object.Bit("flag_thread", 0, 0, 84, 100, 0);
            flag.Cloth = flag.Object.Bit("flag", 0, 0, 84, 100, 1);
            flag.Picture = flag.Object.Pic("", 0, 8, 54, 54, 2, "Picture");
            flag.Needle = flag.Object.Bit("needle", 0, 0, 30, 30, 5).Transform;
            paid.ClearTitle = card.Text("Task", "", 2, 26);
            paid.ClearText = card.Text("Cheer", "", 1, 20, Ink.Soft);
            // Falls is a child of the strip, so the reward can move by its transform while the
            // strip keeps its place on the card.
            paid.Reward = Reward(card.Strip("Reward", 70).Child("Falls").At(0, 0, -6), card.Inner);
            flag.Reward = paid.Reward.Transform;
            var next = card.Strip("Next", 52);
            next.Text("Caption", ("Next", "次"), -card.Inner / 2, 0, 22, Ink.Soft, card.Inner * .18f, pivot: Pivot.Left);
            // A short caption leaves room for the whole task and its reward.
            paid.SalariesText2 = next.Text("Value", "", card.Inner / 2, 0, 20, Ink.Body, card.Inner * .8f, 2, Pivot.Right);
            // The parent of the label is the strip, so Next holds the caption as well as the
            // value.
            paid.Next = paid.SalariesText2.Transform.Parent!.Object;
            Answers(card);
        });
        // A second card with all finished feats; it gets the same two buttons as the first.
        paid.ListSlide = paid.Object.SlidingCard("All", ("Done!", "達成！"), card =>
        {
            // Four rows and a tenth, 4.1 * 87 = 356.7, so the edge of a fifth row shows when there
            // are more.
            const float height = 4.1f * (RowHeight + 7);
            paid.SkipList = card.Strip("Feats", height).Rows("List", 0, height / 2, card.Inner + 24, height, height, RowHeight + 7);
            paid.SkipList.RowTemplate = Row;
            Answers(card);
        });

        // Both cards use this, so the way to the wall and the way out work alike on each.
        void Answers(Card card) => card.Buttons(paid, ("Wall", Look.Blue, ("All feats", "実績を見る"), nameof(paid.TapSalariewListButton)),
            ("OK", Look.Go, "OK", nameof(paid.TapCloseButton)));
    }

    static QorAchievementDetailWindow Detail(SceneObject o)
    {
        var detail = o.With<QorAchievementDetailWindow>();
        // The mask lies at -500 and the window at -520, so a tap beside the window closes it and a
        // tap on it does not reach the mask.
        detail.ma = o.Mask("Mask", MaskZ, detail, nameof(detail.TapBackButton));
        var window = o.Child("Window").At(0, 0, WindowZ);
        window.Card(Kit.CardWidth, 2018022, card =>
        {
            detail.Task = card.Text("Task", "", 2, 26);
            var state = card.Strip("State", 34);
            // The bar runs from the left edge to 140 before the right one. The number takes the
            // last 130, so 10 units lie between them.
            detail.EXPBar = state.Growth("Growth", -70, 0, card.Inner - 140, 0xE07A98, 0, 0);
            detail.AchivementNum = state.Text("Number", "", card.Inner / 2, 0, 22, width: 130, pivot: Pivot.Right);
            card.Text("Caption", 2018023, size: 20, ink: Ink.Soft);
            // Shows two rewards at once: 2 * 72 = 144 fit into 148. The list starts at 74, half
            // its height, because places count from the middle of the strip.
            detail.Rewards = card.Strip("Rewards", 148).Rows("List", 0, 74, card.Inner, 148, 148, 72);
            detail.Rewards.RowTemplate = Author.Template(nameof(QorAchievementDetailContents), row =>
            {
                Reward(row, card.Inner - 22);
                // A template stands outside the tree of the screen, so the layer set there does
                // not reach it and is set here again.
                row.SetLayerTree((int)Layer.UI2D);
            });
            detail.BeforeText = card.Value("Before", ("Comes after", "前の実績"), "");
            detail.TimeLabel = card.Value("Time", ("Time left", "期限"), "");
            card.Buttons(detail, ("OK", Look.Go, "OK", nameof(detail.TapBackButton)));
        });
        // Only the window slides up from below; the mask beside it stays where it is.
        detail.mainTween = window.WaitsBelow();
        return detail;
    }

    /// <summary>
    /// Draws one reward on the given object, with places counted from its left and right edges, so
    /// it fits both the card and the narrower row of a list.
    /// </summary>
    static QorAchievementDetailContents Reward(SceneObject o, float w)
    {
        // Must stay below the step of 72 in the reward list; now 6 units lie between two rows.
        const float h = 66;
        var row = o.With<QorAchievementDetailContents>();
        o.Sheet("tray", 0, 0, w, h, -6);
        row.Icon = o.Child("Icon").At(40 - w / 2, 0).Scaled(.56f, .56f).With<IconPlace>();
        row.labelRewardName = o.Text("Name", "", 78 - w / 2, 0, 23, width: w - 170, pivot: Pivot.Left);
        row.labelRewardNum = o.Text("Count", "", w / 2 - 16, 0, 23, Ink.Soft, 80, pivot: Pivot.Right);
        return row;
    }
}
