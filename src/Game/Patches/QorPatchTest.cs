/*
 * Draws a panel of buttons that runs asset loads through QorPatchManager. Until the patch list has
 * been requested, the panel has one button for that; testno then switches it to the load test and
 * the cleanup. The routines test1 to test4 request assets by path, wait, take them in Show, and
 * give the uses back, either those noted on this component's Object or those counted by hand.
 */
using System.Collections;

namespace Vantoria.Game.Patches;

/// <summary>For developers: loads assets by buttons, in each way that the game does.</summary>
public class QorPatchTest : Component
{
    public int maxFps = 60;

    /// <summary>A template to be copied, a picture to be shown, and a template that needs both.</summary>
    public string stagePath = "P_Area1:Stage1-1", backgroundPath = "P_bg_area4", collectionPath = "P_Test:Collection1";

    /// <summary>
    /// Divided at the colon into bundle P_SwordMan_Skill and asset Skill002_Attack; a path without
    /// a colon uses its one name for both.
    /// </summary>
    public string skillPath = "P_SwordMan_Skill:Skill002_Attack";

    public Renderer cubeRenderer;

    /// <summary>Selects the shown buttons.</summary>
    int testno;

    static QorPatchManager Patches => QorPatchManager.Instance;

    protected override void CreationStep() => testno = 0;

    protected override void DebugPanelStep()
    {
        if (testno == 0)
        {
            if (!DebugPanel.Button(10, 100, 150, 100, "Load Patch List"))
                return;
            testno = 1;
            Patches.LoadPatchList();
            // The next button lies at the same place, so this pass must not go on to it after the
            // press.
            return;
        }
        if (DebugPanel.Button(10, 100, 150, 100, "Asset Load Test"))
            StartRoutine(nameof(test5));
        if (DebugPanel.Button(10, 250, 150, 100, "Cleanup"))
            Patches.Cleanup();
    }

    /// <summary>Loads the assets one after the other.</summary>
    IEnumerator test1()
    {
        yield return Patches.WaitLoadAssetBundleObject(Object, stagePath, true);
        yield return Patches.WaitLoadAssetBundleObject(Object, backgroundPath, true);
        yield return Show(Object);
        Patches.ReleaseAssetBundleObject(Object, stagePath);
        Patches.ReleaseAssetBundleObject(Object, backgroundPath);
        Patches.ReleaseAssetBundleObject(Object);
    }

    /// <summary>Loads the assets in parallel.</summary>
    IEnumerator test2()
    {
        yield return LoadBoth(Object);
        yield return Show(Object);
        Patches.ReleaseAssetBundleObject(Object);
    }

    /// <summary>Loads without a holder: each use is released separately.</summary>
    IEnumerator test3()
    {
        yield return LoadBoth(null);
        yield return Show(null);
        // Each path appears twice because loading counts one use and Show another when it takes
        // the asset, and no holder has noted them.
        foreach (var path in (string[])[stagePath, stagePath, backgroundPath, backgroundPath])
            Patches.ReleaseAssetBundleObject(null, path);
    }

    /// <summary>Loads both assets through a template that needs them.</summary>
    IEnumerator test4()
    {
        yield return Patches.WaitLoadAssetBundleObject(Object, collectionPath, true);
        // Show asks for the stage and the picture by their own paths, so loading the collection
        // must have brought both into the manager.
        yield return Show(Object);
        Patches.ReleaseAssetBundleObject(Object);
    }

    IEnumerator test5()
    {
        yield return Patches.WaitLoadAssetBundleObject(Object, skillPath, true);
        Log.Write("OK!");
    }

    IEnumerator LoadBoth(SceneObject? holder)
    {
        Patches.LoadAssetBundleObject(holder, stagePath, true);
        Patches.LoadAssetBundleObject(holder, backgroundPath, true);
        // A failed load counts as done too, so the loop ends and Show may then get null for either
        // asset.
        while (!Patches.IsDoneAssetBundleObject(stagePath) || !Patches.IsDoneAssetBundleObject(backgroundPath))
            yield return null;
    }

    IEnumerator Show(SceneObject? holder)
    {
        var copy = Patches.GetAssetBundleObject(holder, stagePath) is Template stage
            ? Instantiate(stage, new(1, 1, -7.61f), Quaternion.Identity) : null;
        // The picture is taken, and its use counted, before the material is checked.
        if (Patches.GetAssetBundleObject(holder, backgroundPath) is Texture picture && cubeRenderer.Material is var material && material != null)
            material.MainTexture = picture;
        yield return Wait.Seconds(3);
        Destroy(copy);
    }
}
