/*
 * Builds the card that lists fifteen ranks in three tiers and wires it to a QorRankListController.
 * Add makes the card, a clipped panel that is dragged up and down, the tiers, and a foot that
 * stays in place; Cell makes one rank with its touch area. The controller receives the parts as
 * parallel arrays, by tier or by rank, so their order is a contract with it. What is shown, hidden
 * or filled in later is up to the components; here they just get their parts and the names of the
 * methods to call.
 */
namespace Vantoria.Content.Screens;

/// <summary>The ranks of a stage on a card, five in a row; the player pulls the higher rows up.</summary>
internal static class RankWindow
{
    const float Width = 960, Height = 560, CellWidth = 152, CellHeight = 150;

    const int Tiers = 3, RanksOfTier = 5;

    /// <summary>From a tier to the next one below.</summary>
    const float TierHeight = 320;

    /// <summary>
    /// Indexed by tier in Add, so it needs at least as many entries as Tiers; a missing one would
    /// fail while the window is built.
    /// </summary>
    static readonly ScreenText[] tierNames = [("Ranks 1 to 5", "ランク 1～5"), ("Technical ranks", "テクニカルランク"), ("Ultimate ranks", "アルティメットランク")];

    public static QorRankListController Add(SceneObject o, QorStageSelectManager map)
    {
        // The manager is set first because Cell copies it from the list into each rank.
        var ranks = o.Child("Ranks").With<QorRankListController>(list => list.sManager = map);
        var window = ranks.Object;
        // Below the way back.
        ranks.DefaultOffsetPos = new(0, -16, 0);
        // Behind the card: it closes the list. The card itself lets nothing through.
        ranks.DragArea = window.Child("Beside").At(0, 0, -960).Touch(3000, 2000, ranks, nameof(ranks.PressDragArea), ButtonTrigger.OnPress);
        ranks.DragArea.Object.Hear(ButtonTrigger.OnClick, ranks, nameof(ranks.ClickDragArea));

        ranks.Panel = window.Child("Card").At(0, 0, -1000).With<Panel>();
        // The inner assignment keeps Content as Offset, and Paper is then made inside it. Tiers
        // and foot hang on Offset too, so moving it takes the whole card along.
        var card = (ranks.Offset = ranks.Panel.Object.Child("Content")).Child("Paper").At(0, -20, 5);
        ranks.StageName = card.Window(Width, Height, "");
        ranks.HitBolck = [card.With<BoxCollider>(area => area.Size = new(Width, Height, 1))];

        // The soft edge is 14 high and has no width, so rows fade at top and bottom but not at the
        // sides.
        ranks.OffsetPanel = ranks.Offset.Child("Tiers").With<Panel>(cut =>
            (cut.Clipping, cut.ClipRange, cut.ClipSoftness) = (Clipping.Soft, ranks.NormalClipRange, new(0, 14)));
        // UnitY lets the panel move up and down only.
        ranks.DraggablePanel = ranks.OffsetPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));

        var (title, section, row, buffs) = (new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers]);
        var (plain, line, star1, star2) = (new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers], new SceneObject[Tiers]);
        var (found, share, drops, wanted) = (new SceneObject[Tiers], new Label[Tiers], new QorDropItemListWithStageButton[Tiers], new SceneObject[Tiers]);
        List<QorLevelBase> cells = [];
        for (var tier = 0; tier < Tiers; tier++)
        {
            // Tiers stand at 0, -320 and -640 inside the clipped panel.
            var root = section[tier] = ranks.OffsetPanel.Object.Child("Tier" + tier).At(0, -TierHeight * tier);
            // Plain and Wide share their upper edge, 60 + 150 = 25 + 185 = 210; Wide reaches 70
            // lower, to -160 instead of -90.
            plain[tier] = root.Child("Plain", ground => ground.Box("well", 0, 60, 900, 300, -5));
            line[tier] = root.Child("Wide", ground => ground.Box("well", 0, 25, 900, 370, -5));
            (star1[tier], star2[tier]) = (root.Pic("star", -420, 88, 30, 30).Object, root.Pic("star", 420, 88, 30, 30).Object);
            title[tier] = root.Text("Title", tierNames[tier], 0, 184, 26, Ink.Body, 420).Object;
            found[tier] = root.Child("Found", share => share.Text("Caption", ("Found", "発見"), 330, 184, 20, Ink.Soft, 90, pivot: Pivot.Right));
            // The number ends at 376 and the percent sign starts at 380, so the sign keeps its
            // place whatever the number of digits.
            share[tier] = found[tier].Text("Share", "", 376, 186, 24, Ink.Body, 60, pivot: Pivot.Right);
            found[tier].Text("Percent", "%", 380, 184, 20, Ink.Soft, pivot: Pivot.Left);
            drops[tier] = root.Child("Drops").At(-366, 184).With<QorDropItemListWithStageButton>();
            drops[tier].Object.Button("Button", Look.Blue, ("Drops", "ドロップ"), 0, 0, 130, drops[tier], nameof(QorDropItemListWithStageButton.TapDropItemListWithStageButtonForRankList), 50);
            wanted[tier] = root.Pic("star", 420, 184, 36, 36, name: "Wanted").Object.Off();
            buffs[tier] = root.Child("Buffs").At(0, 88);
            row[tier] = root.Child("Ranks");
            // Ranks count from 1 across the tiers: tier 1 with i = 0 gives 6, tier 2 with i = 4
            // gives 15. The cells are added in this order, so a rank's index is rank - 1.
            for (var i = 0; i < RanksOfTier; i++)
                cells.Add(Cell(row[tier], ranks, tier * RanksOfTier + i + 1));
        }
        (ranks.TitleObj, ranks.BattlTypeRoot, ranks.RankListRoot, ranks.EventBuffIconRoot) = (title, section, row, buffs);
        (ranks.RankBGNoLine, ranks.RankBGLineOn, ranks.RankBGStar1, ranks.RankBGStar2) = (plain, line, star1, star2);
        (ranks.ItemCountRoot, ranks.ItemCountLabel, ranks.DropItemListWithStageButton, ranks.TargetIcon) = (found, share, drops, wanted);
        ranks.LevelBase = [.. cells];
        // The arrays from here to DragObject follow the order of cells, so one index means the
        // same rank in each. The brackets run the query at once, which makes each object exactly
        // once.
        ranks.IconRoot = [.. cells.Select(cell => cell.Object.Child("Bonus").At(0, -112, -2).Scaled(.62f, .62f))];
        // Got and NoBonus lie on the same spot as Bonus and start hidden, so they don't cover it.
        ranks.Clear = [.. cells.Select(cell => Hidden(cell.Object.Pic("check", 0, -112, 40, 40, 5, "Got")))];
        ranks.NonItem = [.. cells.Select(cell => Hidden(cell.Object.Pic("slot", 0, -112, 50, 50, 4, "NoBonus")))];
        // A cell has its own collider and takes the touch, so it needs this to pass a drag on to
        // the panel. The panel must therefore exist before the cells' drag parts.
        ranks.DragObject = [.. cells.Select(cell => cell.Object.With<DragContents>(drag => drag.Panel = ranks.DraggablePanel))];

        // The foot hangs on Offset and not on the clipped panel, so it neither scrolls nor gets
        // cut.
        var foot = ranks.Offset.Child("Foot").At(0, -272, -4);
        var bonus = foot.Button("Bonus", Look.Quiet, "", 330, 0, 230, ranks, nameof(ranks.TapPCBButton), 50);
        (ranks.PCBButtonLabel, ranks.PCBButtonCollider) = (bonus.GetBelow<Label>()!, bonus.Get<BoxCollider>()!);
        ranks.AchivementButton = foot.Button("Feats", Look.Blue, ("Feats", "実績"), -370, 0, 150, ranks, nameof(ranks.TapAchievementButton), 50);
        ranks.ScoreS = Hidden(foot.Pic("star", -240, 0, 50, 50, name: "Score"));
        ranks.DamageTrialPanel = foot.Child("Damage", best => best.Box("pill", 0, 0, 300, 46)).Off();
        ranks.DamageTrialLabel = ranks.DamageTrialPanel.Text("Most", "", 0, 2, 24, Ink.Number, 280);
        ranks.CountDownObj = foot.Child("Time").At(-60, 0).Off();
        ranks.updateLimitTime = ranks.CountDownObj.With<QorUpdateLimitTime>(time => time.LimitTime = time.Object.Text("Left", "", 0, 0, 24));
        return ranks;
    }

    static QorLevelBase Cell(SceneObject o, QorRankListController ranks, int rank) => o.Child("LevelBase" + rank).At(0, 58).With<QorLevelBase>(cell =>
    {
        var c = cell.Object;
        cell.sManager = ranks.sManager;
        (cell.BaseName, cell.BaseName6, cell.BaseName11) = ("btn_ok", "btn_blue", "btn_back");
        // Press and click go to different methods: a tap calls TapLevelBaseList when the finger
        // goes down and TapStageStartButton when the click is complete.
        cell.bCollider = c.Touch(CellWidth, CellHeight, cell, nameof(cell.TapLevelBaseList), ButtonTrigger.OnPress);
        c.Hear(ButtonTrigger.OnClick, cell, nameof(cell.TapStageStartButton));
        cell.Base = c.Box("btn_ok", 0, 0, CellWidth, CellHeight, 0, "Base");
        // Numbers are letters here, not pictures.
        cell.Number = c.Pic("", 0, 0, 1, 1, name: "Number");
        c.Text("Rank", rank.ToString(), 0, 34, 52, Ink.White);
        cell.Rank = c.Box("pill", 0, -12, 96, 30, 1, "LevelBack");
        cell.LevelLabel = c.Text("Level", "", 0, -11, 24, Ink.White);
        // The second number of Range is a count, so i runs through -1, 0 and 1: Star1 to Star3 at
        // -36, 0 and 36.
        cell.Star = [.. Enumerable.Range(-1, 3).Select(i => c.Pic("star", i * 36, -46, 34, 34, 2, "Star" + (i + 2)))];
        cell.BaseMask = c.Box("btn_quiet", 0, 0, CellWidth, CellHeight, 4, "Closed");
        // With an opacity of .72 the cell still shows through. New lies one depth higher, at 5,
        // and so stays bright.
        cell.BaseMask.Color = new(.55f, .5f, .6f, .72f);
        cell.New = c.Box("badge", 62, 62, 30, 30, 5, "New");
        cell.tScale = cell.New.Pulse();
        // A turn by 90 degrees leaves the cell edge-on and thus invisible. The tween is off until
        // something enables it.
        cell.tRotation = c.With<RotationTween>(turn => (turn.To, turn.Duration, turn.Enabled) = (new(0, 90, 0), .3f, false));
    });

    /// <summary>
    /// Switches off the sprite alone and returns it, so it fits into the queries above; its object
    /// stays as it was.
    /// </summary>
    static Sprite Hidden(Sprite sprite)
    {
        sprite.Enabled = false;
        return sprite;
    }
}
