/*
 * Builds the pieces that the anvil's screens share, as extensions of Room, and ties them to the
 * components that run them. The methods lay out scene objects, store labels, buttons and icons in
 * the fields of a panel or dialog, and pass the methods for taps by name. WhoGetsIt and Materials
 * fill a panel that the caller already has, while Smith and HowMany return what they make. Labels
 * with an empty text are left for those components to fill.
 */
using Vantoria.Content.Rooms;
using Vantoria.Content.World;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>Parts of the anvil on all its screens: the smith, the materials, and the values after the upgrade.</summary>
internal static class AnvilParts
{
    public const int Glow = 0xFF9A3A;

    /// <summary>
    /// The left edge when x is counted from the middle. Texts with a left pivot start 16 inside it.
    /// </summary>
    const float Left = -Room.Inner / 2;

    /// <summary>The item with its values before and after the upgrade.</summary>
    public static void WhoGetsIt(this Room room, ImprovementPanel panel)
    {
        var thing = room.Strip("Thing", 64);
        thing.Sheet("tray", 0, 0, Room.Inner, 118, -6);
        panel.ItemName = thing.Text("Name", "", Left + 16, 38, 26, width: 194, pivot: Pivot.Left);
        panel.Level = thing.Change("Level", ("Level", "レベル"), 104, 38, 296, 0);
        panel.Param = thing.Text("Now", "", Left + 16, 9, 19, Ink.Soft, 226, pivot: Pivot.Left);
        // The sign stands in the middle, between the present value on the left and the coming one,
        // which starts at 24.
        thing.Bit("step", 0, 9, 30, 23);
        panel.NextParam = thing.Text("Then", "", 24, 9, 21, Ink.Body, 226, pivot: Pivot.Left);
        panel.Growth = thing.Growth("Growth", 0, -17, Room.Inner - 32, Glow, 0, 0, 22);
        panel.Point = thing.Text("Missing", "", 0, -43, 18, Ink.Soft, 400);
    }

    /// <summary>
    /// Common parts of all panels on which materials are chosen: below their target, a shelf with the chosen ones, all that suit, and the price.
    /// </summary>
    public static void Materials(this Room room, MaterialPanel panel, ScreenText go)
    {
        (panel.Front, panel.SortFilterPrefab) = (room.Front, SortWindow.Template);
        var shelf = room.Head(156, "Shelf");
        // Counted from their centres, the shelf reaches from -257 to 93, Clear from 99 to 177 and
        // Sort from 183 to 261, which leaves gaps of 6. A change to one width moves the others.
        panel.Shelf = Shelf(shelf, -82, 350);
        panel.ClearButton = shelf.ThumbButton("Clear", Look.Blue, ("Clear", "はずす"), 138, 0, 78, panel, nameof(panel.TapResetButton));
        shelf.ThumbButton("Sort", Look.Blue, ("Order", "並び順"), 222, 0, 78, panel, nameof(panel.TapSortButton));
        panel.Grid = room.Grid("Materials", 188, 84, lower: Room.Thumb);
        panel.EmptyMessageObj = room.Desk.Child("Empty").Both(0, -50, 0, -60).Nothing("no_basket", "", 0, 0, 420);
        // Looks up the label that Nothing has just made, so the line above must come first.
        panel.EmptyMessage = panel.EmptyMessageObj.GetBelow<Label>()!;

        var foot = room.Footer();
        // Auto reaches from -250 to -30 and the paying button from -10 to 260, so 20 stay free
        // between them.
        panel.AutoButton = foot.Button("Auto", Look.Blue, ("Choose for me", "おまかせ"), -140, 0, 220, panel,
            nameof(panel.TapRandomSelectionButton), 64).Rests();
        panel.UpGradeButton = foot.Pay("Improve", Look.Go, go, 125, 0, 270, "ic_coin", 1, 1, panel, nameof(panel.TapUpGradeButton));
        // The sign hangs on the paying button itself, so that button must exist before it and
        // carries it along when moved.
        panel.CostOffPopUp = panel.UpGradeButton.Object.CostOff(108, 30);
        panel.CostOffPopUp.Object.Scaled(.66f, .66f);
    }

    /// <summary>The smith with his anvil, and the item on it.</summary>
    public static SmithsAnvil Smith(this Room room)
    {
        var forge = room.Stage.Child("Forge");
        forge.Child("Smith").At(-100, 8).With<RoomFigure>(smith =>
            (smith.HostJob, smith.HostWeapon, smith.Size) = (Units.Named("Flint").Job, Units.Named("Flint").WeaponId, 128));
        // A lower z lies nearer to the viewer, so the anvil covers part of the smith, and the item
        // at -60 within it lies in front of the anvil.
        var anvil = forge.Child("Anvil").At(58, 50, -260);
        anvil.Art<Sprite>("anvil", 0, 0, 212, 144);
        // The item is a child of the anvil and keeps its place on it when the anvil is moved.
        return forge.With<SmithsAnvil>(it => it.OnAnvil = anvil.Child("Thing").At(-4, 0, -60).With<ThingToy>(toy =>
            (toy.ThingSize, toy.FigureSize, toy.ToolLean) = (130, 60, 80)));
    }

    /// <param name="add">Adds further parts below the price.</param>
    public static T HowMany<T>(this Room room, Action<T, Card>? add = null) where T : QorMaterialSetDialog =>
        room.Front.Counts<T>("Materials", ("How many?", "いくつ使う？"), ("Use them", "使う"), (count, card) =>
        {
            var material = card.Strip("Material", 96);
            material.Sheet("tray", 0, 0, card.Inner, 92, -6);
            // An icon place is 96 wide, so .8 makes it about 77: it ends some 90 from the left
            // edge, and the texts start at 104.
            count.Icon = material.Child("Icon").At(52 - card.Inner / 2, 0).Scaled(.8f, .8f).With<IconPlace>();
            // From 104 a width of Inner - 120 ends 16 before the right edge, where the number
            // owned ends too.
            count.ItemName = material.Text("Name", "", 104 - card.Inner / 2, 20, 26, width: card.Inner - 120, pivot: Pivot.Left);
            count.PlusPoint = material.Text("Worth", "", 104 - card.Inner / 2, -16, 21, Ink.Soft, 150, pivot: Pivot.Left);
            count.HaveNumLabel = material.Text("Have", "", card.Inner / 2 - 16, -16, 20, Ink.Soft, 140, pivot: Pivot.Right);
            count.Growth = card.Strip("Growth", 28).Growth("Growth", 0, 0, card.Inner, Glow, 0, 0);
            count.NeedPointLabel = card.Strip("Missing", 24).Text("Words", "", 0, 0, 19, Ink.Soft, card.Inner);
            count.TotalCoin = card.Total("Price", ("All together", "合計"), "ic_coin");
            // Runs last, so the added parts come below the price and can use the fields set above.
            add?.Invoke(count, card);
        });

    static MaterialShelf Shelf(SceneObject o, float x, float w)
    {
        const int places = 5;
        const float size = 50, pitch = 60;
        var shelf = o.Child("Chosen").At(x, 0);
        shelf.Sheet("tray", 0, 0, w, 56, -6);
        return shelf.With<MaterialShelf>(chosen =>
        {
            // Places and Counts have the same length and order: the count at an index belongs to
            // the icon at that index.
            chosen.Places = [.. Enumerable.Range(0, places)
                .Select(i => shelf.Child("Place" + i).At(X(i), 0).Scaled(size / 96, size / 96).With<IconPlace>())];
            chosen.Counts = [.. Enumerable.Range(0, places).Select(i => Count("Count" + i, X(i) + 28, -14))];
            chosen.More = Count("More", w / 2 - 8, 0);
        });

        // With w = 350 the places stand at -141, -81, -21, 39 and 99. The last count ends at 127,
        // just where the 40 wide More label, ending at 167, begins. A sixth place would run into
        // it.
        float X(int i) => 34 - w / 2 + i * pitch;

        // The right pivot holds the right edge still, so longer numbers grow to the left; z -60
        // keeps them in front of the icons.
        Label Count(string name, float right, float y) =>
            shelf.Child(name).At(right, y, -60).Text("Words", "", 0, 0, 18, Ink.Number, 40, pivot: Pivot.Right);
    }
}
