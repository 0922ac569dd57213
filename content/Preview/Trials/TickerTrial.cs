/*
 * Builds a template that holds the map screen's news strip; when its component starts, two
 * invented lines, English or Japanese, go into Run.TickerData before the ticker is started.
 */
using Vantoria.Content.Screens;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Shows the strip of news, which no player can switch on.</summary>
internal class TickerTrial : Component
{
    public QorTickerController? strip;

    public static Template Template => Author.Template("NewsStrip", o =>
    {
        o.With<QorDynamicStatusManager>();
        o.With<TickerTrial>().strip = MapScreen.News(o.Child("Edge"), null);
    });

    protected internal override void StartStep()
    {
        JsonTable Line(string text) => new() { ["ticker_text"] = text, ["ticker_url"] = "NON" };
        Run.TickerData = [Line(ScreenText.InEnglish ? "Lanterns are lit in the orchard tonight." : "灯の果樹園では今夜も灯がともります。"),
            Line(ScreenText.InEnglish ? "A slow wind carries the isles." : "風は島々をゆっくり運んでいます。")];
        // Within this class only Template sets strip, so a component added in another way has none
        // here.
        strip!.StartTicker();
    }
}
