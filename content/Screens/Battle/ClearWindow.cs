/*
 * Builds the window of a won battle by creating its objects in code and storing them in the fields
 * of QorBattleClearGUI, which also receives the taps. Build makes the frame, then lets Battle,
 * Gains, Bonus and Buttons each fill one region of it. The page for increasing rewards is added on
 * the same root object and shares the window component. Most positions come in two pairs, the
 * first for a wide screen and the second for an upright one. Seal comes last, when the fields are
 * filled.
 */
using Vantoria.Content.Hud;
using Vantoria.Content.Skills;
using Vantoria.Content.World;

namespace Vantoria.Content.Screens.Battle;

/// <summary>The first window after a won battle.</summary>
internal static class ClearWindow
{
    /// <summary>
    /// Inner is 430 - 48 = 382, which leaves 24 free at each side of a panel. Positions below count
    /// from the middle, so the content runs from -191 to 191.
    /// </summary>
    const float PanelWidth = 430, PanelHeight = 370, Inner = PanelWidth - 48, Row = 30;

    /// <summary>Panels of the usual width then fill an upright screen's.</summary>
    public const float MostGrowth = 1.36f;

    public static void Build(SceneObject o)
    {
        var window = o.With<QorBattleClearGUI>();
        var frame = o.Child("Window");
        // Growth applies to this inner child, while the slide and the pop act on the frame around
        // it. That way the tweens do not overwrite the scale for upright screens.
        var body = frame.Child("Parts").GrowsUpright(MostGrowth);
        var heading = body.Child("Heading").Both(0, 262, 0, 428);
        heading.Box("ribbon", 0, 0, 420, 76);
        window.Heading = heading.Text("Text", 2005231, 0, 7, 38, Ink.Title, 280);

        // Wide, the two panels stand 444 apart and are 430 wide, a gap of 14. Upright, they stand
        // 385 apart and are 370 high, a gap of 15. Changing a panel's size means changing these
        // places too.
        Battle(window, Panel(body, "Battle", -222, 25, 0, 195));
        Gains(window, Panel(body, "Gains", 222, 25, 0, -190));
        Bonus(window, body);
        Buttons(window, body.Child("Buttons").Both(0, -228, 0, -425));
        // The page hangs on the root and not in the frame, so the frame's slide and pop leave it
        // where it is.
        DropIncreasePage.Add(o, window);
        window.ticketGetPerformPrefab = GiftShow.Template();
        // Carries the whole frame 2000 to the left in half a second when the window ends. The
        // pop-in below sits on the same frame.
        window.EndTween = frame.Slides(default, new(-2000, 0, 0), 0.5f, TweenMethod.EaseIn);
        window.Seal(frame.PopIn(0.2f));
    }

    /// <summary>How it was won: missions, kicks, crowns and the time.</summary>
    static void Battle(QorBattleClearGUI window, SceneObject o)
    {
        // The three rows stand 54 apart and are 48 high, so 6 stays free between them. Rings needs
        // the stars, so it runs after the rows are made.
        var missions = window.Missions = o.Child("Missions");
        (window.Star01, window.Mission01) = Mission(missions, "Mission1", 128);
        (window.Star02, window.Mission02) = Mission(missions, "Mission2", 74);
        (window.Star03, window.Mission03) = Mission(missions, "Mission3", 20);
        (window.starSkillManager01, window.starSkillManager02, window.starSkillManager03) =
            (Rings(window.Star01), Rings(window.Star02), Rings(window.Star03));
        window.starSkillAssetPath = CommonSkills.Star;

        // From here on the parameter stands for the Counts child. Numbers, time and coins
        // therefore hang on one transform that the window can move, while the missions stay
        // outside it.
        o = o.Child("Counts");
        (window.Counts, window.CountsAlone) = (o.Transform, 90);
        // Two numbers of two digits each have room beside their caption.
        (window.LabelScaleDefault, window.LabelScale100over) = (new(26, 26, 1), new(21, 21, 1));
        // Each of the two numbers gets half the panel: this one is centred at -95.5, its caption
        // starts at -183 and its digits end at -22.
        window.KickLabel = Count(o, "Kicks", ("Kicks", "キック"), -Inner / 4);
        // The mission above asks for fewer.
        window.MostKicks = o.Text("MostKicks", "", 0, -63, 16, Ink.Soft, Inner);
        window.CrownLabel = Count(o, "Coins", ("Caught", "コイン"), Inner / 4 + 10);
        // Caption and time share this root, so both can be hidden together when the other caption
        // takes their place.
        window.ClearTimeRoot = o.Child("Time", time =>
        {
            time.Text("Caption", 2005235, -Inner / 2 + 8, 0, 22, Ink.Soft, 120, pivot: Pivot.Left).Says(2005235);
            window.ClearTimelabel = time.Text("Text", "", Inner / 2 - 8, 0, 24, Ink.Body, 240, pivot: Pivot.Right);
        }).At(0, -88);
        // Replaces the time in battles without a time limit.
        window.NormalImage = o.Text("CoinsCaption", 2005294, 8 - Inner / 2, -94, 22, Ink.Soft, Inner, pivot: Pivot.Left).Object;
        var coins = o.Counter("Coins", "ic_coin", 0, -138, Inner);
        // Set after the counter is made, because the scale of the label carries its size.
        coins.Transform.LocalScale = new(30, 30, 1);
        window.coinGUI = coins.Counts();
    }

    /// <summary>The rewards: experience, and a place in the ranking of friends.</summary>
    static void Gains(QorBattleClearGUI window, SceneObject o)
    {
        o.Text("WoolCaption", ("Wool won", "手に入れた毛糸"), 8 - Inner / 2, 160, 18, Ink.Soft, Inner, pivot: Pivot.Left);
        (window.WeaponGUI, window.WeaponPow) = Experience(o, 2005236, "ic_result_ball_weapon01", -Inner / 4, 122);
        (window.AccseGUI, window.AccsePow) = Experience(o, 2005237, "ic_result_ball_acc01", Inner / 4, 122);
        (window.DressGUI, window.DressPow) = Experience(o, 2005238, "ic_result_ball_princess01", -Inner / 4, 74);
        (window.GoodsGUI, window.GoodsPow) = Experience(o, 2005239, "ic_result_ball_princess_acc", Inner / 4, 74);

        // The colours of the names are made for dark ground.
        (window.FullGround, window.OwnPlace) = (182, Row + 10);
        // The outer object keeps the fixed place at 59; the window gets the inner one as
        // RankingPart and can move it from zero.
        var friends = o.Child("FriendsPlace").At(0, 59).Child("Friends");
        window.RankingPart = friends.Transform;
        // Centred half its height down, so its upper edge stays at the origin of the part. With
        // 182 it reaches from 59 down to -123 in the panel, just above the player's own row, which
        // begins at -125.
        window.RankingGround = friends.Box("well", 0, -window.FullGround / 2, Inner, window.FullGround);
        window.RankingGround.Color = Kit.Rgb(0x6A5260);
        friends.Text("RankingCaption", ("Most coins among friends", "フレンドのコイン順位"), 0, -16, 18, Ink.White, Inner - 24);
        // One column of rows, 27 apart. Sorting goes with the grid, and inactive rows take no
        // room.
        window.playerRankerUIGrid = friends.Child("Ranking").At(0, -45).With<Grid>(g =>
        {
            g.Arrangement = GridArrangement.Vertical;
            g.MaxPerLine = 0;
            g.CellHeight = Row - 3;
            g.Sorted = true;
            g.HideInactive = true;
        });
        window.battleRankerTransform = window.playerRankerUIGrid.Transform;
        // The list's rows and the player's own row below come from the same builder, so a change
        // in Ranker shows in both.
        window.battleRankerPrefab = BattleWindows.Piece("P_BattleRanker", row => Ranker(row));
        var own = o.Child("Own").At(0, -144);
        own.Box("pill", 0, 0, Inner, Row + 8);
        window.playerRankerScr = Ranker(own);
    }

    static QorBattleRankerGUI Ranker(SceneObject o)
    {
        var ranker = o.With<QorBattleRankerGUI>();
        // These scales repeat the 26 by 26 of the picture made next; change them together, or the
        // icon changes size when a rank is set.
        ranker.scaleCrownIconRank1 = ranker.scaleCrownIconRank2 = ranker.scaleCrownIconRank3 = new(26, 26, 1);
        // The icon and the written rank lie on the same spot, 24 from the left edge.
        ranker.rankSprite = o.Pic("ic_ranking_1", 24 - Inner / 2, 0, 26, 26);
        ranker.rankLabel = o.Text("Rank", "", 24 - Inner / 2, 0, 20, Ink.White);
        ranker.nameLabel = o.Text("Name", "", 48 - Inner / 2, 0, 20, Ink.White, 170, pivot: Pivot.Left);
        // Lies exactly where the name would be and starts switched off. It has to be hidden
        // whenever a name is shown.
        var vacant = o.Text("Vacant", ("Room for a friend", "フレンドを待っています"), 48 - Inner / 2, 0, 17, Ink.White, 170, pivot: Pivot.Left);
        vacant.Color = Kit.Rgb(0xC3ADB6);
        ranker.vacantMark = vacant.Object.Off();
        // Icon and number have a parent of their own, so a row without coins can hide both at
        // once.
        ranker.coinTop = o.Child("Coins", coins =>
        {
            coins.Pic("ic_coin", 46, 0, 22, 22);
            ranker.coinGUI = coins.Text("Count", "", Inner / 2 - 10, 0, 20, Ink.White, 120, pivot: Pivot.Right).Counts(isHeard: false);
        });
        return ranker;
    }

    /// <summary>Its icon comes from the side; the code places it 400 to the left.</summary>
    static void Bonus(QorBattleClearGUI window, SceneObject o)
    {
        // The extra parent lets the child keep -400 on both kinds of screen. Wide, the bonus ends
        // up at (-400, 240); upright at 606 - 400 = 206 and 368, before the body's growth.
        var place = o.Child("BonusPlace").Both(0, 240, 606, 368);
        var bonus = place.Child("Bonus").At(-400, 0, -5);
        bonus.Box("slot", 0, 0, 76, 76);
        window.ticketSplite = bonus.Pic("ic_ticket_white", 0, 0, 60, 60);
        window.iconRoot = bonus.Child("Icon").Transform;
        window.labelTicketClearance = bonus.Text("Count", "", 22, -26, 20, Ink.Number);
        window.ticketTween = bonus.PopIn(0.3f);
        (window.whiteTicketItemId, window.redTicketItemId) = (Items.WhiteTicket, Items.RedTicket);
        (window.whiteTicketSpriteName, window.redTicketSpriteName, window.continueTicketSpriteName) =
            ("ic_ticket_white", "ic_ticket_red", "ic_ticket_continue");
    }

    static void Buttons(QorBattleClearGUI window, SceneObject o)
    {
        // Three buttons of 184 at -196, 0 and 196 leave 12 between neighbours.
        const float step = 196, width = 184;
        // The window receives this inner row to move, while its parent keeps the place chosen for
        // the screen's orientation.
        o = o.Child("Row");
        window.buttonRow = o.Transform;
        // Only a holder: the tween scales it, while the button inside is handed over separately.
        window.dropIncreaseButton = o.Child("Increase").At(-step, 0);
        window.dIButtonObject = window.dropIncreaseButton.Press("Button", Look.Ok, 2005113, 0, 0, width, window,
            nameof(window.TapDropIncereaseButton));
        window.dropIncreaseButtonScaleTween = window.dropIncreaseButton.PopIn();
        // Takes the place of the increase button but hangs beside its holder, so it can be seen
        // while the holder is hidden.
        window.dIAfterLabel = o.Text("Increased", "", -step, 0, 34, Ink.Number);
        window.retryButton = o.Press("Retry", Look.Blue, 2005233, step, 0, width, window, nameof(window.TapRetryButton));
        window.retryButtonScaleTween = window.retryButton.PopIn();
        window.nextButton = o.Press("Next", Look.Go, 2005232, 0, 0, width, window, nameof(window.TapNextButton));
        window.nextButtonScaleTween = window.nextButton.PopIn();
    }

    /// <summary>
    /// Makes an empty panel and returns it for filling. The low depth of -10 keeps the paper behind
    /// the content.
    /// </summary>
    static SceneObject Panel(SceneObject o, string name, float hx, float hy, float vx, float vy)
    {
        var panel = o.Child(name).Both(hx, hy, vx, vy);
        panel.Box("paper", 0, 0, PanelWidth, PanelHeight, -10);
        return panel;
    }

    /// <summary>
    /// Builds one row and returns the two things that change later. The text starts at -133 and is
    /// 308 wide, so it ends 16 before the row's edge.
    /// </summary>
    static (Sprite Star, Label Text) Mission(SceneObject o, string name, float y)
    {
        var row = o.Child(name).At(0, y);
        row.Box("well", 0, 0, Inner, 48);
        // The star begins unlit. The jump goes from twice its size back to 42, so its end has to
        // match the size given here.
        var star = row.Pic(MissionText.UnlitStar, 28 - Inner / 2, 0, 42, 42);
        // Lights up with a jump.
        star.Object.Grows(new(84, 84, 1), new(42, 42, 1), 0.35f, TweenMethod.BounceOut);
        return (star, row.Text("Text", "", 58 - Inner / 2, 0, 20, Ink.Body, Inner - 74, 2, Pivot.Left));
    }

    /// <summary>
    /// Puts the manager on the star's own object, so it goes wherever the star goes.
    /// </summary>
    static QorSkillManager2 Rings(Sprite star) => star.Object.With<QorSkillManager2>();

    /// <summary>
    /// Positions count from the middle of a half panel, 191 wide: the caption starts 8 from its
    /// left edge and the digits end 22 before its right one.
    /// </summary>
    static Label Count(SceneObject o, string name, ScreenText caption, float x)
    {
        var count = o.Child(name).At(x, -38);
        count.Text("Caption", caption, 8 - Inner / 4, 0, 22, Ink.Soft, 74, pivot: Pivot.Left);
        return count.Text("Text", "", Inner / 4 - 22, 0, 30, Ink.Body, pivot: Pivot.Right);
    }

    /// <summary>
    /// One of four cells, each half a panel wide. The caption has the upper line; number and rate
    /// share the lower one, growing towards each other from left and right.
    /// </summary>
    static (QorNumberAnimationGUI Counter, Label Rate) Experience(SceneObject o, int caption, string sprite, float x, float y)
    {
        // The text's number makes the object's name unique among its siblings.
        var part = o.Child("Gain" + caption).At(x, y);
        part.Pic(sprite, 24 - Inner / 4, 0, 36, 36);
        part.Text("Caption", caption, 50 - Inner / 4, 13, 17, Ink.Soft, 122, pivot: Pivot.Left).Says(caption);
        var number = part.Text("Count", "", 50 - Inner / 4, -10, 25, Ink.Body, pivot: Pivot.Left);
        // Beside the number: the longest caption needs its line alone.
        return (number.Counts(isHeard: false), part.Text("Rate", "", Inner / 4 - 6, -11, 20, Ink.Number, pivot: Pivot.Right));
    }
}
