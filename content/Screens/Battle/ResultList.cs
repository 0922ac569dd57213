/*
 * Builds the dialog that shows what a draw has brought, and the template of its rows. Build makes
 * mask and card for a given kind of QorSlotResultDialog, lets the caller add parts, then adds the
 * list, the button and the window's tween. Entry stands apart, as rows are made from its template
 * later.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Battle;

/// <summary>The list of everything that has come, after a draw.</summary>
internal static class ResultList
{
    const float MaskZ = -20, WindowZ = -40;

    public const float RowWidth = 474;

    const float RowHeight = 60, Lying = 272;

    /// <param name="fill">Adds the parts above the list.</param>
    public static T Build<T>(SceneObject o, Action<T, Card> fill) where T : QorSlotResultDialog
    {
        var results = o.With<T>();
        results.ma = o.Mask("Mask", MaskZ);
        var window = o.Child("Window").At(0, 0, WindowZ);
        window.Card(Kit.CardWidth, ("What has come", "出たもの"), card =>
        {
            // Strips lie in the order of their making, so the caller's parts come above the list.
            // List and dlgTween are still unset here.
            fill(results, card);
            results.List = card.Strip("Results", Lying).Rows("List", 0, Lying / 2, card.Inner, Lying, Lying, RowHeight + 7);
            card.Buttons(results, ("Next", Look.Go, ("On we go", "次へ"), nameof(results.OnNextButton)));
        });
        results.dlgTween = window.WaitsBelow();
        return results;
    }

    /// <summary>A row; the pool of its kind makes them.</summary>
    public static Template Entry() => Author.Template(nameof(QorSlotResultItem), o =>
    {
        // Measured from the left edge: the picture covers 11 to 61, the texts have 68 to 338, and
        // the number ends at 458 of 474.
        const float left = 68 - RowWidth / 2;
        var row = o.With<QorSlotResultItem>();
        o.Sheet("tray", 0, 0, RowWidth, RowHeight, -6);
        o.Touch(RowWidth, RowHeight, row, nameof(row.TapItem));
        row.iconSprite = o.Pic("", 36 - RowWidth / 2, 0, 50, 50, name: "Picture");
        row.labelItemName = o.Text("Name", "", left, 11, 23, width: 270, pivot: Pivot.Left);
        row.labelCategory = o.Text("Kind", "", left, -14, 17, Ink.Soft, 270, pivot: Pivot.Left);
        row.labelLevel = o.Text("Copies", "", RowWidth / 2 - 16, 0, 26, Ink.Number, 60, pivot: Pivot.Right);
        row.New = o.Box("badge_new", 16 - RowWidth / 2, 20, 24, 24, 6);
        o.SetLayerTree((int)Layer.UI2D);
    });
}
