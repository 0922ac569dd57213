/*
 * Builds a framed place and a question window for code in Vantoria.Content.Screens and the
 * namespaces below it that have no nearer methods of these names. Both return a component whose
 * empty labels are filled in later.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens;

/// <summary>What stands on the stove of the kettle kitchen.</summary>
internal static class KitchenParts
{
    /// <summary>A framed place for the recipe, or for the stone that brings luck.</summary>
    public static QorMixedItemInfo Place(this SceneObject o, string name, ScreenText title, float x, float y, float w, bool isForStone = false)
    {
        o = o.Child(name).At(x, y);
        var place = o.With<QorMixedItemInfo>();
        o.Sheet("tray", 0, 0, w, 104, -6);
        // With w = 300 the icon is at -94 and the words run from -42 to 138, which is 12 before
        // the right edge.
        var (icon, words) = (56 - w / 2, 108 - w / 2);
        place.ItemIcon = o.Child("Icon").At(icon, 0).Scaled(.85f, .85f).With<IconPlace>();
        place.titleLabel = o.Text("Title", title, words, 28, 20, Ink.Soft, w - 120, pivot: Pivot.Left);
        place.countLabel = o.Text("Count", "", words, 0, 24, Ink.Body, w - 120, pivot: Pivot.Left);
        // The recipe gets the badge, the stone gets chance and arrow; the fields of the other kind
        // stay unset. The count above is for both.
        if (!isForStone)
        {
            place.CostOffPopUp = o.CostOff(w / 2 - 70, -28);
            return place;
        }
        place.kakurituValueLabel = o.Text("Chance", "", words, -28, 22, Ink.Body, w - 150, pivot: Pivot.Left);
        place.UpArrowImage = o.Bit("step", w / 2 - 26, -28, 34, 26, name: "Up").Object.Turned(0, 0, 90);
        return place;
    }

    /// <summary>A question in front of the kitchen.</summary>
    public static T Question<T>(this SceneObject o, string name) where T : QorMixedDialog
    {
        // The window goes 20 before the mask, so that the mask darkens the kitchen and not the
        // question.
        const float z = -500;
        var dialog = o.Child(name).With<T>();
        dialog.ma = dialog.Object.Mask("Mask", z);
        var window = dialog.Object.Child("Window").At(0, 0, z - 20);
        window.Card(Kit.CardWidth, "", card =>
        {
            (dialog.TitleText, dialog.Text) = (card.Heading, card.Message("Text", "", 4));
            // Cancel must stay first and OK second, because the labels are taken by index.
            var buttons = card.Buttons(dialog, ("Cancel", Look.Quiet, "", nameof(dialog.TapCancel)), ("OK", Look.Go, "", nameof(dialog.TapOK)));
            (dialog.CancellButtonText, dialog.OKButtonText) = (buttons[0].GetBelow<Label>()!, buttons[1].GetBelow<Label>()!);
            card.Ground();
        });
        dialog.tween = window.WaitsBelow();
        return dialog;
    }
}
