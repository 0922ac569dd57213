namespace Vantoria.Content.Managers;

/// <summary>The state of a run, with this world's settings.</summary>
internal static class RunState
{
    // The game is in no store, so links to its page there open the news.
    const string News = "http://127.0.0.1:8620/pages/news.html";

    public static Template Make() => Author.Template(nameof(QorDynamicStatusManager), o =>
    {
        var safeArea = o.With<QorGetSafeArea>();
        o.With<QorDynamicStatusManager>(run =>
        {
            run.GetSafeAreaScr = safeArea;
            // Seconds. A screen comes between two of them.
            run.FadeTime = 0.2f;
            // Pixels per second: a quick flick goes one area on, a fierce one two.
            run.FlickCoefficient = 1800;
            // The first recipes are found on the first isle.
            run.ItemMixedLevel = 5;
            run.GooglePlayURL = run.iTunesURL = run.TarvikMobileURL = News;
        });
    });
}
