using Vantoria.Content.Screens;
using Vantoria.Game.Ui.Rooms;

namespace Vantoria.Content.Rooms;

/// <summary>The window that asks for a number. Each screen adds the price and profit of that number between the heading and the slider.</summary>
internal static class CountCard
{
    /// <summary>In front of the room, and of the window with the reel.</summary>
    const float MaskZ = -500, WindowZ = -520, ReelMaskZ = -740;

    /// <param name="ok">Text of the orange button.</param>
    public static T Counts<T>(this SceneObject o, string name, ScreenText heading, ScreenText ok, Action<T, Card> fill) where T : CountWindow
    {
        var count = o.Child(name).With<T>();
        count.ma = count.Object.Mask("Mask", MaskZ, count, nameof(count.TapCancelButton));
        var window = count.Object.Child("Window").At(0, 0, WindowZ);
        window.Card(Kit.CardWidth, heading, card =>
        {
            fill(count, card);
            Number(card.Strip("Count", 68), count, card.Inner / 2);
            var buttons = card.Buttons(count, ("Cancel", Look.Quiet, ("Cancel", "やめる"), nameof(count.TapCancelButton)),
                ("OK", Look.Go, ok, nameof(count.TapOKButton)));
            if (card.Body.GetBelow<PriceTotal>() is { } total)
                total.Payment = buttons[^1].Rests();
        });
        count.DialogTween = window.WaitsBelow();
        count.ma2 = count.Object.Mask("ReelMask", ReelMaskZ);
        count.DramReel = ReelWindow.Build(count.Object.Child("Reel"));
        return count;
    }

    /// <summary>A line with the price of the chosen number.</summary>
    public static PriceTotal Total(this Card card, string name, ScreenText caption, string ticket)
    {
        var line = card.Strip(name, 34);
        line.Text("Caption", caption, -card.Inner / 2, 0, 20, Ink.Soft, card.Inner * .5f, pivot: Pivot.Left);
        return line.With<PriceTotal>(total => (total.Ticket, total.Count) =
            (line.Pic(ticket, 0, 0, 30, 30), line.Text("Count", "", card.Inner / 2, 0, 25, Ink.Body, 110, pivot: Pivot.Right)));
    }

    /// <summary>The same for several things that pay together.</summary>
    public static PriceTotal Total(this Card card, string name, ScreenText caption, string[] tickets)
    {
        const float pitch = 88;
        var line = card.Strip(name, 34);
        line.Text("Caption", caption, -card.Inner / 2, 0, 20, Ink.Soft, card.Inner - tickets.Length * pitch, pivot: Pivot.Left);
        return line.With<PriceTotal>(total =>
        {
            total.Mix = line.Mixed(tickets, pitch, 21);
            total.Mix.Object.At((card.Inner - tickets.Length * pitch) / 2, 0);
        });
    }

    static void Number(SceneObject o, CountWindow count, float right)
    {
        const float arrow = 52, track = 176, field = 84, edge = 9, dial = 58;
        o.Button("ArrowButtonL", Look.Blue, "－", arrow / 2 - right, 0, arrow, count, nameof(count.TapArrowButton));
        count.ItemNumSetSlider = o.Gauge("Slider", arrow + 24 + track / 2 - right, 0, track, 0x3D9CD8, 26, count,
            nameof(count.OnSliderUseNumberChange));
        o.Button("ArrowButtonR", Look.Blue, "＋", 1.5f * arrow + 48 + track - right, 0, arrow, count, nameof(count.TapArrowButton));
        count.Input = o.Input("Number", right - dial - 10 - field / 2, 0, field, 4, count, nameof(count.OnItemNumToNuseSubmit));
        (count.Input.Numbers, count.Input.StartsAnew, count.InputLabel) = (true, true, count.Input.Label!);
        // Thousands need almost all of the field.
        count.InputLabel.Object.At(edge - field / 2, 0);
        count.InputLabel.LineWidth = (int)(field - 2 * edge);
        // Opens a reel of digits, for devices without a keyboard.
        o.Button("Dial", Look.Blue, "123", right - dial / 2, 0, dial, count, nameof(count.TapNumInput));
    }
}
