/*
 * Builds the screen after a battle as two pages side by side, plus cut-ins and a reveal in front
 * of them. Build makes the experience page, the treasures and the tween that slides from one to
 * the other, then links them to the scene. Experience puts together the player, his strength and
 * four columns of balls; each column comes from Row, which uses Stack, Hold, Ball and the other
 * small makers. The game's components do the counting and moving; here they get their parts, their
 * start values and the methods to call. Some parts read what others have set, so the order of
 * calls has to stay.
 */
using Vantoria.Content.Art;
using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Content.Screens;

/// <summary>The screen after a won battle: experience, then treasure, and great moments in front of both.</summary>
internal static partial class ResultScreen
{
    /// <summary>From one page to the other.</summary>
    const float PageStep = 1500;

    /// <summary>
    /// Smaller is nearer: the pages at -20, the cut-ins at -400 and the reveal at -600 in front of
    /// them.
    /// </summary>
    const float PageZ = -20, CutInZ = -400, RevealZ = -600, BackSize = 2304;

    public static Template Template() => Author.Template(nameof(QorBattleResultScene), Build);

    public static void Build(SceneObject o)
    {
        o.With<QorBattleResultManager>();
        var scene = o.With<QorBattleResultScene>();
        o.Back(Backs.Quilt, BackSize, -20);
        var cutIns = o.Child("CutIns").At(0, 0, CutInZ).With<QorBattleResultCutInController>();
        var contents = o.Child("Pages").At(0, 0, PageZ);
        // The tween sets the whole position, so PageZ has to be in both ends, or the pages would
        // leave their depth. It is off until the experience page starts it.
        var slide = contents.With<PositionTween>(t =>
            (t.From, t.To, t.Duration, t.Method, t.Enabled) = (new(0, 0, PageZ), new(-PageStep, 0, PageZ), 0.5f, TweenMethod.EaseInOut, false));

        var page = Experience(contents.Child("Experience"), scene, cutIns);
        // The treasures wait 1500 to the right; once the slide has moved the pages by -1500 they
        // are in the middle, and finishShowed is called on them.
        var treasures = Treasures(contents.Child("Treasures").At(PageStep, 0), scene, o.Child("Reveal").At(0, 0, RevealZ).Transform);
        page.tweener = slide;
        (slide.EventReceiver, slide.CallWhenFinished) = (treasures.Object, nameof(treasures.finishShowed));
        CutIns(cutIns, page);

        (scene.contents, scene.BattleResultController, scene.cuntInController) = (contents, page, cutIns);
        (scene.ListView, scene.resultTreasureListController) = (treasures.listView, treasures.cheapController!.listController);
        // Comes last so that the objects made above are already in the tree.
        o.SetLayerTree((int)Layer.UI2D);
    }

    static QorBattleResultController Experience(SceneObject o, QorBattleResultScene scene, QorBattleResultCutInController cutIns)
    {
        var page = o.With<QorBattleResultController>();
        page.resultScene = scene;
        // Player and Strength must run before the rows: Row takes page.expController from the one
        // and page.playerCoinGUI from the other.
        page.expController = Player(page, cutIns, o.Child("Player").Both(-222, 246, 0, 405));
        Strength(page, o.Child("Strength").Both(222, 246, 0, 302));

        // One tween changes colour for the four columns, so their glow stays in step. It needs a
        // sprite to work on, which is then switched off.
        var route = o.Child("Glow", glow => glow.Pic("white", 0, 0, 1, 1).Object.With<ColorTween>(t =>
            (t.From, t.To, t.Duration, t.Style, t.Enabled) = (Kit.Rgb(0xFFF3A8), Kit.Rgb(0x8FD3FA), 0.7f, TweenStyle.PingPong, true))).At(0, 0, 50);
        var master = route.GetBelow<ColorTween>()!;
        // Its colour is all that is wanted.
        master.Object.Get<Sprite>()!.Enabled = false;

        // Lying, the columns are 222 apart; upright 148, which leaves 6 between columns 142 wide.
        page.weaponController = Row(page, ResultType.weapon, PrincessDressSubPowType.WEAPON_EXP_BALL_UP, "ic_result_ball_weapon01", 2005236, -333, -222, cutIns, master);
        page.acceController = Row(page, ResultType.acce, PrincessDressSubPowType.ACCSE_EXP_BALL_UP, "ic_result_ball_acc01", 2005237, -111, -74, cutIns, master);
        page.princeController = Row(page, ResultType.prince, PrincessDressSubPowType.DRESS_EXP_BALL_UP, "ic_result_ball_princess01", 2005238, 111, 74, cutIns, master);
        page.princeAcceController = Row(page, ResultType.princeAcce, PrincessDressSubPowType.GOODS_EXP_BALL_UP, "ic_result_ball_princess_acc", 2005239, 333, 222, cutIns, master);

        var buttons = o.Child("Buttons").Both(0, -272, 0, -290);
        var all = buttons.Press("All", Look.Go, 2005242, 110, 0, 208, page, nameof(page.getAllAction));
        // Retry is the place, Button the thing inside it. The page keeps both, so it can hide the
        // place or work on the button. The arrays below use index 0 for All and 1 for Retry.
        page.retryButtonObject = buttons.Child("Retry").At(-110, 0);
        page.retryObject = page.retryButtonObject.Press("Button", Look.Blue, 2005233, 0, 0, 208, page, nameof(page.getRetryAction));
        (page.ButtonImage, page.ButtonCollider) = ([Face(all), Face(page.retryObject)], [all.Get<BoxCollider>()!, page.retryObject.Get<BoxCollider>()!]);
        return page;
    }

    /// <summary>
    /// Finds the sprite that the button changes. It expects an ImageButton on the object itself and
    /// fails without one.
    /// </summary>
    static Sprite Face(SceneObject button) => button.Get<ImageButton>()!.Target!;

    static QorResultPlayerExpController Player(QorBattleResultController page, QorBattleResultCutInController cutIns, SceneObject o)
    {
        o.Box("paper", 0, 0, 430, 96, -10);
        var player = o.With<QorResultPlayerExpController>();
        (player.resultController, player.cutInController) = (page, cutIns);
        page.playerNameLabel = o.Text("Name", "", -120, 20, 24, Ink.Body, 300, pivot: Pivot.Left);
        player.characterIcon = Face(o.Child("Face").At(-166, 0), 68);
        player.expSlider = o.Gauge("Gauge", 38, -18, 306, 0x3D9CD8, 26);
        player.expLabel = o.Text("Count", "", 40, -17, 18, Ink.White, pivot: Pivot.Right);
        player.expMaxLabel = o.Text("Max", "", 42, -17, 18, Ink.White, pivot: Pivot.Left);
        return player;
    }

    /// <summary>The player with a level.</summary>
    static QorBattleRouletteIcon Face(SceneObject o, float size)
    {
        var icon = o.With<QorBattleRouletteIcon>();
        o.Box("slot", 0, 0, size, size);
        icon.iconSprite = o.Pic("", 0, 0, size - 8, size - 8, name: "Picture");
        icon.iconLabel = o.Text("Level", "", size / 2 - 4, 12 - size / 2, 20, Ink.Number, pivot: Pivot.Right);
        return icon;
    }

    static void Strength(QorBattleResultController page, SceneObject o)
    {
        o.Box("paper", 0, 0, 430, 96, -10);
        page.abilityAttack = Value("Attack", 2005243, -190, 26);
        page.abilityHeart = Value("Heart", 2005244, 16, 26);
        // The counter's parent later serves Row as the place where coins fly to.
        page.playerCoinGUI = Counts(o.Counter("Coins", "ic_coin", 0, -16, 382));

        // The caption starts at x and the number ends at x + 172, so a longer number grows towards
        // the caption: Attack runs from -190 to -18, Heart from 16 to 188.
        QorNumberAnimationGUI Value(string name, int caption, float x, float y)
        {
            o.Text(name + "Caption", caption, x, y, 20, Ink.Soft, 80, pivot: Pivot.Left).Says(caption);
            return Counts(o.Text(name, "", x + 172, y, 26, Ink.Body, pivot: Pivot.Right));
        }
    }

    /// <summary>Balls that sink towards the thing that takes them; its button is held.</summary>
    static QorResultIconController Row(QorBattleResultController page, ResultType type, PrincessDressSubPowType raised, string ball, int caption, float hx, float vx,
        QorBattleResultCutInController cutIns, ColorTween glow)
    {
        const float width = 142, height = 424;
        // The object bears the name of the type, which keeps the four columns apart.
        var o = page.Object.Child(type.ToString()).Both(hx, -24, vx, 30);
        o.Box("paper", 0, 0, width, height, -10);
        var stack = Stack<QorResultIconController>(o, 98, width);
        (stack.type, stack.mySubType, stack.cutInController, stack.playerExpController, stack.resultController) = (type, raised, cutIns, page.expController, page);
        // The piece is named after its picture, such as P_ic_result_ball_weapon01, so each kind of
        // ball has its own.
        stack.iconPrefab = Ball("P_" + ball, ball);
        stack.movePrefab = Flight();
        stack.Mask = cutIns.Object;

        stack.itemIcon = Item(o.Child("Item").At(0, -62), 72);
        o.Text("Caption", caption, 0, -110, 18, Ink.Soft, width - 24).Says(caption);
        stack.expSlider = o.Gauge("Gauge", 0, -132, width - 24, 0x5BC466, 20);
        // The slash stands in the middle; the count ends at -4 and the maximum starts at 4, so
        // both grow away from it.
        stack.expLabel = o.Text("Count", "", -4, -131, 16, Ink.White, pivot: Pivot.Right);
        o.Text("Of", "/", 0, -131, 16, Ink.White);
        stack.expMaxLabel = o.Text("Max", "", 4, -131, 16, Ink.White, pivot: Pivot.Left);
        var pool = o.Child("Pool").At(0, -154);
        pool.Text("Caption", 2005245, 14 - width / 2, 0, 16, Ink.Soft, 60, pivot: Pivot.Left).Says(2005245);
        stack.poolEXPGUI = Counts(pool.Text("Count", "", width / 2 - 14, 0, 18, Ink.Body, pivot: Pivot.Right));
        // Press and release go to different methods, so the stack learns how long the button is
        // held.
        Hold(stack, o, -188, width - 18, nameof(stack.pressAction), nameof(stack.releaseAction));

        (stack.effectEndPosTarget, stack.effectEndPosBank, stack.effectEndPosCoin) = (stack.itemIcon.Transform, pool.Transform, page.playerCoinGUI!.Transform.Parent!);
        stack.subParent = o.Child("Badge").At(0, 192).Transform;
        stack.subParamPrefab = Badge();
        stack.myRoute = o.Child("Route", way => way.With<QorResultExpRoute>(r =>
        {
            // The glow's own tween stays off; the route is given the shared one as TC_MASTER
            // instead. The component is added inside the child's lambda and read back by Get.
            r.objectRoute = way.Pic("fill", 0, -14, 20, 30, -1, "Glow").Object;
            r.objectRoute.With<ColorTween>(t => t.Enabled = false);
            (r.parentController, r.TC_MASTER) = (stack, glow);
        })).Get<QorResultExpRoute>();
        return stack;
    }

    /// <summary>Only what lies inside the column is seen of a stack.</summary>
    static T Stack<T>(SceneObject o, float y, float width) where T : QorResultController
    {
        // The window reaches from -30 to 204, so its middle is 87 and its height 234. That shows
        // about five balls at a distance of 46. It is 12 narrower than the column.
        const float bottom = -30, top = 204;
        var window = o.Child("Window").With<Panel>(p => (p.Clipping, p.ClipRange, p.ClipSoftness) = (Clipping.Soft, new(0, (top + bottom) / 2, width - 12, top - bottom), new(0, 10)));
        // The stack lies inside the clipped window, so moving it lets balls come into sight and
        // vanish at the edges.
        var stack = window.Object.Child("Stack").At(0, y).With<T>();
        (stack.base_point_z, stack.between_length) = (0, 46);
        return stack;
    }

    /// <summary>The button under a stack, with what is left.</summary>
    static void Hold(QorResultController stack, SceneObject o, float y, float width, string press, string release)
    {
        // The button gets no click method; the two Hear calls take its place.
        var button = o.Button("Hold", Look.Ok, "", 0, y, width, stack, "", 44);
        button.Hear(ButtonTrigger.OnPress, stack, press).Hear(ButtonTrigger.OnRelease, stack, release);
        stack.remainCountLabel = button.GetBelow<Label>();
        stack.remainCountLabel!.Transform.LocalScale = new(24, 24, 1);
    }

    static SceneObject Ball(string name, string sprite) => BattleWindows.Piece(name, o => o.With<QorResultIcon>(ball =>
    {
        o.Pic(sprite, 0, 0, 46, 46);
        // The rate badge from Rate starts off, so a plain ball shows just its worth.
        ball.label = o.Text("Worth", "", 0, 0, 17, Ink.White);
        ball.movePrefab = Flight();
        (ball.DropIncreaseRate, ball.labelRate) = Rate(o);
    }));

    static (SceneObject Badge, Label Rate) Rate(SceneObject o)
    {
        // Badge and label are returned separately: the one to be switched on, the other to be
        // written. Depth 5 puts the number on the box at 4.
        var badge = o.Child("Rate").At(18, 16).Off();
        badge.Box("badge", 0, 0, 30, 26, 4);
        var label = badge.Text("Text", "", 0, 1, 17, Ink.White);
        label.Depth = 5;
        return (badge, label);
    }

    /// <summary>A star on its way. It is no part of the page, so its size is that of the world: the screen is 2 high.</summary>
    static SceneObject Flight() => BattleWindows.Piece("P_ResultFlight", o =>
    {
        o.With<QorHomingSkill>(way => (way.moveSpeed, way.rotSpeed, way.rotSpeedAdd, way.moveSpeedAdd) = (1.6f, 3, 9, 5));
        // At a height of 2 for the screen, 0.11 is about a eighteenth of it. The glow is larger,
        // 0.2, and lies one depth behind the star.
        var star = o.Pic("star", 0, 0, 0.11f, 0.11f, 6);
        // Loops through a full turn in half a second, so two turns a second.
        star.Object.With<RotationTween>(t => (t.To, t.Duration, t.Style, t.Enabled) = (new(0, 0, -360), 0.5f, TweenStyle.Loop, true));
        var glow = o.Pic("ic_coin", 0, 0, 0.2f, 0.2f, 5);
        (glow.Additive, glow.Alpha) = (true, 0.35f);
    });

    static SceneObject Badge() => BattleWindows.Piece("P_ResultBadge", o => o.With<QorBattleResultSubParam>(badge =>
    {
        badge.background = o.Box("badge_new", 0, 0, 92, 28, 4);
        badge.label = o.Text("Rate", "", 0, 1, 18, Ink.White);
        badge.label.Depth = 5;
    }));

    /// <summary>A thing in its frame.</summary>
    static QorItemIconGUI Item(SceneObject o, float size)
    {
        // Places follow from size. With 72 the picture is 62 wide, the level ends at 34 in the
        // lower right corner and the marks lie at -26, 28 in the upper left.
        var item = o.With<QorItemIconGUI>();
        o.Box("slot", 0, 0, size, size);
        item.iconSprite = o.Pic("", 0, 0, size - 10, size - 10, name: "Picture");
        item.levelLabel = o.Text("Level", "", size / 2 - 2, 10 - size / 2, size * 0.26f, Ink.Number, pivot: Pivot.Right);
        // New and Max use the same picture and place, and both start hidden.
        item.newSprite = Mark("badge_new", "New");
        item.maxSprite = Mark("badge_new", "Max");
        return item;

        Sprite Mark(string sprite, string name)
        {
            var mark = o.Pic(sprite, 10 - size / 2, size / 2 - 8, 22, 22, 4, name);
            mark.Enabled = false;
            return mark;
        }
    }

    /// <summary>
    /// Puts the animation on the label's own object and returns it, so callers that keep it can
    /// still reach the label's place through its Transform.
    /// </summary>
    static QorNumberAnimationGUI Counts(Label label) => label.Object.With<QorNumberAnimationGUI>(n => n.label = label);
}
