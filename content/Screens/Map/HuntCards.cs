/*
 * Builds what the map shows about hunts and prizes: the board at the edge of the screen, the offer
 * of three enemies, the result, the notice of a prize won and the list of prizes. Add creates them
 * and stores each in the map, which opens them later. Foe draws the sheet of an enemy for both
 * offer and result, and Things draws a row of prizes for both notice and list. Buttons call the
 * component of their own window by method name.
 */
using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>The hunters' board beside the first isle, its enemies, the result of a hunt, and the rewards of stages.</summary>
internal static class HuntCards
{
    /// <summary>
    /// Three sheets side by side with gaps of 8 need 3 * 158 + 2 * 8 = 490 of the card's width.
    /// </summary>
    const float SheetWidth = 158, SheetHeight = 214, IconScale = .52f;

    /// <summary>Depth in front of the cards from which it is opened.</summary>
    const float ListZ = -1300;

    /// <summary>
    /// Places are made in advance, so a row of prizes can't show more than this many.
    /// </summary>
    const int MostThings = 5;

    /// <summary>
    /// One atlas object serves the signs of abilities and the arrow in the result.
    /// </summary>
    static readonly Atlas signs = new() { Name = MapThings.Name };

    static readonly ScreenText prizes = ("Prizes", "ごほうび一覧");

    public static void Add(SceneObject o, QorStageSelectManager map)
    {
        Board(o.Edge("Hunters", AnchorSide.BottomLeft), map);
        map.SubjugationInfoPopUp = Notices.Notice<QorSubjugationInfoPopUp>(o, map, Offer);
        map.SubjugationResultPopUp = Notices.Notice<QorSubjugationResultPopUp>(o, map, Result);
        map.RewardClearPopUp = Notices.Notice<QorRewardClearPopUp>(o, map, notice => notice.Card(("A prize!", "ごほうび！"), card =>
        {
            notice.newItemGetPrefab = RevealScreen.Template;
            (notice.Title, notice.Text) = (card.Text("Goal", "", 2, 26), card.Text("Cheer", "", 2, 20, Ink.Soft));
            // Names is a label of its own strip below the icons, while the counts sit on the icons
            // themselves.
            notice.Items = Things(card.Strip("Things", 100), 104, .78f, 1);
            (notice.Items.IsCentred, notice.Items.Names) = (true, card.Text("Names", "", 1, 22));
            // The order given here decides the indices used below: 0 is the list, 1 is OK.
            var buttons = card.Buttons(notice, ("List", Look.Blue, prizes, nameof(notice.TapSalarieListButton)),
                ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)));
            (notice.ListButton, notice.OkButton) = (buttons[0], buttons[1]);
        }));
        map.RewardListPopUp = o.Child("Prizes").At(0, 0, ListZ).With<QorRewardListPopUp>(list =>
        {
            // 390 / 126 is a little over 3, so three goals are fully in view and the edge of a
            // fourth hints at more.
            const float height = 390, pitch = 126;
            list.sManager = map;
            list.Card(list.Object, prizes, nameof(list.TapBackButton), card =>
            {
                // 24 wider than the template of a goal, which takes card.Inner.
                list.Rows = card.Strip("Goals", height).Rows("List", 0, height / 2, card.Inner + 24, height, height, pitch);
                list.Rows.RowTemplate = Goal(card.Inner);
                card.Buttons(list, ("OK", Look.Go, "OK", nameof(list.TapBackButton)));
            });
        });
    }

    /// <summary>It belongs to the first area, and leaves with it.</summary>
    static void Board(SceneObject corner, QorStageSelectManager map)
    {
        const float away = -300;
        // Two objects on purpose: the outer one is moved by the tween, the inner one is switched
        // on and off. Neither action disturbs the other.
        var slide = corner.Child("Slide");
        // From its place at the edge to 300 further left, out of the corner to which it is
        // anchored.
        map.SubjugationRootTween = slide.Slides(default, new(away, 0, 0), .3f);
        var root = map.SubjugationRoot = slide.Child("Board");
        map.SubjugationSignboard = root.With<QorSubjugationSignboard>(board =>
        {
            var hunt = MapEdges.Hunt(root, board, nameof(board.TapSubjugationSignboard));
            board.sManager = map;
            board.Root = hunt.Sheet;
            board.EventStageIcon = hunt.Foe;
            board.Level = hunt.Level;
            // Shrinks the width to a fiftieth while the height stays, which looks like a sheet
            // turning on its upright axis.
            board.EffectRotation = hunt.Sheet.Grows(Vector3.One, new(.02f, 1, 1), .2f);
        });
        // Switched off to begin with; the map has the object as SubjugationRoot and can switch it
        // on.
        root.Off();
    }

    /// <summary>Three sheets side by side; a tap on one begins the hunt.</summary>
    static void Offer(QorSubjugationInfoPopUp notice) => notice.Card(2002352, card =>
    {
        notice.Place = card.Heading;
        var head = card.Strip("Head", 34);
        // The hour is set from the right edge. The other four texts fill the line from the left,
        // the last of them ending 296 from that edge, so a wider one needs the rest moved.
        notice.DateTimeLabel = head.Text("Hour", "", card.Inner / 2, 0, 20, Ink.Soft, 180, pivot: Pivot.Right);
        head.Text("LevelCaption", ("Hunt level", "狩りのレベル"), -card.Inner / 2, 0, 20, Ink.Soft, 112, pivot: Pivot.Left);
        notice.NowSubjugationLevel = head.Text("Level", "", 120 - card.Inner / 2, 0, 26, width: 62, pivot: Pivot.Left);
        head.Text("WinsCaption", ("Wins", "勝利"), 196 - card.Inner / 2, 0, 20, Ink.Soft, 50, pivot: Pivot.Left);
        notice.NowSubjugationCount = head.Text("Wins", "", 252 - card.Inner / 2, 0, 26, width: 44, pivot: Pivot.Left);

        var sheets = card.Strip("Foes", SheetHeight);
        // The factor i - 1 puts the sheets at -166, 0 and 166, so the middle one is centred.
        notice.SubjugationEnemyUIList = [.. Enumerable.Range(0, 3).Select(i =>
        {
            var sheet = Foe(sheets.Child("Foe" + i).At((i - 1) * (SheetWidth + 8), 0));
            // The three sheets share one handler in the notice, and the list keeps them from left
            // to right.
            sheet.Object.Touch(SheetWidth, SheetHeight, notice, nameof(notice.TapEnemyIcon));
            sheet.Object.With<ButtonScale>();
            sheet.Object.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
            return sheet;
        })];
        notice.InfoText = card.Text("Rules", "", 2, 20, Ink.Soft);
        Friends(card.Strip("Friends", 52), card.Inner, notice);
        // The buttons are taken by index below, so Feats must stay first and Prizes second.
        var buttons = card.Buttons(notice, ("Feats", Look.Blue, ("Feats", "実績"), nameof(notice.TapAchievementListButton)),
            ("Prizes", Look.Blue, prizes, nameof(notice.TapRewardListButton)));
        (notice.AchievementListButton, notice.RewardListButton) = (buttons[0], buttons[1]);
    });

    /// <summary>The bonus from friends who have played recently; a tap opens their list.</summary>
    static void Friends(SceneObject strip, float width, QorSubjugationInfoPopUp notice)
    {
        // The whole box is kept by the notice and, as Root, by the boost, so either can hide it
        // with its contents.
        var box = notice.FriendBoostInfoRoot = strip.Child("Boost");
        box.Box("row", 0, 0, width, 50);
        box.Touch(width, 50, notice, nameof(notice.TapFriendBoost)).Yields();
        box.Text("Caption", ("Strength from active friends", "最近遊んだフレンドの応援"), 14 - width / 2, 0, 16, Ink.Soft, 146, 2, Pivot.Left);
        notice.FriendBoostInfo = box.With<QorFriendBoostInfo>(boost =>
        {
            boost.Root = box;
            // The first icon is for attack, the other two for health. With i % 2 they lie at -44,
            // -10 and -44, so the third shares the place of the first.
            boost.ParamIcon = [.. Enumerable.Range(0, 3)
                .Select(i => box.Piece(i == 0 ? "ic_atkall_para" : "ic_heartup_para", -44 + i % 2 * 34, 0, 30, 30, name: "Kind" + i))];
            boost.Ratio = box.Text("Ratio", "", 18, 0, 24, width: 110, pivot: Pivot.Left);
            boost.TotalPoint = box.Text("Points", "", width / 2 - 14, 0, 20, Ink.Soft, 90, pivot: Pivot.Right);
        });
    }

    /// <summary>
    /// Level, name, picture and attribute have no values for a particular enemy yet; the component
    /// holds the parts to be filled.
    /// </summary>
    static SubjugationEnemyUI Foe(SceneObject o) => o.With<SubjugationEnemyUI>(foe =>
    {
        o.Sheet("note", 0, 0, SheetWidth, SheetHeight, -4);
        o.Bit("pin", 0, SheetHeight / 2 - 6, 20, 20, 8);
        foe.EnemyIcon = o.Pic("", 0, 26, 128, 128, 2, "Picture");
        foe.ZokuseiIcon = o.Piece("zicon_m_00", -58, 76, 32, 32, 5, "Attribute");
        foe.Level = Level(o, SheetWidth / 2 - 12, -22, 26);
        foe.EnemyName = o.Text("Name", "", 0, -58, 16, width: SheetWidth - 12, lines: 2);
        // The signs lie at -32, 0 and 32. They get atlas and depth but no sprite name, which must
        // be set before they show anything.
        foe.AbilityIcon = [.. Enumerable.Range(0, 3).Select(i => o.Child("Sign" + i).At((i - 1) * 32, -89).Scaled(36, 36).With<Sprite>(sign =>
        {
            sign.Atlas = signs;
            sign.Depth = 5;
        }))];
    });

    /// <summary>
    /// The x given is the right edge of the number, so longer numbers grow to the left, towards the
    /// caption.
    /// </summary>
    static Label Level(SceneObject o, float x, float y, float size)
    {
        // The caption ends 1.75 sizes before the right edge, and the number takes at most 1.7. At
        // size 26 that is 45.5 against 44.2, so they don't touch.
        o.Text("LevelCaption", "Lv", x - size * 1.75f, y - 2, size * .66f, Ink.Number, pivot: Pivot.Right).Depth = 8;
        var level = o.Text("Level", "", x, y, size, Ink.Number, size * 1.7f, pivot: Pivot.Right);
        level.Depth = 9;
        return level;
    }

    static void Result(QorSubjugationResultPopUp notice) => notice.Card(2002352, card =>
    {
        var row = card.Strip("Hunt", SheetHeight);
        // Half the sheet's width less half the card's puts the sheet flush with the left edge.
        notice.SubjugationEnemyUIList = Foe(row.Child("Foe").At((SheetWidth - card.Inner) / 2, 0));
        const float middle = 86;
        // Won and lost have the same place, and the notice keeps their objects so that it can show
        // the one that fits.
        notice.WinImage = row.Text("Won", ("Won!", "勝利！"), middle, 74, 46, Ink.Title, 280).Object;
        notice.LoseImage = row.Text("Lost", ("Got away", "逃げられた"), middle, 74, 38, Ink.White, 280).Object;
        row.Text("Caption", ("Hunt level", "狩りのレベル"), middle, 30, 20, Ink.Soft, 280);
        // The old level ends 28 before the middle and the new one begins 28 after it. The step, 34
        // wide, lies between with 11 free on either side.
        notice.LevelChangeBefore = row.Text("Before", "", middle - 28, -6, 34, width: 100, pivot: Pivot.Right);
        row.Bit("step", middle, -6, 34, 26);
        notice.LevelChangeAfter = row.Text("After", "", middle + 28, -6, 34, width: 100, pivot: Pivot.Left);
        // A sprite of its own beside the words for the change, with its size given by the scale.
        notice.Arrow = row.Child("Arrow").At(middle - 84, -54).Scaled(34, 34).With<Sprite>(arrow =>
        {
            arrow.Atlas = signs;
            arrow.SpriteName = "rises";
            arrow.Depth = 5;
        });
        notice.LevelUpDown = row.Text("Change", "", middle, -54, 26, width: 170);
        (notice.SameColor, notice.UpColor, notice.DownColor) = (Kit.Rgb(0x7A5C66), Kit.Rgb(0x2E8AC8), Kit.Rgb(0xD8483E));
        // Index 0 is the button for the list; OK needs no field, as nothing here changes it later.
        notice.RewardListButton = card.Buttons(notice, ("List", Look.Blue, prizes, nameof(notice.TapRewardListButton)),
            ("OK", Look.Go, "OK", nameof(notice.TapCloseButton)))[0];
    });

    /// <summary>
    /// 118 high in a list with a pitch of 126, so 8 stay free between two goals.
    /// </summary>
    static Template Goal(float width) => Author.Template(nameof(QorRewardListInfo), o =>
    {
        const float height = 118;
        var row = o.With<QorRewardListInfo>();
        o.Sheet("tray", 0, 0, width, height, -6);
        row.Text = o.Text("Goal", "", 16 - width / 2, 38, 22, width: width - 32, pivot: Pivot.Left);
        // The first icon is centred 52 from the left edge. With steps of 92 a fifth one lies at
        // 420.
        row.Items = Things(o.Child("Things").At(52 - width / 2, -16), 92, IconScale, 1);
        // Hidden until a goal has been reached; Off returns the object that the row keeps.
        row.Won = o.Bit("tick", width / 2 - 34, -16, 44, 44).Object.Off();
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>
    /// The places are made at one point, and iconInterval gives the component the distance at which
    /// to spread them.
    /// </summary>
    static RewardItems Things(SceneObject o, int pitch, float scale, int depth) => o.With<RewardItems>(things =>
    {
        things.iconInterval = pitch;
        things.Places = [.. Enumerable.Range(0, MostThings).Select(i => o.Child("Thing" + i).With<IconPlace>())];
        // Made from Places, so the count at an index belongs to the icon at the same index.
        things.Counts = [.. things.Places.Select(place =>
        {
            place.Object.Scaled(scale, scale);
            // The count is a child of the icon and shrinks with it: at a scale of .52 the size of
            // 34 becomes about 18. Its own object in front keeps it from vanishing behind the
            // picture.
            var count = place.Object.Child("Front").At(0, 0, -20).Text("Count", "", 48, -42, 34, Ink.Number, 90, pivot: Pivot.Right);
            count.Depth = 30 + depth;
            return count;
        })];
    });
}
