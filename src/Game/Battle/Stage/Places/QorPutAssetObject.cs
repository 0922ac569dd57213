/*
 * Loads one asset by its path and hangs a copy of it below this node, at the node's own place and
 * turn. CreateAssetObject has to run as a routine because it waits for the load; DeleteAssetObject
 * destroys the copy and gives the loaded asset back.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Where a piece of scenery stands that is loaded only for its own wave.</summary>
public class QorPutAssetObject : Component
{
    public string putAssetObjectPath = "";

    SceneObject? assetObject;

    public IEnumerator CreateAssetObject()
    {
        if (putAssetObjectPath == "")
            yield break;
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, putAssetObjectPath, false));
        if (QorPatchManager.Instance.GetAssetBundleObject(Object, putAssetObjectPath) is not Template template)
            yield break;
        assetObject = Instantiate(template, Transform)!;
        (assetObject.Transform.LocalPosition, assetObject.Transform.LocalRotation) = (Vector3.Zero, Quaternion.Identity);
    }

    public void DeleteAssetObject()
    {
        if (assetObject != null)
            Destroy(assetObject);
        assetObject = null;
        // Done without a copy, too, since the load may have been asked for and yielded no
        // template.
        QorPatchManager.Instance.Alive()?.ReleaseAssetBundleObject(Object);
    }
}
