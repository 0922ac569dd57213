/*
 * Builds the picture of a recipe in the kitchen from real recipe data. One recipe is picked from
 * Recipes.All, and its name, needs and two results fill the card from top to bottom. The frames
 * come from Place and PreviewRoom.Result; the code here only sets their labels and icons.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.Rooms;
using Vantoria.Content.Screens;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Rooms;

internal static partial class RoomPictures
{
    /// <summary>A recipe on the stove: above what goes in, below what comes out.</summary>
    static Template Kitchen() => Make("RoomKitchen", RoomLook.KettleKitchen, (room, screen) =>
    {
        // Exactly one great result is asked for, because Greats[0] is read below. At least one
        // such recipe must exist, or the next use of it fails.
        var recipe = Array.Find(Recipes.All, recipe => recipe.Greats.Length == 1)!;
        room.Counter("Gold", "ic_coin").Shows(12480);
        room.Stage.Stands("Sorrel", 0, 4, 140, 122);
        room.Card();
        var top = room.Strip("Top", 62);
        var paper = top.Place("Recipe", ("Recipe", "レシピ"), -134, 0, 262);
        paper.countLabel.Text = ((ScreenText)(recipe.Name.En, recipe.Name.Ja)).ToString();
        paper.ItemIcon.Object.Icon(recipe.Id, 0, 0, 96);
        var stone = top.Place("Stone", ("Lucky stone", "幸運の石"), 134, 0, 262, isForStone: true);
        stone.kakurituValueLabel!.Text = ((ScreenText)("Chance 25%", "確率25%")).ToString();
        stone.ItemIcon.Object.Icon(Items.LuckyClover, 0, 0, 96);
        var needs = room.Strip("Needs", 160);
        // Centres any number of needs: two lie at -46 and 46, three at -92, 0 and 92. The 2f keeps
        // the half.
        for (var i = 0; i < recipe.Needs.Length; i++)
            needs.Icon(recipe.Needs[i].Item, (i - (recipe.Needs.Length - 1) / 2f) * 92, 0, 74, mark: "tick");
        (string Name, ScreenText Caption, int Item)[] results = [("Usual", ("Makes", "できる物"), recipe.Makes), ("Great", ("With luck", "大成功"), recipe.Greats[0])];
        for (var i = 0; i < results.Length; i++)
        {
            var (name, caption, item) = results[i];
            // Both results are looked up among the dresses, so a recipe that makes something else
            // would have no name to show here.
            var (made, def) = (PreviewRoom.Result(room.Strip(name, 0), name, caption, -262 - 116 * i), Array.Find(Dresses.All, dress => dress.Id == item)!);
            made.SelectItemIcon.Object.Icon(item, 0, 0, 96);
            made.ItemName.Text = ((ScreenText)(def.Name.En, def.Name.Ja)).ToString();
            made.NoneLabel.Object.Off();
            made.qorMixedCheckItemParam.Detail!.Object.Off();
        }
    });
}
