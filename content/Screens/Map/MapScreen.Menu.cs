/*
 * Builds the dock, the player's card, the purse and the menu panel, and hands their parts to
 * QorStageSelectManager and QorMenuPanelController. Menu runs the whole: dock and card first, then
 * the panel with its figures, party and groups of buttons. Buttons makes a group from the table in
 * menu, and ButtonOf finds a button again by the place of its name there, so table and arrays must
 * keep the same order. Marks comes last because it needs those arrays. Purse and Figures reach the
 * map through panel.sManager, which must be set before them.
 */
using MENU_TYPE = Vantoria.Game.Screens.StagePopups.QorMenuPanelController.MENU_TYPE;

namespace Vantoria.Content.Screens.Map;

// The menu: the player's values, and the doors to all rooms.
internal static partial class MapScreen
{
    /// <summary>
    /// ScreenText accepts this number where the other rooms give a pair of texts.
    /// </summary>
    const int MenuCaption = 2002048;

    /// <summary>Text on the mark of a discount.</summary>
    const string Cheaper = "%";

    /// <summary>Each button is called as the game calls its screen.</summary>
    static readonly Dictionary<MENU_TYPE, (string Name, string Picture, ScreenText Text)[]> menu = new()
    {
        [MENU_TYPE.MAIN] =
        [
            ("Party", "party", ("Party", "パーティー")), ("MemberUpGrade", "train", ("Train", "育成")), ("EquipUpGrade", "equipment", ("Equipment", "装備")),
        ],
        [MENU_TYPE.SUB] = [("Item", "items", ("Items", "アイテム")), ("Friend", "friends", ("Friends", "フレンド")), ("Search", "search", ("Search", "探索")),
            ("Casino", "medals", ("Medal House", "メダルの館"))],
        [MENU_TYPE.OTHER] =
        [
            ("AchiveMentItem", "feats", ("Feats", "実績")), ("Info", "post", ("Letters", "手紙")), ("Quest", "quests", ("Quests", "クエスト")),
            ("Other", "more", ("More", "その他")),
        ],
        [MENU_TYPE.ITEM] = [("Mixed", "cook", ("Cook", "作る")), ("ItemSell", "sell", ("Sell", "売る")), ("RecipeList", "recipes", ("Recipes", "レシピ")),
            ("PointExchange", "exchange", ("Exchange", "交換"))],
        [MENU_TYPE.FRIEND] = [("FriendList", "friends", ("My friends", "フレンド")), ("AddFriend", "find", ("New friend", "フレンドを探す")),
            ("Profile", "card", ("My card", "自分のカード")), ("Ranking", "ranking", ("Ranking", "ランキング"))],
    };

    /// <summary>
    /// Places in rooms are used as fixed numbers below: 0 opens the menu, 1 is letters, 2 events, 3
    /// bells, 4 party. Moving an entry means changing each use of dock.Ways. "Info" and "Party"
    /// share name and call with their entries in the menu table.
    /// </summary>
    static void Menu(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sMenuController;
        (string Name, string Picture, ScreenText Text, string Call)[] rooms =
        [
            ("Button", "go_menu", MenuCaption, nameof(ways.TapMenuOpenButton)),
            ("Info", "go_post", ("Letters", "手紙"), nameof(ways.TapMenuButton)),
            ("Event", "go_events", ("Events", "イベント"), nameof(ways.TapEventButton)),
            ("Slot", "go_bells", ("Bells", "鐘"), nameof(ways.TapSlotButton)),
            ("Party", "go_party", ("Party", "パーティー"), nameof(ways.TapMenuButton)),
        ];
        var dock = MapEdges.Dock(map.AllAnchor[2].Object, ways, rooms);
        map.Dock = dock.Root.With<MapDock>(jetty =>
        {
            jetty.sManager = map;
            jetty.Ways = dock.Ways;
            // Runs parallel to Ways: the name at a place belongs to the button at the same place.
            jetty.Rooms = [.. rooms.Select(room => room.Name)];
            jetty.Plank = dock.Plank;
            jetty.StepH = dock.Step.Lying;
            jetty.StepV = dock.Step.Upright;
        });
        var button = map.MenuButton = dock.Ways[0];
        map.TicketButton = dock.Ways[3].GetBelow<BoxCollider>();
        // A free ring waits there.
        map.SlotButtonNoticeObject = Notice(dock.Ways[3]);
        map.EventButtonNoticeObject = Notice(dock.Ways[2]);
        // Sits at the left of the rim, as the notice takes the right.
        map.SlotCampaignBRSprite = dock.Ways[3].Child("Campaign").At(-28, 28, -2).Pic("star", 0, 0, 30, 30, 8);
        // Hides only the sprite and leaves its object on, unlike the marks that are switched off
        // as a whole. Whoever shows it has to set Enabled.
        map.SlotCampaignBRSprite.Enabled = false;
        map.MenuCostOffMark = dock.Ways[0].Calls(Cheaper).Off();

        var away = map.AllAnchor[0].Object.Child("Player");
        // The tween moves the object that holds the card, so everything hung below it, the reward
        // tag and the beginner's board included, leaves with it.
        map.MenuAwayTween = MapEdges.Away(away);
        // In lessons none is there, or only the fourth, which leads to the bells.
        map.WorldMapMenuButton = [.. dock.Ways, dock.Plank.Object, away];

        // sManager is set at once, as Figures and Purse read the map from the panel.
        var panel = o.Child("MenuPanel").At(0, 0, WindowZ).With<QorMenuPanelController>(part => part.sManager = map);
        map.MenuPanelController = panel;
        panel.MapNews = PostHatch.Waiting(dock.Ways[1], 26, 26);
        (panel.MenuButton, panel.MenuButtonLabel, panel.MenuButtonSound) =
            (map.MenuButton, button.GetBelow<Label>()!, button.GetBelow<QorUIButtonSound>());
        // The panel sleeps while the menu is closed, and would not hear of a tap on the map.
        var card = MapEdges.Card(away, ways, nameof(ways.TapProfile), "");
        (panel.MapFace, panel.MapName, panel.MapLevel) = (card.Face, card.Name, card.Level);
        // The experience that a level takes is only told after a battle.
        card.Growth.Object.Off();
        // The tag gets its component only here, after Card has made it. That is why its click is
        // wired below instead of in Card.
        map.LvUpAchievementListButton = card.Next.With<QorLvUpAchievementListButton>(tag => (tag.sManager, tag.GetLevel) = (map, card.NextLevel));
        card.Next.Hear(ButtonTrigger.OnClick, map.LvUpAchievementListButton, nameof(QorLvUpAchievementListButton.TapLvUpAchievementButton)).Off();
        Beginner(corner: away, map);
        // So the longest names have the whole width.
        card.Name.LineWidth = 158;
        // The level moves to the row below the name, where the gauge has just been switched off.
        // The name now reaches from -46 to 112, which is where the level used to end, so the two
        // would overlap if it stayed.
        card.Level.Pivot = Pivot.Left;
        card.Level.Object.At(-46, -15);
        // Leaves out Ways[0], the button of the menu itself, which WorldMapMenuButton does
        // contain.
        panel.MapWays = [dock.Plank.Object, .. dock.Ways[1..], away];
        // Body is the panel's root and Grown below it carries the animation. Paper, figures, party
        // and buttons all hang from Grown, so they grow as one piece.
        var body = panel.MenuPanel = panel.Object.Child("Body");
        // Its animation starts at the button's corner.
        var grown = body.Child("Grown");
        // Has no start or end here and is disabled, so it does not move until both are given.
        panel.tPosition = grown.With<PositionTween>(t => (t.Duration, t.Method, t.Enabled) = (0.2f, TweenMethod.EaseOut, false));
        panel.tScale = grown.Grows(new(0.01f, 0.01f, 1), Vector3.One, 0.2f);
        // Its edges keep their shape: the paper takes another size, and is not drawn out.
        var paper = grown.Box("paper", 0, 6, 680, 560, -5).Object;
        // A tap between the buttons is none beside the menu.
        paper.With<BoxCollider>(area => area.Size = Vector3.One);
        // The paper's size is the scale of its object, so the collider of size one above follows
        // it in both positions: 680 by 560 lying, 586 by 774 upright.
        paper.With<QorScreenRotationStretch>(fit =>
        {
            fit.positoinStretch = true;
            fit.positionH = new(0, 6, 2);
            fit.positionV = new(0, 0, 2);
            fit.scaleStretch = true;
            fit.scaleH = new(680, 560, 1);
            fit.scaleV = new(586, 774, 1);
        });
        Figures(grown.Child("Figures"), panel);
        Companions(grown.Child("Party"), panel);
        // Hangs from the screen and not from Grown, so the purse is seen with the menu closed too.
        Purse(o, panel);
        map.HelpButtonScript = grown.HelpButton(0, 0, 1);
        map.HelpButtonScript.Object.Both(288, 232, 228, 170);

        (panel.MainPanel, panel.MainCollider) = Buttons(grown, MENU_TYPE.MAIN, ways);
        (panel.SubPanel, panel.SubCollider) = Buttons(grown, MENU_TYPE.SUB, ways);
        (panel.OtherPanel, panel.OtherCollider) = Buttons(grown, MENU_TYPE.OTHER, ways);
        (panel.ItemPanel, panel.ItemCollider) = Buttons(grown, MENU_TYPE.ITEM, ways);
        (panel.FriendPanel, panel.FriendCollider) = Buttons(grown, MENU_TYPE.FRIEND, ways);
        // One flat list in the order main, sub, other: with the present table, places 0 to 2, 3 to
        // 6 and 7 to 10. The item and friend groups have lists of their own, as they open
        // separately.
        panel.TopButtonScale = [.. new[] { panel.MainPanel, panel.SubPanel, panel.OtherPanel }.SelectMany(row => row)
            .Select(way => way.Object.PopIn())];
        panel.ItemButtonScale = [.. panel.ItemPanel.Select(item => item.Object.PopIn())];
        panel.FriendButtonScale = [.. panel.FriendPanel.Select(friend => friend.Object.PopIn())];
        // Two columns and two rows: 0 at (-135, 13), 1 at (135, 13), 2 at (-135, -155), 3 at (135,
        // -155). A fifth entry would land on top of the third, as every place from 2 on takes the
        // lower row.
        for (var i = 0; i < panel.FriendPanel.Length; i++)
            panel.FriendPanel[i].Object.At(i % 2 * 270 - 135, i < 2 ? 13 : -155, -20);

        (panel.NewInfoSprite, panel.NewInfoLabel) = Waiting(ButtonOf(MENU_TYPE.OTHER, panel.OtherPanel, "Info"));
        // The same count is shown twice: on "Item", and on "Mixed" in the group behind it.
        var crafts = new[] { Waiting(ButtonOf(MENU_TYPE.SUB, panel.SubPanel, "Item")), Waiting(ButtonOf(MENU_TYPE.ITEM, panel.ItemPanel, "Mixed")) };
        // The parent of the badge's back also holds its label, so switching it off hides both.
        panel.MixedItemNumObject = [.. crafts.Select(badge => badge.Back.Object.Transform.Parent!.Object.Off())];
        panel.MixedItemNumLabel = [.. crafts.Select(badge => badge.Count)];
        // One call is on the training button in the menu, the other on the party button of the
        // dock. The first goes to the left at -38, as the discount mark made in Marks has the
        // right.
        SceneObject[] training = [ButtonOf(MENU_TYPE.MAIN, panel.MainPanel, "MemberUpGrade").Calls("", -38, 44), dock.Ways[4].Calls("")];
        panel.TrainingCalls = [.. training.Select(call => call.Off())];
        panel.TrainingCounts = [.. training.Select(call => call.GetBelow<Label>()!)];
        Marks(map, panel);
    }

    /// <summary>Marks at the buttons for the day's specials.</summary>
    static void Marks(QorStageSelectManager map, QorMenuPanelController panel)
    {
        // Puts a mark at the upper right of a button; a negative side puts it at the upper left.
        const float side = 38, top = 44;
        map.MemberCostOffMark = ButtonOf(MENU_TYPE.MAIN, panel.MainPanel, "MemberUpGrade").Calls(Cheaper, side, top).Off();
        map.EquipCostOffMark = ButtonOf(MENU_TYPE.MAIN, panel.MainPanel, "EquipUpGrade").Calls(Cheaper, side, top).Off();
        // The number of recipes is on the other side.
        map.MixedEventIcon = [.. new[] { ButtonOf(MENU_TYPE.SUB, panel.SubPanel, "Item"), ButtonOf(MENU_TYPE.ITEM, panel.ItemPanel, "Mixed") }
            .Select(way => way.Calls("!", -side, top).Off())];

        var search = ButtonOf(MENU_TYPE.SUB, panel.SubPanel, "Search");
        map.SearchEventIcon = search.Calls("!", side, top).Off();
        // The text has a parent of its own, so that the pill and its label are switched together
        // and apart from the "!".
        var status = search.Child("Status").At(0, top, -2);
        map.SearchStatusObject = status.Off();
        status.Box("pill", 0, 0, 156, 28, 6);
        map.SearchStatusLabel = status.Text("Text", "", 0, 1, 17, Ink.White, 146);
        // Lifts the text above the pill, which has depth 6.
        map.SearchStatusLabel.Depth = 7;
    }

    /// <summary>Beside the player's card, as long as battles teach him more; it leaves with the isles.</summary>
    static void Beginner(SceneObject corner, QorStageSelectManager map)
    {
        var slide = corner.Child("Beginner");
        // The slide moves the parent while the board below is switched on or off, so neither state
        // changes the other.
        map.LV300BoardRootTween = slide.Slides(default, new(-420, 0, 0), 0.2f);
        // At 132 wide the board covers 18 to 150. The tag for the next level, in the same row,
        // begins at 160.
        map.LV300Board = slide.Child("Board").At(84, -101, EdgeZ - 4);
        map.LV300Board.Box("pill", 0, 0, 132, 32, 0);
        map.LV300Board.Text("Text", ("More EXP", "経験値アップ"), 0, 1, 18, Ink.White, 122);
        map.LV300Board.Touch(132, 40, map.sMenuController, nameof(map.sMenuController.TapBeginner)).Yields();
        map.LV300Board.Off();
    }

    /// <summary>
    /// Takes the index from the table and uses it on the array, so type must be the one the buttons
    /// were made with. "MemberUpGrade" in MAIN gives 1. A name that is not in the table gives -1,
    /// and the access throws.
    /// </summary>
    static SceneObject ButtonOf(MENU_TYPE type, Panel[] buttons, string name) =>
        buttons[Array.FindIndex(menu[type], entry => entry.Name == name)].Object;

    /// <summary>The number of news at a button.</summary>
    static (Sprite Back, Label Count) Waiting(SceneObject button)
    {
        // Returns the badge switched on; a caller that wants it hidden at first has to do that
        // itself.
        var badge = button.Child("Waiting").At(36, 42, -1);
        return (badge.Box("badge", 0, 0, 44, 32, 2), badge.Text("Count", "", 0, 1, 20, Ink.White, 34));
    }

    /// <summary>The player's currencies, which are always visible.</summary>
    static void Purse(SceneObject o, QorMenuPanelController panel)
    {
        var corner = o.Edge("TopRight", AnchorSide.TopRight).Child("Purse").At(0, 0, EdgeZ);
        panel.MapGold = corner.Counter("Gold", "ic_coin", -98, -34, 170);
        panel.MapTickets = corner.Counter("Tickets", "ic_ticket_red", -98, -84, 170);
        // A tap opens the place where more can be earned.
        var map = panel.sManager;
        // The button stands in the row of the tickets, to their left. The field keeps its object,
        // which is reached through the collider that the button must have.
        map.TicketGuideButton = corner.Button("TicketGuide", Look.Blue, "?", -208, -84, 44, map.sController,
            nameof(QorStageSelectController.GotoTicketGuidePopUp), 44)
            .Get<BoxCollider>()!.Lands(-66, -193, -350).Object;
    }

    /// <summary>Buttons like those of the dock, with their names below.</summary>
    static (Panel[], BoxCollider[]) Buttons(SceneObject o, MENU_TYPE type, QorStageSelectMenuController ways)
    {
        // A group behind one of them has the paper for itself.
        var size = type is MENU_TYPE.ITEM or MENU_TYPE.FRIEND ? 112 : 84;
        // Groups of four in a row need narrower buttons: 4 × 138 = 552 fits on the upright paper
        // of 586, while 4 × 168 = 672 would not. The main group has three, which make 504.
        var width = type is MENU_TYPE.SUB or MENU_TYPE.OTHER ? 138 : 168;
        // The buttons are made in the order of the table, all at the origin; their places are set
        // elsewhere.
        SceneObject[] made = [.. menu[type].Select(entry => o.Child(entry.Name, way =>
        {
            // The area is 32 higher than the picture, so that it takes in the name below: for a
            // size of 84 it reaches down to -58, with the name at -43. All buttons share this
            // call, so only the object tells the handler which one was tapped.
            way.Touch(width, size + 32, ways, nameof(ways.TapMenuButton));
            way.Thing("go_" + entry.Picture, 0, 12, size, size);
            way.Text("Text", entry.Text, 0, -size / 2 - 1, 22, Ink.Body, width);
            way.With<ButtonScale>();
            way.With<QorUIButtonSound>(sound => sound.sePath = ButtonSounds.Yes);
        }))];
        // Both arrays keep the order of the table, on which ButtonOf relies. Get finds the
        // collider that Touch has put on the button.
        return ([.. made.Select(button => button.With<Panel>())], [.. made.Select(button => button.Get<BoxCollider>()!)]);
    }

    static void Figures(SceneObject o, QorMenuPanelController panel)
    {
        // Three vertical lines carry the block: the face starts at left, text starts at words, and
        // values end at numbers. The face covers -306 to -198, which leaves 14 before the text.
        const float left = -306, words = -184, numbers = 20;
        o.With<QorScreenRotationStretch>(fit => (fit.positoinStretch, fit.positionH, fit.positionV) = (true, default, new(36, 84, 0)));
        panel.CharaIcon = o.Child("Face").At(left + 54, 194).Portrait(108);
        // The player's rank in the running contest.
        panel.sManager.LimitRankingRank = o.Grade(left + 98, 238);
        // Sets the place once more with a depth of -3, in front of the face whose corner it
        // covers, and hides it.
        panel.sManager.LimitRankingRank.Object.At(left + 98, 238, -3).Off();
        panel.UserName = o.Text("Name", "", words, 236, 28, Ink.Body, numbers - words, pivot: Pivot.Left);
        panel.HornerLabel = o.Text("Title", "", words, 208, 18, Ink.Soft, numbers - words, pivot: Pivot.Left);
        panel.AtkLabel = Value("Attack", ("Attack", "攻撃"), 180);
        panel.HPLabel = Value("Hp", "HP", 152);
        // One area for face, name and values: centred at -143 and 326 wide, it spans exactly from
        // left to numbers.
        o.Child("Who").At((left + numbers) / 2, 194).Touch(numbers - left, 124, panel, nameof(panel.TapProfile)).Clicks();

        const float counters = 132, width = 184;
        panel.UserGold = o.Counter("Gold", "ic_coin", counters, 240, width);
        // The points start hidden and the tickets shown. They share the space below the gold, the
        // points at 192 and the first tickets at 200, so they would overlap if both were on.
        panel.PointRppt = o.Child("PointsPlace").Off();
        panel.PointNumLabel = panel.PointRppt.Counter("Points", "ic_shell", counters, 192, width);
        var tickets = panel.NormalRoot = o.Child("Tickets");
        (panel.RedTicketLabel, panel.WhiteTicketLabel, panel.GoldTicketLabel) = (Ticket("red", 0, 0), Ticket("white", 1, 0), Ticket("gold", 0, 1));
        (panel.BuleTicketLabel, panel.GreenTicketLabel) = (Ticket("continue", 1, 1), Ticket("navigating", 0, 2));

        Label Ticket(string kind, int column, int row)
        {
            const float pitch = 94;
            // Two columns around the middle of the counters: x is 85 or 179, and row 2 lies at
            // 130. With pills of 90 they span 40 to 224, just as wide as the gold above. The kind
            // is also part of the picture's name.
            var ticket = tickets.Child(kind).At(counters + (column - .5f) * pitch, 200 - row * 35);
            ticket.Box("pill", 0, 0, pitch - 4, 32);
            ticket.Pic("ic_ticket_" + kind, -29, 0, 28, 28);
            return ticket.Text("Count", "", 39, 1, 20, Ink.White, 54, pivot: Pivot.Right);
        }

        // The caption starts at -184 and the value ends at 20, each with 100 of room, so 4 remain
        // between them.
        Label Value(string name, ScreenText caption, float y)
        {
            o.Text(name + "Caption", caption, words, y, 20, Ink.Soft, 100, pivot: Pivot.Left);
            return o.Text(name, "", numbers, y, 22, Ink.Body, 100, pivot: Pivot.Right);
        }
    }

    /// <summary>The present party.</summary>
    static void Companions(SceneObject o, QorMenuPanelController panel)
    {
        // Four places around the middle: -186, -62, 62 and 186. Faces of 112 leave gaps of 12, and
        // names get 8 less than a step so that neighbours don't touch.
        const float step = 124;
        panel.Companions = o;
        o.Box("well", 0, 0, 532, 136, -4);
        // Caption, names and their larger well have a common parent, so they can be switched
        // without the faces. Depth -5 keeps this well behind the one of the faces at -4.
        panel.CompanionNames = o.Child("Words");
        panel.CompanionNames.Box("well", 0, 0, 532, 214, -5);
        panel.CompanionNames.Text("Caption", ("Riding along", "いっしょに行く仲間"), 0, 82, 20, Ink.Soft, 500);
        panel.CompanionName = [.. Enumerable.Range(0, 4)
            .Select(i => panel.CompanionNames.Text("Name" + i, "", (i - 1.5f) * step, -76, 20, Ink.Body, step - 8))];
        panel.CompanionFaces = [.. Enumerable.Range(0, 4).Select(i => o.Child("Face" + i).At((i - 1.5f) * step, 0).Portrait(112))];
    }

    /// <summary>
    /// Made switched off, so each use starts without news until the map turns it on.
    /// </summary>
    static SceneObject Notice(SceneObject way)
    {
        var notice = way.Child("Notice").At(26, 26, -2).Off();
        notice.Box("badge", 0, 0, 34, 34, 8);
        notice.Text("Mark", "!", 0, 1, 24, Ink.White).Depth = 9;
        return notice;
    }
}
