/*
 * Builds a popup with a table of strength: a line for each part with its attack and health, and
 * the sums below. Add hangs a mask and a window under the given object and returns the component
 * with its labels, list and tween filled in. Heading, rows and sums share the same column
 * positions.
 */
using Vantoria.Content.Rooms;

namespace Vantoria.Content.Screens.Loft;

/// <summary>Explains the strength of the player, a pet or a companion, in front of a room.</summary>
internal static class StatusWindow
{
    const float Z = -700;

    public static QorStatusPopup Add(SceneObject o)
    {
        var status = o.Child("Status").With<QorStatusPopup>();
        status.ma = status.Object.Mask("Mask", Z, status, nameof(status.TapOkButton));
        // Nearer to the viewer than the mask, which would otherwise lie level with the window.
        var window = status.Object.Child("Window").At(0, 0, Z - 20);
        window.Card(Kit.CardWidth, "", card =>
        {
            const float rows = 252, pitch = 42;
            // The number columns are given by their right edges, 114 apart. Texts 100 wide leave a
            // gap of 14, and the sums with 110 still leave 4.
            var (atk, hp, left) = (card.Inner / 2 - 130, card.Inner / 2 - 16, 16 - card.Inner / 2);
            status.lblTitle = card.Heading;
            var head = card.Strip("Head", 28);
            status.lblSubTitle = head.Text("Trade", "", left, 0, 20, Ink.Soft, 240, pivot: Pivot.Left);
            head.Text("Attack", ("Attack", "攻撃"), atk, 0, 18, Ink.Soft, 100, pivot: Pivot.Right);
            head.Text("Health", ("HP", "HP"), hp, 0, 18, Ink.Soft, 100, pivot: Pivot.Right);
            var list = card.Strip("Rows", rows);
            list.Box("well", 0, 0, card.Inner, rows);
            // 252 / 42 gives exactly six rows in view; change height and pitch together to keep
            // whole rows.
            status.List = list.Rows("Parts", 0, rows / 2, card.Inner, rows, rows, pitch);
            // The template uses the columns computed above, so its numbers stay under their
            // captions. It sets its own layer, since its rows are not children of this window yet.
            status.List.RowTemplate = Author.Template(nameof(QorStatusPopupListItem), row =>
            {
                var part = row.With<QorStatusPopupListItem>();
                part.lblBonusName = row.Text("Name", "", left, 0, 22, width: 250, pivot: Pivot.Left);
                part.lblBonusAtk = row.Text("Attack", "", atk, 0, 22, width: 100, pivot: Pivot.Right);
                part.lblBonusHp = row.Text("Health", "", hp, 0, 22, width: 100, pivot: Pivot.Right);
                row.SetLayerTree((int)Layer.UI2D);
            });
            var all = card.Strip("All", 34);
            all.Text("Caption", ("Together", "合計"), left, 0, 22, Ink.Soft, 200, pivot: Pivot.Left);
            status.lblAllAtk = all.Text("Attack", "", atk, 0, 27, width: 110, pivot: Pivot.Right);
            status.lblAllHp = all.Text("Health", "", hp, 0, 27, width: 110, pivot: Pivot.Right);
            card.Buttons(status, ("OK", Look.Go, "OK", nameof(status.TapOkButton)));
        });
        // The tween is on the window, so the mask behind does not move with it.
        status.tweenWindow = window.WaitsBelow();
        return status;
    }
}
