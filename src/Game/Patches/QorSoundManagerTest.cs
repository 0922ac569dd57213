/*
 * Requests the patch list at the start, then offers buttons that play sounds by name, step through
 * two lists of music, and stop what plays. Each list has its own index, which Next moves on; the
 * stop tests pass the id of a new sound to StopAfter, which fades it out later.
 */
using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>A panel of buttons for trying the sounds by hand.</summary>
public class QorSoundManagerTest : Component
{
    public string testPresetSeName = "", testAssetSeName = "";
    public string[] testAssetBgmNames = [], testSceneBgmNames = [];

    /// <summary>
    /// Starts before the first entry, since Next moves on before it reads.
    /// </summary>
    int bgmIndex = -1, sceneIndex = -1;

    protected override void StartStep()
    {
        if (QorPatchManager.Instance is { } patches)
            patches.LoadPatchList();
    }

    protected override void DebugPanelStep()
    {
        if (QorSoundManager2.Instance is not { } sounds)
            return;
        if (DebugPanel.Button(10, 20, 150, 50, "Play Preset Se"))
            sounds.PlayPresetSe(testPresetSeName, 1, 1);
        if (DebugPanel.Button(10, 100, 150, 50, "Play Asset Se"))
            sounds.PlayAssetSe(testAssetSeName, 1, 1);
        // Next runs only after a press, so the index doesn't move in other passes; an empty list
        // gives null and nothing is played.
        if (DebugPanel.Button(10, 180, 150, 50, "Play Asset Bgm") && Next(testAssetBgmNames, ref bgmIndex) is { } music)
            sounds.PlayAssetBgm(music, 1);
        if (DebugPanel.Button(10, 260, 150, 50, "Play Scene Bgm") && Next(testSceneBgmNames, ref sceneIndex) is { } scene)
            sounds.PlayBgmScene(scene);
        // The sound starts while the arguments are evaluated, so the routine gets its id and waits
        // 0.3 seconds before the fade.
        if (DebugPanel.Button(300, 20, 150, 50, "Stop Preset Test"))
            StartRoutine(StopAfter(sounds, sounds.PlayPresetSe(testPresetSeName, 1, 1), 0.3f));
        if (DebugPanel.Button(300, 100, 150, 50, "Stop Asset Test"))
            StartRoutine(StopAfter(sounds, sounds.PlayAssetSe(testAssetSeName, 1, 1), 1));
        if (DebugPanel.Button(300, 180, 150, 50, "Stop Bgm Test"))
            sounds.stopAllBgm(1, true);
        if (DebugPanel.Button(590, 150, 150, 100, "Unload unused"))
            Assets.UnloadUnused();
    }

    static string? Next(string[] names, ref int index)
    {
        // With no names the remainder below would divide by zero.
        if (names.Length == 0)
            return null;
        // With three names the index goes from -1 to 0, 1, 2 and back to 0.
        index = (index + 1) % names.Length;
        return names[index];
    }

    static IEnumerator StopAfter(QorSoundManager2 sounds, int id, float seconds)
    {
        yield return Wait.Seconds(seconds);
        sounds.fadeOut(id, 0.3f, false);
    }
}
