/*
 * Builds the window that sets a price beside what is owned, and wires it to the QorNeedCoinPopUp
 * that Add gives back. All that shows hangs under one sliding object, so a single tween moves it.
 * The number and info labels start empty, and some parts share a place.
 */
namespace Vantoria.Content.Screens;

/// <summary>What a stage costs, and what the player has.</summary>
internal static class CoinWindow
{
    const float Width = 560, Height = 380;

    public static QorNeedCoinPopUp Add(SceneObject o, QorStageSelectManager map)
    {
        var price = o.Child("Price").At(0, 0, -1000).With<QorNeedCoinPopUp>(window => window.sManager = map);
        var slide = price.Object.Child("Slide").At(0, -900);
        // Runs from 900 below to the middle in 0.3 seconds. It starts disabled, so the window
        // stays below until the tween is enabled.
        price.tPosition = slide.With<PositionTween>(t =>
            (t.From, t.To, t.Duration, t.Method, t.Enabled) = (new(0, -900, 0), default, 0.3f, TweenMethod.EaseOut, false));
        price.Panel = [slide.With<Panel>()];
        slide.Window(Width, Height, ("This stage costs", "このステージにひつようなもの"));
        var card = slide.With<BoxCollider>(area => area.Size = new(Width, Height, 1));

        price.CoinTitleLabel = [slide.Text("NeedCaption", "", -220, 96, 22, Ink.Soft, 200, pivot: Pivot.Left), slide.Text("HaveCaption", "", -220, 48, 22, Ink.Soft, 200, pivot: Pivot.Left)];
        slide.Box("pill", 120, 94, 220, 42);
        slide.Box("pill", 120, 46, 220, 42);
        (price.NeedLabel, price.HaveLabel) = (slide.Text("Need", "", 214, 96, 26, Ink.Number, 160, pivot: Pivot.Right), slide.Text("Have", "", 214, 48, 26, Ink.White, 160, pivot: Pivot.Right));
        (price.IconCoin, price.IconTicket) = (Marks("Coin", "ic_coin"), Marks("Ticket", "ic_ticket_red"));
        price.tInfoBG = slide.Child("InfoBack", info => info.Box("well", 0, -34, Width - 60, 84));
        price.InfoLabel = slide.Text("Info", "", 0, -34, 22, Ink.Body, Width - 90, 3);

        price.MaterialInfo = slide.Child("Materials").At(0, -34);
        // Four places 110 apart around the middle, at x -165, -55, 55 and 165. They share y -34
        // with the info text.
        price.MaterialIconTransform = [.. Enumerable.Range(0, 4).Select(i => price.MaterialInfo.Child("Material" + i).At(-165 + i * 110, 0).Transform)];
        var buttons = slide.Buttons(0, -132, Width - 60, price, ("Cancel", Look.Quiet, 4000159, nameof(price.TapCancelButton)), ("OK", Look.Go, 4000158, nameof(price.TapOKButton)));
        price.OKButtonCross = buttons[1].Box("btn_quiet", 0, 0, 236, 60, 6, "Barred");
        // The order is card, OK, Cancel, while buttons holds Cancel at 0 and OK at 1.
        price.bCollider = [card, buttons[1].Get<BoxCollider>()!, buttons[0].Get<BoxCollider>()!];
        return price;

        // Index 0 lies on the price line, index 1 on the line below. Coin and ticket use the same
        // two spots.
        Sprite[] Marks(string name, string icon) => [slide.Pic(icon, 32, 94, 38, 38, name: name), slide.Pic(icon, 32, 46, 38, 38, name: name + "2")];
    }
}
