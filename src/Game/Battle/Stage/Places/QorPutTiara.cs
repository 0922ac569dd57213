/*
 * Creates a tiara at this position when CreateTiara is called: it chooses the place, waits for the
 * asset to load, then creates the object and gives it its wave and index. SetTiaraAssetPath has to
 * come before that call.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Possible position of a tiara; the battle decides whether there is one.</summary>
public class QorPutTiara : Component
{
    /// <summary>Prepared.</summary>
    public Collider? myCollider;

    string stageTiaraAssetPath = "P_Common:StageTiara";

    void editorSetup() => myCollider = PutPoint.Prepare(Object);

    public void SetTiaraAssetPath(string assetPath)
    {
        // An empty path keeps the present one.
        if (assetPath != "")
            stageTiaraAssetPath = assetPath;
    }

    public IEnumerator CreateTiara(int waveIndex, int index)
    {
        var place = PutPoint.Choose(Object, myCollider);
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, stageTiaraAssetPath, false));
        if (PutPoint.Create<QorCoinBattleController2>(Object, stageTiaraAssetPath, place, UnitType.Coin) is { } tiara)
            (tiara.waveIndex, tiara.coinIndex) = (waveIndex, index);
    }
}
