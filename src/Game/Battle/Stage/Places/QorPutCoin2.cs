/*
 * Puts a coin of one of two kinds into the battle, at a place chosen within this node's area.
 * CreationStep fills in the usual paths where none are set, SetCoinAssetPath may replace them
 * before CreateCoin runs, and CreateCoin loads the asset and marks the coin with its wave and
 * index.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Stage.Places;

/// <summary>Where a coin may lie; the battle says whether and which.</summary>
public class QorPutCoin2 : Component
{
    /// <summary>Empty: the usual coins.</summary>
    public string stageACoinAssetPath = "", stageBCoinAssetPath = "";

    /// <summary>Prepared.</summary>
    public Collider? myCollider;

    internal StageCoin putCoinType;

    void editorSetup() => myCollider = PutPoint.Prepare(Object);

    protected override void CreationStep()
    {
        if (stageACoinAssetPath == "")
            stageACoinAssetPath = "P_Common:StageCoinA";
        if (stageBCoinAssetPath == "")
            stageBCoinAssetPath = "P_Common:StageCoinB";
    }

    public void SetCoinAssetPath(StageCoin coinType, string assetPath)
    {
        // An empty path leaves the present one, so the usual coin stays.
        if (assetPath == "")
            return;
        if (coinType == StageCoin.TypeA)
            stageACoinAssetPath = assetPath;
        else if (coinType == StageCoin.TypeB)
            stageBCoinAssetPath = assetPath;
    }

    public IEnumerator CreateCoin(StageCoin cointype, int waveIndex, int coinIndex)
    {
        if (cointype == StageCoin.None)
            yield break;
        putCoinType = cointype;
        var place = PutPoint.Choose(Object, myCollider);
        // Whatever is neither None nor TypeB takes the first path.
        var path = cointype == StageCoin.TypeB ? stageBCoinAssetPath : stageACoinAssetPath;
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(Object, path, false));
        if (PutPoint.Create<QorCoinBattleController2>(Object, path, place, UnitType.Coin) is { } coin)
            (coin.waveIndex, coin.coinIndex) = (waveIndex, coinIndex);
    }
}
