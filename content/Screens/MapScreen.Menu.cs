/*
 * Builds the map's menu out of scene objects and hands the parts to QorMenuPanelController, which
 * gets empty labels, resting tweens and arrays of buttons to work with. Menu makes the corner
 * button and the panel, then calls Figures and Purse for the player's numbers and Buttons for each
 * of the five groups in the table. Taps go to the controller read from map.sMenuController, so
 * that field and the first of map.AllAnchor must be set before Menu is called. A new entry in the
 * table becomes a button by itself, but a new group also needs a call in Menu.
 */
using MENU_TYPE = Vantoria.Game.Screens.StagePopups.QorMenuPanelController.MENU_TYPE;

namespace Vantoria.Content.Screens;

// The menu: who the player is, and where he can go.
internal static partial class MapScreen
{
    const int MenuCaption = 2002048;

    /// <summary>Each button is called as the game calls its screen.</summary>
    static readonly Dictionary<MENU_TYPE, (string Name, ScreenText Text)[]> menu = new()
    {
        [MENU_TYPE.MAIN] = [("Party", ("Party", "パーティー")), ("MemberUpGrade", ("Train", "そだてる")), ("EquipUpGrade", ("Equipment", "そうび"))],
        [MENU_TYPE.SUB] = [("Item", ("Things", "どうぐ")), ("Friend", ("Friends", "なかま")), ("Search", ("Search", "たんさく"))],
        [MENU_TYPE.OTHER] = [("AchiveMentItem", ("Feats", "じっせき")), ("Info", ("News", "おしらせ")), ("Other", ("Settings", "せってい"))],
        [MENU_TYPE.ITEM] = [("Mixed", ("Craft", "ごうせい")), ("ItemSell", ("Sell", "うる")), ("RecipeList", ("Recipes", "レシピ")),
            ("PointExchange", ("Exchange", "こうかん"))],
        [MENU_TYPE.FRIEND] = [("FriendList", ("My friends", "フレンド")), ("AddFriend", ("New friend", "さがす")), ("Ranking", ("Ranking", "ランキング"))],
    };

    static void Menu(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sMenuController;
        var corner = map.AllAnchor[0].Object;
        map.MenuButton = corner.Child("Menu").At(0, 0, EdgeZ);
        var place = map.MenuButton.Child("Place");
        // The tween sits on Place, below MenuButton, because its end has depth 0: on MenuButton
        // itself it would pull the button out of EdgeZ. Disabled, it leaves the button at rest
        // until something starts it.
        map.MenuAwayTween = place.With<PositionTween>(away => (away.To, away.Duration, away.Enabled) = (new(-260, 0, 0), 0.2f, false));
        var button = place.Button("Button", Look.Go, MenuCaption, 92, -42, 150, ways, nameof(ways.TapMenuOpenButton), 60);
        map.WorldMapMenuButton = [map.MenuButton];

        var panel = o.Child("MenuPanel").At(0, 0, WindowZ).With<QorMenuPanelController>(part => part.sManager = map);
        map.MenuPanelController = panel;
        (panel.MenuButton, panel.MenuButtonLabel) = (map.MenuButton, button.GetBelow<Label>()!);
        var body = panel.MenuPanel = panel.Object.Child("Body");
        // It grows out of its button's corner.
        var grown = body.Child("Grown");
        panel.tPosition = grown.With<PositionTween>(t => (t.Duration, t.Method, t.Enabled) = (0.2f, TweenMethod.EaseOut, false));
        panel.tScale = grown.With<ScaleTween>(t => (t.From, t.To, t.Duration, t.Method, t.Enabled) =
            (new(0.01f, 0.01f, 1), Vector3.One, 0.2f, TweenMethod.EaseOut, false));
        // H is for a lying screen and V for an upright one. The box of 680 by 560 keeps its size
        // when lying and becomes about 585 by 773 upright, since 680 × 0.86 = 584.8 and 560 × 1.38
        // = 772.8.
        grown.Child("Paper").With<QorScreenRotationStretch>(fit => (fit.positoinStretch, fit.positionH, fit.positionV, fit.scaleStretch, fit.scaleH, fit.scaleV) =
            (true, new(0, 6, 2), new(0, 0, 2), true, Vector3.One, new(0.86f, 1.38f, 1))).Object.Box("paper", 0, 0, 680, 560);
        Figures(grown.Child("Figures"), panel);
        Purse(o, panel);
        map.HelpButtonScript = grown.HelpButton(0, 0, 1);
        // Lying at 300, 238 and upright at 244, 344: both stay within the paper's top right
        // corner, whose half sizes are 340 by 280 and about 292 by 386.
        map.HelpButtonScript.Object.Both(300, 238, 244, 344);

        (panel.MainPanel, panel.MainCollider) = Buttons(grown, MENU_TYPE.MAIN, ways);
        (panel.SubPanel, panel.SubCollider) = Buttons(grown, MENU_TYPE.SUB, ways);
        (panel.OtherPanel, panel.OtherCollider) = Buttons(grown, MENU_TYPE.OTHER, ways);
        (panel.ItemPanel, panel.ItemCollider) = Buttons(grown, MENU_TYPE.ITEM, ways);
        (panel.FriendPanel, panel.FriendCollider) = Buttons(grown, MENU_TYPE.FRIEND, ways);
        // Taken from ItemPanel after it is filled, so a scale and a panel with the same index
        // belong to one button.
        panel.ItemButtonScale = [.. panel.ItemPanel.Select(item => item.Object.PopIn())];
        panel.FriendButtonScale = [.. panel.FriendPanel.Select(friend => friend.Object.PopIn())];
        // Buttons leaves them at 0, 0. The three come to -210, 0 and 210; a fourth would stand at
        // 420, beyond the paper's half width of 340.
        for (var i = 0; i < panel.FriendPanel.Length; i++)
            panel.FriendPanel[i].Object.At(-210 + 210 * i, -69, -20);
    }

    /// <summary>What the player owns, always in sight.</summary>
    static void Purse(SceneObject o, QorMenuPanelController panel)
    {
        var corner = o.Edge("TopRight", AnchorSide.TopRight).Child("Purse").At(0, 0, EdgeZ);
        panel.MapGold = corner.Counter("Gold", "ic_coin", -98, -34, 170);
        panel.MapTickets = corner.Counter("Tickets", "ic_ticket_red", -98, -84, 170);
    }

    /// <summary>
    /// Makes one group's buttons in the order of the table and returns their panels and colliders,
    /// matched by index. A type that the table lacks throws. The buttons are made on one spot and
    /// share one handler.
    /// </summary>
    static (Panel[], BoxCollider[]) Buttons(SceneObject o, MENU_TYPE type, QorStageSelectMenuController ways)
    {
        var look = type is MENU_TYPE.MAIN ? Look.Ok : Look.Blue;
        // Collected before use, because made is walked twice below, and an open query would create
        // the buttons twice.
        SceneObject[] made = [.. menu[type].Select(entry => o.Button(entry.Name, look, entry.Text, 0, 0, 160, ways, nameof(ways.TapMenuButton), 84))];
        return ([.. made.Select(button => button.With<Panel>())], [.. made.Select(button => button.Get<BoxCollider>()!)]);
    }

    static void Figures(SceneObject o, QorMenuPanelController panel)
    {
        o.With<QorScreenRotationStretch>(fit => (fit.positoinStretch, fit.positionH, fit.positionV) = (true, default, new(0, 70, 0)));
        panel.UserName = o.Text("Name", "", -130, 238, 30, Ink.Body, 300);
        panel.HornerLabel = o.Text("Title", "", -130, 204, 20, Ink.Soft, 300);
        panel.AtkLabel = Value(o, "Attack", ("Attack", "こうげき"), -130, 168);
        panel.HPLabel = Value(o, "Hp", ("Health", "HP"), -130, 136);
        panel.UserGold = o.Counter("Gold", "ic_coin", 150, 236);
        panel.RedTicketLabel = o.Counter("Tickets", "ic_ticket_red", 150, 188);
        panel.PointNumLabel = o.Counter("Points", "star", 150, 140);

        // x is the middle of the row: at -130 the caption starts at -260 and the number ends at 0,
        // so a longer number grows to the left.
        static Label Value(SceneObject o, string name, ScreenText caption, float x, float y)
        {
            o.Text(name + "Caption", caption, x - 130, y, 20, Ink.Soft, 120, pivot: Pivot.Left);
            return o.Text(name, "", x + 130, y, 22, Ink.Body, 130, pivot: Pivot.Right);
        }
    }
}
