/*
 * Extension methods that build the framed places, the dishes and the questions of the kitchen and
 * return the component with its fields filled. Labels mostly start empty, and the components get
 * references so that they can write into them later. Code in this namespace finds these methods
 * before those of the same name in Vantoria.Content.Screens, so an edit there doesn't change what
 * is built here.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Kitchen;

/// <summary>Parts on the stove of the kettle kitchen.</summary>
internal static class KitchenParts
{
    /// <summary>Half the width of the paper.</summary>
    public const float Half = 260;

    /// <summary>Hangs on an ingredient's icon.</summary>
    public static Template DropBadge { get; } = Author.Template("DropBadge", o =>
    {
        o.CostOff(0, 30).Object.At(0, 30, -80).Scaled(.8f, .8f);
        o.SetLayerTree((int)Layer.UI2D);
    });

    /// <summary>A framed place for the recipe, or for the stone that brings luck.</summary>
    public static QorMixedItemInfo Place(this SceneObject o, string name, ScreenText title, float x, float y, float w, bool isForStone = false)
    {
        const float h = 92;
        o = o.Child(name).At(x, y);
        var place = o.With<QorMixedItemInfo>();
        o.Sheet("tray", 0, 0, w, h, -6);
        // Both count from the left edge. With w = 300 the icon is at -100 and the words begin at
        // -52; the width of w - 110 ends them 12 before the right edge.
        var (icon, words) = (50 - w / 2, 98 - w / 2);
        place.ItemIcon = o.Child("Icon").At(icon, 0).Scaled(.76f, .76f).With<IconPlace>();
        place.titleLabel = o.Text("Title", title, words, 26, 18, Ink.Soft, w - 110, pivot: Pivot.Left);
        // The recipe gets a name and a badge and leaves here. Chance and arrow stay unset for it,
        // as name and badge do for the stone, so users of the component must know which kind they
        // hold.
        if (!isForStone)
        {
            place.ItemName = o.Text("Name", "", words, -8, 22, Ink.Body, w - 110, 2, Pivot.Left);
            // Half the badge is taken off, so that its right edge stays 4 units inside the frame.
            place.CostOffPopUp = o.CostOff(w / 2 - 4 - ScreenParts.RecipeBadge / 2, 34, ScreenParts.RecipeBadge);
            // The badge reaches into the line of the title, so it is told which label it covers.
            place.CostOffPopUp.Covered = place.titleLabel;
            return place;
        }
        o.Box("slot", icon, 0, 74, 74, -5);
        o.Text("Plus", "＋", icon, 2, 34, Ink.Soft).Depth = -4;
        place.kakurituValueLabel = o.Text("Chance", "", words, -10, 24, Ink.Body, w - 140, pivot: Pivot.Left);
        // Turned by a quarter, the picture is 26 wide and begins 37 before the right edge; the
        // chance ends at 42.
        place.UpArrowImage = o.Bit("step", w / 2 - 24, -10, 34, 26, name: "Up").Object.Turned(0, 0, 90);
        return place;
    }

    /// <summary>The result of a recipe, and the number owned. A tap shows its details.</summary>
    public static (QorMixedSelectItem Result, Label Owned) Dish(this SceneObject o, string name, ScreenText caption, float x,
        Component stove, string call)
    {
        // A dish is half the paper wide, so two fit side by side. The words begin at -48 and their
        // 172 units end 6 before the right edge.
        const float h = 134, words = 82 - Half / 2, room = Half - 88;
        o = o.Child(name).At(x, 0);
        var result = o.With<QorMixedSelectItem>();
        o.Sheet("tray", 0, 0, Half, h, -6);
        o.Child("Touch").At(0, 0, 2).Touch(Half, h, stove, call);
        // Caption and number owned share this line: each has 86 units, and they meet at 38.
        o.Text("Caption", caption, words, 54, 17, Ink.Soft, room / 2, pivot: Pivot.Left);
        var thing = o.Child("Thing");
        result.SelectItemIcon = thing.Child("Icon").At(42 - Half / 2, 0).Scaled(.7f, .7f).With<IconPlace>();
        result.ItemName = thing.Text("Name", "", words, 24, 20, width: room, lines: 2, pivot: Pivot.Left);
        result.qorMixedCheckItemParam = thing.Child("Facts").At(0, -10).With<QorMixedCheckItemParam>(facts =>
            facts.Lines = [.. Enumerable.Range(0, 3)
                .Select(i => facts.Object.Text("Line" + i, "", words, -20 * i, 17, Ink.Soft, room, pivot: Pivot.Left))]);
        // Icon, name and facts hang on one object and are hidden together. The label for no result
        // is outside it, so it can show while they are hidden.
        result.hideObjectList = [thing];
        result.NoneLabel = o.Text("None", ("Nothing else", "ありません"), 0, -8, 20, Ink.Soft, Half - 40);
        // The number is returned beside the result, for the caller to keep.
        return (result, o.Text("Owned", "", Half / 2 - 6, 54, 17, width: room / 2, pivot: Pivot.Right));
    }

    /// <summary>A question in front of the kitchen.</summary>
    public static T Question<T>(this SceneObject o, string name) where T : QorMixedDialog
    {
        // The mask lies at this depth and the window 20 before it, so the mask covers the kitchen
        // but not the question.
        const float z = -500;
        var dialog = o.Child(name).With<T>();
        dialog.ma = dialog.Object.Mask("Mask", z);
        var window = dialog.Object.Child("Window").At(0, 0, z - 20);
        window.Card(Kit.CardWidth, "", card =>
        {
            (dialog.TitleText, dialog.Text) = (card.Heading, card.Message("Text", "", 2));
            // The labels are picked by position below: cancel is 0 and OK is 1. A change of order
            // here would swap their words.
            var buttons = card.Buttons(dialog, ("Cancel", Look.Quiet, "", nameof(dialog.TapCancel)), ("OK", Look.Go, "", nameof(dialog.TapOK)));
            (dialog.CancellButtonText, dialog.OKButtonText) = (buttons[0].GetBelow<Label>()!, buttons[1].GetBelow<Label>()!);
        });
        dialog.tween = window.WaitsBelow();
        return dialog;
    }
}
