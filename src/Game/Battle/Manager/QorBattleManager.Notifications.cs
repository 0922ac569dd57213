using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// What units, gimmicks and windows tell the battle.
public partial class QorBattleManager
{
    public void NotifyDamage(QorBattleController2? assailant, QorBattleController2 injured, float damage, float attributeDamage, long truedamage,
        Vector3 hitPosition, bool dead, QorCriticalData? critical, QorBattleDamageGUI.AnimeType animeTypeDamageGUI, bool breakRebirth) => throw new NotImplementedException();

    public void NotifyBlock(QorBattleController2 unit, Vector3 hitPosition) => throw new NotImplementedException();

    public void NotifySkillBuff(QorBattleController2 unit, BuffType buffType, int buffRank, float buffPower, Vector3 hitPosition, bool critical) => throw new NotImplementedException();

    public void NotifyOutOfField(QorBattleController2 unit, CharaMode oldmode, bool deadHeart) => throw new NotImplementedException();

    public void NotifyRecovery(QorBattleController2 unit, float addhp, float tureAddHp, Vector3 hitPosition, QorCriticalData? critical) => throw new NotImplementedException();

    public void NotifyDropItem(int popid, int coinValue, List<QorDropItem> dropItems, QorBattleController2? assailant, bool isPopUp) => throw new NotImplementedException();

    public void NotifyGambleSlotItem(int result, int num, Vector3 position) => throw new NotImplementedException();

    public void NotifyAddCoin(int num, int value, Vector3 position) => throw new NotImplementedException();

    public void NotifyRare10DressDropItem(Vector3 position) => throw new NotImplementedException();

    public void NotifyStageCoin(StageCoin coinType, int waveIndex, int coinIndex, Vector3 worldPosition) => throw new NotImplementedException();

    public void NotifyDropCoin(int coinvalue, Vector3 worldPosition) => throw new NotImplementedException();

    public void NotifyStageItem(StageItem itemType, int itemIndex, Vector3 worldPosition) => throw new NotImplementedException();

    public void NotifyTapSkill() => throw new NotImplementedException();

    public void NotifyHitSkill() => throw new NotImplementedException();

    public void SetCameraControl(bool sw) => throw new NotImplementedException();

    public void NotifyCameraPositionForcus(bool enemyArea) => throw new NotImplementedException();

    public void dispAllCharacterHeadInfo(float overrideShowTime, float weakdelaytime) => throw new NotImplementedException();

    /// <summary>True when the unit was not known as caught before.</summary>
    public bool NotifySearchUnitByGimmick(QorBattleController2 unit, string toAutoNPCName) => throw new NotImplementedException();

    public void NortifySetupNextWaveState() => throw new NotImplementedException();

    public bool CheckWin() => throw new NotImplementedException();

    internal bool checkWinOfTreasureShip() => throw new NotImplementedException();

    public bool WaitForPlayersAdditionalActionFifnish() => throw new NotImplementedException();

    internal void UpdateEnemyPopInfo() => throw new NotImplementedException();

    internal IEnumerator spawnDeadHeartItem(QorBattleController2 unit, float delayTime, string assetName) => throw new NotImplementedException();

    internal void spawnDeadHeartItem(Vector3 position, bool popAnimation, string assetName) => throw new NotImplementedException();
}
