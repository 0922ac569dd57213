/*
 * Runs the chosen cover to its end, keeps it up for two seconds and lifts it over half a second;
 * all three ways share the one routine and differ only in the cover passed in.
 */
using System.Collections;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Covers the gallery in each way, and takes the cover away again.</summary>
internal class FadeTrial : Component
{
    const float FadeSeconds = 0.5f, CoveredSeconds = 2;

    public QorFadeSingleton fades = null!;

    public void Black() => StartRoutine(Try(fades.WaitBlackOut(FadeSeconds)));

    public void White() => StartRoutine(Try(fades.WaitWhiteOut(FadeSeconds)));

    public void Tip() => StartRoutine(Try(fades.WaitTipsOut(FadeSeconds, waitEnd: true)));

    IEnumerator Try(IEnumerator cover)
    {
        yield return cover;
        yield return Wait.Seconds(CoveredSeconds);
        fades.FadeIn(FadeSeconds);
    }
}
