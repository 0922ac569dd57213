/*
 * Builds the whole scene after a won battle and connects its controllers. Build lays the two pages
 * side by side in one object, and a single tween on that object changes from one to the other;
 * cut-ins and reveals hang beside it and do not slide. Experience makes the panels of the player
 * and, with Row, four columns of balls. Stack, Hold, Buttons, Hint and Item serve both pages. The
 * order of calls in Build and Experience matters, because later parts read fields that earlier
 * ones have filled.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Art.Pictures;
using ResultType = Vantoria.Game.Battle.Results.QorBattleResultConst.ResultType;

namespace Vantoria.Content.Screens.Battle;

/// <summary>The screen after a won battle: experience, then treasure, and great moments in front of both.</summary>
internal static partial class ResultScreen
{
    /// <summary>Distance between two pages.</summary>
    const float PageStep = 1500;

    /// <summary>Depth of flying objects over the pages, which stay behind cut-ins and reveals.</summary>
    const float PageZ = -20, CutInZ = -1200, RevealZ = -1300, BackSize = 2304;

    /// <summary>Little bells in turn, as balls and treasures arrive.</summary>
    static readonly string[] chimes = ["P_SE_Coin_1", "P_SE_Coin_2", "P_SE_Coin_3"];

    public static Template Template() => Author.Template(nameof(QorBattleResultScene), Build);

    public static void Build(SceneObject o)
    {
        o.With<QorBattleResultManager>();
        var scene = o.With<QorBattleResultScene>();
        o.Child("Faces").With<QorCharaIconList>(faces => faces.atlasNameArray = IconSteps.Faces);
        o.Back(Backs.Quilt, BackSize, -20);
        // Mask runs within With, so cutIns.mask exists by the time the rows of the experience page
        // copy it.
        var cutIns = o.Child("CutIns").At(0, 0, CutInZ).With<QorBattleResultCutInController>(Mask);
        var contents = o.Child("Pages").At(0, 0, PageZ);
        // Moves both pages 1500 to the left in 0.28 seconds: experience ends at -1500, and
        // treasures, placed at 1500, ends at 0. Its end calls finishShowed on the treasure page.
        var slide = contents.Slides(new(0, 0, PageZ), new(-PageStep, 0, PageZ), 0.28f, TweenMethod.EaseInOut);

        var page = Experience(contents.Child("Experience"), scene, cutIns);
        // Reveal hangs on o and not on the pages, so it keeps its place while they slide; -1300
        // puts it in front of the cut-ins at -1200.
        var treasures = Treasures(contents.Child("Treasures").At(PageStep, 0), scene, o.Child("Reveal").At(0, 0, RevealZ).Transform);
        page.tweener = slide;
        (slide.EventReceiver, slide.CallWhenFinished) = (treasures.Object, nameof(treasures.finishShowed));
        // Has to follow Experience: Parts takes the transforms of page.abilityAttack and
        // page.abilityHeart as goals, and would throw if they were still null.
        CutIns(cutIns, page);

        (scene.contents, scene.BattleResultController, scene.cuntInController) = (contents, page, cutIns);
        (scene.ListView, scene.resultTreasureListController) = (treasures.listView, treasures.cheapController!.listController);
        // Comes last, so that the parts made above are already in the tree and get the layer.
        o.SetLayerTree((int)Layer.UI2D);
    }

    /// <summary>
    /// The order inside is fixed: Player gives page.expController and Strength sets
    /// page.playerCoinGUI, and Row reads both. The glow has to exist before the rows as well.
    /// </summary>
    static QorBattleResultController Experience(SceneObject o, QorBattleResultScene scene, QorBattleResultCutInController cutIns)
    {
        var page = o.With<QorBattleResultController>();
        page.resultScene = scene;
        // Upright the two stand on the columns, as wide as these.
        const float columnsTop = 242;
        // Upright the columns end at 30 + 424 / 2 = 242. The holder stands there and grows around
        // that point, so the panels above it do not grow down into the columns. Lying, the 246 -
        // 242 = 4 inside the holder puts them at 246.
        var player = o.Child("Top").At(0, columnsTop).GrowsUpright(ClearWindow.MostGrowth);
        page.expController = Player(page, cutIns, player.Child("Player").Both(-222, 246 - columnsTop, 0, 163));
        Strength(page, player.Child("Strength").Both(222, 246 - columnsTop, 0, 60));
        var hero = o.Child("Hero").Both(-316, -196, 0, -400);
        Hero(hero, 110);
        // Upright there is less room below the columns.
        var fit = hero.Get<QorScreenRotationStretch>()!;
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, Vector3.One, new(0.58f));

        // One tween gives the rhythm; Row hands it to the routes of the four columns, so their
        // colours change together.
        var route = o.Child("Glow", glow => glow.Pic("white", 0, 0, 1, 1).Object.With<ColorTween>(t =>
        {
            t.From = Kit.Rgb(0xFFF3A8);
            t.To = Kit.Rgb(0x8FD3FA);
            t.Duration = 0.7f;
            t.Style = TweenStyle.PingPong;
            t.Enabled = true;
        })).At(0, 0, 50);
        var master = route.GetBelow<ColorTween>()!;
        // Only its colour is used.
        master.Object.Get<Sprite>()!.Enabled = false;

        // Lying the columns are 158 apart and leave 16 between papers of 142; upright they are 148
        // apart and leave 6.
        page.weaponController = Row(page, ResultType.weapon, PrincessDressSubPowType.WEAPON_EXP_BALL_UP, "ic_result_ball_weapon01", 2005236,
            -108, -222, cutIns, master);
        page.acceController = Row(page, ResultType.acce, PrincessDressSubPowType.ACCSE_EXP_BALL_UP, "ic_result_ball_acc01", 2005237,
            50, -74, cutIns, master);
        page.princeController = Row(page, ResultType.prince, PrincessDressSubPowType.DRESS_EXP_BALL_UP, "ic_result_ball_princess01", 2005238,
            208, 74, cutIns, master);
        page.princeAcceController = Row(page, ResultType.princeAcce, PrincessDressSubPowType.GOODS_EXP_BALL_UP, "ic_result_ball_princess_acc",
            2005239, 366, 222, cutIns, master);

        // The buttons come back in the order all, retry. ButtonImage and ButtonCollider keep it,
        // so one index means the same button in both.
        var buttons = Buttons(page, o.Child("Buttons").Both(0, -272, 0, -466), 2005242, nameof(page.getAllAction), nameof(page.getRetryAction));
        (page.ButtonImage, page.ButtonCollider) =
            ([.. buttons.Select(button => Face(button))], [.. buttons.Select(button => button.Get<BoxCollider>()!)]);
        // The parent of this holder is Row, made in Buttons. Sliding it 200 down takes both
        // buttons away, while the hint, a child of the object above, stays in place.
        var row = page.allButtonObject!.Transform.Parent!.Object;
        page.buttonsLeave = row.Slides(default, new(0, -200, 0), 0.25f, TweenMethod.EaseIn);
        return page;
    }

    /// <summary>Both buttons of a page, and the text that replaces them.</summary>
    static SceneObject[] Buttons(QorBattleResultBase page, SceneObject o, int text, string all, string again)
    {
        // With a width of 208 and centres at -110 and 110, the buttons leave 12 between them.
        const float beside = 110, width = 208;
        var row = o.Child("Row");
        page.allButtonObject = row.Child("All").At(beside, 0);
        page.retryButtonObject = row.Child("Retry").At(-beside, 0);
        // retryObject is the button itself, retryButtonObject the holder around it.
        // allButtonObject is a holder too; its button is just returned.
        page.retryObject = page.retryButtonObject.Press("Button", Look.Blue, 2005233, 0, 0, width, page, again);
        page.hurryHint = Hint(o, "Hurry", 2005251);
        return [page.allButtonObject.Press("Button", Look.Go, text, 0, 0, width, page, all), page.retryObject];
    }

    /// <summary>
    /// Starts hidden; the callers store the object in a field of the page.
    /// </summary>
    static SceneObject Hint(SceneObject o, string name, int text) => o.Child(name, hint =>
    {
        hint.Box("pill", 0, 0, 300, 40).Alpha = 0.6f;
        hint.Text("Text", text, 0, 1, 20, Ink.White, 270).Says(text);
    }).Off();

    /// <summary>The player's toy on the ground, with room for a jump.</summary>
    static void Hero(SceneObject o, float size)
    {
        // The shadow follows the size: 220 by 44 for the 110 on the page, 84 by 16.8 for the 42 on
        // the title of a cut-in.
        var shadow = o.Pic("pill", 0, 0, size * 2, size * 0.4f, -5, "Shadow");
        shadow.Alpha = 0.25f;
        o.Child("Toy").At(0, 0, -150).With<ResultHero>(hero => hero.size = size);
    }

    /// <summary>
    /// Works for buttons that carry an ImageButton; without one this throws.
    /// </summary>
    static Sprite Face(SceneObject button) => button.Get<ImageButton>()!.Target!;

    static QorResultPlayerExpController Player(QorBattleResultController page, QorBattleResultCutInController cutIns, SceneObject o)
    {
        o.Box("paper", 0, 0, 430, 96, -10);
        var player = o.With<QorResultPlayerExpController>();
        (player.resultController, player.cutInController) = (page, cutIns);
        // The name label belongs to the page, the parts below to the player's own controller.
        page.playerNameLabel = o.Text("Name", "", -120, 20, 24, Ink.Body, 300, pivot: Pivot.Left);
        player.characterIcon = o.Child("Face").At(-166, 0).Portrait(68);
        player.expSlider = o.Gauge("Gauge", 38, -18, 306, 0x3D9CD8, 26);
        // This number ends at 40 and the maximum starts at 42, so both can grow outwards without
        // touching.
        player.expLabel = o.Text("Count", "", 40, -17, 18, Ink.White, pivot: Pivot.Right);
        player.expMaxLabel = o.Text("Max", "", 42, -17, 18, Ink.White, pivot: Pivot.Left);
        player.highestLevel = o.Child("Highest").At(38, -17).Off();
        player.highestLevel.Text("Words", 4000087, 0, 0, 18, Ink.White, 290).Says(4000087);
        // The pill of 318 by 34 is larger than the gauge of 306 by 26, so it covers the gauge with
        // its numbers. It stands 2 in front, and the words at depth 9 lie over the pill at 8.
        player.taughtNothing = o.Child("Nothing").At(38, -18, -2).Off();
        player.taughtNothing.Box("pill", 0, 0, 318, 34, 8);
        player.taughtNothing.Text("Words", 909100003, 0, 1, 17, Ink.White, 296).Says(909100003).Depth = 9;
        return player;
    }

    static void Strength(QorBattleResultController page, SceneObject o)
    {
        o.Box("paper", 0, 0, 430, 96, -10);
        page.abilityAttack = Value("Attack", 2005243, -190, 26);
        page.abilityHeart = Value("Heart", 2005244, 16, 26);
        page.playerCoinGUI = o.Counter("Coins", "ic_coin", 0, -16, 382).Counts(hasThousands: true);

        // The number ends 172 to the right of where its caption starts: attack runs from -190 to
        // -18, heart from 16 to 188.
        QorNumberAnimationGUI Value(string name, int caption, float x, float y)
        {
            o.Text(name + "Caption", caption, x, y, 20, Ink.Soft, 80, pivot: Pivot.Left).Says(caption);
            return o.Text(name, "", x + 172, y, 26, Ink.Body, pivot: Pivot.Right).Counts(hasThousands: true);
        }
    }

    /// <summary>Balls that sink towards the thing that takes them; its button is held.</summary>
    static QorResultIconController Row(QorBattleResultController page, ResultType type, PrincessDressSubPowType raised, string ball,
        int caption, float hx, float vx,
        QorBattleResultCutInController cutIns, ColorTween glow)
    {
        const float width = 142, height = 424;
        var o = page.Object.Child(type.ToString()).Both(hx, -24, vx, 30);
        o.Box("paper", 0, 0, width, height, -10);
        // Five balls stay below the three lines that can tell what raises experience; more end there.
        var stack = Stack<QorResultIconController>(o, 98, width, 141);
        // Stack has set 42, so this closer distance has to come after it. The stacks of boxes keep
        // the 42.
        stack.between_length = 30;
        stack.type = type;
        stack.mySubType = raised;
        stack.cutInController = cutIns;
        stack.playerExpController = page.expController;
        stack.resultController = page;
        stack.iconPrefab = Ball("P_" + ball, ball);
        (stack.movePrefab, stack.flightTime) = (Flight(), 1);
        stack.Mask = cutIns.mask;

        // The mark ends up in newSprite: here that is the max mark, while the list of treasures
        // passes mark_new.
        stack.itemIcon = Item(o.Child("Item").At(0, -62), 72, "mark_max");
        // Row sets SubParam for this column and leaves it alone for the other three.
        if (type == ResultType.prince)
            stack.SubParam = stack.itemIcon.Object.Sparks(-36, 0, 16);
        // From 1.2 back to 1 in 0.2 seconds: the item jumps in size and settles.
        stack.itemTween = stack.itemIcon.Object.Grows(new(1.2f, 1.2f, 1), Vector3.One, 0.2f);
        o.Text("Caption", caption, 0, -110, 18, Ink.Soft, width - 24).Says(caption);
        // On the green of a full gauge.
        stack.maxColor = Kit.Rgb(0xFFE27A);
        // stack.gauge is the holder and expSlider the bar in it, so switching the holder takes the
        // numbers along.
        stack.gauge = o.Child("Filled").At(0, -132);
        stack.expSlider = stack.gauge.Gauge("Gauge", 0, 0, width - 24, 0x5BC466, 20);
        // Ends at -4, while the slash stands at 0 and the maximum starts at 4. The slash keeps its
        // place however long the numbers are.
        stack.expLabel = stack.gauge.Text("Count", "", -4, 1, 16, Ink.White, pivot: Pivot.Right);
        stack.gauge.Text("Of", "/", 0, 1, 16, Ink.White);
        stack.expMaxLabel = stack.gauge.Text("Max", "", 4, 1, 16, Ink.White, pivot: Pivot.Left);
        var pool = o.Child("Pool").At(0, -154);
        pool.Text("Caption", 2005245, 14 - width / 2, 0, 16, Ink.Soft, 60, pivot: Pivot.Left).Says(2005245);
        stack.poolEXPGUI = pool.Text("Count", "", width / 2 - 14, 0, 16, Ink.Body, pivot: Pivot.Right).Counts(isHeard: false, hasThousands: true);
        // With a height of 44 around -188 the button ends at -210, 2 above the lower edge of the
        // paper at -212.
        Hold(stack, o, -188, width - 18, nameof(stack.pressAction), nameof(stack.releaseAction), ball);

        (stack.effectEndPosTarget, stack.effectEndPosBank, stack.effectEndPosCoin) =
            (stack.itemIcon.Transform, pool.Transform, page.playerCoinGUI!.Transform.Parent!);
        // 212 is half the paper's height of 424, so the badge sits on its upper edge.
        stack.subParent = o.Child("Badge").At(0, 212).Transform;
        stack.subParamPrefab = Badge();
        stack.myRoute = o.Child("Route", way => way.With<QorResultExpRoute>(r =>
        {
            r.objectRoute = way.Pic("fill", 0, -14, 20, 30, -1, "Glow").Object;
            // Switched off, so that it does not run against the shared tween in TC_MASTER.
            r.objectRoute.With<ColorTween>(t => t.Enabled = false);
            (r.parentController, r.TC_MASTER) = (stack, glow);
        })).Get<QorResultExpRoute>();
        return stack;
    }

    /// <summary>A stack is clipped to its column.</summary>
    static T Stack<T>(SceneObject o, float y, float width, float top = 200) where T : QorResultController
    {
        // The clip runs from bottom to top: a top of 200 gives a centre of 85 and a height of 230,
        // the 141 of a row gives 55.5 and 171. The lower edge stays at -30 in both cases.
        const float bottom = -30;
        var window = o.Child("Window").Cuts(new(0, (top + bottom) / 2, width - 12, top - bottom), new(0, 10));
        var stack = window.Object.Child("Stack").At(0, y).With<T>();
        (stack.base_point_z, stack.between_length, stack.arrivalSounds) = (0, 42, chimes);
        return stack;
    }

    /// <summary>The button below a stack, with the number of remaining balls.</summary>
    static void Hold(QorResultController stack, SceneObject o, float y, float width, string press, string release, string sprite)
    {
        // No method is given for a tap. Holding is what counts, so press and release are reported
        // to the stack one by one.
        var button = o.Button("Hold", Look.Ok, "", 0, y, width, stack, "", 44);
        button.Hear(ButtonTrigger.OnPress, stack, press).Hear(ButtonTrigger.OnRelease, stack, release);
        button.Pic(sprite, -22, 2, 28, 28);
        stack.holdButton = button.Get<ImageButton>();
        stack.holdButton!.DisabledSprite = "btn_quiet";
        // The button's own label, made with an empty text, becomes the counter. If Button made
        // none, the next line would throw.
        stack.remainCountLabel = button.GetBelow<Label>();
        // The picture stands left of the middle at -22, so the label moves 16 to the right from
        // where Button has put it.
        stack.remainCountLabel!.Transform.LocalPosition += new Vector3(16, 0, 0);
        stack.remainCountLabel.Transform.LocalScale = new(24, 24, 1);
    }

    /// <summary>
    /// Like a box, a ball takes its badge from Rate and its star from Flight; it also has a label
    /// for its worth.
    /// </summary>
    static SceneObject Ball(string name, string sprite) => BattleWindows.Piece(name, o => o.With<QorResultIcon>(ball =>
    {
        o.Pic(sprite, 0, 0, 46, 46);
        ball.label = o.Text("Worth", "", 0, 0, 17, Ink.White);
        ball.movePrefab = Flight();
        (ball.DropIncreaseRate, ball.labelRate) = Rate(o);
    }));

    static (SceneObject Badge, Label Rate) Rate(SceneObject o)
    {
        // Starts hidden, and stands up and right of the middle, over the corner of a ball of 46 or
        // a box of 54.
        var badge = o.Child("Rate").At(18, 16).Off();
        badge.Box("badge", 0, 0, 30, 26, 4);
        var label = badge.Text("Text", "", 0, 1, 17, Ink.White);
        // One more than the badge's 4, so that the badge does not cover the text.
        label.Depth = 5;
        return (badge, label);
    }

    /// <summary>A star on its way. It is no part of the page, so its size is that of the world: the screen is 2 high.</summary>
    static SceneObject Flight() => BattleWindows.Piece("P_ResultFlight", o =>
    {
        // Turns quickly, because otherwise it would circle around near goals.
        var flight = o.With<QorHomingSkill>(way =>
        {
            way.moveSpeed = 1.6f;
            way.rotSpeed = 4;
            way.rotSpeedAdd = 60;
            way.moveSpeedAdd = 5;
        });
        // Star and glow lie under body, the flash under burst, so one can be hidden while the
        // other is shown. burst starts switched off.
        flight.body = o.Child("Body");
        // On a screen 2 high, 0.11 is 5.5 percent of the height. A size as on the pages, such as
        // 46, would be 23 screens high.
        var star = flight.body.Pic("star", 0, 0, 0.11f, 0.11f, 6);
        star.Object.With<RotationTween>(t =>
        {
            // Two turns a second.
            t.To = new(0, 0, -360);
            t.Duration = 0.5f;
            t.Style = TweenStyle.Loop;
            t.Enabled = true;
        });
        // Depth 5 puts the coin behind the star at 6, where it is just a faint shine around it.
        var glow = flight.body.Pic("ic_coin", 0, 0, 0.2f, 0.2f, 5);
        (glow.Additive, glow.Alpha) = (true, 0.35f);

        flight.burst = o.Child("Burst").Off();
        var flash = flight.burst.Pic("star", 0, 0, 0.1f, 0.1f, 6);
        flash.Additive = true;
        // Growing to 0.34 and fading to 0 take the same 0.3 seconds, so the flash is gone when it
        // is largest.
        flash.Object.With<ScaleTween>(t =>
        {
            t.From = new(0.1f, 0.1f, 1);
            t.To = new(0.34f, 0.34f, 1);
            t.Duration = 0.3f;
            t.Method = TweenMethod.EaseOut;
        });
        flash.Object.With<AlphaTween>(t => (t.From, t.To, t.Duration) = (0.9f, 0, 0.3f));
    });

    static SceneObject Badge() => BattleWindows.Piece("P_ResultBadge", o => o.With<QorBattleResultSubParam>(badge =>
    {
        badge.isAnime = false;
        badge.background = o.Box("badge_new", 0, 0, 100, 30, 4);
        badge.label = o.Text("Rate", "", 0, 1, 22, Ink.White);
        badge.label.Depth = 5;

        // Below it: the list of bonuses.
        var list = o.With<QorBuffViewer>();
        // Box and text hang from their upper edges, so more lines make the list grow downwards.
        // Depths of -3 and -2 keep it behind the badge's 4 and 5.
        list.bg = o.Box("pill", 0, -16, 130, 24, -3, "Raisers");
        list.label = o.Text("Why", "", 0, -19, 14, Ink.White, 124, pivot: Pivot.Top);
        list.yMargin = 8.5f;
        list.bg.Pivot = Pivot.Top;
        list.bg.Alpha = 0.95f;
        list.label.Depth = -2;
        // Hidden through their own switches and not through the object, because that also bears
        // the badge.
        list.bg.Enabled = list.label.Enabled = false;
    }));

    /// <summary>An item in its frame.</summary>
    /// <param name="mark">Sprite of the mark on it.</param>
    static QorItemIconGUI Item(SceneObject o, float size, string mark)
    {
        var item = o.With<QorItemIconGUI>();
        // The code that creates one sets the size of the whole.
        var look = o.Child("Look");
        // Sits on Look, so that the pop changes the scale there and not on the root, whose size is
        // set from outside.
        item.iconTween = look.PopIn();
        look.Box("slot", 0, 0, size, size);
        // Leaves 5 of the frame visible on each side.
        item.iconSprite = look.Pic("", 0, 0, size - 10, size - 10, name: "Picture");
        item.levelLabel = look.Text("Level", "", size / 2 - 2, 10 - size / 2, size * 0.26f, Ink.Number, pivot: Pivot.Right);
        // The place follows the size: (-18.72, 25.92) for an item of 72, (-34.84, 48.24) for one
        // of 134.
        var corner = look.Child("Marks").At(size * -0.26f, size * 0.36f);
        // Sits on the corner, so one tween serves whichever of the three marks is shown.
        item.newTween = corner.PopIn();
        item.newSprite = Mark(mark, 0.56f);
        item.maxSprite = Mark("mark_max", 0.56f);
        item.endSprite = Mark("star", 0.28f);
        return item;

        Sprite Mark(string sprite, float width)
        {
            // The marks share one place and start disabled. Their width is a share of the size:
            // 0.56 of 72 is 40.32, at a height of 20.16. The star gets 0.28 for both and so stays
            // square.
            var made = corner.Pic(sprite, 0, 0, size * width, size * 0.28f, 4);
            made.Enabled = false;
            return made;
        }
    }
}
