/*
 * Builds the template of the older map, with helpers of MapScreen for what it shares and methods
 * of its own for the rest. Template first makes the map, its UI part and the mover that carries
 * the isles, as the later steps read these from the map. Edges then hangs the buttons around the
 * screen, Ranks the card that slides in below the isle, and Menu the card with groups of ways.
 * Windows and notices follow. At the end the panels are collected and the layer is set, so new
 * parts belong before that.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using MENU_TYPE = Vantoria.Game.Screens.Older.Map.QorStageSelectUI.MENU_TYPE;

namespace Vantoria.Content.Screens.Older;

/// <summary>
/// The older map. Isles, lists and cards are those of <see cref="MapScreen"/>; its own are the ranks, which slide in below the isle, and a menu
/// with groups.
/// </summary>
internal static class OlderMapScreen
{
    /// <summary>The buttons at the edges, the ranks before them, and the windows before the mask.</summary>
    const float EdgeZ = -540, RanksZ = -700, MenuZ = -1000;

    /// <summary>
    /// OlderMapCards.Ranks is the same number for the window about a stage; change them together.
    /// </summary>
    const int RanksOfPage = 5;

    static readonly RoomLook look = RoomLook.PostHatch;

    /// <summary>Each button is called as the game calls its screen.</summary>
    static readonly (MENU_TYPE Type, (string Name, string Picture, ScreenText Text)[] Ways)[] menu =
    [
        (MENU_TYPE.TOP,
        [
            ("EquipUpGrade", "equipment", ("Equipment", "装備")), ("ItemUpGrade", "forge", ("Forge", "強化")), ("ItemSell", "sell", ("Shop", "お店")),
            ("Member", "party", ("Companions", "仲間")), ("Friend", "friends", ("Friends", "フレンド")), ("Other", "more", ("More", "その他")),
        ]),
        (MENU_TYPE.MEMBER,
            [("Party", "party", ("Party", "パーティー")), ("MemberUpGrade", "train", ("Train", "育成")), ("SkillUpGrade", "recipes", ("Lessons", "技の稽古"))]),
        (MENU_TYPE.FRIEND,
            [("FriendList", "friends", ("My friends", "フレンド")), ("AddFriend", "find", ("New friend", "フレンドを探す")),
                ("Ranking", "ranking", ("Ranking", "ランキング"))]),
    ];

    public static Template Template() => Author.Template(nameof(QorStageSelect), o =>
    {
        var map = o.With<QorStageSelect>();
        map.MvpBossStageIDTop = World.TallTales.Stump.Id;
        // Has to come before the mover, whose setup copies map.UIScr.
        map.UIScr = o.Child("Around").With<QorStageSelectUI>(around => around.StageSelect = map);
        var mover = map.StageIconBaseMoveController = o.Child("Mover").With<QorStageIconBaseMoveController>(part =>
        {
            part.StageSelect = map;
            part.UIScr = map.UIScr;
        });
        map.Party = o.Child("Party").With<MapParty>(party => (party.Map, party.PartySize) = (map, IsleMap.PartySize));
        MapScreen.Carry(o, map);
        map.UIScr.DragCollider = MapScreen.Sea(o, mover, map, nameof(map.TapStageSelectBG));

        Edges(o, map);
        Ranks(o, map, mover);
        Menu(o, map);
        MapScreen.HelpPages(o, map, map.UIScr, nameof(QorStageSelectUI.HelpOpenClose));
        MapScreen.Plan(o, map, map, nameof(map.TapKickButton));
        MapScreen.BackButton(o, map, map, nameof(map.TapBattlePlanBackButton));
        HarbourLists.Add(o, map, MenuZ);
        map.NeedCoin = CoinWindow.Add(o, map);
        Notices.OfBoth(o, map);
        OlderMapCards.Add(o, map);
        MapShips.Merchants(o, map);
        // Taken after the windows, cards and ships are there, with hidden panels included. A panel
        // added later would be missing from the list.
        map.childPanel = [.. o.GetAllBelow<Panel>(inactive: true)];
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Edges(SceneObject o, QorStageSelect map)
    {
        var around = map.UIScr;
        SceneObject topLeft = Edge(AnchorSide.TopLeft), top = Edge(AnchorSide.Top), topRight = Edge(AnchorSide.TopRight),
            left = Edge(AnchorSide.Left),
            right = Edge(AnchorSide.Right), bottomLeft = Edge(AnchorSide.BottomLeft), bottomRight = Edge(AnchorSide.BottomRight);
        SceneObject[] edges = [topLeft, top, topRight, left, right, bottomLeft, bottomRight];
        map.AllAnchor = [.. edges.Select(edge => edge.Get<Anchor>()!)];

        around.TickerController = MapScreen.News(top, map);
        var mover = map.StageIconBaseMoveController;
        (mover.CursorLeft, mover.CursorRight) = MapScreen.Cursors(left, right, mover);
        Player(topLeft, map);
        map.UserGold = topRight.Child("Purse").At(0, 0, EdgeZ).Counter("Gold", "ic_coin", -98, -34, 170);

        // The ranks take their place.
        var (visitors, rooms) = (bottomLeft.Child("Visitors"), bottomRight.Child("Rooms"));
        // These ways sink by 340 in 0.3 seconds, as long as the card of the ranks takes to rise,
        // so one makes room for the other.
        around.WaysAside = [.. new[] { visitors, rooms }.Select(ways => ways.Slides(default, new(0, -340, 0), 0.3f))];
        // The statements below take the ways by index: 0 is the menu, 1 the letters, 2 the bells.
        // A new button in between would move the marks to the wrong one. Three of the four call
        // TapMenuButton, so their names tell them apart.
        var dock = MapEdges.Dock(rooms, map,
            ("Menu", "go_menu", ("Menu", "メニュー"), nameof(map.TapMenuOpenButton)),
            ("Info", "go_post", ("Letters", "手紙"), nameof(map.TapMenuButton)),
            ("Slot", "go_bells", ("Bells", "鐘"), nameof(map.TapMenuButton)),
            ("Quest", "go_quests", ("Notices", "掲示板"), nameof(map.TapMenuButton)));
        map.NewInfo = PostHatch.Waiting(dock.Ways[1], 26, 26);
        (map.SlotCampaignMenuSprite, map.SlotCampaignSlotSprite) = (dock.Ways[0].Calls("!").Off(), dock.Ways[2].Calls("!").Off());

        around.EventButton = visitors.Child("Events").At(0, 0, EdgeZ).Both(62, 62, 258, 196, 1.1f)
            .Medal("go_events", 0, 0, 70, mover, nameof(mover.TapEventButton));
        around.EventButtonCampaignIcon = around.EventButton.Calls("!");
        around.TreasureShipIcon = visitors.Child("Ships").At(0, 0, EdgeZ).Both(150, 62, 356, 196, 1.1f)
            .Medal("go_ships", 0, 0, 70, mover, nameof(mover.TapTreasureButton));
        // The badge is made with an empty text just to get its label, which is filled in later.
        around.TreasureShipLabel = around.TreasureShipIcon.Calls("").GetBelow<Label>()!;

        // Must stay below the last button, since it gathers the colliders found under the seven
        // edges, hidden ones too. Both fields share one collection. The cards of Ranks and Menu
        // hang elsewhere and aren't in it.
        around.ButtonList = map.AllCollider = [.. edges.SelectMany(edge => edge.GetAllBelow<BoxCollider>(inactive: true))];

        SceneObject Edge(AnchorSide side) => o.Edge(side.ToString(), side);
    }

    /// <summary>The player's name and strength.</summary>
    static void Player(SceneObject corner, QorStageSelect map)
    {
        var away = corner.Child("Player");
        map.MenuAwayTween = MapEdges.Away(away);
        var card = MapEdges.Card(away, map, nameof(map.TapMenuButton), "");
        card.Next.Off();
        card.Growth.Object.Off();
        (card.Root.Name, map.CharaIcon, map.UserName) = ("Profile", card.Face, card.Name);
        // Despite the field names, these labels stand beside the signs for attack and life. The
        // first ends at 34 and the second sign starts at 35, so there is no room for wider
        // figures.
        map.FreeTicket = Figure("Attack", "ic_atk_up", -46);
        map.ChargedTicket = Figure("Life", "ic_inochier", 36);

        Label Figure(string name, string picture, float x)
        {
            card.Root.Thing(picture, x + 10, -15, 22, 22, 3, name + "Sign");
            return card.Root.Text(name, "", x + 26, -14, 20, Ink.Body, 54, pivot: Pivot.Left);
        }
    }

    /// <summary>Five on a page: the ordinary ones, then the technical ones.</summary>
    static void Ranks(SceneObject o, QorStageSelect map, QorStageIconBaseMoveController mover)
    {
        // A page holds five cells of 160, which is just 800. Upright they shrink to .64, so five
        // take 512 of the 520. hidden is how far the card waits below its place.
        const float lying = 896, upright = 596, height = 166, low = 126, pageLying = 800, pageUpright = 520, hidden = -320;
        const float pitch = 160, sizeUpright = .64f, rim = 6;
        var around = map.UIScr;
        var slide = o.Edge("BelowIsle", AnchorSide.Bottom).At(0, 0, RanksZ).Child("Ranks").At(0, hidden);
        around.LevelPosition = slide.Slides(new(0, hidden, 0), default, 0.3f);
        // Half the height and the rim: 89 lying and 69 upright, so the card's lower edge stays 6
        // above the edge of the screen.
        var card = slide.Child("Card").Both(0, height / 2 + rim, 0, low / 2 + rim);
        card.Card(look, lying, height, low, upright);
        var head = card.Child("Head").At(0, 0, -2).Both(0, height / 2 + rim, 0, low / 2 + rim);
        around.StageName = head.Child("Name").Both(0, 0, 0, 0, .8f).Ribbon(Kit.CardWidth, 0, "");
        head.Button("Info", Look.Blue, "?", 0, 0, 52, map, nameof(map.TapStageInfoButton), 52).Both(lying / 2 - 104, 0, upright / 2 - 72, 0, .84f);
        head.Button("Close", Look.Back, "×", 0, 0, 52, map, nameof(map.TapCloseLevelBase), 52).Both(lying / 2 - 40, 0, upright / 2 - 24, 0, .84f);
        var kind = head.Child("Kind").Both(116 - lying / 2, 0, 62 - upright / 2, 0, .7f);
        mover.RankTitleBG = kind.Box("btn_ok", 0, 0, 172, 42);
        mover.RankTitleLabel = kind.Text("Text", "", 0, 2, 20, Ink.White, 152);

        var place = card.Child("Pages").At(0, -6);
        mover.Ranks = place.With<PageStrip>(pages => (pages.Lying, pages.Upright) = (pageLying, pageUpright));
        Vector4 cut = new(0, 0, pageLying, height - 20);
        var window = place.Child("Window").Cuts(cut).Object;
        // Keeps a cut for each way to hold the screen; the upright one differs only in its width,
        // 520 instead of 800.
        window.With<QorScreenRotationPanelStretch>(turn =>
            (turn.clipingStretch, turn.clipPositionAndSizeH, turn.clipPositionAndSizeV) = (true, cut, cut with { Z = pageUpright }));
        mover.Ranks.Strip = window.Child("Strip");
        // A depth of 1 puts the drag area behind the cells, so that a tap reaches the cell first.
        place.Child("Drag").At(0, 0, 1).With<BoxCollider>(area => area.Size = new(pageLying, height, 1));
        // Two pages of five. Cell hangs its places on mover.Ranks.Strip, so the strip must be set
        // by now.
        around.LevelBase = [.. Enumerable.Range(0, 2 * RanksOfPage).Select(Cell)];
        mover.Ranks.ArrowL = Arrow("ArrowL", "◀", -1);
        mover.Ranks.ArrowR = Arrow("ArrowR", "▶", 1);

        QorLevelBase Cell(int rank)
        {
            // Splits the running number into page and column, with the column counted from the
            // middle. Rank 7 gives page 1 and column 0, so it stands at 800 lying and 520 upright;
            // rank 0 gives column -2, at -320 and -204.8. The cell gets the number from 1 on.
            var (page, column) = (rank / RanksOfPage, rank % RanksOfPage - (RanksOfPage - 1) / 2f);
            var place = mover.Ranks.Strip.Child("Place" + rank)
                .Both(page * pageLying + column * pitch, 0, page * pageUpright + column * pitch * sizeUpright, 0, sizeUpright);
            var cell = RankWindow.Cell(place, map, rank + 1, foot: 8);
            cell.Object.At(0, -21);
            return cell;
        }

        // The wrapper carries the two places, 444 and 278 from the middle, and the button stays at
        // 0 within it. side is -1 for left and 1 for right.
        SceneObject Arrow(string name, string sign, int side) => place.Child(name + "Place").At(0, 0, -3)
            .Both(side * (lying / 2 - 4), 0, side * (upright / 2 - 20), 0)
            .Button(name, Look.Blue, sign, 0, 0, 46, mover.Ranks, nameof(PageStrip.TapArrow), 76);
    }

    /// <summary>A card that rises from the dock.</summary>
    static void Menu(SceneObject o, QorStageSelect map)
    {
        const float width = Kit.CardWidth, height = 430;
        var around = map.UIScr;
        var panel = around.MenuPanel = o.Child("Menu").At(0, 0, MenuZ);
        var card = panel.Child("Card");
        // Slide and growth both take 0.2 seconds, so the card arrives and reaches full size
        // together. It grows from .01, not from zero.
        around.MenuTweenPosition = card.Slides(new(0, -300, 0), default, 0.2f);
        around.MenuTweenScale = card.Grows(new(.01f, .01f, 1), Vector3.One, 0.2f);
        card.Card(look, width, height, height);
        card.Child("Head").At(0, 0, -2).Ribbon(width, height / 2, ("Menu", "メニュー"));
        // Calls the same method as the menu button of the dock, which thus both opens and closes.
        // The label starts empty and is kept as MenuButtonLabel, so its words can change.
        var close = card.Button("Close", Look.Quiet, "", -92, -160, 240, map, nameof(map.TapMenuOpenButton));
        around.MenuButtonLabel = close.GetBelow<Label>()!;
        var help = card.Button("Help", Look.Blue, ("Help", "ヘルプ"), 132, -160, 150, around, nameof(around.HelpOpenClose));
        around.HelpButtonCampaignIcon = help.Box("badge", 68, 24, 26, 26, 5, "New").Object.Off();

        around.Groups = [.. menu.Select(group =>
        {
            // Rounds up to rows of three: six ways give 8 / 3 = 2, three give 5 / 3 = 1.
            var (root, rows) = (card.Child(group.Type.ToString()), (group.Ways.Length + 2) / 3);
            return new QorStageSelectUI.MenuGroup
            {
                Root = root,
                Buttons = [.. group.Ways.Select((way, i) =>
                    Way(root, way, (i % 3 - 1) * 168, rows == 1 ? 36 : 106 - i / 3 * 148, rows == 1 ? 124 : 92, map))],
            };
        })];
        around.ItemCostOffPopUp = Cheaper(0, "ItemUpGrade");
        around.MemberCostOffPopUp = Cheaper(1, "MemberUpGrade");

        around.SkillCostOffPopUp = Cheaper(1, "SkillUpGrade");

        // Finds the way by its name below the group's root. If the name isn't in that group, Find
        // gives null and the build stops here with an exception.
        QorCostOffPopUp Cheaper(int group, string way) => around.Groups[group].Root.Transform.Find(way)!.Object.CostOff(40, 46);
    }

    /// <summary>
    /// The ways share TapMenuButton, so the object's name is what says where a tap leads. The touch
    /// area is 36 higher than the picture to take in the text: 128 for a picture of 92, within the
    /// 148 between rows. The returned tween becomes the group's entry in Buttons.
    /// </summary>
    static ScaleTween Way(SceneObject o, (string Name, string Picture, ScreenText Text) way, float x, float y, float size, QorStageSelect map)
    {
        var button = o.Child(way.Name).At(x, y);
        button.Touch(160, size + 36, map, nameof(map.TapMenuButton));
        button.Thing("go_" + way.Picture, 0, 12, size, size);
        button.Text("Text", way.Text, 0, -size / 2 - 4, 22, Ink.Body, 160);
        button.With<ButtonScale>();
        button.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        return button.PopIn();
    }
}
