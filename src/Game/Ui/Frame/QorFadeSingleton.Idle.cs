using System.Collections;

namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorFadeSingleton
{
    public void WhiteOut(float time)
    {
        StopRoutines();
        setWhiteOut(time);
    }

    public IEnumerator WaitFadeEnd()
    {
        while (isFade)
            yield return null;
    }

    /// <summary>Frees the assets of the previous screen.</summary>
    public IEnumerator startCleanup()
    {
        yield return null;
        if (QorPatchManager.Instance is { } patches)
            patches.Cleanup();
    }
}
