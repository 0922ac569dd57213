using Vantoria.Content.Art.Pictures;
using Vantoria.Content.Hud;
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>
/// The screen around the world map: its components, the frame into which the isles are loaded, the buttons at the edges and the menu. Windows over
/// the map lie between its mask and the menu's button.
/// </summary>
internal static partial class MapScreen
{
    /// <summary>Behind everything on the map; the map's mask lies at -900.</summary>
    const float DragZ = 890;

    /// <summary>Windows over the map, and the way back from them.</summary>
    const float WindowZ = -1000, BackZ = -1250;

    /// <summary>Where the buttons at the edges are, behind the mask.</summary>
    const float EdgeZ = -540;

    public static Template Template() => Author.Template(nameof(QorStageSelectManager), o =>
    {
        var map = o.With<QorStageSelectManager>();
        map.MvpBossStageIDTop = World.TallTales.Stump.Id;
        Routines(o, map);
        Isles(o, map);
        Edges(o, map);
        Menu(o, map);
        Beyond(o, map);
        Help(o, map);
        map.sTutorialManager.KickButton = Plan(o, map, map.sBattle, nameof(QorStageSelectBattle.TapKickButton));
        map.RankListController = RankWindow.Add(o, map);
        map.NeedCoin = CoinWindow.Add(o, map);
        map.ItemRoutePopUp = map.NeedCoin.ItemRouteDialog;
        map.AchievementWithStageList = SamplerWall.Add(o, map);
        HarbourLists.Add(o, map, WindowZ);
        MapNews.Add(o, map);
        Notices.Add(o, map);
        HuntCards.Add(o, map);
        MapShips.Add(o, map);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Each on an object of its own: some hear the same messages.</summary>
    static void Routines(SceneObject o, QorStageSelectManager map)
    {
        map.sController = o.Child("Phases").With<QorStageSelectController>(part => part.sManager = map);
        map.sDecision = o.Child("Decision").With<QorStageSelectDecision>(part => part.sManager = map);
        map.sBattle = o.Child("Battle").With<QorStageSelectBattle>(part => part.sManager = map);
        map.sMenuController = o.Child("Ways").With<QorStageSelectMenuController>(part => part.sManager = map);
        map.sNetwork = o.Child("Network").With<QorStageSelectNetwork>(part => part.sManager = map);
        map.sPopUpController = o.Child("PopUps").With<QorStageSelectPopUpController>(part => part.sManager = map);
        map.sResumeController = o.Child("Resume").With<QorStageSelectResumeController>(part => part.sManager = map);
        map.sMiscellaneous = o.Child("Extras").With<QorStageSelectMiscellaneous>(part => part.sManager = map);
        map.sModel = o.Child("Party").With<QorStageSelectModel>(part => (part.Map, part.PartySize) = (map, IsleMap.PartySize));
        map.sTutorialManager = o.Child("Lessons").With<QorStageSelectTutorialManager>(part =>
            (part.sManager, part.newItemGetPrefab) = (map, RevealScreen.Template));
    }

    static void Isles(SceneObject o, QorStageSelectManager map)
    {
        Carry(o, map);
        map.StageIconBaseController = o.Child("Isles").With<QorStageIconBaseController>(part => part.sManager = map);
        var mover = map.StageIconBaseMoveManager = o.Child("Mover").With<QorStageIconBaseMoveManager>(part => part.sManager = map);
        map.LimitRankingButtonPrefab = IsleSigns.Contest;
        map.LimitRankingURLButtonPrefab = IsleSigns.ContestPage;
        map.RecipeListPrefab = StitchBook.RecipeWindow;
        map.StageDragArea = Sea(o, mover, mover, nameof(mover.TapHitArea)).Object;
    }

    /// <summary>The parent of the isles, and the templates of their signs and of what opens over the map.</summary>
    internal static void Carry(SceneObject o, MapBase map)
    {
        map.StageScale = o.Child("Map");
        (map.H_Scale, map.V_Scale) = (IsleMap.Sideways, IsleMap.Upright);
        (map.TimeLimitPrefab, map.BuffIconPrefab, map.ItemInfoPrefab) = (TimeLabel, RushMark, IsleSigns.Board);
        (map.FriendStatusPrefab, map.WebViewerPrefab) = (MirrorOfOthers.Template, WebPage.Template);
    }

    /// <summary>Where nothing else lies the finger takes all isles with it.</summary>
    internal static BoxCollider Sea(SceneObject o, IsleStrip mover, Component target, string release)
    {
        var sea = o.Child("Drag").At(0, 0, DragZ);
        var area = sea.Touch(3000, 2000, mover, nameof(mover.PressScreen), ButtonTrigger.OnPress);
        sea.Hear(ButtonTrigger.OnRelease, target, release);
        return area;
    }

    /// <summary>The remaining time of an event; it moves up and down over the party.</summary>
    static Template TimeLabel => Author.Template("TimeLimit", o =>
    {
        o.With<QorTimeLimit>(limit =>
        {
            limit.LimitBG = o.Box("pill", 0, 0, 132, 28);
            limit.LimitLabel = o.Text("Text", "", 0, 1, 16, Ink.White, 122);
            limit.tPosition = o.With<PositionTween>(bob =>
            {
                bob.Duration = 0.9f;
                bob.Style = TweenStyle.PingPong;
                bob.Method = TweenMethod.EaseInOut;
                bob.Enabled = false;
            });
        });
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>Bobs over a stage that gives more for some hours.</summary>
    static Template RushMark => Author.Template(nameof(QorBuffIcon), o =>
    {
        o.With<QorBuffIcon>(mark =>
        {
            mark.BuffIcon = o.Pic("ic_up_coin01", 0, 0, 1, 1);
            mark.BuffTween = o.With<PositionTween>(bob =>
            {
                bob.Duration = 0.8f;
                bob.Style = TweenStyle.PingPong;
                bob.Method = TweenMethod.EaseInOut;
                bob.Enabled = false;
            });
        });
        o.SetLayerTree((int)Layer.UI2D);
    });

    static void Edges(SceneObject o, QorStageSelectManager map)
    {
        var ways = map.sMenuController;
        var topLeft = o.Edge("TopLeft", AnchorSide.TopLeft);
        var bottomLeft = o.Edge("BottomLeft", AnchorSide.BottomLeft);
        var bottomRight = o.Edge("BottomRight", AnchorSide.BottomRight);
        var center = o.Edge("Center", AnchorSide.Center);
        var left = o.Edge("Left", AnchorSide.Left);
        var right = o.Edge("Right", AnchorSide.Right);
        // The finger of the lessons points from the first four.
        map.AllAnchor = [.. new[] { topLeft, bottomLeft, bottomRight, center, left, right }.Select(edge => edge.Get<Anchor>()!)];
        map.CenterTrans = center;

        map.TickerController = News(o.Edge("News", AnchorSide.Top), map);
        Notices.Goal(bottomLeft, map);
        Notices.Boxes(bottomLeft, map);
        var mover = map.StageIconBaseMoveManager;
        (map.cursorLeft, map.cursorRight) = Cursors(left, right, mover);

        BackButton(o, map, map.sMenuController, nameof(QorStageSelectMenuController.TapBackButton));
        map.ArrowBasePanel = center.Child("Finger");
        map.ArrowScript = map.ArrowBasePanel.Child("Arrow").Finger();
        map.AllCollider = [.. new[] { left, right }.SelectMany(edge => edge.GetAllBelow<BoxCollider>(inactive: true))];
    }

    /// <summary>To the neighbouring isles; on an upright screen below the isle, where the thumb is.</summary>
    internal static (SceneObject Left, SceneObject Right) Cursors(SceneObject left, SceneObject right, IsleStrip mover)
    {
        return (Cursor(left, "turn_back", 1, nameof(mover.TapAreaCursorLeft)), Cursor(right, "turn_on", -1, nameof(mover.TapAreaCursorRight)));

        SceneObject Cursor(SceneObject edge, string picture, int side, string call) =>
            edge.Child(picture).At(0, 0, EdgeZ).Both(side * 40, 0, side * 46, IsleStrip.UprightCursorHeight, 1.1f)
                .Medal(picture, 0, 0, 60, mover, call, "Arrow");
    }

    /// <summary>A strip below the isle's sign for news. There is no option for it yet.</summary>
    internal static QorTickerController News(SceneObject edge, MapBase? map)
    {
        const float width = 430, height = 30;
        var o = edge.Child("Strip").At(0, -96, EdgeZ);
        return o.With<QorTickerController>(news =>
        {
            news.sManager = map;
            news.TickerBG = o.Box("pill", 0, 0, width + 16, height);
            var window = o.Child("Window").With<Panel>(cut => (cut.Clipping, cut.ClipRange) = (Clipping.Hard, new(0, 0, width, 0)));
            news.TickerPanel = window;
            news.TickerLabel = window.Object.Text("Text", "", 0, 1, 19, Ink.White, pivot: Pivot.Left);
            news.TickerTween = news.TickerLabel.Object.With<PositionTween>(t =>
            {
                t.Duration = 0.6f;
                t.Method = TweenMethod.EaseOut;
                t.Enabled = false;
            });
            news.TickerCollider = o.Touch(width, height, news, nameof(news.PressTickerBG), ButtonTrigger.OnPress);
            o.Hear(ButtonTrigger.OnClick, news, nameof(news.TapTickerBG));
            news.TickerInfoButton = o.Child("Next").At(width / 2 + 26, 0).Medal("turn_on", 0, 0, 34, news, nameof(news.TapNextTickerButton), "Next");
        });
    }

    /// <summary>Slides in with the first thing that can be left; a new title comes down while the old one is out of sight.</summary>
    internal static void BackButton(SceneObject o, MapBase map, Component target, string call)
    {
        const float hidden = -700;
        var corner = o.Edge("BackEdge", AnchorSide.TopLeft).At(0, 0, BackZ);
        var slide = corner.Child("Slide").At(hidden, 0);
        map.BackButtonTween = slide.Slides(new(hidden, 0, 0), default, 0.3f);
        slide.Button("Back", Look.Back, "◀", 64, -42, 76, target, call);
        var plate = slide.Child("Plate").At(110, -42);
        map.BackButtonScr = plate.With<QorBackButton>(back =>
        {
            (back.DefaultTitleSize, back.DefaultTitleNum) = (56, 14);
            back.TitleBase = plate.Box("pill", 0, 0, 100, 48, 0, "Back");
            back.TitleBase.Pivot = Pivot.Left;
            back.TitleLabel = plate.Text("Title", "", 26, 2, 26, Ink.White, pivot: Pivot.Left);
        });
        map.BackButtonScr.Tween = plate.With<PositionTween>(t =>
        {
            t.From = new(110, -42, 0);
            t.To = new(110, 60, 0);
            t.Duration = 0.15f;
            t.Enabled = false;
            (t.EventReceiver, t.CallWhenFinished) = (plate, nameof(QorBackButton.EventReceiver));
        });
    }
}
