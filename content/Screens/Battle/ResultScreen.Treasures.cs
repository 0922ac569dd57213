/*
 * Builds the page on which the boxes of a won battle are opened. Treasures makes four columns,
 * each a stack of boxes with a button to hold, and the list for their contents. The list is made
 * first, because the stacks share its controller and the transforms of its first and last cell.
 * The table looks gives a type its sprite and also decides which types the last column takes. Box
 * and Dream build pieces that the controllers get as prefabs.
 */
using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Content.Screens.Battle;

// The page with the boxes.
internal static partial class ResultScreen
{
    /// <summary>
    /// The number of cells in a row of the list. Boxes also compares its index with it to recognise
    /// the last stack, so a change here affects the columns of boxes too.
    /// </summary>
    const int Columns = 4;
    const float Cell = 104;

    /// <summary>
    /// Types may share a sprite. Treasures gives those without a column of their own to the fourth:
    /// 22 entries less cheap, normal, rich and evoRich leave 18. A new entry lands there by itself,
    /// while a type that a column names without an entry here makes First throw.
    /// </summary>
    static readonly (TreasureType Type, string Sprite)[] looks =
    [
        (TreasureType.cheap, "ic_treasurebox01"), (TreasureType.normal, "ic_treasurebox02"), (TreasureType.rich, "ic_treasurebox03"),
        (TreasureType.evoRich, "ic_treasurebox03"), (TreasureType.rainbow, "ic_char_hime"), (TreasureType.thief, "ic_treasurebox04"),
        (TreasureType.jewel, "ic_treasurebox05"), (TreasureType.platinum, "ic_treasurebox07"), (TreasureType.ragBag, "ic_treasurebox06"),
        (TreasureType.ancient, "ic_treasurebox08"), (TreasureType.ancientPresent, "ic_presentbox09"),
        (TreasureType.ancientEgg01, "ic_treasurebox_egg01"), (TreasureType.ancientEgg02, "ic_treasurebox_egg02"),
        (TreasureType.evoPlatinum, "ic_treasurebox07"), (TreasureType.evoJewel, "ic_treasurebox05"), (TreasureType.evoragBag, "ic_treasurebox06"),
        (TreasureType.rare10DressDrop, "ic_dress_princess_dream"), (TreasureType.plusForcedThief, "ic_treasurebox04"),
        (TreasureType.plusRagbag, "ic_treasurebox06"), (TreasureType.plusJewel, "ic_treasurebox05"),
        (TreasureType.plusplatinum, "ic_treasurebox07"), (TreasureType.doubleThief, "ic_treasurebox04"),
    ];

    /// <summary>They say what they are: somebody came with the right things for them.</summary>
    static readonly TreasureType[] oldBoxes =
    [
        TreasureType.ancient, TreasureType.ancientPresent, TreasureType.ancientEgg01, TreasureType.ancientEgg02,
    ];

    /// <summary>
    /// reveals lies outside the sliding pages; the stacks get it as the parent for newly won items.
    /// </summary>
    static QorBattleResultTreasureController Treasures(SceneObject o, QorBattleResultScene scene, Transform reveals)
    {
        var page = o.With<QorBattleResultTreasureController>();
        page.resultScene = scene;
        var heading = o.Child("Heading").Both(0, 262, 0, 432);
        heading.Box("ribbon", 0, 0, 380, 70);
        heading.Text("Text", 2005248, 0, 6, 34, Ink.Title, 260).Says(2005248);

        var (list, first, last) = List(page, o);
        // Lying the columns are 112 apart, which leaves 8 between papers of 104; upright they are
        // 148 apart and leave 44.
        page.cheapController = Boxes("Wood", 0, -418, -222, TreasureType.cheap);
        page.normalController = Boxes("Silver", 1, -306, -74, TreasureType.normal);
        page.richController = Boxes("Gold", 2, -194, 74, TreasureType.rich, TreasureType.evoRich);
        page.rainbowController = Boxes("Special", 3, -82, 222, [.. looks.Select(look => look.Type)
            .Except([TreasureType.cheap, TreasureType.normal, TreasureType.rich, TreasureType.evoRich])]);

        var buttons = o.Child("Buttons").Both(0, -262, 0, -466);
        Buttons(page, buttons, 2005249, nameof(page.getAllAction), nameof(page.getRetryAction));
        // Lies on the same object as the two buttons and over their place, so it starts hidden.
        page.goOnHint = Hint(buttons, "GoOn", 2095212);
        return page;

        QorResultTreasureIconController Boxes(string name, int look, float hx, float vx, params TreasureType[] types)
        {
            const float width = 104;
            var column = o.Child(name).Both(hx, -26, vx, 172);
            column.Box("paper", 0, 40, width, 342, -10);
            var stack = Stack<QorResultTreasureIconController>(column, 104, width);
            stack.useIcons = [.. types.Select(type => new QorResultTreasureIconController.UseIcon
            {
                treasureType = type,
                iconPrefab = Box(looks.First(look => look.Type == type).Sprite, oldBoxes.Contains(type)),
            })];
            stack.iconPrefabDefalut = Box("ic_treasurebox01");
            (stack.listController, stack.effectTargetLT, stack.effectTargetRB) = (list, first, last);
            (stack.newItemGetParentTransform, stack.newItemGetPrefab) = (reveals, RevealScreen.Template);
            stack.boxLook = look;
            stack.btnLabel = column.Text("State", "", 0, -56, 18, Ink.Soft);
            // Special boxes look different from each other.
            Hold(stack, column, -98, width - 12, nameof(stack.pressAction), nameof(stack.releaseAction),
                look == Columns - 1 ? "star" : looks.First(look => look.Type == types[0]).Sprite);
            return stack;
        }
    }

    /// <summary>
    /// The piece is named after the sprite alone: rich and evoRich both ask for P_ic_treasurebox03.
    /// The sprites of the four old boxes belong to no other type, so their caption does not meet a
    /// box that is not old.
    /// </summary>
    static SceneObject Box(string sprite, bool isOld = false) => BattleWindows.Piece("P_" + sprite, o => o.With<QorResultTreasureIcon>(box =>
    {
        o.Pic(sprite, 0, 0, 54, 54);
        if (isOld)
            o.Text("Old", ("Old box", "古い箱"), 0, -13, 16, Ink.Bright, 92);
        box.movePrefab = Flight();
        (box.DropIncreaseRate, box.labelRate) = Rate(o);
    }));

    /// <summary>Rays behind the reward of a dream.</summary>
    static void Dream(SceneObject o)
    {
        var rays = o.Pic("star", 0, 0, 200, 200, -1);
        (rays.Additive, rays.Alpha) = (true, 0.7f);
        rays.Object.With<RotationTween>(t =>
        {
            // One turn in 6 seconds, again and again.
            t.To = new(0, 0, -360);
            t.Duration = 6;
            t.Style = TweenStyle.Loop;
            t.Enabled = true;
        });
    }

    /// <summary>Two rows with the contents of the boxes; older ones are scrolled away, but for an edge that tells of them.</summary>
    static (QorResultTreasureListController List, Transform First, Transform Last) List(QorBattleResultTreasureController page, SceneObject o)
    {
        // Four cells of 104 give a width of 416. left is the centre of the first column, (1 - 4) *
        // 104 / 2 = -156, and -left that of the last. edge is the strip of 22 above the two rows
        // where older ones show.
        const float width = Columns * Cell, height = 2 * Cell, left = (1 - Columns) * Cell / 2, edge = 22;
        var place = o.Child("List").Both(226, 14, 0, -170).GrowsUpright(1.18f);
        page.listView = place;
        place.Box("paper", 0, 0, width + 60, height + 134, -10);
        place.Box("well", 0, 28 + edge / 2, width + 16, height + edge + 12, -9);
        var window = place.Child("Window").At(0, 28);
        // First and Last are the centres of the upper left and the lower right cell. They hang on
        // the window and not on the scrolled panel, so they keep their place as goals for the
        // stacks' effects.
        var first = window.Child("First").At(left, Cell / 2).Transform;
        var last = window.Child("Last").At(-left, -Cell / 2).Transform;

        // Sits on the page, which exists from the start, because boxes may be opened while the list still comes in.
        var list = o.With<QorResultTreasureListController>();
        // The panel stands at 52, the centre of the upper row. The clip's centre is (22 - 104) / 2
        // = -41 from there, at 11, and its height is 234, so it reaches from -106 to 128: two
        // rows, the edge on top, and a margin of 2.
        list.gridPanel = window.Child("Panel").At(0, Cell / 2).Cuts(new(0, (edge - Cell) / 2, width + 8, height + edge + 4), new(0, 6));
        var scroll = list.gridPanel.Object.With<DraggablePanel>(drag => (drag.Scale, drag.OnlyIfNeeded) = (Vector2.UnitY, true));
        // Centred on 11 like the clip, and it serves two ends: taps go to page.TapList, drags to
        // the panel. As it is no child of the panel, it does not scroll away with the contents.
        window.Child("Hold").At(0, edge / 2).Touch(width + 8, height + edge, page, nameof(page.TapList)).Object
            .With<DragContents>(drag => drag.Panel = scroll);
        (list.panelX, list.panelZ, list.rowMargin) = (0, 0, Cell / 2 + 2);
        // The grid's origin is the same point as First: -156 across, and 52 up through the panel.
        list.grid = list.gridPanel.Object.Child("Grid").At(left, 0)
            .With<Grid>(g => (g.MaxPerLine, g.CellWidth, g.CellHeight) = (Columns, Cell, Cell));
        list.treasurePanelPrefab = BattleWindows.Piece("P_ResultItem", item => Item(item, 134, "mark_new"));
        list.effectRare10Prefab = BattleWindows.Piece("P_ResultDream", Dream);
        place.Text("Worth", ("Sells for", "売ると"), -width / 2, -height / 2 - 22, 22, Ink.Soft, 120, pivot: Pivot.Left);
        list.coinAnim = place.Counter("Coins", "ic_coin", width / 2 - 130, -height / 2 - 22, 260).Counts(hasThousands: true);
        return (list, first, last);
    }
}
