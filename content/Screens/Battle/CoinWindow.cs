/*
 * Builds the window that names the price of entering a stage and what the player has of it. Add
 * creates the window on a child of the given object, fills the fields of QorNeedCoinPopUp and
 * returns that component, whose methods answer the buttons. Numbers adds the two rows of amounts,
 * and the dialog about item routes is created beside the window, nearer to the viewer.
 */
namespace Vantoria.Content.Screens.Battle;

/// <summary>The price of a stage, and the player's coins.</summary>
internal static class CoinWindow
{
    const float Width = 560, Height = 380;

    /// <summary>
    /// Smaller values lie nearer to the viewer, so the route dialog covers the price it is opened
    /// from.
    /// </summary>
    const float WindowZ = -1000, RouteZ = -1150;

    const float MaterialPitch = 110;

    /// <summary>The game moves the mark of a dangerous boss to this height.</summary>
    const float DangerY = -173.5f;

    public static QorNeedCoinPopUp Add(SceneObject o, MapBase map)
    {
        var price = o.Child("Price").At(0, 0, WindowZ).With<QorNeedCoinPopUp>(window => window.Map = map);
        // Waits 900 below; the tween that follows starts from the same height, so the window does
        // not jump when it begins.
        var slide = price.Object.Child("Slide").At(0, -900);
        price.tPosition = slide.Slides(new(0, -900, 0), default, 0.3f);
        slide.With<Panel>();
        slide.Window(Width, Height, ("This stage costs", "入場に必要なもの"));
        slide.Child("Back").At(0, 0, 5).With<BoxCollider>(area => area.Size = new(Width, Height, 1));
        // Stuck on the corner, where it hides nothing.
        price.Denger = slide.Pic("ic_danger", -222, 162, 122, 61, 8, "Danger").Lands(0, DangerY);

        price.PriceInfo = slide.Child("Numbers", numbers => Numbers(numbers, price));
        price.tInfoBG = slide.Child("InfoBack", info => info.Box("well", 0, -34, Width - 60, 84));
        price.InfoLabel = slide.Text("Info", "", 0, -34, 22, Ink.Body, Width - 90, 3);

        price.MaterialInfo = slide.Child("Materials").At(0, 72);
        price.MaterialPitch = MaterialPitch;
        // Four places around the middle: (i - 1.5) * 110 gives -165, -55, 55 and 165.
        price.MaterialIconTransform = [.. Enumerable.Range(0, 4)
            .Select(i => price.MaterialInfo.Child("Material" + i).At((i - 1.5f) * MaterialPitch, 0).Transform)];
        price.ItemRouteDialog = ItemRouteWindow.Add(o, RouteZ);
        var buttons = slide.Buttons(0, -132, Width - 60, price, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(price.TapCancelButton)),
            ("OK", Look.Go, "OK", nameof(price.TapOKButton)));
        // The second entry of the list above is the OK button. A button put before it would shift
        // this index and bar the wrong one.
        price.OKButtonCross = buttons[1].Box("btn_quiet", 0, 0, 236, 60, 6, "Barred");
        price.OkArea = buttons[1].Get<BoxCollider>()!;
        return price;
    }

    static void Numbers(SceneObject o, QorNeedCoinPopUp price)
    {
        const float need = 94, have = 46;
        // The need comes first and what the player has second, the same order as in the arrays of
        // marks.
        price.CoinTitleLabel = [Caption("NeedCaption", need), Caption("HaveCaption", have)];
        (price.NeedLabel, price.HaveLabel) = (Number("Need", need, Ink.Number), Number("Have", have, Ink.White));
        (price.IconCoin, price.IconTicket) = (Marks("Coin", "ic_coin"), Marks("Ticket", "ic_ticket_red"));
        price.CostOffPopUp = o.CostOff(-10, need + 2);

        Label Caption(string name, float y) => o.Text(name, "", -230, y + 2, 22, Ink.Soft, 160, pivot: Pivot.Left);

        Label Number(string name, float y, Ink ink)
        {
            o.Box("pill", 146, y, 184, 42);
            return o.Text(name, "", 226, y + 2, 26, ink, 126, pivot: Pivot.Right);
        }

        // Coin and ticket marks lie on the same two spots, so just one kind should be visible at a
        // time.
        Sprite[] Marks(string name, string icon) => [o.Pic(icon, 74, need, 38, 38, name: name), o.Pic(icon, 74, have, 38, 38, name: name + "2")];
    }
}
