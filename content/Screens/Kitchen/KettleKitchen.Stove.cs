/*
 * Builds the sheet for cooking one recipe and the windows that open from it, and wires them to one
 * QorMixedCheck. Stove lays the recipe, the ingredients, the two possible results and the button
 * for cooking on a sheet that slides in. The other windows hang on front, outside the sheet, so
 * they do not move with it. Stones and Effects each build a chooser and store it in the same
 * QorMixedCheck, which therefore has to exist before they are called.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Kitchen;

// The windows about one recipe.
internal static partial class KettleKitchen
{
    /// <summary>
    /// Where the ingredients start, measured from the sheet's top, and how high their area is when
    /// the screen lies.
    /// </summary>
    const float Needs = 106, NeedsLying = 102;

    static void Stove(Room room, SceneObject front, QorMixedScene scene)
    {
        const float paper = Room.CardWidth - 2 * Room.Rim, lying = Room.CardLying - 2 * Room.Rim, upright = Room.CardUpright - 2 * Room.Rim;
        var o = room.Desk.Child("Stove").At(0, 0, SheetZ);
        var stove = scene.qorMixedCheck = o.With<QorMixedCheck>();
        stove.qorMixedScene = scene;
        // The component stays on the outer object, and only this child slides, with all that is
        // laid on it.
        var body = o.Child("Sheet");
        body.Sheet("sheet", 0, 0, paper, lying, -8).Stretches(paper, upright);
        // Lies behind the other parts, at z 4, and has one size only, that of the upright sheet.
        body.Child("Ground").At(0, 0, 4).With<BoxCollider>(area => area.Size = new(paper, upright, 1));
        // From here on the room's strips, grid and footer land on the sliding sheet. The caller's
        // room stays as it was.
        room = room with { Desk = body };

        var top = room.Strip("Top", 54);
        stove.RecipeItemInfo = top.Place("Recipe", ("Recipe", "レシピ"), -134, 0, KitchenParts.Half);
        stove.CompUpItemInfo = top.Place("Stone", ("Lucky stone", "幸運の石"), 134, 0, KitchenParts.Half, isForStone: true);
        // Only the stone's place can be tapped; the recipe's is just shown.
        stove.CompUpItemInfo.Object.Touch(KitchenParts.Half, 92, stove, nameof(stove.TapItemUseButton)).Clicks();
        stove.CompUpItemInfo.Object.With<ButtonScale>();

        // The last number is what stays free below the grid, so the grid takes up the height that
        // the upright sheet gains. If that is 100 more, the ingredients get 202 in place of 102,
        // and the strip of results moves down from 276 to 376.
        stove.Ingredients = room.Grid<IngredientGrid, QorItemIcon>("Needs", Needs, lying - Needs - NeedsLying);
        stove.Ingredients.CostOffPrefab = KitchenParts.DropBadge;
        const float dishes = lying - Needs - NeedsLying;
        var made = room.Strip("Made", Needs + NeedsLying + 68, upright - dishes + 68);
        (stove.NormalResultItem, stove.NormalHaveLabel) = made.Dish("Usual", ("Makes", "できる物"), -134, stove, nameof(stove.TapNormalResult));
        (stove.DaiseikouResultItem, stove.DaiseikouHaveLabel) = made.Dish("Great", ("With luck", "大成功"), 134, stove, nameof(stove.TapGreatResult));

        var foot = room.Footer();
        stove.Hint = foot.Text("Hint", "", Left, 0, 19, Ink.Soft, 232, 3, Pivot.Left);
        stove.CreateButton = foot.Pay("Cook", Look.Go, 2008506, 130, 0, 264, "ic_coin", 1, 1, stove, nameof(stove.TapMixedItemButton));
        stove.Slide = body.WaitsBelow();

        (stove.ItemPreview, stove.MixMoviePrefab, stove.NewGetPrefab) = (PreviewRoom.Template, KettleShow.Template, RevealScreen.Template);
        stove.MaterialSetDialog = ItemRouteWindow.Add<QorMixedMaterialSetDialog>(front, 0, (route, card) =>
        {
            // The answer has to be the OK button, as ItemRouteWindow takes the collider of the
            // closing button from it. The goal button's label is kept so that its words can
            // change.
            route.qorMixedCheck = stove;
            var buttons = card.Buttons(route, ("Goal", Look.Blue, 2008545, nameof(route.TapTargetButton)),
                ("OK", Look.Go, "OK", nameof(route.TapOKButton)));
            route.targetText = buttons[0].GetBelow<Label>()!;
            return buttons[1];
        });
        Stones(front.Child("Stones"), stove);
        Effects(front.Child("Effects"), stove);
        stove.MixedDialog = front.Question<QorMixedDialog>("Question");
        stove.ContinuousCreateCheckDialog = front.Question<QorContinuousCreateCheckDialog>("Again");
        stove.EquipDialog = front.Child("Offer").WearIt(scene, ("Fresh from the kettle", "できたて"));
    }

    static void Stones(SceneObject o, QorMixedCheck stove)
    {
        const float height = 206;
        var stones = stove.qorMixedCompUpItemList = o.With<QorMixedCompUpItemList>();
        stones.Card(o, ("For luck", "幸運のために"), nameof(stones.TapCancelButton), card =>
        {
            card.Text("Words",
                ("A stone in the kettle makes a great success likelier. It is used up.", "石を入れると大成功しやすくなります。石はなくなります。"), 2, 21, Ink.Soft);
            stones.Grid = card.Strip("List", height).Icons("Stones", 0, height / 2, card.Inner, height, 5);
            // Hangs in the grid's moving range, so it needs the grid first and scrolls with the
            // stones. It starts switched off.
            stones.RemoveIcon = stones.Grid.Range.Object.Child("None").Off();
            stones.RemoveIcon.Box("slot", 0, 0, 92, 92);
            stones.RemoveIcon.Text("Words", ("None", "なし"), 0, 0, 24, Ink.Soft, 80);
            stones.RemoveIcon.Touch(92, 92, stones, nameof(stones.RemoveClick));
            card.Buttons(stones, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(stones.TapCancelButton)));
        });
    }

    static void Effects(SceneObject o, QorMixedCheck stove)
    {
        const float row = 96;
        var effects = stove.DaiseikouWindow = o.With<QorMixedCheckDaiseikouWindow>();
        effects.Card(o, ("Which one, with luck?", "大成功でどれを狙う？"), nameof(effects.TapCancelButton), card =>
        {
            // One flat list for all buttons, three icons each: icon n of button i has index 3 * i
            // + n, so the last icon of the middle button is 5.
            List<IconPlace> results = [];
            foreach (var i in Enumerable.Range(0, 3))
            {
                var button = card.Strip("Effect" + i, row).Child("Button");
                button.Touch(card.Inner, row - 4, effects, nameof(effects.TapKoukaButton));
                button.With<ButtonScale>();
                button.Sheet("tray", 0, 0, card.Inner, row - 4, -6);
                var frame = button.Box("narabijun", 0, 0, card.Inner, row - 4, -5, "Chosen");
                // Buttons, frames and effects grow by one in each round, so the same index means
                // the same choice in all three. They are spread into new collections and must not
                // be null at the start.
                frame.Color = Kit.Rgb(0xFFB45A);
                (effects.Buttons, effects.Frames) = ([.. effects.Buttons, button], [.. effects.Frames, frame]);
                effects.Effects =
                [
                    .. effects.Effects, button.Text("Effect", "", 18 - card.Inner / 2, 0, 22, width: card.Inner - 280, lines: 2, pivot: Pivot.Left),
                ];
                // The icons stand 212, 130 and 48 before the right edge. The text ends 262 before
                // it, 50 short of the first icon's middle.
                results.AddRange(Enumerable.Range(0, 3).Select(n =>
                    button.Child("Result" + n).At(card.Inner / 2 - 212 + 82 * n, 0).Scaled(.78f, .78f).With<IconPlace>()));
            }
            effects.Results = [.. results];
            card.Buttons(effects, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(effects.TapCancelButton)),
                ("OK", Look.Go, ("This one", "これを狙う"), nameof(effects.TapOkButton)));
        });
    }
}
