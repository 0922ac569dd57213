/*
 * Builds the window in which the player picks a rank: a card in three possible heights, a ribbon
 * with buttons, and up to three tiers of five ranks that scroll inside a clipped panel. Add
 * creates the controller and the frame first, then AddTiers fills the panel and hands the
 * controller parallel arrays, one entry for each tier or each rank. Ground and Cell are the
 * building blocks, also open to other windows. Most parts carry two places, one for a wide and one
 * for an upright screen. The controller and its panels must exist before AddTiers runs, because
 * the cells and drag links refer to them.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Map;

/// <summary>The ranks of a stage on a card, five in a row; the player pulls the higher rows up.</summary>
internal static class RankWindow
{
    /// <summary>The card for a stage with several tiers, and for one with ranks 1 to 5 only.</summary>
    const float Width = 876, Top = 268, HighCard = 556, LowCard = 372;

    /// <summary>The same on an upright screen, where the buttons stand below the ribbon.</summary>
    const float UprightWidth = 540, UprightTop = 318, UprightHighCard = 860, UprightLowCard = 606;

    /// <summary>Height of a line of bonuses above the ranks.</summary>
    const float BonusLine = 70;

    internal const float CellWidth = 152, CellHeight = 172, RankHeight = 94;

    /// <summary>
    /// Arrays by tier have 3 entries and those by rank 15. The names below must match Tiers in
    /// number and order.
    /// </summary>
    const int Tiers = 3, RanksOfTier = 5;

    /// <summary>From a tier to the next one below. Of the last one all but its foot is seen when the window opens.</summary>
    const float TierHeight = 320;

    static readonly ScreenText[] tierNames = [("Ranks 1 to 5", "ランク1～5"), ("Technical ranks", "テクニカルランク"), ("Ultimate ranks", "アルティメットランク")];

    public static QorRankListController Add(SceneObject o, QorStageSelectManager map)
    {
        var ranks = o.Child("Ranks").With<QorRankListController>(list => list.sManager = map);
        var window = ranks.Object;
        // Between the ranks and the list of drops.
        map.DropItemWithStageList = DropWindow.Add(o, map);
        // Takes the list of drops as its target, so that list has to be made first. A larger z is
        // farther away, which puts the mask 20 behind it.
        ranks.ma = o.Mask("DropsMask", DropWindow.Z + 20, map.DropItemWithStageList, nameof(QorDropItemWithStageList.TapBackButton));
        // Below the way back.
        (ranks.DefaultOffsetPos, ranks.HeightOffsetPos) = (new(0, -16, 0), new(0, 76, 0));
        // Behind the card: it closes the list. The card itself lets nothing through.
        ranks.DragArea = window.Child("Beside").At(0, 0, -960).Beside(ranks, nameof(ranks.PressDragArea), ButtonTrigger.OnPress);
        // The same area also reports the finished click, apart from the press above, so the
        // controller can treat the two differently.
        ranks.DragArea.Object.Hear(ButtonTrigger.OnClick, ranks, nameof(ranks.ClickDragArea));

        ranks.Panel = window.Child("Card").At(0, 0, -1000).With<Panel>();
        // Place and Content are nested so that two shifts can be applied independently and add up.
        ranks.Place = ranks.Panel.Object.Child("Place");
        ranks.Offset = ranks.Place.Child("Content");
        // The order low, wide, high is shared with PaperPlaces, PaperPlacesUpright and HitBolck;
        // an index means the same card in all four.
        ranks.Papers =
        [
            Paper("Low", LowCard, UprightLowCard), Paper("Wide", LowCard + BonusLine, UprightLowCard + BonusLine),
            Paper("High", HighCard, UprightHighCard),
        ];
        (ranks.PaperPlaces, ranks.PaperPlacesUpright) = (Places(HighCard, LowCard), Places(UprightHighCard, UprightLowCard));
        ranks.HitBolck = [.. ranks.Papers.Select(paper => paper.Get<BoxCollider>()!)];
        // Upright the ribbon goes up by 318 - 268 = 50, the same as the upper edge of the cards,
        // so it stays on that edge.
        ranks.StageName = ranks.Offset.Child("Heading").At(0, 0, 4).Both(0, 0, 0, UprightTop - Top).Ribbon(Width, Top, "");

        // The drag component goes on the object of this panel, and papers and cells then point to
        // it. Keep this order, or their links would be empty.
        ranks.OffsetPanel = ranks.Offset.Child("Tiers").Cuts(ranks.NormalClipRange, new(0, 10));
        ranks.DraggablePanel = ranks.OffsetPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        // Between the ranks, too.
        foreach (var paper in ranks.Papers)
            paper.With<DragContents>(drag => drag.Panel = ranks.DraggablePanel);
        AddTiers(ranks);

        // Beside the ribbon, or below it.
        var head = ranks.Offset.Child("Head").At(0, Top - 24, -4);
        // The caption is left to the controller, which gets the label and the collider for it
        // below.
        var bonus = head.Button("Bonus", Look.Quiet, "", 312, 0, 192, ranks, nameof(ranks.TapPCBButton), 40);
        bonus.Both(312, 0, 160, 0);
        (ranks.PCBButtonLabel, ranks.PCBButtonCollider) = (bonus.GetBelow<Label>()!, bonus.Get<BoxCollider>()!);
        ranks.AchivementButton = head.Button("Feats", Look.Blue, ("Feats", "実績"), -342, 0, 130, ranks, nameof(ranks.TapAchievementButton),
            40).Both(-342, 0, -190, 0);
        ranks.ScoreS = Hidden(head.Pic("ic_rankS_big", -250, 2, 44, 44, name: "Score"));
        ranks.ScoreS.Object.Both(-250, 2, -96, 2);
        // From the best to the lowest, so index 0 is S and index 3 is C.
        ranks.RankSpriteName = ["ic_rankS_big", "ic_rankA_big", "ic_rankB_big", "ic_rankC_big"];
        ranks.DamageTrialPanel = head.Child("Damage", best =>
        {
            best.Box("pill", 0, 0, 210, 42);
            best.Text("Caption", ("Best", "最高"), -90, 1, 19, Ink.White, 60, pivot: Pivot.Left);
        }).Both(-286, -278, 0, -560).Off();
        ranks.DamageTrialLabel = ranks.DamageTrialPanel.Text("Most", "", 92, 2, 22, Ink.Number, 130, pivot: Pivot.Right);
        // Above the ribbon; upright the way back is there, and the buttons leave room between them.
        ranks.CountDown = head.TimeLeft(0, 75, ranks.sManager);
        ranks.CountDown.Object.Both(0, 75, -30, 0, .9f);
        // Nearer than the card at -1000, so that the shield covers it.
        window.OpeningShield(-1100);
        return ranks;

        // The cards share their upper edge, so a lower one has its middle farther up: for 372
        // against 556 the difference is 92. The shift of -184 * .42, about -77, takes back most of
        // that. The wide card gets about -48, and the high one stays at 0.
        static float[] Places(float high, float low) => [(low - high) * .42f, (low + BonusLine - high) * .42f, 0];

        // The middle is worked out from a fixed upper edge: 268 - 556 / 2 = -10 for the high card
        // and 268 - 372 / 2 = 82 for the low one. The collider has size 1 because Ground stretches
        // the object itself to the size of the card.
        SceneObject Paper(string name, float height, float upright) =>
            Ground(ranks.Offset, "paper", name, new(Width, height), Top - height / 2, new(UprightWidth, upright), UprightTop - upright / 2, -10, 5)
                .With<BoxCollider>(area => area.Size = Vector3.One).Object;
    }

    /// <summary>Narrower and higher on an upright screen.</summary>
    internal static SceneObject Ground(SceneObject o, string sprite, string name, Vector2 size, float y, Vector2 upright,
        float uprightY, int depth, float z = 0)
    {
        // Both has to come before the lookup below, which relies on the component for turned
        // screens being there.
        var ground = o.Box(sprite, 0, y, size.X, size.Y, depth, name).Object.At(0, y, z).Both(0, y, 0, uprightY);
        // The size is set as the scale of the object, one for each way of holding the screen.
        // Whatever is hung below it would be stretched as well, so contents belong beside it.
        var fit = ground.Get<QorScreenRotationStretch>()!;
        (fit.scaleStretch, fit.scaleH, fit.scaleV) = (true, new(size.X, size.Y, 1), new(upright.X, upright.Y, 1));
        return ground;
    }

    /// <summary>
    /// Builds the tiers one below the other and collects their parts in arrays indexed by tier,
    /// while the cells go into one flat list. The arrays are handed to the controller only at the
    /// end, when they are full.
    /// </summary>
    static void AddTiers(QorRankListController ranks)
    {
        var (title, section, row, buffs) = (new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers]);
        var (plain, line, star1, star2) = (new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers]);
        var (found, share, drops, wanted) =
            (new SceneObject[Tiers], new Label[Tiers], new QorDropItemListWithStageButton[Tiers], new SceneObject[Tiers]);
        List<QorLevelBase> cells = [];
        for (var tier = 0; tier < Tiers; tier++)
        {
            // Tier 0 starts at 0, tier 1 at -320 and tier 2 at -640.
            var root = section[tier] = ranks.OffsetPanel.Object.Child("Tier" + tier).At(0, -TierHeight * tier);
            // Both wells end at the same height above: 73 + 148 and 38 + 183 are 221. The wide one
            // reaches 70 farther down, which is the line of bonuses. Only one of them should be
            // visible.
            plain[tier] = Well("Plain", 73, 296);
            line[tier] = Well("Wide", 38, 366);
            // Upright the words between them need the whole row.
            star1[tier] = root.Pic("star", 0, 0, 30, 30).Object.Both(-396, 156, -232, 201);
            star2[tier] = root.Pic("star", 0, 0, 30, 30).Object.Both(396, 156, 232, 201);
            title[tier] = root.Text("Title", tierNames[tier], 0, 201, 24, Ink.Body, 420).Object;
            buffs[tier] = root.Child("Buffs").At(0, 150).Scaled(.62f, .62f);
            row[tier] = root.Child("Ranks");
            // Ranks go on through the tiers: tier 1 begins with 1 * 5 + 0 + 1 = 6 and tier 2 ends
            // with 15. In the flat list rank r is therefore at index r - 1.
            for (var i = 0; i < RanksOfTier; i++)
                cells.Add(Cell(row[tier], ranks.sManager, tier * RanksOfTier + i + 1));

            // Upright the foot moves down by one row height, just as much as the well grows.
            var foot = row[tier].Child("Foot").Both(0, -36, 0, -36 - QorRankListController.RowHeight);
            found[tier] = foot.Child("Found");
            found[tier].Text("Caption", ("Drops found so far", "見つけたドロップ"), 120, 0, 20, Ink.Soft, 210, pivot: Pivot.Right);
            // Ends at 190, and the percent sign starts at 194, so the number can have one digit or
            // three without moving the sign.
            share[tier] = found[tier].Text("Share", "", 190, 1, 24, Ink.Body, 60, pivot: Pivot.Right);
            found[tier].Text("Percent", "%", 194, 0, 20, Ink.Soft, pivot: Pivot.Left);
            // The component is attached first because the button on the next line needs it as the
            // receiver of its tap.
            drops[tier] = foot.Child("Drops").Both(332, 0, 168, 0).With<QorDropItemListWithStageButton>();
            drops[tier].Object.Button("Button", Look.Blue, ("Drops", "ドロップ"), 0, 0, 150, drops[tier],
                nameof(QorDropItemListWithStageButton.TapDropItemListWithStageButtonForRankList), 44);
            // The controller has a single field for the hint, so only the first tier makes one.
            if (tier == 0)
                ranks.LessonHint = foot.Text("Lesson", ("All three stars win the prize below them", "星を3つそろえると、下のごほうびがもらえる"), 0, 0, 20,
                    Ink.Soft, 490).Object.Off();
            wanted[tier] = foot.Pic("star", 244, 0, 34, 34, name: "Wanted").Object.Both(244, 0, 72, 0).Off();

            // Upright the well is higher by one row, and its middle drops by half of that, so the
            // upper edge stays where it was and the room is gained below.
            SceneObject Well(string name, float y, float height) => Ground(root, "well", name, new(848, height), y,
                new(512, height + QorRankListController.RowHeight), y - QorRankListController.RowHeight / 2, -5);
        }
        ranks.TitleObj = title;
        ranks.BattlTypeRoot = section;
        ranks.RankListRoot = row;
        ranks.EventBuffIconRoot = buffs;
        ranks.RankBGNoLine = plain;
        ranks.RankBGLineOn = line;
        ranks.RankBGStar1 = star1;
        ranks.RankBGStar2 = star2;
        ranks.ItemCountRoot = found;
        ranks.ItemCountLabel = share;
        ranks.DropItemListWithStageButton = drops;
        ranks.TargetIcon = wanted;
        (ranks.FoundPlace, ranks.FoundPlaceBesideButton) = (-72, -160);
        (ranks.LevelBase, ranks.RankHeight) = ([.. cells], RankHeight);
        // This array and the three after it are made from the same list of cells, so index r - 1
        // belongs to rank r in all of them.
        ranks.IconRoot = [.. cells.Select(cell => cell.Object.Child("Bonus").At(0, -54, -2).Scaled(.5f, .5f))];
        // Nearer than the reward that it marks.
        ranks.Clear = [.. cells.Select(cell => Hidden(cell.Object.Child("Got").At(24, -70, -4).Pic("check", 0, 0, 32, 32)))];
        // A dash in place of stars and reward.
        ranks.NonItem = [.. cells.Select(cell => Hidden(cell.Object.Pic("white", 0, -36, 36, 6, 4, "NoBonus")))];
        // The cells lie over the card and would swallow a drag that starts on them, so they pass
        // it to the same panel as the papers do.
        ranks.DragObject = [.. cells.Select(cell => cell.Object.With<DragContents>(drag => drag.Panel = ranks.DraggablePanel))];
    }

    /// <param name="foot">Room below the stars for the rank's reward.</param>
    internal static QorLevelBase Cell(SceneObject o, MapBase map, int rank, float foot = 50) =>
        o.Child("LevelBase" + rank).At(0, RankHeight).With<QorLevelBase>(cell =>
        {
            // The upper edge stays at 86 whatever the foot: with 50 the cell is 172 high around 0,
            // and with 0 it is 122 high around 25, as 25 + 61 = 86.
            var (c, height, middle) = (cell.Object, CellHeight - 50 + foot, (50 - foot) / 2);
            cell.sManager = map;
            (cell.BaseName, cell.BaseName6, cell.BaseName11) = ("btn_ok", "btn_blue", "btn_back");
            // The press and the finished click go to different methods: the press picks the cell,
            // and the click below goes to the start button's method.
            cell.bCollider = c.Touch(CellWidth, height, cell, nameof(cell.TapLevelBaseList), ButtonTrigger.OnPress);
            c.Hear(ButtonTrigger.OnClick, cell, nameof(cell.TapStageStartButton));
            cell.Base = c.Box("btn_ok", 0, middle, CellWidth, height, 0, "Base");
            // Numbers are letters here, not pictures.
            cell.Number = c.Pic("", 0, 0, 1, 1, name: "Number");
            c.Text("Rank", rank.ToString(), 0, 55, 48, Ink.White);
            cell.Rank = c.Box("pill", 0, 16, 104, 30, 1, "LevelBack");
            cell.LevelLabel = c.Text("Level", "", 0, 17, 24, Ink.White);
            cell.StarPlaces = c.Child("Places");
            // Runs from -1 to 1, which gives the places -34, 0 and 34 and the names Place1 to
            // Place3.
            for (var i = -1; i <= 1; i++)
                cell.StarPlaces.Pic("ic_mission_star01_a", i * 34, -15, 32, 32, 1, "Place" + (i + 2)).Alpha = .55f;
            // Lies exactly over the three pale places, one depth nearer. Star[0] is the left one.
            cell.Star = [.. Enumerable.Range(-1, 3).Select(i => c.Pic("star", i * 34, -15, 32, 32, 2, "Star" + (i + 2)))];
            // Covers the cell and its stars at depth 4, with the same size and middle as the base;
            // the badge at 5 stays above it.
            cell.BaseMask = c.Box("btn_quiet", 0, middle, CellWidth, height, 4, "Closed");
            cell.BaseMask.Color = new(.55f, .5f, .6f, .72f);
            cell.New = c.Box("badge", 62, 72, 30, 30, 5, "New");
            cell.tScale = cell.New.Pulse();
            // Turns the cell about its upright axis until it is edge-on and can't be seen. It is
            // created disabled, so that it doesn't run when the window is built.
            cell.tRotation = c.With<RotationTween>(turn => (turn.To, turn.Duration, turn.Enabled) = (new(0, 90, 0), .3f, false));
        });

    /// <summary>
    /// Stops only the drawing. Unlike Off, it leaves the object active, so it is the sprite that
    /// must be enabled again to show it.
    /// </summary>
    static Sprite Hidden(Sprite sprite)
    {
        sprite.Enabled = false;
        return sprite;
    }
}
