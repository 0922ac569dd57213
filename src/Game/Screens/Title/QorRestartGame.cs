using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Between the end of a game and its new beginning: nothing of the old one is left in memory.</summary>
public class QorRestartGame : Component
{
    /// <summary>Empty: nothing follows.</summary>
    public string GameStartSceneName = "login";

    protected override void StartStep() => StartRoutine(restartProcess());

    IEnumerator restartProcess()
    {
        Log.Write("Start estart Scene.");
        yield return Wait.FrameEnd;
        // Also runs the garbage collection.
        yield return Assets.UnloadUnused();
        yield return Wait.FrameEnd;
        if (GameStartSceneName == "")
            yield break;
        yield return Wait.Seconds(0.1f);
        Scenes.Load(GameStartSceneName);
    }
}
