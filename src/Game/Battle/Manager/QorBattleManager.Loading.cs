/*
 * Holds the asset paths of the stage's coins and tiara and a counter for the bytes that a battle
 * downloads. SetCheckBattlePatchDownloadSize has to come first, because it sets the counter to
 * zero; after it AddBattlePatchDownloadSizeValue sums up and GetBattlePatchDownloadSizeValue reads
 * the sum.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Loads the stage and what its units need.
public partial class QorBattleManager
{
    internal const string stageACoinAssetPath = "P_Common:StageCoinA";
    internal const string stageBCoinAssetPath = "P_Common:StageCoinB";
    internal const string stageTiaraAssetPath = "P_Common:StageTiara";

    /// <summary>Windows that are loaded with the battle.</summary>
    public string[] expansionUIAssetPaths = [];

    internal bool loadingWarningDialogClose;

    /// <summary>For test scenes: bytes downloaded for a battle.</summary>
    internal bool CheckBattlePatchDownloadSize;
    /// <summary>
    /// Sum since the last SetCheckBattlePatchDownloadSize, so it is only meaningful together with
    /// the flag above.
    /// </summary>
    internal int BattlePatchDownloadSizeValue;

    /// <summary>Adds what is not loaded already.</summary>
    public void AddPreLoadAssetBundle(List<string>? assetBundles) => throw new NotImplementedException();

    internal IEnumerator loadBattleStage(int stageID) => throw new NotImplementedException();

    internal string GetRandomStagePrefabName(int stageId) => throw new NotImplementedException();

    internal IEnumerator startPreloadAssetBundles() => throw new NotImplementedException();

    internal IEnumerator loadBattleExpansionUI(List<string> patchList) => throw new NotImplementedException();

    internal void loadBattleStagePrincessResource() => throw new NotImplementedException();

    internal IEnumerator loadBattleStagePlayerResource() => throw new NotImplementedException();

    internal IEnumerator loadBattleStageEnemyResource(bool recoveryFlag, int stageRank) => throw new NotImplementedException();

    internal IEnumerator loadPrincessOrderDatas() => throw new NotImplementedException();

    internal IEnumerator startBattleWarmup() => throw new NotImplementedException();

    internal void setWarmupLayer(SceneObject obj) => throw new NotImplementedException();

    internal void loadingWarningDialogMessage(CallBackType Type) => throw new NotImplementedException();

    /// <summary>
    /// Flag and counter change together, so a new check never starts with the bytes of an earlier
    /// one. Calling it during a check discards what was counted so far.
    /// </summary>
    public void SetCheckBattlePatchDownloadSize() => (BattlePatchDownloadSizeValue, CheckBattlePatchDownloadSize) = (0, true);

    public bool GetCheckBattlePatchDownloadSize() => CheckBattlePatchDownloadSize;

    public int GetBattlePatchDownloadSizeValue() => BattlePatchDownloadSizeValue;

    /// <summary>
    /// Adds whether or not a check is on; a caller that wants to count only during one has to ask
    /// GetCheckBattlePatchDownloadSize itself.
    /// </summary>
    public void AddBattlePatchDownloadSizeValue(int val) => BattlePatchDownloadSizeValue += val;
}
